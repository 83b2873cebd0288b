/*
 * Plays the game through simulated fingers and checks what a child would see and hear. A general
 * test first shows that the game can be won. The second test walks through one round in order:
 * rolling, cutting, glazing, feeding. Its steps build on each other, because positions read early
 * on are used again later. Cookie states are compared as a string with one digit per cookie.
 */
import { expect, test } from 'vitest';
import { openGame } from '#test/openApp';
import { nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import { look, playUntil, statuses } from '../cookieBase/table.testing.ts';

winnable('zs2_shapesAndColors', {
  moves: [30, 36],
  says: [/^sound_shape_/, /^sound_colour_it_/],
  sign: { on: 'wish', tells: 'picture', wants: /^cookie_/ },
});

test('only the rolling pin spreads the dough; a cookie accepts only its own cutter, tube and guest, and its shape and colour are spoken', async () => {
  const app = await openGame('zs2_shapesAndColors', { language: 'fr' });
  const { hands, run } = app;
  // The first point on the path of the suggested move is where the rolling pin lies. The drag
  // below goes straight down from there and so leaves the dough alone.
  const [pin] = (await nextMove(app)).path;
  await hands.drag(pin!, { x: pin!.x, y: 500 });
  await run(4500);
  // An empty string means that there are no cookies yet, even after a long wait.
  expect(await statuses(app)).toBe('');

  await playUntil(app, ({ cutters }) => cutters.length);
  const { cookies, cutters } = await look(app);
  const [first, last] = [cookies[0]!, cookies[7]!];
  await forget(app);
  // The first cutter belongs to the first cookie. Dropping it on the last one must change neither
  // cookies nor cutters, but picking it up already speaks its shape.
  await hands.press(cutters[0]!);
  await hands.move(last);
  await hands.lift();
  await run(400);
  expect(await look(app)).toMatchObject({ cookies, cutters });
  expect(await heard(app, /^sound_/)).toEqual([`sound_shape_${first.type}`]);

  // A cutter that is still held when the last cookie is cut goes into the drawer with the others.
  const lastCut = await playUntil(app, (seen) => seen.cookies.filter(({ status }) => !status).length === 1);
  await hands.drag(lastCut.from, lastCut.to);
  // Picks a cutter other than the one that has just made the last cut, which is recognised by its
  // x.
  await hands.press(cutters.find(({ x }) => x !== Math.round(lastCut.from.x))!);
  await hands.move({ x: 200, y: 500 });
  await run(3000);
  await hands.lift();
  // The x values are unchanged and each y is 486 smaller: the held cutter is back in its own slot
  // and has moved away together with the others.
  expect((await look(app)).cutters).toEqual(cutters.map(({ x, y }) => ({ x, y: y - 486 })));

  await nextMove(app);
  const { tubes, guests } = await look(app);
  // The finger holds a tube 100 to the right of its reported position. Targets are shifted by the
  // same amount, so that the tube itself, and not the finger, ends up over the cookie.
  const grip = ({ x, y }: { x: number; y: number }) => ({ x: x + 100, y });
  const tubeOf = (cookie: typeof first) => grip(tubes.find(({ color }) => color === cookie.color)!);
  // The cookie is cut but has no glaze yet, so the guest must not take it. The check for 11111111
  // below covers this drag as well as the tube held over a cookie of another colour.
  await hands.drag(first, guests[0]!);
  await hands.press(tubeOf(first));
  await hands.move(grip(last));
  expect(await statuses(app)).toBe('11111111');
  await hands.move(grip(first));
  await hands.lift();
  await run(2000);
  // The digits read 1 for a cut cookie, 2 for a glazed one and 3 for one that a guest has taken.
  // Here only the first cookie has its glaze.
  expect(await statuses(app)).toBe('21111111');

  // One finger holds a cookie at the wrong guest while another finger glazes a second cookie.
  await forget(app);
  await hands.press(first);
  await hands.move(guests[1]!);
  expect((await look(app)).guests[1]!.acts).toBe('HEAD_NEDOVOLEN');
  // The 5 identifies the second finger. Without it, these calls would move the finger that still
  // holds the first cookie.
  await hands.press(tubeOf(last), 5);
  await hands.move(grip(last), 5);
  await hands.lift(5);
  await run(4200);
  expect(await statuses(app)).toBe('21111112');
  // The guest that wants the held cookie blinks, although the cookie is being held at its
  // neighbour.
  expect((await look(app)).guests.map(({ blinks }) => blinks)).toEqual([true, false, false]);
  const colour = ['blue', 'red', 'yellow', 'green', 'orange', 'purple'][first.color];
  // The game runs in French, where the word for star is feminine, so the colour is expected in its
  // "she" form. The list is exact: glazing the second cookie must add no spoken words.
  expect(await heard(app, /^sound_/)).toEqual([
    `sound_shape_${first.type}`,
    `sound_colour_${first.type === 'star' ? 'she' : 'he'}_${colour}`,
  ]);
  // The first finger never let go, so the same cookie now moves on from the wrong guest to the
  // right one, which eats it and stops blinking.
  await hands.move(guests[0]!);
  await hands.lift();
  expect((await look(app)).guests[0]).toMatchObject({ acts: 'HEAD_EST', blinks: false });
  expect(await statuses(app)).toBe('31111112');
});
