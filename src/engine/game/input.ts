import { Game } from './index.ts';

const MOUSE = 0;

/** Publishes touches, mouse events and presses of the phone's back button on the event bus. Positions are in stage coordinates. */
export class Input {
  private readonly canvas = Game.renderer.canvas;
  private active = true;
  private mouseHeld = false;

  constructor() {
    Game.broadcast.subscribe('input.active', () => (this.active = true));
    Game.broadcast.subscribe('input.inactive', () => (this.active = false));
    this.switchOffPageDefaults();
  }

  subscribe(): void {
    const { canvas } = this;
    window.addEventListener('click', (event) => this.publish('input.click', event, MOUSE));
    window.addEventListener('mousedown', (event) => {
      this.mouseHeld = true;
      this.publish('input.clickStart', event, MOUSE);
    });
    window.addEventListener('mouseup', () => (this.mouseHeld = false));
    window.addEventListener('mousemove', (event) => this.mouseHeld && this.publish('input.hold', event, MOUSE));

    window.addEventListener('touchend', (event) => this.publishTouches('input.click', event));
    window.addEventListener('touchcancel', (event) => this.publishTouches('input.clickCancel', event));
    canvas.addEventListener('touchstart', (event) => this.publishTouches('input.clickStart', event));
    canvas.addEventListener('touchmove', (event) => this.publishTouches('input.hold', event));

    document.addEventListener('backbutton', (event) => {
      event.preventDefault();
      Game.broadcast.publish('input.backbutton');
    });
  }

  /** Keeps the browser from scrolling, from zooming, and from sending mouse events after a tap. */
  private switchOffPageDefaults(): void {
    const page: (EventTarget | null)[] = [this.canvas, document.body, document.documentElement];
    const prevent = (event: Event) => page.includes(event.target) && event.cancelable && event.preventDefault();
    for (const type of ['touchstart', 'touchmove']) document.addEventListener(type, prevent, { passive: false });
  }

  private publishTouches(event: TouchEventName, { changedTouches }: TouchEvent): void {
    for (const touch of changedTouches) this.publish(event, touch, touch.identifier);
  }

  private publish(event: TouchEventName, { clientX, clientY }: { clientX: number; clientY: number }, id: number): void {
    if (this.active) Game.broadcast.publish(event, Game.renderer.toSurface(clientX, clientY), id);
  }
}

type TouchEventName = 'input.click' | 'input.clickStart' | 'input.hold' | 'input.clickCancel';
