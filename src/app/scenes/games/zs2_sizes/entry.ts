/*
 * Adds the airfield's cast to the shared sizes game, whose base class runs the play itself.
 * Friends are cast during `preload`, and `create` seats them once the base class has built the
 * helicopters and the tractor. `pack` supplies the boxes of characters, `show` starts their idle
 * animations, and `takeOff` announces each departure on the broadcast bus.
 */
import { type Container, Sprite } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import { Driver } from '#kit/cast/driver';
import { castFriends } from '#kit/cast/friends';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { Box } from '../sizesBase/box.ts';
import type { Heli } from '../sizesBase/heli.ts';
import { SizesBase } from '../sizesBase/sizesBase.ts';
import { variant } from './config.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Pilot } from './pilot.ts';
import { Traveller } from './traveller.ts';

/**
 * Merges the event into the bus's own type, so that publishing it is type-checked; the empty tuple
 * means that it carries no arguments.
 */
declare module '#engine/utils/busEvents' {
  interface BusEvents {
    /** Published when a full helicopter has left the screen. */
    'heli.out': [];
  }
}

/**
 * Characters of three sizes board the helicopters of their size, on an airfield. Animal friends fly the helicopters, and one of them also drives the
 * forklift.
 */
export default class ZS2Sizes extends SizesBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /**
   * Subclass fields are set after the base constructor has returned, so the base class can't read
   * `variant` or `draft` in its constructor.
   */
  protected readonly variant = variant;
  protected readonly draft = draft;
  private friends!: readonly FriendType[];

  /**
   * One friend for each size. They are cast here because their files have to go through the loader
   * before `create` needs them.
   */
  override preload(): void {
    super.preload();
    this.friends = castFriends(this.loader, variant.sizes.length);
  }

  override async create(): Promise<void> {
    await super.create();
    for (const { figure, index } of this.helis) new Pilot(this.friends[index]!, figure);
    // The friend with index 2 also pilots the third helicopter, so no fourth one has to be loaded.
    const driver = new Driver(this.friends[2]!, this.content.tractor, { BODY: 'OSNOVA', HAND: 'HAND_L' });
    // The sheet holds the helmet at half scale, so 2 restores it; y is negative because it points
    // up in a slot.
    const helmet = new Sprite({ texture: Game.cache.getTexture('Helmet'), anchor: 0.5, scale: { x: 2, y: -2 } });
    driver.getAnimation().getSlot('HAT_SLOT').addChild(helmet);
  }

  protected pack(kind: PersType, stage: Container): Box {
    // One traveller of this kind for each helicopter, so a box serves every size once.
    const passengers = this.helis.map((heli) => new Traveller(kind, heli, stage));
    return new Box(passengers, 'box');
  }

  override show(): void {
    super.show();
    this.waiting.startIdleAnimation(...CROWD_IDLE.waiting);
    this.seated.startIdleAnimation(...CROWD_IDLE.placed);
  }

  /**
   * The base class's flight is awaited first, so listeners hear of it only when it is over.
   */
  protected override async takeOff(heli: Heli): Promise<void> {
    await super.takeOff(heli);
    Game.broadcast.publish('heli.out');
  }
}
