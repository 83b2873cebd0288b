/*
 * Tests dressing, tapping and shooting with the real catalogue and the shared inventory. The setup
 * gives each test a new scene, fresh preferences and the original item states, because the
 * inventory writes to the last two. Creating a mascot makes the inventory read the preferences
 * again, so tests of the wardrobe start with that. Tests of shooting then move time on with `run`.
 */
import { type Container, Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { advanceSkeletons } from '#engine/animations/skeletonView';
import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';
import { Prefs } from '#engine/prefs/prefs';
import { openScene, pass } from '#test/characters';
import { memoryStore } from '#test/memoryStore';
import { skeletonOf } from '#test/props';
import { Catalogue } from '#workshop/making/catalogue';
import art from '../art.ts';
import { bullets, guns } from '../pictures/toys.ts';
import { allItems, ItemState } from './catalogue.ts';
import { dressedMascotConfig } from './config.ts';
import { Inventory } from './inventory.ts';
import { Mascot } from './mascot.ts';
import { MascotFanfaresConfig } from './mascotFanfaresConfig.ts';

const skeletons = {
  mascot: skeletonOf(art.skeletons['img/crumbix/mascot/mascot']!),
  mascot_pistol_001: skeletonOf(guns.mascot_pistol_001!),
  bullet_bubble_004_fanfare: skeletonOf(bullets.bullet_bubble_004!),
};
/**
 * Copied while the module loads, before a test can change a state. Entry i belongs to item i of
 * `allItems()`.
 */
const fresh = allItems().map(({ state }) => state);
let stage: ReturnType<typeof openScene>;

beforeEach(() => {
  stage = openScene();
  Object.assign(Game, { prefs: new Prefs(memoryStore()), config: { scene: { width: 1920, height: 1080 } } });
  for (const [key, skeleton] of Object.entries(skeletons)) Game.cache.addSpine(key, skeleton);
  for (const [i, item] of allItems().entries()) {
    // Catalogue items are shared objects that `changeItemState` modifies, so a hat picked in one
    // test would still be picked in the next.
    item.state = fresh[i]!;
    Game.cache.addTexture(item.name, Texture.EMPTY);
  }
  Mascot.preload(dressedMascotConfig, new Loader(Game.cache));
});

function create(options?: { interactive: boolean }): Mascot {
  const mascot = new Mascot();
  mascot.create(stage.root, options);
  mascot.position.set(300, 1000);
  return mascot;
}

/**
 * Moves time on in steps of 20 ms, which is 0.02 s for the skeletons: `run(800)` makes 40 steps,
 * and `run(0)` makes none.
 */
function run(ms: number): void {
  for (let t = 0; t < ms; t += 20) {
    pass(20);
    advanceSkeletons(stage.root, 0.02);
  }
}

const shows = (mascot: Mascot, slot: string) => mascot.anim.getSlot(slot).children[0]!.visible;
/**
 * The mascot joins the stage first, so the children after it are the bullets, oldest first.
 */
const flying = (): Container[] => stage.root.children.slice(1);

test('a hat replaces the hair and the previous hat, and is also worn by the next mascot', () => {
  const mascot = create();
  expect(mascot.getGun()).toMatchObject({ containers: [{ children: [{ itemData: { name: 'mascot_pistol_001' } }] }] });
  // The name belongs to another type, so the lookup among hats finds nothing, and `putOn` returns
  // before it hides the hair.
  expect(mascot.putOnHat('mascot_glasses_001')).toBeNull();
  expect([mascot.getItem('hat'), shows(mascot, 'Hair_M')]).toEqual([null, true]);

  mascot.putOnHat('mascot_hat_001');
  // `previousItemData` is the catalogue object itself, so it already has the state that `takeOff`
  // set.
  expect(mascot.putOnHat('mascot_hat_002')!.previousItemData).toMatchObject({ name: 'mascot_hat_001', state: ItemState.Available });
  expect([mascot.getHat()[0]!.children.length, shows(mascot, 'Hair_M')]).toEqual([1, false]);
  expect(create().getItem('hat')!.name).toBe('mascot_hat_002');

  expect(mascot.removeHat()).toMatchObject([{ destroyed: false, parent: null }]);
  expect([Inventory.getPickedItem('hat'), shows(mascot, 'Hair_M')]).toEqual([undefined, true]);
  expect(() => mascot.getItem('gun' as never)).toThrow('Invalid slot type gun');
});

test('footwear is put on all four feet', () => {
  const mascot = create();
  expect(mascot.putOnFootwear('mascot_footwear_000')!.currentContainers).toHaveLength(4);
  expect(shows(mascot, 'Sock_R_02')).toBe(false);
});

test('unknown animations are reported, and taps are not reported after `stop`', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const mascot = create({ interactive: true });
  mascot.playQueue(['MASCOT_ZOV', 'FLY']);
  expect([mascot.anim.isPlaying(), errors.mock.calls]).toEqual([false, [['Mascot has no animation: FLY']]]);
  const clicked = vi.fn();
  mascot.on('click', clicked);
  mascot.anim.emit('pointertap', {} as never);
  mascot.stop();
  mascot.anim.emit('pointertap', {} as never);
  expect(clicked).toHaveBeenCalledOnce();
});

// The numbers are the time before the mascot is destroyed (0 means not at all), the children left
// beside the mascot, and the calls of `done`. Options replace the default as a whole, so `{
// interactive: true }` leaves `canShoot` unset.
test.each([
  ['a series has ten bullets', undefined, 0, 10, 1],
  ['a mascot that cannot shoot does nothing', { interactive: true }, 0, 0, 0],
  ['a destroyed mascot does not shoot', undefined, 1200, 0, 0],
])('%s', (_name, options, endsAfter, count, calls) => {
  const mascot = create(options);
  const done = vi.fn();
  mascot.selectBullet('bullet_bubble_004');
  mascot.seriesShoot(MascotFanfaresConfig.params.bubble, done);
  run(endsAfter);
  if (endsAfter) mascot.destroy();
  run(6000);
  expect(stage.root.children.filter((child) => child !== mascot)).toHaveLength(count);
  expect(done).toHaveBeenCalledTimes(calls);
});

test('if two bullets are under a finger, the newer one bursts first', () => {
  const mascot = create();
  mascot.selectBullet('bullet_bubble_004');
  mascot.seriesShoot(MascotFanfaresConfig.params.bubble);
  run(800);
  // With both bullets at one point, only their order can decide which one bursts.
  for (const bullet of flying()) bullet.position.set(900, 400);
  const burning = () => flying().map((bullet) => (bullet.children[0] as Mascot['anim']).getAnimationName(0) === 'burning_play');
  // This click is 101 below the bullets' position and misses. The next one is 50 below it and
  // hits.
  Game.broadcast.publish('input.clickStart', { x: 900, y: 501 }, 0);
  expect(burning()).toEqual([false, false]);
  Game.broadcast.publish('input.clickStart', { x: 900, y: 450 }, 0);
  expect(burning()).toEqual([false, true]);
  Game.broadcast.publish('input.hold', { x: 900, y: 450 }, 0);
  expect(burning()).toEqual([true, true]);
});

test('all files for wardrobe and shooting can be made', async () => {
  // Takes each path from `static/` up to its closing quote, wherever it is nested in the configs.
  const files = JSON.stringify([dressedMascotConfig, MascotFanfaresConfig]).match(/static\/[^"]+/g)!;
  expect((await Catalogue.read()).missing(new Set(files))).toEqual([]);
}, 60_000);
