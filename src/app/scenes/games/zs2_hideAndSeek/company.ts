import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, someOf } from '#engine/utils/random';
import { peek, spawnPointParam } from './config.ts';
import type { Nodes } from './draft.ts';
import { Hider } from './hider.ts';
import { Pantry } from './pantry.ts';
import type { Order } from './trolley.ts';

/** How a character fares that a finger has caught. */
export interface Rules {
  mayTake(): boolean;
  /** It leaves the finger there, and emits "there". */
  snaps(hider: Hider, finger: Point): boolean;
  onTake(hider: Hider): void;
  onDrop(hider: Hider): void;
}

/** All who hide in the pantry; those of one kind have different spots. One finger at a time may carry one of them. */
export class Company {
  /** Those in no trolley yet. */
  private hiders: Hider[];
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
    this.hiders = orders.flatMap(({ kind, count }) => someOf([...spawnPointParam.keys()], count).map((spot) => hide(kind, spot)));
  }

  ofKind(kind: PersType): Hider[] {
    return this.hiders.filter((hider) => hider.getType() === kind);
  }

  /** Whose turn it is to peek, if anybody can: every fourth is of the wanted kind. */
  nextToPeek(wanted: PersType): Hider | undefined {
    const isWantedsTurn = this.peeks >= peek.showCurrentPersCount;
    const hider = randomOf((isWantedsTurn ? this.ofKind(wanted) : this.hiders).filter(({ canPeek }) => canPeek));
    if (hider) this.peeks = isWantedsTurn ? 0 : this.peeks + 1;
    return hider;
  }

  /** Whoever is in a finger slips away. */
  escape(): void {
    for (const hider of this.hiders) hider.escape();
  }
}
