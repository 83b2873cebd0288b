import { defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec3 uLight;
uniform vec3 uDark;

void main() {
  vec4 color = texture(uTexture, vTextureCoord);
  finalColor = vec4(color.rgb * uLight + (color.a - color.rgb) * uDark, color.a);
}`;

/** Replaces white by one colour, black by another, and greys by mixtures of the two. */
export class TwoColorFilter extends Filter {
  /** Colour that replaces white: red, green and blue, each from 0 to 1. `dark` replaces black. */
  readonly light: Float32Array;
  readonly dark: Float32Array;

  constructor() {
    const [light, dark] = [new Float32Array(3), new Float32Array(3)];
    super({
      glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'two-color-filter' }),
      resources: { uniforms: new UniformGroup({ uLight: { value: light, type: 'vec3<f32>' }, uDark: { value: dark, type: 'vec3<f32>' } }) },
      resolution: 'inherit',
    });
    this.light = light;
    this.dark = dark;
  }
}
