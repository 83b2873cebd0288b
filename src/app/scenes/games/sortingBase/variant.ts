import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** Settings that differ between the games with trucks. */
export interface Variant {
  /** Returns the kind of character that each truck carries. */
  chooseKinds(): readonly PersType[];
  resources: ResourceManifest;
  music: string;
  /** Where the trucks stop, relative to the centre of the screen. */
  parking: readonly number[];
  /** Point at which characters fall into the tube, left of the screen. */
  inlet: Point;
  /** Animation that characters play now and then until they are on a truck. */
  pastime: string;
}
