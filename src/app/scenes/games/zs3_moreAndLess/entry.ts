import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { GameBase } from '#engine/gameBase';
import { randomOf } from '#engine/utils/random';
import { Companion } from '#kit/cast/companion';
import { preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { enact } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { sayAlone } from '#kit/sound/voices';
import { Hints, noHint } from '#kit/touch/hints';
import { Board } from './board';
import { Box } from './box';
import { Channel } from './channel';
import { boards, colors, friendIdleAnimations, friendTypes, relations, resources, SIGNS, type Sign } from './config';
import { draft, halfWidth, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Line } from './line';
import { drawTurns, type Turn } from './turns';
import { WaterController } from './water';
import { Work, type Workplace } from './work';

/**
 * In a food factory a box has fewer or more in it than the conveyor's number asks for. The child fishes the missing ones out of the
 * water, or throws in those too many, until the sign between the two numbers says "equal".
 */
export default class MoreAndLess extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private turns!: readonly Turn[];
  private friendType!: FriendType;

  private nodes!: Nodes;
  private workplace!: Workplace;
  private line!: Line;
  private boards!: Record<'box' | 'sign' | 'conveyor', Board>;
  /** What the three boards tell. */
  private told!: { box: number; sign: Sign; conveyor: number };
  private hints!: Hints;
  private work?: Work;

  override start(): void {
    this.turns = drawTurns();
    this.friendType = randomOf(friendTypes)!;
    this.work = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    const kinds = new Set(this.turns.flatMap(({ kind, swimmers }) => [kind, ...swimmers]));
    preloadCast(this.loader, { kinds: [...kinds], friends: [this.friendType], relations });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = (this.nodes = this.build(draft()).content);
    const friend = new Companion(this.friendType, nodes.friendHolder, friendIdleAnimations);
    const water = new WaterController(scope, nodes.waterContainer, 2 * halfWidth());
    this.workplace = { scope, friend, water, channel: new Channel(scope, nodes.persWaterHolder, halfWidth()), front: nodes.front };
    this.line = new Line(scope, nodes, friend);
    this.boards = {
      sign: new Board(scope, 'TABLO1', boards.sign, () => sayAlone(scope, this.told.sign)),
      conveyor: new Board(scope, 'TABLO2', boards.conveyor, () => sayNumber(scope, this.told.conveyor)),
      box: new Board(scope, 'TABLO2', boards.box, () => sayNumber(scope, this.told.box)),
    };
    nodes.boards.addChild(...Object.values(this.boards));
    const showWay = () => (this.work ? this.work.showWay() : noHint());
    this.hints = new Hints(scope, showWay, { enabledOnMouseHold: true });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  private async play(): Promise<void> {
    await this.scope.wait(1000);
    await enact(this.workplace.friend, FriendAnimation.Hi);
    for (const turn of this.turns) {
      await this.line.bringBox();
      const box = await this.showTask(turn);
      this.work = new Work(this.workplace, turn, box, (count) => this.tellCount(count));
      this.hints.activate();
      await this.work.run();
      this.hints.deactivate();
      await this.sendOff(box);
    }
    this.finish();
  }

  /** How many are wanted, how many are in the box, and how the two compare. */
  private async showTask(turn: Turn): Promise<Box> {
    const { scope, boards, line } = this;
    this.told = { box: turn.given, sign: turn.phase, conveyor: turn.wanted };
    void sayNumber(scope, turn.wanted);
    await boards.conveyor.showNumber(turn.wanted, colors.right);
    await line.openBox();
    const box = line.inside.addChild(new Box(scope, turn));
    await box.fill();
    await this.nodes.boards.addChild(boards.box).showNumber(turn.given, colors.wrong);
    await boards.sign.showSign(SIGNS[turn.phase], colors.wrong);
    this.workplace.friend.play(FriendAnimation.NotHappy);
    return box;
  }

  private async tellCount(count: number): Promise<void> {
    this.told.box = count;
    await this.boards.box.changeText(count, count === this.told.conveyor ? colors.right : colors.wrong);
    void sayNumber(this.scope, count);
  }

  private async sendOff(box: Box): Promise<void> {
    const { scope, boards, line } = this;
    this.told.sign = 'equal';
    void boards.sign.changeText(SIGNS.equal, colors.right);
    await scope.wait(1000);
    await boards.box.stickOnBox();
    box.crowd.stopIdleAnimation();
    await line.closeBox();
    await line.pullLever();
    void this.workplace.channel.flush();
    box.destroy({ children: true });
    void boards.conveyor.hide();
    void boards.sign.hide();
    await line.removeBox(boards.box);
  }
}
