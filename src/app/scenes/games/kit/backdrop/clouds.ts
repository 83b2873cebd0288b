import { type Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';

export interface CloudsSettings {
  cloudsNum: number;
  scaleMin: number;
  scaleMax: number;
  /** The clouds float in a band that begins at the top of the sky. This is its height, as a fraction of the screen's height. */
  yMax: number;
}

export interface CloudsOptions extends CloudsSettings {
  texture: string;
  sky?: Sky;
  /**
   * If a frame takes longer than this, in milliseconds, the clouds move only as far as in a usual frame. This keeps them from jumping after a pause.
   */
  dtLimit?: number;
}

/** Area in which clouds float, in units of their container. */
export interface Sky {
  top: number;
  /** Range of x in which the clouds start. */
  spread: [from: number, to: number];
  /** A cloud that has wholly passed `left` reappears at `right`, or up to `gap` further right. */
  left: number;
  right: number;
  gap?: number;
}

export const skies = {
  edge: (): Sky => ({ top: 0, spread: [0, ScreenUtils.toX()], left: 0, right: ScreenUtils.toX() }),
  edgePlusGap: (): Sky => ({ ...skies.edge(), gap: ScreenUtils.toX(0.3) }),
  /** Sky for a container whose origin is the centre of the screen. It covers the screen and an area of the same width to the left of it. */
  centredLayer(): Sky {
    const { centerX, centerY } = ScreenUtils;
    return { top: -centerY, spread: [-3 * centerX, centerX], left: -3 * centerX, right: centerX };
  },
  /** Sky for a container whose origin is the centre of the screen, under a camera whose default scale is `scale`. */
  underCamera(scale: number): Sky {
    const { centerX, centerY } = ScreenUtils;
    return { top: -centerY, spread: [-centerX, centerX], left: -centerX / scale, right: centerX / scale };
  },
};

const USUAL_FRAME_MS = 17;

/** Fills a container with clouds that drift to the left until the scope ends. Larger clouds are in front and faster. */
export class CloudsController {
  private readonly clouds: Sprite[];
  private readonly sky: Sky;

  constructor(
    scope: Scope,
    parent: Container,
    private readonly options: CloudsOptions,
  ) {
    const { cloudsNum, scaleMin, scaleMax, sky = skies.edge() } = options;
    const texture = Game.cache.getTexture(options.texture);
    const [from, to] = sky.spread;
    this.sky = sky;
    this.clouds = Array.from({ length: cloudsNum }, () => Math.min(Math.random() + scaleMin, scaleMax))
      .sort((a, b) => a - b)
      .map((scale) => parent.addChild(new Sprite({ texture, scale, x: from + Math.random() * (to - from), y: this.anyHeight() })));
    scope.listen(Game.time, 'update', (dt: number) => this.update(dt));
  }

  private update(dt: number): void {
    const { left, right, gap = 0 } = this.sky;
    const step = (dt > (this.options.dtLimit ?? Infinity) ? USUAL_FRAME_MS : dt) / 30;
    for (const cloud of this.clouds) {
      cloud.x -= step * cloud.scale.x;
      if (cloud.x < left - cloud.width) cloud.position.set(right + Math.random() * gap, this.anyHeight());
    }
  }

  private anyHeight(): number {
    return this.sky.top + Math.random() * ScreenUtils.toY(this.options.yMax);
  }
}
