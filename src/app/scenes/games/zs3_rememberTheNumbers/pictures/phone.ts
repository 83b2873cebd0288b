/** A toy phone with a bear's ears, and everything that its screen shows. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, thick } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { notes } from '#workshop/scenery/button';
import { NUMBER_COLORS, numeral } from '#workshop/scenery/digits';
import { heart } from '#workshop/scenery/emblems';
import { area, cutOut, flat, groundShadow, ovalShadow, soft } from '#workshop/scenery/plain';
import { ball, floorLamp, teddy } from '#workshop/scenery/playroom';
import { archedWindow, bunting, stripedWall } from '#workshop/scenery/room';
import { cloudFrame } from '#workshop/scenery/sky';
import { CASE, DIGITS, H, KEY, W } from '../measures.ts';

/**
 * Besides the outlines of `even`, this colours the receiver's outline, the smiley's features, the
 * notes and the shadow under each digit.
 */
const INK = '#4b2a3f';
const CORAL = '#ff7b6b';
export const GREEN = '#43c553';

/** Returns a shape without shading. The game mirrors one half of the phone's case, so light from one side would look wrong. */
const even = (d: string, fill: string, line = 0): Shape => ({ d, fill, line, lineColor: INK, shade: 0, gloss: 0 });
/**
 * The upper and lower edges of the shell, measured from the middle of the screen. The 80 pixels
 * above it make room for the ears: an ear's centre is at TOP + 16, its radius is 88 and half its
 * outline is 6, so it ends 78 pixels above TOP, 2 pixels inside the picture.
 */
const [TOP, BOTTOM] = [-CASE.top + 80, CASE.bottom - 8];
/**
 * The shell stays 8 pixels inside the case on the left, the right and at the bottom. Half of its
 * 12 pixel outline takes 6 of them, so 2 remain before the edge at which the picture is cut.
 */
const shell = box(0, (TOP + BOTTOM) / 2, 2 * CASE.side - 16, BOTTOM - TOP, 130);

/**
 * The origin is the middle of the screen. Everything is centred on x = 0 or drawn as a pair,
 * because one half is mirrored to make the other; a shape on one side only would be lost or appear
 * twice. The ears come first so that the shell covers their lower parts. The painted screen is 2
 * pixels larger on each side than W by H, so no gap shows around the live screen that lies on it.
 */
export const phoneCase: Shape[] = [
  ...[-350, 350].flatMap((x) => [even(ellipse(x, TOP + 16, 88), CORAL, 12), even(ellipse(x, TOP + 8, 50), '#ffd3c4')]),
  even(shell, '#e2564f', 12),
  even(box(0, (TOP + BOTTOM) / 2 - 8, 2 * CASE.side - 56, BOTTOM - TOP - 52, 112), CORAL),
  even(box(0, 0, W + 44, H + 44, 36), '#fff3dc', 8),
  { ...even(box(0, 0, W + 4, H + 4, 4), '#6f6bd8', 6), fade: ['#5d8be8', '#8d74e0'] },
  even(ellipse(0, -655, 92, 54), '#ffe6d4'),
  even(ellipse(0, -678, 28, 19), INK),
  { d: 'M-44 -644Q-22 -618 0 -646Q22 -618 44 -644M0 -646V-666', line: 9, lineColor: INK },
  ...[-1, 1].flatMap((side) => [
    even(ellipse(side * 170, -695, 27, 32), INK),
    even(ellipse(side * 176, -707, 9), '#ffffff'),
    even(ellipse(side * 262, -645, 44, 26), '#ffa9a0'),
  ]),
  even(box(0, 628, 190, 44, 22), '#ffd84d', 8),
];

/** Returns a telephone receiver, tilted as on every call button. It is about 100 pixels wide. */
export const receiver = (): Shape[] =>
  placed(
    [
      {
        d: join(thick('M-42 2Q0 -26 42 2', 22), box(-40, 12, 36, 30, 11), box(40, 12, 36, 30, 11)),
        fill: '#ffffff',
        line: 4,
        lineColor: INK,
        shade: 0.2,
      },
    ],
    {
      turn: 225,
    },
  );

/** The phone in an animal's hand: a small one of the same make, tilted like the hand. */
const smallPhone: Shape[] = placed(
  [
    ...[-22, 22].map((x) => even(ellipse(x, -50, 13), CORAL, 5)),
    even(box(0, 0, 70, 110, 20), CORAL, 5),
    even(box(0, -8, 48, 66, 8), '#fff3dc', 4),
    even(box(0, -8, 34, 52, 3), '#8d9bf0'),
    even(box(0, 40, 22, 9, 4), '#ffd84d'),
  ],
  { turn: 135 },
);

/**
 * The outline adds 3.5 pixels to the radius, so a frame has to be larger than 2 * r. A call button
 * with radius 80 reaches 83.5, which fits into the 86 pixels on each side of its frame.
 */
export const round = (r: number, fill: string): Shape => ({ d: ellipse(0, 0, r), fill, line: 7, shine: 0.6 });

