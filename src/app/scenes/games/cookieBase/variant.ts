import type { ResourceManifest } from '#engine/network/manifest';

export type Pair = readonly [x: number, y: number];

/** Settings that differ between the cookie games. */
export interface Variant {
  /** Files that every play needs. */
  resources: ResourceManifest;
  /** Folder of the pictures. In it, each form of cookie has a sheet of its own, so that only the chosen ones are loaded. */
  folder: string;
  /** Prefix of the game's picture keys. */
  prefix: string;
  /** Key of the file that configures the flour and the smoke. */
  particles: string;
  /** Key of the game's music. */
  music: string;
  /** Names of the shapes that a cookie can have. */
  forms: readonly string[];
  /** Number of possible colours of a cookie. The game uses the first ones of `cookieColors`. */
  colors: number;
  /** The y and the scale of the dough after its fall, and the y of the rolling pin on it. */
  dough: { y: number; scale: Pair; pinY: number };
  /** Whether the dough fades when the cookies rise out of it. Otherwise, it stays until the tray covers it. */
  doughFades: boolean;
  /** Whether the cookies get holes before they are baked. */
  pricked: boolean;
  cookiesPosition: readonly Pair[];
  /** Positions of the cutters in the drawer. There are as many kinds of cookies as positions. */
  shapesPosition: readonly Pair[];
  /** Scale at which a cutter is as large as its cookie. */
  cutterScale: number;
  /** How far the drawer comes out, in pixels. */
  boxDy: number;
  trayY: number;
}
