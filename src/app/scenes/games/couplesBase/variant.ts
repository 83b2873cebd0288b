import type { PersType } from '#components/pers/baseConfig';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { ResourceManifest } from '#engine/network/manifest';

/** What tells one pairs game from another. */
export interface Variant {
  /** Who may hide. */
  kinds: readonly PersType[];
  coverItemTracks: CoverItemTracks;
  /** The animation by which the skeleton `fgAnim` opens the view, to the sound "couples_curtains". */
  curtainTrack?: string;
  /** Among them the sounds "cover_appear", "cover_disappear", "cover_idle", "tap" and "match_sound" and the music "game_music". */
  resources: ResourceManifest;
}

/** The screen, in it `coverAnim<i>Container`, `openedPers<i>`, `coverAnim<i>` and `coverAnim<i>Input` for every cover. */
export type CouplesDraft = (onClick: (i: number) => void) => DraftRoot;

/** The cover's animations. Covers left of the middle move to the left. */
export interface CoverItemTracks {
  /** Closes over the character. */
  In: Sided;
  /** Opens after a tap. */
  Out: Sided;
  /** Clears the way for a character that has found its partner. */
  Hide: Sided;
  IdleOpen: string;
  /** Movements of a closed cover. */
  Idle: readonly string[];
}

interface Sided {
  left: string;
  right: string;
}
