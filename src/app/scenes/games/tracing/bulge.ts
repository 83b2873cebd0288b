import { type Container, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';

const fragment = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec4 uOutputFrame;
uniform vec4 uBulge;

void main() {
  vec2 away = vTextureCoord * uInputSize.xy + uOutputFrame.xy - uBulge.xy;
  float swell = uBulge.w * (1.0 - smoothstep(0.55, 1.25, length(away) / uBulge.z));
  vec4 pipe = texture(uTexture, clamp(vTextureCoord - away * swell * 0.5 * uInputSize.zw, uInputClamp.xy, uInputClamp.zw));
  float light = dot(pipe.rgb, vec3(0.3, 0.5, 0.2));
  finalColor = vec4(mix(pipe.rgb, min(light * vec3(0.35, 0.95, 1.5), pipe.a), swell * 0.9), pipe.a);
}`;

/** Makes a pipe swell and turn blue around a point, as if water ran through it. */
export class Bulge {
  /** Strength of the effect, from 0 (invisible) to 1. */
  strength = 1;
  private readonly values = new Float32Array(4);
  private readonly filter = new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'bulge' }),
    resources: { uniforms: new UniformGroup({ uBulge: { value: this.values, type: 'vec4<f32>' } }) },
    resolution: 'inherit',
    padding: 24,
  });

  /** `radius` is in the same units as the point that is passed to `show`. */
  constructor(
    private readonly scope: Scope,
    private readonly radius: number,
  ) {
    scope.own(() => this.filter.destroy());
  }

  /** Shows the effect around a moving point until the returned function is called. The point is in the coordinates of `space`. */
  show(pipes: Container, point: Point, space = pipes): () => void {
    const place = () => {
      const { x, y } = space.toGlobal(point);
      const edge = space.toGlobal({ x: point.x + this.radius, y: point.y });
      this.values.set([x, y, Math.hypot(edge.x - x, edge.y - y), this.strength]);
    };
    place();
    pipes.filters = [this.filter];
    const stop = this.scope.listen(Game.time, 'update', place);
    return () => {
      stop();
      pipes.filters = [];
    };
  }
}
