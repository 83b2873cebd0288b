import { defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform float uFill;

void main() {
  vec2 rim = vec2(4.0, 5.0) * uInputSize.zw;
  vec4 color = texture(uTexture, vTextureCoord);
  float shaded = color.a * (1.0 - texture(uTexture, vTextureCoord - rim).a);
  float lit = color.a * (1.0 - texture(uTexture, vTextureCoord + rim).a);
  finalColor = mix(mix(color * uFill, vec4(0.55, 0.24, 0.2, 1.0) * 0.6, shaded), vec4(1.0) * 0.95, lit);
}`;

/** Makes a thing look as if it were pressed into the icing: translucent, with a dark rim above and a bright one below. */
export class Hollow extends Filter {
  private readonly values: { uFill: number };

  /** `fill` is the opacity of the thing's own colour, from 0 to 1. */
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
