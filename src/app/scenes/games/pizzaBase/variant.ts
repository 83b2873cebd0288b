import type { ResourceManifest } from '#engine/network/manifest';
import type { FloorColors } from './floor.ts';

/** Settings that differ between the pizza games. */
export interface Variant {
  resources: ResourceManifest;
  /** Prefix of the names of this game's pictures. */
  prefix: string;
  /** Scale that the falling dough reaches before it settles. */
  doughBounce: number;
  /** Positions of the marks on the pizza: five for the first round of toppings, the next five for the second round, and so on. */
  toppingSpots: readonly (readonly [x: number, y: number])[];
  toppingScale: number;
  /** Position of the plate of toppings relative to the centre of the screen, as a fraction of the screen's width. */
  toppingPlateX: number;
  /** Lightness of a mark, from 0 (the colour of the sauce) to 1 (white). */
  markLight: number;
  /** The mark of a topping flashes when the topping is held for long. `ms` is half the duration of a flash. */
  flash: { color: number; ms: number };
  /** The floor on which the guests stand while they eat. */
  floor: FloorColors;
}
