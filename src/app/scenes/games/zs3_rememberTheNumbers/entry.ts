/*
 * Plays three phone calls in a row, each with a newly created animal, six characters to choose
 * from and a longer number. The cast is drawn first, so that preloading can be limited to it. Once
 * the scene is built, one async sequence awaits the stages of each call in order: pick, dial,
 * talk, hang up. The picked character is handed from stage to stage, while the current animal sits
 * in a shared field that is replaced between calls. Hints run from the pick until the number is
 * dialled.
 */
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { GameBase } from '#engine/gameBase';
import { shuffled, someOf } from '#engine/utils/random';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { preloadNumbers } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Hints, hintTap } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import { Caller } from './caller.ts';
import {
  CLOUDS_TOP,
  call,
  clouds,
  friendTypes,
  numbersInLevels,
  persesExceptTypes,
  persPlaces,
  resources,
  SAILS_TURN_MS,
  TAP_ON_CONTACT,
  TAP_ON_KEY,
} from './config.ts';
import { Dialling } from './dialling.ts';
import { DialogController } from './dialog.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { DIGITS } from './measures.ts';
import { dialogsTiming } from './scripts.ts';
import { Telephone } from './telephone.ts';

/**
 * Three animals want to make a phone call, one after the other. The child picks one of six characters, dials the number that the phone shows, and
 * presses the green button. Then the animal and the character have a chat. Each number is one digit longer than the last.
 */
export default class RememberTheNumbers extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private persTypes!: PersType[];
  private availableFriends!: FriendType[];
  private dialogs!: string[];

  private friend!: Caller;
  private phone!: Telephone;
  private dialog!: DialogController;
  private dialling!: Dialling;
  private hints!: Hints;

  /**
   * The draws come before `super.start()`, because `preload` already reads the characters and the
   * animals.
   */
  override start(): void {
    this.persTypes = drawKinds(numbersInLevels.length * persPlaces.length, { except: persesExceptTypes });
    this.availableFriends = someOf(friendTypes, numbersInLevels.length);
    this.dialogs = shuffled(Object.keys(dialogsTiming));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadNumbers(DIGITS, this.loader, { readOut: true });
    preloadCast(this.loader, { kinds: this.persTypes, friends: this.availableFriends, numbers: [] });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = this.build(draft()).content;
    new CloudsController(scope, nodes.clouds, { ...clouds, sky: { ...skies.edge(), top: CLOUDS_TOP } });
    scope.tween(nodes.sails).to({ angle: '+360' }, SAILS_TURN_MS).repeat(Number.POSITIVE_INFINITY).start();
    this.friend = new Caller(this.availableFriends[0]!, nodes.friendContainer);
    this.phone = new Telephone(scope, nodes);
    this.dialling = new Dialling(scope, this.phone);
    // Looks up `friend` at each event, because the animal changes between levels. A reference
    // captured here would soon point to a destroyed one.
    this.dialling.on('right', () => this.friend.play(FriendAnimation.Excited01));
    this.dialling.on('wrong', () => this.friend.play(FriendAnimation.NotHappy));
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
      // Each level takes its own block of six from the 18 drawn kinds: level 1 gets indexes 6 to
      // 11.
      const pers = await phone.contacts.pick(this.persTypes.slice(level * persPlaces.length).slice(0, persPlaces.length));
      await this.dialling.dial(pers, someOf(DIGITS, length));
      this.hints.deactivate();
      await this.makeCall(pers, this.dialogs[level]!);
    }
    this.friend.play(FriendAnimation.Hi);
    this.finish();
  }

  private async makeCall(pers: Pers, track: string): Promise<void> {
    const { scope, friend, phone } = this;
    await phone.connect(pers);
    friend.play(FriendAnimation.LookAround);
    await scope.wait(call.beforeTalkMs);
    await this.dialog.play(track, friend, pers);
    // The conversation resolves at its last cue, so this starts right then, and the wait below
    // keeps the call open for another second.
    friend.play(FriendAnimation.Hi);
    await scope.wait(call.afterTalkMs);
    await phone.hangUp(pers);
  }

  /**
   * Waits until the old animal has left and is destroyed, but not until the new one has arrived,
   * so the child can already pick while it walks in.
   */
  private async changeFriend(level: number): Promise<void> {
    await this.friend.walkOff();
    this.friend = new Caller(this.availableFriends[level]!, this.content.friendContainer);
    this.friend.walkIn();
  }

  /** Points at a character to call, or at the next key. */
  private showNext(): void {
    // A tap on a contact clears the suggestion, and `next` is undefined while the keys are locked.
    // Between the tap and the end of the number's display there is thus no target, and `hintTap`
    // gets undefined.
    const { suggestion } = this.phone.contacts;
    const { next } = this.dialling;
    hintTap(suggestion ? onScreen(suggestion, TAP_ON_CONTACT) : next && onScreen(next, TAP_ON_KEY));
  }
}
