import type { Sheet } from '#workshop/drawing/sheet';
import { panel } from './panel.ts';

/** The large pale box of notices and questions. */
export const privacy: Sheet = {
  privacy_policy_background: { size: [1480, 860], shapes: panel(1480, 860, '#ffb93f', '#fff6df') },
};
