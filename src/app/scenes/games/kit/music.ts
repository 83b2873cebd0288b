import type { Scope } from '../../../../engine/scene';
import { Loop } from './loop';

/** A game's music, behind all that speaks and sounds. */
export class Music extends Loop {
  constructor(scope: Scope, key: string) {
    super(scope, key, 0.6);
  }
}
