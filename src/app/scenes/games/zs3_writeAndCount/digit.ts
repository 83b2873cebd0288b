import { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { act } from '#kit/motion/act';
import { noHint } from '#kit/touch/hints';
import { PathDrawer } from '../tracing/pathDrawer.ts';
import { waterPictures } from '../tracing/stream.ts';
import { writing } from './config.ts';
import type { Nodes } from './draft.ts';
import { handClip, numberRows } from './numbers.ts';

/** The number that the child fills with water, stroke by stroke, and the hand that shows how. */
export class Digit {
  readonly drawers: readonly PathDrawer[];
  /** Scope of the hand's demonstration. A new demonstration ends the previous one. */
  private showing?: Scope;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly number: number,
  ) {
    const { corners, strokes } = numberRows[number]!;
    const { numPlace: background, cakeContainer: marks } = nodes;
    for (const [i, digit] of [...`${number}`].entries())
      background.addChild(new Sprite({ texture: Game.cache.getTexture(`Number_${digit}`), position: corners[i] }));
    this.drawers = strokes.map(
      (stroke) => new PathDrawer(scope, stroke, { marks, background, radius: writing.radius, water: waterPictures() }),
    );
  }

  /** Lets the child trace a stroke of the number. Resolves when the stroke is complete. */
  async trace(stroke: number): Promise<void> {
    const firstHint = this.scope.after(writing.hintAfterMs, () => this.showStroke());
    await this.drawers[stroke]!.open();
    firstHint.stop();
    this.nodes.helperHand.visible = false;
  }

  /** Shows with the hand how to write the current stroke, if the child has to write one now. */
  showStroke(): void {
    const { helperHand } = this.nodes;
    const stroke = this.drawers.findIndex(({ isOpen }) => isOpen);
    noHint();
    if (stroke < 0) return;
    helperHand.visible = true;
    this.showing?.end();
    const showing = (this.showing = this.scope.inner());
    let isTouched = false;
    showing.on('input.clickStart', () => (isTouched = true));
    void act(showing, helperHand, handClip(this.number, stroke)).then(() => {
      helperHand.visible = false;
      // The wait for the next hint begins now or, if the child has begun to write, when the finger is lifted.
      if (!isTouched) noHint();
    });
  }
}
