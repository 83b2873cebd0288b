import type { Container } from 'pixi.js';
import { type EmitterConfig, EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';

export interface Particles {
  picture: string;
  /** Key of the game's particle file. If the file contains several configurations, `name` selects one. */
  file: string;
  name?: string;
}

/** Adds an emitter that is turned off. It is destroyed with its parent. */
export function addEmitter(parent: Container, { picture, file, name }: Particles, at?: Point): EmitterContainer {
  const config = name ? Game.cache.getJSON<Record<string, EmitterConfig>>(file)![name] : Game.cache.getJSON<EmitterConfig>(file);
  const source = parent.addChild(new EmitterContainer([Game.cache.getTexture(picture)!], config!));
  if (at) source.position.copyFrom(at);
  return source;
}

/** Turns emitters on for `ms` milliseconds. Particles that are still visible at the end fade by themselves. */
export function emitFor(scope: Scope, sources: readonly EmitterContainer[], ms: number): void {
  const turn = (isOn: boolean) => {
    for (const { emitter } of sources) emitter.emit = isOn;
  };
  turn(true);
  scope.after(ms, () => turn(false));
}
