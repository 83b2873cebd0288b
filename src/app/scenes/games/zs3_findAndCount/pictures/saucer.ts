import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym } from '#workshop/drawing/path';
import { clip, event, move, show, swing } from '#workshop/figures/motion';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { alarmSign } from '#workshop/scenery/emblems';
import { porthole } from '#workshop/scenery/porthole';
import { jetFlame } from '#workshop/scenery/space';

export const INK = '#3a2a55';
const CORAL = '#ff7a66';

const lamps = (lit: number): Shape[] =>
  [-1, 1].flatMap((side) =>
    [
      [640, -52],
      [566, 66],
      [420, 146],
    ].map(([x, y], i): Shape => ({ d: ellipse(side * x!, y!, 24), fill: i % 2 === lit ? '#fff7b0' : '#ffb13d', line: 7, shine: 0.7 })),
  );

const on = (name: string, at: Part['at'], shapes?: Shape[]): Part => ({ name, at, on: 'hull', shapes });
const TEN = Array.from({ length: 10 }, (_, i) => i);

/** The game puts the windows where it needs them. */
export const saucer: Prop = {
  name: 'saucer',
  ink: INK,
  scale: 0.6,
  parts: [
    { name: 'hull', at: [0, 0] },
    { name: 'burner', at: [0, 250], on: 'hull' },
    {
      name: 'flame',
      at: [0, 250],
      on: 'burner',
      shapes: jetFlame(230, 130, 190),
    },
    on(
      'dome',
      [0, 0],
      [
        { d: 'M0 -630V-690', line: 14, lineColor: '#c5cee0' },
        { d: ellipse(0, -702, 26), fill: CORAL, line: 8, shine: 0.8 },
        { d: sym('0 -640, 180 -580, 280 -420, 290 -260!, 0 -260'), fill: '#c9f0ff', shine: 0.9, shade: 0.3 },
      ],
    ),
    { ...on('Pilot', [0, -378]), scale: 0.44 },
    on(
      'body',
      [0, 0],
      [
        { d: box(0, 236, 340, 76, 30), fill: '#8d9bc4' },
        { d: sym('0 -270, 460 -220, 660 -120, 706 -40, 640 60, 440 186, 0 246'), fill: CORAL, shine: 0.5, shade: 0.5 },
        { d: sym('0 -314, 300 -310, 490 -268, 586 -150, 574 -30, 470 76, 260 166, 0 198'), fill: '#5fdccf', shine: 0.6, shade: 0.4 },
      ],
    ),
    { ...on('lamps', [0, 0], lamps(0)), more: { others: lamps(1) } },
    ...TEN.map((i) => on(`WINDOW_CONTROL_${i}`, [0, 0], porthole(0, 0))),
    ...TEN.map((i): Part => ({ name: `Pers_${i}`, at: [0, 0], on: `WINDOW_CONTROL_${i}` })),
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
        'hull.y': '0 0, 1 0, 1.5 70 fall, 3.1 -2100',
        'hull.turn': '0 0, 0.4 -4, 0.8 4, 1.2 -3, 1.6 0',
        'burner.high': '0 0.6, 1.2 0.8, 1.7 2.6',
      }),
      event(1, 'sound'),
      event(3.15, 'lvl_end'),
    ),
  },
};

/** Somebody is missing in this window. */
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
