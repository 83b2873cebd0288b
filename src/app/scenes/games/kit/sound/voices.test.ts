import { afterEach, expect, test, vi } from 'vitest';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { openScene } from '#test/characters';
import art from '../art.ts';
import { praise, tryAgain } from './voices.ts';

afterEach(() => vi.restoreAllMocks());

test.each([
  { kind: 'correct', voices: praise },
  { kind: 'wrong', voices: tryAgain },
])('every "$kind" word that exists is loaded and can be said, and interrupts the previous one', ({ kind, voices }) => {
  const { scope, ear } = openScene();
  const { stop } = Object.assign(ear, { stop: vi.fn() });
  vi.spyOn(Localization, 'getAudioPrefix').mockReturnValue('<lang>' as never);
  const queued = new Map<string, string>();
  voices.preload({ addPack() {}, addSound: (key: string, url: string) => queued.set(key, url) } as unknown as Loader);
  const made = Object.keys(art.words).filter((path) => path.includes(`/${kind}/`));
  expect([...queued.values()]).toEqual(made.map((path) => `static/${path}.mp3`));

  for (let i = 0; i < 300; i++) void voices.say(scope);
  expect(new Set(ear.heard)).toEqual(new Set(queued.keys()));
  expect(stop.mock.calls).toEqual(ear.heard.slice(0, -1).map((key, i) => [key, i + 1]));
});
