import { Container } from 'pixi.js';
import type { AudioManager } from '../src/engine/audioManager.ts';
import { Game } from '../src/engine/game/index.ts';
import { Cache } from '../src/engine/network/cache.ts';
import { Scope } from '../src/engine/scene/scope.ts';
import { Ticker } from '../src/engine/ticker.ts';
import { Time } from '../src/engine/time.ts';
import { Broadcast } from '../src/engine/utils/broadcast.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { TweenManager } from '../src/engine/utils/tween.ts';
import { makeSkeleton } from './skeleton.ts';

const part = (path: string, size: number) => ({ path, width: size, height: size });
const clip = (seconds: number, cue?: string) => ({
  bones: { body: { rotate: [{ value: 0 }, { time: seconds, value: 10 }] } },
  ...(cue && { events: [{ time: 0.1, name: cue }] }),
});

/**
 * The smallest skeleton that works as a food character and as an animal friend. It is 100 units high. Each eye is 40 units wide, and its centre is
 * at a height of 60.
 */
export const figure = {
  skeleton: { spine: '4.0.64' },
  bones: [
    { name: 'root' },
    { name: 'body', parent: 'root', y: 50 },
    { name: 'EYES_PIVOT', parent: 'root', y: 60 },
    { name: 'L', parent: 'EYES_PIVOT', x: -20 },
    { name: 'R', parent: 'EYES_PIVOT', x: 20 },
    { name: 'PUPIL_L', parent: 'L' },
    { name: 'PUPIL_R', parent: 'R' },
    { name: 'Look', parent: 'root', y: 5 },
  ],
  slots: [
    { name: 'GOLOVA_child', bone: 'body', attachment: 'GOLOVA_child' },
    { name: 'L', bone: 'L', attachment: 'eye' },
    { name: 'R', bone: 'R', attachment: 'eye' },
  ],
  skins: [
    {
      name: 'default',
      attachments: {
        GOLOVA_child: { GOLOVA_child: part('square0', 100) },
        L: { eye: part('square1', 40) },
        R: { eye: part('square1', 40) },
      },
    },
  ],
  events: { PlaySound: {} },
  animations: {
    PERS_RADOST: clip(1, 'PlaySound'),
    PERS_PodPalcem: clip(1, 'PlaySound'),
    PERS_MORGANIE: clip(0.5),
    HEAD_SMEH: clip(1, 'PlaySound'),
    PERS_HOD_L: clip(1),
  },
};

/** Replaces the audio manager, and records which sounds are played. Each lasts until `finish` is called. Keys in `unheard` have no recording. */
export class Ear {
  heard: string[] = [];
  unheard: string[] = [];
  private ends: (() => void)[] = [];

  play(key: string, _loop = false, { tags }: { tags?: Record<string, string> } = {}): number {
    if (this.unheard.includes(key)) return -1;
    const id = this.heard.push(key);
    if (tags) tags[id] = key;
    return id;
  }
  played(_key: string, id: number): Promise<void> {
    return id < 0 ? Promise.resolve() : new Promise((done) => this.ends.push(done));
  }
  stop(): void {
    this.finish();
  }
  clearTags(tags: Record<string, string>): void {
    if (Object.keys(tags).length) this.finish();
    for (const id of Object.keys(tags)) delete tags[id];
  }
  finish(): void {
    for (const end of this.ends.splice(0)) end();
  }
}

/** Creates a scene without a page. Its cache contains the skeleton `figure` under each of these keys. */
export function openScene(...skeletons: string[]): { root: Container; scope: Scope; ear: Ear } {
  const cache = new Cache(true);
  for (const key of skeletons) cache.addSpine(key, makeSkeleton(figure));
  const root = new Container();
  const ear = new Ear();
  Object.assign(Game, {
    time: new Time(),
    broadcast: new Broadcast(),
    tween: new TweenManager(),
    cache: new Cache(),
    audio: ear as unknown as AudioManager,
    renderer: { hasPointer: () => true },
  });
  const scope = new Scope();
  Object.assign(Game, { sceneManager: { active: { root, scope, cache } } });
  return { root, scope, ear };
}

/** Returns a function that touches the object. Each touch is reported in a frame of its own, which lasts `frameMs`. */
export const fingerOn =
  (object: Container, frameMs = 1000 / 60) =>
  (type: 'down' | 'move' | 'up', global: Point = { x: 0, y: 0 }, pointerId = 1): void => {
    const timeStamp = Game.time.lastTime + frameMs;
    object.emit(`pointer${type}`, { pointerId, currentTarget: object, global, timeStamp } as never);
    Game.time.lastTime = timeStamp;
  };

/** Advances the app's time, in frames of 20 ms. */
export function pass(ms: number): void {
  for (let t = 0; t < ms; t += 20) {
    Game.time.lastTime += 20;
    Game.tween.update(Game.time.lastTime);
    Ticker.update(20);
  }
}
