/**
 * Records the sounds that the app plays and the events that it publishes. The record starts again with every game and every replay, and when `forget`
 * is called.
 */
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
    /** Sounds that repeat until they are stopped. */
    loops: { key: string; id: number }[];
    /** Keys in the manifest of the current game. */
    manifest: { music: string[]; sound: string[] };
  };
}

/** Returns the keys of the sounds that have been played, in order. If a pattern is given, only matching keys are returned. */
export async function heard({ page }: App, pattern = /./): Promise<string[]> {
  return (await page.evaluate(() => witness.sounds)).filter((key) => pattern.test(key));
}

/** Returns the keys of the game's sounds that are playing at this moment. */
export async function playing({ page }: App, pattern = /./): Promise<string[]> {
  const keys = await page.evaluate(() =>
    [...window.game.sceneManager.active!.cache.sounds].flatMap(([key, sound]) => (sound.playing() ? [key] : [])),
  );
  return keys.filter((key) => pattern.test(key));
}

/** Returns the keys of the loops that can be heard at this moment. Music is included only if it is so loud that words are hard to understand. */
export function humming({ page }: App): Promise<string[]> {
  return page.evaluate(() => {
    const isHeard = ({ key, id }: (typeof witness.loops)[0]) => {
      const sound = window.game.audio.get(key);
      return !!sound?.playing(id) && (sound.volume(id) as number) > (witness.manifest.music.includes(key) ? 0.601 : 0.01);
    };
    return witness.loops.filter(isHeard).map(({ key }) => key);
  });
}

/** Returns a list of arguments for each time that the event has been published. Of display objects, only `label`, `x` and `y` are recorded. */
export function published<E extends keyof BusEvents>({ page }: App, event: E): Promise<BusEvents[E][]> {
  return page.evaluate((event) => witness.events.filter(({ name }) => name === event).map(({ args }) => args as any), event as string);
}

export function forget({ page }: App): Promise<void> {
  return page.evaluate(() => {
    witness.sounds = [];
    witness.events = [];
  });
}

/** Runs in the page and starts the record. The app must already show a scene. */
export function installWitness(): void {
  const { audio, broadcast, renderer, sceneManager, stage } = window.game;
  type Manifest = typeof witness.manifest;
  const newManifest = (): Manifest => ({ music: [], sound: [] });
  const isHeard = ({ key, id }: { key: string; id: number }) => !!audio.get(key)?.playing(id);
  const begin = (manifest = newManifest()) => {
    // A loop that the previous scene has not stopped can still be heard.
    const loops = globalThis.witness?.loops.filter(isHeard) ?? [];
    globalThis.witness = { sounds: [], events: [], loops, manifest };
  };
  begin();

  const play = audio.play.bind(audio);
  audio.play = (key, loop, ...more) => {
    const id = play(key, loop, ...more);
    if (id >= 0) witness.sounds.push(key);
    if (id >= 0 && loop) witness.loops.push({ key, id });
    return id;
  };

  /** Copies a value as it is at this moment, in a form that can be sent from the page to the test. */
  const copy = (value: any, depth = 3): unknown => {
    if (typeof value === 'function') return undefined;
    if (typeof value !== 'object' || !value) return value;
    if (!depth) return undefined;
    if (Array.isArray(value)) return value.map((item) => copy(item, depth - 1));
    if (value.constructor === Object) return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copy(item, depth - 1)]));
    if (value.destroyed) return { label: value.label };
    return Object.fromEntries(['label', 'x', 'y'].filter((key) => key in value).map((key) => [key, value[key]]));
  };
  const isCovered = () => {
    const { left, top, right, bottom } = stage.overlay.getBounds();
    return left < 1 && top < 1 && right > renderer.width - 1 && bottom > renderer.height - 1;
  };
  const publish = broadcast.publish.bind(broadcast);
  broadcast.publish = (name, ...args) => {
    witness.events.push({ name, args: args.map((value) => copy(value)) });
    if (name === 'overlay.show.complete' && !isCovered()) console.error('The overlay does not cover the whole screen');
    publish(name, ...args);
  };

  let scenes = sceneManager.active as GameBase;
  while ('start' in Object.getPrototypeOf(scenes)) scenes = Object.getPrototypeOf(scenes);
  const { start, begin: enter } = scenes;
  const manifests = new WeakMap<GameBase, Manifest>();
  // A scene may queue its files while the previous one is still visible. The record of a new scene therefore starts only when the scene begins.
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
