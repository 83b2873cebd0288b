/*
 * Drives a real canvas with touch and mouse events, sent mainly through the browser's devtools
 * protocol, and checks what reaches the objects on the stage and the event bus. The tests share
 * one renderer, one stage and the list `seen`; objects and bus both write to that list, so it also
 * proves their order. Input from the protocol arrives later, so a test waits for its last expected
 * line or state before it compares the rest. Missing events, such as a second tap, can only be
 * checked after such a wait.
 */
import { Container, type FederatedPointerEvent, Graphics } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { measureScreen, viewportFor } from '../platform/screen.ts';
import type { Time } from '../time.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { Game } from './index.ts';
import { Input } from './input.ts';
import { createRenderer, Renderer } from './renderer.ts';

const stage = new Container();
/** Events that the event bus and the touched objects have emitted, in order. */
let seen: string[] = [];

beforeAll(async () => {
  // The surface is 1080 units high, so 540 pixels show it at half size. `touch` relies on this
  // factor.
  await page.viewport(960, 540);
  await cdp().send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 5 });
  window.ontouchstart = null; // as in a page that was opened on a touch screen
  const canvas = document.body.appendChild(document.createElement('canvas'));
  // The renderer sets `left` to the middle of the window, and this transform moves the canvas back
  // by half its width. Without it, touches would land beside the toys.
  canvas.style.cssText = 'position: absolute; transform: translateX(-50%)';
  const viewport = viewportFor(await measureScreen());
  Game.time = { frameTime: 16 } as Time;
  Game.broadcast = new Broadcast();
  Game.renderer = new Renderer(viewport, await createRenderer(canvas, viewport));
  // The constructor of `Renderer` hides the canvas, and the browser sends no touches to a hidden
  // element.
  Game.renderer.enable();
  new Input().subscribe();
  for (const event of ['input.click', 'input.clickStart', 'input.hold', 'input.clickCancel'] as const)
    Game.broadcast.subscribe(event, ({ x, y }, id) => seen.push(`${event} ${id} ${x},${y}`));
});

beforeEach(async () => {
  // One test makes the window higher, and the stage outlives the tests, so both are put back here.
  await page.viewport(960, 540);
  for (const child of stage.removeChildren()) child.destroy();
  seen = [];
});

/** Adds a square, 200 units wide, that the finger can drag like the things in the games. */
function toy(name: string, x: number): Container {
  // The square is drawn around its own origin. A toy at x = 200 therefore covers 100 to 300 in
  // both directions.
  const box = new Graphics({ label: name }).rect(-100, -100, 200, 200).fill(0xff0000);
  // -1 means that no finger holds the toy, since the ids used here start at 0.
  let held = -1;
  box.eventMode = 'static';
  box.position.set(x, 200);
  box.on('pointerdown', ({ pointerId }) => (held = pointerId));
  // Moves of all fingers reach all toys, even from far away, so the id decides who follows. The
  // global position can be copied only while the toy's parent is not shifted or scaled.
  box.on('pointermove', ({ pointerId, global }) => pointerId === held && box.position.copyFrom(global));
  const release = ({ pointerId }: FederatedPointerEvent) => pointerId === held && (held = -1);
  // Both events are needed: the second one comes when the finger is lifted elsewhere or the touch
  // is cancelled.
  box.on('pointerup', release).on('pointerupoutside', release);
  for (const event of ['pointerdown', 'pointerup', 'pointerupoutside', 'tap', 'click'] as const)
    box.on(event, ({ pointerId }) => seen.push(`${name} ${event} ${pointerId}`));
  return stage.addChild(box);
}

type Finger = [id: number, x: number, y: number];

/** Sends real touch events. Positions are in stage coordinates, and the stage is shown at half its size. */
async function touch(type: 'Start' | 'Move' | 'End' | 'Cancel', ...fingers: Finger[]): Promise<void> {
  // Brings the size of the canvas and the positions of the objects up to date, because the search
  // for the touched object uses them.
  Game.renderer.render(stage);
  // The list must name the fingers that stay down, too. An empty list, with "End" or "Cancel",
  // lifts all of them.
  const touchPoints = fingers.map(([id, x, y]) => ({ id, x: x / 2, y: y / 2 }));
  await cdp().send('Input.dispatchTouchEvent', { type: `touch${type}`, touchPoints });
}

/** Waits until the browser has sent the mouse events that it adds to a tap. */
const mouseEventsOfTap = () => new Promise((done) => setTimeout(done, 400));

