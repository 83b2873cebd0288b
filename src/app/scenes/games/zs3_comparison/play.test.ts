import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import { FLOORS } from './measures';
import { relationOf, SIGNS, type Stage } from './stages';

winnable('zs3_comparison', { moves: 3, says: [/^number_/, /^greater_less_/], unheard: ['Weight_Fall_Down'] });

const WORDS = /^(number|greater)/;
const stackOf = (app: App, lift: number) => placeOf(app, `transporterLineContainer_${lift}`);
const firstStage = ({ page }: App) => page.evaluate(() => Reflect.get(window.game.sceneManager.active!, 'stages')[0] as Stage);
const balance = ({ page }: App) =>
  page.evaluate(() => {
    const libra = window.game.sceneManager.active!.content.get<Spine>('libra')!;
    const textOf = (node: any): string => node.text ?? node.children.map(textOf).join('');
    const lower = ['right', 'neither', 'left'][Math.sign(Math.round(libra.getBone('beam').rotation)) + 1];
    return {
      pose: libra.getAnimationName(0),
      lower,
      board: [...'LMR'].map((side) => textOf(libra.getSlot(`${side}_TABLO_NUMHOLDER`))).join(' '),
    };
  });

test('a stack let go elsewhere only falls; a wrong one tilts the balance, is read out, and comes back', async () => {
  const app = await openGame('zs3_comparison');
  await nextMove(app);
  const { count, stacks, startBus } = await firstStage(app);
  const lift = stacks.findIndex((stack) => relationOf(stack, count) !== startBus);
  const [weights, home, pan] = [stacks[lift]!, await stackOf(app, lift), await placeOf(app, 'platformWeights')];
  const relation = relationOf(weights, count);

  await forget(app);
  await app.hands.drag(home, { x: pan.x, y: pan.y + 205 });
  await app.run(3000);
  expect(await heard(app, /^(number|greater|Weight)/)).toEqual([`number_${weights}`, 'Weight_Fall_Down']);

  await app.hands.drag(home, { x: pan.x, y: pan.y + 195 });
  await forget(app);
  await app.run(4800);
  expect(await heard(app, WORDS)).toEqual([`number_${weights}`, `greater_less_${SIGNS[relation]}`, `number_${count}`]);
  expect(await balance(app)).toEqual({
    pose: `Vesi_0${relation}`,
    lower: ['right', 'neither', 'left'][relation],
    board: `${weights} ${SIGNS[relation]} ${count}`,
  });
  await app.run(5000);
  expect(await balance(app)).toEqual({ pose: `Vesi_0${relation}`, lower: 'right', board: `0  ${count}` });
  expect(await stackOf(app, lift)).toEqual(home);
});

test('the empty pan hangs at the top whenever a stack is asked for', async () => {
  const app = await openGame('zs3_comparison');
  const heights = [];
  for (let stage = 0; stage < 3; stage++) {
    const move = await nextMove(app);
    heights.push(Math.round((await placeOf(app, 'platformWeights')).y));
    await make(app, move);
  }
  expect(heights).toEqual([FLOORS[2], FLOORS[2], FLOORS[2]]);
});

test('Korean says only how they compare', async () => {
  const app = await openGame('zs3_comparison', { language: 'ko' });
  await make(app, await nextMove(app));
  await forget(app);
  await app.run(5000);
  expect(await heard(app, WORDS)).toEqual([`greater_less_${SIGNS[(await firstStage(app)).startBus]}`]);
});
