/** Two large acorns, and the rabbit and the chick that hatch from them. */
import { darker, type Shape } from '#workshop/drawing/paint';
import { ellipse, polygon, puffs, thick } from '#workshop/drawing/path';
import { clip, event, hop, type Moves, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, pop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { eye, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures } from '../config.ts';

/**
 * Builds both acorns with one function and gives them clips in which they shake, crack open and
 * release an animal. The animal is a hidden part between the back and the front of the acorn, and
 * it hangs on an empty part named `way` that carries it along its path. The shell does not hang on
 * `way`, so it stays behind when the animal leaves. The helpers for the clips rely on the part
 * names `nut`, `cap` and `crack` that the acorn sets.
 */
const INK = '#4b2a3f';
const HUSK = '#cfa984';

/** An acorn whose cap comes off. Its height is 146 times `k`, and the animal `inside` is drawn between its back and its front. */
function acorn(k: number, color: string, inside: Part[]): Part[] {
  // This scales shapes but not pivots, so a pivot away from the origin, like that of the cap, has
  // to be multiplied by `k` by hand. The parts in `inside` keep their own size.
  const sized = (...shapes: Shape[]) => placed(shapes, { scale: k });
  const outlined = (d: string, fill: string, more: Shape[] = []) =>
    thing(d, fill, { line: 3, lineColor: '#a8835c', shade: 0.3, inside: more });
  // The middle row is shifted by half an arc, 12, so the scales overlap like tiles: row 0 starts
  // at x -60 and row 1 at -48.
  const scales = [-112, -96, -80].flatMap((y, row) =>
    [-2, -1, 0, 1, 2].map((i) => stroke(`M${i * 24 + (row % 2) * 12 - 12} ${y}q12 14 24 0`, 3, darker(HUSK, 0.16))),
  );
  const leaf = puffs(0, 0, 1, [8, -2, 8], [24, -8, 14], [44, -13, 16], [65, -19, 14], [82, -24, 8]);
  // The full crack and its `short` picture share their first points, so the crack seems to grow
  // when one replaces the other.
  const crack = (d: string) => sized(stroke(d, 4, '#6b4a34'));
  // The order of the list is the order of painting: the dark opening, then the animal, then the
  // cup that hides its lower part. Cup, cap and crack hang on `nut` and shake with it, while the
  // animal does not.
  return [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(0, -2, 120 * k)] },
    {
      name: 'leaves',
      at: [0, 0],
      shapes: [false, true].flatMap((mirrored) =>
        placed([thing(leaf, '#cfc07a', { line: 0 }), stroke('M0 0L78 -22', 3, '#b3a25c')], {
          y: -4 * k,
          scale: 0.8 * k,
          mirrored,
        }),
      ),
    },
    { name: 'nut', at: [0, 0], shapes: sized(patch(ellipse(0, -76, 48, 12), '#6b4a34')) },
    ...inside,
    {
      name: 'cup',
      at: [0, 0],
      on: 'nut',
      shapes: sized(
        outlined('M-50 -76C-55 -38 -34 -16 -9 -11L0 2L9 -11C34 -16 55 -38 50 -76Q0 -56 -50 -76Z', color, [
          stroke('M-27 -70q0 34 17 56M0 -70v56M27 -70q0 34 -17 56', 4, darker(color, 0.12)),
        ]),
      ),
    },
    {
      name: 'cap',
      at: [0, -100 * k],
      on: 'nut',
      shapes: sized(
        outlined(thick('M0 -124Q2 -138 12 -144', 9), HUSK),
        outlined('M-60 -72C-62 -112 -34 -130 0 -130S62 -112 60 -72Q0 -46 -60 -72Z', HUSK, scales),
      ),
    },
    {
      name: 'crack',
      at: [0, 0],
      on: 'nut',
      hidden: true,
      shapes: crack('M14 -62L4 -48L18 -38L8 -24M-24 -62L-16 -50L-26 -42'),
      more: { short: crack('M14 -62L4 -48L18 -38') },
    },
  ];
}

/**
 * The picture stays from this time on, with no end, and null hides the part. Two calls can follow
 * each other on one part, as with the short crack at 0.2 and the full one at 0.55.
 */
const from = (time: number, part: string, picture: string | null = part): Moves => ({ show: { [part]: [[time, picture]] } });
/**
 * With `at` 0.9 the nut shakes until 0.9, then the cap flies up and to the left and vanishes at
 * 1.4, while the animal pops up over the same half second. A clip therefore has to last at least
 * `at` + 0.5.
 */
const bursting = (at: number, who: string): Moves[] => [
  swing('nut.turn', 0, at, 3, 9),
  move({ 'cap.y': `${at} 0 rise, ${at + 0.5} -190`, 'cap.x': `${at} 0, ${at + 0.5} -60`, 'cap.turn': `${at} 0, ${at + 0.5} -120` }),
  from(at + 0.5, 'cap', null),
  from(at, who),
  pop(who, at, at + 0.5),
];
/**
 * Sets at time 0 the state in which `bursting` ends, for clips that play after the hatching.
 */
const hatched = (...who: string[]): Moves[] => [from(0, 'cap', null), from(0, 'crack'), ...who.map((part) => from(0, part))];

const FUR = '#f4eefa';
/**
 * The head comes after the ears and covers their lower ends, and the body covers part of the tail.
 */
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

/**
 * The hop moves `rabbit` and the run moves `way`, so the two use separate tracks.
 */
export const rabbitNut = setProp(figures.eggChickenLeft, [-634, 838], {
  name: 'rabbitNut',
  parts: acorn(1.05, '#f2d09c', [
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
/**
 * The wings hang on `bird` but are listed before it, so they follow its movement while its body
 * covers their roots. They are hidden separately, and a clip that needs them has to show them by
 * name.
 */
const wings = [-1, 1].map(
  (s, i): Part => ({
    name: `wing${i}`,
    at: [s * 34, -88],
    on: 'bird',
    hidden: true,
    shapes: [thing(ellipse(s * 52, -86, 24, 13), FEATHERS, { line: 4 })],
  }),
);

/**
 * The pivot of `way` lies at the height of the chick's body, so it tilts in flight around itself
 * and not around the ground. The flight ends at 0, 0 after 13 seconds and rests there for the last
 * one.
 */
export const birdNut = setProp(figures.eggChickenRight, [394, 742], {
  name: 'birdNut',
  parts: acorn(0.8, '#ecd49a', [
    { name: 'way', at: [0, -80] },
    ...wings,
    { name: 'bird', at: [0, -50], on: 'way', hidden: true, shapes: chick },
  ]),
  clips: {
    'EGG-CIPA-1-1': clip(2.4, from(0, 'crack', 'short'), swing('nut.turn', 0, 0.6, 2, 8)),
    'EGG-CIPA-1-2': clip(1.6, from(0, 'crack'), swing('nut.turn', 0, 0.7, 3, 11), move({ 'cap.y': '0.1 0, 0.3 -12, 0.5 0' })),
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
