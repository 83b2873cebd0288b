import type { DraftNode } from '#engine/draftBuilder/draftBuilder';
import { layer } from '#kit/nodes';

/** Three hidden tubes, one below the other, named "tube_0" to "tube_2". The nozzle of each is at its origin. */
export const tubeRack = (pos: readonly number[], tube: (i: number) => DraftNode[]): DraftNode =>
  layer('tubesContainer', {
    pos,
    children: [-250, 0, 250].map((y, i) => layer(`tube_${i}`, { pos: [0, y], visible: false, children: tube(i) })),
  });
