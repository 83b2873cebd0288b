import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** The characters that take part in a strip puzzle. */
export interface Cast {
  table: readonly PersType[];
  /** Kinds that are never targets. */
  BadMiddlePerses: readonly PersType[];
  /**
   * Kinds that are never decoys in any strip. `BadTopPerses` are excluded only from the top strip, and `BadBottomPerses` only from the bottom strip.
   */
  exceptPerses: readonly PersType[];
  BadTopPerses: readonly PersType[];
  BadBottomPerses: readonly PersType[];
}

/** Settings that differ between the strip puzzles. Each puzzle also has its own screen. */
export interface Variant {
  cast: Cast;
  /** Maximum size of a figure, including its arms. It is large enough for the flattest character to reach well into both strips. */
  figure: { w: number; h: number };
  /** Width of the board behind a figure. Only the arms of a figure reach beyond it. */
  board: number;
  /** Picture of the stand under the lower parts. */
  stand: string;
  /** Slots that make up the body. They are hidden until the figure is complete, so that only the face is visible. */
  bodySlots: readonly string[];
  sounds: { swipe: string; complete: string; music: string };
  resources: ResourceManifest;
}
