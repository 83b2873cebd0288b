/*
 * Plays the pizza game in a real page and checks that wrong gestures change nothing while right
 * ones do. A snapshot function reads the scene, and the robot's next move tells the test where the
 * right gesture would go, so that it can be made wrongly first. The steps share one running game
 * and must stay in order, since each stage opens when the one before it is done.
 */
import type { Container, Mesh, Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Friend } from '#components/friend/friend';
import { line, through } from '#test/hands';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';

winnable('zs2_pizza', { moves: [21, 31], says: [/^correct_/], sign: { on: 'wish', tells: 'picture', wants: /^pizza_piece/ } });

const look = ({ page }: App) =>
  page.evaluate(() => {
    // The function runs inside the page, so it cannot use anything from this module at run time.
    // Its helpers are therefore declared in it, and it returns plain values instead of scene
    // objects.
    const { content } = window.game.sceneManager.active!;
    // Hidden children are left out. A finished cutting line stays in its container with `visible`
    // set to false, so without this filter `lines` would still count it.
    const within = <T extends Container>(name: string) => content.get(name)!.children.filter(({ visible }) => visible) as T[];
    const at = (thing: Container) => ({ x: thing.getGlobalPosition().x, y: thing.getGlobalPosition().y });
    const slices = within('pizzaPieces');
    // Marks with a white tint are dropped, which leaves the coloured ones. `bakes` counts the
    // different textures among the slices; 1 means that they all share one.
    return {
      dough: content.get('dough')!.width,
      marks: within<Sprite>('toppingsContainer').flatMap((mark) => (mark.tint === 0xffffff ? [] : { ...at(mark), tint: mark.tint })),
      flash: window.game.stage.getChildByLabel('flash', true)?.alpha,
      onPlate: within('plateTopping').length,
      lines: within('cuttingLinesContainer').length,
      slices: slices.map(at),
      bakes: new Set(slices.map(({ children }) => (children[0] as Mesh).texture)).size,
      guests: within<Friend>('pizzaGuestContainer').map((guest) => ({ x: at(guest).x, acts: guest.getAnimation().getAnimationName(0) })),
    };
  });

/**
 * Makes the robot's moves until the snapshot satisfies `isThere`. It returns the path of the move
 * that comes next without making it, so the caller can try it wrongly or in pieces.
 */
async function playUntil(app: App, isThere: (seen: Awaited<ReturnType<typeof look>>) => unknown) {
  for (let move = await nextMove(app); ; move = await nextMove(app)) {
    if (isThere(await look(app))) return move.path;
    await make(app, move);
  }
}

test('only rolling spreads the dough, only its own mark takes a topping, only the line cuts, and only a guest who wants a slice eats it', async () => {
  const app = await openGame('zs2_pizza');
  const { hands, run } = app;
  const [pin] = (await nextMove(app)).path;
  // Dragging the pin off to the side must leave the dough at its starting width of 450. The
  // strokes up and down after it do widen the dough.
  await hands.drag(pin!, { x: 400, y: 540 });
  expect((await look(app)).dough).toBe(450);
  await hands.trace(through([pin!, { x: 960, y: 200 }, { x: 960, y: 880 }, { x: 960, y: 200 }]));
  expect((await look(app)).dough).toBeGreaterThan(740);
  await hands.trace(
    through([
      { x: 960, y: 200 },
      { x: 960, y: 880 },
      { x: 960, y: 200 },
    ]),
  );

  // A single tap on a tube of sauce is enough to pour. After that, the other tubes take no touches.
  await run(3500);
  const [red, green] = await Promise.all(['tube_1', 'tube_2'].map((name) => placeOf(app, name)));
  // Tube 2 is tapped first, so its sauce must win. The tap on tube 1 must do nothing, which is why
  // one uncorking sound is expected below.
  for (const { x, y } of [green!, red!]) await hands.tap({ x: x + 200, y });
  const toMark = (await nextMove(app)).path;
  const { marks, onPlate } = await look(app);
  // There must be as many coloured marks as toppings on the plate, all in the same tint.
  expect(marks.map(({ tint }) => tint)).toEqual(Array(onPlate).fill(0xe5f7e5));
  expect(await heard(app, /uncork/)).toHaveLength(1);

  const [piece, own] = [toMark[0]!, toMark.at(-1)!];
  // Picks a mark whose x differs from the right one by more than a pixel, as the wrong place for
  // this topping.
  const other = marks.find(({ x }) => Math.abs(x - own.x) > 1)!;
  await hands.press(piece);
  await hands.move(other);
  // The topping is held over the wrong mark long enough for the flash to show. Once it is
  // released, the snapshot must match the one from before, with no sound of success.
  await run(3400);
  expect((await look(app)).flash).toBeGreaterThan(0.2);
  await hands.lift();
  await run(400);
  expect(await look(app)).toMatchObject({ onPlate, marks, flash: undefined });
  expect(await heard(app, /correct/)).toEqual([]);

  const cut = await playUntil(app, ({ lines }) => lines);
  const whole = await look(app);
  // Mirroring about y = 540 turns the line into the other diagonal: a point at y = 300 goes to
  // 780. Cutting there must not count.
  await hands.trace(cut.map(({ x, y }) => ({ x, y: 1080 - y })));
  // The first five points cover a part of the line, so the pizza must still be whole after a
  // second.
  await hands.trace(cut.slice(0, 5));
  await run(1000);
  expect(await look(app)).toMatchObject({ slices: whole.slices, bakes: 1 });
  // Starts at index 4, where the partial trace ended. The two touches together cover the line, so
  // this also checks that progress survives lifting the finger.
  await hands.trace(cut.slice(4));
  await run(1000);
  expect((await look(app)).slices).not.toEqual(whole.slices);

  // The first guests are still below the table, so they cannot take the slice yet.
  await make(app, await nextMove(app));
  // Looks every 20 ms, to catch the guests just after they appear and before they have risen.
  while (!(await look(app)).guests.length) await run(20);
  const { guests, slices } = await look(app);
  await hands.trace([slices[0]!, { x: guests[0]!.x, y: 970 }]);
  expect((await look(app)).guests).toEqual(guests);

  const { path: toGuest } = await nextMove(app);
  const [slice, mouth] = [toGuest[0]!, toGuest.at(-1)!];
  // Guests sit on both sides of the middle, x = 960, so 1920 - x gives the other one: 600 becomes
  // 1320.
  const otherMouth = { x: 1920 - mouth.x, y: mouth.y + 100 };
  // Finds a guest by its x, with a tolerance of a pixel. This works because a guest's goal has the
  // same x as the guest itself.
  const acts = async ({ x }: { x: number }) => (await look(app)).guests.find((guest) => Math.abs(guest.x - x) < 1)?.acts;
  // Called before the wrong drag, so that the empty lists expected below concern that drag and not
  // earlier sounds.
  await forget(app);
  await hands.press(slice);
  await hands.slide(line(slice, otherMouth));
  await run(5500);
  await hands.move({ ...otherMouth, y: mouth.y + 90 });
  expect(await acts(otherMouth)).toBe('HEAD_NEDOVOLEN');
  expect([await heard(app, /correct/), await published(app, 'helperHand.drag')]).toEqual([[], []]);
  await hands.lift();
  await run(400);
  await hands.trace(toGuest);
  expect(await acts(mouth)).toBe('HEAD_EST');
  await run(8000);
  // One of the four slices has been eaten, and two guests are on the scene.
  expect(await look(app)).toMatchObject({ slices: { length: 3 }, guests: { length: 2 } });
});
