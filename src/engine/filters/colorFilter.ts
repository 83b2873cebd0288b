import { Color, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

const fragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec3 uColor;
uniform float uAlpha;

void main() {
  float cover = texture(uTexture, vTextureCoord).a;
  finalColor = vec4(uColor * cover, cover * uAlpha);
}`;

/** Replaces all colours by a single one, for silhouettes. */
export class ColorFilter extends Filter {
  private readonly values: { uColor: Float32Array; uAlpha: number };
  private flat = 0;

  constructor(color = 0x000000, alpha = 1) {
    const uniforms = new UniformGroup({
      uColor: { value: new Float32Array(3), type: 'vec3<f32>' },
      uAlpha: { value: alpha, type: 'f32' },
    });
    super({
      glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'color-filter' }),
      resources: { uniforms },
      resolution: 'inherit',
    });
    this.values = uniforms.uniforms;
    this.color = color;
  }

  get color(): number {
    return this.flat;
  }
  set color(color: number) {
    this.flat = color;
    this.values.uColor.set(Color.shared.setValue(color).toRgbArray());
  }

  /** Opacity of the silhouette. Below 1, its colour is added to the background like light, because it is not multiplied by the opacity. */
  get alpha(): number {
    return this.values.uAlpha;
  }
  set alpha(alpha: number) {
    this.values.uAlpha = alpha;
  }
}
