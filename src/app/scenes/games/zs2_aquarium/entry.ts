import { PersIdleAnimations, type PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { answerHints } from '#kit/hints';
import { Music } from '#kit/loop';
import { Cart } from './cart';
import { BAG_SIZE, places, ROUNDS, resources, unfit } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Robot } from './robot';
import { type Place, Swimmer } from './swimmer';

/** Twenty characters float in an aquarium. A robot shows whom it wants, and the child finds all five of them; three times. */
export default class ZS2Aquarium extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** The kinds that the robot asks for, in this order. */
  private wanted!: readonly PersType[];
  /** Kinds that it never asks for, each for one character: some float from the start, the others come in the places of those found. */
  private others!: PersType[];

  private swimmers!: Swimmer[];
  private robot!: Robot;
  private cart!: Cart;
  /** Whether finding counts now. A replay leaves it as it was until the robot is there, so that quick children can go on. */
  private isOpen = false;

  override start(): void {
    const all = Object.values(PersTypes);
    this.wanted = PersHelper.get(all, { except: { type: unfit }, shuffle: true, count: ROUNDS, unique: true });
    this.others = [...PersHelper.get(all, { except: { type: [...unfit, ...this.wanted] }, shuffle: true, count: places.length })];
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    PersHelper.preloadMany([...this.wanted, ...this.others], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { robot, wheelbarrow } = this.build(draft()).content;
    this.robot = new Robot(this.scope, robot);
    this.cart = new Cart(this.scope, wheelbarrow);
    this.robot.on('tap', () => this.isOpen && this.robot.greet());
    this.fill();
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'zs2_aquarium_soundtrack').start();
    void this.play();
    answerHints(this.scope, () => this.showNextTap());
  }

  private async play(): Promise<void> {
    this.scope.every(5000, () => randomOf(this.swimmers)?.playAnimation(randomOf(PersIdleAnimations)!));
    for (const kind of this.wanted) {
      const full = this.scope.next(this.robot, 'full');
      await this.robot.ask(kind);
      if (kind === this.wanted[0]) this.robot.lookAbout();
      this.isOpen = true;
      await full;
      this.isOpen = false;
      await this.cart.come();
      await this.robot.closeBag();
      this.cart.load(this.robot.bag);
      await this.robot.leave();
      await this.cart.leave();
      this.swimmers = this.swimmers.filter(({ destroyed }) => !destroyed);
    }
    this.finish();
  }

  private fill(): void {
    this.swimmers = [];
    const wanted = this.wanted.flatMap((kind) => Array.from({ length: BAG_SIZE }, () => kind));
    const kinds = [...wanted, ...this.others.splice(0, places.length - wanted.length)];
    for (const [i, [x, y, scale]] of shuffled(places).entries())
      this.add(kinds[i]!, { x: ScreenUtils.toX(x), y: ScreenUtils.toY(y), scale });
  }

  private add(kind: PersType, place: Place): Swimmer {
    const swimmer = new Swimmer(kind, this.content.persContainer, place);
    swimmer.on('pointerdown', () => this.onTap(swimmer));
    this.swimmers.push(swimmer);
    return swimmer;
  }

  private onTap(swimmer: Swimmer): void {
    swimmer.sayName();
    if (!this.isOpen) return;
    if (!this.robot.wants(swimmer)) {
      swimmer.playAnimation(PersAnimation.Unhappy);
      return;
    }
    const { place } = swimmer;
    this.scope.after(500, () => this.add(this.others.shift()!, place).popIn());
    void this.robot.take(swimmer);
  }

  /** Anybody whom the robot wants, while it waits for them. */
  private showNextTap(): void {
    const next = this.isOpen && randomOf(this.swimmers.filter((swimmer) => swimmer.isFloating && this.robot.wants(swimmer)));
    if (next) Game.broadcast.publish('helperHand.tap', Utils.getWorldPosition(next));
    else Game.broadcast.publish('helperHand.interrupt');
  }
}
