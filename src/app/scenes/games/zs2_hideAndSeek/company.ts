import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { spawnPointParam } from './config.ts';
import type { Nodes } from './draft.ts';
import { Hider } from './hider.ts';
import { Pantry } from './pantry.ts';
import type { Order } from './trolley.ts';

/** The game's rules for catching characters and bringing them to the trolley. */
export interface Rules {
  isWanted(hider: Hider): boolean;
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

  constructor(
    scope: Scope,
    nodes: Nodes,
    orders: readonly Order[],
    private readonly rules: Rules,
  ) {
    const pantry = new Pantry(scope, nodes);
    const hand = new Hand();
    const hide = (kind: PersType, spot: number): Hider => {
      const hider: Hider = new Hider(kind, spawnPointParam[spot]!, nodes[`persSpawn${spot}`]!, pantry, {
        hand,
        layer: nodes.persContainerOverlay,
        mayTake: rules.mayTake,
        mayHide: () => !rules.isWanted(hider) || this.wantedOut.length > 1,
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

  private get wanted(): Hider[] {
    return this.hiders.filter((hider) => this.rules.isWanted(hider));
  }
  /** Characters that the current trolley wants, and that can be caught now. */
  get wantedOut(): Hider[] {
    return this.wanted.filter(({ isOut }) => isOut);
  }

  /** Lets a random character peek out. While no character that the trolley wants can be caught, only wanted characters are chosen. */
  peek(): void {
    const next = this.wantedOut.length ? this.hiders.filter(({ canPeek }) => canPeek) : this.wanted.filter(({ visible }) => !visible);
    void randomOf(next)?.peek();
  }

  /** Makes a carried character slip away from the finger. */
  escape(): void {
    for (const hider of this.hiders) hider.escape();
  }
}
