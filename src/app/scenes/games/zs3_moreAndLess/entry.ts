import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { GameBase } from '#engine/gameBase';
import { destroyTree } from '#engine/utils/bakedTextures';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Companion } from '#kit/cast/companion';
import { preloadCast } from '#kit/counting/numberGame';
import { act } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { Hints } from '#kit/touch/hints';
import { Box } from './box.ts';
import { Channel } from './channel.ts';
import { Comparison } from './comparison.ts';
import { friendIdleAnimations, friendTypes, LEAST_CHANNEL, pauses, relations, resources } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Line } from './line.ts';
import { drawTurns, type Turn } from './turns.ts';
import { WaterController } from './water.ts';
import { Work, type Workplace } from './work.ts';

/**
 * In a food factory, a box contains fewer or more characters than the wanted number. The child takes the missing ones out of the water, or throws the
 * surplus ones into it, until both numbers are equal.
 */
export default class MoreAndLess extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private turns!: readonly Turn[];
  private friendType!: FriendType;

  private workplace!: Workplace;
  private line!: Line;
  private boards!: Comparison;
  private hints!: Hints;
  private work!: Work;

  override start(): void {
    this.turns = drawTurns();
    this.friendType = randomOf(friendTypes)!;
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
    const nodes = this.build(draft()).content;
    const friend = new Companion(this.friendType, nodes.friendHolder, friendIdleAnimations);
    const water = new WaterController(scope, nodes.waterContainer, ScreenUtils.toX());
    this.workplace = {
      scope,
      friend,
      water,
      channel: new Channel(scope, nodes.persWaterHolder, Math.max(ScreenUtils.centerX, LEAST_CHANNEL)),
      front: nodes.front,
    };
    this.line = new Line(scope, nodes, friend);
    this.boards = new Comparison(scope, nodes.boards);
    this.hints = new Hints(scope, () => this.work.showWay(), { enabledOnMouseHold: true });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  private async play(): Promise<void> {
    await this.scope.wait(pauses.greetingMs);
    await act(this.scope, this.workplace.friend, FriendAnimation.Hi);
    for (const turn of this.turns) {
      await this.line.bringBox();
      const box = await this.showTask(turn);
      this.work = new Work(this.workplace, turn, box, (count) => this.boards.showCount(count));
      this.hints.activate();
      await this.work.run();
      this.hints.deactivate();
      await this.boards.showEqual();
      await this.sendOff(box);
    }
    this.finish();
  }

  /** Shows the wanted number, opens the box and counts the characters in it, and compares the two numbers. */
  private async showTask(turn: Turn): Promise<Box> {
    const { scope, boards, line } = this;
    await boards.showWanted(turn);
    await line.openBox();
    const box = line.inside.addChild(new Box(scope, turn));
    await box.fill();
    await boards.showGiven();
    // The friend looks displeased but makes no sound, because a cry would sound as if the child had made a mistake.
    this.workplace.friend.play(FriendAnimation.NotHappy, false, undefined, false);
    return box;
  }

  private async sendOff(box: Box): Promise<void> {
    const { boards, line } = this;
    await boards.box.stickOnBox();
    box.crowd.stopIdleAnimation();
    await line.closeBox();
    // Otherwise, the feet would show below the lid.
    destroyTree(box);
    await line.pullLever();
    void this.workplace.channel.flush();
    boards.hide();
    await line.removeBox(boards.box);
  }
}
