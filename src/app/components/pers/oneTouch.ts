import { type Container, type FederatedPointerEvent, Point } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene/scope';
import type { Ticker } from '#engine/ticker';

export interface TouchOptions {
  /** The thing emits "input.up" when the finger that pressed it leaves. */
  click?: boolean;
  /** The thing can be carried once `isAllowed` is set. */
  drag?: {
    /** The layer in which it moves; the running scene's root without one. */
    container?: Container;
    /** How much larger it is meanwhile. */
    scale?: number;
  };
}

interface DragHooks {
  /** The thing is about to leave its place. */
  lift(): void;
  /** The drag is over, however it ended. */
  drop(): void;
}

/** A finger has to stay that long before it lifts the thing: a shorter touch is a tap. */
const HOLD = 90;
const NONE = -1;

/** One thing is carried at a time. */
let carried: OneTouch | undefined;

/**
 * Lets one finger press a thing and carry it about; the thing emits "drag.down", "drag.move" and "drag.up". Small children use
 * all their fingers: while one carries something the others change nothing, here or elsewhere, and a finger that vanishes has let go.
 */
export class OneTouch {
  isAllowed = false;
  private finger = NONE;
  private readonly place = new Point();
  private readonly hold: Ticker;
  private home?: { parent: Container; scale: Point };
  private stopWatching = () => {};

  constructor(
    private readonly thing: Container,
    private readonly scope: Scope,
    private readonly options: TouchOptions,
    private readonly hooks: DragHooks,
  ) {
    this.hold = scope.ticker().on('end', () => this.lift());
    scope.own(() => {
      if (this.isDragging) carried = undefined;
    });
    thing.eventMode = 'static';
    thing.on('pointerdown', (event) => this.press(event));
    thing.on('pointerup', ({ pointerId }) => this.release(pointerId));
    if (!options.drag) return;
    thing.on('pointermove', (event) => this.follow(event));
    thing.on('pointerupoutside', ({ pointerId }) => this.release(pointerId));
  }

  get isDragging(): boolean {
    return carried === this;
  }

  /** Forgets the finger and leaves the thing where it is, at its own size. */
  reset(): void {
    this.letGo();
    this.isAllowed = true;
    if (this.isDragging) this.endDrag();
    else this.hooks.drop();
  }

  /** Ends a drag as if the finger had left. */
  drop(): void {
    if (!this.isDragging) return;
    const { thing } = this;
    const { parent } = this.home!;
    const place = parent.toLocal(thing.position, thing.parent!);
    parent.addChild(thing);
    thing.position.copyFrom(place);
    this.endDrag();
    thing.emit('drag.up');
  }

  private press({ pointerId, global }: FederatedPointerEvent): void {
    if (this.finger !== NONE) return;
    this.finger = pointerId;
    this.place.copyFrom(global);
    this.stopWatching = this.scope.listen(Game.time, 'update', () => {
      if (!Game.renderer.hasPointer(pointerId)) this.release(pointerId);
    });
    if (this.options.drag && this.isAllowed) this.hold.start(HOLD);
  }

  private lift(): void {
    const { thing, options } = this;
    if (!thing.parent || carried) return;
    this.hooks.lift();
    const layer = options.drag!.container ?? Game.sceneManager.active!.root;
    const { x, y } = thing.scale;
    this.home = { parent: thing.parent, scale: new Point(x, y) };
    carried = this;
    thing.rotation = 0;
    layer.addChild(thing);
    thing.position.copyFrom(layer.toLocal(this.place));
    const growth = options.drag!.scale ?? 1;
    thing.scale.set(x * growth, y * growth);
    thing.emit('drag.down', { x: thing.x, y: thing.y });
  }

  private follow({ pointerId, global }: FederatedPointerEvent): void {
    if (pointerId !== this.finger) return;
    this.place.copyFrom(global);
    if (!this.isDragging || !this.thing.parent) return;
    this.thing.position.copyFrom(this.thing.parent.toLocal(global));
    this.thing.emit('drag.move');
  }

  private release(pointerId: number): void {
    if (pointerId !== this.finger) return;
    this.letGo();
    if (this.options.click) this.thing.emit('input.up');
    this.drop();
  }

  private letGo(): void {
    this.finger = NONE;
    this.hold.stop();
    this.stopWatching();
  }

  private endDrag(): void {
    carried = undefined;
    this.thing.scale.copyFrom(this.home!.scale);
    this.hooks.drop();
  }
}
