import 'pixi.js/unsafe-eval';
import 'pixi.js/events';
import 'pixi.js/filters';
import { type Container, type Texture, Ticker, WebGLRenderer } from 'pixi.js';
import { advanceSkeletons } from '../animations/skeletonView.ts';
import { windowSize } from '../platform/screen.ts';
import type { Point } from '../utils/busEvents.ts';
import type { ViewportConfig } from './config.ts';
import { Game } from './index.ts';
import { Pointers } from './pointers.ts';

/** The 2D renderer on the page's canvas. It takes a moment, so it is made before the engine. */
export async function createRenderer(canvas: HTMLCanvasElement, { width, height, resolution }: ViewportConfig): Promise<WebGLRenderer> {
  // Its housekeeping comes with our frames instead of asking the page for frames of its own.
  Ticker.system.autoStart = false;
  const renderer = new WebGLRenderer();
  // Its parts are imported above: left to itself it would fetch them, and some that nobody uses, once the app runs.
  await renderer.init({ canvas, width: Math.round(width), height, resolution, background: 0, manageImports: false });
  // Left to itself it forgets what 16 texture units held, and cards have more: those pictures would stay black.
  canvas.addEventListener('webglcontextrestored', () => renderer.texture.resetState());
  return renderer;
}

/** Draws the stage on its canvas, which fits whatever window there is. */
export class Renderer {
  readonly canvas: HTMLCanvasElement;
  private readonly pointers = new Pointers();
  private readonly fitToWindow = () => this.fit();
  /** Where the canvas lies on the page. Asking for it is slow, and every touch has to know. */
  private place!: DOMRect;

  constructor(
    readonly config: ViewportConfig,
    readonly renderer: WebGLRenderer,
  ) {
    this.canvas = renderer.canvas;
    this.pointers.attachTo(renderer, this);
    this.fit();
    window.addEventListener('resize', this.fitToWindow);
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

  /** The graphics card is being reset: nothing is seen, and a picture that is baked now stays empty. */
  get isLost(): boolean {
    return this.renderer.context.isLost;
  }

  render(stage: Container): void {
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
    window.removeEventListener('resize', this.fitToWindow);
    this.renderer.destroy();
  }

  /** A place on the page, in units of the surface. */
  toSurface(clientX: number, clientY: number): Point {
    const { left, top, width, height } = this.place;
    return { x: ((clientX - left) * this.width) / width, y: ((clientY - top) * this.height) / height };
  }

  /** Whether that finger is still down; the mouse is 0. A drag whose pointer is gone has ended. */
  hasPointer(id: number): boolean {
    return this.pointers.has(id);
  }

  get isTouched(): boolean {
    return this.pointers.areFingersDown;
  }

  /** Four bytes for each pixel, row by row: red, green, blue (each already multiplied by alpha), alpha. */
  getPixels(target: Container | Texture): Uint8ClampedArray {
    return this.renderer.extract.pixels(target).pixels;
  }

  /** Shows the whole surface as large as the window allows, in its middle; the page's style centres it around `left`. */
  private fit(): void {
    const { width, height } = windowSize();
    const scale = Math.min(width / this.width, height / this.height);
    const { style } = this.canvas;
    style.width = `${this.width * scale}px`;
    style.height = `${this.height * scale}px`;
    style.left = `${width / 2}px`;
    style.top = `${(height - this.height * scale) / 2}px`;
    this.place = this.canvas.getBoundingClientRect();
  }
}
