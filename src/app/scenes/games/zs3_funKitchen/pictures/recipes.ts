/*
 * Draws the recipe cards and the small marks for them. The cards differ only in colour, and the
 * wedge and its rim use one polygon, so that they fit over each other.
 */
import { box, join, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { card, wedge } from '../measures.ts';
import { GREEN, RED, shadow } from './cutting.ts';
import { INK } from './room.ts';

/** Returns a card with a tip that points down to its dish. */
function recipeCard(color: string): Frame {
  // The tip starts 4 above the lower edge of the card, so that the two overlap and join into one
  // outline. The extra height of 124 makes room for the bow and the tip.
  const { width, height } = card;
  const tip = smooth(`-44 ${height / 2 - 4}!, 44 ${height / 2 - 4}!, 0 ${height / 2 + 42}!`);
  const frame = join(box(0, 0, width, height, 38), tip);
  return {
    size: [width + 30, height + 124],
    shapes: [
      ...shadow(frame),
      thing(frame, color, { line: 6, shade: 0.2 }),
      patch(box(0, 0, width - 24, height - 24, 28), '#fffdf4'),
      ...placed(ribbonBow('#ffd83d', 8, INK), { y: -height / 2 - 4, scale: 0.42 }),
    ],
  };
}

/**
 * The rim's picture is larger than the wedge's, because its line extends beyond the polygon.
 */
export const recipeThings: Sheet = {
  Board_1: recipeCard(RED),
  Board_3: recipeCard(GREEN),
  Wedge: { size: [90, 90], shapes: [patch(polygon(...wedge), '#73706a')] },
  Wedge_rim: { size: [100, 100], shapes: [stroke(polygon(...wedge), 5, INK)] },
  Plus: { size: [30, 30], shapes: [stroke('M-8 0H8M0 -8V8', 5, INK)] },
};
