import {
  type Container,
  EventBoundary,
  type FederatedEvent,
  FederatedPointerEvent,
  type Point as PixiPoint,
  type WebGLRenderer,
} from 'pixi.js';
import type { Point } from '../utils/busEvents.ts';

const MOUSE = 0;
const FINGER_MOVES = ['pointermove', 'touchmove', 'globalpointermove', 'globaltouchmove'] as const;
/** Events that report whether a finger is over an object. */
const LOOKS = ['pointerover', 'pointerout', 'pointerenter', 'pointerleave'] as const;
const TAPS: readonly string[] = ['tap', 'click', 'pointertap'];

const hears = (object: Container, events: readonly string[]): boolean => events.some((event) => object.listenerCount(event) > 0);

/**
 * Delivers touches to the objects on the stage, and knows which fingers are down. Its rules are made for small children. Every object receives all
 * moves, so that a dragged object can follow its finger anywhere. A pressed object always receives its release event, even if it has been moved to
 * another layer or the system has cancelled the touch. Only objects that were pressed can be tapped. If a handler fails, the others still receive the
 * event.
 */
export class Pointers extends EventBoundary {
  override moveOnAll = true;
  /** Type of each current pointer, such as "touch" or "mouse", by the pointer's id. */
  private readonly live = new Map<number, string>();
  /** The objects that the finger that is being lifted had pressed. */
  private pressed: readonly Container[] = [];

  constructor() {
    super();
    this.addEventMapping('pointercancel', (event) => this.mapPointerUpOutside(event));
  }

  /** Makes the renderer deliver touches through this class. The id of a finger is the `identifier` of its `Touch`, and the mouse has the id 0. */
  attachTo({ events, canvas }: WebGLRenderer, surface: { toSurface(clientX: number, clientY: number): Point }): void {
    events.setTargetElement(null as never);
    const mapPositionToPoint = (point: PixiPoint, x: number, y: number) => point.copyFrom(surface.toSurface(x, y));
    // Replaces the renderer's own check for `ontouchstart`, which is missing on computers with a touch screen.
    const supportsTouchEvents = 'TouchEvent' in window;
    Object.assign(events, { rootBoundary: this, supportsPointerEvents: false, supportsTouchEvents, mapPositionToPoint });
    canvas.addEventListener('touchstart', ({ touches }) => this.releaseLost(touches), true);
    events.setTargetElement(canvas);
    canvas.addEventListener('touchcancel', Reflect.get(events, '_onPointerUp'), true);
  }

  /** Whether the pointer exists. A finger exists while it is down, and the mouse exists after its first event. */
  has(id: number): boolean {
    return this.live.has(id);
  }

  get areFingersDown(): boolean {
    for (const kind of this.live.values()) if (kind !== 'mouse') return true;
    return false;
  }

  override mapEvent(event: FederatedPointerEvent): void {
    const isMouse = event.pointerType === 'mouse';
    if (isMouse) event.pointerId = MOUSE;
    const isThere = isMouse || ['pointerdown', 'pointermove'].includes(event.type);
    if (isMouse || event.type === 'pointerdown') this.live.set(event.pointerId, event.pointerType);
    else if (!isThere) this.live.delete(event.pointerId);
    super.mapEvent(event);
    if (!isThere) this.forget(event);
  }

  /**
   * Deletes the data of a finger that has been lifted. Some systems give each touch a new id, so this data would never be replaced, and would keep
   * all touched objects in memory.
   */
  private forget(finger: FederatedPointerEvent): void {
    if (this.trackingData(finger.pointerId).overTargets) this.mapPointerOut(finger);
    delete this.mappingState.trackingData[finger.pointerId];
  }

  /** Called when a new finger comes down. Releases fingers that were lifted without an event. */
  private releaseLost(touches: TouchList): void {
    const down = Array.from(touches, ({ identifier }) => identifier);
    for (const [pointerId, pointerType] of this.live)
      if (pointerType !== 'mouse' && !down.includes(pointerId))
        this.mapEvent(Object.assign(new FederatedPointerEvent(this), { type: 'pointercancel', pointerId, pointerType, button: 0 }));
  }

  /**
   * Reports a finger's move to all objects that listen to moves. It usually does not search for the object under the finger, because this is slow and
   * moves occur in nearly every frame. The search is needed only if the finger has pressed something that looks different with a finger over it, such
   * as a button.
   */
  protected override mapPointerMove(from: FederatedPointerEvent): void {
    if (from.pointerType !== 'touch' || this.pressedBy(from).some((object) => hears(object, LOOKS))) {
      super.mapPointerMove(from);
      return;
    }
    const event = this.createPointerEvent(from, 'pointermove', this.rootTarget);
    event.eventPhase = event.BUBBLING_PHASE;
    for (const object of listenersIn(this.rootTarget)) {
      event.currentTarget = object;
      for (const type of FINGER_MOVES) this.notifyTarget(event, type);
    }
    this.freeEvent(event);
  }

  /** A character may have been put into a wagon while the finger was down. The wagon would then be tapped too, because it now contains the character. */
  protected override mapPointerUp(from: FederatedPointerEvent): void {
    this.pressed = this.pressedBy(from);
    super.mapPointerUp(from);
    this.pressed = [];
  }

  private pressedBy({ pointerId, button }: FederatedPointerEvent): Container[] {
    return this.trackingData(pointerId).pressTargetsByButton[button] ?? [];
  }

  protected override findMountedTarget(path: Container[] | null): Container {
    const target = path?.at(-1);
    return target && this.isOnStage(target) ? target : super.findMountedTarget(path!);
  }

  private isOnStage(object: Container): boolean {
    let top = object;
    while (top.parent && top !== this.rootTarget) top = top.parent;
    return top === this.rootTarget;
  }

  protected override notifyTarget(event: FederatedEvent, type?: string): void {
    if (TAPS.includes(type ?? event.type) && !this.pressed.includes(event.currentTarget)) return;
    try {
      super.notifyTarget(event, type);
    } catch (error) {
      console.error(`A handler of "${type ?? event.type}" on "${event.currentTarget.label}" failed:`, error);
    }
  }
}

/** Returns all objects that can be touched and listen to moves. */
function listenersIn(node: Container, found: Container[] = []): Container[] {
  if (!node.visible || !node.renderable || node.eventMode === 'none') return found;
  if (node.isInteractive() && hears(node, FINGER_MOVES)) found.push(node);
  const { children } = node;
  if (node.interactiveChildren) for (let i = 0; i < children.length; i++) listenersIn(children[i]!, found);
  return found;
}
