import type { PersType } from '#components/pers/baseConfig';
import '#components/pers/pers';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { picture } from '#kit/nodes';
import { ARROW_GAP, DEFAULT_EYE_RESET_TIME, EYES_Y, GLOW_Y, GROUND_Y, type Side, STRIPS, WISH } from './config.ts';
import type { PlateConfig } from './level.ts';
import type { Variant } from './variant.ts';

/**
 * Returns the nodes of figure `i`: the middle part, the two strips, the face in front of them, and the picture of the target below. The eyes of all
 * characters are at the same point.
 */
export function slotDraft(plate: PlateConfig, i: number, { figure, board, frame }: Pick<Variant, 'figure' | 'board' | 'frame'>): DraftNode {
  const layer = (name: string, ...children: DraftNode[]): DraftNode => ({ type: DB.CONTAINER, name, pos: [0, EYES_Y], children });
  const pers = (name: string, persType: PersType, index = 0) =>
    ({ type: DB.PERS, name, persType, index, pivot: 'EYES_PIVOT', resize: figure }) as const;
  const still = { options: { autoUpdate: false } };

  const strip = (side: Side) =>
    layer(
      `pers${side}Container${i}`,
      { type: DB.SWIPE_ZONE, name: `pers${side}Swipe${i}`, rect: STRIPS[side].zone, cursor: 'pointer' },
      {
        type: DB.CONTAINER,
        name: `pers${side}ItemsContainer${i}`,
        children: plate[side].perses.map((type, k) => ({
          type: DB.CONTAINER,
          name: `pers${side}ItemContainer${i}${k}`,
          children: [{ ...pers(`pers${side}${i}${k}`, type, k), ...still }],
        })),
      },
    );
  const arrow = (side: Side) => picture('StripArrow', { pos: [board / 2 + ARROW_GAP, STRIPS[side].arrowY] });

  return {
    type: DB.CONTAINER,
    name: `persSlot${i}`,
    children: [
      picture('StripGlow', { name: `persGlow${i}`, pos: [0, GLOW_Y], visible: false }),
      strip('Top'),
      strip('Bottom'),
      ...(frame ? [frame] : []),
      layer(`persCenterContainer${i}`, arrow('Top'), arrow('Bottom'), { ...pers(`persCenter${i}`, plate.rightPers), ...still }),
      picture('StripShadow', { name: `persShadow${i}`, pos: [0, GROUND_Y], visible: false }),
      layer(`persCenterEyesContainer${i}`, {
        ...pers(`persCenterEyes${i}`, plate.rightPers),
        options: { lookAtCursor: true, eyesResetTime: DEFAULT_EYE_RESET_TIME },
      }),
      { type: DB.CONTAINER, name: `persWish${i}`, pos: [0, WISH.y], children: [picture('StripWish')] },
      picture('StripDone', { name: `persDone${i}`, pos: [0, WISH.y], visible: false }),
    ],
  };
}
