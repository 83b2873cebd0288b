/*
 * Plays the colour washing game in a running app and checks its rules through what a child would
 * see and hear. Hand gestures drive the game and `run` lets time pass between them, while `look`
 * reads a snapshot of characters, wagons and drops out of the page. Points from one snapshot
 * become the targets of later gestures, so the order of steps and the waiting times matter:
 * dragging works only once the train has stopped.
 */
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { line } from '#test/hands';
import { type App, openGame, replayGame } from '#test/openApp';
import { forget, heard, playing, published } from '#test/witness';
import type { WashNodes } from './variant.ts';
import type { WashingBase } from './washingBase.ts';

/**
 * The position of a name is the colour's number in the game, so the order must stay as it is. The
 * list is handed to `evaluate` as an argument because code that runs in the page cannot see this
 * constant.
 */
const COLORS = 'PINK BLACK WHITE ORANGE RED BLUE BROWN GREEN PURPLE YELLOW'.split(' ');
const SHOWER = { x: 960 + 250, y: 440 };

/** Returns all characters that are not in a wagon yet, the wagons, and the drops. */
const look = ({ page }: App) =>
  page.evaluate((colors) => {
    const game = window.game.sceneManager.active as WashingBase<WashNodes>;
    const at = (thing: Container) => {
      const { x, y } = thing.getGlobalPosition();
      return { x, y };
    };
    // `waiting` is private, and the bracket notation gets past the type check. Seated characters
    // have left this crowd, so they are missing here.
    const all = game['waiting'].perses.map((bather) => ({
      ...at(bather),
      name: bather.getType().name,
      color: colors[bather.getType().color]!,
      dirt: bather.getAnimation().getSlot('GOLOVA_child').children[1]!.alpha,
      isShown: bather.visible,
      isCarried: bather.dragInProgress,
    }));
    return {
      all,
      shown: all.filter(({ isShown }) => isShown),
      carried: all.find(({ isCarried }) => isCarried),
      wagons: [1, 2, 3].map((i) => {
        const figure = game.content.get<Spine>(`wagon${i}`)!;
        // A wagon plays the animation named after its colour on track 2, so the track's name tells
        // the colour. The point is raised by 90 to lie above the figure's origin.
        return { x: at(figure).x, y: at(figure).y - 90, color: figure.getAnimationName(2) };
      }),
      drops: game.content
        .get<Container>('dropsContainer')!
        .children.filter(({ visible }) => visible)
        .map((drop) => ({ ...at(drop), alpha: drop.alpha })),
    };
  }, COLORS);

