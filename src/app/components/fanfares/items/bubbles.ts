/*
 * Draws a bubble with a toy inside, and animates its wobble and its burst. Each skin colours one
 * of the seven toys and tints the bubble. In the burst, the skin gives way to flying drops, while
 * the toy stays, jumps up and fades out as it falls. The number of skins must match
 * `texturesCount` in `fanfaresConfig`.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, softStar } from '#workshop/drawing/path';
import { clip, event, keys, swing } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { BLUE, DARK, fade, flash, gone, ORANGE, PINK, RED, ring, shine, skins, VIOLET, YELLOW } from './common.ts';

/**
 * Moment of the burst in seconds. The bubble vanishes here, but the toy remains until the end of
 * the clip at 1.
 */
const BANG = 0.1667;

/** For each skin: the toy in the bubble, the toy's colour, and the tint of the bubble. */
const TOYS = [
  { toy: 'star', color: YELLOW, tint: '#8fd8ff' },
  { toy: 'heart', color: RED, tint: '#ffb3d9' },
  { toy: 'fish', color: ORANGE, tint: '#8ff0d8' },
  { toy: 'flower', color: PINK, tint: '#c9f59a' },
  { toy: 'ball', color: BLUE, tint: '#ffe29a' },
  { toy: 'moon', color: '#ffd24a', tint: '#b9b4ff' },
  { toy: 'butterfly', color: VIOLET, tint: '#ffc0a8' },
];
/**
 * Gives each skin an entry for each toy, because all toys belong to the same part. A skin then
 * replaces one entry: `bubble_1` sets `heart` to red and leaves the other six as they are here.
 */
const noToys = Object.fromEntries(TOYS.map(({ toy }) => [toy, '']));

/**
 * The fill of each toy refers to its name in `TOYS`, so the names must agree, while the order of
 * the two lists doesn't matter.
 */
const toys: Shape[] = [
  { d: softStar(5, 50, 27), fill: '@star' },
  { d: smooth('0 -22!, 20 -42, 44 -28, 42 0, 0 42!, -42 0, -44 -28, -20 -42'), fill: '@heart' },
  {
    d: smooth('-46 -22!, -22 -6, 4 -30, 44 -4, 44 4, 4 30, -22 6, -46 22!, -38 0'),
    fill: '@fish',
    inside: [{ d: ellipse(22, -6, 5), fill: DARK, line: 0 }],
  },
  { d: softStar(6, 46, 24), fill: '@flower', inside: [{ d: ellipse(0, 0, 14), fill: '#ffe98a', line: 0 }] },
  { d: ellipse(0, 0, 40), fill: '@ball', inside: [{ d: 'M-44 -10Q0 14 44 -10', line: 13, lineColor: '#ffffff' }] },
  { d: smooth('12 -44!, -30 -34, -44 6, -18 40, 24 36, 36 16!, 2 14, -10 -16'), fill: '@moon' },
  {
    d: smooth('0 -14!, 26 -46, 54 -34, 50 -4, 28 6!, 42 24, 28 44, 0 14!, -28 44, -42 24, -28 6!, -50 -4, -54 -34, -26 -46'),
    fill: '@butterfly',
    inside: [{ d: 'M0 -20V20', line: 9, lineColor: DARK }],
  },
];

/**
 * Two rings with 19 drops in all. The radii 7, 11 and 15 take turns, and the index runs on into
 * the inner ring: its first drop has index 12 and so radius 7.
 */
const drops = [...ring(12, 112), ...ring(7, 78)].map(
  ([x, y], i): Shape => ({ d: ellipse(x, y, 7 + (i % 3) * 4), fill: '#e4f8ff', line: 3, lineColor: '#ffffff', shade: 0 }),
);

export const bubbles: Prop = {
  name: 'bubbles',
  scale: 0.75,
  skins: skins(
    'bubble',
    TOYS.map(({ toy, color, tint }) => ({ ...noToys, [toy]: color, tint })),
  ),
  parts: [
    {
      name: 'skin',
      at: [0, 0],
      shapes: [
        { d: ellipse(0, 0, 106), fill: '@tint', line: 0, shade: 0.9, gloss: 1.6, alpha: 0.45 },
        { d: ellipse(0, 0, 106), line: 5, lineColor: '#ffffff', alpha: 0.9 },
        ...shine(-54, -58, 30),
        ...shine(62, 58, 12),
      ],
    },
    { name: 'toy', at: [0, 0], shapes: toys.map((toy) => ({ ...toy, line: 6 })) },
    { name: 'drops', at: [0, 0], hidden: true, shapes: drops },
  ],
  clips: {
    idle: clip(2, swing('skin.wide', 0, 2, 2, 1.04, 0.97, 1), swing('skin.high', 0, 2, 2, 0.97, 1.04, 1), swing('toy.turn', 0, 2, 1, 14)),
    burning: clip(
      1,
      sized('skin', `0 1, 0.1 0.9, ${BANG} 1.2`),
      gone(BANG, 'skin'),
      event(BANG, 'PlayParticles'),
      flash('drops', BANG, 0.6),
      sized('drops', `${BANG} 0.8, 0.6 1.35`),
      fade('toy', 0.6, 1),
      sized('toy', `0 1, ${BANG} 0.9, 0.45 1.7, 1 1.5`),
      { move: { 'toy.turn': keys(`${BANG} 0, 1 360`), 'toy.y': keys(`${BANG} 0 rise, 0.5 -70 fall, 1 30`) } },
    ),
  },
};
