import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** What tells one game with trucks from the other. */
export interface Variant {
  /** One for each truck. */
  chooseKinds(): readonly PersType[];
  resources: ResourceManifest;
  music: string;
  /** Where the trucks stop, seen from the middle of the screen. */
  parking: readonly number[];
  /** From where characters fall into the tube, left of the screen. */
  inlet: Point;
  /** What those without a truck do now and then. */
  pastime: string;
}
