import { type Container, Sprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { galaxies, galaxySpeed, spaceObj, starLayers, starsCount, starsRotationSpeed } from './config.ts';
import type { Nodes } from './draft.ts';

/** Distance beyond the edge of the screen at which a star is moved to the opposite side. */
const BEYOND = 25;

/** Time between two steps in which the stars turn. They are so small that nobody notices the steps. */
const TURN_MS = 50;

/** Everything behind the planets: three layers of stars, galaxies, and one comet, meteor or shooting star at a time. */
export class BackgroundController {
  private readonly w = ScreenUtils.toX();
  private readonly h = ScreenUtils.toY();
  private readonly stars: { star: Sprite; speed: number }[];
  private readonly galaxies: Spine[];

  constructor(scope: Scope, nodes: Nodes) {
    const { w, h } = this;
    const texture = Game.cache.getTexture('star');
    this.stars = starLayers.flatMap(({ node, scale, speed }) =>
      Array.from({ length: starsCount }, () => {
        const star = new Sprite({ texture, anchor: 0.5, scale, x: Math.random() * w, y: Math.random() * h, angle: Math.random() * 360 });
        return { star: nodes[node].addChild(star), speed };
      }),
    );
    this.galaxies = galaxies(w, h).map(({ key, track, x, y, timeScale }) => {
      const galaxy = Object.assign(looping(key, track, nodes.galaxyContainer), { x, y, scale: 0.7 });
      galaxy.setSpeed(timeScale);
      return galaxy;
    });
    scope.every(TURN_MS, () => {
      for (const { star } of this.stars) star.rotation -= starsRotationSpeed * TURN_MS;
    });
    void this.sendObjects(scope, nodes.galaxyContainer);
  }

  move(step: Point): void {
    const { w, h } = this;
    for (const { star, speed } of this.stars) {
      const [x, y] = [star.x - speed * step.x, star.y - speed * step.y];
      if (x < -BEYOND || x > w + BEYOND) star.position.set(x < 0 ? w + BEYOND : -BEYOND, Math.random() * h);
      else if (y < -BEYOND || y > h + BEYOND) star.position.set(Math.random() * w, y < 0 ? h + BEYOND : -BEYOND);
      else star.position.set(x, y);
    }
    for (const galaxy of this.galaxies) {
      galaxy.position.set(galaxy.x - galaxySpeed * step.x, galaxy.y - galaxySpeed * step.y);
      if (Math.abs(galaxy.x - w / 2) > 1.5 * w || Math.abs(galaxy.y - h / 2) > 1.5 * h) galaxy.visible = false;
    }
  }

  /** Sends one object at a time across the screen, from any edge to the opposite one. */
  private async sendObjects(scope: Scope, layer: Container): Promise<void> {
    const { w, h } = this;
    const { keys, margin, interval, scale } = spaceObj;
    const objects = keys.map((key) => Object.assign(looping(key, 'play', layer), { visible: false }));
    for (;;) {
      const object = randomOf(objects)!;
      const ends =
        Math.random() < 0.5
          ? [-margin, w + margin].map((x) => ({ x, y: Math.random() * h }))
          : [-margin, h + margin].map((y) => ({ x: Math.random() * w, y }));
      const [from, to] = (Math.random() < 0.5 ? ends : ends.reverse()) as [Point, Point];
      Object.assign(object, from, { visible: true, rotation: Math.atan2(from.y - to.y, from.x - to.x) });
      object.scale.set(scale, from.x < to.x ? -scale : scale);
      await scope.move(object, { x: to.x, y: to.y }, interval);
      object.visible = false;
    }
  }
}

function looping(key: string, animation: string, layer: Container): Spine {
  const figure = layer.addChild(new Spine(Game.cache.getSpine(key)!));
  figure.play(animation, true);
  return figure;
}
