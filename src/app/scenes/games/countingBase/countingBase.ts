import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import { randomOf, someOf } from '#engine/utils/random';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { Box } from './box.ts';
import { BOXES, FIRST_GUEST_MS, HINT_MS, IDLE_MS, NUMBERS, ROUNDS } from './config.ts';
import { Door } from './door.ts';
import type { CountingNodes } from './draft.ts';
import { Feeding } from './feeding.ts';
import { NumberCount } from './numberCount.ts';
import { chooseRounds, type Round } from './rounds.ts';
import type { Guest, Variant } from './variant.ts';

/** A guest comes with a number on its bib. The child feeds it from the plate that holds this number of food characters. There are three rounds. */
export abstract class CountingBase<G extends Guest, Nodes extends CountingNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: (onNumber: () => void) => DraftRoot;
  protected guest!: G;

  private kinds!: readonly PersType[];
  private rounds!: readonly Round[];

  private boxes!: readonly Box[];
  private door!: Door;
  private number!: NumberCount;
  private asked!: number;
  private feeding!: Feeding;

  /** Returns the guest for this round, who must stay out of sight until `enter` is called. */
  protected abstract guestOf(round: number): G;
  protected abstract onArrived(): void;
  protected abstract onFed(): void;

  override start(): void {
    this.kinds = someOf(this.variant.foods, ROUNDS * BOXES);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    preloadNumbers(NUMBERS, this.loader);
    PersHelper.preloadMany(this.kinds, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const screen = this.build(this.draft(() => this.sayNumber()));
    const { content, variant } = this;
    this.boxes = Array.from({ length: BOXES }, (_, i) => {
      const [plate, load, handle] = [`box${i}Container`, `boxLoad${i}`, `coverAnim${i}Input`].map((name) => content.get(name)!);
      return new Box(this.scope, plate!, load!, handle!, variant.plate);
    });
    this.feeding = new Feeding(this.scope, this.boxes, screen);
    this.door = new Door(this.scope, content.door, variant.door);
    this.number = new NumberCount(this.scope, content.number, content.pieceText, variant.numberOnBib);
    this.rounds = chooseRounds(this.kinds);
    this.prepare(0);
  }

  override show(): void {
    super.show();
    new Music(this.scope, this.variant.music).start();
    void this.play();
    answerHints(this.scope, () => this.showNextDrag());
  }

  private async play(): Promise<void> {
    await this.scope.wait(FIRST_GUEST_MS);
    for (const round of this.rounds.keys()) {
      // `create` has already prepared the first round.
      if (round > 0) this.prepare(round);
      await this.playRound();
      await this.sayGoodbye();
    }
    this.finish();
  }

  /** Prepares a round behind the closed door, while the guest is out of sight. */
  private prepare(round: number): void {
    const { asked, loads } = this.rounds[round]!;
    for (const [i, box] of this.boxes.entries()) box.fill(loads[i]!);
    this.asked = asked;
    this.number.set(asked);
    this.guest = this.guestOf(round);
  }

  private async playRound(): Promise<void> {
    await this.guest.enter();
    this.onArrived();
    this.sayNumber();
    await this.number.show(this.guest);
    await this.door.open();

    const stirring = this.scope.every(IDLE_MS, () => randomOf(this.boxes)!.playIdle());
    await this.feeding.serve(this.guest, this.asked);
    stirring.stop();

    this.onFed();
  }

  private async sayGoodbye(): Promise<void> {
    await this.door.close();
    await this.guest.leave();
    this.number.hide();
    this.guest.destroy();
  }

  private sayNumber(): void {
    void sayNumber(this.scope, this.asked);
  }

  /** Lets the helper hand show how to carry the food from the right plate to the guest's mouth. */
  private showNextDrag(): void {
    const box = this.feeding.isOpen && this.boxes.find(({ number, isHome }) => isHome && number === this.asked);
    if (box) hintDrag(box.load, this.guest.mouth, HINT_MS);
    else noHint();
  }
}
