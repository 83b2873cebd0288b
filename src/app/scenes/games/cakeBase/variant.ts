import type { ResourceManifest } from '#engine/network/manifest';

/** A frame, and the scale at which it is shown. */
export interface Shown {
  key: string;
  scale: number;
}

/** Settings that differ between the number cakes. */
export interface Variant {
  resources: ResourceManifest;
  creamCount: number;
  /** Returns the scale for a blob of cream of this width, on an outline of this thickness. */
  blobScale(width: number, thickness: number): number;
  cake: Shown;
  /** `label` is where a tube shows its cream. `leaveMs` is the time in which the tubes leave. */
  tube: Shown & { label: readonly [number, number]; leaveMs: number };
  /** `fromCake` is the distance of the plate to the left of the cake. */
  plate: Shown & { fromCake: number };
  /** `row` is the distance between the pieces on the plate. A dropped piece returns in `backMs`. */
  pieces: { scale: number; row: number; holderScale: number; backMs: number };
  /** `candle` is the frame of the candles in a box. */
  box: Shown & { x: number; candle: string; takesTapsOnItsWay: boolean };
  candle: Shown & { holder: string; fire: string };
}
