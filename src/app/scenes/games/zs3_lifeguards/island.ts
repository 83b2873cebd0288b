import { type Bounds, type Container, Rectangle, type TilingSprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { setShown } from '#engine/utils/showing';
import { vec2 } from '#engine/utils/vec2';
import { clamp } from '#kit/geometry';
import { upright } from '#kit/motion/leap';
import { BAND, bgSpeed, oceanObjects, oceanObjMaxDist, ROCK_MS, rocking, SHEEP, sheepRound } from './config.ts';
import type { Nodes } from './draft.ts';
import { GRAIN } from './measures.ts';

/** Margin around the screen for animations that reach beyond the bounds measured at the start. */
const STIR = 200;
/** Interval between checks of what is near the screen. In this time, the world moves much less than `STIR`. */
const LOOK_EVERY_MS = 100;
/** Clouds and ripples are farther away than the island, so they move at only this fraction of its speed. */
const BAND_PACE = 0.5;

/** The world: an island that repeats endlessly to both sides, the carriers that drift in the sea, and the animals on land. */
export class BackgroundController {
  /** Whether the last step moved the world neither up nor down. */
  isStopped = false;
  private readonly land: { piece: Container; middle: number }[];
  /**
   * Distance in pixels after which the world repeats. It includes the width of the screen, so that pieces jump to the other side only while they are
   * out of view.
   */
  private readonly period = oceanObjMaxDist + ScreenUtils.toX();
  /** Bounds of each thing in the world, relative to the thing's position. They are measured only once. */
  private readonly reaches = new Map<Container, Bounds>();
  private sinceLook = LOOK_EVERY_MS;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    for (const band of nodes.staticBG.children as TilingSprite[]) band.tileScale.set(GRAIN);
    // The renderer can move a render group as a whole, which is faster than moving each part. The particles have their own group, because it is
    // rebuilt whenever a star appears or disappears.
    for (const name of ['camera', 'leftBG', 'rightBG', 'bottomBG', 'particleContainer'] as const) nodes[name].isRenderGroup = true;
    this.land = [nodes.leftBG, nodes.rightBG].map((piece) => {
      const { minX, maxX } = piece.getLocalBounds();
      return { piece, middle: (minX + maxX) / 2 };
    });
    for (let i = 1; i <= 5; i++) {
      const ant = upright(nodes.anthill.getSlot(`MURAH_${i}`)).addChild(new Spine(Game.cache.getSpine('ant')!));
      ant.scale.set(0.8);
      ant.play('Murah', true);
    }
    for (const name of ['log', 'nest'] as const) {
      nodes[name].angle = -rocking[name];
      scope.tween(nodes[name]).to({ angle: rocking[name] }, ROCK_MS).easing(Easing.inOutSine).yoyo().repeat(Infinity).start();
    }
    void this.graze(nodes.sheep1, { x: 0, y: 0 });
    scope.after(SHEEP.restMs, () => void this.graze(nodes.sheep2, SHEEP.second));
  }

  /** Returns how far the world moves on the screen when the helicopter flies by `step`. Movement up and down is limited. */
  wayFor(step: Point): Point {
    const { y } = this.nodes.staticBG;
    return { x: -bgSpeed * step.x, y: clamp(y - bgSpeed * step.y, BAND.least, BAND.most) - y };
  }

  /** Returns how far the helicopter would have to fly to move the world by `way` on the screen, if the world had no upper and lower limit. */
  stepFor(way: Point): Point {
    return vec2.divide(way, -bgSpeed);
  }

  /** Returns where an area of the world appears on the screen. The island repeats, so this is the repetition nearest to `x`. */
  nearest({ x: left, y, width, height }: Rectangle, x: number): Rectangle {
    return new Rectangle(x + this.shortest({ x: left - x, y: 0 }).x, y, width, height);
  }

  /** Takes the offset to something in the world, and returns the offset to its nearest repetition. */
  shortest({ x, y }: Point): Point {
    return { x: x - this.period * Math.round(x / this.period), y };
  }

  move(step: Point): void {
    const { staticBG, leftBG, rightBG, bottomBG } = this.nodes;
    const { x: dx, y: dy } = this.wayFor(step);
    this.isStopped = Math.abs(dy) < 1e-6;
    staticBG.y += dy;
    for (const band of staticBG.children as TilingSprite[]) band.tilePosition.x += dx * BAND_PACE;
    for (const piece of [leftBG, rightBG, bottomBG]) piece.position.set(piece.x + dx, piece.y + dy);
    for (const { piece, middle } of this.land) {
      const away = piece.x + middle - ScreenUtils.centerX;
      if (Math.abs(away) > this.period / 2) piece.x -= Math.sign(away) * this.period;
    }
  }

  update(dt: number): void {
    const { bottomBG } = this.nodes;
    for (const [i, swimmer] of bottomBG.children.entries()) {
      swimmer.x += oceanObjects[i]!.drift * dt;
      const away = bottomBG.x + swimmer.x - ScreenUtils.centerX;
      if (Math.abs(away) > this.period / 2) swimmer.x -= Math.sign(away) * this.period;
    }
    this.sinceLook += dt;
    if (this.sinceLook < LOOK_EVERY_MS) return;
    this.sinceLook = 0;
    this.hideFar();
  }

  /** Hides everything that is off the screen, so that it is neither animated nor drawn. */
  private hideFar(): void {
    const [right, bottom] = [ScreenUtils.toX() + STIR, ScreenUtils.toY() + STIR];
    const { leftBG, rightBG, bottomBG } = this.nodes;
    for (const piece of [leftBG, rightBG, bottomBG])
      for (const thing of piece.children) {
        const x = piece.x + thing.x;
        const y = piece.y + thing.y;
        const { minX, maxX, minY, maxY } = this.reachOf(thing);
        setShown(thing, x + maxX > -STIR && x + minX < right && y + maxY > -STIR && y + minY < bottom);
      }
  }

  private reachOf(thing: Container): Bounds {
    let reach = this.reaches.get(thing);
    if (!reach) {
      reach = thing.getLocalBounds().clone();
      reach.scale(thing.scale.x, thing.scale.y);
      this.reaches.set(thing, reach);
    }
    return reach;
  }

  /** Moves the sheep round the meadow in an endless loop. `beside` is the offset of its path from the path of the first sheep. */
  private async graze(sheep: Spine, beside: Point): Promise<void> {
    const { scope } = this;
    const go = (to: Point, ms: number) => scope.move(sheep, { ...to, x: to.x + beside.x, y: to.y + beside.y }, ms);
    for (;;) {
      for (const { walk, jump, hops } of sheepRound) {
        await scope.wait(SHEEP.restMs);
        sheep.play('Sheep_Hod', true);
        await go(walk, SHEEP.walkMs);
        sheep.stop();
        await scope.wait(SHEEP.restMs);
        for (const [i, hop] of hops.entries()) {
          if (i) sheep.scale.x *= -1;
          sheep.playTrack(jump[0], jump[1]);
          await go(hop, SHEEP.jumpMs);
        }
        sheep.stop(jump[0]);
      }
    }
  }
}
