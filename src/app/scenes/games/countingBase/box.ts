import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { PersHelper } from '#components/pers/persHelper';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { showAlive } from '#kit/cast/figures';
import { fidget } from '#kit/cast/pastimes';
import { numberKey } from '#kit/counting/numbers';
import { fly } from '#kit/motion/fly';
import { glide, Mover } from '#kit/motion/glide';
import { REMARKS_APART_MS, seats } from './config.ts';
import type { Variant } from './variant.ts';

/** A plate on a shelf, with its characters. While a finger carries the characters, the empty plate waits outside the screen. */
export class Box {
  private perses: readonly Pers[] = [];
  /** Whether the plate is on its shelf with all its characters. */
  isHome = true;
  private readonly slide: Mover;
  private readonly home: number;

  constructor(
    private readonly scope: Scope,
    private readonly plate: Container,
    /** Holds the characters. */
    readonly load: Container,
    /** Receives the touches. */
    readonly handle: Container,
    private readonly way: Variant['plate'],
  ) {
    this.home = plate.x;
    this.slide = new Mover(scope, plate);
    load.interactiveChildren = false;
  }

  get number(): number {
    return this.perses.length;
  }

  /** Puts the plate back in its place, with new characters. */
  fill(perses: readonly Pers[]): void {
    for (const pers of this.perses) pers.destroy();
    this.perses = perses;
    this.putDown();
    this.plate.x = this.home;
    this.isHome = true;
    for (const [i, pers] of perses.entries()) {
      const [x, y] = seats[perses.length]!.places[i]!;
      pers.position.set(x, y);
      pers.zIndex = y;
      this.load.addChild(pers);
    }
  }

  /** Makes a random character on the plate play an idle animation. */
  playIdle(): void {
    if (this.isHome) fidget(randomOf(this.perses)!);
  }

  /** Says the number and the name as two separate phrases. In many languages, the name would need another form after a number. */
  sayCountAndName(): void {
    void this.scope.say(numberKey(this.number), REMARKS_APART_MS, PersHelper.nameKey(this.perses[0]!.getType()));
  }

  /** Hides the faces and limbs of the characters, so that the child carries plain food, and moves the plate away. */
  lift(): void {
    this.isHome = false;
    this.showPerses(false);
    void this.slideTo(this.home - this.way.away);
  }

  /** Lets the characters fall off the screen and brings them back on their plate. */
  async drop(): Promise<void> {
    const ground = ScreenUtils.centerY + 1000;
    await this.scope.move(this.load, { y: ground }, ground - this.load.y);
    this.putDown();
    this.showPerses(true);
    await this.slideTo(this.home);
    this.isHome = true;
  }

  /** Lets the characters jump into a mouth, one after the other. Resolves when the first one has arrived. */
  async jumpInto(mouth: Point): Promise<void> {
    const layer = this.load.parent!;
    const jumps = [...this.perses].reverse().map(async (pers, i) => {
      Utils.changeParent(pers, layer);
      await this.scope.wait(200 * i);
      const size = pers.scale.x / 3;
      const ms = 400 + i;
      void glide(this.scope, pers, { scale: size }, ms);
      // The characters stand around the mouth. They hop in from below, so that none covers the guest's eyes.
      const end = { x: mouth.x, y: mouth.y + pers.height / 6 };
      await fly(this.scope, pers, end, { height: -120, ms });
      pers.visible = false;
    });
    await jumps[0];
  }

  private putDown(): void {
    this.plate.addChildAt(this.load, 1);
    this.load.position.set(0, 0);
  }

  private showPerses(areAlive: boolean): void {
    for (const pers of this.perses) showAlive(pers, areAlive);
  }

  private async slideTo(x: number): Promise<void> {
    if (this.way.sound) this.scope.play(this.way.sound);
    await this.slide.to({ x }, 250);
  }
}
