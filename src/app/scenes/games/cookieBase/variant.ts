import type { ResourceManifest } from '#engine/network/manifest';

export type Pair = readonly [x: number, y: number];

/** Settings that differ between the cookie games. */
export interface Variant {
  resources: ResourceManifest;
  /** Prefix of its picture names. */
  prefix: string;
  /** Keys of its particle file and its music. */
  particles: string;
  music: string;
  /** Names of all its shapes, and number of colours. It uses the first ones. */
  forms: readonly string[];
  colors: number;
  /** Position and scale of the dough after its fall, and y of the pin on it. */
  dough: { y: number; scale: Pair; pinY: number };
  /** Whether the dough fades under the cookies that are cut. Otherwise it stays until the tray covers it. */
  doughFades: boolean;
  /** Whether the cookies get holes before they are baked. */
  pricked: boolean;
  cookiesPosition: readonly Pair[];
  /** Positions of the cutters in the drawer. A play has as many kinds of cookies. */
  shapesPosition: readonly Pair[];
  /** Scale at which a cutter is as large as its cookie. */
  cutterScale: number;
  /** Distance by which the drawer comes out. */
  boxDy: number;
  trayY: number;
}
