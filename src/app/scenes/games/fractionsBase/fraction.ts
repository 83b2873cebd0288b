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
const BADGE = { width: 420, height: 330, corner: 90, rim: { color: CUT.color, width: 6 } };
/** A small pizza next to the digits, with one slice in colour. It says the same to children who do not know digits yet. */
const PIE = { x: -82, radius: 78, crust: 0xeebf7a, others: 0xfff3d6 };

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

/** `from` is the direction of the coloured slice's first edge, in degrees. */
function pie(count: number, fill: number, from: number): Graphics {
  const { x, radius, crust, others } = PIE;
  const drawing = new Graphics({ x, angle: from }).circle(0, 0, radius).fill(others);
  const slice = (i: number) =>
    drawing.moveTo(0, 0).arc(0, 0, radius, (2 * i * Math.PI) / count - Math.PI / 2, (2 * (i + 1) * Math.PI) / count - Math.PI / 2);
  slice(0).closePath().fill(fill);
  for (let i = 0; i < count; i++) slice(i).closePath().stroke({ width: 6, color: crust, join: 'round' });
  return drawing.circle(0, 0, radius).stroke({ width: 12, color: crust });
}

/**
 * Shows the fraction of a slice. It first flies from the point `at` to the pizza's centre, while it grows and fades. After that, it lies at `at`,
 * under the slice. `from` is the direction of the slice's first edge.
 */
export async function showFraction({ scope, nodes }: Kitchen, count: number, color: number, at: Point, from: number): Promise<void> {
  const ms = textAnimationDuration;
  const label = nodes.topTextContainer.addChild(fraction(count, color));
  const { width, height, corner, rim } = BADGE;
  const badge = label.addChildAt(
    new Graphics()
      .roundRect(-width / 2, -height / 2, width, height, corner)
      .fill('white')
      .stroke(rim),
    0,
  );
  const share = label.addChild(pie(count, color, from));
  for (const digits of label.children.slice(1, -1)) digits.x += 92;
  Object.assign(label, { position: at, alpha: 0, scale: 0.6 });
  await Promise.all([
    scope.move(label, { alpha: 1 }, 0.6 * ms, Easing.outQuad).then(() => scope.move(label, { alpha: 0 }, 0.4 * ms, Easing.inQuad)),
    glide(scope, label, { x: 0, y: 0, scale: 1.5 }, ms),
  ]);
  badge.destroy();
  share.destroy();
  for (const digits of label.children) digits.x = 0;
  Object.assign(nodes.bottomTextContainer.addChild(label), { position: at, alpha: 1, scale: textFinalScale[count] });
}
