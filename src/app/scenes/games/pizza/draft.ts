import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { layer, picture } from '#kit/nodes';
import { pizzaDraft } from '../pizzaBase/draft.ts';
import { variant } from './config.ts';

/** Returns the scene: a garden table with a pizza board and a rolling pin. */
export const draft = (): DraftRoot =>
  pizzaDraft(variant, layer('rollingPin', { visible: false, children: [picture('pizza_rolling_pin')] }));
