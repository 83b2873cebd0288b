import type { ResourceManifest } from '#engine/network/manifest';

export type Pair = readonly [x: number, y: number];

/** What tells one cookie game from another. */
export interface Variant {
  resources: ResourceManifest;
  /** What the names of its pictures begin with. */
  prefix: string;
  /** The keys of its particle file and its music. */
  particles: string;
  music: string;
  /** The names of all its forms, and of how many colours it has the first. */
  forms: readonly string[];
  colors: number;
  /** Where the dough comes to rest, and the pin on it. */
  dough: { y: number; scale: Pair; pinY: number };
  /** It fades from under the cookies that are cut; otherwise it lies there until the tray covers it. */
  doughFades: boolean;
  /** The cookies are pricked before they are baked. */
  pricked: boolean;
  cookiesPosition: readonly Pair[];
  /** Where the cutters lie in the drawer: a play has as many kinds of cookies. */
  shapesPosition: readonly Pair[];
  /** At this scale a cutter is as large as its cookie. */
  cutterScale: number;
  /** How far the drawer comes out. */
  boxDy: number;
  trayY: number;
}
