/**
 * Parts that all planets share. A planet is a globe seen slightly from above. Up to ten characters can stand in two rows on its calm, pale area.
 * Details are below or behind this area.
 */
import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth } from '#workshop/drawing/path';
import { type Clip, clip, event, move, show, swing } from '#workshop/figures/motion';
import { placed, type Spot } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { patch } from '#workshop/scenery/setting';

/** Colour of the planets' outlines. It is softer than the outlines of the characters, which have to stand out when the child counts them. */
export const INK = '#5c4884';
export const LINE = 5;

/** Half the width and half the height of the globe, and the y of its centre. */
export const [RX, RY, MIDDLE] = [250, 222, 2];

export const globe = (fill: string, inside: Shape[] = [], rx = RX): Shape[] => [
  { d: ellipse(0, MIDDLE, rx, RY), fill, line: LINE, shade: 0.6, gloss: 0.3, inside },
];

/** Returns the y of the front edge of the area for the characters. */
export const frontOf = (x: number): number => -30 + 124 * Math.sqrt(Math.max(0, 1 - (x / 274) ** 2));

/** Outline of the area for the characters, which lies over the globe like icing. `wave` is the height of the waves along its edge. */
export function topping(waves: number, wave: number, { rx = RX, reach = 6, lower = 0 } = {}): string {
  const wide = rx + reach;
  const over = Array.from({ length: 13 }, (_, i): Point => {
    const angle = (Math.PI * (12 * i + 180 + 18)) / 180;
    return [wide * Math.cos(angle), MIDDLE + (RY + reach) * Math.sin(angle)];
  });
  const edge = Array.from({ length: 2 * waves + 1 }, (_, i): Point => {
    const x = (wide - 4) * (1 - i / waves);
    const long = 0.6 + 0.4 * Math.sin(i * 2.3);
    return [x, frontOf(x) + lower + (i % 2 ? wave * long : -wave * 0.5)];
  });
  return smooth([...over, ...edge]);
}

export const part = (name: string, ...shapes: Shape[][]): Part => ({ name, at: [0, 0], shapes: shapes.flat() });
/** Parts that the game tints in the planet's colour. They are drawn white. */
export const painted = (...pieces: Shape[][]): Part[] => pieces.map((shapes, i) => part(`PLANETA_PART_${i + 1}`, shapes));
export const at = (x: number, y: number, shapes: Shape[], more: Spot = {}): Shape[] => placed(shapes, { x, y, ...more });

const ground: Part = { name: 'FOOD_CONTAINER', at: [0, 0] };

export const planet = (name: string, parts: Part[], clips: Prop['clips']): Prop => ({
  name,
  ink: INK,
  scale: 1,
  parts: [...parts, ground],
  clips,
});

const eyes = (color?: string): Shape[] =>
  [-18, 18].flatMap((x): Shape[] =>
    color
      ? [
          { d: ellipse(x, 0, 16), fill: color, line: 4 },
          { d: `M${x - 10} 0q10 8 20 0`, line: 4 },
        ]
      : [{ d: ellipse(x, 0, 16), fill: '#ffffff', line: 4 }, patch(ellipse(x, 2, 8), '#3a2a55'), patch(ellipse(x - 3, -2, 3), '#ffffff')],
  );

/**
 * A creature that hides behind the globe and looks out. `behind` and `before` are additional shapes behind and in front of its head, relative to the
 * point between its eyes.
 */
export const lodger = (color: string, behind: Shape[] = [], before: Shape[] = []): Part[] => [
  { name: 'hole', at: [0, 0] },
  {
    name: 'bug',
    at: [0, 0],
    on: 'hole',
    shapes: at(0, -46, [
      ...behind,
      { d: box(0, 36, 84, 130, 42), fill: color, line: LINE, shine: 0.5 },
      ...before,
      { d: 'M-12 26q12 13 24 0', line: 4 },
      ...[-28, 28].map((x) => patch(ellipse(x, 20, 8, 5), '#ff8fa8', 0.7)),
    ]),
  },
  { name: 'eyes', at: [0, -46], on: 'bug', shapes: at(0, -46, eyes()), more: { shut: at(0, -46, eyes(darker(color, 0.05))) } },
];

/**
 * Animations in which the creature looks out from behind the lower half of the globe, each time at a different place. It stays away from the
 * characters, which have to be counted.
 */
export function peeps(name: string, count: number): Record<string, Clip> {
  const places = Array.from({ length: count }, (_, i) => {
    const turn = 130 + (100 * i) / (count - 1);
    const [x, y] = [RX * Math.sin((turn * Math.PI) / 180), MIDDLE - RY * Math.cos((turn * Math.PI) / 180)];
    const out = (to: number) => `0 ${Math.round(to * 0.55)}, 0.6 ${Math.round(to)}`;
    return [`${name}${i + 1}`, clip(0.6, move({ 'hole.x': out(x), 'hole.y': out(y), 'hole.turn': `0 ${turn}, 0.6 ${turn}` }))];
  });
  return {
    ...Object.fromEntries(places),
    Pers_In: clip(1.6, swing('bug.turn', 0.5, 1.6, 1, 16), event(1.55, 'bug_out')),
    Pers_Blink: clip(1.2, show('eyes', 0.1, 0.25, 'shut', 'eyes'), show('eyes', 0.55, 0.7, 'shut', 'eyes'), event(1.15, 'bug_hide')),
  };
}
