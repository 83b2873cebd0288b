/*
 * Sends one character through a tube in a running physics world, and checks that it halts during a
 * hint and comes back after leaving. The setup before each test replaces the physics, lays a floor
 * and opens the tube, which lets the character in at once. The tests then advance timers and
 * physics together with `run`.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { Physics } from '#engine/physics/world';
import { Ticker } from '#engine/ticker';
import { openScene } from '#test/characters';
import { Roller } from './roller.ts';
import type { Truck } from './truck.ts';
import { Tube } from './tube.ts';

const kind = PersTypes.AppleGreen;
const inlet = { x: -200, y: 500 };
let roller: Roller;
let tube: Tube;

/**
 * Rounds up to whole frames: 600 ms at 24 frames per second are 14.4 frames, so 15 are run.
 */
function run(ms: number, fps = 60): void {
  for (let frame = 0; frame < (ms * fps) / 1000; frame++) {
    Ticker.update(1000 / fps);
    Game.physics.update(1000 / fps);
  }
}

/** Opens a tube with one character. Of the tube's walls, there is only the floor. */
beforeEach(() => {
  const { root, scope } = openScene(kind.path.spine.key);
  // The tube subscribes to the steps of `Game.physics` in its constructor, so the new world must
  // be in place before the tube is made.
  Object.assign(Game, { config: { scene: { width: 1920, height: 1080 } }, physics: new Physics() });
  Game.physics.create();
  // The top of the floor is at y = 650, and it reaches from x = -1040 to 2960, beyond both the
  // inlet and the right end.
  const floor = Physics.make((given) => Physics.Bodies.rectangle(960, 700, 4000, 100, given), { isStatic: true });
  Physics.World.add(Game.physics.engine!.world, floor);
  const layers = { tube: root, hand: new Container(), fall: new Container() };
  // The test's skeleton is smaller than a real one, but its body is not.
  roller = new Roller({ kind } as Truck, layers, 40);
  tube = new Tube(scope, [roller], inlet);
  tube.open();
});

test.each([20, 24, 30, 60, 120])('at %i frames per second, a character rolls, stands still during the hint, and rolls on', (fps) => {
  const place = () => [roller.x, roller.y, roller.rotation];
  run(2000, fps);
  const [rolled] = place();
  expect(rolled).toBeGreaterThan(0);
  tube.pause(3600);
  run(600, fps);
  const still = place();
  // 600 + 2900 ms stay just below the 3600 ms of the pause, and the next 1000 ms go beyond it.
  run(2900, fps);
  expect(place()).toEqual(still.map((value) => expect.closeTo(value, 0)));
  run(1000, fps);
  expect(roller.x).toBeGreaterThan(still[0]! + 100);
});

test.each([
  ['left', -5000, 500],
  ['top', 0, -5000],
  ['bottom', 0, 5000],
  ['right', 2100, 500],
])('a character that has left the tube at the %s enters it again', (_side, x, y) => {
  run(100);
  roller.position.set(x, y);
  // Longer than the 3000 ms between two entries, so one entry falls into this time.
  run(3100);
  expect(roller.state).toBe('rolling');
  // A precision of -2 accepts a distance of less than 50 from the inlet, because the character has
  // already rolled a little.
  expect(roller.x).toBeCloseTo(inlet.x, -2);
});
