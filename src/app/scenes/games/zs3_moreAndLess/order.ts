import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { copies, paintFigure } from '#kit/cast/shadow';
import { popIn } from '#kit/motion/glide';
import { boxPlaces, PERS_BOX } from './config.ts';
import type { Turn } from './turns.ts';

/** The picture is shown small, so it is painted smaller too. */
const PAINTED = 0.7;

/** For those who cannot read the wanted number: a small box with as many in it. */
export class Order {
  constructor(
    private readonly scope: Scope,
    /** The inside of the small box, in the units of the large one. */
    private readonly inside: Container,
  ) {}

  show({ kind, wanted }: Turn): void {
    const { scope, inside } = this;
    const first = paintFigure({ kind, box: { w: PERS_BOX.w * PAINTED, h: PERS_BOX.h * PAINTED } });
    const places = boxPlaces(wanted);
    for (const [i, picture] of copies(first, wanted).entries()) {
      inside.addChild(Object.assign(picture, { ...places[i] })).scale.set(0);
      scope.after(600 + 100 * i, () => popIn(scope, picture, 300, Easing.outBack, 1 / PAINTED));
    }
  }

  async clear(): Promise<void> {
    const { scope, inside } = this;
    await scope.move(inside, { alpha: 0 }, 250);
    Utils.cleanup(inside);
    inside.alpha = 1;
  }
}
