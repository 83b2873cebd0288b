/*
 * Draws a thick ring whose band grows with a share from 0 to 1. The constructor puts a full ring
 * in the empty colour under the band and the text. After that, play drives everything: each step
 * of its tween redraws the band and rewrites the percentage, and its end calls the given callback.
 */
import { Container, Graphics, Text } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { bold } from '../dialog/pieces.ts';

export interface Ring {
  radius: number;
  holeRadius: number;
  color: number;
  emptyColor: number;
  ms: number;
}

const TOP = -Math.PI / 2;

/** A ring that fills clockwise from the top, with the percentage in its centre. */
export class CircleProgressBar extends Container {
  private readonly band = new Graphics();
  private readonly percentage = new Text({ label: 'progressText', anchor: 0.5, style: bold(125, 0x66b52c) });

  constructor(private readonly ring: Ring) {
    super();
    const empty = new Graphics().circle(0, 0, this.middle).stroke({ width: this.thickness, color: ring.emptyColor });
    this.addChild(empty, this.band, this.percentage);
    this.draw(1);
  }

  play(scope: Scope, full: () => void): void {
    const show = ({ share }: { share: number }) => {
      this.draw(share);
      this.percentage.text = `${Math.round(100 * share)}%`;
    };
    scope.tween({ share: 0 }).to({ share: 1 }, this.ring.ms).onUpdate(show).once('complete', full).start();
  }

  private get thickness(): number {
    return this.ring.radius - this.ring.holeRadius;
  }

  private get middle(): number {
    // A stroke is centred on its path, so the path runs halfway between the two radii. With radius
    // 350 and holeRadius 200, the thickness is 150 and the path lies at 275, which covers 200 to
    // 350.
    return this.ring.radius - this.thickness / 2;
  }

  private draw(share: number): void {
    const { band, middle, thickness } = this;
    const { color } = this.ring;
    // A share of 0.25 gives the angle 0, which is the right-hand side of the ring.
    const end = TOP + share * 2 * Math.PI;
    band.clear();
    if (share > 0) band.arc(0, 0, middle, TOP, end).stroke({ width: thickness, color });
    // Discs as wide as the band round off both of its ends. At share 0 they coincide, so a dot at
    // the top is already visible.
    for (const angle of [TOP, end]) band.circle(middle * Math.cos(angle), middle * Math.sin(angle), thickness / 2).fill(color);
  }
}
