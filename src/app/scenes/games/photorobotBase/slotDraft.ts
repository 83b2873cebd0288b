/*
 * Describes one figure as a tree of nodes, from which `DraftBuilder` makes the display objects.
 * The index `i` is part of each name, because other code finds the parts by name, such as
 * `persCenterEyes0`. The target is used twice in the middle: a still copy, and a copy in front
 * whose eyes follow the cursor.
 */
import type { PersType } from '#components/pers/baseConfig';
import '#components/pers/pers';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { DEFAULT_EYE_RESET_TIME, EYES_Y, type Side, STRIPS } from './config.ts';
import type { PlateConfig } from './level.ts';
import type { Variant } from './variant.ts';

/** Returns the nodes of figure `i`: the two strips, the middle part, and the face in front of them. The eyes of all characters are at the same point. */
export function slotDraft(plate: PlateConfig, i: number, { figure }: Pick<Variant, 'figure'>): DraftNode {
  // With each layer placed at `EYES_Y`, the rectangles in `STRIPS` are relative to the eyes, and a
  // negative y is above them.
  const layer = (name: string, ...children: DraftNode[]): DraftNode => ({ type: DB.CONTAINER, name, pos: [0, EYES_Y], children });
  const pers = (name: string, persType: PersType, index = 0) =>
    ({ type: DB.PERS, name, persType, index, pivot: 'EYES_PIVOT', resize: figure }) as const;
  const still = { options: { autoUpdate: false } };

  // Names of items end in the figure and then the place: the third item of figure 1 is in
  // `persTopItemContainer12`. The mask is found by its name, so both spellings must agree.
  const strip = (side: Side) =>
    layer(
      `pers${side}Container${i}`,
      { type: DB.SWIPE_ZONE, name: `pers${side}Swipe${i}`, rect: STRIPS[side].zone, cursor: 'pointer' },
      { type: DB.RECT, name: `pers${side}Mask${i}`, rect: STRIPS[side].window, children: [{ type: DB.RECT, rect: STRIPS[side].edge }] },
      {
        type: DB.CONTAINER,
        name: `pers${side}ItemsContainer${i}`,
        mask: `pers${side}Mask${i}`,
        children: plate[side].perses.map((type, k) => ({
          type: DB.CONTAINER,
          name: `pers${side}ItemContainer${i}${k}`,
          children: [{ ...pers(`pers${side}${i}${k}`, type, k), ...still }],
        })),
      },
    );

  return {
    type: DB.CONTAINER,
    name: `persSlot${i}`,
    children: [
      strip('Top'),
      strip('Bottom'),
      layer(`persCenterContainer${i}`, { ...pers(`persCenter${i}`, plate.rightPers), ...still }),
      layer(`persCenterEyesContainer${i}`, {
        ...pers(`persCenterEyes${i}`, plate.rightPers),
        options: { lookAtCursor: true, eyesResetTime: DEFAULT_EYE_RESET_TIME },
      }),
    ],
  };
}
