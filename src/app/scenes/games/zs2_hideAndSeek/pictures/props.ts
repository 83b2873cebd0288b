/** Jars, barrels and other things that move when the child taps them. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, type Point, puffs, softStar, sym, thick } from '#workshop/drawing/path';
import { clip, hop, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { hazyProp } from '#workshop/scenery/haze';
import { flat, groundShadow } from '#workshop/scenery/plain';
import { type Node, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures } from '../config.ts';
import { barrel, FADE, LOWER, WALL } from './stores.ts';

/**
 * Places a thing that characters hide behind. Only 5% of the wall's colour is mixed in, against
 * 30% in `setRest`. The still things in stores.ts take their fractions from the same `FADE`, so
 * moving and still hiding places look equally strong.
 */
const setCover = (node: Node, foot: Point, prop: Prop) => setProp(node, foot, hazyProp(prop, WALL, FADE.cover));
/** Places a thing that no character hides behind. Its colours are paler than those of the hiding places. */
export const setRest = (node: Node, foot: Point, prop: Prop) => setProp(node, foot, hazyProp(prop, WALL, FADE.rest));
/**
 * Has no `on`, so it stays on the ground while the thing above it hops or rocks. It has to be the
 * first in `parts`, because later parts are drawn over it.
 */
const shadow = (width: number): Part => ({ name: 'shadow', at: [0, 0], shapes: [groundShadow(0, 0, width)] });

/**
 * Middle of each cookie, measured from the foot of the jar, from the bottom layer to the top. The
 * same pair sets the pivot, the place of the drawing and, through y, the height of the jump. The
 * first cookie starts at 0.3, rises by 38 * 0.85 = 32 and lands at 0.85. The last starts at 0.15,
 * rises by 121 and lands at 1.03. Keep the higher cookies later in the list: they have to leave
 * first and land last, or the lower ones would jump through them. The parity of the index sets the
 * direction of the spin.
 */
const COOKIES = [
  [-44, -38],
  [6, -36],
  [46, -50],
  [-26, -86],
  [26, -94],
  [-42, -132],
  [14, -142],
] as const;

/** A cookie jar. The lid jumps, followed by the cookies. */
export const cookieJar = setRest(figures.tomatosSpine, [206, LOWER], {
  name: 'cookies',
  parts: [
    shadow(190),
    { name: 'jar', at: [0, 0], shapes: [thing(box(0, -98, 168, 196, 36), '#e6f6ee', { inside: [flat(0, -84, 150, 152, '#ffe2b8', 28)] })] },
    ...COOKIES.map(
      ([x, y], i): Part => ({
        name: `cookie${i}`,
        at: [x, y],
        on: 'jar',
        shapes: placed(
          [thing(softStar(5, 32, 20), '#cf9560', { line: 3 }), ...[-10, 10].map((dx) => patch(ellipse(dx, 2, 4), '#fff6e0'))],
          { x, y, turn: i * 50 },
        ),
      }),
    ),
    { name: 'glass', at: [0, 0], on: 'jar', shapes: [{ ...stroke('M-66 -150V-60', 10, '#ffffff'), alpha: 0.7 }] },
    { name: 'lid', at: [0, -200], on: 'jar', shapes: [thing(box(0, -202, 140, 30, 10), '#ffcf4d')] },
  ],
  clips: {
    Pomidori: clip(
      1.3,
      swing('jar.turn', 0, 1.3, 3, 5),
      move({ 'lid.y': '0.1 0 rise, 0.55 -105 fall, 1.1 0', 'lid.turn': '0.1 0, 0.55 -22, 1.1 0' }),
      ...COOKIES.flatMap(([, y], i) => [
        move({ [`cookie${i}.y`]: `${0.3 - i * 0.025} 0 rise, 0.58 ${y * 0.85} fall, ${0.85 + i * 0.03} 0` }),
        swing(`cookie${i}.turn`, 0.1, 1.2, 1, i % 2 ? 50 : -50),
      ]),
    ),
  },
});

/**
 * Shared by the can and its lid, so that the two still match when the lid is in the air.
 */
const TIN = '#c3d0e6';

