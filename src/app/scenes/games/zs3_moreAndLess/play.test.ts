import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';

winnable('zs3_moreAndLess', { moves: [3, 27], says: ['number_1', 'number_5'], cries: ['HEAD_NEDOVOLEN'] });

const WORDS = /^(number_|less$|more$|equal$)/;

const factory = ({ page }: App) =>
  page.evaluate(() => {
    const { turns, boards, work, content } = window.game.sceneManager.active as any;
    const at = (thing: any) => ({ ...thing.getGlobalPosition() }) as { x: number; y: number };
    const swimmers = content.get('persWaterHolder').children.flatMap((float: any) => float.seat.children);
    return {
      turns: turns.map(({ given, wanted }: any) => ({ given, wanted })) as { given: number; wanted: number }[],
      reads: ['box', 'sign', 'conveyor'].map((name) => boards[name].children[1].text).join(' '),
      sign: at(boards.sign),
      swimmers: swimmers.length as number,
      strangers: swimmers.filter((pers: any) => pers.getType() !== turns[0].kind).map(at) as { x: number; y: number }[],
      pictured: content.get('order').children.length as number,
      leaving: work.box.surplus.children.map(at) as { x: number; y: number }[],
    };
  });

test('the box is counted aloud, refuses another kind, and its number follows each change', async () => {
  const app = await openGame('zs3_moreAndLess');
  const { hands, run } = app;
  const { path } = await nextMove(app);
  const { turns, strangers, sign } = await factory(app);
  const [less, more] = [turns[0]!, turns[1]!];
  const counted = Array.from({ length: less.given }, (_, i) => i + 1);
  expect(await heard(app, WORDS)).toEqual([...[less.wanted, ...counted].map((number) => `number_${number}`), 'less']);

  await forget(app);
  const stranger = strangers.find(({ x }) => x > 200 && x < 1700)!;
  await hands.drag({ x: stranger.x, y: stranger.y - 50 }, path.at(-1)!);
  await run(3000);
  await hands.tap(sign);
  expect(await factory(app)).toMatchObject({ reads: `${less.given} < ${less.wanted}`, swimmers: 10, pictured: less.wanted });
  expect(await heard(app, /^(number_|less)|NEDOVOLEN/)).toEqual([expect.stringMatching('NEDOVOLEN'), 'less']);

  await makeMoves(app, less.wanted - less.given - 1);
  // The child watches the hand to the end before it does the same.
  const last = await nextMove(app);
  await run(3000);
  await forget(app);
  await make(app, last);
  await run(900);
  expect((await factory(app)).reads).toBe(`${less.wanted} = ${less.wanted}`);

  const move = await nextMove(app);
  const words = await heard(app, WORDS);
  expect([...words.slice(0, 2), words.at(-1)]).toEqual([`number_${less.wanted}`, 'equal', 'more']);
  await make(app, { path: move.path.slice(0, 2) });
  await run(1000);
  const { leaving, ...shown } = await factory(app);
  expect(shown).toMatchObject({ reads: `${more.given} > ${more.wanted}`, pictured: more.wanted, swimmers: 0 });
  expect(leaving).toHaveLength(more.given - more.wanted);
  const [shownWay] = move.path;
  expect(leaving.some(({ x, y }) => Math.abs(x - shownWay!.x) < 70 && y > shownWay!.y && y - shownWay!.y < 160)).toBe(true);
  await forget(app);
  await make(app, move);
  await run(700);
  const after = await factory(app);
  expect([after.leaving.length, after.swimmers]).toEqual([more.given - more.wanted - 1, 1]);
  expect(await heard(app, /^(number_|splash)/)).toEqual(['splash', `number_${more.given - 1}`]);
});
