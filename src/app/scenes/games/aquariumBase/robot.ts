import { EventEmitter } from 'eventemitter3';
import { type PersType, Surprise } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { emblem } from '#kit/cast/figures';
import { seat } from '#kit/cast/slots';
import { announce } from '#kit/sound/names';
import { BAG_SIZE } from './config.ts';
import type { Find } from './find.ts';
import type { Variant } from './variant.ts';

/** Parts of the robot that react to a tap. */
const BODY = ['PLECHO_2', 'PLANKA_PERED', 'PLECHO', 'PREDPLECH', 'KREPEZH', 'PALETS_1', 'PALETS_2', 'PAKET_OTKR'];
const TAG = 'BIRKA';

/** A bag with the characters in it, and the picture on its tag. */
export interface Bag {
  guests: Find[];
  picture: Pers;
}

/** A robot that hangs above the characters with an open bag. The tag on the bag shows which kind it asks for. */
export class Robot extends EventEmitter<{ tap: []; full: [] }> {
  bag!: Bag;
  /** Point at which characters enter the bag. */
  private readonly mouth: Point;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly variant: Variant,
  ) {
    super();
    const { x, y } = figure.getBoneDataPos('FLY_FIRST_POSITION');
    this.mouth = { x: figure.x + x, y: figure.y - y };
    for (const part of BODY) this.onTap(part, () => this.emit('tap'));
    this.onTap(TAG, () => void announce(scope, this.bag.picture.getType()));
  }

  private onTap(part: string, answer: () => void): void {
    if (!this.figure.hasSlot(part)) return;
    const slot = this.figure.getSlot(part);
    slot.eventMode = 'static';
    slot.on('pointertap', answer);
  }

  get hasAll(): boolean {
    return this.bag.guests.length === BAG_SIZE;
  }

  wants({ pers }: Find): boolean {
    return pers.getType() === this.bag.picture.getType();
  }

  /** Comes down with a new bag for this kind. */
  async ask(kind: PersType): Promise<void> {
    const picture = emblem(kind, 920);
    seat(picture, this.figure.getSlot('robot_label_pers'));
    this.bag = { guests: [], picture };
    this.scope.play(this.variant.sounds.robotComes);
    await this.act('robot_show');
  }

  lookAbout(): void {
    this.play('robot_idle');
  }

  greet(): void {
    this.play('robot_action');
    this.scope.play(this.variant.sounds.robotWorks);
  }

  /** Lets a character fly into the bag, and emits "full" after the last one. */
  async take(find: Find): Promise<void> {
    const { body, pers } = find;
    const { sounds, vibrationMs } = this.variant;
    const count = this.bag.guests.push(find);
    // It flies in front of the tag.
    Utils.changeParent(body, this.figure.parent!);
    await find.flyTo(this.mouth);
    const name = `robot_pers_${count - 1}`;
    const place = this.figure.getSlot(name);
    seat(body, place);
    body.position.copyFrom(place.toLocal(this.mouth));
    // The bag's slot enlarges everything in it. To keep its size, the character starts with a smaller scale. It then grows while it sinks.
    const { x, y } = body.scale;
    const growth = this.figure.getBone(name).data.scaleX;
    body.scale.set(x / growth, y / growth);
    void this.scope.move(body.scale, { x, y }, 200);
    await this.scope.move(body, { x: 0, y: 0 }, 200);
    this.play('robot_add_pers');
    if (vibrationMs) Game.device.vibrate(vibrationMs);
    this.scope.play(sounds.bag);
    pers.playAnimation(Surprise);
    if (count === BAG_SIZE) this.emit('full');
  }

  async closeBag(): Promise<void> {
    this.scope.play(this.variant.sounds.robotWorks);
    await this.act('robot_close_bag');
  }

  /** Moves away without the bag. */
  async leave(): Promise<void> {
    this.scope.play(this.variant.sounds.robotLeaves);
    await this.act('robot_hide');
  }

  /**
   * Plays an animation and waits until the robot has finished moving. A character that falls into the bag interrupts the animation. In this case, the
   * promise resolves at the end of the new one.
   */
  private async act(animation: string): Promise<void> {
    this.play(animation);
    await this.scope.next(this.figure, 'complete');
  }

  private play(animation: string): void {
    this.figure.playTrack(this.variant.track, animation);
  }
}
