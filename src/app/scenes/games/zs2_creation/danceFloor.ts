import { Sprite, type SpriteOptions } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { disco } from './config.ts';
import type { Nodes } from './draft.ts';

const anywhere = () => ({ x: ScreenUtils.toX(Math.random()), y: ScreenUtils.toY(Math.random()) });
const disc = (size: number, options: SpriteOptions) =>
  new Sprite({ texture: Game.cache.getTexture('circle'), anchor: 0.5, width: size, height: size, ...options });

/** The dance floor behind the room. Stars twinkle in the night sky, and coloured lights move in a circle. */
export class DanceFloor {
  private readonly stars: { star: Sprite; pause: number }[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    const { lightCircles, starsContainer } = nodes;
    const { lights, stars } = disco;
    for (let i = 0; i < lights.count; i++) {
      const [size, position] = [randomInt(...lights.size), anywhere()];
      lightCircles.addChild(disc(size, { position, alpha: 0.3 }), disc(size, { position, alpha: 0.4, tint: randomOf(lights.colors) }));
    }
    lightCircles.pivot.copyFrom(lightCircles.position);
    lightCircles.visible = false;
    this.stars = Array.from({ length: stars.count }, () => ({
      star: starsContainer.addChild(disc(stars.size, { position: anywhere(), alpha: 0 })),
      pause: Math.random() * stars.longestPause,
    }));
  }

  /** Fades the room out, and starts the lights and the stars. Resolves when the room has faded. */
  async open(): Promise<void> {
    const { danceBackground, background, lamp, lightCircles } = this.nodes;
    danceBackground.visible = true;
    lamp.getSlot('SVECHENIE2').renderable = false;
    await this.scope.move(background, { alpha: 0 }, disco.fadeMs);
    background.visible = false;
    lightCircles.visible = true;
    lamp.play('Lampa', true);
    let time = 0;
    this.scope.listen(Game.time, 'update', (dt: number) => {
      time += dt;
      this.shine(time);
    });
  }

  /** Turns the lights and sets the brightness of the stars. A star waits, fades in, waits, and fades out. */
  private shine(time: number): void {
    const { fadeMs } = disco.stars;
    this.nodes.lightCircles.rotation = time * disco.lights.turnPerMs;
    for (const { star, pause } of this.stars) {
      const leg = pause + fadeMs;
      const share = Math.max(0, (time % leg) - pause) / fadeMs;
      star.alpha = Math.floor(time / leg) % 2 ? 1 - share : share;
    }
  }
}
