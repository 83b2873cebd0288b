/*
 * Plays the counting game in a real page and checks its rules for touch and speech. `look` takes a
 * snapshot of the running scene, and the tests compare such snapshots after pressing, moving and
 * waiting. The waits matter, because the same touch gets another answer during the opening than
 * after it.
 */
import { expect, test } from 'vitest';
import type { RichText } from '#engine/ui/richText';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type { Animal } from './animal.ts';

winnable('zs2_counting', { moves: 3, says: [/^number_/, /^pers_name_/], sign: { on: 'pieceText', tells: 'number' } });

/**
 * Screen positions of the three plates from top to bottom, in the order of `boxLoad0` to
 * `boxLoad2`, so an index into `counts` also finds the plate.
 */
const PLATES = [310, 600, 890].map((y) => ({ x: 513, y }));

/** Returns what can be seen and heard. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content, cache } = window.game.sceneManager.active!;
    const animal = content.get('friendContainer')!.children[0] as Animal | undefined;
    const loads = [0, 1, 2].map((i) => content.get(`boxLoad${i}`)!);
    const { x, y } = content.get('number')!.getGlobalPosition();
    return {
      asked: Number(content.get<RichText>('pieceText')!.text),
      number: { x, y },
      mouth: animal?.mouth,
      acts: animal?.getAnimation().getAnimationName(0),
      counts: loads.map(({ children }) => children.length),
      areHome: loads.map((load) => load.getGlobalPosition().x === 513),
      words: [...cache.sounds].filter(([key, sound]) => /^(number|friend_name)_/.test(key) && sound.playing()).map(([key]) => key),
    };
  });

test('one finger carries one plate, a wrong plate is refused, and everything responds to a touch', async () => {
  const app = await openGame('zs2_counting');
  const { hands, run } = app;
  await run(3000);
  await hands.press(PLATES[0]!);
  // The finger moves sideways because `areHome` compares only x with 513. This early the plate
  // must not follow.
  await hands.move({ x: 600, y: 310 });
  expect(await look(app)).toMatchObject({ areHome: [true, true, true] });
  await hands.lift();

  await run(4500);
  const { asked, counts, number, mouth } = await look(app);
  expect(await heard(app, /^number_/)).toEqual([`number_${asked}`]);
  await hands.tap(number);
  // This point is level with the animal's mouth but keeps the x of the number, so the touch lands
  // on the animal while the number is still being said.
  await hands.tap({ x: number.x, y: mouth!.y });
  expect((await look(app)).words, 'the animal waits until the number is said').toEqual([`number_${asked}`]);
  await run(700);
  expect((await look(app)).words).toEqual([expect.stringMatching('friend_name_animal_')]);

  const right = counts.indexOf(asked);
  // The next plate, wrapping round: if the right one is 2, this gives (2 + 1) % 3 = 0.
  // `chooseRounds` puts different counts on the plates, so it is surely wrong.
  const wrong = (right + 1) % PLATES.length;
  const areHome = PLATES.map((_, i) => i !== wrong);
  await hands.press(PLATES[wrong]!, 1);
  expect((await look(app)).words).toEqual([`number_${counts[wrong]}`]);
  // Finger 1 still holds the wrong plate, so finger 2 must not pick up the right one, even though
  // it reaches the mouth first.
  await hands.press(PLATES[right]!, 2);
  await hands.move(mouth!, 2);
  await hands.move(mouth!, 1);
  await run(2500);
  expect(await look(app)).toMatchObject({ acts: 'HEAD_NEDOVOLEN', areHome });

  await hands.cancel();
  await run(3000);
  expect(await look(app)).toMatchObject({ acts: '', areHome: [true, true, true], counts });
});

test('the number of a taken plate is said before the name, even in a language whose colours follow the noun', async () => {
  const app = await openGame('zs2_counting', { language: 'es-MX' });
  await app.run(7500);
  await forget(app);
  await app.hands.press(PLATES[0]!);
  await app.run(2500);
  // The pattern is anchored at both ends, so a reversed order or a further number or name fails
  // too.
  expect((await heard(app, /^(number|pers_name)_/)).join(' ')).toMatch(/^number_\d pers_name_\w+$/);
});
