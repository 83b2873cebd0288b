/*
 * Describes seven animals as data: colours, eye sizes and outlines written as lists of `x y`
 * points. `friendPortrait` finds an entry by its `name`, passes it to `friendRig` and turns the
 * rig into shapes in one fixed pose. The small helpers build shapes from outlines while the module
 * loads. Outlines that several animals share are constants, so a change to one of them alters each
 * animal that uses it.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, pointsOf, smooth, star, sym } from '#workshop/drawing/path';
import type { Animal } from '#workshop/figures/friend';

/**
 * The cat and the raccoon share this ear. Its x values are all positive, so it describes only the
 * ear on the right. `pointsOf` parses it here, whereas `TUFTED` and `TAIL` stay strings.
 */
const POINTED = pointsOf('86 -390!, 168 -500, 236 -546!, 272 -430, 262 -300!');
const ROUND = pointsOf('126 -380, 160 -476, 240 -500, 298 -440, 284 -340, 230 -290');
/**
 * Half a head: the outline starts and ends at x = 0 and has no negative x. Only the cat and the
 * raccoon use it, and the other animals set no `head`.
 */
const TUFTED = '0 -442, 146 -418, 252 -326, 290 -214, 286 -152, 308 -106!, 264 -86, 262 -46!, 186 -20, 96 6, 0 12';
/**
 * The `tailMarks` of the lion, raccoon and tiger are placed by hand along this curve. For example,
 * the lion's tuft surrounds the last point, (226, 112), and the raccoon's last ring ends at (226,
 * 116). If the curve changes, those marks must move with it.
 */
const TAIL = '60 256, 186 300, 250 214, 226 112';

/**
 * Takes an outline as text, which lets `patches` mirror it by putting a minus before each x that
 * starts with a digit: '52 -470!, 88 -460!' becomes '-52 -470!, -88 -460!'. An x counts only at
 * the start of the text or after a comma and one space, so keep that spacing. An x that is already
 * negative stays as it is and isn't mirrored.
 */
const patch = (outline: string, fill: string): Shape => ({ d: smooth(outline), fill, line: 0 });
/** Returns a patch on the right side of the face and its mirror image on the left. */
const patches = (right: string, fill: string): Shape[] => [patch(right, fill), patch(right.replace(/(^|, )(\d)/g, '$1-$2'), fill)];
/**
 * Unlike `patch`, this takes finished path data, so callers first run their points through
 * `smooth`, `leaf`, `star` or `join`.
 */
const sewn = (d: string, fill: string): Shape => ({ d, fill, line: 7, shade: 0.5, gloss: 0 });

/**
 * Used for both the tail rings and the face stripes of the tiger, so that they keep the same
 * colour.
 */
const STRIPE = '#4a2a1e';

/**
 * Each `name` must be unique, because the lookup stops at the first match, and must equal the text
 * passed to `friendPortrait`, which throws for an unknown name. The same seven names appear in
 * `friendTable` and in the table of spoken names.
 */
