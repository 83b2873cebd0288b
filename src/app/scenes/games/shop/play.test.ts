/*
 * Plays the shop game in a browser page and checks what a full win does not reveal: reactions to
 * taps, the flashing hint, the return of lost characters and the view of the cat. Each test opens
 * its own game, moves a finger with `hands`, lets game time pass with `run`, and then reads the
 * scene. `look` turns live scene objects into plain data, because they cannot leave the page
 * themselves.
 */
import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard } from '#test/witness';
import type { Passenger } from '../silhouettesBase/passenger.ts';
import { variant } from './config.ts';

winnable('shop', { moves: 9, says: [/size_/, /^pers_name_/], unheard: ['unicorn'], sign: { on: 'silhouettesContainer', tells: 'shadow' } });

/**
 * The function runs inside the page, where this module's variables do not exist, so the tint of an
 * unlit silhouette is handed over as an argument.
 */
const look = ({ page }: App) =>
  page.evaluate((empty) => {
    const { content } = window.game.sceneManager.active!;
    const [park, cat, stage] = ['bgAnim', 'cat', 'danceAnimation'].map((name) => content.get<Spine>(name)!);
    // A carried character sits in `inputContainer` instead of under its spawn point, so it counts
    // as `wanted` and not as `waiting`.
    const waiting = content.get('spawnPoints')!.children.flatMap(({ children }) => children as Passenger[]);
    const dancer = stage!.getSlot('SP_0_0').children.find((child) => 'place' in child) as Passenger | undefined;
    return {
      waiting: waiting.map((passenger) => ({ x: passenger.getGlobalPosition().x, y: passenger.getGlobalPosition().y })),
      lit: (content.get('silhouettesContainer')!.children as Sprite[]).filter(({ tint }) => tint !== empty).map(({ x, y }) => ({ x, y })),
      wanted: (content.get('inputContainer')!.children as Passenger[]).map(({ place }) => place.data.at),
      park: [0, 1, 2, 3].map((track) => park!.getAnimationName(track)),
      cat: cat!.getAnimationName(0),
      dancer: dancer?.getAnimation().getAnimationName(0),
    };
  }, variant.empty);

test('the unicorns and the cat react to a tap, and the clouds move on', async () => {
  const app = await openGame('shop', { width: 2400 });
  for (const [x, y] of [
    [100, 800],
    [320, 400],
    [2325, 740],
    [850, 430],
  ])
    await app.hands.tap({ x: x!, y: y! });
  expect(await look(app)).toMatchObject({
    park: ['clouds', ...[1, 2, 3].map((horse) => expect.stringMatching(`^Horse${horse}_`))],
    cat: expect.stringMatching(/^CAT_/),
  });
  expect(await heard(app, /unicorn/)).not.toHaveLength(0);
});

test('the silhouette of a carried character flashes every three seconds until the character is released; the dancers show their feelings', async () => {
  const app = await openGame('shop');
  const { hands, run } = app;
  // The scooter needs 1000 + 1500 + 160 + 320 = 2980 ms before the characters can be dragged.
  // Pressing earlier would lift nothing.
  await run(3500);
  await hands.press((await look(app)).waiting[0]!);
  // Counted from the press, the checks fall at 700, 3700, 5800 and 6700 ms: the two lit ones are
  // exactly one period of 3000 ms apart.
  for (const [ms, isLit] of [
    [700, false],
    [3000, true],
    [2100, false],
    [900, true],
  ] as const) {
    await run(ms);
    const { lit, wanted } = await look(app);
    expect(wanted).toHaveLength(1);
    expect(lit).toEqual(isLit ? wanted : []);
  }
  await hands.lift();
  // No time has to pass here: releasing calls `flyBack`, which resets the tint before its first
  // wait.
  expect((await look(app)).lit).toEqual([]);

  await makeMoves(app, 9);
  await run(2900);
  expect((await look(app)).dancer).toMatch(/SUPERradost|SHTIRIT|URA|SMEH|OGLYADIVANIE/);
});

test('a character that is carried below the screen leaves the finger and returns to the basket', async () => {
  const app = await openGame('shop');
  const { hands, run } = app;
  await run(3500);
  await hands.press((await look(app)).waiting[0]!);
  await run(200);
  expect((await look(app)).wanted).toHaveLength(1);
  await hands.move({ x: 900, y: 1120 });
  await run(3000);
  // The finger is still down. Had the character not left it, it would follow back into view and
  // stay in `wanted`.
  await hands.move({ x: 900, y: 200 });
  const { wanted, waiting } = await look(app);
  expect(wanted).toEqual([]);
  expect(waiting.filter(({ y }) => y > 400 && y < 1080)).toHaveLength(9);
});

test('the heap in the basket does not cover the face of the cat, which is completely visible, even after characters have come back', async () => {
  const app = await openGame('shop', { width: 1440 });
  const { hands, run } = app;
  await run(3500);
  const lookAtCat = () =>
    app.page.evaluate(() => {
      const { content } = window.game.sceneManager.active!;
      const { left, right, top } = content.get<Spine>('cat')!.getSlot('head').getBounds();
      const { bottom: mouth } = content.get<Spine>('cat')!.getSlot('mouth').getBounds();
      // The y axis points down, so the smallest top is the peak of the heap. With the mouth ending
      // at 600 and the peak at 640, `room` is 40.
      const heap = Math.min(...content.get('spawnPoints')!.children.map((point) => point.getBounds().top));
      return { isInView: left > 0 && right < 1440 && top > 0, room: heap - mouth };
    });
  const visible = { isInView: true, room: expect.toSatisfy((room) => room > 20) };
  expect(await lookAtCat()).toEqual(visible);
  const highest = (await look(app)).waiting.sort((a, b) => a.y - b.y).slice(0, 3);
  for (const place of highest) {
    await hands.drag(place, { x: 100, y: 300 });
    // The flight back takes at most 1000 ms, and the rest is for falling onto the heap.
    await run(2000);
  }
  expect(await lookAtCat()).toEqual(visible);
});
