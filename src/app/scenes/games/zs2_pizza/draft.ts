import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { layer, picture } from '#kit/nodes';
import { bothHalves } from '../cookingBase/draft.ts';
import { pizzaDraft } from '../pizzaBase/draft.ts';
import { PIN_SCALE, variant } from './config.ts';

/** Returns the scene: a pizza board on a chequered cloth, with a rolling pin whose wood grain moves when it rolls. */
export const draft = (): DraftRoot =>
  pizzaDraft(
    variant,
    layer('rollingPin', {
      visible: false,
      scale: PIN_SCALE,
      children: [
        picture('pizza_v3_handle_shadow'),
        ...[-1, 1].flatMap((side) => [
          picture('pizza_v3_handle', { pos: [350 * side, 0], scale: [-side, 1] }),
          picture('chamfer', { pos: [265 * side, 0], scale: [-side, 1] }),
        ]),
        ...bothHalves('pizza_v3_back_wood'),
        { type: DB.TILING_SPRITE, name: 'pin_wood', key: 'wood', anchor: 0.5, size: [500, 124] },
      ],
    }),
  );
