/** What the app has played and published since the game began, began anew, or `forget` was called. */
import type { Page } from 'playwright-core';
import type { GameBase } from '../src/engine/gameBase/index.ts';
import type { BusEvents } from '../src/engine/utils/busEvents.ts';

interface App {
  page: Page;
}

declare global {
  var witness: {
    sounds: string[];
    events: { name: string; args: unknown[] }[];
    /** The cries of characters: when each began, and whether it was heard at the same time as a word. */
    cries: { key: string; at: number; isOverWord: boolean }[];
    /** The plays that go round until somebody stops them. */
    loops: { key: string; id: number }[];
    /** The keys in the manifest of the game that began last. */
    manifest: { music: string[]; sound: string[] };
  };
}

/** The keys of the sounds that were played, in their order; with a pattern, only those that match. */
export async function heard({ page }: App, pattern = /./): Promise<string[]> {
  return (await page.evaluate(() => witness.sounds)).filter((key) => pattern.test(key));
}

/** The keys of the game's sounds that are playing at this moment. */
export async function playing({ page }: App, pattern = /./): Promise<string[]> {
  const keys = await page.evaluate(() =>
    [...window.game.sceneManager.active!.cache.sounds].flatMap(([key, sound]) => (sound.playing() ? [key] : [])),
  );
  return keys.filter((key) => pattern.test(key));
}

/** Returns the key of each loop that can be heard at this moment. Music is included only if it is louder than the words allow. */
export function humming({ page }: App): Promise<string[]> {
  return page.evaluate(() => {
    const isHeard = ({ key, id }: (typeof witness.loops)[0]) => {
      const sound = window.game.audio.get(key);
      return !!sound?.playing(id) && (sound.volume(id) as number) > (witness.manifest.music.includes(key) ? 0.601 : 0.01);
    };
    return witness.loops.filter(isHeard).map(({ key }) => key);
  });
}

/** The arguments of each time that the event was published. Of a display object only `label`, `x` and `y` are kept. */
export function published<E extends keyof BusEvents>({ page }: App, event: E): Promise<BusEvents[E][]> {
  return page.evaluate((event) => witness.events.filter(({ name }) => name === event).map(({ args }) => args as any), event as string);
}

export function forget({ page }: App): Promise<void> {
  return page.evaluate(() => {
    witness.sounds = [];
    witness.events = [];
  });
}

/** In the page, once a scene stands. */
export function installWitness(): void {
  const { audio, broadcast, sceneManager } = window.game;
  type Manifest = typeof witness.manifest;
  const newManifest = (): Manifest => ({ music: [], sound: [] });
  const begin = (manifest = newManifest()) => (globalThis.witness = { sounds: [], events: [], cries: [], loops: [], manifest });
  begin();

  /** Sounds of eating, shooting and the like are not cries. */
  const CRY = /^(low|midle|high)pers_|^PERS_|^HEAD_(?!EST)|^mascot_(?!shot|beep|baby_bite)|^laugh\d/;
  /** Within this time after a word has begun, a cry has faded out. */
  const FADED_MS = 200;
  const isHeard = ({ key, id }: { key: string; id: number }) => !!audio.get(key)?.playing(id);
  const noteCry = (key: string, id: number) => {
    const cry = { key, at: testClock.now, isOverWord: false };
    witness.cries.push(cry);
    setTimeout(() => {
      const { word } = sceneManager.active!.scope.voice['line'];
      cry.isOverWord = !!word && isHeard(word) && 1000 * audio.get(word.key)!.seek(word.id) > FADED_MS && isHeard({ key, id });
    }, 2 * FADED_MS);
  };

  const play = audio.play.bind(audio);
  audio.play = (key, loop, ...more) => {
    const id = play(key, loop, ...more);
    if (id >= 0) witness.sounds.push(key);
    if (id >= 0 && CRY.test(key)) noteCry(key, id);
    if (id >= 0 && loop) witness.loops.push({ key, id });
    return id;
  };

  /** As it is at this moment, and fit to leave the page. */
  const copy = (value: any, depth = 3): unknown => {
    if (typeof value === 'function') return undefined;
    if (typeof value !== 'object' || !value) return value;
    if (!depth) return undefined;
    if (Array.isArray(value)) return value.map((item) => copy(item, depth - 1));
    if (value.constructor === Object) return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copy(item, depth - 1)]));
    if (value.destroyed) return { label: value.label };
    return Object.fromEntries(['label', 'x', 'y'].filter((key) => key in value).map((key) => [key, value[key]]));
  };
  const publish = broadcast.publish.bind(broadcast);
  broadcast.publish = (name, ...args) => {
    witness.events.push({ name, args: args.map((value) => copy(value)) });
    publish(name, ...args);
  };

  let scenes = sceneManager.active as GameBase;
  while ('start' in Object.getPrototypeOf(scenes)) scenes = Object.getPrototypeOf(scenes);
  const { start, begin: enter } = scenes;
  const manifests = new WeakMap<GameBase, Manifest>();
  // It may ask for its files while another scene is still seen; what counts begins when it has its turn.
  scenes.start = function (this: GameBase) {
    const queueFiles = (Object.getPrototypeOf(this) as GameBase)['queueFiles'];
    if (queueFiles) {
      const manifest = newManifest();
      manifests.set(this, manifest);
      if (this.state) begin(manifest);
      this['queueFiles'] = (files) => {
        for (const kind of ['music', 'sound'] as const) manifest[kind].push(...(files[kind] ?? []).map(({ key }) => key));
        queueFiles.call(this, files);
      };
    }
    start.call(this);
  };
  scenes.begin = function (this: GameBase) {
    if (manifests.has(this)) begin(manifests.get(this));
    enter.call(this);
  };
}
