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
/** Events that tell an object whether a finger is upon it. */
const LOOKS = ['pointerover', 'pointerout', 'pointerenter', 'pointerleave'] as const;

const hears = (object: Container, events: readonly string[]): boolean => events.some((event) => object.listenerCount(event) > 0);

/**
 * Brings touches to the objects on the stage, and knows which fingers are down. Its rules suit small hands: a move reaches every
 * object, so that a drag follows its finger anywhere; what a finger has pressed hears of its release, even when it has been moved
 * to another layer or the system has taken the touch away; and a handler that fails does not keep the event from the others.
 */
export class Pointers extends EventBoundary {
  override moveOnAll = true;
  /** Kinds of pointers by their ids. */
  private readonly live = new Map<number, string>();

  constructor() {
    super();
    this.addEventMapping('pointercancel', (event) => this.mapPointerUpOutside(event));
  }

  /** Takes the place of the renderer's own rules. Fingers then have the ids that the page gives them, and the mouse has 0. */
  attachTo({ events, canvas }: WebGLRenderer, surface: { toSurface(clientX: number, clientY: number): Point }): void {
    events.setTargetElement(null as never);
    const mapPositionToPoint = (point: PixiPoint, x: number, y: number) => point.copyFrom(surface.toSurface(x, y));
    // The renderer's own sign of touches, `ontouchstart`, is missing on computers with a touch screen.
    const supportsTouchEvents = 'TouchEvent' in window;
    Object.assign(events, { rootBoundary: this, supportsPointerEvents: false, supportsTouchEvents, mapPositionToPoint });
    canvas.addEventListener('touchstart', ({ touches }) => this.releaseLost(touches), true);
    events.setTargetElement(canvas);
    canvas.addEventListener('touchcancel', Reflect.get(events, '_onPointerUp'), true);
  }

  /** A finger is there while it is down, the mouse from its first sign on. */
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

  /** Some systems give each touch a new id: what is kept of one that has left would be kept for ever, with all that it has touched. */
  private forget(finger: FederatedPointerEvent): void {
    if (this.trackingData(finger.pointerId).overTargets) this.mapPointerOut(finger);
    delete this.mappingState.trackingData[finger.pointerId];
  }

  /** When a new finger comes, one that is down no more although nobody has told has left. */
  private releaseLost(touches: TouchList): void {
    const down = Array.from(touches, ({ identifier }) => identifier);
    for (const [pointerId, pointerType] of this.live)
      if (pointerType !== 'mouse' && !down.includes(pointerId))
        this.mapEvent(Object.assign(new FederatedPointerEvent(this), { type: 'pointercancel', pointerId, pointerType, button: 0 }));
  }

  /**
   * Moves come in nearly every frame. What lies under a finger is only looked for while the finger has pressed something that looks
   * different with the finger upon it, such as a button.
   */
  protected override mapPointerMove(from: FederatedPointerEvent): void {
    const pressed: Container[] = this.trackingData(from.pointerId).pressTargetsByButton[from.button] ?? [];
    if (from.pointerType !== 'touch' || pressed.some((object) => hears(object, LOOKS))) {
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
    try {
      super.notifyTarget(event, type);
    } catch (error) {
      console.error(`A handler of "${type ?? event.type}" on "${event.currentTarget.label}" failed:`, error);
    }
  }
}

/** All that can be touched and listens to moves. */
function listenersIn(node: Container, found: Container[] = []): Container[] {
  if (!node.visible || !node.renderable || node.eventMode === 'none') return found;
  if (node.isInteractive() && hears(node, FINGER_MOVES)) found.push(node);
  const { children } = node;
  if (node.interactiveChildren) for (let i = 0; i < children.length; i++) listenersIn(children[i]!, found);
  return found;
}
