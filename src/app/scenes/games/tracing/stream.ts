import { type Container, Sprite, type Texture } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { pictureOf } from '#engine/utils/pictureOf';
import { vec2 } from '#engine/utils/vec2';
import { Prints } from './prints.ts';
import { closed, type PathDrawerConfig, Stroke } from './stroke.ts';

/** Discs for the dark edge of the water, for its surface and for the shine on it, and ripples. */
export interface WaterPictures {
  discs: readonly Texture[];
  ripples: readonly Texture[];
}

/** Returns the pictures from the sheet "water". */
export const waterPictures = (): WaterPictures => ({
  discs: ['water_edge', 'water_surface', 'water_shine'].map((key) => pictureOf(key)),
  ripples: Array.from({ length: 16 }, (_, i) => pictureOf(`anim_water_${String(i + 1).padStart(2, '0')}`)),
});

/** Distance between two discs, and between two ripples. */
const APART = { discs: 11, ripples: 62 };
/** Time in which most of the water has followed the finger. */
const FOLLOW_MS = 60;
/** Speed of the ripples in units per millisecond, their greatest distance from the middle, and the distance over which they fade at both ends. */
const RIPPLES = { speed: 0.07, aside: 20, fade: 50 };

const within = (share: number): number => Math.min(Math.max(share, 0), 1);

/** Water that fills an outline from its start to a point that moves. Ripples drift along it. */
export class Stream {
  private readonly length: number;
  /** Length of the water. It follows `goal`. */
  private reach = -APART.discs;
  private goal = this.reach;
  private drift = 0;
  private readonly points: readonly Point[];
  private readonly discs: readonly Prints[];
  private readonly ripples: readonly Sprite[];

  constructor(scope: Scope, layer: Container, config: PathDrawerConfig, pictures: WaterPictures) {
    const stroke = new Stroke(closed(config));
    const steps = Math.ceil(stroke.length / APART.discs);
    this.length = stroke.length;
    this.points = Array.from({ length: steps + 1 }, (_, i) => stroke.at(i / steps));
    // All edges are behind all surfaces, so that streams that meet look like one.
    layer.sortableChildren = true;
    const add = <Thing extends Container>(thing: Thing, zIndex: number): Thing => layer.addChild(Object.assign(thing, { zIndex }));
    this.discs = pictures.discs.map((picture, i) => add(new Prints(picture, this.points), i));
    this.ripples = Array.from({ length: Math.round(stroke.length / APART.ripples) }, (_, i) =>
      add(new Sprite({ texture: pictures.ripples[i % pictures.ripples.length], anchor: 0.5, scale: 0 }), pictures.discs.length),
    );
    scope.listen(Game.time, 'update', (dt: number) => this.flow(dt));
  }

  /** Lets the water flow on, or back, until it has this length. */
  flowTo(length: number): void {
    this.goal = Math.min(length, this.length);
  }

  destroy(): void {
    for (const thing of [...this.discs, ...this.ripples]) thing.destroy();
  }

  private flow(dt: number): void {
    const { ripples, length, goal } = this;
    if (Math.abs(goal - this.reach) > 0.1) this.spread(this.reach + (goal - this.reach) * Math.min(1, dt / FOLLOW_MS));
    if (this.reach < 0) return;
    this.drift += dt * RIPPLES.speed;
    for (const [i, ripple] of ripples.entries()) this.float(ripple, i, (this.drift + (i * length) / ripples.length) % length);
  }

  /** Shows the discs up to this distance from the start. The newest one is still growing. */
  private spread(reach: number): void {
    this.reach = reach;
    const step = this.length / (this.points.length - 1);
    for (const layer of this.discs) layer.scaleTo((i) => within(1 + reach / step - i));
  }

  /** Puts a ripple on the water at this distance from the start. */
  private float(ripple: Sprite, i: number, distance: number): void {
    const { points, length, reach } = this;
    const last = points.length - 1;
    const place = (distance / length) * last;
    const [near, share] = [Math.floor(place), place % 1];
    const [before, after] = [points[near]!, points[Math.min(near + 1, last)]!];
    const [from, to] = [points[Math.max(near - 2, 0)]!, points[Math.min(near + 3, last)]!];
    const angle = Math.atan2(to.y - from.y, to.x - from.x);
    const aside = RIPPLES.aside * (((i * 3) % 5) / 2 - 1);
    ripple.position.set(
      before.x + (after.x - before.x) * share - aside * Math.sin(angle),
      before.y + (after.y - before.y) * share + aside * Math.cos(angle),
    );
    ripple.rotation = angle;
    // Where the outline jumps to another place, there is no water for the ripple.
    const isOnWater = vec2.distance(from, to) < 6 * APART.discs;
    ripple.scale.set(isOnWater ? within(Math.min(distance, reach - distance) / RIPPLES.fade) : 0);
  }
}