/** A milk can. It hops, and milk spills out under the lid. */
export const milkCan = setRest(figures.bidonSpine, [-770, 400], {
  name: 'can',
  parts: [
    shadow(230),
    {
      name: 'can',
      at: [0, 0],
      shapes: [
        ...[-1, 1].map((side) => thing(thick(`M${side * 52} -272q${side * 68} 0 ${side * 44} 66`, 14), '#9fadcb')),
        thing(sym('0 -310!, 56 -310!, 54 -268!, 98 -204!, 100 0!, 0 4'), TIN, {
          shine: 1,
          inside: [flat(0, -196, 210, 16, '#9fadcb'), flat(0, -14, 210, 22, '#9fadcb')],
        }),
        patch(ellipse(0, -106, 56), '#6fb1ec'),
        patch('M0 -146q34 44 26 60a28 26 0 0 1 -52 0q-8 -16 26 -60Z', '#ffffff'),
      ],
    },
    {
      name: 'milk',
      at: [0, -310],
      on: 'can',
      hidden: true,
      shapes: [thing(puffs(0, -326, 1, [-52, 4, 24], [-20, -14, 28], [22, -18, 30], [54, 4, 24], [0, 6, 24]), '#ffffff', { line: 4 })],
    },
    { name: 'lid', at: [0, -314], on: 'can', shapes: [thing(ellipse(0, -336, 20, 14), TIN), thing(box(0, -316, 136, 28, 12), TIN)] },
  ],
  clips: {
    Bidon: clip(
      0.95,
      hop('can', 'can', 0, 0.95, 46, 0.1),
      move({ 'lid.y': '0.2 0 rise, 0.5 -100 fall, 0.8 0', 'lid.turn': '0.2 0, 0.5 24, 0.8 0', 'milk.high': '0.22 0, 0.5 1.4, 0.78 0' }),
      show('milk', 0.22, 0.78, 'milk', null),
    ),
  },
});

/** A barrel of pickles. It rocks, its lid opens, and the pickles jump. */
export const bigBarrel = setCover(figures.bochkaSpine, [566, 300], {
  name: 'barrel',
  parts: [
    shadow(270),
    { name: 'rocker', at: [0, 0] },
    ...[-46, 4, 52].map(
      (x, i): Part => ({
        name: `pickle${i}`,
        at: [x, -180],
        on: 'rocker',
        shapes: [
          thing(thick(`M${x} -226q12 36 0 72`, 38), '#74bd52', {
            inside: [-226, -204, -180, -160].map((y, k) => patch(ellipse(x - 2 + (k % 2) * 14, y, 4), '#c9ec9a')),
          }),
        ],
      }),
    ),
    { name: 'body', at: [0, 0], on: 'rocker', shapes: barrel(146, 248, '#c98d5a') },
    {
      name: 'lid',
      at: [126, -250],
      on: 'rocker',
      shapes: [thing(box(0, -268, 50, 20, 8), '#c98d5a'), thing(box(0, -252, 266, 24, 10), '#e0ac76')],
    },
  ],
  clips: {
    Bochka_Big: clip(
      1.33,
      swing('rocker.turn', 0, 1.33, 3, 4),
      move({ 'lid.turn': '0.1 0, 0.35 78, 1.05 72 fall, 1.25 0' }),
      ...[0, 1, 2].map((i) =>
        move({
          [`pickle${i}.y`]: `${0.25 + i * 0.06} 0 rise, ${0.6 + i * 0.06} ${i * 24 - 190} fall, ${0.95 + i * 0.06} 0`,
          [`pickle${i}.turn`]: `0.3 0, 0.65 ${i * 24 - 40}, 1 0`,
        }),
      ),
    ),
  },
});

/**
 * Sideways drift of each bubble, which the clip multiplies by 1.4: the first ends 64 to the left,
 * the second 42 to the right. The length of the list is also the number of bubbles. Each starts
 * 0.08 after the one before, so the fifth ends at 1.12, within the clip of 1.23. A sixth would end
 * at 1.2 and still fit, but a seventh would not.
 */
const BUBBLES = [-46, 30, -14, 52, 4];
/**
 * The radius repeats 13, 17, 21 by index. All bubbles start at y -290, just under the mouth of the
 * bottle at -300, and even the largest is narrower than the neck, which is 25 to each side of the
 * middle. As the body is drawn after them, they come out from behind the neck instead of appearing
 * in front of it.
 */
const bubble = (i: number): Shape[] => [thing(ellipse(0, -290, 13 + (i % 3) * 4), '#d9f7ee', { line: 3, lineColor: '#5fb99a', shine: 1 })];

