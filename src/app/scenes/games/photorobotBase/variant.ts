import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Who takes part in a strip puzzle. */
export interface Cast {
  table: readonly PersType[];
  /** Never targets. */
  BadMiddlePerses: readonly PersType[];
  /** Never decoys: in either strip, in the top one, in the bottom one. */
  exceptPerses: readonly PersType[];
  BadTopPerses: readonly PersType[];
  BadBottomPerses: readonly PersType[];
}

/** What tells one strip puzzle from another, apart from its screen. */
export interface Variant {
  cast: Cast;
  /** Every figure is fitted into this, arms and all: large enough for the flattest to reach well into both strips. */
  figure: { w: number; h: number };
  /** How wide the board behind a figure is. Slices keep to it, and so does a whole body; only arms reach beyond. */
  board: number;
  /** Without these slots a character is a face alone. */
  bodySlots: readonly string[];
  sounds: { swipe: string; complete: string; music: string };
  resources: ResourceManifest;
}
