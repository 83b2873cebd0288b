/*
 * Drives the running puzzle game with simulated hands and checks its state, sounds and pixels. The
 * first test carries one piece to a wrong plate and then to its own place, reading fresh positions
 * from the page after each step, before a robot finishes the game. The second works inside the
 * page and compares pictures of each character, whole and in joined pieces.
 */
import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, playing, published } from '#test/witness';
import type Puzzles from './entry.ts';
import type { Plate } from './plate.ts';

winnable('puzzles', { moves: [6, 9], says: [/^pers_name_/], refuses: ['System_Slide'] });

/**
 * Returns a snapshot of plain values, because display objects cannot leave the page. Call it again
 * after every step.
 */
const platesOf = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as Puzzles;
    const place = (thing: Plate['pieces'][number]['target']) => {
      const { x, y } = thing.getGlobalPosition();
      return { x: Math.round(x), y: Math.round(y) };
    };
    return game['plates'].map(({ pers, pieces }) => ({
      at: place(pers),
      pieces: pieces.map((piece) => ({ state: piece.state, at: place(piece), goal: place(piece.target), alpha: piece.target.alpha })),
    }));
  });

test('the place of a held piece blinks; the piece snaps in near its place, but returns from another character, which complains', async () => {
  const app = await openGame('puzzles');
  const { hands, run } = app;
  for (const plate of await platesOf(app)) await hands.tap(plate.at);
  expect(await playing(app, /^pers_name/), 'one voice says the names').toHaveLength(1);
  // A piece can be carried only after its flight has ended, and `at` below must be its resting
  // place.
  await run(4000);
  const plates = await platesOf(app);
  const first = async () => (await platesOf(app))[0]!.pieces[0]!;
  const { at, goal } = await first();

  await hands.press(at);
  await hands.move(plates[2]!.at);
  await run(3300);
  // The copy normally has an alpha of 0.5, so a lower value shows that it is blinking. Releasing
  // the piece restores it.
  expect((await first()).alpha).toBeLessThan(0.4);
  await hands.lift();
  await run(2500);
  expect(await first()).toEqual({ state: 'loose', at, goal, alpha: 0.5 });
  // The order is fixed: the piece plays its slide sound before it reports the drop, which makes
  // the other character grumble.
  expect(await heard(app, /nedovolen|System_(Slide|correct)/)).toEqual(['System_Slide', expect.stringMatching('nedovolen')]);

  await forget(app);
  await hands.press(at);
  await hands.move({ x: goal.x, y: goal.y + 155 });
  expect((await first()).state).toBe('loose');
  // The piece must snap while the finger is still down, between 155 and 140 from its goal. Another
  // `NEAR` may need other distances here.
  await hands.slide(line({ x: goal.x, y: goal.y + 150 }, { x: goal.x, y: goal.y + 140 }, 2));
  await run(300);
  expect(await first()).toMatchObject({ state: 'onPlate', at: goal });
  await hands.lift();
  // A placed piece takes no touches, so this tap reaches the dish below, which says the name.
  await hands.tap(goal);
  expect(await heard(app, /nedovolen|System_|pers_name/)).toEqual([
    'System_whoosh',
    'System_correct_long',
    expect.stringMatching(/^pers_name/),
  ]);

  await play(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(plates.flatMap(({ pieces }) => pieces).length - 1);
});

test('the joined pieces cover the same area as the character without its limbs, and a piece can be touched only within its outline', async () => {
  const app = await openGame('puzzles');
  const results = await app.page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const game = sceneManager.active as Puzzles;
    const plates = game['plates'];
    // Tints the plates in a colour that no character has, so that every pixel that a character covers differs from the empty plate.
    for (const i of plates.keys()) game.content.get(`plate${i}`)!.tint = 0x00ffff;
    const screen = () => {
      renderer.render(window.game.stage);
      return renderer.renderer.extract.pixels({ target: game.content.gameContainer, resolution: 0.5 }).pixels;
    };
    // A pixel counts as covered if its red, green or blue differs by more than 12 from the empty
    // plate.
    const covered = (ground: Uint8ClampedArray, seen: Uint8ClampedArray) =>
      Array.from({ length: seen.length / 4 }, (_, i) => [0, 1, 2].some((c) => Math.abs(seen[4 * i + c]! - ground[4 * i + c]!) > 12));
    return plates.map((plate) => {
      const { pers, pieces } = plate;
      for (const limb of [1, 2, 3, 4]) pers.getAnimation().getSlot(`HAIR${limb}_DOP`).renderable = false;
      // Both pictures must be taken before `showPieces`. Nothing here awaits, so no animation
      // advances between them, and the other plates cancel out.
      const whole = screen();
      pers.visible = false;
      const empty = screen();
      plate.showPieces();
      // `showPieces` puts the pieces at their cracked positions, while the copies still lie where
      // the parts join exactly. Copying that position closes the cracks at once.
      for (const piece of pieces) {
        piece.position.copyFrom(piece.target.position);
        piece.target.visible = false;
      }
      const corners = pieces.flatMap((piece) => {
        const { minX, minY, maxX, maxY } = piece.getLocalBounds();
        return [minX, maxX].flatMap((x) => [minY, maxY].map((y) => piece.hitArea!.contains(x, y)));
      });
      const [body, joined] = [covered(empty, whole), covered(empty, screen())];
      // Missing and surplus pixels both count, relative to the character's area: of 10,000 pixels,
      // fewer than 600 may differ.
      const unlike = body.filter((is, i) => is !== joined[i]).length / body.filter(Boolean).length;
      return { unlike, touched: corners.filter(Boolean).length / corners.length };
    });
  });
  for (const { unlike, touched } of results) {
    expect(unlike).toBeLessThan(0.06);
    expect(touched).toBeLessThan(0.7);
  }
});
