/*
 * Recolours a finished picture in a fragment shader, depending on how far a pixel is from the
 * middle of the screen and how bright it is. The constructor hands the shader the size of the
 * scene and a strength, `uFall`, which starts at 0. After that, `fall` is the only thing to
 * change: at 0 the picture stays as it is, at 1 the effect is complete.
 */
import { defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';
import { Game } from '../game/index.ts';

/**
 * Distances start slightly below the middle, at 0.55 of the height. The result is limited to
 * `seen.a`, because colours are multiplied by alpha and must not exceed it.
 */
const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform vec4 uOutputFrame;
uniform vec2 uScreen;
uniform float uFall;

// From the middle of the screen to its corners.
const vec3 LAMPLIGHT = vec3(1.0, 0.95, 0.84);
const vec3 SUNSET = vec3(1.0, 0.8, 0.7);
const vec3 DUSK = vec3(0.68, 0.49, 0.78);
const vec3 NIGHT = vec3(0.26, 0.28, 0.68);

vec3 lightAt(float far) {
  vec3 light = mix(LAMPLIGHT, SUNSET, smoothstep(0.0, 0.35, far));
  light = mix(light, DUSK, smoothstep(0.25, 0.65, far));
  return mix(light, NIGHT, smoothstep(0.55, 1.0, far));
}

void main() {
  vec4 seen = texture(uTexture, vTextureCoord);
  vec3 day = seen.rgb;
  vec2 place = (vTextureCoord * uInputSize.xy + uOutputFrame.xy) / uScreen;
  vec3 light = lightAt(length(place * 2.0 - vec2(1.0, 1.1)) / 1.42);

  // What is dark already, such as the sky in space, hardly gets any darker.
  float gray = dot(day, vec3(0.3, 0.59, 0.11));
  light = mix(vec3(1.0), light, smoothstep(-0.1, 0.7, gray));

  // Only the brightness takes on the colour of the light. Otherwise, rosy light would turn meadows grey.
  vec3 evening = light * gray + day - gray;
  // Golden things, such as lamps, stars and the sun, glow.
  float gold = max(0.0, min(day.r, day.g) - day.b);
  evening += pow(gold, 1.5) * (1.0 - light.g) * vec3(1.7, 1.36, 0.0);
  // Meadows stay a fresh green instead of an olive one.
  float leaf = max(0.0, day.g - max(day.r, day.b));
  evening += leaf * max(0.0, light.r - light.g) * vec3(-2.8, 0.0, 1.8);
  finalColor = vec4(mix(day, clamp(evening, 0.0, seen.a), uFall), seen.a);
}`;

/** Makes it evening on the screen: warm in the middle, rosy around it, and blue in the corners. Golden things stay warm and bright. */
export class EveningLight extends Filter {
  private readonly values: { uFall: number };

  constructor() {
    // Read only once, so `Game.config` must be set before a filter is created.
    const { width, height } = Game.config.scene;
    const uniforms = new UniformGroup({
      uFall: { value: 0, type: 'f32' },
      uScreen: { value: new Float32Array([width, height]), type: 'vec2<f32>' },
    });
    super({
      glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'evening-light' }),
      resources: { uniforms },
      resolution: 'inherit',
      antialias: 'inherit',
    });
    // These are the live values of the group, so a number written here reaches the shader at the
    // next drawing.
    this.values = uniforms.uniforms;
  }

  /** How far the evening has fallen, from 0 (day) to 1. */
  get fall(): number {
    return this.values.uFall;
  }
  /**
   * The value is not limited here. Outside 0 to 1, the shader would go beyond the two pictures
   * that it mixes.
   */
  set fall(fall: number) {
    this.values.uFall = fall;
  }
}
