import 'pixi.js/unsafe-eval';
import 'pixi.js/events';
import 'pixi.js/filters';
import { type Container, type Texture, Ticker, WebGLRenderer } from 'pixi.js';
import { advanceSkeletons } from '../animations/skeletonView.ts';
import type { Point } from '../utils/busEvents.ts';
import type { ViewportConfig } from './config.ts';
import { Game } from './index.ts';
import { Pointers } from './pointers.ts';

/** Creates the 2D renderer on the page's canvas. Must be called before `Game.create`, which cannot wait for it. */
export async function createRenderer(canvas: HTMLCanvasElement, { width, height, resolution }: ViewportConfig): Promise<WebGLRenderer> {
  // Stops the renderer's own frame loop. `Renderer.render` advances the ticker once per frame instead.
  Ticker.system.autoStart = false;
  const renderer = new WebGLRenderer();
  // `manageImports` is off, because the parts that the app needs are imported above. Otherwise, the renderer would also load parts that are not used.
  await renderer.init({ canvas, width: Math.round(width), height, resolution, background: 0, manageImports: false });
  // Clears all texture units after a reset of the graphics card. The renderer clears only the first 16, so other pictures would stay black.
  canvas.addEventListener('webglcontextrestored', () => renderer.texture.resetState());
  return renderer;
}

const PRESSES = ['touchstart', 'mousedown'] as const;

/** Draws the stage on a canvas that fits into any window. */
export class Renderer {
  readonly canvas: HTMLCanvasElement;
  private readonly pointers = new Pointers();
  /** Size of the window to which the canvas has been fitted. */
  private fitted = { width: 0, height: 0 };
  /**
   * Position and size of the canvas on the page. They are read when a finger comes down, because a bar of the browser or the website may have moved the
   * page. Reading them at every move would be slow.
   */
  private place!: DOMRect;
  private readonly readPlace = () => void (this.place = this.canvas.getBoundingClientRect());

  constructor(
    readonly config: ViewportConfig,
    readonly renderer: WebGLRenderer,
  ) {
    this.canvas = renderer.canvas;
    for (const press of PRESSES) window.addEventListener(press, this.readPlace, true);
    this.pointers.attachTo(renderer, this);
    this.fit();
    this.disable();
  }

  get width(): number {
    return this.canvas.width;
  }
  get height(): number {
    return this.canvas.height;
  }
  get isPortrait(): boolean {
    return this.config.isPortrait;
  }
  get aspectRatio(): number {
    return this.config.width / this.config.height;
  }

  /** Whether the graphics card is being reset. Nothing is visible then, and textures that are rendered now stay empty. */
  get isLost(): boolean {
    return this.renderer.context.isLost;
  }

  render(stage: Container): void {
    this.fit();
    Ticker.system.update(Game.time.lastTime);
    advanceSkeletons(stage, Game.time.frameTime / 1000);
    this.renderer.render(stage);
  }

  enable(): void {
    this.canvas.style.visibility = 'visible';
  }
  disable(): void {
    this.canvas.style.visibility = 'hidden';
  }

  destroy(): void {
    for (const press of PRESSES) window.removeEventListener(press, this.readPlace, true);
    this.renderer.destroy();
  }

  /** Converts a position on the page to stage coordinates. */
  toSurface(clientX: number, clientY: number): Point {
    const { left, top, width, height } = this.place;
    return { x: ((clientX - left) * this.width) / width, y: ((clientY - top) * this.height) / height };
  }

  /** Whether the finger with this id is still down. Also true for the mouse, which has the id 0, even if no button is pressed. */
  hasPointer(id: number): boolean {
    return this.pointers.has(id);
  }

  get isTouched(): boolean {
    return this.pointers.areFingersDown;
  }

  /** Returns four bytes for each pixel, row by row: red, green and blue (multiplied by alpha), and alpha. */
  getPixels(target: Container | Texture): Uint8ClampedArray {
    return this.renderer.extract.pixels(target).pixels;
  }

  /**
   * Makes the canvas as large as the window allows, and places it at the top. `left` is set to the middle of the window, because the page's style
   * moves the canvas to the left by half its width. The size is read before every frame, because phones may change it after the event "resize".
   */
  private fit(): void {
    const { innerWidth: width, innerHeight: height } = window;
    if (width === this.fitted.width && height === this.fitted.height) return;
    this.fitted = { width, height };
    const scale = Math.min(width / this.width, height / this.height);
    const { style } = this.canvas;
    style.width = `${this.width * scale}px`;
    style.height = `${this.height * scale}px`;
    style.left = `${width / 2}px`;
    style.top = '0px';
    this.readPlace();
  }
}
