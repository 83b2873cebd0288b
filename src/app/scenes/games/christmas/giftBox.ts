import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import { shuffled } from '#engine/utils/random';
import { playOnce } from '#kit/motion/act';
import { dances, homes, sizes } from './config.ts';
import type { Nodes } from './draft.ts';
import { Ornament } from './ornament.ts';

/** Holds one kind of character in all sizes, in random order. It closes when it is empty. */
export class GiftBox {
  readonly ornaments: readonly Ornament[];
  private readonly figure: Spine;

  /** `number` is the number of the box, from 1 to 3. Each character takes one of the free `slots` on the tree, and removes it from the list. */
  constructor(
    private readonly number: number,
    kind: PersType,
    nodes: Nodes,
    slots: Container[],
  ) {
    const box = (this.figure = nodes[`box${number}`]!);
    const stage = nodes.dragContainer;
    playOnce(box, `box_0${number}`);
    this.ornaments = shuffled([...sizes.keys()]).map(
      (size, i) => new Ornament({ kind, size, box, home: homes[i]!, slot: slots.pop()!, stage, bauble: `Bauble_${number}` }),
    );
  }

  close(): void {
    playOnce(this.figure, `box_0${this.number}_close`);
  }

  /** Lets the characters from this box dance. They go through their steps twice. */
  letDance(): void {
    const steps = dances[this.number - 1]!;
    for (const dancer of this.ornaments) dancer.dance([...steps, ...steps]);
  }
}
