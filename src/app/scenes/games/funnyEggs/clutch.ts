import type { Scope } from '#engine/scene';
import { randomOf, shuffled } from '#engine/utils/random';
import { isNear } from '#kit/touch/near';
import type { Bucket } from './bucket.ts';
import { NEST_FADE_MS, persIdleAnimationDelay, persMinDistance, spawnPlaces } from './config.ts';
import type { Nodes } from './draft.ts';
import { PersEgg } from './persEgg.ts';

/** The eggs in their nests, with the same number of each kind. Now and then one of them moves. The child carries them away one at a time. */
export class Clutch {
  /** Eggs that are not in a bucket yet. */
  waiting: PersEgg[];
  /** Whether the child can take an egg: a bucket waits for one, and no other egg is on its way. */
  mayTake = false;
  private order?: { bucket: Bucket; brought(egg: PersEgg): void };

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    kinds: readonly number[],
  ) {
    this.waiting = shuffled([...spawnPlaces.keys()]).map((place, i) => this.lay(kinds[i % kinds.length]!, place));
  }

  startFidgeting(): void {
    this.scope.every(persIdleAnimationDelay, () => {
      const egg = randomOf(this.waiting);
      if (egg?.isAtRest) egg.fidget();
    });
  }

  /** Waits until the child brings an egg of the bucket's kind near the bucket, and returns this egg. */
  async nextFor(bucket: Bucket): Promise<PersEgg> {
    this.mayTake = true;
    const egg = await new Promise<PersEgg>((brought) => (this.order = { bucket, brought }));
    this.waiting = this.waiting.filter((other) => other !== egg);
    return egg;
  }

  private lay(kind: number, place: number): PersEgg {
    const egg = new PersEgg(kind, this.nodes[`persSpawnSlot${place}`]!);
    egg.comeAlive({
      layer: this.nodes.persOverlayContainer,
      mayTake: () => this.mayTake,
      snaps: (_, finger) => kind === this.order!.bucket.kind && isNear(finger, this.order!.bucket.goal, persMinDistance),
      onTake: () => {
        this.mayTake = false;
        this.scope.play('system-cling-single');
      },
      onPlace: () => {
        void this.scope.move(this.nodes[`nest${place}`]!, { alpha: 0 }, NEST_FADE_MS);
        this.order!.brought(egg);
      },
      onHome: () => (this.mayTake = true),
    });
    return egg;
  }
}
