import type { PersType } from '#components/pers/baseConfig';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { ResourceManifest } from '#engine/network/manifest';

/** Settings that differ between the pairs games. */
export interface Variant {
  /** Kinds of characters that can hide. */
  kinds: readonly PersType[];
  coverItemTracks: CoverItemTracks;
  /** Animation of the skeleton `fgAnim` that opens the curtains. The game must then also have the sound "couples_curtains". */
  curtainTrack?: string;
  /**
   * Files of the game. They have to include the sounds "cover_appear", "cover_disappear", "cover_idle", "tap" and "match_sound", and the music
   * "game_music".
   */
  resources: ResourceManifest;
}

/** Returns the screen. It needs the nodes `coverAnim<i>Container`, `openedPers<i>`, `coverAnim<i>` and `coverAnim<i>Input` for every cover. */
export type CouplesDraft = (onClick: (i: number) => void) => DraftRoot;

/** Animations of a cover. `left` is for covers to the left of the centre. */
export interface CoverItemTracks {
  /** The cover closes over the character. */
  In: Sided;
  /** The cover opens after a tap. */
  Out: Sided;
  /** The cover moves aside or disappears when its character has found the partner. */
  Hide: Sided;
  IdleOpen: string;
  /** Movements of a closed cover. */
  Idle: readonly string[];
}

interface Sided {
  left: string;
  right: string;
}
