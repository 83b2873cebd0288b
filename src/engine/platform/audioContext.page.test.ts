import { Howler } from 'howler';
import { expect, test, vi } from 'vitest';
import { silence } from '#test/files';
import { AudioManager, SoundState } from '../audioManager.ts';
import { Device } from '../game/device.ts';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { Sound } from '../network/sound.ts';
import { Prefs } from '../prefs/prefs.ts';
import { Time } from '../time.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { TweenManager } from '../utils/tween.ts';
import { installAudioContext } from './audioContext.ts';

/** Simulates an iPhone, where the sound is interrupted when the app goes to the background, and only a touch can resume it. */
class IPhonesAudio extends AudioContext {
  override get state() {
    return super.state === 'suspended' ? 'interrupted' : super.state;
  }
  override async resume() {
    if (!['touchend', 'click'].includes(window.event?.type ?? '')) throw new DOMException('Failed to start the audio device');
    return super.resume();
  }
}

/** Value of every sample in the test sounds. When several sounds play, their samples add up, which shows how many are playing. */
const LEVEL = 0.25;
const steady = (seconds: number) => silence(seconds).fill(128 * (1 + LEVEL), 44) as Uint8Array<ArrayBuffer>;

/** On a busy machine, the sound may start late. */
vi.setConfig({ testTimeout: 120_000 });
const waitFor = (check: () => void) => vi.waitFor(check, { timeout: 15_000 });

test('after an interruption, the next touch resumes the sounds, each of them once', async () => {
  const uncaught: unknown[] = [];
  window.addEventListener('unhandledrejection', ({ reason }) => uncaught.push(reason));
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  window.AudioContext = IPhonesAudio;
  installAudioContext();
  Object.assign(Game, { prefs: new Prefs(), broadcast: new Broadcast(), time: new Time(), tween: new TweenManager(), cache: new Cache() });
  new Device();
  const audio = new AudioManager(Game.cache);
  Game.cache.addSound('word', await Sound.decode(steady(0.1), 'wav', 'sound'));
  Game.cache.addSound('song', await Sound.decode(steady(5), 'wav', 'music'));

  const ear = Howler.ctx.createAnalyser();
  Howler.masterGain.connect(ear);
  const heard = () => {
    const samples = new Float32Array(1);
    ear.getFloatTimeDomainData(samples);
    return samples[0];
  };
  const touch = () => document.body.dispatchEvent(new TouchEvent('touchend', { bubbles: true }));
  const show = (isShown: boolean) => {
    vi.spyOn(document, 'hidden', 'get').mockReturnValue(!isShown);
    document.dispatchEvent(new Event('visibilitychange'));
  };

  // The first touch has to unlock Howler before the test starts.
  touch();
  await waitFor(() => expect(Reflect.get(Howler, '_audioUnlocked')).toBe(true));
  audio.play('song', true);
  await waitFor(() => expect(heard()).toBeCloseTo(LEVEL));

  show(false);
  await waitFor(() => expect(Howler.ctx.state).not.toBe('running'));
  show(true);
  for (let i = 0; i < 3; i++) {
    audio.play('song', true, { soundState: SoundState.ForceRestart });
    audio.play('word');
  }
  // The app tries to resume the sound again after a second.
  await new Promise((done) => setTimeout(done, 1200));
  expect(Howler.ctx.state).not.toBe('running');
  touch();
  await waitFor(() => expect(Howler.ctx.state).toBe('running'));
  await new Promise((done) => setTimeout(done, 300));
  await waitFor(() => expect(heard()).toBeCloseTo(LEVEL));
  expect(uncaught).toEqual([]);
});
