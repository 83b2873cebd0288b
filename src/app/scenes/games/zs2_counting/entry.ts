import type { Container, FederatedPointerEvent } from 'pixi.js';
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { followFinger } from '#kit/finger';
import { answerHints } from '#kit/hints';
import { Music } from '#kit/loop';
import { numberKey, preloadNumbers } from '#kit/numbers';
import { Animal } from './animal';
import { Box } from './box';
import { BOXES, NUMBERS, REACH, ROUNDS, resources } from './config';
import { Door } from './door';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { NumberCount } from './numberCount';
import { chooseRounds, type Round } from './rounds';

/** An animal comes with a number on its bib, and the child brings it the plate with just so many characters; three times. */
export default class ZS2Counting extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private friends!: readonly FriendType[];
  private kinds!: readonly PersType[];
  private rounds!: readonly Round[];

  /** In it the child carries what is on a plate. */
  private screen!: Container;
  private boxes!: readonly Box[];
  private door!: Door;
  private number!: NumberCount;
  private animal!: Animal;
  private asked!: number;
  /** Whether plates can be taken now. */
  private isOpen!: boolean;
  private isCarrying!: boolean;

  override start(): void {
    this.friends = shuffled(Object.values(FriendTypes)).slice(0, ROUNDS);
    this.kinds = PersHelper.get(Object.values(PersTypes), { count: ROUNDS * BOXES, unique: true, shuffle: true });
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadNumbers(NUMBERS, this.loader);
    PersHelper.preloadMany(this.kinds, this.loader, []);
    FriendHelper.preloadMany(this.friends, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.isOpen = this.isCarrying = false;
    const touches = {
      onPlate: (i: number, press: FederatedPointerEvent) => this.take(this.boxes[i]!, press),
      onAnimal: () => this.animal.sayName(),
      onNumber: () => this.sayNumber(),
    };
    this.screen = this.build(draft(touches));
    const { content } = this;
    const boxOf = (i: number) => new Box(this.scope, content.get(`box${i}Container`)!, content.get(`boxLoad${i}`)!);
    this.boxes = Array.from({ length: BOXES }, (_, i) => boxOf(i));
    this.door = new Door(this.scope, content.door);
    this.number = new NumberCount(this.scope, content.number, content.pieceText);
    this.rounds = chooseRounds(this.friends, this.kinds);
    this.prepare(this.rounds[0]!);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music_counting').start();
    void this.play();
    answerHints(this.scope, () => this.showNextDrag());
  }

  private async play(): Promise<void> {
    await this.scope.wait(1500);
    for (const round of this.rounds) {
      // The first one is prepared while the game opens.
      if (round !== this.rounds[0]) this.prepare(round);
      await this.playRound();
    }
    this.finish();
  }

  /** Behind the closed door, and with the animal still out of sight. */
  private prepare({ friend, asked, loads }: Round): void {
    for (const [i, box] of this.boxes.entries()) box.fill(loads[i]!);
    this.asked = asked;
    this.number.set(asked);
    this.animal = new Animal(friend, this.content.friendContainer);
  }

  private async playRound(): Promise<void> {
    const { friendClickZone } = this.content;
    await this.animal.enter();
    friendClickZone.visible = true;
    this.sayNumber();
    await this.number.show(this.animal);
    await this.door.open();

    const stirring = this.scope.every(1000, () => randomOf(this.boxes)!.playIdle());
    this.isOpen = true;
    await this.scope.next(this.animal, 'full');
    stirring.stop();

    friendClickZone.visible = false;
    await this.door.close();
    await this.animal.leave();
    this.number.hide();
    this.animal.destroy();
  }

  private sayNumber(): void {
    this.scope.restart(numberKey(this.asked));
  }

  /** One finger carries one plate; others have to wait until it lets go. */
  private take(box: Box, press: FederatedPointerEvent): void {
    if (!this.isOpen || this.isCarrying) return;
    this.isCarrying = true;
    void box.sayCountAndName();
    box.lift(this.screen);
    if (box.number === this.asked) this.animal.lick();

    const grip = Utils.vec2.subtract(box.load, press.global);
    const letGo = followFinger(this.scope, press, {
      move: (at) => {
        if (!this.carry(box, Utils.vec2.add(at, grip))) return;
        letGo();
        void this.feed(box);
      },
      leave: () => {
        this.isCarrying = false;
        void this.animal.smell(false);
        void box.drop();
      },
    });
  }

  /** Tells whether the right plate has reached the mouth. */
  private carry(box: Box, to: Point): boolean {
    box.load.position.copyFrom(to);
    const isNear = Utils.vec2.distance(this.animal.mouth, to) < REACH;
    const isRight = box.number === this.asked;
    void this.animal.smell(isNear && !isRight);
    return isNear && isRight;
  }

  private async feed(box: Box): Promise<void> {
    this.isCarrying = this.isOpen = false;
    await box.jumpInto(this.animal.mouth);
    await this.animal.eat();
  }

  /** The right plate goes to the mouth. */
  private showNextDrag(): void {
    const box = this.isOpen && this.boxes.find(({ number, isHome }) => isHome && number === this.asked);
    if (box) Game.broadcast.publish('helperHand.drag', Utils.getWorldPosition(box.load), this.animal.mouth, 1800, box.load);
    else Game.broadcast.publish('helperHand.interrupt');
  }
}
