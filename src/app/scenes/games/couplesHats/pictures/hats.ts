/*
 * Draws eight hats and combines them into one animated skeleton, in which a skin decides which hat
 * is seen. The shapes of all hats lie in the part "felt", with colour keys in place of their outer
 * fills, and `skinOf` supplies the colours for one hat. The clips move a chain of nested parts:
 * "perch" carries the hat between head and floor, "hat" tilts and scales it, and "felt" squashes
 * it. Closing, idle and opening clips begin and end in matching poses, so they can follow each
 * other without a jump.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, puffs, smooth, star, sym } from '#workshop/drawing/path';
import { type Clip, clip, event, hop, type Moves, move, swing } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { flower } from '#workshop/scenery/land';
import { flat } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { coverShadow, guestSize } from '../../couplesBase/pictures/vessel.ts';

const cloth = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: 6, shade: 0.7, gloss: 0.7, inside });
/**
 * The width of 300 exceeds that of every cloth that gets a band, so the strip reaches both edges.
 */
const band = (y: number, high: number, fill: string): Shape => flat(0, y, 300, high, fill);
/**
 * Spans y -35 to 3, so its lower edge rests on the floor line at 0.
 */
const brim = (fill: string): Shape => cloth(box(0, -16, 292, 38, 19), fill);

/** All hats. Each one stands on (0, 0) and is about 290 px wide. */
export const hats = {
  top: [cloth(sym('0 -246, 84 -244, 104 -232, 96 -130, 88 -20!, 0 -20'), '#ee4a5a', band(-62, 50, '#ffd24a')), brim('#ee4a5a')],
  wizard: [
    cloth(
      smooth('-108 -20!, -74 -130, -30 -226, 20 -272, 84 -252!, 48 -220, 70 -130, 108 -20!'),
      '#4fb0f2',
      ...[star(-34, -80, 28), star(44, -104, 20), star(-2, -168, 22)].map((d) => patch(d, '#fff0a0')),
    ),
    brim('#4fb0f2'),
  ],
  straw: [
    cloth(sym('0 -196, 70 -178, 100 -110, 104 -30!, 0 -30'), '#ffd86b', band(-74, 40, '#ff7fa8')),
    cloth(sym('0 -52, 100 -48, 146 -20, 138 2, 70 2, 0 4'), '#ffd86b'),
    ...flower(58, -84, 46, '#ffffff', '#ff9a3d'),
  ],
  bobble: [
    cloth(ellipse(0, -228, 38), '#ffffff'),
    cloth(sym('0 -204, 76 -182, 116 -110, 120 -40!, 0 -40'), '#ff86b8', band(-108, 22, '#ffffff'), band(-156, 22, '#ffffff')),
    cloth(box(0, -32, 262, 70, 28), '#ffe3ee', ...[-90, -54, -18, 18, 54, 90].map((x) => flat(x, -32, 8, 70, '#ffb3d1'))),
  ],
  cowboy: [
    cloth(sym('0 -192, 44 -214, 80 -190, 96 -100, 98 -24!, 0 -24'), '#d9955a', band(-70, 32, '#8a4f30')),
    cloth(sym('0 -42, 84 -48, 124 -76, 146 -92, 148 -50, 110 -6, 0 4'), '#e5a868'),
    { d: star(0, -132, 32), fill: '#ffd24a', line: 5, shade: 0.4 },
  ],
  cook: [
    cloth(join(puffs(0, -176, 1, [-80, 8, 58], [0, -20, 66], [80, 8, 58]), box(0, -100, 184, 130, 4)), '#ffffff'),
    cloth(box(0, -30, 204, 66, 14), '#ffffff', band(-30, 18, '#ff6b6b')),
  ],
  hunter: [
    cloth(leaf([50, -60], [132, -250], 30), '#ff6b4a'),
    cloth(sym('0 -206, 50 -198, 84 -130, 106 -20!, 0 -20'), '#5cc85a', band(-58, 40, '#fff0c2')),
    brim('#5cc85a'),
  ],
  party: [
    cloth(
      sym('0 -250!, 58 -140, 116 -20!, 0 -14'),
      '#ffa63d',
      ...[ellipse(-40, -76, 19), ellipse(34, -96, 19), ellipse(-10, -150, 17), ellipse(76, -52, 16)].map((d) => patch(d, '#ffffff')),
    ),
    cloth(puffs(0, -22, 1, ...[-108, -72, -36, 0, 36, 72, 108].map((x): [number, number, number] => [x, 0, 26])), '#4fd6c8'),
    cloth(ellipse(0, -246, 26), '#4fd6c8'),
  ],
} satisfies Record<string, Shape[]>;

// The skeleton contains the shapes of all hats. Each skin colours only the shapes of one hat, and makes the others invisible.
const all = Object.values(hats);
/**
 * Shapes and skins both build their keys here, so that they agree. The first shape of the wizard's
 * hat, for example, is "hat1_0".
 */
const paint = (hat: number, shape: number) => `hat${hat}_${shape}`;
/**
 * Replaces the outer fill only. Shapes in `inside`, such as bands and dots, keep the colours they
 * were drawn with.
 */
