/*
 * Runs funnyEggs in a browser page: one whole game described to `winnable` as data, then tests of
 * the egg rules, of taps on the valley and of the flying dinosaur's place. Helpers read positions
 * out of the running game with `page.evaluate`, and the robot's hands tap or drag at those points.
 * Functions given to `evaluate` run inside the page, so they get values from here only as
 * arguments and send back plain data. The tests then compare sounds, published events, log lines
 * and positions.
 */
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { line } from '#test/hands';
import { type App, openGame, placeOf, replayGame } from '#test/openApp';
import { make, makeMoves, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, playing, published } from '#test/witness';
import type FunnyEggs from './entry.ts';

const BY_LOT = [/^Yayca/, /^egg-(tap|inside)/, /^jump/, 'dino-eating'];
/**
 * These sounds come from the scenes in valley.ts. A run that only drags eggs taps none of those
 * things, although timers can still start the lake and the flying dinosaur.
 */
const BY_TAP = [/^dino-(flying|lake|step|t-rex)/, /^(rabbit|bird|tree)-/, /^egg-(water|tree)/, /^vulcano-(shake|absorb)/];

winnable('funnyEggs', {
  moves: 9,
  says: [/^Yayca/, /^egg-tap/, /^egg-inside/],
  unheard: [...BY_LOT, ...BY_TAP],
  refuses: ['move-incorrect', 'egg-wrong'],
  ambience: ['ambience'],
  sign: { on: /^persSlotFront/, tells: 'picture' },
});

const waiting = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as FunnyEggs;
    return game['clutch'].waiting.map((egg) => {
      // Copies the two numbers into a plain object, because the result has to be serialised on its
      // way out of the page.
      const { x, y } = egg.getGlobalPosition();
      return { at: { x, y }, isWanted: egg.kind === game['bucket'].kind };
    });
  });

/** Taps the centre of the picture in a skeleton's slot. */
async function tapOn(app: App, node: string, slot: string): Promise<void> {
  const at = await app.page.evaluate(
    ([node, slot]) => {
      const { x, y, width, height } = window.game.sceneManager.active!.content.get<Spine>(node)!.getSlot(slot).getBounds();
      // The bounds start at the top left corner, so half the size leads to the centre: x 100 and
      // width 40 give 120.
      return { x: x + width / 2, y: y + height / 2 };
    },
    [node, slot] as const,
  );
  await app.hands.tap(at);
}

test('an egg can be taken only when its bucket is there, eggs of other kinds fly back, and no reward is offered after the last bucket', async () => {
  const app = await openGame('funnyEggs');
  const before = await waiting(app);
  const stranger = before.find(({ isWanted }) => !isWanted)!;
  await app.hands.tap(stranger.at);
  expect(await heard(app, /^egg-tap/)).toEqual([]);

  // The robot's next move ends at the bucket. Dragging the stranger to the same point makes the
  // kind of egg the only thing that is wrong.
  const goal = (await nextMove(app)).path.at(-1)!;
  await make(app, { path: line(stranger.at, goal) });
  await app.run(1500);
  expect(await heard(app, /^(move-|egg-wrong)/)).toEqual(['move-incorrect', 'egg-wrong']);
  // Equal lists mean that the egg is back at its exact place and that the bucket still wants the
  // same kind.
  expect(await waiting(app)).toEqual(before);

  // Six of the nine moves leave the last three, so the 15 seconds of waiting below fall into the
  // time of the last bucket.
  await makeMoves(app, 6);
  const hints = await published(app, 'helperHand.drag');
  await app.run(15_000);
  expect(await published(app, 'helperHand.drag'), 'no hints for the last bucket').toHaveLength(hints.length);

  await makeMoves(app, 3);
  // By now `isOpen` in the valley is false, so the tap must not start `tree-hollow`.
  await tapOn(app, 'tree3Spine', 'hollow');
  await play(app);
  expect(await heard(app, /^tree-hollow/)).toEqual([]);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(2);
});

test.each([1440, 2340])('at a screen width of %i, everything in the valley reacts to a tap where it is visible', async (width) => {
  const app = await openGame('funnyEggs', { width });
  // The scenes of these six do not resolve to "over", so their tap zones come back and the second
  // round hears them again.
  const again = [
    ['vulcanoSpine', 'cone', 'vulcano-shake'],
    ['lakeSpine', 'water', 'dino-lake-appearance'],
    ['tree2Spine', 'trunk', 'egg-water'],
    ['tree3Spine', 'hollow', 'tree-hollow'],
    ['dino2TiranorSpine', 'body', 'dino-t-rex-voice'],
    ['dino3LetunSpine', 'body', 'dino-flying'],
  ] as const;
  const things = [...again, ['eggChickenLeft', 'cup', 'rabbit-egg-crack'], ['eggChickenRight', 'cup', 'bird-cracks-egg-1']] as const;
  const answers = new RegExp(`^(${things.map(([, , sound]) => sound).join('|')})$`);
  const tapAllTwice = async () => {
    await forget(app);
    // The second tap of a pair normally meets a hidden zone and adds no sound.
    for (const [node, slot] of things) for (const _ of [1, 2]) await tapOn(app, node, slot);
    await app.run(9000);
    return (await heard(app, answers)).sort();
  };
  const usual = again.map(([, , sound]) => sound);
  // The first two stages of the bird's egg do not wait for an animation. Its zone returns at once,
  // and both taps crack it.
  expect(await tapAllTwice()).toEqual([...usual, 'rabbit-egg-crack', 'bird-cracks-egg-1', 'bird-cracks-egg-1'].sort());
  expect(await playing(app, /^(rabbit|bird|dino-flying)/)).toEqual([]);
  // The rabbit's egg is "over" after one tap. The bird's egg takes its third tap here and ignores
  // the fourth.
  expect(await tapAllTwice()).toEqual([...usual, 'bird-cracks-egg-1'].sort());
  expect(await playing(app, /^bird/)).toEqual(['bird-singing']);
  expect(app.log).toContain('Click to lake area');
});

test.each([1440, 1750])('at a screen width of %i, the flying dinosaur does not land behind the buttons', async (width) => {
  const app = await openGame('funnyEggs', { width });
  await tapOn(app, 'dino3LetunSpine', 'body');
  await app.run(5000);
  // An x above 0 proves that the dinosaur has left its first perch, so the overlap is checked at
  // the new one.
  const { x, isFree } = await app.page.evaluate(() => {
    const { content } = window.game.sceneManager.active!;
    const [dino, replay] = [content.get<Spine>('dino3LetunSpine')!, window.game.stage.getChildByLabel('replayButton', true)!];
    return { x: content.get('dinoLetunContainer')!.x, isFree: !dino.getBounds().rectangle.intersects(replay.getBounds().rectangle) };
  });
  expect([x > 0, isFree]).toEqual([true, true]);
});

test('the flying dinosaur stays near the top of the screen if the scene is shifted down from the start', async () => {
  const app = await openGame('funnyEggs');
  expect((await placeOf(app, 'dinoLetunContainer')).y).toBe(0);
  await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as FunnyEggs;
    // Replaces the method on this one game object. This must happen before the replay, so that the
    // shift already applies when the scene starts again.
    game.setDefaultSize = () => void (game.root.y = 100);
  });
  await replayGame(app);
  expect((await placeOf(app, 'dinoLetunContainer')).y).toBe(-40);
});
