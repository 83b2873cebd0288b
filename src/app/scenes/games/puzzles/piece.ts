import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry, type Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { clamp } from '#kit/geometry';
import { Mover } from '#kit/motion/glide';
import { CARRIED, CRACK_MS, FLIGHT_MS, LYING, NEAR, SAND, TARGET, TOUCH_MARGIN } from './config.ts';
import { beyond, type Part } from './cuts.ts';
import type { Likeness } from './likeness.ts';

const { add, distance, subtract } = Utils.vec2;

interface Told {
  /** Called when the child has released the piece too far from its target. */
  onDrop(): void;
  /** Called when the piece lies on its target. */
  onPlaced(): void;
}

/** One part of a character. The child carries it back to the plate, where a pale copy marks its place. */
export class Piece extends Container {
  state: 'waiting' | 'loose' | 'onPlate' = 'waiting';
  readonly target: Container;
  /**
   * Position at which the piece exactly covers its part of the character. `targetPos` is slightly further from the character's centre, so that cracks
   * stay visible between the pieces.
   */
  private readonly finishPos: Point;
  private readonly targetPos: Point;
  private readonly growth: Mover;
  /** The wood under the piece. It is visible as long as the piece is not on the plate. */
  private readonly board: Container;
  /** Centre of the piece's visible pixels, relative to the piece's position. */
  private readonly seenMiddle: Point;
  /** Height of the piece's visible pixels. */
  readonly seenHeight: number;

  /** `middle` is the centre of the whole character, in the coordinates of the piece's future parent. */
  constructor(
    private readonly scope: Scope,
    likeness: Likeness,
    part: Part,
    middle: Point,
  ) {
    super({ visible: false, eventMode: 'none' });
    this.finishPos = add(middle, part.anchor);
    this.targetPos = add(this.finishPos, part.offset);
    const looks = likeness.cutOut(part);
    this.board = looks.board;
    this.seenMiddle = looks.middle;
    this.seenHeight = looks.high;
    this.target = Object.assign(looks.copy, { visible: false, alpha: TARGET.alpha, eventMode: 'none' as const });
    this.growth = new Mover(scope, this.addChild(new Container({ children: [looks.board, looks.piece] })).scale);
    this.hitArea = {
      contains: (x, y) => {
        const point = add(part.anchor, { x, y });
        return beyond(part.polygon, point) < TOUCH_MARGIN && (likeness.covers(point) || Math.hypot(x, y) < TOUCH_MARGIN);
      },
    };
  }

  /** Shows the piece and its copy in the place of the character, and opens the cracks around them. */
  appear(): void {
    for (const copy of [this, this.target]) {
      copy.position.copyFrom(this.finishPos);
      copy.visible = true;
    }
    this.position.copyFrom(this.targetPos);
    void this.scope.move(this.target, { ...this.targetPos }, CRACK_MS);
  }

  /** Moves the piece to its spot on the beach, while it turns once. After that, the child can carry it. */
  async flyTo(spot: Point, hand: Hand, told: Told): Promise<void> {
    this.board.visible = true;
    this.grow(LYING);
    const y = clamp(spot.y, SAND.top + this.seenHeight / 2, SAND.bottom - this.seenHeight / 2);
    await this.scope.move(this, { ...subtract({ x: spot.x, y }, this.seenMiddle), angle: 360 }, FLIGHT_MS, Easing.outCubic);
    this.angle = 0;
    this.state = 'loose';
    new Carry(this.scope, this, {
      hand,
      layer: this.parent!,
      back: { ms: (way) => way * CARRIED.msPerUnitBack },
      onTake: (held) => {
        this.scope.restart('System_whoosh');
        this.grow(CARRIED.scale);
        this.blinkLater(held);
      },
      snaps: () => distance(this, this.targetPos) < NEAR,
      onDrop: () => {
        this.grow(LYING);
        this.scope.restart('System_Slide');
        told.onDrop();
      },
      onPlace: () => {
        this.grow(1);
        void this.snap().then(told.onPlaced);
      },
    });
  }

  /** Closes the cracks around the piece. Then hides the piece, so that the whole character can take its place. */
  async join(): Promise<void> {
    this.target.visible = false;
    await this.scope.move(this, { ...this.finishPos }, CRACK_MS);
    this.visible = false;
  }

  private snap(): Promise<void> {
    this.state = 'onPlate';
    this.board.visible = false;
    this.eventMode = 'none';
    return this.scope.move(this, { ...this.targetPos }, CARRIED.snapMs, Easing.outCubic);
  }

  private grow(scale: number): void {
    void this.growth.to({ x: scale, y: scale }, CARRIED.growMs);
  }

  private blinkLater(held: Scope): void {
    const blink = held.tween(this.target).to({ alpha: 0 }, TARGET.blinkMs).yoyo().repeat(Infinity);
    held.after(TARGET.blinkAfterMs, () => blink.start());
    held.own(() => (this.target.alpha = TARGET.alpha));
  }
}
