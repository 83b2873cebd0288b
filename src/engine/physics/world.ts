import { EventEmitter } from 'eventemitter3';
import Matter from 'matter-js';
import type { Container } from 'pixi.js';
import polyDecomp from 'poly-decomp';
import { Game } from '../game/index.ts';
import type { Point } from '../utils/busEvents.ts';
import { Utils } from '../utils/utils.ts';
import { cornersOf } from './corners.ts';

/** A display object that is moved by a rigid body. Use `withBody` to create such a class. */
export interface Puppet extends Container {
  body?: Matter.Body;
  /** Offset from the centre of the body's shape to its centre of mass, in the object's coordinates. */
  readonly colliderOffset?: Point;
  /** `setPuppetPosition` and `setPuppetRotation` move the object without its body. */
  setPuppetPosition(x: number, y: number): void;
  setPuppetRotation(angle: number): void;
}

declare module 'matter-js' {
  interface Body {
    attachment?: Puppet;
  }
}

export type BodyOptions = Matter.IChamferableBodyDefinition;

/** Longest frame in milliseconds. After a longer one, the world advances by only `STEP_AFTER_STALL`, so that bodies do not jump. */
const LONGEST_FRAME = 100;
const STEP_AFTER_STALL = 16;
/**
 * Longest time step in milliseconds. In longer steps, bodies would pass through walls. It is a sixtieth of a second plus the millisecond to which some
 * browsers round the times of frames, so that every frame of a usual screen is one step.
 */
const LONGEST_STEP = 1000 / 60 + 1;

Matter.Common.setDecomp(polyDecomp);
// Raises the limit above which the library warns about long time steps.
Object.assign(Matter.Engine, { _deltaMax: LONGEST_STEP });

/**
 * A world of rigid bodies, which move their display objects. There is only one world at a time. Before each time step, it emits "step" with the length
 * of the step. What pushes or turns bodies all the time must listen to this, because a slow screen has several steps in a frame.
 */
export class Physics extends EventEmitter<{ step: [ms: number] }> {
  static readonly Engine = Matter.Engine;
  static readonly Render = Matter.Render;
  static readonly World = Matter.World;
  static readonly Body = Matter.Body;
  static readonly Bodies = Matter.Bodies;
  static readonly Vertices = Matter.Vertices;

  readonly bodies = Matter.Bodies;
  private world?: Matter.Engine;
  private readonly bound = new Set<Matter.Body>();
  private debugView?: Matter.Render;

  get engine(): Matter.Engine | undefined {
    return this.world;
  }

  create(debug = false, options: Matter.IEngineDefinition = {}): void {
    this.clear();
    this.world = Matter.Engine.create(options);
    if (debug) this.debugView = createDebugView(this.world);
  }

  /** Called when the scene is shown. Moves each body to its display object. */
  show(): void {
    this.syncPositions();
    if (this.debugView) Matter.Render.run(this.debugView);
  }

  update(dt: number): void {
    if (!this.world) return;
    const ms = dt > LONGEST_FRAME ? STEP_AFTER_STALL : dt;
    const steps = Math.ceil(ms / LONGEST_STEP);
    for (let i = 0; i < steps; i++) {
      this.emit('step', ms / steps);
      Matter.Engine.update(this.world, ms / steps);
    }
    // Most bodies have the same parent, so its position is looked up only when the parent changes.
    let parent: Container | null = null;
    let origin: Point = { x: 0, y: 0 };
    for (const { attachment: puppet, position, angle } of this.bound) {
      if (!puppet) throw new Error('Physics body without attachment!!!');
      if (puppet.parent !== parent) {
        parent = puppet.parent;
        origin = parent ? Utils.getWorldPosition(parent, false) : { x: 0, y: 0 };
      }
      puppet.setPuppetPosition(position.x - origin.x, position.y - origin.y);
      puppet.setPuppetRotation(angle);
    }
    if (this.debugView) fitDebugCanvas(this.debugView.canvas);
  }

  clear(): void {
    if (this.debugView) {
      const { canvas } = this.debugView;
      Matter.Render.stop(this.debugView);
      canvas.getContext('2d')!.clearRect(0, 0, canvas.width, canvas.height);
      this.debugView = undefined;
    }
    this.bound.clear();
    this.world = undefined;
  }

  destroy(): void {}

  addBody(puppet: Puppet, body: Matter.Body): void {
    const { world } = this.existing();
    body.attachment = puppet;
    puppet.body = body;
    const { x, y } = puppet.colliderOffset ?? { x: 0, y: 0 };
    Matter.Body.setCentre(body, { x: x * puppet.scale.x, y: y * puppet.scale.y }, true);
    this.bound.add(body);
    Matter.Composite.add(world, body);
  }

