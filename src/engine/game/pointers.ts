import { type Container, EventBoundary, type FederatedEvent, type FederatedPointerEvent, type WebGLRenderer } from 'pixi.js';

const MOUSE = 0;

/**
 * Brings touches to the objects on the stage, and knows which fingers are down. Its rules suit small hands: a move reaches every
 * object, so that a drag follows its finger anywhere; what a finger has pressed hears of its release, even when it has been moved
 * to another layer or the system has taken the touch away; and a handler that fails does not keep the event from the others.
 */
export class Pointers extends EventBoundary {
  override moveOnAll = true;
  private readonly live = new Set<number>();

  constructor() {
    super();
    this.addEventMapping('pointercancel', (event) => this.mapPointerUpOutside(event));
  }

  /** Takes the place of the renderer's own rules. Fingers then have the ids that the page gives them, and the mouse has 0. */
  attachTo({ events, canvas }: WebGLRenderer): void {
    events.setTargetElement(null as never);
    Object.assign(events, { rootBoundary: this, supportsPointerEvents: false });
    events.setTargetElement(canvas);
    canvas.addEventListener('touchcancel', Reflect.get(events, '_onPointerUp'), true);
  }

  /** A finger is there while it is down, the mouse from its first sign on. */
  has(id: number): boolean {
    return this.live.has(id);
  }

  override mapEvent(event: FederatedPointerEvent): void {
    const isMouse = event.pointerType === 'mouse';
    if (isMouse) event.pointerId = MOUSE;
    if (isMouse || event.type === 'pointerdown') this.live.add(event.pointerId);
    else if (event.type !== 'pointermove') this.live.delete(event.pointerId);
    super.mapEvent(event);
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
