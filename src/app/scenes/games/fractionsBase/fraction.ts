import { Container, Graphics } from 'pixi.js';
import { Easing } from '#engine/easing';
import { RichText } from '#engine/ui/richText';
import type { Point } from '#engine/utils/busEvents';
import { digitFill } from '#kit/counting/digits';
import { glide } from '#kit/motion/glide';
import { CUT, FONT, textAnimationDuration } from './config.ts';
import type { Kitchen } from './draft.ts';
import { textFinalScale } from './tables.ts';

/** Width of the white outline around the digits and the bar. It makes them stand out against the pizza box. */
const RIM = 7;
/** Background of the fraction while it flies over the pizza. */
const BADGE = { rx: 125, ry: 170, rim: { color: CUT.color, width: 6 } };

/** Returns the fraction 1/`count`. Its origin is the middle of the bar. */
function fraction(count: number, fill: number): Container {
  const figure = (number: number, y: number) => {
    const style = {
      fontFamily: FONT.key,
      fontSize: 150,
      fill: digitFill(fill),
      stroke: { color: 'white', width: 2 * RIM, join: 'round' },
    } as const;
    return Object.assign(new RichText({ text: `${number}`, style }), { anchor: 0.5, y });
  };
  const bar = new Graphics().roundRect(-50, -10, 100, 20, 10).stroke({ color: 'white', width: 2 * RIM });
  bar.roundRect(-50, -10, 100, 20, 10).fill(fill);
  return new Container({ eventMode: 'none', children: [figure(1, -78), bar, figure(count, 82)] });
}

/**
 * Shows the fraction of a slice. It first flies from the point `at` to the pizza's centre, while it grows and fades. After that, it lies at `at`,
 * under the slice.
 */
export async function showFraction({ scope, nodes }: Kitchen, count: number, color: number, at: Point): Promise<void> {
  const ms = textAnimationDuration;
  const label = nodes.topTextContainer.addChild(fraction(count, color));
  const badge = label.addChildAt(new Graphics().ellipse(0, 0, BADGE.rx, BADGE.ry).fill('white').stroke(BADGE.rim), 0);
  Object.assign(label, { position: at, alpha: 0, scale: 0.6 });
  await Promise.all([
    scope.move(label, { alpha: 1 }, 0.6 * ms, Easing.outQuad).then(() => scope.move(label, { alpha: 0 }, 0.4 * ms, Easing.inQuad)),
    glide(scope, label, { x: 0, y: 0, scale: 1.5 }, ms),
  ]);
  badge.destroy();
  Object.assign(nodes.bottomTextContainer.addChild(label), { position: at, alpha: 1, scale: textFinalScale[count] });
}