/** A bottle. Its cork pops, and bubbles rise. */
export const bottle = setCover(figures.bottleSpine, [-322, 112], {
  name: 'bottle',
  parts: [
    shadow(170),
    ...BUBBLES.map((_, i): Part => ({ name: `bubble${i}`, at: [0, -290], hidden: true, shapes: bubble(i) })),
    { name: 'cork', at: [0, -310], on: 'body', shapes: [thing(box(0, -312, 38, 46, 9), '#e0ac76')] },
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        thing(sym('0 -300!, 25 -300!, 30 -262, 54 -236, 92 -184, 124 -124, 126 -60, 98 -14, 76 0!, 0 0!'), '#7fd0ac', { shine: 0.5 }),
        thing(box(0, -298, 64, 18, 9), '#9be0c2'),
        patch(ellipse(0, -92, 66, 50), '#dff2e4'),
        stroke('M0 -62V-122', 5, '#8fc9a4'),
        ...[-74, -96].flatMap((y) => [-1, 1].map((side) => patch(leaf([0, y], [side * 36, y - 20], 10), '#8fc9a4'))),
      ],
    },
  ],
  clips: {
    Butilka: clip(
      1.23,
      move({ 'body.high': '0 1, 0.2 0.86, 0.3 1.08, 0.45 1', 'body.wide': '0 1, 0.2 1.1, 0.3 0.95, 0.45 1' }),
      move({ 'cork.y': '0.22 0 rise, 0.68 -200 fall, 1.15 0', 'cork.turn': '0.22 0 line, 1.1 360' }),
      ...BUBBLES.flatMap((x, i) => {
        // The first bubble lasts from 0.25 to 0.8. The cork leaves at 0.22, so the neck is already
        // open by then. `name` stands for both the part and the picture it shows, and the `null`
        // at the end of `show` hides the bubble again at `to`, when it has risen by 140. Without
        // it, the bubbles would stay in the air above the bottle.
        const [name, from, to] = [`bubble${i}`, 0.25 + i * 0.08, 0.8 + i * 0.08];
        return [
          show(name, from, to, name, null),
          move({ [`${name}.x`]: `${from} 0, ${to} ${x * 1.4}`, [`${name}.y`]: `${from} 0 rise, ${to} -140` }),
        ];
      }),
    ),
  },
});

/**
 * Colour of the pipe and of the stem of the handle. The grip is red, which makes its turn easier
 * to see: the clip takes the handle's width from 1 to -1 and back, once to open the tap and once
 * to close it. The water shows from 0.25 to 1.35, so it starts during the first turn and stops
 * during the second.
 */
const BRASS = '#f5bd42';

/** A water tap on a barrel. It opens, and water runs into a mug. */
export const barrelTap = setRest(figures.kranSpine, [-166, 274], {
  name: 'tap',
  parts: [
    shadow(70),
    { name: 'water', at: [0, -66], hidden: true, shapes: [patch(box(0, -42, 13, 52, 5), '#6fc6f5')] },
    {
      name: 'mug',
      at: [0, 0],
      shapes: [thing(thick('M22 -32q26 10 0 22', 8), '#f58fa6', { line: 3 }), thing(box(0, -20, 50, 40, 9), '#f58fa6', { line: 4 })],
    },
    { name: 'handle', at: [-22, -100], shapes: [thing(box(-22, -104, 9, 24, 3), BRASS), thing(box(-22, -118, 46, 14, 7), '#ee5a52')] },
    { name: 'pipe', at: [-50, -90], shapes: [thing(thick('M-50 -90h32q18 0 18 18', 20), BRASS), thing(box(-54, -90, 12, 36, 5), BRASS)] },
  ],
  clips: {
    Bochka_Idle_0: clip(0.1, move({ 'handle.wide': '0 1, 0.1 1' })),
    Bochka_Smol: clip(
      1.58,
      move({ 'handle.wide': '0 1, 0.15 -1, 0.3 1, 1.25 1, 1.4 -1, 1.55 1', 'water.high': '0.25 0 fall, 0.4 1' }),
      show('water', 0.25, 1.35, 'water', null),
      swing('water.wide', 0.3, 1.3, 5, 1.4, 0.8, 1),
      swing('mug.turn', 0.4, 1.5, 4, 8),
    ),
  },
});