  removeBody({ body }: Puppet): void {
    const { world } = this.existing();
    if (!body) return;
    this.bound.delete(body);
    Matter.Composite.remove(world, body);
    // Wakes sleeping bodies, because one that rested on the removed body has to fall.
    for (const other of this.bound) if (other.isSleeping) Matter.Sleeping.set(other, false);
  }

  private existing(): Matter.Engine {
    if (!this.world) throw new Error("Physics engine doesn't exists");
    return this.world;
  }

  setStatic({ body }: Puppet, isStatic: boolean): void {
    if (body) Matter.Body.setStatic(body, isStatic);
  }

  syncPositions(): void {
    for (const body of this.bound) this.syncPosition(body);
  }

  syncPosition(body: Matter.Body): void {
    if (body.attachment) Matter.Body.setPosition(body, Utils.getWorldPosition(body.attachment, false));
  }

  /** Creates a polygon with its centre of mass at `centre`. Concave outlines are split into convex parts. */
  polygon(centre: Point, outline: readonly Point[], options?: BodyOptions): Matter.Body {
    const corners = cornersOf(outline);
    return Physics.make((given) => Matter.Bodies.fromVertices(centre.x, centre.y, [corners], given), options);
  }

  /** Rotates the body by the angle, relative to its current rotation. */
  turn(body: Matter.Body, angle: number): void {
    Matter.Body.rotate(body, angle);
  }

  /** Scales the body relative to its current size. */
  resize(body: Matter.Body, x: number, y: number): void {
    const { isStatic } = body;
    // A static body is made dynamic while it is scaled. Otherwise, it would have the mass of its old size when it becomes dynamic later.
    if (isStatic) Matter.Body.setStatic(body, false);
    Matter.Body.scale(body, x, y);
    if (isStatic) Matter.Body.setStatic(body, true);
  }

  /** Returns the points of an SVG path that has only straight lines, in the format of `Bodies.fromVertices`. */
  pathToVerts(path: string, scale: Point = { x: 1, y: 1 }): Matter.Vector[][] {
    const pairs = path.matchAll(/(-?[\d.]+(?:e-?\d+)?)(?:\s*,\s*|\s+)(-?[\d.]+(?:e-?\d+)?)/gi);
    return [Array.from(pairs, ([, x, y]) => ({ x: Number(x) * scale.x, y: Number(y) * scale.y }))];
  }

  boundsCentre(vertices: Matter.Vector[]): Point {
    const { min, max } = Matter.Bounds.create(vertices as Matter.Vertex[]);
    return { x: (min.x + max.x) / 2, y: (min.y + max.y) / 2 };
  }

  /**
   * Creates a body and ignores options that are undefined. `isStatic` is set afterwards, because the library does not keep the mass of a body that is
   * created static, and such a body could never become dynamic.
   */
  static make(build: (options: BodyOptions) => Matter.Body, { isStatic = false, ...options }: BodyOptions = {}): Matter.Body {
    const body = build(Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)));
    if (isStatic) Matter.Body.setStatic(body, true);
    return body;
  }

  static setVelocity(body: Matter.Body, velocity: Matter.Vector): void {
    Matter.Body.setVelocity(body, velocity);
  }
  static setAngularVelocity(body: Matter.Body, velocity: number): void {
    Matter.Body.setAngularVelocity(body, velocity);
  }
  static setStatic(body: Matter.Body, isStatic: boolean): void {
    Matter.Body.setStatic(body, isStatic);
  }

  static mirrorVertices(vertices: readonly Matter.Vector[]): Matter.Vector[] {
    const centre = Math.round(Matter.Vertices.centre(vertices as Matter.Vertex[]).x);
    return vertices.map(({ x, y }) => ({ x: 2 * centre - x, y }));
  }
  static scaleVerts(vertices: readonly Matter.Vector[], sx: number, sy: number): Matter.Vector[] {
    return vertices.map(({ x, y }) => ({ x: x * sx, y: y * sy }));
  }
}

/** Draws the outlines of all bodies on a canvas above the game. */
function createDebugView(engine: Matter.Engine): Matter.Render {
  const canvas = document.querySelector<HTMLCanvasElement>('#debug-renderer')!;
  fitDebugCanvas(canvas);
  return Matter.Render.create({
    canvas,
    engine,
    options: {
      width: canvas.width,
      height: canvas.height,
      wireframes: true,
      wireframeBackground: 'transparent',
      showSleeping: true,
      showDebug: true,
      showStats: true,
      showPerformance: true,
      showBounds: true,
      showCollisions: true,
      showAxes: true,
      showPositions: true,
    },
  });
}

function fitDebugCanvas(canvas: HTMLCanvasElement): void {
  const { width, height, canvas: picture } = Game.renderer;
  for (const edge of ['left', 'top', 'width', 'height'] as const) canvas.style[edge] = picture.style[edge];
  // Setting the size clears the canvas, so this is done only if the size has changed.
  if (canvas.width !== width) canvas.width = width;
  if (canvas.height !== height) canvas.height = height;
}
