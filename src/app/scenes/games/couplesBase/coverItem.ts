import type { Container, Graphics } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs2PersConfig';
import type { SkeletonEvent } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import { type PlayOptions, SoundState } from '#engine/audioManager';
import type { DraftContent } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import type { Room } from '#kit/cast/figures';
import { seat } from '#kit/cast/slots';
import { act, actUntil } from '#kit/motion/act';
import { onScreen } from '#kit/touch/near';
import type { CoverItemTracks } from './variant.ts';

/** Nodes of one cover. */
export interface CoverNodes {
  container: Container;
  cover: Spine;
  /** Receives the taps on the cover. */
  input: Graphics;
  /** Parent for the character when it has found its partner. Depending on the game, it is behind the cover or in front of it. */
  opened: Container;
}

export const coverNodes = (content: DraftContent<unknown>, i: number): CoverNodes => ({
  container: content.get(`coverAnim${i}Container`)!,
  cover: content.get<Spine>(`coverAnim${i}`)!,
  input: content.get<Graphics>(`coverAnim${i}Input`)!,
  opened: content.get(`openedPers${i}`)!,
});

const SLOT = 'FOOD_SLOT';
/** Sounds for the events of a cover's skeleton. */
const SOUNDS: Record<string, [key: string, options: PlayOptions]> = {
  audio_appear: ['cover_appear', {}],
  audio_idle: ['cover_idle', { volume: 0.8 }],
  audio_idle_2: ['cover_idle_2', { volume: 0.8 }],
  audio_disappear: ['cover_disappear', { soundState: SoundState.ForceRestart }],
};

/** A cover and the character under it. */
export class CoverItem {
  /** `Hidden` also means that the cover is closing. `Selected` covers have been opened by a tap, and `Opened` ones stay open. */
  state: 'Hidden' | 'Selected' | 'Opened' = 'Hidden';
  readonly pers: Pers;
  private readonly side: 'left' | 'right';
  /** Whether the character is visible. Only then does it say its name when it is tapped. */
  private isSeen = true;

  constructor(
    private readonly scope: Scope,
    readonly type: PersType,
    private readonly nodes: CoverNodes,
    private readonly tracks: CoverItemTracks,
    size: Room,
  ) {
    const { cover, container } = nodes;
    this.side = container.x < -1 ? 'left' : 'right';
    this.pers = new Pers(type, 0, undefined, { lookAtCursor: true, eyesResetTime: 1000, input: { click: true } });
    this.pers.on('input.up', () => this.isSeen && this.pers.sayName());
    Utils.resize(this.pers, size.w, size.h);
    const slot = cover.getSlot(SLOT);
    for (const child of slot.children) child.visible = false;
    seat(this.pers, slot);
    cover.on('event', (_entry, { data }: SkeletonEvent) => {
      const sound = SOUNDS[data.name];
      if (sound) this.scope.play(sound[0], false, sound[1]);
    });
    cover.play(tracks.IdleOpen);
  }

  get takesTaps(): boolean {
    return this.nodes.input.eventMode === 'static';
  }
  set takesTaps(on: boolean) {
    this.nodes.input.eventMode = on ? 'static' : 'none';
  }

  /** Resolves when the character is hidden. */
  async close(): Promise<void> {
    const { cover } = this.nodes;
    this.takesTaps = false;
    this.isSeen = false;
    await actUntil(this.scope, cover, this.tracks.In[this.side], 'event_closed');
  }

  /** Resolves when the character is visible and has begun to say its name. */
  async open(): Promise<void> {
    this.takesTaps = false;
    await this.play(this.tracks.Out[this.side]);
    this.isSeen = true;
    this.pers.sayName();
  }

  /** Called when the partner has been found. The character steps out and cheers. */
  async stayOpen(): Promise<void> {
    await this.play(this.tracks.Hide[this.side]);
    this.state = 'Opened';
    Utils.changeParent(this.pers, this.nodes.opened);
    await act(this.scope, this.pers, PersAnimation.Excited);
  }

  /** Called when the pair was wrong. The character complains, and the cover closes again. */
  async hide(): Promise<void> {
    this.state = 'Hidden';
    await act(this.scope, this.pers, PersAnimation.Unhappy);
    await this.close();
  }

  /** Makes a closed cover move, as if the character under it were moving. */
  playIdle(): void {
    if (this.takesTaps) this.nodes.cover.play(randomOf(this.tracks.Idle)!);
  }

  /** Point on the screen for the helper hand to tap. */
  get target(): Point {
    return onScreen(this.nodes.cover, { y: -100 });
  }

  private play(animation: string): Promise<void> {
    return act(this.scope, this.nodes.cover, animation);
  }
}
