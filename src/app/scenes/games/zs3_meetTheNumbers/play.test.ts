/*
 * Plays the game in the running app, once through the general `winnable` check and once through a
 * scripted game. The script goes from the last bare cookie to the exchange of two guests, and each
 * step builds on the state that the step before has left.
 */
import { expect, test } from 'vitest';
import { openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import { look, playUntil, statuses } from '../cookieBase/table.testing.ts';
import { cookieShape } from './config.ts';

winnable('zs3_meetTheNumbers', { moves: [30, 36], says: [/^number_/], sign: { on: 'wish', tells: 'shape', wants: /^cookie_/ } });

test('cookies and tubes say their number, guests wait for the last tube, and two that finish together both make room', async () => {
  const app = await openGame('zs3_meetTheNumbers');
  const { hands, run } = app;
  const { from, to } = await playUntil(
    app,
    ({ tubes, cookies }) => tubes.length && cookies.filter(({ status }) => status === 1).length === 1,
  );
  const { cookies, tubes } = await look(app);
  // Status 1 is a cookie without glaze, and 2 is a glazed one.
  const [bare, done] = [cookies.find(({ status }) => status === 1)!, cookies.find(({ status }) => status === 2)!];
  const other = cookies.find(({ type }) => type !== bare.type)!;
  await forget(app);
  await hands.tap(done);
  await hands.drag(from, to);
  // This tube stays pressed until `lift`, so no guest may appear in the meantime, although all
  // cookies are glazed.
  await hands.press({ ...tubes.find(({ color }) => color === other.color)!, y: 950 });
  await run(5500);
  expect(await heard(app, /^number_/)).toEqual([done, bare, other].map(({ type }) => `number_${cookieShape.indexOf(type)}`));
  expect((await look(app)).guests).toEqual([]);
  await hands.lift();
  await run(6000);

  // Guests who have left are only made invisible, so they have to be filtered out here.
  const seats = async () => (await look(app)).guests.flatMap(({ isShown, label, x }) => (isShown ? `${label} ${x}` : []));
  expect(await seats()).toEqual(['guest_2 520', 'guest_3 960', 'guest_4 1400']);
  const { guests } = await look(app);
  const serve = async (cookie: typeof bare, seat: number) => {
    await hands.press(cookie);
    await hands.move(guests[seat]!);
    await hands.lift();
  };
  // Each friend wants another number, in the order in which the cookies were made.
  const numbers = [...new Set(cookies.map(({ type }) => type))];
  // The first group belongs to guest 0 and is skipped. The dog is guest 1, the monkey 2 and the
  // cat 3.
  const [, dogs, monkeys, cats] = numbers.map((number) => cookies.filter(({ type }) => type === number));
  const isRefused = async (cookie: typeof bare) => {
    await serve(cookie, 0);
    return (await look(app)).guests[0]!.acts === 'HEAD_NEDOVOLEN';
  };
  // Guests refuse a cookie only if the guest who wants it is at the table. The cat is, but the dog has not come yet.
  expect([await isRefused(dogs![0]!), await isRefused(cats![0]!)]).toEqual([false, true]);
  // Neither attempt has used up a cookie: all eight are still glazed and uneaten.
  expect(await statuses(app)).toBe('22222222');

  // Leaves out the first cookie of each kind, so that the monkey and the cat both lack exactly
  // one.
  for (const [seat, [, ...rest]] of [monkeys!, cats!].entries()) for (const cookie of rest) await serve(cookie, seat);
  await run(10_000);
  // The two last cookies follow each other without a pause, so that both seat changes overlap.
  await serve(monkeys![0]!, 0);
  await serve(cats![0]!, 1);
  await run(6000);
  // The waiting friends come in order: guest 0 gets the monkey's seat and guest 1 the cat's, while
  // guest 4 stays.
  expect(await seats()).toEqual(['guest_0 520', 'guest_1 960', 'guest_4 1400']);
});
