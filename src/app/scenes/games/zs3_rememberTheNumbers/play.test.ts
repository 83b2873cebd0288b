/*
 * Plays the telephone game in a real page and checks what the child would see and hear. A general
 * run plays the game through its moves, and a second test taps chosen keys in a fixed order. That
 * test reads the digits and the called character from the running game, and compares the sounds
 * since the last `forget`, so each `forget` has to come before the taps it measures.
 */
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import { type App, openGame, placeOf } from '#test/openApp';
import { makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type RememberTheNumbers from './entry.ts';

winnable('zs3_rememberTheNumbers', {
  moves: 18,
  says: [/^number_/, /^pers_name_/, /^TelBtn/, /^Dialog/],
  unheard: [/^TelBtn/, /^Dialog/, 'lough', 'song_1'],
  refuses: ['tel_btn_error'],
  sign: { on: 'taskRow', tells: 'number', wants: /^key_/ },
});

/**
 * Leaves out names, ringing and conversations, so that the exact lists below hold nothing but the
 * sounds of keys.
 */
const KEY_SOUNDS = /^(number|TelBtn|tel_btn|lough|song)/;
const tapOn = async (app: App, name: string) => app.hands.tap(await placeOf(app, name));

/**
 * The inner function runs in the browser: it cannot use variables of this file, and its result has
 * to be plain data.
 */
const screen = ({ page }: App) =>
  page.evaluate(() => {
    const { stage, cache, sceneManager } = window.game;
    // A sprite does not carry its number, so the digit is found by comparing its texture with the
    // cached ones.
    const digitOf = ({ texture }: any) => [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].find((digit) => cache.getTexture(`${digit}`) === texture)!;
    const row = (name: string) => stage.getChildByLabel(name, true)!.children.map(digitOf);
    // The brackets reach private members, which TypeScript refuses with a dot.
    const { panel } = (sceneManager.active as RememberTheNumbers)['phone'];
    return {
      task: row('taskRow'),
      input: row('inputRow'),
      canCall: panel.callButton.visible,
      called: (panel['avatar'].children[1] as Pers | undefined)?.getIndex(),
    };
  });

test('the last one tapped is called; every key is spoken, a wrong one changes nothing, and smiles and notes come between', async () => {
  const app = await openGame('zs3_rememberTheNumbers');
  await nextMove(app);
  for (const contact of [1, 4]) await tapOn(app, `contact_${contact}`);
  await nextMove(app);
  const { task, called } = await screen(app);
  const [first, second, third] = task;
  expect([called, new Set(task).size]).toEqual([4, 3]);

  await forget(app);
  // The third digit is a wrong second key, which is certain because the three digits differ. The
  // tap on `second` directly after the notes key is expected to leave neither a sound nor a digit.
  for (const key of [first, third, 'NOTES', second]) await tapOn(app, `key_${key}`);
  await app.run(2000);
  expect(await heard(app, KEY_SOUNDS)).toEqual([`number_${first}`, `TelBtn${first}`, `number_${third}`, 'tel_btn_error', 'song_1']);
  expect(await screen(app)).toMatchObject({ input: [first], canCall: false });

  await makeMoves(app, 2);
  await forget(app);
  for (const key of [first, 'SMILE']) await tapOn(app, `key_${key}`);
  expect(await screen(app)).toMatchObject({ input: task, canCall: false });
  await app.run(2000);
  expect(await heard(app, KEY_SOUNDS)).toEqual(['lough']);

  await tapOn(app, 'callButton');
  await forget(app);
  await app.run(9000);
  // Joined into one string, the sounds also prove their order: three rings, then a single
  // conversation.
  expect((await heard(app, /^(start_call|Dialog)/)).join(' ')).toMatch(/^(start_call ){3}Dialog\d$/);
  expect(await published(app, 'helperHand.ready')).toEqual([]);
});
