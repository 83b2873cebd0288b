/** Nodes for the drafts of games with a pizza. */

import type { DraftNode } from '#engine/draftBuilder/draftBuilder';
import { layer, picture } from '#kit/nodes';

/** Three hidden tubes, one below the other, named "tube_0" to "tube_2". The nozzle of each is at its origin. */
export const tubeRack = (pos: readonly number[], tube: (i: number) => DraftNode[]): DraftNode =>
  layer('tubesContainer', {
    pos,
    children: [-250, 0, 250].map((y, i) => layer(`tube_${i}`, { pos: [0, y], visible: false, children: tube(i) })),
  });

/** A symmetric thing, centred on (0, 0). Its picture shows only the left half, which is mirrored for the right one. */
export const bothHalves = (key: string): DraftNode[] => [1, -1].map((side) => picture(key, { anchor: [1, 0.5], scale: [side, 1] }));