export const friends: readonly Animal[] = [
  {
    name: 'cat',
    eyes: {
      white: [64, 76],
      iris: [43, 53],
      color: '#57b22c',
      pupil: 0.38,
      brow: '-30 -108, 0 -120, 30 -108',
      lashes: ['-46 -50, -18 -72, 18 -72, 48 -46, 62 -22, 84 -32'],
    },
    fur: '#f5a04a',
    pale: '#fff0d8',
    shirt: '#4aa8e8',
    trousers: '#3b5fb5',
    shoes: '#ff6f7d',
    head: TUFTED,
    ear: POINTED,
    tail: TAIL,
    whiskers: true,
    marks: [
      patch('-16 -460!, 16 -460!, 0 -346', '#d97a28'),
      patch('-72 -450!, -42 -456!, -50 -374', '#d97a28'),
      patch('72 -450!, 42 -456!, 50 -374', '#d97a28'),
    ],
    badge: [
      sewn(smooth('-56 0, -24 -28, 16 -24, 34 -4, 58 -26!, 54 0, 58 26!, 34 4, 16 24, -24 28'), '#ffffff'),
      { d: ellipse(-30, -6, 5), fill: '#3b5fb5', line: 0 },
    ],
  },
  {
    name: 'lion',
    eyes: { white: [64, 72], iris: [43, 49], color: '#c9741a', brow: '-40 -98, -4 -118, 40 -102' },
    fur: '#f9b53d',
    pale: '#ffeec4',
    shirt: '#e8534f',
    trousers: '#8a4fc0',
    shoes: '#4aa8e8',
    ear: ROUND,
    tail: TAIL,
    tailMarks: [{ d: smooth('226 140, 184 96, 212 60, 222 26!, 256 66, 270 110'), fill: '#b4612a' }],
    behind: [
      {
        d: join(
          ellipse(0, -196, 290, 270),
          ...Array.from({ length: 15 }, (_, i) => {
            // Spreads 15 circles evenly around the mane, 24 degrees apart. The first is at the
            // top, (0, -466), and the sixth, at 120 degrees, is near (260, -61). Dividing by 15
            // rather than 14 keeps the last circle from landing on the first. Neighbours are at
            // most about 125 units apart, less than their diameter of 148, so they overlap without
            // gaps. The divisor must stay equal to `length`.
            const angle = (i / 15) * Math.PI * 2;
            return ellipse(Math.sin(angle) * 300, -196 - Math.cos(angle) * 270, 74);
          }),
        ),
        fill: '#b4612a',
      },
    ],
    badge: [sewn(smooth('-50 34!, -56 -26!, -24 4, 0 -38!, 24 4, 56 -26!, 50 34!'), '#ffd34d')],
  },
  {
    name: 'panda',
    eyes: { white: [63, 71], iris: [42, 49], color: '#7d5a9e', brow: '-24 -118, 0 -126, 24 -118' },
    lids: '#ffffff',
    fur: '#fbfbff',
    pale: '#ffffff',
    shirt: '#ffa63d',
    trousers: '#3fae6a',
    shoes: '#e8534f',
    nose: '#40344a',
    ear: ROUND,
    earColor: '#4b4258',
    marks: patches('40 -150, 34 -250, 104 -316, 184 -262, 196 -170, 130 -106', '#4b4258'),
    badge: [
      [-52, -30],
      [52, -30],
      [0, -56],
    ].map(([x, y]) => sewn(leaf([0, 44], [x!, y!], 17), '#6fd04f')),
  },
  {
    name: 'dog',
    eyes: { white: [64, 74], iris: [43, 52], color: '#8f5220', brow: '-18 -104, 0 -111, 18 -104' },
    fur: '#d99a5b',
    pale: '#fff1da',
    shirt: '#e9564f',
    trousers: '#4a78c8',
    shoes: '#ffd34d',
    nose: '#4a3440',
    tail: '60 256, 176 262, 214 176',
    ear: pointsOf('140 -410, 210 -424, 290 -360, 330 -210, 314 -110, 262 -96, 226 -180, 216 -300'),
    earColor: '#8f5a35',
    earsOver: true,
    marks: [
      patch('24 -190, 30 -310, 110 -346, 186 -280, 176 -150, 90 -120', '#fff1da'),
      patch('-30 -470!, 30 -470!, 36 -360, 0 -180, -36 -360', '#fff1da'),
    ],
    badge: [sewn(join(box(0, 0, 74, 24, 8), ...[-1, 1].flatMap((s) => [ellipse(s * 40, -13, 17), ellipse(s * 40, 13, 17)])), '#ffffff')],
  },
  {
    name: 'monkey',
    eyes: { white: [62, 70], iris: [41, 48], color: '#8a9a1c', brow: '-36 -100, 0 -122, 36 -100' },
    fur: '#9a6238',
    pale: '#ffdfb4',
    shirt: '#57bb5a',
    trousers: '#3b6fc0',
    shoes: '#ffb13d',
    nose: '#7a4a34',
    tail: '60 256, 200 320, 280 230, 236 150, 190 190, 226 222',
    ear: pointsOf('244 -282, 322 -300, 364 -206, 322 -110, 246 -120'),
    behind: [{ d: smooth('-40 -420!, -64 -496!, -22 -474, 0 -530!, 26 -474, 70 -500!, 44 -420!'), fill: '#9a6238' }],
    marks: [{ d: sym('0 -282, 104 -342, 202 -282, 220 -160, 140 -20, 0 14'), fill: '#ffdfb4', line: 0 }],
    badge: [sewn(smooth('-50 -30!, -38 -38!, -16 0, 26 10, 52 -6!, 58 10!, 20 38, -26 30'), '#ffe04a')],
  },
  {
    name: 'raccoon',
    eyes: { white: [63, 68], iris: [42, 46], color: '#1fa0d8', brow: '-34 -100, -4 -114, 36 -110' },
    lids: '#ffffff',
    fur: '#a3a9ba',
    pale: '#f7f8ff',
    shirt: '#8fd04f',
    trousers: '#d8693c',
    shoes: '#5a86ee',
    nose: '#40344a',
    head: TUFTED,
    ear: POINTED,
    tail: TAIL,
    tailMarks: [
      { d: 'M152 294L166 292', line: 44, lineColor: '#565a70' },
      { d: 'M243 236L247 224', line: 44, lineColor: '#565a70' },
      { d: 'M230 130L226 116', line: 44, lineColor: '#565a70' },
    ],
    whiskers: true,
    marks: [
      ...patches('10 -290, 120 -352, 230 -310, 268 -230, 140 -200', '#f7f8ff'),
      ...patches('22 -196, 60 -280, 150 -300, 260 -220, 320 -100, 190 -104, 60 -120', '#565a70'),
    ],
    badge: [sewn(star(0, 2, 54), '#ffe066')],
  },
  {
    name: 'tiger',
    eyes: { white: [64, 73], iris: [43, 50], color: '#e0a010', brow: '-30 -104, 2 -118, 34 -112' },
    fur: '#ff9838',
    pale: '#fff3e0',
    shirt: '#43b9c4',
    trousers: '#5560c8',
    shoes: '#8ed04f',
    ear: ROUND,
    tail: TAIL,
    tailMarks: [
      { d: 'M160 293L164 292', line: 42, lineColor: STRIPE },
      { d: 'M247 222L248 218', line: 42, lineColor: STRIPE },
      { d: 'M230 132L226 116', line: 44, lineColor: STRIPE },
    ],
    whiskers: true,
    marks: [
      patch('-18 -470!, 18 -470!, 0 -330', STRIPE),
      ...patches('52 -470!, 88 -460!, 60 -352', STRIPE),
      ...patches('296 -262!, 196 -250, 290 -216!', STRIPE),
      ...patches('296 -170!, 212 -166, 284 -126!', STRIPE),
    ],
    badge: [sewn(smooth('14 -52!, -36 10!, -6 8!, -16 52!, 38 -12!, 8 -10!'), '#ffe066')],
  },
];
