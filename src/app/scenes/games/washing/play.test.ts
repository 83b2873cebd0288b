/*
 * Plays the washing game through to a win, then checks its console warning, its brake sound and
 * the events that the mascot publishes. The last test depends on the order of its two waits, since
 * the sounds are read before the mascot is tapped.
 */
import { expect, test } from 'vitest';
import { openGame, placeOf } from '#test/openApp';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';

winnable('washing', { moves: 18, says: [/^colors_/, /^pers_name_/], loops: ['forklift_loop'] });

test('the console names the splashes of mud for which there are no settings', async () => {
  const { log } = await openGame('washing');
  expect(log.join()).toMatch(/\[Washing\]: Can't find settings for [A-Z]+_GRYAZ_Alpha texture/);
});

test('the brakes squeal before the train has stopped, and the mascot drives if the settings ask for it', async () => {
  const app = await openGame('washing', { remotes: { app_sc_MainCharacter: { Sources: ['washing'] } } });
  await app.run(2200);
  // The pattern also matches the standing loop, so this equality shows that the loop has not begun
  // yet.
  expect(await heard(app, /Car_squeal|forklift/)).toEqual(['Car_squeal']);
  await app.run(1500);
  const seat = await placeOf(app, 'mascot');
  await app.hands.tap({ x: seat.x, y: seat.y - 70 });
  expect(await published(app, 'moscot.character.event')).toEqual(
    ['Show', 'Clicked'].map((what) => [{ source: 'Washing', eventName: `app_sc_mainCharacter${what}` }]),
  );
});
