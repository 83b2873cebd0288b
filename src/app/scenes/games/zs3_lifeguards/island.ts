import type { Bounds, Container, TilingSprite } from 'pixi.js';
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

/** What moves may reach so much farther than it did at first. */
const STIR = 200;
/** It moves so slowly beside that reach that nobody need look in every frame who has come near. */
const LOOK_EVERY_MS = 100;
/** Clouds and ripples are farther away than the island. */
const BAND_PACE = 0.5;

/** The world: an island that comes again and again, what drifts in the sea before it, and what lives on it. */
export class BackgroundController {
  /** The last step has not moved it up or down. */
  isStopped = false;
  private readonly land: { piece: Container; middle: number }[];
  /** So far on, everything comes again: the screen fits between. */
  private readonly period = oceanObjMaxDist + ScreenUtils.toX();
  /** How far all things of the world reach, seen from where they stand. */
  private readonly reaches = new Map<Container, Bounds>();
  private sinceLook = LOOK_EVERY_MS;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    for (const band of nodes.staticBG.children as TilingSprite[]) band.tileScale.set(GRAIN);
    // Each of them then moves as one thing, not part by part; and of all stars that come and go, only the stars are listed anew.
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

  /** How the things on it move on the screen with that step: up and down not without end. */
  wayFor(step: Point): Point {
    const { y } = this.nodes.staticBG;
    return { x: -bgSpeed * step.x, y: clamp(y - bgSpeed * step.y, BAND.least, BAND.most) - y };
  }

  /** The step with which they move that way, if they can. */
  stepFor(way: Point): Point {
    return vec2.divide(way, -bgSpeed);
  }

  /** How far they really move up or down when they should move so far. */
  lift(y: number): number {
    return this.wayFor(this.stepFor({ x: 0, y })).y;
  }

  /** Where something is seen that would come there: the island goes round. */
  seenAt(x: number): number {
    const { centerX } = ScreenUtils;
    return centerX + this.shortest({ x: x - centerX, y: 0 }).x;
  }

  /** The way to something, or to where it comes again if that is nearer. */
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
      if (Math.abs(away) > oceanObjMaxDist) swimmer.x -= Math.sign(away) * this.period;
    }
    this.sinceLook += dt;
    if (this.sinceLook < LOOK_EVERY_MS) return;
    this.sinceLook = 0;
    this.hideFar();
  }

  /** What nobody sees need neither move nor be drawn. */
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

  /** Round and round the meadow, so far beside the first sheep's way. */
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
