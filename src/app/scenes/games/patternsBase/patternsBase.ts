import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import { GameBase } from '#engine/gameBase';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { unloadPictures } from '#engine/utils/unloadPictures';
import { leapInto } from '#kit/motion/leap';
import { Music } from '#kit/sound/loop';
import { notThisOne, praise } from '#kit/sound/voices';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { Choice } from './choice.ts';
import { config, sounds } from './config.ts';
import { Player } from './player.ts';
import { drawSessions, type GameSession } from './sessions.ts';
import type { PatternNodes, Variant } from './variant.ts';
import type { Vehicle } from './vehicle.ts';

/** The characters of one round. `gap` is the index of the place with the question mark. */
interface Cast {
  choices: readonly Choice[];
  answer: Choice;
  riders: readonly (Player | undefined)[];
  gap: number;
}

/**
 * A vehicle brings a row of characters in a repeating pattern, with a question mark in one place. The child has four characters to choose from, and
 * carries the one that belongs there to the question mark. All cheer, and the vehicle leaves to fetch the next row. There are four rows.
 */
export abstract class PatternsBase<Nodes extends PatternNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  private sessions!: readonly GameSession[];

  private vehicle!: Vehicle;
  private casts!: readonly Cast[];
  private cast!: Cast;

  protected abstract makeVehicle(): Vehicle | Promise<Vehicle>;

  override start(): void {
    this.sessions = drawSessions(this.variant.kinds);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    praise.preload(this.loader);
    notThisOne.preload(this.loader);
    const kinds = this.sessions.flatMap(({ choices, riders }) => [...choices, ...riders.filter((kind) => !!kind)]);
    PersHelper.preloadMany([...new Set(kinds)], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(this.draft());
    this.casts = this.sessions.map((session) => {
      const choices = session.choices.map((kind, i) => this.makeChoice(kind, i));
      const riders = session.riders.map((kind) => kind && this.makeRider(kind));
      return { choices, riders, gap: session.gap, answer: choices[session.choices.indexOf(session.answer)]! };
    });
    this.vehicle = await this.makeVehicle();
  }

  override show(): void {
    super.show();
    new Music(this.scope, sounds.music).start();
    void this.play();
  }

  private async play(): Promise<void> {
    const hints = answerHints(this.scope, () => this.showNextWay());
    for (const cast of this.casts) await this.playSession(cast);
    this.vehicle.stopMotor();
    hints.deactivate();
    this.finish();
  }

  private async playSession(cast: Cast): Promise<void> {
    const { scope, vehicle, variant } = this;
    const { choices, answer, riders, gap } = (this.cast = cast);
    const everybody = [...choices, ...riders.filter((rider) => !!rider)];
    vehicle.load(riders, gap);
    for (const rider of riders) rider?.playIdle();
    const arrival = vehicle.enter().then(noHint);
    await scope.wait(config.choicesAfterMs);

    for (const choice of choices) void choice.rise();
    const idling = scope.every(config.idleEveryMs, () => randomOf(everybody)!.playIdle());
    await scope.next(answer, 'there');

    idling.stop();
    for (const anybody of everybody) anybody.eventMode = 'none';
    vehicle.hideMarker();
    const scale = { x: variant.scale.riding, y: -variant.scale.riding };
    await leapInto(scope, answer, vehicle.place(gap), { scale, ms: config.boardingMs, easing: Easing.easeInOutBack });
    void praise.sayInTurn(scope);
    for (const anybody of everybody) anybody.playHappy();
    await Promise.all([arrival, scope.wait(cast === this.casts.at(-1) ? variant.lastCheerMs : config.cheerMs)]);

    for (const choice of choices) if (choice !== answer) void choice.sink();
    await vehicle.leave();
    for (const anybody of everybody) {
      unloadPictures(anybody);
      anybody.destroy();
    }
  }

  private makeChoice(kind: PersType, index: number): Choice {
    const { variant } = this;
    const isAtGap = (finger: Point) => isNear(finger, this.vehicle.gap, config.nearestDistance);
    const choice: Choice = new Choice(kind, this.content.get<Container>(variant.homes + index)!, variant, {
      layer: this.content.persContainerOverlay,
      mayTake: () => this.areAllAtHome,
      isWanted: (finger) => choice === this.cast.answer && isAtGap(finger),
      onTake: () => {
        this.scope.play(sounds.grabbed);
        choice.sayName();
      },
      onDrop: (finger) => {
        if (variant.answersEveryRelease || (choice !== this.cast.answer && isAtGap(finger))) void notThisOne.sayInTurn(this.scope);
      },
    });
    return choice;
  }

  private makeRider(kind: PersType): Player {
    const rider = new Player(kind, this.content.persContainer, this.variant);
    rider.scale.set(this.variant.scale.riding);
    rider.eventMode = 'static';
    return rider.on('pointerdown', () => {
      rider.playIdle();
      rider.sayName();
    });
  }

  /** Whether all choices are in their original places: none is carried, on its way back, or on the vehicle. */
  private get areAllAtHome(): boolean {
    return this.cast.choices.every(({ isHome }) => isHome);
  }

  private showNextWay(): void {
    const { vehicle } = this;
    const { answer } = this.cast;
    if (!vehicle.isInCenter || !this.areAllAtHome) noHint();
    else hintDrag(answer, vehicle.gap, config.hintMs);
  }
}
