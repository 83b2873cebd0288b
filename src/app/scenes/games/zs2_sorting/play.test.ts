/*
 * Plays the sorting game in a real page and checks its rules for dragging, its voices and its
 * hint. `waitForRoller` supplies the points for a drag, and `look` then tells who is seated and
 * what can be heard. Both run inside the page and return plain data, because display objects
 * cannot be passed out of it. Time is advanced through the test clock, so the limits are in game
 * time.
 */
import { expect, test } from 'vitest';
import type { Friend } from '#components/friend/friend';
import type { HelperHand } from '#components/helperHand/helperHand';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import type Sorting from './entry.ts';

winnable('zs2_sorting', {
  moves: 9,
  says: [/^pers_name_/],
  refuses: ['outOnTopUp'],
  loops: ['Car_wait'],
  sign: { on: 'pers', tells: 'picture' },
});

/**
 * Waits until a character in the tube is between `from` and `to`, which are x coordinates. Returns the character's position, and the positions of the
 * truck that takes it and of another truck.
 */
const waitForRoller = ({ page }: App, from: number, to: number) =>
  page.evaluate(
    async ([from, to]) => {
      const { content } = window.game.sceneManager.active!;
      // Hidden characters stay in the container, so position alone is not enough to find one that
      // can be dragged.
      const rolling = () => (content.get('inputContainer')!.children as Pers[]).find(({ visible, x }) => visible && x > from && x < to);
      await testClock.run(60_000, () => !!rolling());
      const roller = rolling()!;
      const trucks = ['tractor1', 'tractor2', 'tractor3'].map((name) => content.get<Spine>(name)!);
      // Compares the type of the character with the picture on the truck's plate. The call is
      // optional because a slot may also hold children without `getType`.
      const showsIt = (truck: Spine) => truck.getSlot('pers').children.some((child) => (child as Pers).getType?.() === roller.getType());
      const bedOf = (truck: Spine) => {
        // The middle one of the three seats, so a drop lands in the centre of the load area.
        const { x, y } = truck.getSlot('food2').getGlobalPosition();
        return { x, y };
      };
      return { x: roller.x, y: roller.y, own: bedOf(trucks.find(showsIt)!), other: bedOf(trucks.find((truck) => !showsIt(truck))!) };
    },
    [from, to] as const,
  );

/** Returns the number of characters on the trucks, and the voices that can be heard. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content, cache } = window.game.sceneManager.active!;
    const seats = ['tractor1', 'tractor2', 'tractor3'].flatMap((truck) =>
      [1, 2, 3].map((i) => content.get<Spine>(truck)!.getSlot(`food${i}`)),
    );
    // Only children with `getType` count as characters. Of each playing sound, the name's first
    // part is kept: a key that starts with `pers_name` gives `pers`, and a key that does not match
    // gives nothing.
    return {
      seated: seats.filter(({ children }) => children.some((child) => 'getType' in child)).length,
      voices: [...cache.sounds].filter(([, sound]) => sound.playing()).flatMap(([key]) => key.match(/^(friend|pers)_name/)?.[1] ?? []),
    };
  });

test('only its own truck takes a character, characters can be taken only from the middle of the tube, and drivers respond', async () => {
  const app = await openGame('zs2_sorting');
  const { hands, run } = app;
  const atSide = await waitForRoller(app, 0, 400);
  await hands.drag(atSide, atSide.own);
  // Silence shows that the character was not even picked up. After the drag to the wrong truck
  // below, its voice is heard although no seat is taken.
  expect(await look(app)).toEqual({ seated: 0, voices: [] });

  const first = await waitForRoller(app, 700, 1200);
  await hands.drag(first, first.other);
  await run(400);
  expect(await look(app)).toEqual({ seated: 0, voices: ['pers'] });

  const second = await waitForRoller(app, 700, 1200);
  await hands.drag(second, second.own);
  await run(400);
  // Voices are left out here, since only the seat matters.
  expect(await look(app)).toMatchObject({ seated: 1 });

  await run(3000);
  const { x, y } = await app.page.evaluate(async () => {
    const seat = window.game.sceneManager.active!.content.get<Spine>('tractor2')!.getSlot('HEAD');
    const driver = seat.children.find((child) => 'getType' in child) as Friend;
    // The driver does not react to a tap during an animation, so this waits until the animation ends.
    await testClock.run(10_000, () => !driver.getAnimation().isPlaying());
    const { x, y } = seat.getGlobalPosition();
    // Aims 50 pixels above the origin of the head slot, at the head itself.
    return { x, y: y - 50 };
  });
  await hands.tap({ x, y });
  expect(await look(app)).toMatchObject({ voices: ['friend'] });
});

test('to a child who waits, the hand shows the first character that rolls past, not only one that is there when the wait ends', async () => {
  const app = await openGame('zs2_sorting');
  const waitedMs = await app.page.evaluate(async () => {
    const { sceneManager, renderer, helperHand } = window.game;
    // Access by a string in brackets lets TypeScript read a member even if it is private.
    const lost = (sceneManager.active as Sorting)['lost'].perses;
    await testClock.run(30_000, () => lost.some(({ state, x }) => state === 'rolling' && Math.abs(x - renderer.width / 2) < 300));
    // The count starts when a character is already near the middle, so the time spent waiting for
    // one is not included.
    const since = testClock.now;
    await testClock.run(10_000, () => (helperHand as HelperHand).visible);
    return testClock.now - since;
  });
  expect(waitedMs).toBeLessThan(1000);
});
