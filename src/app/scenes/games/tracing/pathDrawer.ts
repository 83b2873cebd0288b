import { type Container, EventEmitter, type FederatedPointerEvent, Graphics, Sprite, type Texture } from 'pixi.js';
import type { TracedPath } from '#components/helperHand/events';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { followFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import type { Tween } from '#engine/utils/tween';
import { vec2 } from '#engine/utils/vec2';
import { type PathDrawerConfig, Stroke } from './stroke.ts';

export interface DrawerOptions {
  /** Container for the marks on the traced part of the outline. The points of the outline are in its coordinates. */
  marks: Container;
  /** Object that the finger has to press to begin tracing. */
  background: Container;
  /** A waypoint is reached when the finger is this close to it, in pixels on the screen. */
  radius?: number;
  /**
   * Frames of flowing water. If they are given, the drawer creates its own marks. Tracing then starts only when `open` is called, and the water runs
   * back when the child lifts the finger. Without frames, tracing is possible at once, and the game has to answer each "waypoint" event with
   * `putToWaypoint`.
   */
  frames?: readonly Texture[];
}

const FADE_MS = 200;
const FRAME_MS = 1000 / 30;
const EBB = { afterMs: 500, stepMs: 50 };

/** Lets a finger trace an outline from waypoint to waypoint, strictly in order. Each movement of the finger reaches one waypoint at most. */
export class PathDrawer extends EventEmitter<{ waypoint: [index: number]; complete: [] }> {
  readonly waypoints: readonly Point[];
  /** Index of the next waypoint to reach. */
  currentWaypointIndex = 0;
  private canDraw: boolean;
  private fingers = 0;
  private readonly stroke: Stroke;
  private readonly scope: Scope;
  private readonly drops: { sprite: Sprite; fade: Tween }[] = [];
  private readonly ebbDelay: Ticker;
  private readonly ebbStep: Ticker;
  private hasEbbed = false;

  constructor(
    owner: Scope,
    readonly config: PathDrawerConfig,
    private readonly options: DrawerOptions,
  ) {
    super();
    const scope = (this.scope = owner.inner());
    this.stroke = new Stroke(config);
    this.waypoints = this.stroke.waypoints();
    this.canDraw = !options.frames;
    this.ebbDelay = scope.ticker().on('end', () => this.ebb());
    this.ebbStep = scope.ticker().on('end', () => this.ebb());
    options.background.eventMode = 'static';
    scope.listen(options.background, 'pointerdown', (press) => this.follow(press));
    if (options.frames) scope.listen(Game.time, 'update', () => this.ripple(options.frames!));
  }

  get isOpen(): boolean {
    return this.canDraw;
  }

  /** Puts water at the first waypoint, and lets the child lead it along the outline. Resolves when the water has reached the last waypoint. */
  async open(): Promise<void> {
    this.canDraw = true;
    this.flowTo(0);
    this.currentWaypointIndex = 1;
    await this.scope.next(this, 'complete');
  }

  /**
   * Returns the outline in screen coordinates, for the helper hand. The hint starts at `currentProgress`, a fraction of the length. By default, this
   * is the point that the child has reached.
   */
  hint(currentProgress = this.currentWaypointIndex / this.waypoints.length): TracedPath {
    const { stroke, options } = this;
    return { currentProgress, getTotalLength: () => stroke.length, getPointAt: (share) => options.marks.toGlobal(stroke.at(share)) };
  }

  putToWaypoint(index: number, mark: Sprite): void {
    this.options.marks.addChild(mark);
    mark.rotation = Math.random() * Math.PI;
    mark.position.copyFrom(this.waypoints[index]!);
  }

  /** Paints the outline on the background: a translucent dark stroke with a light rim. */
  drawOutline(): void {
    const { segmentsCount, outlineThickness } = this.config;
    const points = Array.from({ length: segmentsCount }, (_, i) => this.stroke.at(i / segmentsCount));
    const discs = new Graphics();
    for (const { x, y } of points) discs.circle(x, y, 1.15 * outlineThickness).fill(0xffffff);
    for (const { x, y } of points) discs.circle(x, y, outlineThickness).fill(0x000000);
    const { minX, minY } = discs.getLocalBounds();
    const { background } = this.options;
    background.addChild(ImageUtils.bakeTextureToSprite(discs)).position.set(minX, minY);
    background.alpha = 0.4;
    discs.destroy();
  }

  /** Ends all touches, and removes the drawer's own marks. */
  destroy(): void {
    this.scope.end();
    for (const { sprite } of this.drops) sprite.destroy();
  }

  private follow(press: FederatedPointerEvent): void {
    this.fingers++;
    followFinger(this.scope, press, { move: (finger) => this.move(finger), leave: () => this.leave() });
  }

  private move(finger: Point): void {
    if (!this.canDraw) return;
    const { marks, radius = 80, frames } = this.options;
    const index = this.currentWaypointIndex;
    this.ebbStep.stop();
    if (vec2.distance(finger, marks.toGlobal(this.waypoints[index]!)) >= radius) return;
    if (this.hasEbbed) this.ebbDelay.stop();
    this.hasEbbed = false;
    if (frames) this.flowTo(index);
    this.emit('waypoint', index);
    if (++this.currentWaypointIndex < this.waypoints.length) return;
    this.canDraw = false;
    this.ebbDelay.stop();
    this.emit('complete');
  }

  private leave(): void {
    if (--this.fingers > 0 || !this.options.frames || !this.canDraw) return;
    this.ebbDelay.stop();
    this.ebbDelay.start(EBB.afterMs);
  }

  private flowTo(index: number): void {
    const { sprite, fade } = (this.drops[index] ??= this.newDrop());
    this.putToWaypoint(index, sprite);
    fade.to({ alpha: 1 }, FADE_MS).start();
  }

  private newDrop() {
    const sprite = new Sprite({ texture: this.options.frames![0], anchor: 0.5, alpha: 0, scale: 48 / this.config.outlineThickness });
    return { sprite, fade: this.scope.tween(sprite) };
  }

  private ripple(frames: readonly Texture[]): void {
    const frame = Math.floor(Game.time.lastTime / FRAME_MS);
    for (const [i, { sprite }] of this.drops.entries()) sprite.texture = frames[(frame + 5 * i) % frames.length]!;
  }

  /** Lets the water run back: removes the newest mark, then the others one by one, except for the first. */
  private ebb(): void {
    if (this.currentWaypointIndex <= 1) return;
    this.hasEbbed = true;
    this.drops[--this.currentWaypointIndex]!.fade.to({ alpha: 0 }, FADE_MS).start();
    this.ebbStep.start(EBB.stepMs);
  }
}
