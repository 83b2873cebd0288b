/*
 * Checks a character from the outside: what it says, where its eyes, figure and physics body are,
 * and what remains of it when its scene ends. The tests open a scene, create a character, and then
 * move things on by hand: `pass` lets time go by, `skeleton.update` advances one skeleton, and
 * `ear.finish` ends the word being spoken. Tests of speech wait for `settled` before they look at
 * `ear.heard`, because words start asynchronously. The language is global state, so `open` sets it
 * again for each character.
 */
import { Sprite, Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { DB, DraftBuilder } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Physics } from '#engine/physics/world';
import { Ticker } from '#engine/ticker';
import { keepBaked } from '#engine/utils/bakedTextures';
import { figure, openScene, pass } from '#test/characters';
import { makeSkeleton } from '#test/skeleton';
import { PersTypes as crumbix } from './crumbixPersConfig.ts';
import { Pers, type PersOptions } from './pers.ts';
import { PersAnimation, PersTypes } from './zs2PersConfig.ts';

const { AppleGreen: apple } = PersTypes;
/**
 * A timer runs after the promise callbacks that are already queued, so a word that waits for them
 * has started when this resolves.
 */
const settled = () => new Promise((done) => setTimeout(done));

/**
 * Puts a green apple into a new scene. A test may still change the language afterwards, because
 * the sound keys are built when the character speaks, not when it is created.
 */
function open(options?: PersOptions) {
  const scene = openScene(apple.path.spine.key);
  Localization.lang = 'en-us';
  return { ...scene, pers: new Pers(apple, 0, scene.root, options) };
}

// The size key contains the character's own name, apple_green, but the name key contains the word
// it shares with the yellow apple. In French, size 2 makes `isSizeFirst` true and the size leads,
// while size 1 leaves the usual order with the noun first.
test.each([
  { lang: 'en-us', size: 2, line: ['pers_apple_green_size_2_it', 'pers_name_apple'] },
  { lang: 'de', size: 2, line: ['pers_apple_green_size_2_he', 'pers_name_apple'] },
  { lang: 'it', size: 2, line: ['pers_name_apple', 'pers_apple_green_size_2_she'] },
  { lang: 'fr', size: 2, line: ['pers_apple_green_size_2_she', 'pers_name_apple'] },
  { lang: 'fr', size: 1, line: ['pers_name_apple', 'pers_apple_green_size_1_she'] },
] as const)('the size ($size) and the name are spoken in the word order of $lang', async ({ lang, size, line }) => {
  const { pers, ear } = open();
  Localization.lang = lang;
  pers.saySizeName(size);
  await settled();
  expect(ear.heard).toEqual([line[0]]);
  ear.finish();
  await settled();
  expect(ear.heard).toEqual(line);
});

test('a missing recording does not delay the next word, and new words replace those being spoken', async () => {
  const { pers, ear } = open();
  ear.unheard = ['pers_apple_green_size_0_it'];
  pers.saySizeName(0);
  await settled();
  expect(ear.heard).toEqual(['pers_name_apple']);
  // Both calls come before a word has ended. The second one therefore also drops the name that
  // would have followed the size.
  pers.saySizeName(1);
  pers.sayColorName();
  await settled();
  ear.finish();
  await settled();
  expect(ear.heard.slice(1)).toEqual(['pers_apple_green_size_1_it', 'colors_7_pers_apple_green_it', 'pers_name_apple']);
});

test('a character that speaks interrupts the one that spoke before', async () => {
  const { pers, ear, root } = open();
  const words = vi.spyOn(ear, 'stop');
  pers.saySizeName(2);
  // The copy differs only in its spoken name, so it can use the skeleton that the scene already
  // has.
  new Pers({ ...apple, path: { ...apple.path, audio: { ...apple.path.audio, name: 'pear' } } }, 0, root).sayName();
  await settled();
  expect(ear.heard).toEqual(['pers_apple_green_size_2_it', 'pers_name_pear']);
  expect(words).toHaveBeenLastCalledWith('pers_apple_green_size_2_it', 1);
});

test('a character ends with its scene, with all its listeners, tweens, tickers and words', async () => {
  // An empty `drag` object is enough to set up dragging, so its listeners are counted below as
  // well.
  const { pers, ear, scope } = open({ lookAtCursor: true, autoUpdate: false, input: { click: true, drag: {} } });
  Game.broadcast.publish('input.hold', { x: 300, y: 0 }, 0);
  pers.sayColorName();
  const dirt = keepBaked(new Texture());
  pers.getAnimation().getSlot('GOLOVA_child').addChild(new Sprite(dirt));
  // The scene ends during the first of two words. The later `finish` must not start the name.
  scope.end();
  pers.destroy();
  ear.finish();
  await settled();
  // Longer than the default 1000 ms after which the pupils return, so a timer left behind would
  // have fired by now.
  pass(2000);
  expect(ear.heard).toEqual(['colors_7_pers_apple_green_it']);
  expect([pers.destroyed, dirt.destroyed, Game.broadcast.getCount(), Game.tween.count, Ticker.count]).toEqual([true, true, 0, 0, 0]);
});

