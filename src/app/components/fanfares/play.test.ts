import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import type { Point } from '#engine/utils/busEvents';
import { leaveGame, openGame } from '#test/openApp';
import { PLAIN_GAME } from '#test/plainGame';
import { fanfaresConfig } from './fanfaresConfig.ts';

/**
 * Kinds of items in the order in which the test shows them. `chance` is the random number with which the app chooses this kind. The app never chooses
 * the same kind twice in a row, so the number for a kind depends on the previous kind.
 */
const TURNS = [
  { kind: 'balloon', chance: 0 },
  { kind: 'bubble', chance: 0 },
  { kind: 'flapper', chance: 0.3 },
  { kind: 'firework', chance: 0.6 },
  { kind: 'firecracker', chance: 0.9 },
];
const TOUCHES = 4;
const MIDDLE = { x: 960, y: 540 };

test('each kind of celebration ends, a touch bursts the item in front, and the fraction of burst items is stored', async () => {
  const app = await openGame(PLAIN_GAME);
  const { page, hands, run } = app;
  // Waits for the code of the items, which is loaded after the game.
  await run(3000);
  await page.evaluate(nameLikeItem);
  for (const { kind, chance } of TURNS) {
    const { maxCount, atlasKey, delay, time } = fanfaresConfig.params[kind]!;
    await page.evaluate(start, chance);
    await run(4500);
    expect(await page.evaluate(countInSight)).toBeGreaterThan(10);
    for (let touch = 0; touch < TOUCHES; touch++) {
      expect(await page.evaluate(bringTwo, MIDDLE)).toBe(atlasKey);
      await hands.tap(MIDDLE);
      expect(await page.evaluate(() => party.two.map((item) => item.getAnimationName(0)))).toEqual(['idle', 'burning']);
    }

    const { told, ms, share, vanished } = await page.evaluate(end);
    expect(told).toEqual(['fanfares.finish', 'callback']);
    expect(vanished, 'places where items disappeared while they were visible').toEqual([]);
    expect(ms).toBeGreaterThan(time.min + 1000);
    expect(ms).toBeLessThan(delay.max + time.max + 1200);
    expect(share).toBe(TOUCHES / maxCount);
  }
  await leaveGame(app);
});

declare global {
  /**
   * What the test records about the current celebration: its start time, the event and the callback that report its end (`told`), two of its items
   * (the second one is in front), and the positions of items that disappeared while they were visible and had not burst (`vanished`).
   */
  var party: { began: number; told: string[]; two: Spine[]; vanished: Point[] };
}

/** Runs in the page. Starts a celebration. `chance` replaces the first random number, which selects the kind of items. */
function start(chance: number): void {
  const { random } = Math;
  Math.random = () => {
    Math.random = random;
    return chance;
  };
  const { broadcast, stage, renderer } = window.game;
  const told: string[] = [];
  globalThis.party = { began: testClock.now, told, two: [], vanished: [] };
  const watch = (container: Container) =>
    container.on('childRemoved', (child) => {
      const item = child as Spine;
      // Ignores particles, items that have burst, and items that the test has moved.
      if (item.getAnimationName?.(0) !== 'idle' || item.x || item.y) return;
      const { x, y } = container;
      const { left, right, top, bottom } = item.getBounds();
      if (x + right > 0 && x + left < renderer.width && y + bottom > 0 && y + top < renderer.height) party.vanished.push({ x, y });
    });
  stage.fanfares.once('childAdded', (layer) => layer.on('childAdded', watch));
  broadcast.once('fanfares.finish', () => told.push('fanfares.finish'));
  broadcast.publish('fanfares.show', { parent: stage.fanfares, sceneName: '', cb: () => told.push('callback') });
}

/** Runs in the page. Gives the game a skeleton that has the name of the balloons. */
function nameLikeItem(): void {
  const { cache, sceneManager } = window.game;
  sceneManager.active!.cache.addSpine('balloons', cache.getSpine('bubbles')!);
}

/** Runs in the page. Counts the items that can be seen on the screen. */
function countInSight(): number {
  const { stage, renderer } = window.game;
  const items = stage.getChildByLabel('fanfaresParentContainer', true)!.children.slice(1);
  return items.filter((item) => {
    const { left, right, top, bottom } = item.getBounds();
    return right > 0 && left < renderer.width && bottom > 0 && top < renderer.height;
  }).length;
}

/** Runs in the page. Moves two items that have not burst to this point, one in front of the other. Returns the name of their skeleton. */
function bringTwo(at: Point): string | null {
  const items = window.game.stage.getChildByLabel('fanfaresParentContainer', true)!.children.slice(1);
  const whole = items.map((item) => item.children[0] as Spine).filter((item) => item.getAnimationName(0) === 'idle');
  party.two = [whole[0]!, whole.at(-1)!];
  for (const item of party.two) item.position.copyFrom(item.parent!.toLocal(at));
  return party.two[1]!.spine.spineData.name;
}

/** Runs in the page. Waits for the end of the celebration. Returns what was recorded, and the fraction of items that were burst (`share`). */
async function end(): Promise<{ told: string[]; ms: number; share: number; vanished: Point[] }> {
  const { began, told, vanished } = party;
  await testClock.run(20_000, () => told.includes('callback'));
  const ms = testClock.now - began;
  window.game.broadcast.publish('fanfares.deactivate');
  return { told, ms, vanished, share: window.game.memory.getNumber('fanfares.percent') };
}
