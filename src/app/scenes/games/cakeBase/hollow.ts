import { Color, type ColorSource, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform float uFill;
uniform vec3 uIcing;

void main() {
  vec2 rim = vec2(2.0, 3.0) * uInputSize.zw;
  float inside = texture(uTexture, vTextureCoord).a;
  float above = 0.0;
  float below = 0.0;
  for (int i = 1; i <= 4; i++) {
    above += 1.0 - texture(uTexture, vTextureCoord - float(i) * rim).a;
    below += 1.0 - texture(uTexture, vTextureCoord + float(i) * rim).a;
  }
  vec4 shadow = vec4(0.6, 0.3, 0.2, 1.0) * (0.35 * uFill + 0.12 * above);
  vec4 relief = mix(shadow, vec4(1.0) * 0.9, 0.2 * below);
  finalColor = inside * (relief + (1.0 - relief.a) * vec4(uIcing, 1.0));
}`;

/** Makes a thing look as if it were pressed into the icing: an empty mould with a shadow below its upper edge and light on its lower one. */
export class Hollow extends Filter {
  private readonly values: { uFill: number; uIcing: Float32Array };

  constructor() {
    const uniforms = new UniformGroup({ uFill: { value: 0, type: 'f32' }, uIcing: { value: new Float32Array(3), type: 'vec3<f32>' } });
    super({
      glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'hollow-filter' }),
      resources: { uniforms },
      resolution: 'inherit',
      // The shader looks this far beyond the edge of the thing.
      padding: 12,
    });
    this.values = uniforms.uniforms;
  }

  /** `fill` is how dark the hollow is, from 0 to 1. The icing hides the sprinkles and the glaze under it. */
  press(fill: number, icing: ColorSource): void {
    this.values.uFill = fill;
    this.values.uIcing.set(new Color(icing).toRgbArray());
  }
}
