import { type Container, Rectangle } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import { fly } from '#kit/motion/fly';
import { glide } from '#kit/motion/glide';
import { Loop } from '#kit/sound/loop';
import { type DishLayout, dishes, peace } from './config.ts';
import { Heap } from './heap.ts';
import type { PersPeace } from './persPeace.ts';

/** A glass dish. It takes pieces, cooks them after a tap, and is carried away on the tray. */
export abstract class Dish<Layout extends DishLayout = DishLayout> {
  readonly figure: Spine;
  readonly heap: Heap;

  constructor(
    protected readonly scope: Scope,
    parent: Container,
    key: string,
    protected readonly layout: Layout,
  ) {
    const { x, y, scale, hollow, body } = layout;
    this.figure = parent.addChild(new Spine(Game.cache.getSpine(key)!));
    this.figure.label = key;
    this.figure.scale.set(scale);
    this.figure.position.set(Math.sign(x) * (ScreenUtils.centerX + 300), y);
    this.figure.hitArea = new Rectangle(...body);
    const slot = this.figure.getSlot(dishes.slot);
    const inside = hollow.map(([x, y]) => ({ x: (x - slot.x) * scale, y: (y - slot.y) * scale }));
    this.heap = slot.addChild(new Heap(scope, inside));
    this.heap.scale.set(1 / scale, -1 / scale);
  }

  /** Point on the screen to which pieces are brought. */
  get middle(): Point {
    return Utils.getWorldPosition(this.heap);
  }

  /** Whether the dish waits for the tap that makes it cook. */
  get isReady(): boolean {
    return this.figure.eventMode === 'static';
  }

  async jumpIn(): Promise<void> {
    this.scope.restart('tap_on_dishes');
    await fly(this.scope, this.figure, this.layout, dishes.jump);
  }

  /** Lets the piece jump into the dish. On its way, it shrinks to the scale `size`. */
  async take(piece: PersPeace, size: number): Promise<void> {
    const { scope } = this;
    scope.restart('put_or_cut');
    piece.eventMode = 'none';
    piece.shadow.visible = false;
    await Promise.all([
      glide(scope, piece, { scale: size }, peace.jump.ms),
      fly(scope, piece, piece.parent!.toLocal(this.middle), peace.jump),
    ]);
    this.heap.drop(piece);
  }

  async cookOnTap(): Promise<void> {
    this.figure.eventMode = 'static';
    await this.scope.next(this.figure, 'pointerdown');
    this.figure.eventMode = 'none';
    await this.cook();
  }

  protected abstract cook(): Promise<void>;

  toTray(): Promise<void> {
    return fly(this.scope, this.figure, this.layout.onTray, dishes.jump);
  }

  /** Moves the dish to the right with the tray. */
  carry(distance: number, ms: number): Promise<void> {
    return this.scope.move(this.figure, { x: this.figure.x + distance }, ms);
  }

  /** Plays the animation, and repeats the sound until the animation ends. */
  protected async work(animation: string, sound: string): Promise<void> {
    const noise = new Loop(this.scope, sound).start(0);
    await act(this.scope, this.figure, animation);
    noise.stop(100);
  }
}
