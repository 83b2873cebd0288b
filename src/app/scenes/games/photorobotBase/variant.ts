import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** The characters that take part in a strip puzzle. */
export interface Cast {
  table: readonly PersType[];
  /** Kinds that are never targets. */
  BadMiddlePerses: readonly PersType[];
  /** Kinds that are never decoys: in both strips, in the top one, and in the bottom one. */
  exceptPerses: readonly PersType[];
  BadTopPerses: readonly PersType[];
  BadBottomPerses: readonly PersType[];
}

/** Settings that differ between the strip puzzles, apart from their screens. */
export interface Variant {
  cast: Cast;
  /** Maximum size of a figure, including its arms. It is large enough for the flattest character to reach well into both strips. */
  figure: { w: number; h: number };
  /** Width of the board behind a figure. Slices and whole bodies fit on it, and only arms reach beyond. */
  board: number;
  /** Slots that make up the body. Without them, only the face is visible. */
  bodySlots: readonly string[];
  sounds: { swipe: string; complete: string; music: string };
  resources: ResourceManifest;
}
