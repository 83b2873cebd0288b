import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { openScene } from '#test/characters';
import art from '../art';
import { praise, sayAlone, sayIfSilent, sayInTurn, tryAgain } from './voices';

afterEach(() => vi.restoreAllMocks());

test.each([
  { kind: 'correct', voices: praise },
  { kind: 'wrong', voices: tryAgain },
])('every "$kind" word that is made is queued and can be said, and cuts off the one before', ({ kind, voices }) => {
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

/** A scene in which every word lasts until `endWords`. */
function listen() {
  const { scope, ear } = openScene();
  const sounding: (() => void)[] = [];
  Object.assign(Game.audio, { stop() {}, played: () => new Promise<void>((over) => sounding.push(over)) });
  const endWords = async () => {
    for (const over of sounding.splice(0)) over();
    await new Promise((settled) => setTimeout(settled));
  };
  return { scope, heard: ear.heard, endWords };
}

test('words of a line, and those that wait their turn, come one after the other', async () => {
  const { scope, heard, endWords } = listen();
  void sayAlone(scope, 'red', 'apple');
  void sayInTurn(scope, 'good');
  void sayInTurn(scope, 'one', 'two');
  for (const count of [1, 2, 3, 4, 5]) {
    expect(heard).toEqual(['red', 'apple', 'good', 'one', 'two'].slice(0, count));
    await endWords();
  }
});

test('a new line drops the rest of the last and all that waited behind it, and their waits end', async () => {
  const { scope, heard, endWords } = listen();
  const dropped = [sayAlone(scope, 'red', 'apple'), sayInTurn(scope, 'good')];
  void sayAlone(scope, 'pear');
  await endWords();
  await Promise.all(dropped);
  expect(heard).toEqual(['red', 'pear']);
});

test('what is said only in silence never comes between words', async () => {
  const { scope, heard, endWords } = listen();
  sayIfSilent(scope, 'heart');
  void sayInTurn(scope, 'one');
  for (const _ of ['heart', 'one']) {
    sayIfSilent(scope, 'oval');
    await endWords();
  }
  sayIfSilent(scope, 'oval');
  expect(heard).toEqual(['heart', 'one', 'oval']);
});
