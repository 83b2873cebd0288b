import type { OwnMoves } from '#test/robot';

/** When the hand has drawn a cookie whose guest still waits, it shows nothing until the next touch. */
export default (async ({ page, hands }) => {
  const isSilent = await page.evaluate(
    () =>
      witness.events.findLast(({ name }) => /^(helperHand\.(ready|drag|interrupt)|input\.click)$/.test(name))?.name === 'helperHand.ready',
  );
  if (isSilent) await hands.tap({ x: 30, y: 500 });
  return undefined;
}) satisfies OwnMoves;
