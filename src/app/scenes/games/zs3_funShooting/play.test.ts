/*
 * Plays the real game in a browser page and checks what is heard and where things are. `state`
 * copies the facts of interest out of the page, `waitFor` lets the game run until a target can be
 * tapped, and the tests tap at the coordinates they got. A snapshot does not follow the game, so
 * it has to be taken anew after each run.
 */
import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type FunShooting from './entry.ts';
import { skyObjects } from './flyers.ts';
import type { SkyObject } from './skyObject.ts';

winnable('zs3_funShooting', {
  moves: 9,
  says: [/^number_/],
  unheard: [/^(bird|airplane|helicopter|kite)/],
  refuses: ['balloon_up'],
  loops: [/_fly$/],
  sign: { on: 'cannonball', tells: 'number' },
});

/**
 * Plain values only, because the result is serialised on its way out of the page. `number` and
 * `isHit` are filled in for balloons only, and `color` is missing if there is no TELO slot.
 */
interface Seen {
  name: string;
  x: number;
  y: number;
  number?: number;
  isHit?: boolean;
  color?: string;
}

/**
 * The callback runs inside the page, so it cannot use variables of this file. Types are fine,
 * since they are gone by then.
 */
const state = ({ page }: App) =>
  page.evaluate(() => {
    // Brackets with a string reach private members while TypeScript still checks their types.
    const game = window.game.sceneManager.active as FunShooting;
    const { balloons, flyers } = game['sky'];
    const look = (it: SkyObject): Seen => ({ name: it.label, x: it.x, y: it.y, color: JSON.stringify(it.spine.slot('TELO')?.slot.color) });
    // Places can be compared only among children of the same parent. `filter` has already made a
    // new array, so the sorting leaves the order in the game alone.
    const depth = (it: SkyObject) => it.parent!.getChildIndex(it);
    return {
      target: game['targets'][0]!,
      collectedCount: game['collectedCount'],
      fallen: game.content.persesContainer.children.map(({ x, y }) => ({ x, y })),
      /** From back to front. */
      balloons: balloons
        .filter(({ visible }) => visible)
        .sort((a, b) => depth(a) - depth(b))
        .map((it) => ({ ...look(it), number: it.number, isHit: it.eventMode === 'none' })),
      flyers: flyers.filter(({ visible }) => visible).map(look),
    };
  });

/** Waits until one of the flying things that `which` returns can be tapped safely: it is on the screen, and no other balloon is near it. */
async function waitFor(app: App, which: (now: Awaited<ReturnType<typeof state>>) => Seen[]): Promise<Seen> {
  // Accepts x between 160 and 1760 with every other balloon more than 150 away sideways. A flyer
  // is never in the list of balloons, so for it all balloons must keep that distance. The loop has
  // no limit of its own, so a target that never comes ends in the timeout of the test.
  for (;;) {
    const now = await state(app);
    const found = which(now).find((it) => Math.abs(it.x - 960) < 800 && now.balloons.every((b) => b === it || Math.abs(b.x - it.x) > 150));
    if (found) return found;
    await app.run(400);
  }
}

test('the number is spoken; the number of a wrong balloon is spoken and it flies off, a correct one drops its rider into a gutter', async () => {
  const app = await openGame('zs3_funShooting', { width: 1920 });
  await app.hands.tap({ x: 960, y: 400 });
  await nextMove(app);
  expect(await heard(app, /^(number|shot)/)).toEqual([`number_${(await state(app)).target}`]);

  const wrong = await waitFor(app, ({ balloons, target }) => balloons.filter(({ number }) => number !== target));
  await forget(app);
  // Neither this tap low on the screen nor the second tap on the balloon may cause a sound: the
  // list below has exactly one shot.
  await app.hands.tap({ x: 300, y: 1050 });
  await app.hands.tap(wrong);
  await app.hands.tap(wrong);
  await app.run(3000);
  expect(await heard(app, /^(number|shot|balloon)/)).toEqual([`number_${wrong.number}`, 'shot', 'balloon_up']);
  expect(await state(app)).toMatchObject({ collectedCount: 0, fallen: [] });

  await makeMoves(app, 1);
  await app.run(4000);
  const { collectedCount, fallen } = await state(app);
  expect(collectedCount).toBe(1);
  expect(fallen[0]!.y).toSatisfy((y: number) => y > 800 && y < 925);
  await app.hands.tap(fallen[0]!);
  expect(await heard(app, /^pers_name/)).toHaveLength(1);
});

test('no balloon hides another one or its rider', async () => {
  const app = await openGame('zs3_funShooting', { width: 1920 });
  let seen = 0;
  // Takes 120 samples at steps of 500 ms, which covers a minute of the game.
  for (let i = 0; i < 120; i++) {
    await app.run(500);
    const balloons = (await state(app)).balloons.filter(({ x }) => x > 60 && x < 1860);
    seen += balloons.length;
    const hidden = balloons.filter((one) =>
      balloons.some((it) => it !== one && Math.abs(it.x - one.x) < 120 && Math.abs(it.y - one.y) < 300),
    );
    expect(hidden).toEqual([]);
  }
  // Without this, the test would also pass if no balloons came at all.
  expect(seen).toBeGreaterThan(200);
});

test('a wrong balloon that was hit rises behind the others', async () => {
  const app = await openGame('zs3_funShooting', { width: 1920 });
  await nextMove(app);
  // Leaves out the rearmost balloon, because it would be at the back even if the hit did not move
  // it there.
  const wrong = await waitFor(app, ({ balloons, target }) => balloons.slice(1).filter(({ number }) => number !== target));
  await app.hands.tap(wrong);
  await app.run(1000);
  const [rearmost, ...others] = (await state(app)).balloons;
  expect(rearmost).toMatchObject({ number: wrong.number, isHit: true });
  expect(others).not.toEqual([]);
});

test('seven things fly by in turn: a bird that is hit flies on in another colour, and after all others the next thing comes', async () => {
  const app = await openGame('zs3_funShooting', { width: 1920 });
  await app.run(3000);
  const met = new Set<string>();
  for (const _ of Object.keys(skyObjects)) {
    const flyer = await waitFor(app, ({ flyers }) => flyers.filter(({ name }) => !met.has(name)));
    const { hitSounds, slots } = skyObjects[flyer.name as keyof typeof skyObjects];
    met.add(flyer.name);
    await forget(app);
    await app.hands.tap(flyer);
    // Things with slots are the birds, which must still be there shortly after the hit. The others
    // get 5 s to leave and make room for the next.
    await app.run(slots.length ? 800 : 5000);
    expect(await heard(app, /_hit$/)).toEqual(hitSounds);
    const { flyers } = await state(app);
    // The comparison also checks the count: exactly one thing is in the air, the same one after a
    // bird was hit and a different one otherwise.
    expect(flyers.map(({ name }) => name === flyer.name)).toEqual([slots.length > 0]);
    if (slots.length) expect(flyers[0]!.color).not.toBe(flyer.color);
  }
});
