/** Two great eggs without faces, and who comes out of them. */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon } from '#workshop/drawing/path';
import { clip, event, hop, type Moves, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, pop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { eye, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures } from '../config.ts';

const INK = '#4b2a3f';
const SEAM = 'L-32 -58L-16 -76L0 -56L18 -76L34 -58L50 -70';

/** A shell of two halves, 140 `k` high; whoever is inside is drawn between them. */
function shell(k: number, color: string, speckles: string, inside: Part[]): Part[] {
  const sized = (...shapes: Shape[]) => placed(shapes, { scale: k });
  const spots = [ellipse(-18, -108, 9), ellipse(20, -92, 6), ellipse(-26, -32, 7), ellipse(22, -26, 10)].map((d) => patch(d, speckles));
  const rim = (d: string) => stroke(d, 4, '#9a8268');
  const [top, bottom] = ['C44 -112 24 -140 0 -140S-44 -112 -50 -70', 'C56 -24 32 0 0 0S-56 -24 -50 -70'];
  const half = (edge: string) =>
    sized(
      {
        d: `M-50 -70${SEAM}${edge}Z`,
        fill: color,
        line: 1.5,
        lineColor: color,
        shade: 0,
        inside: [patch('M30 -140Q44 -20 -30 4H60V-140Z', '#6b5a7a', 0.12), ...spots],
      },
      rim(`M50 -70${edge}`),
    );
  return [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(0, -2, 120 * k)] },
    { name: 'egg', at: [0, 0] },
    ...inside,
    { name: 'cup', at: [0, 0], on: 'egg', shapes: half(bottom) },
    { name: 'cap', at: [0, -100 * k], on: 'egg', shapes: half(top) },
    {
      name: 'crack',
      at: [0, 0],
      on: 'egg',
      hidden: true,
      shapes: sized(rim(`M-50 -70${SEAM}`)),
      more: { short: sized(rim('M-50 -70L-32 -58L-16 -76L0 -56')) },
    },
  ];
}

const from = (time: number, part: string, picture: string | null = part): Moves => ({ show: { [part]: [[time, picture]] } });
const bursting = (at: number, who: string): Moves[] => [
  swing('egg.turn', 0, at, 3, 9),
  move({ 'cap.y': `${at} 0 rise, ${at + 0.5} -190`, 'cap.x': `${at} 0, ${at + 0.5} -60`, 'cap.turn': `${at} 0, ${at + 0.5} -120` }),
  from(at + 0.5, 'cap', null),
  from(at, who),
  pop(who, at, at + 0.5),
];
const hatched = (...who: string[]): Moves[] => [from(0, 'cap', null), from(0, 'crack'), ...who.map((part) => from(0, part))];

const FUR = '#f4eefa';
const rabbit: Shape[] = [
  thing(ellipse(-44, -62, 15), '#ffffff'),
  thing(ellipse(-4, -70, 40, 44), FUR),
  thing(ellipse(14, -32, 28, 11), FUR),
  ...[-8, 22].flatMap((x) => [thing(ellipse(x, -196, 13, 42), FUR), patch(ellipse(x, -194, 6, 28), '#ffb9c8')]),
  thing(ellipse(10, -134, 42, 36), FUR),
  ...eye(-2, -140, 10, 1),
  ...eye(28, -140, 10, 1),
  patch(ellipse(15, -124, 6, 5), '#f06a8a'),
  stroke('M4 -115q11 8 22 0', 3, INK),
];

export const rabbitEgg = setProp(figures.eggChickenLeft, [-495, 878], {
  name: 'rabbitEgg',
  parts: shell(1.2, '#f7ecd4', '#dcc7a0', [
    { name: 'way', at: [0, 0] },
    { name: 'rabbit', at: [0, -30], on: 'way', hidden: true, shapes: rabbit },
  ]),
  clips: {
    'EGG-CIPA-1': clip(1.6, from(0.2, 'crack', 'short'), from(0.55, 'crack'), ...bursting(0.9, 'rabbit')),
    'EGG-CIPA-3': clip(0.5, ...hatched('rabbit'), hop('rabbit', 'rabbit', 0, 0.5, 80)),
    'EGG-MOVE-RIGHT': clip(5.5, move({ 'way.x': '0.1 0 line, 5.5 1900', 'way.y': '0.3 0, 0.6 22' }), event(5.4, 'stop_sound')),
  },
});

const FEATHERS = '#ffd84a';
const chick: Shape[] = [
  stroke('M0 -128q-4 -16 -14 -18M0 -128q4 -18 14 -18', 5, '#f5a23a'),
  thing(ellipse(0, -90, 40, 40), FEATHERS),
  ...eye(-15, -102, 10),
  ...eye(15, -102, 10),
  thing(polygon([-10, -88], [10, -88], [0, -73]), '#ff8a3a', { line: 3 }),
];
const wings = [-1, 1].map(
  (s, i): Part => ({
    name: `wing${i}`,
    at: [s * 34, -88],
    on: 'bird',
    hidden: true,
    shapes: [thing(ellipse(s * 52, -86, 24, 13), FEATHERS, { line: 4 })],
  }),
);

export const birdEgg = setProp(figures.eggChickenRight, [246, 822], {
  name: 'birdEgg',
  parts: shell(1, '#dff1ec', '#a9d2c8', [
    { name: 'way', at: [0, -80] },
    ...wings,
    { name: 'bird', at: [0, -50], on: 'way', hidden: true, shapes: chick },
  ]),
  clips: {
    'EGG-CIPA-1-1': clip(2.4, from(0, 'crack', 'short'), swing('egg.turn', 0, 0.6, 2, 8)),
    'EGG-CIPA-1-2': clip(1.6, from(0, 'crack'), swing('egg.turn', 0, 0.7, 3, 11), move({ 'cap.y': '0.1 0, 0.3 -12, 0.5 0' })),
    'EGG-CIPA-1-3': clip(1.3, from(0, 'crack'), ...bursting(0.4, 'bird')),
    'EGG-CIPA-1-4': clip(
      0.3,
      ...hatched('bird', 'wing0', 'wing1'),
      swing('wing0.turn', 0, 0.3, 1, 44),
      swing('wing1.turn', 0, 0.3, 1, -44),
    ),
    'EGG-MOVE-RANDOM': clip(
      14,
      move({
        'way.x': '0 0, 1.5 -20, 4 -380, 6 -150, 8.5 260, 11 -40, 13 0, 14 0',
        'way.y': '0 0, 1.5 -400, 3 -560, 4.5 -420, 6.5 -620, 8.5 -440, 11 -480, 13 0, 14 0',
        'way.turn': '0 0, 3 -14, 7 14, 10 -10, 13 0',
      }),
    ),
  },
});
