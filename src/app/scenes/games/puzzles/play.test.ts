import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type { Plate } from './plate';

winnable('puzzles', { moves: [6, 9], says: [/^pers_name_/], unheard: ['System_Slide'] });

const platesOf = ({ page }: App) =>
  page.evaluate(() => {
    const plates: Plate[] = Reflect.get(window.game.sceneManager.active!, 'plates');
    const place = (thing: Plate['pieces'][number]['target']) => {
      const { x, y } = thing.getGlobalPosition();
      return { x: Math.round(x), y: Math.round(y) };
    };
    return plates.map(({ pers, pieces }) => ({
      at: place(pers),
      pieces: pieces.map((piece) => ({ state: piece.state, at: place(piece), goal: place(piece.target), alpha: piece.target.alpha })),
    }));
  });

test('a stranger grumbles at a piece, whose own place blinks; let go it returns, and near its place it snaps', async () => {
  const app = await openGame('puzzles');
  const { hands, run } = app;
  await run(4000);
  const plates = await platesOf(app);
  const first = async () => (await platesOf(app))[0]!.pieces[0]!;
  const { at, goal } = await first();

  await hands.press(at);
  await hands.move(plates[2]!.at);
  await run(3300);
  expect(await heard(app, /nedovolen/)).toHaveLength(2);
  expect((await first()).alpha).toBeLessThan(0.4);
  await hands.lift();
  await run(2500);
  expect(await first()).toEqual({ state: 'loose', at, goal, alpha: 0.5 });
  expect(await heard(app, /nedovolen|System_(Slide|correct)/)).toHaveLength(3);

  await forget(app);
  await hands.press(at);
  await hands.move({ x: goal.x, y: goal.y + 155 });
  expect((await first()).state).toBe('loose');
  await hands.slide(line({ x: goal.x, y: goal.y + 150 }, { x: goal.x, y: goal.y + 140 }, 2));
  await run(300);
  expect(await first()).toMatchObject({ state: 'onPlate', at: goal });
  await hands.lift();
  await hands.tap(goal);
  expect(await heard(app, /nedovolen|System_|pers_name/)).toEqual([
    'System_whoosh',
    'System_correct_long',
    expect.stringMatching(/^pers_name/),
  ]);

  await play(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(plates.flatMap(({ pieces }) => pieces).length - 1);
});

test('joined, the pieces look as their character does without its face; a piece is touched only within its outline', async () => {
  const app = await openGame('puzzles');
  const results = await app.page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const plates: Plate[] = Reflect.get(sceneManager.active!, 'plates');
    const screen = () => {
      renderer.render(window.game.stage);
      return renderer.renderer.extract.pixels({ target: sceneManager.active!.content.gameContainer, resolution: 0.5 }).pixels;
    };
    const differing = (a: ArrayLike<number>, b: Uint8ClampedArray) => b.filter((value, i) => Math.abs(value - a[i]!) > 80).length;
    return plates.map((plate) => {
      const { pers, pieces } = plate;
      pers.changeFaceVisibility(false);
      const whole = screen();
      pers.visible = false;
      const empty = screen();
      plate.showPieces();
      for (const piece of pieces) {
        piece.position.copyFrom(piece.target.position);
        piece.target.visible = false;
      }
      const corners = pieces.flatMap((piece) => {
        const { minX, minY, maxX, maxY } = piece.getLocalBounds();
        return [minX, maxX].flatMap((x) => [minY, maxY].map((y) => piece.hitArea!.contains(x, y)));
      });
      return { unlike: differing(whole, screen()) / differing(whole, empty), touched: corners.filter(Boolean).length / corners.length };
    });
  });
  for (const { unlike, touched } of results) {
    expect(unlike).toBeLessThan(0.03);
    expect(touched).toBeLessThan(0.7);
  }
});
