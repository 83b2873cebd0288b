/*
 * Checks how the audio manager plays, fades, mutes and stops sounds, and how a scope waits for
 * them. Before each test, `Game` gets new services and two silent sounds: `word` of 0.2 seconds in
 * the group `sound`, and `song` of 5 seconds in `music`. Fades follow the tween clock, which the
 * tests move by hand, while playback and timeouts run in real time. Howler's volume and audio
 * context are global and outlive a test, so changes to them must be undone.
 */
import { Howler } from 'howler';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { silence } from '#test/files';
import { AudioManager, SoundState, type SoundTags } from './audioManager.ts';
import { Game } from './game/index.ts';
import { Cache } from './network/cache.ts';
import { Sound } from './network/sound.ts';
import { Prefs } from './prefs/prefs.ts';
import { Scope } from './scene/scope.ts';
import { Time } from './time.ts';
import { Broadcast } from './utils/broadcast.ts';
import { TweenManager } from './utils/tween.ts';

let audio: AudioManager;
const sound = (key: string) => Game.cache.getSound(key)!;
const after = (ms: number) => new Promise<string>((done) => setTimeout(done, ms, 'silence'));
/**
 * Moves the clock and runs the tweens up to the new time in one step, so a fade of 1000 ms needs
 * no waiting.
 */
const passTime = (ms: number) => Game.tween.update((Game.time.lastTime += ms));

beforeEach(async () => {
  // The new broadcast also leaves behind the pause and resume handlers of the previous test's
  // manager.
  Object.assign(Game, { prefs: new Prefs(), broadcast: new Broadcast(), time: new Time(), tween: new TweenManager(), cache: new Cache() });
  Game.cache.addSound('word', await Sound.decode(silence(0.2) as Uint8Array<ArrayBuffer>, 'wav', 'sound'));
  Game.cache.addSound('song', await Sound.decode(silence(5) as Uint8Array<ArrayBuffer>, 'wav', 'music'));
  // Must come last: the constructor reads the prefs, subscribes to the broadcast and sets the
  // muting of the sounds already in the cache.
  audio = Game.audio = new AudioManager(Game.cache);
});
afterEach(async () => {
  vi.restoreAllMocks();
  Game.cache.destroy();
  // One case below suspends the shared audio context, which would otherwise stay suspended for the
  // next test.
  await Howler.ctx.resume();
});

test.each<[state: SoundState | undefined, sameId: boolean, firstGoesOn: boolean]>([
  [undefined, false, true],
  [SoundState.MultiInstance, false, true],
  [SoundState.ForceRestart, false, false],
  [SoundState.SingleInstance, true, true],
])('playing a sound that is already playing, with sound state %s', (soundState, sameId, firstGoesOn) => {
  const first = audio.play('song');
  const second = audio.play('song', false, { soundState });
  expect([second === first, sound('song').playing(first), sound('song').playing(second)]).toEqual([sameId, firstGoesOn, true]);
});

test('a sound starts at its own volume, or at the volume to which its group was faded', () => {
  const volumeOf = (id: number) => sound('song').volume(id);
  expect([volumeOf(audio.play('song')), volumeOf(audio.play('song', true, { volume: 0 }))]).toEqual([1, 0]);
  // The group's level is stored at once, before the fade has moved. It therefore beats the volume
  // of 0.8 without any time passing.
  audio.fadeGroups(['music'], 0.3);
  expect(volumeOf(audio.play('song', false, { volume: 0.8 }))).toBe(0.3);
});

test('a new fade replaces an earlier one of the same sound id only', () => {
  const done: string[] = [];
  const [first, second] = [audio.play('song'), audio.play('song')];
  audio.fade('song', first, 0, 1000, () => done.push('replaced'));
  audio.fade('song', second, 0.5, 1000, () => done.push('second'));
  audio.fade('song', first, 0.2, 1000, () => done.push('first'));
  passTime(500);
  // Halfway, the first sound is at 1 - 0.8 / 2 = 0.6 and the second at 1 - 0.5 / 2 = 0.75.
  expect([sound('song').volume(first), sound('song').volume(second)]).toEqual([expect.closeTo(0.6), expect.closeTo(0.75)]);
  passTime(500);
  expect([sound('song').volume(first), sound('song').volume(second)]).toEqual([expect.closeTo(0.2), expect.closeTo(0.5)]);
  // The replaced fade is destroyed, so its callback never runs.
  expect(done).toEqual(['second', 'first']);
  audio.fade('none', undefined, 0, 0, () => done.push('never'));
  passTime(10);
  expect(done).not.toContain('never');
});

// `song` lasts longer than the timeout of 2 seconds, so its rows pass only if the interruption
// itself ends the wait.
test.each<[what: string, before: () => unknown, key: string, meanwhile: () => void]>([
  ['has ended', () => {}, 'word', () => {}],
  ['is muted', () => audio.toggleSound(false), 'word', () => {}],
  ['is played before the first touch of the page', () => Howler.ctx.suspend(), 'word', () => {}],
  ['has no file', () => vi.spyOn(console, 'warn').mockImplementation(() => {}), 'none', () => {}],
  ['is stopped', () => {}, 'song', () => audio.stop('song')],
  ['is replaced', () => {}, 'song', () => audio.play('song', false, { soundState: SoundState.ForceRestart })],
  ['is unloaded', () => {}, 'song', () => Game.cache.removeSound('song')],
])('waiting for a word ends when it %s', async (_what, before, key, meanwhile) => {
  await before();
  const said = new Scope().say(key).then(() => 'over');
  meanwhile();
  expect(await Promise.race([said, after(2000)])).toBe('over');
});

test('ending a scope stops its sounds, and its promises never resolve', async () => {
  const scope = new Scope();
  const id = scope.play('song', true);
  const said = scope.say('word').then(() => 'over');
  scope.end();
  expect([sound('song').playing(id), sound('word').playing(), scope.soundTags]).toEqual([false, false, {}]);
  // 400 ms is longer than the word, so even its natural end would have shown up by then.
  expect(await Promise.race([said, after(400)])).toBe('silence');
  expect(scope.play('song')).toBe(-1);
});

test('clearTags stops only the sounds in the given tags', () => {
  const tags: SoundTags = {};
  const [mine, other] = [audio.play('song', false, { tags }), audio.play('song', false, { tags: {} })];
  audio.clearTags(tags);
  // The tags object is emptied in place, so its owner can go on using it.
  expect([sound('song').playing(mine), sound('song').playing(other), tags]).toEqual([false, true, {}]);
});

test('the music switch mutes music, and the sound switch everything else', () => {
  audio.toggleMusic(false);
  expect([sound('song').mute(), sound('word').mute()]).toEqual([true, false]);
  Game.prefs.setBoolean('sound.enabled', false);
  // A new manager applies the saved settings to sounds that are already cached. Music has no saved
  // setting and defaults to on, which unmutes the song.
  new AudioManager(Game.cache);
  expect([sound('song').mute(), sound('word').mute()]).toEqual([false, true]);
  Game.prefs.remove('sound.enabled');
});

test('the app is silent in the background, and has its old volume afterwards', () => {
  Howler.volume(0.7);
  // The second pause finds the volume already at 0. It must not replace the remembered 0.7.
  for (const event of ['application.pause', 'application.pause'] as const) Game.broadcast.publish(event);
  expect(Howler.volume()).toBe(0);
  Game.broadcast.publish('application.resume');
  expect(Howler.volume()).toBe(0.7);
  Howler.volume(1);
});
