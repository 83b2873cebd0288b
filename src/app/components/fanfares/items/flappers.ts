/*
 * Draws a party popper and animates its rocking and its burst. The cone squats, stretches at the
 * bang and settles, while streamers and confetti grow out of its mouth. Nothing is cut off at the
 * bang here: the cone stays visible and fades out later. The number of skins must match
 * `texturesCount` in `fanfaresConfig`.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon, smooth } from '#workshop/drawing/path';
import { clip, event, keys, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { BLUE, BRIGHT, fade, flash, GREEN, ORANGE, PINK, RED, ring, skins, VIOLET, YELLOW } from './common.ts';

/**
 * Moment of the bang in seconds. The streamers appear slightly earlier, at 0.3 and very small, so
 * they are already growing when the particles start.
 */
const BANG = 0.3333;

const CURL = 'M0 0q-26 -26 0 -50t0 -50t0 -50';
/**
 * Each streamer is drawn twice, and the wider dark line leaves a border of 5 on both sides of the
 * coloured one. The five fan out from -48 to 48 degrees. The remainders by 3 and 4 scatter the 14
 * dots: dot 5 gets a reach of 170 across and 70 up or down.
 */
const streamers: Shape[] = [
  ...[RED, ORANGE, GREEN, BLUE, PINK].flatMap((lineColor, i) =>
    placed(
      [
        { d: CURL, line: 22, lineColor: '#6a3a5a' },
        { d: CURL, line: 12, lineColor },
      ],
      { x: (i - 2) * 22, y: -70, turn: (i - 2) * 24 },
    ),
  ),
  ...ring(14, 1).map(
    ([x, y], i): Shape => ({
      d: ellipse(x * (70 + (i % 3) * 50), y * (40 + (i % 4) * 30) - 150, 11),
      fill: BRIGHT[i % BRIGHT.length]!,
      line: 5,
    }),
  ),
];

/**
 * Slanted band, 26 high, that rises by 42 from left to right. It is wider than the cone, so it
 * reaches across at each height.
 */
const stripe = (y: number): Shape => ({ d: polygon([-110, y + 16], [110, y - 26], [110, y], [-110, y + 42]), fill: '@other', line: 0 });

export const flappers: Prop = {
  name: 'flappers',
  scale: 0.7,
  skins: skins('flapper', [
    { paint: RED, other: YELLOW },
    { paint: BLUE, other: '#ffffff' },
    { paint: VIOLET, other: '#ff9fd0' },
  ]),
  parts: [
    { name: 'streamers', at: [0, -60], hidden: true, shapes: streamers },
    {
      name: 'cone',
      at: [0, 110],
      shapes: [
        { d: 'M0 112q16 18 0 34t0 30', line: 6, lineColor: '#8a6a7a' },
        { d: smooth('-78 -70!, 78 -70!, 14 116, -14 116'), fill: '@paint', line: 8, inside: [-20, 38, 92].map(stripe) },
        { d: ellipse(0, -70, 80, 26), fill: '@other', line: 8 },
        ...[GREEN, ORANGE, PINK, BLUE].map((fill, i): Shape => ({ d: ellipse(i * 30 - 46, -80 - (i % 2) * 10, 15), fill, line: 5 })),
      ],
    },
  ],
  clips: {
    idle: clip(1.6, swing('cone.turn', 0, 1.6, 2, 6)),
    burning: clip(
      1.2,
      {
        move: {
          'cone.high': keys(`0 1, 0.2 0.78, ${BANG} 1.2, 0.5 0.94, 0.65 1`),
          'cone.wide': keys(`0 1, 0.2 1.14, ${BANG} 0.9, 0.5 1.04, 0.65 1`),
        },
      },
      event(BANG, 'PlayParticles'),
      flash('streamers', 0.3, 1.2),
      sized('streamers', '0.3 0.15, 0.55 1.1, 1.2 1.25'),
      fade('cone', 0.8, 1.15),
    ),
  },
};
