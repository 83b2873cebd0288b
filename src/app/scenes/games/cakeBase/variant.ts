import type { ResourceManifest } from '#engine/network/manifest';

/** A frame, and how large it is shown. */
export interface Shown {
  key: string;
  scale: number;
}

/** What tells one number cake from the other. */
export interface Variant {
  resources: ResourceManifest;
  creamCount: number;
  /** The scale of a blob of cream that is so wide, on an outline that is so thick. */
  blobScale(width: number, thickness: number): number;
  cake: Shown;
  /** `label` is where a tube shows its cream. They leave in `leaveMs`. */
  tube: Shown & { label: readonly [number, number]; leaveMs: number };
  /** It comes to lie so far left of the cake. */
  plate: Shown & { fromCake: number };
  /** On the plate they lie in rows so far apart. One that is dropped is back in `backMs`. */
  pieces: { scale: number; row: number; holderScale: number; backMs: number };
  /** `candle` is the frame of those that lie in it. */
  box: Shown & { x: number; candle: string; takesTapsOnItsWay: boolean };
  candle: Shown & { holder: string; fire: string };
}
