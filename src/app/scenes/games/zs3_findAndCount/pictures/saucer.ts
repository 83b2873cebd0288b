/*
 * Draws the saucer and the warning sign as named parts with clips that move them. The saucer's
 * parts hang on `hull`, directly or through `burner`, so a clip that moves, turns or stretches the
 * hull carries everything along. The flame combines the height of `burner` with its own flicker.
 * `Light` shares no track with the other clips, whereas several of those set `hull.y` or
 * `burner.high`. In `Tarelka_Parenie`, `lvl_end` comes at 3.15, just after the hull has reached
 * its highest point at 3.1.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym } from '#workshop/drawing/path';
import { clip, event, move, show, swing } from '#workshop/figures/motion';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { alarmSign } from '#workshop/scenery/emblems';
import { portholes } from '#workshop/scenery/porthole';
import { jetFlame } from '#workshop/scenery/space';

export const INK = '#3a2a55';
const CORAL = '#ff6f66';
const STEEL = '#eef1fb';

/**
 * Seven lamps follow the curve of the lower rim: the middle one is at y 284, the outer ones at 284
 * - 9 × 9.5 = 198.5. With `lit` 0, lamps -2, 0 and 2 are yellow; with 1, the other four are.
 * `Math.abs` is needed because -3 % 2 is -1, which would never equal 1.
 */
const lamps = (lit: number): Shape[] =>
  [-3, -2, -1, 0, 1, 2, 3].map((i) => ({
    d: ellipse(530 * Math.sin(i * 0.42) * 1.08, 284 - i * i * 9.5, 25),
    fill: Math.abs(i) % 2 === lit ? '#ffe45c' : '#5fd0f5',
    line: 8,
    shine: 0.7,
  }));

/**
 * Attaches a part to the hull. Callers spread the result to add fields such as `scale` or `more`.
 */
const on = (name: string, at: Part['at'], shapes?: Shape[]): Part => ({ name, at, on: 'hull', shapes });

/** The flying saucer. The game moves the windows to their places. */
export const saucer: Prop = {
  name: 'saucer',
  ink: INK,
  scale: 0.55,
  parts: [
    { name: 'hull', at: [0, 0] },
    { name: 'burner', at: [0, 370], on: 'hull' },
    {
      name: 'flame',
      at: [0, 370],
      on: 'burner',
      shapes: jetFlame(350, 124, 230),
    },
    on('dome', [0, 0], [{ d: sym('0 -620, 180 -566, 284 -410, 300 -220!, 0 -220'), fill: '#c9f0ff', line: 13, shine: 0.9, shade: 0.3 }]),
    { ...on('Pilot', [0, -334]), scale: 0.48 },
    on(
      'body',
      [0, 0],
      [
        { d: box(0, 346, 340, 84, 34), fill: '#8d9bc4', line: 13 },
        { d: ellipse(0, 170, 622, 166), fill: STEEL, line: 13, shine: 0.5, shade: 0.6 },
        { d: sym('0 -262, 350 -256, 516 -208, 566 -80, 566 130!, 430 200, 220 226, 0 232'), fill: CORAL, line: 13, shine: 0.5, shade: 0.5 },
        { d: box(0, -256, 640, 44, 22), fill: STEEL, line: 12, shade: 0.5 },
      ],
    ),
    { ...on('lamps', [0, 0], lamps(0)), more: { others: lamps(1) } },
    ...portholes('WINDOW_CONTROL', [0, 0], 'hull'),
  ],
  clips: {
    Light: clip(0.8, show('lamps', 0, 0.4, 'others', 'lamps'), swing('flame.high', 0, 0.8, 3, 1.12, 0.86, 1)),
    Tarelka_NaMeste: clip(3, move({ 'hull.y': '0 0, 1.5 -24, 3 0', 'burner.high': '0 0.6, 3 0.6' })),
    Ogon: clip(0.4, move({ 'burner.high': '0 0.6 rise, 0.25 2.3, 0.4 1.9' })),
    Tarelka_Start: clip(0.4, move({ 'hull.high': '0 1, 0.12 0.94, 0.28 1.03, 0.4 1' })),
    Tarelka_HOD: clip(0.6, swing('hull.y', 0, 0.6, 2, 5)),
    Tarelka_Parenie: clip(
      3.2,
      move({
        'hull.y': '0 0, 1 0, 1.5 70 fall, 3.1 -3100',
        'hull.turn': '0 0, 0.4 -4, 0.8 4, 1.2 -3, 1.6 0',
        'burner.high': '0 0.6, 1.2 0.8, 1.7 2.6',
      }),
      event(1, 'sound'),
      event(3.15, 'lvl_end'),
    ),
  },
};

/** Exclamation mark that is shown in a window that stays empty. */
export const alarm: Prop = {
  name: 'alarm',
  scale: 0.7,
  parts: [
    {
      name: 'sign',
      at: [0, 0],
      shapes: alarmSign,
    },
  ],
  clips: {
    VZ_In: clip(0.3, pop('sign', 0, 0.3)),
    VZ_Bounce: clip(0.5, sized('sign', '0 1, 0.25 0.78, 0.5 1')),
  },
};
