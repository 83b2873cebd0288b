import type { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { sayNumber } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { progress } from '#kit/motion/glide';
import { leapInto } from '#kit/motion/leap';
import { presentation, shot, skyObject, vertex } from './config.ts';
import { NUMBERS } from './flyers.ts';

/** Returns the scale for something inside the cannon's slot, where y points up. */
const inSlot = (scale: number): Point => ({ x: scale, y: -scale });

/** The cannon and its only ball, which shows the requested number. */
export class CannonController {
  /** Whether the child can shoot. This is the case while the ball is in the cannon, until the game is over. */
  isInteractive = false;
  private readonly ball = new Spine(Game.cache.getSpine('cannonball')!);
  private readonly slot: Container;

  /** `stage` is the parent of the ball while it shows a new number. */
  constructor(
    private readonly scope: Scope,
    private readonly cannon: Spine,
    private readonly stage: Container,
  ) {
    this.slot = cannon.getSlot('cannonball');
    cannon.eventMode = stage.eventMode = 'none';
    stage.addChild(this.ball).scale.set(0);
    this.aim(0);
  }

  /** Shows the new number on the ball. The ball is large at first, jumps up, and then flies into the cannon. */
  async showCannonBall(number: number): Promise<void> {
    const { scope, ball } = this;
    const { centerX, centerY } = ScreenUtils;
    const { delay, from, top, leapMs, scale, restMs, loadMs } = presentation;
    for (const each of NUMBERS) ball.getSlot(`${each}_WHITE`).renderable = each === number;
    this.stage.addChild(ball).position.set(centerX, centerY + from);
    ball.scale.set(0);
    await scope.wait(delay);
    void scope.move(ball.scale, { x: scale, y: scale }, 2 * leapMs);
    await scope.move(ball, { y: centerY + top }, leapMs);
    scope.play('cannonball_in', false, { volume: skyObject.volume });
    await scope.move(ball, { y: centerY }, leapMs);
    void sayNumber(scope, number);
    await scope.wait(restMs);
    await leapInto(scope, ball, this.slot, { ms: loadMs, scale: inSlot(1) });
    this.isInteractive = true;
  }

  /** Fires at a point on the screen. Resolves when the ball has arrived there. */
  shot(at: Point): Promise<void> {
    const { scope, ball } = this;
    this.isInteractive = false;
    scope.restart('shot');
    const from = { x: 0, y: 0 };
    const to = this.slot.toLocal(at);
    const above = { x: to.x * vertex.ratio, y: to.y * vertex.ratio + vertex.height };
    const ahead = Utils.bezier(from, above, to, 0.3);
    this.aim(Math.abs((Math.atan2(ahead.y, ahead.x) * 180) / Math.PI) - 90);
    this.cannon.play('Pushka_Babah');
    return progress(scope, shot.ms, (share) => {
      ball.position.copyFrom(Utils.bezier(from, above, to, share));
      ball.scale.copyFrom(inSlot(1 + (shot.scale - 1) * share));
    });
  }

  /** Lets the ball burst after a hit, and hides it. */
  async burst(): Promise<void> {
    await act(this.scope, this.ball, 'Yadro');
    this.ball.stop();
    this.ball.scale.set(0);
  }

  /** Lets the ball appear in the cannon again. The child can then shoot, unless the game is over. */
  async cannonballToSlot(isOver = false): Promise<void> {
    this.ball.position.set(0, 0);
    this.ball.scale.set(0);
    await this.scope.move(this.ball.scale, { ...inSlot(1) }, shot.reloadMs);
    this.isInteractive = !isOver;
  }

  /** Turns the cannon. `angle` is in degrees: at 0 the cannon points straight up, and at 90 to the left. */
  private aim(angle: number): void {
    this.cannon.getBone('CANNON_CONTROL').data.rotation = angle;
    this.cannon.reset();
  }
}
