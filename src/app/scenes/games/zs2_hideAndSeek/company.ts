import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { peek, spawnPointParam } from './config.ts';
import type { Nodes } from './draft.ts';
import { Hider } from './hider.ts';
import { Pantry } from './pantry.ts';
import type { Order } from './trolley.ts';

/** The game's rules for catching characters and bringing them to the trolley. */
export interface Rules {
  mayTake(): boolean;
  /** Whether the trolley takes the character while the finger is at this point. The character then leaves the finger and emits "there". */
  snaps(hider: Hider, finger: Point): boolean;
  onTake(hider: Hider): void;
  onDrop(hider: Hider): void;
}

/** All characters that hide in the pantry, each in its own spot. Only one of them can be carried at a time. */
export class Company {
  /** Characters that are not in a trolley yet. */
  private hiders: Hider[];
  /** Number of times that somebody has peeked out since it was the wanted kind's turn. */
  private peeks = 0;

  constructor(scope: Scope, nodes: Nodes, orders: readonly Order[], rules: Rules) {
    const pantry = new Pantry(scope, nodes);
    const hand = new Hand();
    const hide = (kind: PersType, spot: number): Hider => {
      const hider: Hider = new Hider(kind, spawnPointParam[spot]!, nodes[`persSpawn${spot}`]!, pantry, {
        hand,
        layer: nodes.persContainerOverlay,
        mayTake: rules.mayTake,
        snaps: (_, finger) => rules.snaps(hider, finger),
        onTake: () => rules.onTake(hider),
        onDrop: () => rules.onDrop(hider),
        onPlace: () => {
          this.hiders = this.hiders.filter((other) => other !== hider);
          hider.emit('there');
        },
      });
      return hider;
    };
    const spots = shuffled([...spawnPointParam.keys()]);
    this.hiders = orders.flatMap(({ kind, count }) => spots.splice(0, count).map((spot) => hide(kind, spot)));
  }

  ofKind(kind: PersType): Hider[] {
    return this.hiders.filter((hider) => hider.getType() === kind);
  }

  /** Returns a random character that can peek out now, if there is one. Every fourth one is of the kind that the trolley wants. */
  nextToPeek(wanted: PersType): Hider | undefined {
    const isWantedsTurn = this.peeks === peek.othersFirst;
    const hider = randomOf((isWantedsTurn ? this.ofKind(wanted) : this.hiders).filter(({ canPeek }) => canPeek));
    if (hider) this.peeks = isWantedsTurn ? 0 : this.peeks + 1;
    return hider;
  }

  /** Makes a carried character slip away from the finger. */
  escape(): void {
    for (const hider of this.hiders) hider.escape();
  }
}
