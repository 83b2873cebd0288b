/*
 * Checks that touches at the same moment cannot fill one free place twice or make the guest eat
 * two things at once. Pointer events are emitted directly on the objects, and small fakes stand in
 * for what surrounds `Sharing` and `Course`. What matters is where `settle` is called: two touches
 * without it in between arrive before any promise has continued.
 */
import { Container, Rectangle } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import type { Friend } from '#components/friend/friend';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { openScene, pass } from '#test/characters';
import type { Board } from './board.ts';
import { Course } from './courses.ts';
import type { Dish } from './dish.ts';
import type { Food } from './food.ts';
import type { PersPeace } from './persPeace.ts';
import { Sharing } from './sharing.ts';

/**
 * `setImmediate` fires after the pending promise callbacks have run, so this lets them finish
 * without waiting for a fixed time.
 */
const settle = () => new Promise((done) => setImmediate(done));

const touch = (on: Container, type: 'down' | 'move', at: Point, pointerId: number) =>
  on.emit(`pointer${type}`, { pointerId, currentTarget: on, global: at } as never);

/** Returns a fake dish at the point `middle`. Its recipe needs `count` pieces, and is on a card 500 px above the dish. */
function dishAt(middle: Point, count: number) {
  const taken: string[] = [];
  const card = { x: middle.x, y: middle.y - 500 };
  const dish = { middle, take: async ({ label }: Container) => void taken.push(label) };
  const board = {
    wants: () => count > 0,
    covers: ({ x, y }: Point) => Math.hypot(x - card.x, y - card.y) < 200,
    completePeace() {
      // The old value is compared before it is lowered. With a count of 1, the first call passes
      // and leaves 0, and a second one throws.
      if (count-- === 0) throw new Error('There is no place left.');
    },
  };
  return { taken, card, target: { dish: dish as unknown as Dish, board: board as unknown as Board } };
}

test('a dish takes what is brought to it or to its card, and only one of two fingers can fill the last free place', async () => {
  const { scope, root } = openScene();
  const [left, right] = [dishAt({ x: 200, y: 700 }, 1), dishAt({ x: 1700, y: 700 }, 2)];
  const onRefuse = vi.fn();
  const sharing = new Sharing(scope, { targets: [left.target, right.target], size: 1, onRefuse });
  const pieces = ['a', 'b', 'c'].map((label, i) => root.addChild(new Container({ label, x: 900 + 100 * i, y: 700 })) as PersPeace);
  const shared = vi.fn();
  void sharing.share({} as Food, pieces).then(shared);

  for (const [id, piece] of pieces.entries()) touch(piece, 'down', piece.position, id);
  // Both fingers bring their pieces to the left dish before it has taken either of them.
  touch(pieces[0]!, 'move', left.card, 0);
  touch(pieces[1]!, 'move', left.target.dish.middle, 1);
  await settle();
  // The second piece is refused once, because the first has already filled the place. It stays
  // with its finger, which then takes it to the right dish.
  expect([left.taken, onRefuse.mock.calls.length]).toEqual([['a'], 1]);

  touch(pieces[1]!, 'move', right.card, 1);
  touch(pieces[2]!, 'move', right.target.dish.middle, 2);
  await settle();
  expect(right.taken).toEqual(['b', 'c']);
  expect(shared).toHaveBeenCalled();
});

test('when two courses are touched together, the guest eats one of them, and the other one afterwards', async () => {
  const { scope } = openScene();
  Object.assign(Game, { config: { scene: { width: 1920, height: 1080 } } });
  // Both courses need the same table object, since `isBusy` on it tells one that the guest is
  // eating the other.
  const table = { scope, guest: {} as Friend, isBusy: false };
  const bites: number[] = [];
  class Snack extends Course {
    protected async bite(): Promise<void> {
      // `courses` is declared further down, but is read only when a bite happens.
      bites.push(courses.indexOf(this));
      await scope.wait(1000);
    }
  }
  const courses: Snack[] = [-1, 1].map((x) => new Snack(table, { x, y: 0, scale: 1 }, new Rectangle()));
  for (const course of courses) void course.serve();
  pass(1000);
  await settle();
  for (const course of courses) course.emit('pointerdown', {} as never);
  await settle();
  expect(bites).toEqual([0]);
  // The bite takes 1000 ms, so the guest is free again after this.
  pass(1100);
  await settle();
  // The earlier touch on this course was dropped and not queued, so it has to be touched again.
  courses[1]!.emit('pointerdown', {} as never);
  await settle();
  expect(bites).toEqual([0, 1]);
});
