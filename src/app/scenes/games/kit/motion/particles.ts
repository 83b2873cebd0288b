import type { Container } from 'pixi.js';
import { type EmitterConfig, EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';

export interface Particles {
  picture: string;
  /** The key of the game's particle file, and the name of a configuration in it where it has several. */
  file: string;
  name?: string;
}

/** An emitter at rest, which ends with its parent. */
export function addEmitter(parent: Container, { picture, file, name }: Particles, at?: Point): EmitterContainer {
  const config = name ? Game.cache.getJSON<Record<string, EmitterConfig>>(file)![name] : Game.cache.getJSON<EmitterConfig>(file);
  const source = parent.addChild(new EmitterContainer([Game.cache.getTexture(picture)!], config!));
  if (at) source.position.copyFrom(at);
  return source;
}

/** They emit for a while; what is in the air by then fades by itself. */
export function emitFor(scope: Scope, sources: readonly EmitterContainer[], ms: number): void {
  const turn = (isOn: boolean) => {
    for (const { emitter } of sources) emitter.emit = isOn;
  };
  turn(true);
  scope.after(ms, () => turn(false));
}
