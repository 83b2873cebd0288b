/*
 * Replaces the cutting board with a tray and later moves the whole meal out of view. The picture
 * waits hidden at the side until `bring` has moved the board away, so `bring` has to finish before
 * `carryAway` starts.
 */
import { Sprite } from 'pixi.js';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Bowl } from './bowl.ts';
import { boards, meal, tray } from './config.ts';
import type { Cooker } from './cookers.ts';
import type { Nodes } from './draft.ts';
import type { KitchenFriend } from './kitchenFriend.ts';

/** The tray. It takes the place of the cutting board, and is carried away with the dishes on it. */
export class Tray {
  private readonly picture = new Sprite({ texture: Game.cache.getTexture('Podnos')!, anchor: 0.5, y: tray.y });

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'room' | 'board'>,
  ) {
    const { room, board } = nodes;
    // The larger value wins, so that the tray starts beyond the edge on wide screens too.
    Object.assign(this.picture, { x: Math.max(tray.from, ScreenUtils.centerX + tray.beyond), visible: false });
    // Inserting it at the board's index puts the tray directly behind the board.
    room.addChildAt(this.picture, room.getChildIndex(board));
  }

  async bring(): Promise<void> {
    await this.scope.move(this.nodes.board, { y: boards.away }, tray.ms);
    this.picture.visible = true;
    await this.scope.move(this.picture, { x: 0 }, tray.ms);
  }

  /** Lets the dishes jump on to the tray, and the cook walk away with it. */
  async carryAway(cook: KitchenFriend, cooker: Cooker, bowl: Bowl): Promise<void> {
    const { scope } = this;
    scope.restart('show_board');
    await Promise.all([cooker.toTray(), bowl.toTray()]);
    await cook.perform(FriendAnimation.Excited02);
    cook.figure.play(FriendAnimation.WalkL, true);
    const distance = ScreenUtils.centerX + meal.beyond;
    // The cook, the tray and both dishes get the same distance and time, so the dishes stay in
    // place on the tray.
    await Promise.all([
      ...[cook.figure, this.picture].map((it) => scope.move(it, { x: it.x + distance }, tray.leaveMs)),
      ...[cooker, bowl].map((dish) => dish.carry(distance, tray.leaveMs)),
    ]);
    cook.figure.visible = bowl.figure.visible = false;
  }
}
