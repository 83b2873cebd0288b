/*
 * Checks how characters are chosen from a table, which sound files are queued for them, and how a
 * crowd of them plays and cheers. The first tests call `PersHelper` directly and compare names,
 * shapes or file paths. The crowd tests use two bananas in a scene and let time pass between their
 * checks. The scene and the crowd are renewed before each test, so no animation or sound carries
 * over.
 */
import { beforeEach, expect, test } from 'vitest';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { openScene, pass } from '#test/characters';
import { PersColor, PersSize, type PersType } from './baseConfig.ts';
import { Crowd } from './crowd.ts';
import { PersTypes as crumbix } from './crumbixPersConfig.ts';
import { Pers } from './pers.ts';
import { type PersFilter, PersHelper } from './persHelper.ts';
import { PersAnimation, PersTypes } from './zs2PersConfig.ts';

/**
 * The expected names rely on the order of the table: without the green apple, the first character
 * is the yellow one.
 */
const rows: PersType[] = Object.values(PersTypes);
const { AppleGreen, AppleYellow, Banana, GrapesBlue, GrapesPink, Melon } = PersTypes;

// Color and size must both match. Types are compared by name, so the Crumbix melon selects the
// melon of this table, while a lemon, which is not in it, selects nothing. A short result is
// filled up to `count` with repeats, except with `unique` or when there is nothing to repeat.
test.each<{ filter: PersFilter; names: string[] }>([
  { filter: { only: { color: [PersColor.YELLOW], size: [PersSize.LONG] } }, names: ['banana', 'corn_yellow'] },
  { filter: { only: { color: [], type: [crumbix.Melon, crumbix.Lemon] } }, names: ['melon'] },
  { filter: { except: { type: [AppleGreen] }, count: 1 }, names: ['apple_yellow'] },
  { filter: { only: { type: [Banana] }, count: 3 }, names: ['banana', 'banana', 'banana'] },
  { filter: { only: { type: [Banana] }, count: 3, unique: true }, names: ['banana'] },
  { filter: { only: { type: [crumbix.Lemon] }, count: 3 }, names: [] },
])('chooses $names', ({ filter, names }) => {
  expect(PersHelper.get(rows, filter).map(({ name }) => name)).toEqual(names);
});

test('without criteria, the list itself is returned', () => {
  // `toBe` demands the very same array, not a copy, so whoever changes the result changes the
  // table's list.
  expect(PersHelper.get(rows)).toBe(rows);
  expect(PersHelper.get(rows, { except: { color: [] } })).toBe(rows);
});

test('with uniqueShape, no two of the chosen characters have the same shape', () => {
  const some = [AppleGreen, AppleYellow, GrapesBlue, GrapesPink, Melon];
  // The order is random, so one round could succeed by luck. Duplicates of a shape must go before
  // the list is cut to three, otherwise both grapes could take a place.
  for (let i = 0; i < 50; i++) {
    const shapes = PersHelper.get(some, { only: { uniqueShape: true }, shuffle: true, count: 3 }).map(({ shape }) => shape);
    expect(shapes.sort()).toEqual(['apple_yellow', 'grapes', 'melon']);
  }
});

test('the queued sounds match the pitch, the gender and the language of the character', () => {
  openScene();
  Localization.lang = 'de';
  const files: Record<string, string> = {};
  // Offers just the two methods that `preload` calls, and records each file under its key.
  const loader = { addSpine: (key: string) => (files[key] = 'skeleton'), addSound: (key: string, url: string) => (files[key] = url) };
  PersHelper.preload(Banana, loader as unknown as Loader);
  // The banana is long, which gives the "low" register. The cheer has no register, as the whole
  // crowd shares it. Size and color keys name the character, but their files depend only on
  // language, gender and word.
  expect(files).toEqual({
    zs2_banana: 'skeleton',
    pers_name_banana: 'static/audio/shared/pers_name/de/banana.mp3',
    lowpers_nedovolen: 'static/audio/zs2/perses/lowpers_nedovolen.mp3',
    lowpers_podpalcem: 'static/audio/zs2/perses/lowpers_podpalcem.mp3',
    lowpers_radost: 'static/audio/zs2/perses/lowpers_radost.mp3',
    lowpers_radostx3: 'static/audio/zs2/perses/lowpers_radostx3.mp3',
    lowpers_udivlenie: 'static/audio/zs2/perses/lowpers_udivlenie.mp3',
    lowpers_udivlenie_1: 'static/audio/zs2/perses/lowpers_udivlenie_1.mp3',
    pers_radostx3: 'static/audio/zs2/perses/pers_radostx3.mp3',
    pers_banana_size_0_she: 'static/audio/shared/pers_size/de/she_little.mp3',
    pers_banana_size_1_she: 'static/audio/shared/pers_size/de/she_middle.mp3',
    pers_banana_size_2_she: 'static/audio/shared/pers_size/de/she_big.mp3',
    colors_9_pers_banana_she: 'static/audio/shared/colors/de/she_yellow.mp3',
  });
});

let crowd: Crowd;
let scene: ReturnType<typeof openScene>;
const playing = () => crowd.perses.filter((pers) => pers.getAnimation().isPlaying()).length;

// A hook at the top level of a file also runs before the tests above it.
beforeEach(() => {
  scene = openScene(Banana.path.spine.key);
  crowd = new Crowd([0, 1].map((i) => new Pers(Banana, i, scene.root)));
});

test('a crowd plays idle animations until they are stopped or the scene ends', () => {
  crowd.startIdleAnimation(100, 50);
  crowd.startIdleAnimation(500, 300, [PersAnimation.Blink]);
  pass(700);
  expect(playing()).toBe(0);
  // The checks at 700 and 900 ms enclose 500 + 300 = 800, the times given in the second call.
  pass(200);
  expect(playing()).toBe(1);
  crowd.stopIdleAnimation();
  crowd.stopAnimations();
  crowd.startIdleAnimation(100);
  scene.scope.end();
  pass(1000);
  expect(playing()).toBe(0);
});

test('a cheer is repeated once, unless the scene has ended', () => {
  crowd.playHappyCrowd(PersAnimation.Excited, {});
  pass(200);
  // The echo comes after 100 ms, within the 200 that pass. `splice` empties the list, so the next
  // check counts from zero.
  expect(scene.ear.heard.splice(0)).toEqual(['pers_radostx3', 'pers_radostx3']);
  crowd.playHappyCrowd(PersAnimation.Excited, {});
  scene.scope.end();
  pass(200);
  expect(scene.ear.heard).toHaveLength(1);
});
