/*
 * Checks when a game gets the mascot, what the mascot reports, and how a baby wears and eats
 * things. `Loader.run` is replaced, so no files are fetched, and the skeletons are put into the
 * cache by hand before each test. Animations advance only through explicit updates, whose steps
 * are in seconds.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import art from '#components/mascot/art';
import { Mascot } from '#components/mascot/crumbix/mascot';
import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';
import { Prefs } from '#engine/prefs/prefs';
import { StaticRemotes } from '#engine/remotes/staticRemotes';
import { openScene } from '#test/characters';
import { memoryStore } from '#test/memoryStore';
import { skeletonOf } from '#test/props';
import { BABY, Baby, BabyAnimation, inviteMascot, preloadMascot } from './mascot.ts';

const skeleton = skeletonOf(art.skeletons['img/crumbix/mascot/mascot']!);
const load = vi.spyOn(Loader, 'run');
const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
const reports: unknown[] = [];
let stage: ReturnType<typeof openScene>;

beforeEach(() => {
  stage = openScene();
  Game.remotes = new StaticRemotes();
  Object.assign(Game, { prefs: new Prefs(memoryStore()), gamesRegistry: { isComplete: false } });
  for (const key of ['mascot', 'mascot_pistol_001']) Game.cache.addSpine(key, skeleton);
  Object.assign(Mascot, { settings: undefined });
  complain.mockClear();
  // The reset also removes the failing loader that the test of "matching" installs, which would
  // otherwise stay for the tests after it.
  load.mockReset().mockResolvedValue();
  reports.length = 0;
  Game.broadcast.subscribe('moscot.character.event', (event) => void reports.push(event));
});

const invite = (game: 'compare' | 'matching') => inviteMascot(Game.sceneManager.active!, game, stage.root);

// The last row has a string where a list belongs. `'compare'.includes('compare')` is true, so
// `inviteMascot` would let the mascot in if `Mascot.sources()` passed the string on.
test.each([undefined, { Sources: ['aquarium'] }, { Sources: 'compare' }])('with the settings %j nothing is loaded', async (settings) => {
  Game.remotes.setDefaults({ app_sc_MainCharacter: settings });
  await Game.remotes.activate();
  expect(await invite('compare')).toBeUndefined();
  expect(load).not.toHaveBeenCalled();
  if (!settings) expect(complain).not.toHaveBeenCalled();
});

test('a game named in the settings gets a mascot, which reports itself and is destroyed at the end of the play', async () => {
  Game.remotes.setDefaults({ app_sc_MainCharacter: { Sources: ['compare'] } });
  const mascot = (await invite('compare'))!;
  mascot.appear();
  mascot.anim.emit('pointertap', {} as never);
  expect(reports).toEqual(['Show', 'Clicked'].map((what) => ({ source: 'Compare', eventName: `app_sc_mainCharacter${what}` })));

  mascot.playThenLoop('MASCOT_DRIVE_3_LOW_STOP', 'MASCOT_DRIVE_3_LOW_STAND_IDLE');
  for (let i = 0; i < 10; i++) mascot.anim.update(0.1);
  expect(mascot.anim.getAnimationName(0)).toBe('MASCOT_DRIVE_3_LOW_STAND_IDLE');
  stage.scope.end();
  expect(mascot.destroyed).toBe(true);
});

// Five failures with pauses of 500 ms take 2.5 s, well within the patience of 10 s, so the sixth
// attempt succeeds. With endless failures, the attempt at 10 s is still allowed to go on, and the
// one at 10.5 s gives up with a single message.
test.each([
  ['after a short break of the line, and has its mascot', 5, true],
  ['without its mascot if the files never arrive', Infinity, false],
])('"matching" opens %s', async (_, failures, comes) => {
  vi.useFakeTimers();
  load.mockImplementation(async () => {
    if (failures-- > 0) throw new Error('missing');
  });
  // The clock must advance while the invitation is pending. Awaiting the invitation first would
  // never end, because its pauses wait for the fake timers.
  const [mascot] = await Promise.all([invite('matching'), vi.advanceTimersByTimeAsync(11_000)]);
  vi.useRealTimers();
  expect([!!mascot, complain.mock.calls.flat()]).toEqual([comes, comes ? [] : ['missing']]);
});

test('a baby wears a picture upright on its bib, and makes a sound when it bites', async () => {
  preloadMascot(new Loader(Game.cache));
  Game.cache.addSound('mascot_baby_bite', {} as never);
  const baby = stage.root.addChild(new Baby(stage.scope));
  const picture = new Container();
  baby.wear(picture);
  // A point 10 to the right and 20 down in the picture must be just there on the screen too. This
  // fails if the turn and the flip in `wear` do not cancel those of the slot.
  const corner = picture.toGlobal({ x: 10, y: 20 });
  expect([corner.x, corner.y].map(Math.round)).toEqual([10, BABY.bib.y + 20]);

  // The promise is awaited only after the updates, because they are what brings the animation to
  // its end. They also trigger the skeleton's event that plays the sound.
  const bitten = baby.act(BabyAnimation.Bite);
  for (let i = 0; i < 15; i++) baby.update(0.1);
  await bitten;
  expect(stage.ear.heard).toEqual(['mascot_baby_bite']);
});
