import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import { someOf } from '#engine/utils/random';
import { inAWave } from '#kit/motion/wave';
import { Loop, Music } from '#kit/sound/loop';
import { answerHints, hintArrow, hintDrag, noHint } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import type { Box } from './box.ts';
import { BOXES, FLIGHT, HINT_MS } from './config.ts';
import { Heli } from './heli.ts';
import type { Passenger } from './passenger.ts';
import { Tractor } from './tractor.ts';
import type { Variant } from './variant.ts';
import type { SizesNodes } from './vehicles.ts';

/**
 * A big, a medium and a small helicopter hover. A forklift brings three boxes, each with a big, a medium and a small character, and the
 * child carries each character to the helicopter of its size. A helicopter with three passengers flies away.
 */
export abstract class SizesBase<Nodes extends SizesNodes = SizesNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  private kinds!: readonly PersType[];

  protected helis!: readonly Heli[];
  private tractor!: Tractor;
  private rotors!: Loop;
  protected boxes!: readonly Box[];
  /** Characters that stand in a box or are carried. `seated` contains the characters that sit in a helicopter. */
  protected waiting!: Crowd<Passenger>;
  protected seated!: Crowd<Passenger>;

  override start(): void {
    this.kinds = someOf(this.variant.kinds, BOXES);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany(this.kinds, this.loader, ['size']);
  }

  override async create(): Promise<void> {
    await super.create();
    const stage = this.build(this.draft());
    const { helicopter1, helicopter2, helicopter3, tractor, boxContainer } = stage.content;
    this.helis = [helicopter1, helicopter2, helicopter3].map((figure, i) => new Heli(this.scope, figure, i, this.variant));
    this.tractor = new Tractor(this.scope, tractor, this.variant.tractor);
    this.boxes = this.kinds.map((kind) => boxContainer.addChild(this.pack(kind, stage)));
    this.waiting = new Crowd();
    this.seated = new Crowd();
  }

  /** Creates a box with one character of this kind for each helicopter. `stage` is the parent of a character while it is carried. */
  protected abstract pack(kind: PersType, stage: Container): Box;

  override show(): void {
    super.show();
    new Music(this.scope, this.variant.sounds.music).start();
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  private async play(): Promise<void> {
    await this.callHelicopters();
    let tractorLeaves: Promise<void> | undefined;
    for (const box of this.boxes) {
      await tractorLeaves;
      await this.bring(box);
      tractorLeaves = this.dismissTractor();
      this.waiting.addMany(box.passengers);
      this.waiting.changeDrag(true);
      noHint();
      await Promise.all(box.passengers.map((passenger) => this.board(passenger)));
      // Shrinks the empty box until it disappears, to make room for the next one.
      void this.scope.move(box.scale, { x: 0, y: 0 }, 200);
    }
    for (const crowd of [this.waiting, this.seated]) crowd.stopIdleAnimation();
    this.finish();
  }

  private async callHelicopters(): Promise<void> {
    this.rotors = new Loop(this.scope, this.variant.sounds.rotors).start();
    await inAWave(this.scope, this.helis, FLIGHT.gapMs, (heli) => heli.arrive());
  }

  protected bring(box: Box): Promise<void> {
    return this.tractor.bring(box);
  }
  protected dismissTractor(): Promise<void> {
    return this.tractor.leave();
  }

  /** Waits until the child has brought the character to its helicopter, and lets it get in. When the helicopter is full, it takes off. */
  private async board(passenger: Passenger): Promise<void> {
    const { heli } = passenger;
    await this.scope.next(passenger, 'there');
    this.waiting.remove(passenger);
    const isFull = await heli.take(passenger);
    this.seated.add(passenger);
    if (isFull) await this.takeOff(heli);
  }

  protected takeOff(heli: Heli): Promise<void> {
    this.rotors.stop(FLIGHT.silenceMs);
    return heli.leave();
  }

  /** Points at the seat of a carried character. If none is carried, lets the helper hand carry a character from the box to its helicopter. */
  private showNextWay(): void {
    const carried = this.waiting.dragInProgress;
    const next = this.waiting.getRandom();
    if (carried) hintArrow(carried.seat, 35);
    else if (next) hintDrag(next, next.goal, HINT_MS, onScreen(next, { y: -50 }));
    else noHint();
  }
}
