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
  /** Length of a truck, and the part of it that is behind its position, in pixels. */
  truck: { length: number; tail: number };
  /** Where the middle lane comes out from behind the tube, relative to the centre of the screen. */
  besideTube: number;
  /** Point at which characters fall into the tube, left of the screen. */
  inlet: Point;
  /** Animation that characters play now and then until they are on a truck. */
  pastime: string;
}
