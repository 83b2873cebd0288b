import { CLOSED_DRAWER, SOUNDS, TABLE_EDGE } from './config.ts';
import type { Bakery } from './draft.ts';

const SLIDE_MS = 800;

function slide({ scope, nodes }: Bakery, y: number): Promise<void> {
  scope.play(SOUNDS.drawer);
  return scope.move(nodes.boxContainer, { y }, SLIDE_MS);
}

/** Slides the drawer out from under the table, with everything in it. */
export const openDrawer = (bakery: Bakery): Promise<void> => slide(bakery, TABLE_EDGE + bakery.variant.boxDy);
export const closeDrawer = (bakery: Bakery): Promise<void> => slide(bakery, CLOSED_DRAWER);