test('a tap is reported once, with the same id to the object and to the bus', async () => {
  toy('ball', 200);
  await touch('Start', [0, 200, 200]);
  expect(Game.renderer.hasPointer(0)).toBe(true);
  await touch('End');
  await vi.waitFor(() => expect(seen).toContain('ball tap 0'));
  // Without this pause, a second click made from the browser's extra mouse events would come too
  // late to be noticed.
  await mouseEventsOfTap();
  expect(seen).toEqual(['ball pointerdown 0', 'input.clickStart 0 200,200', 'ball pointerup 0', 'ball tap 0', 'input.click 0 200,200']);
  expect(Game.renderer.hasPointer(0)).toBe(false);
});

test('a tap outside the surface is reported once, too', async () => {
  // The scale stays at min(960 / 1920, 640 / 1080) = 0.5, so the canvas is still 540 pixels high.
  // The touch at 1180 / 2 = 590 is below it.
  await page.viewport(960, 640);
  await touch('Start', [0, 200, 1180]); // the stage is at the top of the page, and ends 100 pixels above its lower edge
  await touch('End');
  await vi.waitFor(() => expect(seen).toContain('input.click 0 200,1180'));
  await mouseEventsOfTap();
  expect(seen).toHaveLength(1);
});

test('two fingers drag two things at once, however fast they are', async () => {
  const [ball, car] = [toy('ball', 200), toy('car', 800)];
  await touch('Start', [0, 200, 200]);
  await touch('Start', [0, 200, 200], [1, 800, 200]);
  // Both fingers leave their squares in a single step. A search for the object under the finger
  // would find nothing there, so this works only because moves go to all listeners.
  await touch('Move', [0, 600, 900], [1, 1700, 500]);
  await vi.waitFor(() => expect(seen).toContain('input.hold 1 1700,500'));
  expect([ball.x, ball.y, car.x, car.y]).toEqual([600, 900, 1700, 500]);
  await touch('End');
});

test('an object that is held gets its release event in another layer and away from the finger', async () => {
  const ball = toy('ball', 200);
  await touch('Start', [0, 200, 200]);
  // The path from the stage to the ball is now different from the one stored at the press. The
  // release must still find the ball, because its chain of parents ends at the stage.
  stage.addChild(new Container()).addChild(ball);
  // Now the ball stays at 200 while the finger goes to 900, so the finger is lifted outside it.
  ball.removeAllListeners('pointermove');
  await touch('Move', [0, 900, 900]);
  await touch('End');
  await vi.waitFor(() => expect(seen).toContain('ball pointerupoutside 0'));
});

test.each(['static', 'none'] as const)('a wagon is not tapped by a finger that has put a passenger (%s) into it', async (eventMode) => {
  const ball = toy('ball', 200);
  const wagon = stage.addChild(new Container({ eventMode: 'static', children: [toy('box', 800)] }));
  wagon.on('tap', () => seen.push('wagon tap'));
  await touch('Start', [0, 200, 200]);
  await touch('Move', [0, 800, 200]);
  await vi.waitFor(() => expect(ball.x).toBe(800));
  // With "static", the ball is hit at the release and its tap would bubble up to the wagon. With
  // "none", the box behind it is hit, and the wagon is the nearest parent of both. Either way the
  // wagon was not pressed, so it must hear nothing.
  wagon.addChild(ball).eventMode = eventMode;
  await touch('End');
  await vi.waitFor(() => expect(seen).toContain('input.click 0 800,200'));
  expect(seen).not.toContain('wagon tap');
});

test('a touch that the system cancels is a release, not a tap', async () => {
  toy('ball', 200);
  await touch('Start', [0, 200, 200]);
  await touch('Cancel');
  await vi.waitFor(() => expect(seen).toContain('input.clickCancel 0 200,200'));
  expect(seen).toContain('ball pointerupoutside 0');
  // The space in the pattern matters: it lets `input.clickStart` and `input.clickCancel` pass, and
  // finds only `input.click`.
  expect(seen.join()).not.toMatch(/tap|input.click /);
  expect(Game.renderer.hasPointer(0)).toBe(false);
});

/** Returns how many of these objects are still in memory. */
async function heldOf(toys: WeakRef<Container>[]): Promise<number> {
  Game.renderer.render(stage);
  // A weak reference is emptied only by a garbage collection, so one is forced before counting.
  await cdp().send('HeapProfiler.collectGarbage');
  return toys.filter((toy) => toy.deref()).length;
}

