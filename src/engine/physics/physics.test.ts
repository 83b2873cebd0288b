/*
 * Runs the physics world together with the display objects bound to it, and checks that both sides
 * agree. Each test gets a new world, which must exist before a `Crate` is made, because the
 * constructor adds a body to `Game.physics`. Setting a position moves the body, while `update`
 * writes the body's place and angle back to the object. `root` keeps its children between tests,
 * but their bodies do not enter the next world.
 */
import { Container } from 'pixi.js';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Game } from '../game/index.ts';
import { PhysicsContainer } from './physicsContainer.ts';
import { withBody } from './withBody.ts';
import { Physics } from './world.ts';

class Crate extends withBody(Container) {
  constructor(parent: Container, options = {}) {
    super();
    parent.addChild(this);
    Game.physics.addBody(
      this,
      Physics.make((given) => Physics.Bodies.rectangle(0, 0, 100, 40, given), options),
    );
  }
}

const root = new Container();
/**
 * Bounds are axis-aligned, so this is the size of a crate only while it is not turned.
 */
const sizeOf = ({ body }: Crate) => {
  const { min, max } = body!.bounds;
  return [Math.round(max.x - min.x), Math.round(max.y - min.y)];
};

beforeEach(() => {
  Object.assign(Game, { physics: new Physics(), sceneManager: { active: { root } } });
  Game.physics.create();
});
afterEach(() => Game.physics.clear());

test('a display object follows its falling body, even if its parent is not at the origin', () => {
  const crate = new Crate(root.addChild(new Container({ x: 30, y: 200 })));
  crate.position.set(50, 10);
  expect(crate.body!.position).toMatchObject({ x: 80, y: 210 });
  Physics.setAngularVelocity(crate.body!, 0.1);
  for (let i = 0; i < 30; i++) Game.physics.update(16);
  expect(crate.x).toBeCloseTo(50);
  expect(crate.y).toBeGreaterThan(50);
  expect(crate.y + 200).toBeCloseTo(crate.body!.position.y);
  expect(crate.rotation).toBeGreaterThan(1);
  expect(crate.rotation).toBeCloseTo(crate.body!.angle);
});

// A step lasts at most 1000 / 60 + 1, about 17.67 ms, so 33 ms needs two steps of 16.5 ms, and 100
// ms needs six. A frame of 100 ms is still simulated in full, whereas 250 ms is cut to one step of
// 16 ms.
test.each([
  { frame: 17, steps: 1, ms: 17 },
  { frame: 33, steps: 2, ms: 33 },
  { frame: 100, steps: 6, ms: 100 },
  { frame: 250, steps: 1, ms: 16 },
])('a frame of $frame ms advances the world by $ms ms, in equal steps ($steps)', ({ frame, steps, ms }) => {
  const lengths: number[] = [];
  Game.physics.on('step', (length) => lengths.push(length));
  Game.physics.update(frame);
  expect(lengths).toEqual(Array(steps).fill(ms / steps));
  expect(Game.physics.engine!.timing.timestamp).toBeCloseTo(ms);
});

/** Throws, brakes and pushes bodies for half a second, and returns where they are then. A fourth one falls on to a thin floor. */
function move(fps: number): number[][] {
  Game.physics.create();
  const at = (y: number, options?: object) => Object.assign(new Crate(root, options), { y });
  const [thrown, braked, pushed, dropped] = [at(0), at(1000, { frictionAir: 0.05 }), at(2000), at(2700)];
  const floor = at(3000, { isStatic: true });
  for (const crate of [thrown, braked]) Physics.setVelocity(crate.body!, { x: 10, y: -10 });
  Physics.setVelocity(dropped.body!, { x: 0, y: 40 });
  // Matter clears forces after each engine update, so the push is renewed before every step. Set
  // once per frame, it would depend on the frame rate.
  Game.physics.on('step', () => (pushed.body!.force.x = pushed.body!.mass / 1000));
  for (let frame = 0; frame < fps / 2; frame++) Game.physics.update(1000 / fps);
  // Listeners belong to the `Physics` object and outlive `create`, so this one would still run
  // during the next call.
  Game.physics.removeAllListeners();
  expect(dropped.y).toBeLessThan(floor.y);
  return [thrown, braked, pushed].map(({ x, y }) => [x, y]);
}

