/**
 * Returns the parts and the animation for the icon of a strip puzzle. At first, the character in the icon has the top of another character. This top
 * slides out, and the character's own top slides in.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { clip, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer } from '#workshop/scenery/icon';

interface Mix {
  food: string;
  /** The character whose top is shown at first. `lift` is the distance by which this top is raised so that it fits. */
  stranger: string;
  lift?: number;
  /** Height of the cut above the character's feet, in the units of its drawing. */
  cut: number;
  y: number;
  scale: number;
}

export function mixedUp({ food, stranger, lift = 0, cut, y, scale }: Mix) {
  const spot = { y, scale };
  const seam = y - cut * scale;
  const slice = (shapes: Shape[], top: number, bottom: number): Shape[] => [
    { d: box(0, (top + bottom) / 2, 760 * scale, bottom - top, 0), fill: '#ffffff00', line: 0, inside: shapes },
  ];
  const own = foodPortrait(food);
  const [body, face] = actor('figure', spot, own) as [Part, Part];
  const topOf = (shapes: Shape[]) => slice(shapes, y - 800 * scale, seam);
  const wrong = topOf(placed(foodPortrait(stranger).body, { y: y - lift * scale, scale }));
  const parts: Part[] = [
    { ...body, shapes: slice(body.shapes!, seam - 1, y + 30 * scale) },
    { name: 'top', at: [0, seam], on: 'figure', shapes: wrong, more: { right: topOf(body.shapes!) } },
    face,
  ];
  const swap = (at: number) => `${at} 0 fall, ${at + 0.2} 60 line, ${at + 0.21} -60 rise, ${at + 0.42} 0`;
  const play = clip(
    2.4,
    move({ 'top.x': `${swap(0)}, ${swap(1.95)}` }),
    show('top', 0.205, 2.155, 'right', 'top'),
    cheer('figure', 0.55, 1.6, 16),
  );
  return { parts, play };
}

/** Returns an arrowhead that points to the right. It shows in which direction the top of the character slides. */
export const swipeMark = (x: number, y: number, lineColor: string): Shape => ({ d: `M${x} ${y - 15}l14 15l-14 15`, line: 9, lineColor });
