/** Drawings of children, of hands, and of the characters on the first page. */
import { foodPortrait } from '#components/pers/portrait';
import { inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, puffs, smooth, sym, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { groundShadow } from '#workshop/scenery/plain';

/**
 * Shared by the children and the hands, so that they match.
 */
const SKIN = '#ffd0a8';
/**
 * Also the colour of the line around the mouth.
 */
const EYE = '#4b2a3f';

/** Two eyes and a smile, centred on (0, 0) and 160 wide. */
export const face: Shape[] = [
  ...[-1, 1].flatMap((side): Shape[] => [
    { d: ellipse(side * 88, 46, 26, 17), fill: '#ff8f9f', line: 0, alpha: 0.55 },
    { d: ellipse(side * 54, 0, 17, 23), fill: EYE, line: 0 },
    { d: ellipse(side * 54 - 5, -9, 6), fill: '#ffffff', line: 0 },
  ]),
  { d: 'M-36 52h72q-6 42 -36 42t-36 -42Z', fill: '#c2455f', line: 7, lineColor: EYE, gloss: 0 },
];

/** Head and shoulders, centred on (0, 0) and 560 high. */
const child = (shirt: string, behind: Shape[], hair: Shape[]): Shape[] => [
  ...behind,
  { d: sym('0 140, 120 166, 186 250, 196 330!, 0 330!'), fill: shirt },
  { d: ellipse(0, 146, 48, 46), fill: SKIN, line: 9 },
  ...[-1, 1].map((side): Shape => ({ d: ellipse(side * 154, 10, 28, 34), fill: SKIN, line: 9 })),
  { d: ellipse(0, -10, 156, 152), fill: SKIN, shade: 0.4 },
  ...placed(face, { y: 6 }),
  ...hair,
];

const BROWN = '#9a5b34';
const GINGER = '#f09a3e';

/**
 * Nothing lies behind this head. The hair comes last in the list and covers the top of the head.
 */
export const boy = child(
  '#3fa9f0',
  [],
  [
    {
      d: smooth(
        '-158 -14!, -168 -110, -96 -186, -10 -196!, 20 -228!, 40 -192!, 126 -168, 168 -96, 158 -14!, 122 -84!, 40 -70, -50 -104!, -124 -76',
      ),
      fill: BROWN,
    },
  ],
);

/**
 * The bunches and their ties are in the list of shapes behind the head. The head reaches to x =
 * 156 and a bunch spans 142 to 250, so its inner edge is hidden and it seems to grow from behind
 * the ear. Within each side the tie follows the bunch and therefore lies on top of it. The fringe
 * is drawn after the face.
 */
export const girl = child(
  '#ff6fb5',
  [-1, 1].flatMap((side): Shape[] => [
    { d: ellipse(side * 196, 30, 54, 92), fill: GINGER },
    { d: ellipse(side * 176, -60, 30), fill: '#9a7bea', line: 9 },
  ]),
  [{ d: sym('0 -196, 104 -172, 164 -98, 158 -4!, 84 -60, 0 -124!'), fill: GINGER }],
);

/**
 * The long hair is one rounded box behind the head and the shoulders, 400 wide and so visible on
 * both sides of a head that is 312 wide. The crown follows the whole child, because its lower edge
 * at about y = -160 has to cover the hair, which begins at -190.
 */
export const princess: Shape[] = [
  ...child(
    '#9a7bea',
    [{ d: box(0, 50, 400, 420, 170), fill: '#ffd24a' }],
    [{ d: sym('0 -190, 104 -168, 164 -98, 158 -4!, 84 -60, 0 -120!'), fill: '#ffd24a' }],
  ),
  { d: sym('0 -300!, 46 -226!, 112 -280!, 88 -160!, 0 -170!'), fill: '#ff6fb5', shine: 1 },
];

/** The back of a right hand, centred on (0, 0). */
export const rightHand = (sleeve: string): Shape[] => [
  {
    d: join(
      box(8, 50, 176, 190, 70),
      ...['M-56 10L-74 -112', 'M-10 0L-14 -146', 'M34 0L46 -130', 'M74 20L100 -80', 'M-50 90L-134 22'].map((finger) => thick(finger, 46)),
    ),
    fill: SKIN,
    line: 9,
  },
  { d: box(10, 200, 160, 130, 20), fill: sleeve, line: 9 },
];

/** A round picture with the radius `r`. */
export const medallion = (r: number, ground: string, inside: Shape[]): Shape[] => [
  { d: ellipse(0, 0, r), fill: ground, line: 10, lineColor: inkOf(ground), shade: 0.2, gloss: 0, inside },
];

/**
 * The order is also the drawing order. The strawberry comes last, so it stands in front of its
 * neighbours, and its larger scale supports this.
 */
const GREETERS: [name: string, x: number, scale: number][] = [
  ['pear', -330, 0.56],
  ['orange', 330, 0.56],
  ['strawberry', 0, 0.62],
];

/**
 * The hill must stay first in the list, since the characters stand in front of it.
 */
export const welcome: Shape[] = [
  { d: puffs(0, 300, 1, [-420, 0, 200], [-210, 0, 220], [0, 0, 230], [210, 0, 220], [420, 0, 200]), fill: '#a9e58c', line: 0, shade: 0.3 },
  ...GREETERS.flatMap(([name, x, scale]) => {
    // Only the portrait goes through placed. The shadow gets its position directly, so x and the
    // height 165 must be the same in both calls, or the character would leave its shadow. Each
    // shadow comes before its own character, which keeps it under the feet.
    const { body, joy } = foodPortrait(name);
    return [groundShadow(x, 165, 240), ...placed([...body, ...joy], { x, y: 165, scale })];
  }),
];
