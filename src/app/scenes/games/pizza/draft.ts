import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';
import { TABLE } from '../pizzaBase/config.ts';
import { pizzaDraft } from '../pizzaBase/draft.ts';
import { variant } from './config.ts';

/** Returns the scene: a garden table with a pizza board and a rolling pin. */
export const draft = (): DraftRoot =>
  pizzaDraft(variant, {
    pizzaBg: picture('pizza_background', {
      name: 'pizzaBg',
      pos: [ScreenUtils.centerX - TABLE.shift, ScreenUtils.centerY],
      scale: Game.config.viewport.ultraWide ? 1.4 : 1.2,
    }),
    rollingPin: layer('rollingPin', { visible: false, children: [picture('pizza_rolling_pin')] }),
  });
