import type { Container } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { shuffled, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { CloudsController } from '#kit/backdrop/clouds';
import { passTime } from '#kit/cast/pastimes';
import { drawKinds, Hints, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { enact } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import {
  call,
  clouds,
  friendIdleAnimations,
  friendShadow,
  friendTypes,
  type Key,
  numbersInLevels,
  persesExceptTypes,
  persPlaces,
  resources,
  walk,
} from './config';
import { DialogController } from './dialog';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { DIGITS } from './measures';
import { picture } from './parts';
import { dialogsTiming } from './scripts';
import { Telephone } from './telephone';

/**
 * Three animals in turn want to telephone. The child picks one of six characters, dials the number that the phone shows, each time a
 * digit longer, and presses the green button; then the two have a chat.
 */
export default class RememberTheNumbers extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private persTypes!: PersType[];
  private availableFriends!: FriendType[];
  private dialogs!: string[];

  private nodes!: Nodes;
  private friend!: Friend;
  private phone!: Telephone;
  private dialog!: DialogController;
  private hints!: Hints;
  /** While this is set, the keys do nothing. */
  private isLocked!: boolean;
  /** Takes the next digit, while one is asked for. */
  private takeDigit?: (digit: number) => void;
  /** The key or the button that is to be pressed next. */
  private wanted?: Container;

  override start(): void {
    this.persTypes = drawKinds(numbersInLevels.length * persPlaces.length, { except: persesExceptTypes });
    this.availableFriends = someOf(friendTypes, numbersInLevels.length);
    this.dialogs = shuffled(Object.keys(dialogsTiming));
    this.isLocked = true;
    this.takeDigit = this.wanted = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.persTypes, friends: this.availableFriends, numbers: DIGITS });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = (this.nodes = this.build(draft()).content);
    new CloudsController(scope, nodes.clouds, clouds);
    this.createFriend(0);
    this.phone = new Telephone(scope, nodes, (key) => void this.press(key));
    this.dialog = new DialogController(scope, nodes.phonePlace);
    this.hints = new Hints(scope, () => this.showNext());
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    this.friend.play(FriendAnimation.Hi);
    void this.play();
  }

  private async play(): Promise<void> {
    const { phone } = this;
    await phone.fall();
    for (const [level, length] of numbersInLevels.entries()) {
      if (level) await this.changeFriend(level);
      phone.clear();
      this.hints.activate();
      const pers = await phone.contacts.pick(this.persTypes.slice(level * persPlaces.length).slice(0, persPlaces.length));
      await this.dial(pers, someOf(DIGITS, length));
      await this.makeCall(pers, this.dialogs[level]!);
    }
    this.friend.play(FriendAnimation.Hi);
    this.finish();
  }

  /** Completes when the whole number is dialled and the call button tapped. */
  private async dial(pers: Pers, task: readonly number[]): Promise<void> {
    const { keypad, panel } = this.phone;
    this.phone.light();
    await Promise.all([keypad.slide(true), panel.open(pers)]);
    await panel.showTask(task);
    this.isLocked = false;
    for (const digit of task) {
      this.wanted = keypad.buttonOf(digit);
      while ((await new Promise<number>((take) => (this.takeDigit = take))) !== digit) this.refuse();
      this.scope.restart(`TelBtn${digit}`);
      this.friend.play(FriendAnimation.Excited01);
      panel.showInput(digit);
    }
    this.takeDigit = undefined;
    this.wanted = panel.callButton;
    await panel.callButton.offer();
    this.isLocked = true;
    this.wanted = undefined;
    this.hints.deactivate();
  }

  private async press(key: Key): Promise<void> {
    if (this.isLocked) return;
    if (typeof key !== 'number') {
      this.isLocked = true;
      await this.phone.panel.inputAnim(key);
      this.isLocked = false;
    } else if (this.takeDigit) {
      void sayNumber(this.scope, key);
      this.takeDigit(key);
    }
  }

  private refuse(): void {
    this.scope.restart('tel_btn_error');
    this.friend.play(FriendAnimation.NotHappy);
    void this.phone.shake();
  }

  private async makeCall(pers: Pers, track: string): Promise<void> {
    const { scope, friend } = this;
    const { keypad, panel, callScreen, contacts } = this.phone;
    void keypad.slide(false);
    void panel.close();
    await callScreen.ring(panel.callButton.place);
    await callScreen.showCallPers(pers);
    friend.play(FriendAnimation.LookAround);
    await scope.wait(call.beforeTalkMs);
    await this.dialog.play(track, friend, pers);
    friend.play(FriendAnimation.Hi);
    await scope.wait(call.afterTalkMs);
    contacts.takeBack(pers);
    await callScreen.hangUp();
  }

  /** One walks off, and the next is coming. */
  private async changeFriend(level: number): Promise<void> {
    const { scope, friend: leaving } = this;
    leaving.x = walk.length;
    await Promise.all([scope.move(leaving, { x: walk.exit }, walk.ms), enact(leaving, FriendAnimation.EngGame02)]);
    leaving.destroy();
    this.createFriend(level);
    this.friend.x = walk.entry;
    this.friend.play(FriendAnimation.EngGame01);
    void scope.move(this.friend, { x: 0 }, walk.ms);
  }

  private createFriend(level: number): void {
    const options = { lookAtCursor: true, sayNameOnTap: true, idleAnimations: friendIdleAnimations };
    this.friend = new Friend(this.availableFriends[level]!, 0, this.nodes.friendContainer, options);
    const body = this.friend.getAnimation().getBone('body');
    const shadow = this.friend.addChildAt(picture('SHADOW', friendShadow), 0);
    shadow.onRender = () => (shadow.x = body.x);
    passTime(this.scope, this.friend, friendIdleAnimations);
  }

  private showNext(): void {
    const { broadcast } = Game;
    const { suggestion } = this.phone.contacts;
    if (suggestion) broadcast.publish('helperHand.tap', Utils.vec2.add(Utils.getWorldPosition(suggestion), { x: 0, y: -50 }));
    else if (this.wanted && !this.isLocked) broadcast.publish('helperHand.tap', Utils.getWorldPosition(this.wanted));
    else broadcast.publish('helperHand.interrupt');
  }
}
