import { Container, Sprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { Bulge } from '../tracing/bulge.ts';
import { Stroke } from '../tracing/stroke.ts';
import { water } from './config.ts';
import type { Nodes } from './draft.ts';
import { canScaleOf, inletPipe, numberRows, outletHead, spoutsOf } from './numbers.ts';

/** Frame of each piece, and its anchor: the point through which the water flows. */
const PIECES = {
  tube: ['Pipe_4', 0.5, 0.5],
  elbow: ['Pipe_6', 0.34, 0.65],
  ball: ['Pipe_7', 0.5, 0.5],
  coupling: ['Pipe_1', 0.5, 0.5],
  washer: ['Pipe_9', 0.5, 0.5],
  spout: ['Pipe_2', 0.5, 0.33],
} as const;

/** Returns the direction in degrees, clockwise from straight up. */
const heading = (from: Point, to: Point): number => (Math.round((Math.atan2(to.x - from.x, from.y - to.y) * 180) / Math.PI) + 360) % 360;

/** The pipes of one number: from the tap to the strokes, and on to a row of cans. The water appears as a bulge that runs through them. */
export class Pipes {
  /** Corners of each pipe. There is one pipe to each stroke, and a last one to the cans. */
  private readonly ways: readonly (readonly Point[])[];
  private readonly spouts: readonly Point[];
  private readonly cans: readonly Spine[];
  private readonly network: Container;
  private readonly tubes = new Container();
  private readonly bulge: Bulge;

  constructor(
    private readonly scope: Scope,
    { generatedTubes, cans }: Nodes,
    number: number,
  ) {
    const { pipes, strokes } = numberRows[number]!;
    const pens = strokes.map((stroke) => new Stroke(stroke));
    this.bulge = new Bulge(scope, water.bulgeRadius);
    this.network = generatedTubes;
    this.network.addChild(this.tubes);
    this.spouts = spoutsOf(number);
    this.ways = pipes.map((pipe, i) => this.lay(pipe, pens[i - 1]?.at(1), pens[i]?.at(0)));

    const last = this.spouts.at(-1)!;
    this.join([outletHead, last, { x: last.x, y: last.y + water.canBelow }]);
    this.put('coupling', inletPipe.at(-1)!, 0);
    this.put('coupling', outletHead, 90);
    for (const spout of this.spouts.slice(0, -1)) this.put('spout', spout, 0);
    this.cans = this.spouts.map(({ x, y }) => {
      const can = cans.addChild(new Spine(Game.cache.getSpine('leyka')!, false));
      can.position.set(x, y + water.canBelow);
      can.scale.set(canScaleOf(number));
      return can;
    });
  }

  /** Runs the water through the pipe to a stroke. Resolves when the water has reached the start of the stroke. */
  runInto(stroke: number): Promise<void> {
    return this.run(this.ways[stroke]!);
  }

  /** Runs the water to the cans, each of which pours when the water passes it. Resolves at the last can. */
  runOut(atFirstCan: () => void): Promise<void> {
    return this.run([...this.ways.at(-1)!, ...this.spouts], (node) => {
      const can = this.spouts.indexOf(node);
      if (can < 0) return;
      this.cans[can]!.play('LEYKA_CYCLE');
      if (can % Math.ceil(this.cans.length / water.mostSounds) === 0) this.scope.restart('water_come');
      if (can === 0) atFirstCan();
    });
  }

  private async run([first, ...nodes]: readonly Point[], passes?: (node: Point) => void): Promise<void> {
    const gulp = { ...first! };
    const hide = this.bulge.show(this.network, gulp);
    for (const node of nodes) {
      await this.scope.move(gulp, { ...node }, vec2.distance(gulp, node) / water.speed);
      passes?.(node);
    }
    hide();
  }

  /**
   * Lays a pipe from the end of a stroke (or the tap) to the start of the next one (or the cans). Puts a washer where the pipe meets a stroke.
   * Returns the corners of the pipe.
   */
  private lay(pipe: readonly Point[], from?: Point, to?: Point): Point[] {
    const way = [...(from ? [from] : inletPipe), ...pipe, to ?? outletHead];
    const washers = [from && pipe[0], to && pipe.at(-1)];
    this.join(way, (node) => washers.includes(node));
    return way;
  }

  private join(way: readonly Point[], isWasher = (_node: Point) => false): void {
    for (const [i, node] of way.slice(1).entries()) {
      const [before, after] = [way[i]!, way[i + 2]];
      const tube = this.put('tube', vec2.divide(vec2.add(before, node), 2), heading(before, node));
      this.tubes.addChild(tube).height = vec2.distance(before, node);
      if (!after) return;
      const [back, on] = [heading(node, before), heading(node, after)];
      const bend = (on - back + 360) % 360;
      if (isWasher(node)) this.put('washer', node, on);
      else if (bend === 90 || bend === 270) this.put('elbow', node, bend === 90 ? back : on);
      else if (bend !== 180) this.put('ball', node, 0);
    }
  }

  private put(piece: keyof typeof PIECES, position: Point, angle: number): Sprite {
    const [frame, x, y] = PIECES[piece];
    return this.network.addChild(new Sprite({ texture: Game.cache.getTexture(frame), anchor: { x, y }, position, angle }));
  }
}
