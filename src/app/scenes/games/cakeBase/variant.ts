import type { ResourceManifest } from '#engine/network/manifest';

/** Key of a picture, and the scale at which it is shown. */
export interface Shown {
  key: string;
  scale: number;
}

/** Settings that differ between the two games with a number cake. */
export interface Variant {
  /** Files that every play needs. */
  resources: ResourceManifest;
  /** Folder of the pictures. In it, each number has a sheet of its own. */
  folder: string;
  /** Flavours of cream, in groups of similar colours. Those that look like the icing are left out. */
  creams: readonly (readonly number[])[];
  /** Returns the scale for a blob of cream, from the width of its picture and the thickness of the number's outline. */
  blobScale(width: number, thickness: number): number;
  cake: Shown;
  /** Colour of the icing. */
  icing: string;
  /** `label` is the position of the cream's label, relative to the tube's centre. */
  tube: Shown & { label: readonly [number, number] };
  /** `fromCake` is how far the plate is to the left of the cake, in pixels. */
  plate: Shown & { fromCake: number };
  /** `row` is the vertical distance between the pieces on the plate. A piece that is not dropped on the cake returns in `backMs`. */
  pieces: { scale: number; row: number; holderScale: number; backMs: number };
  /** `candle` is the picture key of the candles in a box. */
  box: Shown & { x: number; candle: string; takesTapsOnItsWay: boolean };
  candle: Shown & { holder: string; fire: string };
}
