import { defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform float uFill;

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
  finalColor = inside * mix(shadow, vec4(1.0) * 0.9, 0.2 * below);
}`;

/** Makes a thing look as if it were pressed into the icing: an empty mould with a shadow below its upper edge and light on its lower one. */
export class Hollow extends Filter {
  private readonly values: { uFill: number };

  /** `fill` is how dark the hollow is, from 0 to 1. */
  constructor(fill: number) {
    const uniforms = new UniformGroup({ uFill: { value: fill, type: 'f32' } });
    super({
      glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'hollow-filter' }),
      resources: { uniforms },
      resolution: 'inherit',
    });
    this.values = uniforms.uniforms;
  }

  set fill(fill: number) {
    this.values.uFill = fill;
  }
}
