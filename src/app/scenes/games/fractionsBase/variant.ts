import type { ResourceManifest } from '#engine/network/manifest';

/** Settings that differ between the fractions games. */
export interface Variant {
  resources: ResourceManifest;
  /** `hat` is worn by guests who look like others at the table. */
  pictures: { smoke: string; trail: string; plate: string; topping: string; hat: string };
  /** Pictures of the guests, who come in this order. For each, the picture with the suffix "_hands" is drawn over the rim of the plate. */
  guests: readonly string[];
  /** Position of a hat, relative to the centre of the plate. */
  hatY: number;
  toppingScale: number;
  /** Positions of the three pieces on their plate. */
  toppingsPlatePosition: readonly (readonly [x: number, y: number])[];
  /** Whether the cutting line pulses while the finger makes no progress. */
  pulses: boolean;
}
