/*
 * Runs the game from the choice of numbers to the end. `start` draws the characters and targets,
 * `preload` loads what they need, `create` builds the scene and connects taps to shots, and `show`
 * sets everything moving. Each tap leads to one of three shooting methods, which wait for the
 * cannon step by step. `cannon.isInteractive` is the lock between them: a shot clears it, and it
 * is set again only when the ball is back in the cannon.
 */
import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { someOf } from '#engine/utils/random';
import { CloudsController } from '#kit/backdrop/clouds';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Hints, hintFollow } from '#kit/touch/hints';
import type { Balloon } from './balloon.ts';
import { CannonController } from './cannon.ts';
import { clouds, GRAVITY, maxCollectedPerses, persesTypesCount, persIdleAnim, resources, turnsCount } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { NUMBERS } from './flyers.ts';
import { metadata, typeName } from './game.ts';
import { Gutters } from './gutters.ts';
import { SkyObjectsController } from './sky.ts';
import type { SkyObject } from './skyObject.ts';

/**
 * Balloons with numbers drift by, and a cannon shoots wherever the child taps. The cannonball shows a number. When the child hits a balloon with this
 * number, its rider drops into a gutter. After three such balloons, the next number follows. There are three numbers.
 */
export default class FunShooting extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private persTypes!: readonly PersType[];
  /** Numbers that are still to be found. The first one is the current one. */
  private targets!: number[];
  private collectedCount!: number;

  private cannon!: CannonController;
  private sky!: SkyObjectsController;
  private gutters!: Gutters;
  private hints!: Hints;

  /**
   * The kinds are drawn before `super.start()`, because `preload` reads them.
   */
  override start(): void {
    this.persTypes = drawKinds(persesTypesCount);
    this.targets = someOf(NUMBERS, turnsCount);
    this.collectedCount = 0;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    // Loads all numbers and not just the targets, because the number of a wrong balloon is spoken
    // too.
    preloadCast(this.loader, { kinds: this.persTypes, numbers: NUMBERS });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    startPhysics(scope, { gravity: GRAVITY });
    const nodes = this.build(draft()).content;
    const crowd = new Crowd();
    crowd.startIdleAnimation(persIdleAnim.interval, persIdleAnim.delay);
    new CloudsController(scope, nodes.cloudsContainer, clouds);
    this.cannon = new CannonController(scope, nodes.cannon, nodes.cannonballContainer);
    this.gutters = new Gutters(scope, nodes, crowd);
    // `target` is a function, so that the sky sees the current number after each `shift`. After
    // the last turn it returns `undefined`.
    this.sky = new SkyObjectsController(scope, nodes.skyObjectsContainer, { kinds: this.persTypes, crowd, target: () => this.targets[0] });
    this.hints = new Hints(scope, () => this.showBalloon());

    const aimAt = (thing: Container, shoot: (at: Point) => Promise<void>) =>
      thing.on('pointerdown', ({ global }) => this.cannon.isInteractive && shoot(global));
    aimAt(nodes.hitArea, (at) => this.shootAtNothing(at));
    for (const flyer of this.sky.flyers) aimAt(flyer, (at) => this.shootAtFlyer(flyer, at));
    for (const balloon of this.sky.balloons) aimAt(balloon, (at) => this.shootAtBalloon(balloon, at));
  }

  override show(): void {
    super.show();
    Game.physics.show();
    new Music(this.scope, 'bg_music').start();
    this.hints.activate();
    void this.sky.start();
    void this.cannon.showCannonBall(this.targets[0]!);
  }

  private async shootAtNothing(at: Point): Promise<void> {
    // The ball hits nothing here, so it does not burst. `cannonballToSlot` simply hides it and
    // lets it grow again in the cannon.
    await this.cannon.shot(at);
    await this.cannon.cannonballToSlot();
  }

  private async shootAtFlyer(flyer: SkyObject, at: Point): Promise<void> {
    flyer.expectBall();
    await this.cannon.shot(at);
    void flyer.hit();
    await this.cannon.burst();
    await this.cannon.cannonballToSlot();
  }

  private async shootAtBalloon(balloon: Balloon, at: Point): Promise<void> {
    // Decided before the ball flies. `expectBall` then halts the balloon, so it is still at the
    // tapped point when the ball arrives.
    const isRight = balloon.number === this.targets[0];
    if (isRight) this.collectedCount++;
    balloon.expectBall();
    void sayNumber(this.scope, balloon.number);
    await this.cannon.shot(at);
    // Not awaited, so the balloon's animation runs alongside the burst of the ball. `pop` destroys
    // the rider as soon as this callback returns, so `catch` has to take what it needs from it at
    // once.
    void (isRight ? balloon.pop((rider) => this.gutters.catch(rider)) : balloon.escape());
    await this.cannon.burst();
    // With a limit of 3, the first two correct hits and every wrong one reload the cannon. The
    // third correct hit starts the next turn.
    await (this.collectedCount < maxCollectedPerses ? this.cannon.cannonballToSlot() : this.nextTurn());
  }

  private nextTurn(): Promise<void> {
    this.collectedCount = 0;
    this.targets.shift();
    const [target] = this.targets;
    // Compares with `undefined`, because 0 is a valid target. Targets 4, 0, 7 become 0, 7 after
    // the first turn, and the ball then shows 0.
    return target === undefined ? this.endGame() : this.cannon.showCannonBall(target);
  }

  private async endGame(): Promise<void> {
    this.hints.deactivate();
    // Passing `true` brings the ball back but keeps the cannon locked while the gutters tip.
    void this.cannon.cannonballToSlot(true);
    await this.gutters.tip();
    this.sky.hush();
    this.finish();
  }

  private showBalloon(): void {
    // `grip` is passed as an object that the balloon updates in place as it drifts. There is no
    // goal while the cannon is locked or no correct balloon is found.
    hintFollow(this.cannon.isInteractive ? this.sky.rightBalloon()?.grip : undefined);
  }
}
