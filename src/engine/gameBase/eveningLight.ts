import { defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform vec4 uInputClamp;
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

// The colour around this point. Compressed pictures are uneven, which would show where similar colours are lit differently.
vec3 colorAround() {
  vec3 sum = vec3(0.0);
  for (int i = 0; i < 12; i++) {
    float turn = float(i) * 2.4;
    vec2 away = vec2(cos(turn), sin(turn)) * (2.0 + float(i)) * uInputSize.zw;
    sum += texture(uTexture, clamp(vTextureCoord + away, uInputClamp.xy, uInputClamp.zw)).rgb;
  }
  return sum / 12.0;
}

void main() {
  vec4 seen = texture(uTexture, vTextureCoord);
  vec3 day = seen.rgb;
  vec3 around = colorAround();
  vec2 place = (vTextureCoord * uInputSize.xy + uOutputFrame.xy) / uScreen;
  vec3 light = lightAt(length(place * 2.0 - vec2(1.0, 1.1)) / 1.42);

  // Rosy light would turn leaves and meadows grey, so they fade to a cool green.
  float leaf = smoothstep(0.0, 0.25, around.g - max(around.r, around.b));
  light = mix(light, 1.0 - (1.0 - light.g) * vec3(0.98, 0.58, 0.42), leaf);

  // Warm light would do the same to the sky and the sea, so they keep their blue.
  light.b = mix(light.b, max(light.b, light.r), smoothstep(0.0, 0.35, around.b - around.r));

  // What is dark already, such as the sky in space, hardly gets any darker.
  float gray = dot(day, vec3(0.3, 0.59, 0.11));
  light = mix(vec3(1.0), light, smoothstep(-0.1, 0.7, gray));
  vec3 vivid = clamp(mix(vec3(gray), day, 1.4), 0.0, seen.a);
  vec3 evening = light * mix(vivid, vec3(0.08 * seen.a + 0.92 * gray), 0.28);

  // Whatever is golden shines: lamps, stars and the sun. Wood and sand contain less green in relation to blue.
  vec3 hue = around / max(around.r, 0.001);
  float gold = smoothstep(0.6, 0.66, hue.g - 0.5 * hue.b) * (1.0 - smoothstep(1.0, 1.15, hue.g));
  finalColor = vec4(mix(day, mix(evening, day, gold * smoothstep(0.6, 0.95, around.r)), uFall), seen.a);
}`;

/** Makes it evening on the screen: warm in the middle, rosy around it, and blue in the corners. Whatever is golden keeps shining. */
export class EveningLight extends Filter {
  private readonly values: { uFall: number };

  constructor(width: number, height: number) {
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
    this.values = uniforms.uniforms;
  }

  /** How far the evening has fallen, from 0 (day) to 1. */
  get fall(): number {
    return this.values.uFall;
  }
  set fall(fall: number) {
    this.values.uFall = fall;
  }
}