test('only water removes the dirt, and only the wagon of its colour takes a clean character', async () => {
  const app = await openGame('zs2_colors');
  const { hands, run } = app;
  await run(1000);
  const { shown, wagons: arriving } = await look(app);
  const home = shown[0]!;
  await hands.press(home);
  await run(200);
  // Dragging is enabled only after `arrive` has resolved, so this early press must carry nothing.
  expect((await look(app)).carried, 'before the train has come').toBeUndefined();
  await hands.lift();

  await run(2000);
  const { wagons } = await look(app);
  expect(wagons[0]!.x).toBeLessThan(arriving[0]!.x);
  const own = wagons.find(({ color }) => color === home.color)!;
  await hands.press(home);
  await run(150);
  await hands.move(own);
  await run(2500);
  const open = await look(app);
  // The character has been held at its own wagon for 2.5 seconds. It is still muddy, so the wagon
  // offers no target and does not take it.
  expect(open.carried).toMatchObject({ name: home.name, dirt: 1 });
  expect(open.drops).toHaveLength(100);
  const seen = open.drops.filter(({ alpha }) => alpha);
  expect(Math.max(...seen.map(({ y }) => y)), 'no drop falls through the tub').toBeLessThan(560);
  expect(await heard(app, /^(colors|pers_name)_/), 'the colour is named, even while mud covers it').toEqual([
    expect.stringContaining(`pers_${home.name}`),
    expect.stringMatching(/^pers_name/),
  ]);
  await run(3000);
  expect(await published(app, 'helperHand.arrow')).toEqual([[{ x: 1310, y: 340, angle: 45 }]]);

  // Returns the drops at the place where a character is held in the shower. They must bounce off it instead of falling through it.
  const inside = ({ drops }: typeof open) => drops.filter(({ x, y }) => Math.abs(x - SHOWER.x) < 25 && Math.abs(y - SHOWER.y) < 60);
  // Drops must cross this area while it is empty, or the check for no drops below would prove
  // nothing.
  expect(inside(open).length).toBeGreaterThan(2);
  await hands.move(SHOWER);
  await run(1500);
  expect(inside(await look(app))).toEqual([]);

  await hands.move({ x: 800, y: SHOWER.y });
  await run(1000);
  // The 1500 ms in the water take off about half of the mud, and the second away from it must not
  // remove more. The precision of 1 accepts a difference below 0.05.
  expect((await look(app)).carried!.dirt).toBeCloseTo(0.5, 1);
  expect(await playing(app, /^washing_/)).toEqual(['washing_stream']);
  await hands.move(SHOWER);
  await run(1400);
  expect((await look(app)).carried!.dirt).toBeGreaterThan(0);
  await run(600);
  expect(await look(app)).toMatchObject({ carried: { dirt: 0 }, drops: [] });
  expect(await heard(app, /^colors_/), 'nothing is said when the mud is off').toHaveLength(1);

  await forget(app);
  // The clean character passes the two other wagons, which must not take it because it stops only
  // near its own.
  for (const other of wagons.filter((wagon) => wagon !== own)) await hands.move(other);
  await hands.lift();
  await run(1500);
  expect((await look(app)).shown[0]).toEqual({ ...home, dirt: 0 });
  expect(await heard(app, /crane|correct/)).toEqual([]);

  await hands.trace([home, ...Array(8).fill(home), ...line(home, own)]);
  await run(600);
  const after = await look(app);
  // One of the nine characters is now seated, which leaves eight. Its wagon still has two free
  // seats, so the short sound is expected.
  expect(after.all).toHaveLength(8);
  expect(after.shown.map(({ x }) => x).sort(), 'the free place is filled').toEqual(shown.map(({ x }) => x).sort());
  expect(await heard(app, /crane|correct/)).toEqual(['System_correct_short']);

  await forget(app);
  // The sound key contains the number of the colour: ORANGE is at index 3, which gives `colors_3`.
  await hands.tap(own);
  expect(await heard(app, /^colors_/)).toEqual([`colors_${COLORS.indexOf(own.color)}`]);
});

test('touching another character interrupts the words about the previous one', async () => {
  const app = await openGame('zs2_colors');
  const { hands, run } = app;
  await run(3500);
  const { shown, wagons } = await look(app);
  for (const bather of [shown[0]!, shown[2]!]) {
    await hands.press(bather);
    await run(150);
    await hands.lift();
    expect(await playing(app, /^(colors|pers_name)_/)).toHaveLength(1);
  }
  await hands.tap(wagons[0]!);
  await run(3000);
  // One line for each of the three touches. A character's second word would raise the count if it
  // still came after the interruption.
  expect(await heard(app, /^(colors|pers_name)_/)).toHaveLength(3);
});

test('every replay has new wagons, with three kinds of characters for each', async () => {
  const app = await openGame('zs2_colors');
  const trains = new Set<string>();
  for (let play = 0; play < 3; play++) {
    if (play) await replayGame(app);
    const { all, wagons } = await look(app);
    // Characters are created wagon by wagon, three for each, so their colours must follow the
    // order of the wagons.
    expect(all.map(({ color }) => color)).toEqual(wagons.flatMap(({ color }) => [color, color, color]));
    expect(new Set(all.map(({ name }) => name)).size).toBe(9);
    trains.add(wagons.map(({ color }) => color).join());
  }
  // The colours are drawn at random, so two plays may agree, but not all three.
  expect(trains.size).toBeGreaterThan(1);
  expect([...trains].join()).not.toMatch(/BLACK|PURPLE|BROWN|RED/);
});
