/*
 * Plays the game in a real page and compares what can be seen and heard with the rules. `look`
 * takes a snapshot of the scene, and the tests let game time pass with `run` between snapshots.
 * They cover a full win, wrong and right touches, and the start with the mascot.
 */
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type { Floater } from './floater.ts';

// Fifteen moves are three saucers with five seats each.
winnable('findAndTap', { moves: 15, says: [/^pers_name_/, /^correct_/], sign: { on: 'ETIKETKA', tells: 'picture' } });

/**
 * The callback runs inside the page, so it can use only what it defines itself or finds there, and
 * it has to return plain data instead of scene objects.
 */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content } = window.game.sceneManager.active!;
    // Collects the characters in one slot for each saucer. Other children, such as pictures
    // without `getType`, are left out.
    const inSlots = (slot: string) =>
      [0, 1, 2].map(
        (i) =>
          content
            .get<Spine>(`fatUfo${i}`)!
            .getSlot(slot)
            .children.filter((child) => 'getType' in child) as Pers[],
      );
    // The position of a kind in this list is the number of its saucer. `indexOf` therefore gives
    // -1 for an unwanted character.
    const wanted = inSlots('ETIKETKA').map(([label]) => label!.getType());
    // Characters that have not appeared yet are already in the container, so they are filtered
    // out.
    const sky = (content.get('persesOverlayContainer')!.children as Floater[]).filter(({ visible }) => visible);
    return {
      sky: sky.map((it) => ({ x: it.x, y: it.y, saucer: wanted.indexOf(it.getType()), acts: it.getAnimation().getAnimationName(0) })),
      seats: inSlots('BODY_mesh').map((guests) => guests.map(({ x }) => x).sort((a, b) => a - b)),
      fleet: content.get('roverMainContainer')!.x,
    };
  });

test('unwanted characters complain and stay; wanted ones fill their own saucer, and others take their places; all saucers close together', async () => {
  const app = await openGame('findAndTap');
  const { hands, run } = app;
  expect((await look(app)).sky).toEqual([]);
  await run(6500);
  const { sky } = await look(app);
  const of = (saucer: number, all = sky) => all.filter((it) => it.saucer === saucer);
  expect([-1, 0, 1, 2].map((saucer) => of(saucer).length)).toEqual([8, 5, 5, 5]);

  // Also drops the `roverClose` sound that was played when the saucers opened, so the counts below
  // concern only what follows.
  await forget(app);
  await hands.tap(of(-1)[0]!);
  expect(await heard(app, /^pers_name_/)).toHaveLength(1);
  expect(of(-1, (await look(app)).sky)[0]!.acts).toBe('PERS_NEDOVOLEN');

  for (const floater of of(1)) await hands.tap(floater);
  await run(4000);
  const after = await look(app);
  expect(after.seats).toEqual([[], [-146, -76, 0, 76, 146], []]);
  // Five newcomers of unwanted kinds have joined the eight strangers, which makes 13. The sky
  // still holds 23 characters.
  expect([-1, 0, 1, 2].map((saucer) => of(saucer, after.sky).length)).toEqual([13, 5, 0, 5]);
  expect(await heard(app, /^roverClose/)).toEqual([]);
  expect(await published(app, 'meta.tryShowRandomReward')).toEqual([]);

  await play(app);
  expect(await heard(app, /^roverClose/)).toHaveLength(1);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(1);
  expect(await published(app, 'moscot.character.event')).toEqual([]);
});

test('if the settings name the game, the saucers wait for the mascot to call them', async () => {
  const app = await openGame('findAndTap', { remotes: { app_sc_MainCharacter: { Sources: ['findAndTap'] } } });
  await app.run(500);
  // The flight begins only after the mascot's `comeMs` pause, so the saucers have not moved yet.
  expect((await look(app)).fleet).toBe(-2000);
  expect(await published(app, 'moscot.character.event')).toHaveLength(1);
  await app.run(7000);
  expect((await look(app)).fleet).toBe(0);
});
