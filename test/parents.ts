/** Operates the built app's dialogs for parents. */
import type { Text } from 'pixi.js';
import { expect } from 'vitest';
import { type FakePhone, installFakePhone } from './fakePhone.ts';
import type { App, AppOptions } from './openApp.ts';

export const onPhone = (phone: FakePhone): AppOptions => ({ prepare: (context) => context.addInitScript(installFakePhone, phone) });

export const askedOfPhone = ({ page }: App): Promise<string[]> => page.evaluate(() => phoneCalls.splice(0));

/** Returns the position of the visible node with this label, or undefined if there is none. */
const shownAt = ({ page }: App, name: string) =>
  page.evaluate((name) => {
    const { stage } = window.game;
    const isSeen = (node: typeof stage.parent): boolean => !node || (node.visible && isSeen(node.parent));
    const at = stage.getChildrenByLabel(name, true).find(isSeen)?.getGlobalPosition();
    return at && { x: at.x, y: at.y };
  }, name);

export const isShown = async (app: App, name: string): Promise<boolean> => !!(await shownAt(app, name));

/** Waits until a dialog has appeared and has stopped moving. This takes real time, because the code of the dialog is loaded first. */
export async function appears(app: App, name: string): Promise<void> {
  const looked = () => app.run(20).then(() => isShown(app, name));
  await expect.poll(looked, { timeout: 60_000, message: `"${name}" appears` }).toBe(true);
  await app.run(350);
}

/** Taps the node with this label. The touch is a few units to the right of the node's origin and below it, because the origin may be a corner. */
export async function tap(app: App, name: string, inwards = 8): Promise<void> {
  await appears(app, name);
  const { x, y } = (await shownAt(app, name))!;
  await app.hands.tap({ x: x + inwards, y: y + inwards });
}

export const textOf = ({ page }: App, name: string): Promise<string> =>
  page.evaluate((name) => (window.game.stage.getChildByLabel(name, true) as Text).text, name);

/** Answers the question of the parental gate, and returns the index of the tapped answer. */
export async function answerGate(app: App, rightly = true): Promise<number> {
  await appears(app, 'parentalGateContainer');
  const [a, b] = (await textOf(app, 'parentalQuestionText')).match(/\d+/g)!.map(Number);
  const answers = await Promise.all([0, 1, 2].map((i) => textOf(app, `parentalAnswer${i}Text`)));
  const place = answers.findIndex((answer) => (Number(answer) === a! + b!) === rightly);
  await tap(app, `parentalAnswer${place}Button`);
  return place;
}

export const stored = ({ page }: App, ...keys: string[]): Promise<(string | null)[]> =>
  page.evaluate((keys) => keys.map((key) => localStorage.getItem(key)), keys);

/** Returns the analytics events with a matching name since the last call. */
export const reported = ({ log }: App, name: RegExp): string[] => log.splice(0).filter((line) => name.test(line));