/**
 * The outline colour has to follow the spread to be sure to win over anything that `round` sets.
 * The eyes are open strokes without a fill. The same shapes serve as the picture SMILE and as the
 * five dancers.
 */
const smiley: Shape[] = [
  { ...round(60, '#ffdf4d'), lineColor: INK },
  { d: 'M-32 -10q10 -20 20 0M12 -10q10 -20 20 0', line: 7, lineColor: INK },
  { d: 'M-32 10H32C28 48 -28 48 -32 10Z', fill: '#b8354f', line: 5, lineColor: INK, shade: 0 },
];

/** A white digit with a soft shadow. The game tints those of the telephone numbers. */
const digit = (n: number): Frame => ({
  size: [n === 1 ? 76 : 102, 150],
  shapes: [
    ...placed(numeral(n, 130, { fill: INK, line: 0, alpha: 0.35, blur: 4 }), { y: 5 }),
    ...numeral(n, 130, { fill: '#ffffff', line: 0, shade: 0.3 }),
  ],
});
/** A key without a sign. The game tints it. */
const key: Frame = {
  size: [KEY.w, KEY.h],
  shapes: [
    { d: box(0, 8, KEY.w - 24, KEY.h - 32, 52), fill: '#b9b2c4', line: 0 },
    { d: box(0, -8, KEY.w - 24, KEY.h - 32, 52), fade: ['#ffffff', '#ececf2'], line: 0 },
    { d: box(0, -KEY.h / 2 + 30, KEY.w - 110, 10, 5), fill: '#ffffff', line: 0, alpha: 0.9, blur: 2 },
  ],
};
/**
 * The green and the red call button differ in nothing but this colour; the receiver is a picture
 * of its own.
 */
const button = (fill: string): Frame => ({ size: [172, 172], scale: 1.2, shapes: [round(80, fill)] });

/** The room in which a character answers the child's call. */
const room: Shape[] = [
  ...stripedWall(W, 800, { colors: ['#ffe3b8', '#ffecc9'] }),
  ...placed(archedWindow(), { x: 170, y: 500, scale: 0.72 }),
  ...placed(bunting(W), { y: 30 }),
  area(0, 790, W, H, '#f3c99a', '#e6b07c'),
  flat(W / 2, 790, W, 26, '#fffaf0'),
  ...placed(floorLamp('#ff9f86'), { x: 780, y: 830, scale: 1.35 }),
  // A sofa
  groundShadow(W / 2, 886, 800),
  soft(box(W / 2, 650, 680, 330, 110), '#5fc4c0', 0.6),
  soft(box(W / 2, 800, 640, 130, 50), '#7ad6cf', 0.6),
  ...[-1, 1].map((side) => soft(box(W / 2 + side * 340, 780, 130, 220, 62), '#4fb4b2', 0.6)),
  { d: ellipse(W / 2, 1040, 400, 84), fill: '#ffd2dc', line: 14, lineColor: '#fff2f4', shade: 0 },
  groundShadow(W / 2 - 20, 1048, 420),
  ...placed(teddy('#d9a06a'), { x: 110, y: 1010, scale: 1.2 }),
  ...placed(ball('#ff8a7c', '#fff3c4'), { x: 800, y: 1030, scale: 1.2 }),
];

/**
 * The two parts of the case meet at y = 0, so they share one scale. It is spread after `cutOut`
 * and therefore replaces any scale that comes from there.
 */
const pixels = { scale: 0.7 };

/**
 * The keys are the names by which the game finds its textures; the digits are stored under '0' to
 * '9' style names, without a prefix. Each part of the case is cut from the left half of
 * `phoneCase`: the first from y = 0 down to CASE.bottom, the second from -CASE.top down to 0. BLIK
 * is drawn around its centre, so its triangle starts in the corner at -W / 2, -H / 2, while the
 * room is cut from a drawing whose corner is at 0, 0.
 */
export const still: Sheet = {
  ...Object.fromEntries(DIGITS.map((n) => [n, digit(n)])),
  KEY: key,
  KORPUS_1_L: { ...cutOut(-CASE.side, 0, CASE.side, CASE.bottom, phoneCase), ...pixels },
  KORPUS_2_L: { ...cutOut(-CASE.side, -CASE.top, CASE.side, CASE.top, phoneCase), ...pixels },
  SHADOW: { size: [900, 100], scale: 0.3, shapes: [ovalShadow(10, 0, 390, 32)] },
  Fon: { ...cutOut(0, 0, W, H, room), ...pixels },
  BLIK: { size: [W, H], scale: 0.25, shapes: [{ d: `M${-W / 2} ${-H / 2}h520L${-W / 2} 60Z`, fill: '#ffffff', line: 0, alpha: 0.1 }] },
  CLOUD_1: cloudFrame(520, 300, 1.5),
  BG: button(GREEN),
  BR: button('#f4493f'),
  PHONE: { size: [130, 130], scale: 1.2, shapes: receiver() },
  HANDSET: { size: [150, 150], scale: 1.2, shapes: smallPhone },
  SMILE: { size: [136, 136], shapes: smiley },
  NOTES: { size: [140, 140], shapes: placed(notes(INK), { scale: 1.1 }) },
  HEART: {
    size: [72, 64],
    scale: 1.5,
    shapes: [{ d: heart(0, 0, 29), fill: '#ff4d7d', line: 3, shine: 0.8 }],
  },
};

