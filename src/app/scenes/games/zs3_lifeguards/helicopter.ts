import { Circle, type Container, Rectangle } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import type { EmitterContainer } from '#engine/draftBuilder/emitter';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { digitStyle, digits, PURPLE } from '#kit/counting/digits';
import { sayNumber } from '#kit/counting/numbers';
import { clamp } from '#kit/geometry';
import { Mover } from '#kit/motion/glide';
import { upright } from '#kit/motion/leap';
import { addEmitter } from '#kit/motion/particles';
import { Loop } from '#kit/sound/loop';
import type { Hides } from '#kit/touch/givingWay';
import { PlayerState, SLOWDOWN_MS, Steering } from '#kit/touch/steering';
import { bgSpeed, helicopter as config, distanceToPerses, heliAnim, NEAR } from './config.ts';
import type { Nodes } from './draft.ts';
import { Ladder } from './ladder.ts';

/**
 * The large number that is shown when a helicopter arrives. `at` is relative to the centre of the screen. `middle` is the vertical anchor. It is more
 * than 0.5, because the centre of a digit is slightly below the centre of its line.
 */
const NUMBER = { size: 350, at: { x: 36, y: 55 }, middle: 0.545 };
/** While the helicopter is still too low to hover above a group, its sideways movement is reduced to this fraction. */
const CLIMBING = 0.2;
/** Point on the helicopter's skids where the helper hand takes hold of it. */
const GRIP = { x: 130, y: 145 };
/** Area in which a press takes hold of the helicopter, from its roof down to its skids. It is in the helicopter's own coordinates. */
const TOUCH = new Rectangle(-160, -130, 400, 340);
/** Scale of the number on the helicopter's plate. Numbers with two digits have to be smaller. */
const sizeOnPlate = (count: number): number => (count < 10 ? 0.45 : 0.41);

/**
 * The rescue helicopter with its number and its trail of stars. While the child steers, the helicopter stays in the centre of the screen, and the
 * world moves instead. When the world can move no further up or down, the helicopter itself moves.
 */
