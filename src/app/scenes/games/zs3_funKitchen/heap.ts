import { Container } from 'pixi.js';
import { Game } from '#engine/game';
import { Physics } from '#engine/physics/physics';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import type { Tween } from '#engine/utils/tween';
import { Utils } from '#engine/utils/utils';
import { vec2 } from '#engine/utils/vec2';
import { gravity, peace } from './config.ts';
import { edgesOf, rightOf } from './cuts.ts';
import type { PersPeace } from './persPeace.ts';

type Body = ReturnType<typeof Physics.make>;

const STEP_MS = 1000 / 60;
/** Maximum time that the physics calculates in one frame, so that the pieces do not jump after a slow frame. */
const LONGEST_FRAME_MS = 100;
const WALL = 120;
/** Height of the invisible walls above the rim. They keep tossed pieces from falling out of the dish. */
const FENCE = 900;

/** The pieces in a dish. They fall and roll in a separate physics world inside the dish, so that they move along with it. */
export class Heap extends Container {
  private readonly world = Physics.Engine.create({ gravity });
  private readonly bodies = new Map<PersPeace, Body>();
  /** Remaining time for which the physics of the pieces is calculated. After that, the pieces lie still and take no computing time. */
  private awakeMs = 0;
  private owedMs = 0;

  /** `hollow` is the inside of the dish, from the left rim to the right one. */
  constructor(
    private readonly scope: Scope,
    hollow: readonly Point[],
  ) {
    super({ eventMode: 'none' });
    const above = ({ x, y }: Point) => ({ x, y: y - FENCE });
    for (const edge of edgesOf([above(hollow[0]!), ...hollow, above(hollow.at(-1)!)])) {
      const way = vec2.subtract(edge.to, edge.from);
      const { x, y } = vec2.add(vec2.add(edge.from, vec2.multiply(way, 0.5)), vec2.multiply(rightOf(edge), WALL / 2));
      const options = { isStatic: true, angle: Math.atan2(way.y, way.x), friction: 1 };
      Physics.World.add(this.world.world, Physics.Bodies.rectangle(x, y, vec2.magnitude(way) + WALL, WALL, options));
    }
    scope.listen(Game.time, 'update', () => this.step(Math.min(Game.time.frameTime, LONGEST_FRAME_MS)));
  }

  get pieces(): PersPeace[] {
    return [...this.bodies.keys()];
  }

  /** Lets the piece fall from the heap's origin. */
  drop(piece: PersPeace): void {
    const outline = Physics.scaleVerts(piece.collider, piece.scale.x, piece.scale.y);
    const body = Game.physics.polygon({ x: 0, y: 0 }, outline, { friction: 1, density: 1 });
    Physics.World.add(this.world.world, body);
    this.bodies.set(piece, body);
    this.addChild(piece).position.set(0, 0);
    this.awakeMs = peace.settleMs;
  }

  /** Gives every piece a push upwards and a spin. */
  toss(force: number, spin: number): void {
    for (const body of this.bodies.values()) {
      body.force.y = force;
      Physics.setAngularVelocity(body, spin);
    }
    this.awakeMs = peace.settleMs;
  }

  /** Moves the pieces in circles, each with its own timing. Returns a function that stops this movement, and lets the pieces fall again. */
  whirl({ rx, ry, ms }: { rx: number; ry: number; ms: number }): () => void {
    const about = (most: number) => randomBetween(-most, most);
    this.awakeMs = 0;
    const rounds = this.pieces.map((piece): Tween => {
      const [wide, high, shift] = [rx + about(10), ry + about(10), about(15)];
      const [rest, turn] = [piece.position.clone(), piece.rotation];
      let isTakenUp = false;
      return this.scope
        .tween({ angle: 0 })
        .to({ angle: 2 * Math.PI }, ms)
        .delay(Math.random() * 1000)
        .repeat(Number.POSITIVE_INFINITY)
        .repeatDelay(0)
        .onUpdate(({ angle }) => {
          const onRound = { x: -wide * Math.cos(angle), y: shift + high * Math.sin(angle) };
          isTakenUp ||= angle > Math.PI / 2;
          piece.position.copyFrom(isTakenUp ? onRound : Utils.bezier(rest, onRound, onRound, angle / (Math.PI / 2)));
          piece.rotation = turn - angle;
        })
        .start();
    });
    return () => {
      for (const round of rounds) round.stop();
      for (const [piece, body] of this.bodies) {
        Physics.Body.setPosition(body, piece.position);
        Physics.Body.setAngle(body, piece.rotation);
      }
      this.awakeMs = peace.settleMs;
    };
  }

  /** Removes all pieces from the dish and returns them. */
  takeOut(): PersPeace[] {
    const { pieces } = this;
    for (const body of this.bodies.values()) Physics.World.remove(this.world.world, body);
    this.bodies.clear();
    return pieces;
  }

  private step(ms: number): void {
    if (this.awakeMs <= 0) return;
    this.awakeMs -= ms;
    for (this.owedMs += ms; this.owedMs > STEP_MS / 2; this.owedMs -= STEP_MS) Physics.Engine.update(this.world, STEP_MS);
    for (const [piece, { position, angle }] of this.bodies) {
      piece.position.copyFrom(position);
      piece.rotation = angle;
    }
  }
}
