/** The courses for the guest. The guest eats a part of the course at each of three taps. After a fourth tap, the empty plate or glass slides away. */
import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import { friends, meal } from './config.ts';
import type { PersPeace } from './persPeace.ts';
import { tintSlots } from './tintSlots.ts';

/** State that all courses share. `isBusy` makes sure that the guest eats only one course at a time. */
export interface Table {
  readonly scope: Scope;
  readonly guest: Friend;
  isBusy: boolean;
}

/**
 * Maximum time by which an animation moves on in one frame, in seconds. Without this limit, it could run far past the end of a bite after a slow
 * frame.
 */
const LONGEST_STEP = 0.1;

/** Angle between neighbours in a spiral whose points are evenly spread, in radians. */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

export abstract class Course extends Container {
  private bites = 0;
  private readonly outside: number;

  constructor(
    protected readonly table: Table,
    private readonly place: Point & { scale: number },
    private readonly body: Rectangle,
  ) {
    super({ y: place.y, scale: place.scale, hitArea: body });
    this.x = this.outside = Math.sign(place.x) * (ScreenUtils.centerX + meal.beyond);
  }

  get isTempting(): boolean {
    return this.eventMode === 'static' && this.bites < meal.bites && !this.table.isBusy;
  }

  get middle(): Point {
    const { x, y, width, height } = this.body;
    return this.toGlobal({ x: x + width / 2, y: y + height / 2 });
  }

  /** Slides the course in. Resolves when it has been eaten. */
  async serve(): Promise<void> {
    const { table } = this;
    await table.scope.move(this, { x: this.place.x }, meal.slideMs);
    this.eventMode = 'static';
    for (; this.bites < meal.bites; this.bites++) {
      await this.tapped();
      await this.bite(this.bites, this.bites === meal.bites - 1);
      table.isBusy = false;
    }
    void this.clearAtTap();
  }

  protected abstract bite(index: number, isLast: boolean): Promise<void>;

  /**
   * Waits for a tap on this course, and ignores taps while the table is busy. The tap makes the table busy at once, because another finger may tap
   * the other course at the same time.
   */
  private tapped(): Promise<void> {
    const { table } = this;
    return new Promise((done) => {
      const stop = table.scope.listen(this, 'pointerdown', () => {
        if (table.isBusy) return;
        table.isBusy = true;
        stop();
        table.scope.restart('tap_on_dishes');
        done();
      });
    });
  }

  private async clearAtTap(): Promise<void> {
    await this.tapped();
    this.table.isBusy = false;
    await this.table.scope.move(this, { x: this.outside }, meal.slideMs);
  }

  /** Adds a skeleton with one animation for all bites. The animation pauses at each `more` event, which marks the end of a bite. */
  protected addFigure(key: string): Spine {
    const figure = this.addChild(new Spine(Game.cache.getSpine(key)!));
    figure.setDelayLimit(LONGEST_STEP);
    figure.on('more', () => figure.pause());
    return figure;
  }
}

export class SaladPlate extends Course {
  /** Pieces of the salad in the order in which they are eaten: the ones on top first, and the leaves last. */
  private readonly salad: Container[];

  constructor(table: Table, pieces: readonly PersPeace[]) {
    super(table, meal.salad, new Rectangle(-170, -90, 340, 170));
    const picture = (key: string, x = 0) => this.addChild(new Sprite({ texture: Game.cache.getTexture(key)!, anchor: 0.5, x }));
    picture('Plate_3');
    this.salad = [picture('Grass', 70), picture('Grass', -70)];
    this.salad[0]!.scale.x = -1;
    for (const [i, piece] of pieces.entries()) this.salad.unshift(this.layDown(piece, i, pieces.length));
  }

  /** Lays the piece flat on the plate. The pieces are in a spiral around the plate's middle, so that they are evenly spread. */
  private layDown(piece: PersPeace, index: number, count: number): Container {
    const { pieceScale, lean, spread } = meal.salad;
    const [far, turn] = [Math.sqrt((index + 0.5) / count), index * GOLDEN_ANGLE];
    piece.position.set(0, 0);
    piece.angle = randomBetween(-lean, lean);
    piece.shadow.visible = true;
    const position = { x: far * Math.cos(turn) * spread.x, y: far * Math.sin(turn) * spread.y };
    return this.addChild(new Container({ position, scale: pieceScale, children: [piece] }));
  }

  protected async bite(_index: number, isLast: boolean): Promise<void> {
    const { scope, guest } = this.table;
    const { flyMs, gapMs, mouthful } = meal.salad;
    const { x, y } = this.toLocal(Utils.getWorldPosition(guest.getAnimation().getSlot('ROT')));
    this.salad.splice(0, isLast ? this.salad.length : 1).forEach(async (morsel, i) => {
      await scope.wait(i * gapMs);
      const share = Math.min(1, mouthful / morsel.width);
      const small = { x: share * morsel.scale.x, y: share * morsel.scale.y };
      await Promise.all([scope.move(morsel, { x, y }, flyMs), scope.move(morsel.scale, small, flyMs, Easing.outCubic)]);
      await scope.move(morsel.scale, { x: 0, y: 0 }, flyMs);
    });
    await act(scope, guest, FriendAnimation.Eat);
  }
}

export class JuiceGlass extends Course {
  private readonly glass = this.addFigure('glass');

  constructor(table: Table, color: string) {
    super(table, meal.juice, new Rectangle(-200, -520, 400, 580));
    tintSlots(this.glass, meal.juice.coloredSlots, color);
  }

  protected async bite(index: number): Promise<void> {
    const { scope, guest } = this.table;
    const { dx, ms } = meal.juice.lean;
    await scope.move(guest, { x: friends.guest.x + dx }, ms);
    scope.restart('drink');
    if (index === 0) this.glass.play('Glass_drinking');
    else this.glass.resume();
    await act(scope, guest.getAnimation(), 'HEAD_Sos');
    guest.stop();
    await scope.move(guest, { x: friends.guest.x }, ms);
  }
}

export class SoupPlate extends Course {
  private readonly plate = this.addFigure('plate');
  private readonly steam = this.addChild(new Spine(Game.cache.getSpine('steam')!));

  constructor(table: Table, pieces: readonly Container[]) {
    super(table, meal.soup, new Rectangle(-300, -260, 600, 340));
    const { floating, pieceScale, steam } = meal.soup;
    const soup = this.plate.getSlot('soup');
    for (const [i, [x, y]] of floating.slice(0, pieces.length).entries()) {
      const piece = soup.addChild(pieces[i]!);
      piece.position.set(x, y);
      piece.scale.set(piece.scale.x * pieceScale, -piece.scale.y * pieceScale);
    }
    Object.assign(this.steam, steam);
    this.steam.play('rise', true);
    this.plate.on('eat', () => table.guest.play(FriendAnimation.Eat));
  }

  protected async bite(index: number, isLast: boolean): Promise<void> {
    if (index === 0) this.plate.play('02_start');
    else this.plate.resume();
    await this.table.scope.next(this.plate, isLast ? 'complete' : 'more');
    if (isLast) this.steam.visible = false;
  }
}