const shapes = all.flatMap((hat, i) => hat.map((shape, k) => ({ ...shape, fill: `@${paint(i, k)}` })));
/**
 * `worn` counts from 0 in the order of `hats`, so KOROBKA_1 is `skinOf(0)`, the top hat.
 * Reordering `hats` changes which hat a skin name shows. Each outer shape needs a fill, because
 * that is the value stored here.
 */
const skinOf = (worn: number) =>
  Object.fromEntries(all.flatMap((hat, i) => hat.map(({ fill }, k) => [paint(i, k), i === worn ? fill! : ''])));

/** Scale of a character that is not hidden. */
const SHOWN = 1.2;
/** Scale of the hat on its head. */
const WORN = 0.5 * SHOWN;
/** The y at which the tallest character wears its hat. The game lowers the hats of smaller characters. */
const HEAD = -184 * SHOWN;
/** The y of the highest point that a hat reaches on its way. */
const UP = -300;
/**
 * Size of a character under a hat, relative to 1 when it is shown. The closing clip ends with it,
 * the opening clip starts with it and the idle clips hold it.
 */
const DUCKED = 0.5;

/**
 * The hat hops from the head at -220.8 up to -300, then drops to the floor at 0.32 s. The
 * character has to be small by 0.24 s, before the hat lands around it. From 0.32 s on, only the
 * felt moves, squashing and springing back. `side` is -1 or 1 and mirrors the tilt. "event_closed"
 * comes at the very end, when the hat is at rest.
 */
const lower = (side: number): Clip =>
  clip(
    0.6667,
    sized('hat', `0 ${WORN}, 0.06 ${WORN}, 0.24 1`),
    guestSize(`0 1, 0.06 1.04, 0.24 ${DUCKED}`),
    move({
      'perch.y': `0 ${HEAD} rise, 0.12 ${UP} fall, 0.32 0`,
      'hat.turn': `0 0, 0.16 ${16 * side}, 0.32 0`,
      'felt.high': '0 1, 0.32 1, 0.4 0.86, 0.52 1.05, 0.62 1',
      'felt.wide': '0 1, 0.32 1, 0.4 1.07, 0.52 0.98, 0.62 1',
    }),
    event(0.2667, 'audio_appear'),
    event(0.6667, 'event_closed'),
  );

/**
 * The felt is squashed first, and the hat takes off at 0.16 s together with its sound. The
 * character starts to grow at 0.22 s, when the hat is already rising. The last values of "perch"
 * and "hat" are those of `cover_idle_open`.
 */
const raise = (side: number): Clip =>
  clip(
    0.6667,
    sized('hat', `0 1, 0.22 1, 0.46 ${WORN}`),
    guestSize(`0 ${DUCKED}, 0.22 ${DUCKED} rise, 0.48 1.06, 0.62 1`),
    move({
      'perch.y': `0 0, 0.16 0 rise, 0.42 ${UP} fall, 0.6 ${HEAD}`,
      'hat.turn': `0 0, 0.16 0, 0.4 ${24 * side}, 0.6 0`,
      'felt.high': '0 1, 0.14 0.86, 0.26 1.08, 0.4 1',
    }),
    event(0.16, 'audio_disappear'),
  );

/**
 * The constant guest size keeps the character ducked during the movement; without it, nothing in
 * these clips would set that size.
 */
const idle = (length: number, ...moves: Moves[]): Clip => clip(length, guestSize(`0 ${DUCKED}`), event(0, 'audio_idle'), ...moves);

/** A hat under which a character hides. Each skin is a different hat. */
export const hat: Prop = {
  name: 'couples_crumbix_hats',
  ink: '#3a2350',
  scale: 1,
  skins: Object.fromEntries(all.map((_, i) => [`KOROBKA_${i + 1}`, skinOf(i)])),
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [coverShadow()] },
    { name: 'FOOD_SLOT', at: [0, -3], scale: SHOWN },
    // The game scales "stature" to the character's height, and "upright" by the inverse, so that only the movement of "perch" changes.
    { name: 'stature', at: [0, 0] },
    { name: 'perch', at: [0, 0], on: 'stature' },
    { name: 'upright', at: [0, 0], on: 'perch' },
    { name: 'hat', at: [0, 0], on: 'upright' },
    { name: 'felt', at: [0, 0], on: 'hat', shapes },
  ],
  clips: {
    cover_in_left: lower(-1),
    cover_in_right: lower(1),
    cover_out_left: raise(-1),
    cover_out_right: raise(1),
    cover_idle_open: clip(0, sized('hat', `0 ${WORN}`), move({ 'perch.y': `0 ${HEAD}` })),
    cover_idle_0: idle(0.85, swing('hat.turn', 0, 0.85, 3, 4)),
    cover_idle_1: idle(0.9, hop('hat', 'felt', 0, 0.9, 34), move({ 'FOOD_SLOT.y': '0 0 line, 0.18 0 rise, 0.423 -34 fall, 0.666 0' })),
    cover_idle_2: idle(0.9, swing('felt.high', 0, 0.9, 4, 0.93, 1.05, 1)),
    cover_idle_3: idle(
      1,
      event(0.1, 'audio_idle_2'),
      move({ 'hat.x': '0 0, 0.2 -14, 0.4 -14, 0.6 14, 0.8 14, 1 0', 'hat.turn': '0 0, 0.2 -3, 0.4 -3, 0.6 3, 0.8 3, 1 0' }),
    ),
  },
};
