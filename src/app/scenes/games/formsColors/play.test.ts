/*
 * Plays the real game through the test helpers. One check wins it within a range of moves and
 * listens for the shape and colour words. The other holds things without letting go, to test the
 * reminders, the refusal by a wrong baby and the events that are published on the way.
 */
import { expect, test } from 'vitest';
import { openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { published } from '#test/witness';
import { look, playUntil } from '../cookieBase/table.testing.ts';

winnable('formsColors', {
  moves: [28, 31],
  says: [/^sound_shape_/, /^sound_colour_it_/],
  sign: { on: 'wish', tells: 'picture', wants: /^cookie_/ },
});

test('if a thing is held for long, its outline or bib flashes; tubes stay when all is glazed; a baby refuses the cookie of another', async () => {
  const app = await openGame('formsColors');
  const { hands, run } = app;
  // Needs something in the hand. The pulse must still be 0 after 2500 ms and above 0.2 after 3600
  // ms, and lifting the hand must remove it.
  const expectPulse = async () => {
    await run(2500);
    expect((await look(app)).pulse).toBe(0);
    await run(1100);
    expect((await look(app)).pulse).toBeGreaterThan(0.2);
    await hands.lift();
    expect((await look(app)).pulse).toBeUndefined();
  };
  await hands.press((await playUntil(app, ({ cutters }) => cutters.length)).from);
  await expectPulse();

  const { from, to } = await playUntil(app, ({ cookies }) => cookies.every(({ status }) => status === 2));
  expect((await look(app)).tubes.map(({ x }) => x)).toEqual([1580, 1580, 1580]);
  // A guest whose x differs from the target's by more than 1 is not the one who wants this cookie.
  const other = (await look(app)).guests.findIndex(({ x }) => Math.abs(x - to.x) > 1);
  await hands.press(from);
  // The cookie stays in the hand over the wrong baby, because the pulse check that follows needs
  // it to be held.
  await hands.move({ x: (await look(app)).guests[other]!.x, y: 900 });
  expect((await look(app)).guests[other]!.acts).toBe('BABY_UNHAPPY');
  await expectPulse();

  expect(await published(app, 'meta.tryShowRandomReward')).toMatchObject([[{ label: 'metaRandomReward' }, { direction: 0, rewardY: 0.9 }]]);
  expect(await published(app, 'moscot.character.event')).toEqual([[{ source: 'FormsColors', eventName: 'app_sc_mainCharacterShow' }]]);
});
