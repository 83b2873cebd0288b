/*
 * Builds the scene as plain data. `draft` receives one slot for each flask, wraps each in a
 * container with glass, lamps and hidden bubbles, and sets them side by side in a row that shrinks
 * on a narrow screen. The node names given here are the keys by which the running game finds the
 * nodes again.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { BUBBLES, HAPPENINGS, LIGHTS, RESERVOIRS, ROW_WIDTH } from './config.ts';

export interface Nodes {
  metaRandomReward: Container;
}

const part = (name: string, x: number, y: number): DraftNode => centred(`PHOTOROBOT_${name}`, x, y);

/**
 * `i` indexes both RESERVOIRS and LIGHTS, so each slot needs an entry in both. The children are
 * listed from back to front: the caps come after the bubbles and cover them at both ends, and the
 * slot is last, in front of the glass. Bubble names count flasks from 0 and bubbles from 1, such
 * as `bubbles_0_1`, and `runLaboratory` builds the same names.
 */
const flask = (slot: DraftNode, i: number): DraftNode => ({
  type: DB.CONTAINER,
  pos: RESERVOIRS[i],
  scale: 0.9,
  children: [
    part('KOLBA_FOOT', 0, 442),
    part('KOLBA_BODY', 0, 0),
    { ...part('KOLBA_GLOW', 0, -22), tint: LIGHTS[i] } as DraftNode,
    part('KOLBA_CORE', 0, 130),
    ...BUBBLES.afterMs.map(
      (_, k): DraftNode => ({
        type: DB.SPINE,
        name: `bubbles_${i}_${k + 1}`,
        key: 'photorobot_bubbles',
        pos: [0, -105],
        scale: 0.98,
        visible: false,
      }),
    ),
    part('KOLBA_TOP', 0, -400),
    part('KOLBA_BOTTOM', 0, 355),
    part('KOLBA_UP', 5, -645),
    part('BLICK', 84, -122),
    slot,
  ],
});

/** Returns the scene: a laboratory in which three flasks hang from the ceiling. */
export const draft = (slots: readonly DraftNode[]): DraftRoot => ({
  name: 'photorobotContainer',
  children: [
    {
      type: DB.CONTAINER,
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
      children: [
        { type: DB.SPRITE, key: 'photorobot_lab_bg', anchor: 0.5, scale: Game.config.viewport.ultraWide ? 1.5 : 1.3 },
        {
          type: DB.CONTAINER,
          scale: Math.min(1, ScreenUtils.toX() / ROW_WIDTH),
          children: [
            ...HAPPENINGS.map(({ name, at }): DraftNode => ({ type: DB.SPINE, name, key: 'photorobot_animations_bg', pos: at })),
            ...slots.map(flask),
          ],
        },
      ],
    },
    { type: DB.CONTAINER, name: 'metaRandomReward' },
  ],
});