export class Helicopter {
  readonly figure: Spine;
  readonly steering: Steering;
  readonly ladder: Ladder;
  private readonly home: Point = { x: ScreenUtils.centerX, y: config.homeY };
  private readonly start: Point = { x: this.home.x + config.start.x, y: config.start.y };
  private readonly trail: EmitterContainer;
  private readonly plate: Container;
  private readonly turning: Mover;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    look: () => readonly Hides[],
  ) {
    const figure = (this.figure = nodes.playerContainer.addChild(new Spine(Game.cache.getSpine('player')!)));
    Object.assign(figure, this.start, { scale: config.scale, angle: config.maxAngle });
    figure.playTrack(...heliAnim.move, true);
    this.plate = upright(figure.getSlot('NUMBER'));
    this.ladder = new Ladder(scope, figure);
    this.turning = new Mover(scope, figure);
    this.trail = addEmitter(nodes.particleContainer, config.trail);
    this.steering = new Steering(scope, nodes.hitArea, {
      origin: () => figure,
      grip: GRIP,
      onState: (state, before) => this.answer(state, before),
      look,
    });
    // Children often drag the helicopter itself. This must not tap a group that happens to be behind it.
    Object.assign(figure, { eventMode: 'static', hitArea: TOUCH });
    figure.on('pointerdown', (event) => this.steering.press(event));
    this.update();
  }

  /** Flies in with a new colour, then shows its number. */
  async arrive(color: number, count: number): Promise<void> {
    const { scope, figure } = this;
    for (const slot of config.paintSlots) figure.getSlot(slot).tint = color;
    const rotor = new Loop(scope, 'helicopter_show').start(config.showMs);
    this.turn(config.maxAngle, config.uprightMs);
    await this.cross(this.home, config.showMs);
    rotor.stop(200);
    this.turn(0, config.uprightMs);
    await this.showNumber(count);
  }

  async leave(): Promise<void> {
    new Loop(this.scope, 'helicopter_hide').start(0).stop(config.outMs);
    this.turn(-config.maxAngle, 200);
    await this.cross(this.start, config.outMs);
    this.ladder.unload();
    for (const number of [...this.plate.children]) number.destroy({ children: true });
  }

  /**
   * Flies to a group. The helicopter climbs first, so that it covers nobody. Resolves when it hovers above the group or can get no closer. The group
   * may drift meanwhile.
   */
  flyTo(group: Container): Promise<void> {
    const { figure, steering } = this;
    const { top, bottom } = config.border;
    const aim = () => {
      const { x, y } = vec2.subtract(vec2.add(figure.parent!.toLocal({ x: 0, y: 0 }, group), distanceToPerses), figure);
      const isClimbing = y < -NEAR && figure.y > top;
      steering.setDirection(vec2.add(figure, { x: isClimbing ? x * CLIMBING : x, y }));
    };
    aim();
    return steering.fly(() => {
      aim();
      const { x, y } = steering.movement;
      return Math.abs(x) < NEAR && (Math.abs(y) < NEAR || figure.y === (y < 0 ? top : bottom));
    });
  }

  /**
   * Tilts the helicopter as it flies. `step` is the movement for which the steering asks. Usually, the world has already moved by this step. If the
   * world could not move further up or down (`isStopped`), the helicopter moves instead.
   */
  update(step?: Point, isStopped = false): void {
    const { figure, steering, trail } = this;
    if (step) trail.position.set(trail.x - bgSpeed * step.x, trail.y - bgSpeed * step.y);
    if (step && steering.state === PlayerState.Move) {
      const { top, bottom } = config.border;
      figure.angle = steering.lean / 2;
      const isHomeward = (figure.y - this.home.y) * step.y < 0;
      if (isStopped || isHomeward) figure.y = clamp(figure.y + bgSpeed * step.y, top, bottom);
    }
    const { x, y } = vec2.add(vec2.subtract(figure, trail), config.particleOffset);
    trail.emitter.updateSpawnPos(x, y);
  }

  /** Whether the helicopter covers a part of any of these areas of the screen. */
  hidesAny(areas: readonly Rectangle[]): boolean {
    const { x, y } = this.figure;
    const { left, right, top, bottom } = config.body;
    return areas.some((area) => area.left < x + right && area.right > x + left && area.top < y + bottom && area.bottom > y + top);
  }

  private async cross(to: Point, ms: number): Promise<void> {
    this.trail.emitter.emit = true;
    await this.scope.move(this.figure, { ...to }, ms);
    this.trail.emitter.emit = false;
  }

  /** Shows the number large, then shrinks it onto the plate. */
  private async showNumber(count: number): Promise<void> {
    const { scope } = this;
    const size = sizeOnPlate(count);
    const number = digits(count, digitStyle(NUMBER.size, PURPLE), () => void sayNumber(scope, count));
    number.anchor.y = NUMBER.middle;
    Object.assign(number, vec2.add(this.home, NUMBER.at), { alpha: 0, hitArea: new Circle(0, 0, 155) });
    this.nodes.playerContainer.addChild(number);
    await scope.wait(700);
    void sayNumber(scope, count);
    await scope.move(number, { alpha: 1 }, 500);
    scope.restart('show_num');
    await scope.wait(350);
    await scope.move(number.scale, { x: size, y: size }, 500, Easing.outBack);
    Object.assign(this.plate.addChild(number), { x: 0, y: 0, scale: size / config.scale });
  }

  private answer(state: PlayerState, before: PlayerState): void {
    this.trail.emitter.emit = state === PlayerState.Move;
    if (state === PlayerState.Move) this.turning.stop();
    else if (before === PlayerState.Move) this.turn(0, state === PlayerState.Slowdown ? SLOWDOWN_MS : config.uprightMs);
  }

  private turn(angle: number, ms: number): void {
    void this.turning.to({ angle }, ms);
  }
}