test.each([20, 24, 30, 120])('at %i frames per second, bodies end where they do at 60, and none falls through a floor', (fps) => {
  // A precision of -1 allows a difference of less than 5 pixels.
  expect(move(fps)).toEqual(move(60).map((place) => place.map((value) => expect.closeTo(value, -1))));
});

test('a body is scaled with its display object, even after a scale of 0', () => {
  const crate = new Crate(root.addChild(new Container({ scale: 2 })));
  crate.scale.set(0.5);
  expect(sizeOf(crate)).toEqual([50, 20]);
  crate.scale.set(0.25, 0.5);
  expect(sizeOf(crate)).toEqual([25, 20]);
  // The body shrinks to a scale of 0.01 instead of 0, so going back to 1 can enlarge it by 1 /
  // 0.01 = 100.
  crate.scale.set(0);
  crate.scale = 1;
  expect(sizeOf(crate)).toEqual([100, 40]);
  crate.scale.x = 3;
  expect(sizeOf(crate)).toEqual([100, 40]);
});

test('a body that was created static falls once it is no longer static', () => {
  const crate = new Crate(root, { isStatic: true, friction: undefined });
  Game.physics.update(100);
  expect(crate.y).toBe(0);
  Game.physics.setStatic(crate, false);
  Game.physics.update(100);
  expect(crate.y).toBeGreaterThan(0);
});

test('a concave outline stays concave', () => {
  const bowl = [
    { x: 0, y: 0 },
    { x: 20, y: 0 },
    { x: 20, y: 80 },
    { x: 80, y: 80 },
    { x: 80, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 100 },
    { x: 0, y: 100 },
  ];
  // Two walls of 20 by 80 and a base of 100 by 20 give 5200, whereas the convex hull would have
  // 10000. A precision of -2 allows an error below 50.
  expect(Game.physics.polygon({ x: 0, y: 0 }, bowl).area).toBeCloseTo(20 * 80 * 2 + 100 * 20, -2);
});

test('destroying an object removes its body, and also works without a world', () => {
  const [first, second] = [new Crate(root), new Crate(root)];
  first.destroy();
  expect(Game.physics.engine!.world.bodies).toEqual([second.body]);
  Game.physics.update(16);
  Game.physics.clear();
  second.destroy();
  expect(() => new Crate(root)).toThrow("Physics engine doesn't exists");
});

test('a sleeping body falls when the body below it is removed', () => {
  Game.physics.create(false, { enableSleeping: true });
  const floor = new Crate(root, { isStatic: true });
  const crate = new Crate(root);
  // Half of each height is 20, so the crate starts 1 pixel above the floor and can settle and fall
  // asleep.
  crate.position.set(0, -41);
  for (let i = 0; i < 200; i++) Game.physics.update(16);
  expect(crate.body!.isSleeping).toBe(true);
  const { y } = crate;
  floor.destroy();
  for (let i = 0; i < 30; i++) Game.physics.update(16);
  expect(crate.y).toBeGreaterThan(y + 50);
});

test('a container moves the bodies inside it, and removes them when it is destroyed', () => {
  const cart = new PhysicsContainer();
  root.addChild(cart);
  const load = new Crate(cart.addChild(new Container({ x: 20 })));
  // The crate is a grandchild, which `addChild` on the cart does not collect, so without this call
  // the cart would move without its body.
  cart.syncChildrenBodies();
  cart.x = 300;
  expect(load.body!.position.x).toBe(320);
  cart.scale.set(2);
  cart.angle = 90;
  expect(load.getGlobalPosition()).toMatchObject({ x: 320, y: load.body!.position.y });
  cart.destroy();
  expect([load.destroyed, Game.physics.engine!.world.bodies]).toEqual([true, []]);
});

test('outlines can be read from SVG paths and mirrored about their centre', () => {
  const triangle = [
    { x: 0, y: 0 },
    { x: 4, y: 0 },
    { x: 0, y: 4 },
  ];
  expect(Game.physics.pathToVerts('M 0 0 L 10,0 l10 1.5e1', { x: 2, y: 1 })).toEqual([
    [
      { x: 0, y: 0 },
      { x: 20, y: 0 },
      { x: 20, y: 15 },
    ],
  ]);
  // The centroid is at x = 4 / 3, rounded to 1, so each x becomes 2 - x: 0 gives 2, and 4 gives
  // -2.
  expect(Physics.mirrorVertices(triangle)).toEqual([
    { x: 2, y: 0 },
    { x: -2, y: 0 },
    { x: 2, y: 4 },
  ]);
});
