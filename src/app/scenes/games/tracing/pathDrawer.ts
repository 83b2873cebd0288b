import { type Container, EventEmitter, type FederatedPointerEvent, Graphics, type Sprite } from 'pixi.js';
import type { TracedPath } from '#components/helperHand/events';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { followFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { vec2 } from '#engine/utils/vec2';
import { Stream, type WaterPictures } from './stream.ts';
import { type PathDrawerConfig, Stroke } from './stroke.ts';

export interface DrawerOptions {
  /** Container for the marks on the traced part of the outline. The points of the outline are in its coordinates. */
  marks: Container;
  /** Object that the finger has to press to begin tracing. */
  background: Container;
  /** A waypoint is reached when the finger is this close to it, in pixels on the screen. */
  radius?: number;
  /**
   * Pictures of water. If they are given, water follows the finger. Tracing then starts only when `open` is called, and the water runs back when the
   * child lifts the finger. Without water, tracing is possible at once, and the game has to answer each "waypoint" event with `putToWaypoint`.
   */
  water?: WaterPictures;
}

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
  private readonly water?: Stream;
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
    this.canDraw = !options.water;
    if (options.water) this.water = new Stream(scope, options.marks, config, options.water);
    this.ebbDelay = scope.ticker().on('end', () => this.ebb());
    this.ebbStep = scope.ticker().on('end', () => this.ebb());
    options.background.eventMode = 'static';
    scope.listen(options.background, 'pointerdown', (press) => this.follow(press));
  }

  get isOpen(): boolean {
    return this.canDraw;
  }

  /** Lets the water come to the first waypoint, and lets the child lead it along the outline. Resolves when the water has reached the last waypoint. */
  async open(): Promise<void> {
    this.canDraw = true;
    this.currentWaypointIndex = 1;
    this.flow();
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
    this.water?.destroy();
  }

  private follow(press: FederatedPointerEvent): void {
    this.fingers++;
    followFinger(this.scope, press, { isGapless: true, move: (finger) => this.move(finger), leave: () => this.leave() });
  }

  private move(finger: Point): void {
    if (!this.canDraw) return;
    const { marks, radius = 80 } = this.options;
    const index = this.currentWaypointIndex;
    this.ebbStep.stop();
    if (vec2.distance(finger, marks.toGlobal(this.waypoints[index]!)) >= radius) return;
    if (this.hasEbbed) this.ebbDelay.stop();
    this.hasEbbed = false;
    this.emit('waypoint', index);
    this.currentWaypointIndex++;
    this.flow();
    if (this.currentWaypointIndex < this.waypoints.length) return;
    this.canDraw = false;
    this.ebbDelay.stop();
    this.emit('complete');
  }

  private leave(): void {
    if (--this.fingers > 0 || !this.water || !this.canDraw) return;
    this.ebbDelay.stop();
    this.ebbDelay.start(EBB.afterMs);
  }

  /** Lets the water flow to the newest waypoint that the child has reached. At the end of the outline, it also closes the shape. */
  private flow(): void {
    const reached = this.currentWaypointIndex - 1;
    const isFull = reached === this.waypoints.length - 1;
    this.water?.flowTo(isFull ? Infinity : reached * this.config.waypointsInterval);
  }

  /** Lets the water run back from waypoint to waypoint, up to the first. */
  private ebb(): void {
    if (this.currentWaypointIndex <= 1) return;
    this.hasEbbed = true;
    this.currentWaypointIndex--;
    this.flow();
    this.ebbStep.start(EBB.stepMs);
  }
}