test('a lifted or cancelled finger keeps none of the touched objects in memory', async () => {
  const touched: WeakRef<Container>[] = [];
  for (let id = 10; id < 20; id++) {
    const ball = toy('ball', 200);
    // This listener makes the move take the slow way, which also stores the objects under the
    // finger. That data has to be deleted as well.
    ball.on('pointerover', () => {});
    touched.push(new WeakRef(ball));
    await touch('Start', [id, 200, 200]);
    await touch('Move', [id, 210, 200]);
    // Odd ids are lifted and even ones cancelled, five of each, because the two take different
    // ways through `Pointers`.
    await touch(id % 2 ? 'End' : 'Cancel');
    await vi.waitFor(() => expect(Game.renderer.hasPointer(id)).toBe(false));
    ball.destroy();
  }
  // A few objects may remain, because the renderer keeps its last events for the next touch.
  await vi.waitFor(async () => expect(await heldOf(touched)).toBeLessThan(5));
});

test('a finger whose end was not reported is released when the next one comes down', async () => {
  const ball = toy('ball', 200);
  const lost = new Touch({ identifier: 7, target: Game.renderer.canvas, clientX: 100, clientY: 100 });
  Game.renderer.render(stage);
  // Events dispatched by a script are handled before this call returns, so the next line need not
  // wait.
  Game.renderer.canvas.dispatchEvent(new TouchEvent('touchstart', { touches: [lost], changedTouches: [lost] }));
  expect(seen).toContain('ball pointerdown 7');
  // The touch list of this event names only finger 8, which shows that finger 7 is gone.
  await touch('Start', [8, 800, 200]);
  await vi.waitFor(() => expect(Game.renderer.hasPointer(8)).toBe(true));
  expect(seen).toContain('ball pointerupoutside 7');
  expect([Game.renderer.hasPointer(7), ball.x]).toEqual([false, 200]);
  await touch('End');
});

test('an object that looks different under a finger gets an event when the finger enters or leaves it', async () => {
  const ball = toy('ball', 200);
  for (const event of ['pointerover', 'pointerout'] as const) ball.on(event, ({ pointerId }) => seen.push(`ball ${event} ${pointerId}`));
  await touch('Start', [5, 200, 200]);
  // The second finger presses nothing, so its moves take the quick way. They must not add any
  // lines for the ball.
  await touch('Start', [5, 200, 200], [6, 800, 200]);
  ball.removeAllListeners('pointermove');
  // The ball covers 100 to 300: 210 enters it, 800 leaves it and 220 enters it again. Lifting the
  // finger then gives the last `pointerout`.
  for (const x of [210, 800, 220]) await touch('Move', [5, x, 200], [6, 800, 200]);
  await touch('End');
  await vi.waitFor(() => expect(seen).toContain('input.click 5 220,200'));
  // The space after "out" keeps `pointerupoutside` from matching.
  const looks = seen.filter((line) => /over|out /.test(line));
  expect(looks).toEqual(['ball pointerover 5', 'ball pointerout 5', 'ball pointerover 5', 'ball pointerout 5']);
});

test('the mouse has id 0 everywhere and stays after its release', async () => {
  toy('ball', 200);
  Game.renderer.render(stage);
  // Positions are in pixels of the page here, so 100 stands for 200 on the stage.
  const mouse = (type: string, x: number, buttons: number) =>
    cdp().send('Input.dispatchMouseEvent', { type, x, y: 100, button: 'left', buttons, clickCount: 1 } as never);
  await mouse('mouseMoved', 90, 0);
  await mouse('mousePressed', 100, 1);
  await mouse('mouseReleased', 100, 0);
  await vi.waitFor(() => expect(seen).toContain('input.click 0 200,200'));
  expect(seen.join()).not.toContain('input.hold');
  expect(seen).toContain('ball click 0');
  expect(Game.renderer.hasPointer(0)).toBe(true);
});

test('if a handler fails, the others still get the event', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('broken toy');
  };
  // One failing toy is added before the ball and one after it, so a failure is tested on either
  // side of the handler that must still run.
  toy('below', 500).on('pointermove', fail);
  const ball = toy('ball', 200);
  toy('above', 500).on('pointermove', fail);
  await touch('Start', [0, 200, 200]);
  await touch('Move', [0, 900, 900]);
  await vi.waitFor(() => expect(ball.x).toBe(900));
  expect(log.mock.calls.map(([line]) => line).sort()).toEqual([
    'A handler of "pointermove" on "above" failed:',
    'A handler of "pointermove" on "below" failed:',
  ]);
  await touch('End');
  log.mockRestore();
});
