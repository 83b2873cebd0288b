import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Point } from '#engine/utils/busEvents';
import { type App, openApp } from '#test/openApp';

type Gesture = 'tap' | 'follow' | 'drag' | 'steer' | 'swipe' | 'draw' | 'arrow';

const FROM = { x: 500, y: 300 };
const TO = { x: 1300, y: 700 };
const HALF_WAY = { x: 900, y: 500 };
/** A point above all plates of the map, where a touch opens no game. */
const SKY = { x: 600, y: 8 };

/**
 * For each gesture, its events with their times in milliseconds, and the first and last point of the hand's path. The next "ready" follows five
 * seconds after the end of the gesture.
 */
const GESTURES: { gesture: Gesture; events: Record<string, number>; way: [Point, Point]; ghost?: boolean }[] = [
  { gesture: 'tap', events: { tapStarted: 0, tapCompleted: 1833, ready: 6833 }, way: [FROM, FROM] },
  { gesture: 'follow', events: { tapStarted: 0, tapCompleted: 1833, ready: 6833 }, way: [FROM, TO] },
  { gesture: 'drag', events: { dragStarted: 0, dragCompleted: 2533, ready: 8133 }, way: [FROM, TO], ghost: true },
  { gesture: 'steer', events: { dragStarted: 0, dragCompleted: 3533, ready: 9133 }, way: [FROM, TO], ghost: true },
  { gesture: 'swipe', events: { swipeStarted: 0, swipeCompleted: 2000, ready: 7000 }, way: [FROM, TO], ghost: true },
  { gesture: 'draw', events: { drawStarted: 0, drawCompleted: 2233, ready: 7833 }, way: [HALF_WAY, TO] },
  { gesture: 'arrow', events: {}, way: [FROM, FROM] },
];

test('the hand shows one gesture for each hint request', async () => {
  const app = await openHand();
  for (const { gesture, events, way, ghost = false } of GESTURES) {
    await ask(app);
    await answer(app, gesture);
    await app.run(9500);
    const seen = await app.page.evaluate(() => hand);
    const soon = Object.entries(events).map(([event, ms]) => [event, expect.toSatisfy((at) => Math.abs(at - ms) < 100)]);
    expect(seen.events, gesture).toEqual(soon);
    expect([seen.way[0], seen.way.at(-1)], gesture).toEqual(
      way.map(({ x, y }) => ({ x: expect.closeTo(x, -1), y: expect.closeTo(y, -1) })),
    );
    expect(seen.ghost, gesture).toBeCloseTo(ghost ? 0.65 : 0);
  }
});

test.for(['lift', 'cancel'] as const)(
  'a touch hides the hand, and there is no new hint request until five seconds after the touch ends: %s',
  async (ending) => {
    const app = await openHand();
    const heard = async (ms: number) => {
      await app.run(ms);
      return app.page.evaluate(() => hand.events.splice(0).map(([event]) => event));
    };
    await ask(app);
    await answer(app, 'tap');
    expect(await heard(500)).toEqual(['tapStarted']);
    await app.hands.press(SKY);
    expect(await heard(8000)).toEqual([]);
    await app.hands[ending]();
    expect(await heard(4900)).toEqual([]);
    expect(await heard(200)).toEqual(['ready']);
  },
);

test('with hints switched off, there is one hint request and nothing is shown', async () => {
  const app = await openHand({ 'helperHand.enabled': 'false' });
  await ask(app);
  await answer(app, 'tap');
  await app.run(9000);
  expect(await app.page.evaluate(() => hand)).toMatchObject({ events: [], way: [] });
});

declare global {
  /**
   * What the test records about the hand: the time of the last hint request, the events since then with their times in milliseconds, the path of the
   * fingertip, and the highest opacity of the dragged copy near its goal (`ghost`).
   */
  var hand: { since: number; events: [event: string, ms: number][]; way: Point[]; ghost: number };
}

/** Opens the map, where only the test answers hint requests. */
async function openHand(prefs?: Record<string, string>): Promise<App> {
  const app = await openApp({ prefs });
  await app.run(1000);
  await app.page.evaluate((to) => {
    const { broadcast, stage } = window.game;
    const gestures = ['tap', 'drag', 'swipe', 'draw'].flatMap((name) => [`${name}Started`, `${name}Completed`]);
    for (const event of ['ready', ...gestures])
      broadcast.subscribe(`helperHand.${event}` as 'helperHand.ready', () => hand.events.push([event, testClock.now - hand.since]));
    broadcast.subscribe('helperHand.position', ({ x, y }) => {
      hand.way.push({ x, y });
      const ghost = stage.hand.children[1]!.children[0]!.children[0] as Sprite | undefined;
      if (Math.hypot(x - to.x, y - to.y) < 40) hand.ghost = Math.max(hand.ghost, ghost?.alpha ?? 0);
    });
  }, TO);
  return app;
}

/** Waits until the hand asks what to show. */
async function ask({ page }: App): Promise<void> {
  const events = await page.evaluate(async () => {
    globalThis.hand = { since: testClock.now, events: [], way: [], ghost: 0 };
    window.game.broadcast.publish('helperHand.activate', { delay: 300, publishPosition: true });
    await testClock.run(400);
    const { events } = hand;
    globalThis.hand = { since: testClock.now, events: [], way: [], ghost: 0 };
    return events.map(([event]) => event);
  });
  expect(events).toEqual(['ready']);
}

const answer = ({ page }: App, gesture: Gesture): Promise<void> => page.evaluate(show, { gesture, from: FROM, to: TO });

/** Runs in the page. Requests this gesture. The object that is dragged or swiped is a button of the map. */
function show({ gesture, from, to }: { gesture: Gesture; from: Point; to: Point }): void {
  const { broadcast, stage, time } = window.game;
  const target = stage.getChildByLabel('game0Button', true)!;
  const between = (share: number) => ({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
  const answers: Record<Gesture, () => void> = {
    tap: () => broadcast.publish('helperHand.tap', from),
    follow() {
      const thing = { ...from };
      broadcast.publish('helperHand.follow', thing);
      time.once('update', () => Object.assign(thing, to));
    },
    drag: () => broadcast.publish('helperHand.drag', from, to, 1000, target),
    steer: () => broadcast.publish('helperHand.steer', from, to, 2000, target),
    swipe: () => broadcast.publish('helperHand.swipe', from, to, 1500, target),
    draw: () => broadcast.publish('helperHand.draw', { getTotalLength: () => 400, currentProgress: 0.5, getPointAt: between }, 1000),
    arrow: () => broadcast.publish('helperHand.arrow', from),
  };
  answers[gesture]();
}
