import type { ResourceManifest } from '#engine/network/manifest';

/** What tells one fractions game from the other. */
export interface Variant {
  resources: ResourceManifest;
  pictures: { smoke: string; trail: string; plate: string; topping: string };
  toppingScale: number;
  /** Where three pieces lie on their plate. */
  toppingsPlatePosition: readonly (readonly [x: number, y: number])[];
  /** The line to cut calls back a finger that gets no further. */
  pulses: boolean;
}
