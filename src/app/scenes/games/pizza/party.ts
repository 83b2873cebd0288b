/*
 * Builds the party for the serving step: some sizes, and an `invite` function that brings in one
 * baby and tells where its mouth will be.
 */
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BABY, reportMascot } from '#kit/cast/mascot';
import { inviteBaby } from '../cookingBase/babyGuest.ts';
import type { Kitchen } from '../pizzaBase/draft.ts';
import type { Party } from '../pizzaBase/eating.ts';
import { GUEST } from './config.ts';

/** Returns the guests of this game: two babies, who stay after they have eaten. */
export function babies(kitchen: Kitchen): Party {
  const { scope, nodes } = kitchen;
  const { scale, hiddenY, y, pauseMs, sound } = GUEST;
  const invite: Party['invite'] = (index, x, options) => {
    const guest = inviteBaby(scope, nodes.pizzaGuestContainer, { index, x, y: hiddenY, scale }, { ...options, pauseMs });
    reportMascot('pizza');
    // The rise is not awaited, so `invite` returns while the baby is still moving. The goal is
    // therefore computed from the final `y`, not from `hiddenY`.
    void guest.rise(y, 200 + 300 * index, sound);
    return { guest, goal: { x: ScreenUtils.centerX + x, y: ScreenUtils.centerY + y + BABY.mouth.y * scale } };
  };
  return {
    scale: 0.6,
    hover: 0,
    bibScale: 0.17,
    invite,
  };
}
