import type { ResourceManifest } from '#engine/network/manifest';

/** What tells one pizza game from another. */
export interface Variant {
  resources: ResourceManifest;
  /** What the names of its pictures begin with. */
  prefix: string;
  /** So large the falling dough gets before it settles. */
  doughBounce: number;
  /** Five for each round. */
  toppingSpots: readonly (readonly [x: number, y: number])[];
  toppingScale: number;
  /** Where the plate of toppings stands from the screen's middle, as a share of its width. */
  toppingPlateX: number;
  /** How much lighter than the sauce a mark is: with 1 it is white. */
  markLight: number;
  /** The mark of a topping that is held for long flashes; `ms` is half a flash. */
  flash: { color: number; ms: number };
}
