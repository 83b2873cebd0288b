/*
 * Plays the helicopter game in a real page and checks what a player would notice. `look` takes a
 * snapshot of the scene as plain data, the hands act on positions from it, and `run` lets game
 * time pass before the next snapshot. A snapshot does not follow the game, so it is taken anew
 * after things have moved.
 */
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { published } from '#test/witness';

// Nine moves fill three helicopters with three seats each.
winnable('zs2_sizes', { moves: 9, says: [/size_/, /^pers_name_/], refuses: ['scaleOut'], loops: ['system_whoosh'] });

/** Returns what can be seen and heard. The helicopters and the characters in front of them are in order from big to small. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    // This function runs inside the page, where the variables of the test do not exist. Its
    // helpers are therefore defined in it.
    const { root, content, cache } = window.game.sceneManager.active!;
    const helicopters = [1, 2, 3].map((i) => content.get<Spine>(`helicopter${i}`)!);
    // Collects the characters under a node. A hidden node hides its whole branch, so characters in
    // a box that has not been shown yet do not count.
    const charactersIn = (node: Container): Pers[] => {
      if (!node.visible) return [];
      return 'saySizeName' in node ? [node as Pers] : node.children.flatMap(charactersIn);
    };
    // Found first, so that the characters already in a helicopter can be left out of `characters`.
    const seated = helicopters.map(charactersIn);
    // Copies the coordinates into a plain object, because the result has to be serialised on its
    // way out of the page.
    const at = (thing: Container) => {
      const { x, y } = thing.getGlobalPosition();
      return { x, y };
    };
    return {
      helicopters: helicopters.map((figure, i) => ({
        pilot: at(figure.getSlot('HEAD')),
        door: at(figure.getSlot('food_2')),
        isWaving: figure.getAnimationName(10) !== '',
        guests: seated[i]!.length,
      })),
      characters: charactersIn(root)
        .filter((pers) => !seated.flat().includes(pers))
        .sort((a, b) => a.getIndex() - b.getIndex())
        .map((pers) => ({ ...at(pers), isCarried: pers.dragInProgress, acts: pers.getAnimation().getAnimationName(0) })),
      forklift: content.get('tractor')!.x,
      words: [...cache.sounds].filter(([, sound]) => sound.playing()).flatMap(([key]) => key.match(/friend_name|size_\d/) ?? []),
    };
  });

/** `belly` is where a finger takes a character, and `below` is where it releases the character in front of a helicopter. */
const belly = ({ x, y }: { x: number; y: number }) => ({ x, y: y - 50 });
const below = ({ door: { x, y } }: { door: { x: number; y: number } }) => ({ x, y: y + 70 });

test('only the helicopter of its size takes a character, and the next box waits for the forklift', async () => {
  const app = await openGame('zs2_sizes');
  const { hands, run } = app;
  await run(3000);
  await hands.tap(belly((await look(app)).helicopters[0]!.pilot));
  // Pilots also wave at random, so nothing is claimed about the other two.
  expect(await look(app)).toMatchObject({ helicopters: [{ isWaving: true }, {}, {}], words: ['friend_name'] });

  await run(1000);
  await hands.press(belly((await look(app)).characters[0]!));
  await run(100);
  // A touch of 100 ms is too short to pick a character up.
  expect((await look(app)).characters).toMatchObject([{ isCarried: false }, {}, {}]);
  await hands.lift();

  await run(2000);
  const { characters, helicopters } = await look(app);
  const [toBig, toMiddle, toSmall] = helicopters.map(below);
  // The first character belongs to the big helicopter, so the way to the small one is wrong.
  const [start, ...wrongWay] = line(belly(characters[0]!), toSmall!);
  await hands.press(start!);
  await run(250);
  expect((await look(app)).words).toEqual(['size_2']);
  for (const point of wrongWay) await hands.move(point);
  await hands.lift();
  await run(100);
  const [turnedAway] = (await look(app)).characters;
  expect(turnedAway).toMatchObject({ isCarried: false, acts: 'PERS_NEDOVOLEN' });

  // The character is still on its way back 100 ms after its release, so it is caught where it was
  // last seen.
  await hands.drag(belly(turnedAway!), toBig!);
  await hands.drag(belly(characters[1]!), toMiddle!);
  await hands.drag(belly(characters[2]!), toSmall!);
  await run(400);
  expect((await look(app)).helicopters.map(({ guests }) => guests)).toEqual([1, 1, 1]);

  let forklift = 0;
  // Keeps the forklift's position from the last snapshot without characters on the ground. If they
  // appeared at once, it would stay 0 and the check below would fail.
  for (let now = await look(app); !now.characters.length; now = await look(app)) {
    ({ forklift } = now);
    await run(100);
  }
  expect(forklift).toBeLessThan(-800);

  // If a character is held for long, an arrow appears above the helicopter to which the hand has shown the way.
  const { path } = await nextMove(app);
  await hands.press(path[0]!);
  await run(5500);
  expect(await published(app, 'helperHand.arrow')).toMatchObject([[{ x: expect.toSatisfy((x) => Math.abs(x - path.at(-1)!.x) < 100) }]]);

  await hands.lift();
  // Three guests have boarded, one in each helicopter, so none has left yet.
  expect(await published(app, 'heli.out')).toHaveLength(0);
  await play(app);
  expect(await published(app, 'heli.out')).toHaveLength(3);
});
