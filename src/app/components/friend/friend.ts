import type { Container, Texture } from 'pixi.js';
import { type Bone, regionTexture } from '#engine/animations/skeletonView';
import { SoundState } from '#engine/audioManager';
import { DB, registerNodes } from '#engine/draftBuilder/draftBuilder';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Character } from '../pers/character.ts';
import { type CharacterKeys, setUpCharacter } from '../pers/characterNode.ts';
import { FriendHelper } from './friendHelper.ts';
import { type FriendType, SharedFriendAnimation } from './friendTable.ts';

export interface FriendOptions {
  /** Whether the skeleton is always updated. If false, it is updated only while it plays an animation. Default: true. */
  autoUpdate?: boolean;
  /** Whether the eyes follow fingers and the tutorial hand. */
  lookAtCursor?: boolean;
  /** Whether a tap makes the friend say its name, play a random idle animation and call `onClick`. Taps during an animation are ignored. */
  sayNameOnTap?: boolean;
  idleAnimations?: readonly number[];
  onClick?: () => void;
}

/** An attachment of the skeleton that shows a region of its atlas. */
interface Pictured {
  region?: Parameters<typeof regionTexture>[0];
}

const EFFECT_VOLUME = 0.5;

/** An animal friend. It plays animations, speaks, and can look at fingers. */
export class Friend extends Character {
  private readonly lookBone?: Bone;

  constructor(
    private readonly type: FriendType,
    readonly index = 0,
    parent?: Container,
    private readonly options: FriendOptions = {},
  ) {
    super(type.path.spine.key, options.autoUpdate);
    parent?.addChild(this);
    if (options.lookAtCursor && type.eyesSettings) {
      this.lookBone = this.animation.getBone(type.eyesSettings.lookBone);
      this.watchFingers((point) => this.setEyesPosition(point));
    }
    if (options.sayNameOnTap) {
      this.eventMode = 'static';
      this.on('click', () => this.answerTap());
    }
    this.on('tap', (event) => this.emit('click', event));
  }

  getType(): FriendType {
    return this.type;
  }

  /** Plays an animation with one of its sounds. `onComplete` is called when it ends or, if another animation has replaced it, when that one ends. */
  play(animation: number, loop = false, onComplete?: () => void, withSound = true): void {
    const { tracks, sounds } = this.type.animations[animation]!;
    for (const [track, name] of tracks.entries()) this.animation.playTrack(track, name, loop);
    if (withSound && sounds.length) this.animation.once('PlaySound', () => this.playSound(animation));
    this.whenComplete(loop, onComplete);
  }

  stop(): void {
    this.animation.stop();
  }

  private playSound(animation: number): void {
    const key = FriendHelper.getRandomSoundKey(this.type, animation);
    // Friends that eat together would cut off each other's sound.
    const soundState = animation === SharedFriendAnimation.Eat ? SoundState.SingleInstance : SoundState.ForceRestart;
    this.scope.play(key, false, { soundState, volume: EFFECT_VOLUME });
  }

  private answerTap(): void {
    if (this.animation.isPlaying()) return;
    const { idleAnimations = [], onClick } = this.options;
    this.sayName();
    const idle = randomOf(idleAnimations);
    if (idle !== undefined) this.play(idle);
    onClick?.();
  }

  sayName(): void {
    this.scope.answer(FriendHelper.nameKey(this.type.name));
  }

  /** Turns the eyes towards a point on the stage. They stay there until the skeleton returns to its resting pose. */
  setEyesPosition(point: Point): void {
    const { x, y } = this.animation.toLocal(point);
    this.resetEyesPosition({ x, y: -y });
  }
  /** Turns the eyes towards a point in the skeleton's units, with y pointing up. */
  resetEyesPosition({ x, y }: Point): void {
    if (!this.lookBone) return;
    this.lookBone.x = x;
    this.lookBone.y = y;
    this.animation.refresh();
  }

  /** Shows or hides the parts in these slots. This affects all friends of the same kind in the scene, because they share the skeleton's data. */
  changePartsVisibility(slots: readonly string[], visible: boolean): void {
    const { spineData, skeleton } = this.animation.spine;
    for (const slot of spineData.slots) if (slots.includes(slot.name)) slot.attachmentName = visible ? slot.name : '';
    skeleton.setSlotsToSetupPose();
    this.animation.refresh();
  }

  /** Returns the texture of a part, so that it can be shown elsewhere, for example as the sleeve of a driver. */
  getAttachmentTexture(name: string): Texture | undefined {
    const { slots, defaultSkin } = this.animation.spine.spineData;
    for (const { index } of slots) {
      const attachment = defaultSkin?.getAttachment(index, name) as Pictured | undefined;
      if (attachment?.region) return regionTexture(attachment.region);
    }
    return undefined;
  }

  /** Flips the friend vertically. This is needed inside the slot of another skeleton, where y points up. */
  invertY(): void {
    this.scale.y *= -1;
  }
}

declare module '#engine/draftBuilder/draftNode' {
  interface DraftNodes {
    [DB.FRIEND]: CharacterKeys<Friend> & { friendType: FriendType; options?: FriendOptions };
  }
}

registerNodes({
  [DB.FRIEND]: ({ friendType, options, ...keys }, build) =>
    setUpCharacter(new Friend(friendType, keys.index, undefined, options), keys, build),
});
