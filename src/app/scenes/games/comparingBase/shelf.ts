import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Group } from './group.ts';
import type { Variant } from './variant.ts';

/** Scale of a hidden group. It is not 0, so that positions on the shelf can still be calculated. */
const TINY = 0.01;

/** A shelf of the rack, on which a group of characters stands. The group grows from nothing when a round begins, and shrinks when it is over. */
export class Shelf {
  group!: Group;

  constructor(
    private readonly scope: Scope,
    private readonly place: Container,
    private readonly variant: Variant,
  ) {}

  /** Makes a group, which stays invisible until `show` is called. */
  fill(kind: PersType, count: number): void {
    this.place.visible = false;
    this.place.scale.set(TINY);
    this.group = new Group(this.scope, kind, count);
    this.seat();
  }

  /** Puts the group back on the shelf. */
  seat(): void {
    this.group.standOn(this.place);
  }

  /** Position of the group on the shelf, in the layer for carried groups. */
  get home(): Point {
    return this.place.position;
  }

  async show(delay: number): Promise<void> {
    await this.scope.wait(delay);
    this.place.visible = true;
    await this.grow(1, Easing.outBack);
  }

  /** Hides the group if it is still on the shelf. */
  async hide(delay: number): Promise<void> {
    if (!this.place.children.length) return;
    await this.scope.wait(delay);
    await this.grow(TINY, Easing.inBack);
    this.place.visible = false;
  }

  private async grow(size: number, easing: (t: number) => number): Promise<void> {
    this.scope.play(this.variant.sounds.shelf);
    await this.scope.move(this.place.scale, { x: size, y: size }, 500, easing);
  }
}
