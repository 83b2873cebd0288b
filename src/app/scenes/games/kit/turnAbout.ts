import type { Container } from 'pixi.js';
import type { Point } from '../../../../engine/utils/busEvents';

/** From now on the thing turns and grows about that point of its own; nothing is seen of the change. */
export function turnAbout(thing: Container, pivot: Point): void {
  const place = thing.parent!.toLocal(pivot, thing);
  thing.pivot.copyFrom(pivot);
  thing.position.copyFrom(place);
}
