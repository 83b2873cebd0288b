import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { leaveGame, openGame } from '#test/openApp';
import { PLAIN_GAME } from '#test/plainGame';
import { fanfaresConfig } from './fanfaresConfig.ts';

/** No kind comes twice in a row; with these chances each has its turn. */
const TURNS = [
  { kind: 'balloon', chance: 0 },
  { kind: 'bubble', chance: 0 },
  { kind: 'flapper', chance: 0.3 },
  { kind: 'firework', chance: 0.6 },
  { kind: 'firecracker', chance: 0.9 },
];
const TOUCHES = 4;

test('each celebration flies by, and its share of burst items is kept', async () => {
  const app = await openGame(PLAIN_GAME);
  const { page, hands, run } = app;
  for (const { kind, chance } of TURNS) {
    const { maxCount, atlasKey, delay, time } = fanfaresConfig.params[kind]!;
    await page.evaluate(start, chance);
    await run(4500);
    expect(await page.evaluate(nextItem)).toMatchObject({ skeleton: atlasKey });
    for (let touch = 0; touch < TOUCHES; touch++) await hands.tap((await page.evaluate(nextItem)).at);

    const { told, ms, share } = await page.evaluate(end);
    expect(told).toEqual(['fanfares.finish', 'callback']);
    expect(ms).toBeGreaterThan(time.min + 1000);
    expect(ms).toBeLessThan(delay.max + time.max + 1200);
    expect(share).toBe(TOUCHES / maxCount);
  }
  await leaveGame(app);
});

declare global {
  /** What the celebration has told, and when it began. */
  var party: { began: number; told: string[] };
}

/** In the page. The first chance that the celebration takes decides on its kind. */
function start(chance: number): void {
  const { random } = Math;
  Math.random = () => {
    Math.random = random;
    return chance;
  };
  const { broadcast, stage } = window.game;
  const told: string[] = [];
  globalThis.party = { began: testClock.now, told };
  broadcast.once('fanfares.finish', () => told.push('fanfares.finish'));
  broadcast.publish('fanfares.show', { parent: stage.fanfares, sceneName: '', cb: () => told.push('callback') });
}

/** In the page: an item that nobody has burst yet, away from the buttons. */
function nextItem(): { skeleton: string; at: { x: number; y: number } } {
  const items = window.game.stage.getChildByLabel('fanfaresParentContainer', true)!.children.slice(1);
  for (const item of items) {
    const skeleton = (item as Container).children[0] as Spine;
    const { x, y } = skeleton.getGlobalPosition();
    if (skeleton.getAnimationName(0) === 'idle' && x > 0 && x < 1920 && y > 200 && y < 1080)
      return { skeleton: skeleton.spine.spineData.name!, at: { x, y } };
  }
  throw new Error('There is nothing to burst.');
}

/** In the page. */
async function end(): Promise<{ told: string[]; ms: number; share: number }> {
  const { began, told } = party;
  await testClock.run(20_000, () => told.includes('callback'));
  const ms = testClock.now - began;
  window.game.broadcast.publish('fanfares.deactivate');
  return { told, ms, share: window.game.memory.getNumber('fanfares.percent') };
}