/**
 * The radii are 225, 280 and 335. The smallest wave still clears the green button, whose radius is
 * 164. The names link the parts to their tracks in the clip.
 */
const WAVES = [1, 2, 3].map((i) => ({ name: `wave${i}`, r: 170 + i * 55 }));
/**
 * Returns an arc on the left and one on the right. The ends lie at 0.87 * r to the side and r / 2
 * above and below, which is 30 degrees from the horizontal, so each arc spans 60 degrees. For r =
 * 225 they are at x = 196 and y = 112.5 on either side. The sweep flag differs between the sides
 * so that both arcs bulge outwards.
 */
const arcs = (r: number) =>
  [-1, 1].map((side) => `M${side * r * 0.87} ${-r / 2}A${r} ${r} 0 0 ${side > 0 ? 1 : 0} ${side * r * 0.87} ${r / 2}`);

/**
 * The waves are listed first, behind the button, and start hidden. In the clip their start times
 * are 0.05, 0.2 and 0.35, so they spread from the inside out, and they share the end time 0.75.
 * The clip runs on to 0.95, which leaves a short pause before it repeats if it is looped. Tracks
 * find their parts by name, so a renamed part needs the same change in the clip.
 */
export const ring: Prop = {
  name: 'ring',
  ...pixels,
  parts: [
    ...WAVES.map(({ name, r }) => ({
      name,
      at: [0, 0] as const,
      hidden: true,
      shapes: [{ d: arcs(r).join(''), line: 22, lineColor: GREEN }],
    })),
    { name: 'button', at: [0, 0], shapes: [round(164, GREEN)] },
    { name: 'receiver', at: [0, 0], shapes: placed(receiver(), { scale: 2 }) },
  ],
  clips: {
    ring: clip(0.95, swing('receiver.turn', 0, 0.65, 4, 16), ...WAVES.map(({ name }, i) => show(name, 0.05 + i * 0.15, 0.75, name, null))),
  },
};

/** Returns an animation of five smileys or notes in a row. They appear one after the other, dance, and disappear. */
function dancers(name: string, drawn: (i: number) => Shape[]): Prop {
  // The dancers stand at x = -320, -160, 0, 160 and 320. The offset is given twice, as the part's
  // own position and as that of its shapes; both have to stay equal for a dancer to grow and turn
  // around its own middle.
  const parts = [0, 1, 2, 3, 4].map((i) => ({
    name: `dancer${i}`,
    at: [(i - 2) * 160, 16] as const,
    shapes: placed(drawn(i), { x: (i - 2) * 160, y: 16 }),
  }));
  // Each dancer starts 0.07 seconds after the one before: the first grows from 0.01 to 0.25, the
  // last from 0.29 to 0.53. All shrink together from 1.55 to 1.8, when the clip ends. The 0.01
  // keeps the first dancer's second key apart from the one at 0. Neighbours tilt in opposite
  // directions.
  const moves = parts.flatMap(({ name }, i) => {
    const size = `0 0, ${0.01 + i * 0.07} 0 rise, ${0.25 + i * 0.07} 1, 1.55 1 fall, 1.8 0`;
    return [sized(name, size), swing(`${name}.y`, 0.1 + i * 0.07, 1.7, 3, -26, 0), swing(`${name}.turn`, 0, 1.8, 2, i % 2 ? 16 : -16)];
  });
  return { name, ...pixels, parts, clips: { [name]: clip(1.8, ...moves) } };
}

export const smiles = dancers('smiles', () => smiley);
/**
 * The prop and its clip are called 'notes', unlike this constant. The inner list picks one colour
 * for each dancer and needs an entry for all five, since the `!` hides a missing one from the
 * compiler.
 */
export const tune = dancers('notes', (i) => notes(INK).map((shape) => ({ ...shape, fill: NUMBER_COLORS[[1, 4, 2, 5, 6][i]!] })));

/**
 * The angles lie around 270 degrees, which is straight up, and `noRotation` keeps the hearts
 * upright while they fly that way. A lifetime of -1 lets the emitter run until it is stopped. With
 * a new heart every 0.14 seconds and at most 1.7 seconds of life, about 12 exist at once, below
 * the limit of 20.
 */
export const heartParticles = {
  alpha: { start: 1, end: 0.2 },
  scale: { start: 0.35, end: 0.9, minimumScaleMultiplier: 0.6 },
  speed: { start: 130, end: 70, minimumSpeedMultiplier: 0.7 },
  startRotation: { min: 235, max: 305 },
  noRotation: true,
  lifetime: { min: 1.2, max: 1.7 },
  frequency: 0.14,
  emitterLifetime: -1,
  maxParticles: 20,
  pos: { x: 0, y: 0 },
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 30 },
};