test('the pupils turn towards the finger, stay within the eyes, and return', () => {
  const { pers } = open({ lookAtCursor: true, eyesResetTime: 500 });
  const pupil = pers.getAnimation().getBone('PUPIL_L');
  const look = (x: number, y: number) => {
    Game.broadcast.publish('input.hold', { x, y }, 0);
    pass(200);
    return [pupil.x, pupil.y];
  };
  // The left eye is at (-20, -60) on the stage. A finger 1000 units to its right moves the pupil
  // by 5 only, and one 1000 units below gives -5, since y points up in the skeleton.
  expect(look(980, -60)).toEqual([5, expect.closeTo(0)]);
  expect(look(-20, 940)).toEqual([expect.closeTo(0), -5]);
  expect(look(-20, -60)).toEqual([0, 0]);
  look(0, 0);
  // `look` has already used 200 of the 500 ms before the return, which leaves about 400 of these
  // 700 ms for the movement back.
  pass(700);
  expect([pupil.x, pupil.y]).toEqual([0, 0]);
});

test('an animation plays its sound once, and the callback of a replaced animation is called when the next one completes', () => {
  const { pers, ear } = open();
  const skeleton = pers.getAnimation();
  const ended: string[] = [];
  pers.playAnimation(PersAnimation.Excited, false, () => ended.push('excited'));
  skeleton.update(0.5);
  pers.playAnimation(PersAnimation.Blink, true, () => ended.push('blinks'));
  skeleton.update(0.4);
  // The sound key joins "midle", the register of a medium-sized character, and the sound
  // "pers_radost".
  expect([ear.heard, ended, skeleton.isPlaying()]).toEqual([['midlepers_radost'], [], true]);
  skeleton.update(0.2);
  expect([ended, skeleton.isPlaying()]).toEqual([['excited', 'blinks'], false]);
});

test('the physics body is in the same place as the figure, also after it has been replaced', () => {
  const { root } = openScene(apple.path.spine.key);
  Game.physics = new Physics();
  // Without gravity, a body that is not static stays in place too. `enablePhysics` below creates
  // such a body, because `isStatic` is false by default.
  Game.physics.create(false, { gravity: { x: 0, y: 0 } });
  const pers = new Pers(apple, 0, root, {}, { isStatic: true });
  pers.scale.set(0.5);
  pers.position.set(200, 300);
  const top = Math.min(...apple.collider!.vertices.map(({ y }) => y));
  const middle = -50;
  // The first round checks the body from the constructor, which was made before the character was
  // scaled and moved. The second checks its replacement. One body in the world means that the old
  // one was removed.
  for (let i = 0; i < 2; i++) {
    Game.physics.update(16);
    expect(pers.position).toMatchObject({ x: 200, y: 300 });
    // The pivot is at the figure's centre, 50 units above its origin, so the outline's top is
    // measured from there and halved by the scale.
    expect(pers.body!.bounds.min.y).toBeCloseTo(300 + (top - middle) / 2, 0);
    expect(Game.physics.engine!.world.bodies).toHaveLength(1);
    pers.enablePhysics();
  }
});

test('a draft creates a character from its record and places its pivot on its position', () => {
  const { root } = openScene(apple.path.spine.key);
  const node = { type: DB.PERS, name: 'apple', persType: apple, index: 3, pivot: 'EYES_PIVOT', pos: [40, 50], resize: { h: 50 } } as const;
  const { content } = DraftBuilder.build<{ apple: Pers }>({ children: [node] }, root);
  const { x, y } = content.apple.getAnimation().getSlot('L').getGlobalPosition();
  // A height of 50 halves the figure. The slot is 20 units left of the pivot, so it lands at 40 -
  // 10 = 30, level with the pivot.
  expect([content.apple.getIndex(), x, y]).toEqual([3, expect.closeTo(40 - 20 * 0.5), 50]);
});

test('children do not affect the size to which a draft resizes a character', () => {
  const { root } = openScene(apple.path.spine.key);
  const banner = { type: DB.RECT, rect: { x: -200, y: 0, w: 400, h: 10 }, beginFill: { color: 0 } } as const;
  const node = { type: DB.PERS, name: 'apple', persType: apple, resize: { w: 50 }, children: [banner] } as const;
  const { content } = DraftBuilder.build<{ apple: Pers }>({ children: [node] }, root);
  // The figure alone is 100 wide, hence 50 / 100 = 0.5. Had the banner's 400 counted, the scale
  // would be 0.125.
  expect([content.apple.scale.x, content.apple.width]).toEqual([expect.closeTo(0.5), expect.closeTo(200)]);
});

test('enableDrag, disableDrag and resetDrag work for a character without drag options', () => {
  const { pers } = open();
  pers.enableDrag();
  expect(pers.dragEnabled).toBe(true);
  pers.startPointerAnimation();
  pers.disableDrag();
  expect(pers.dragEnabled).toBe(false);
  // Resetting allows dragging again even right after `disableDrag`, and it stops the pointer
  // animation although there is no drag to end.
  pers.resetDrag();
  expect([pers.dragEnabled, pers.getAnimation().isPlaying()]).toEqual([true, false]);
});

test('hiding the face of a Crumbix character also hides its left eye and its cheeks', () => {
  const face = ['ORBIT_L', 'CHEEK_R'];
  // `changeFaceVisibility` skips slots that a skeleton lacks, so the two slots are added here to
  // give it something to hide.
  const slots = [...figure.slots, ...face.map((name) => ({ name, bone: 'body' }))];
  openScene();
  Game.sceneManager.active!.cache.addSpine(crumbix.Lemon.path.spine.key, makeSkeleton({ ...figure, slots }));
  const pers = new Pers(crumbix.Lemon);
  pers.changeFaceVisibility(false);
  expect([...face, 'GOLOVA_child'].map((name) => pers.getAnimation().getSlot(name).renderable)).toEqual([false, false, true]);
});
