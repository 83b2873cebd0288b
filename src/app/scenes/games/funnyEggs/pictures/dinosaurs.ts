/** The dinosaurs: one grazes in the distance, one stamps through the valley, and one flies over it. */
import { darker } from '#workshop/drawing/paint';
import { ellipse, polygon, smooth, thick } from '#workshop/drawing/path';
import { clip, event, hold, move, swing } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { eye, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures, valley } from '../config.ts';
import { PERCH } from './land.ts';

const INK = '#4b2a3f';

const FAR = '#a6dbd2';
const far = (d: string, fill = FAR) => thing(d, fill, { line: 3, lineColor: '#7db5ae', shade: 0.4 });
/** The long neck sinks to the grass, while the head stays nearly upright. */
const chewing = (from: number) => [
  hold('neck.turn', from, from + 3, 108, 0.8),
  move({ 'head.turn': `${from} 0, ${from + 0.8} -76` }),
  swing('head.turn', from + 0.85, from + 2.15, 4, -69, -83, -76),
  move({ 'head.turn': `${from + 2.2} -76, ${from + 3} 0` }),
  event(from + 0.9, 'grass_eat'),
];

export const grazer = setProp(figures.dino1Spine, [-30, 446], {
  name: 'grazer',
  parts: [
    {
      name: 'legs',
      at: [0, 0],
      shapes: [
        groundShadow(0, 0, 150),
        ...[-36, -14, 18, 38].map((x, i) => far(thick(`M${x} -44V-8`, 20), i % 2 ? FAR : darker(FAR, 0.08))),
      ],
    },
    { name: 'tail', at: [-44, -60], shapes: [far(smooth('-40 -84!, -90 -76, -128 -100!, -100 -52, -40 -40!'))] },
    { name: 'neck', at: [36, -64], shapes: [far(thick('M36 -64Q62 -100 58 -168', 26))] },
    {
      name: 'head',
      at: [58, -170],
      on: 'neck',
      shapes: [far(ellipse(72, -176, 30, 19)), ...eye(68, -182, 7, 1), stroke('M80 -168q9 3 17 -3', 2.5, INK)],
    },
    {
      name: 'body',
      at: [0, -60],
      shapes: [
        {
          ...far(ellipse(0, -64, 60, 38)),
          inside: [ellipse(-24, -84, 9), ellipse(4, -90, 8), ellipse(26, -78, 7)].map((d) => patch(d, '#c4ece4')),
        },
      ],
    },
  ],
  clips: {
    DINO_1: clip(5, ...chewing(0.6), swing('tail.turn', 0, 5, 2, 8)),
    DINO_2: clip(4, swing('neck.turn', 0, 4, 1, -14, 10), swing('head.turn', 0, 4, 2, 12), swing('tail.turn', 0, 4, 2, 6)),
    DINO_3: clip(4, hold('head.turn', 0.6, 3.2, -16, 0.5), hold('neck.turn', 0.3, 3.6, -16, 0.6), swing('tail.turn', 0, 4, 5, 14)),
  },
});

const REX = '#f0906a';
const leg = (name: string, x: number, fill: string): Part => ({
  name,
  at: [x, -90],
  on: 'Dino_2',
  shapes: [
    thing(
      smooth(
        `${x - 30} -104, ${x + 14} -118, ${x + 36} -76, ${x + 20} -36, ${x + 22} 0!, ${x - 44} 0!, ${x - 36} -20, ${x - 14} -28, ${x - 30} -64`,
      ),
      fill,
    ),
    stroke(`M${x - 30} -2v-10m14 10v-10`, 4, '#fff6e0'),
  ],
});
const tooth = (x: number, y: number) =>
  thing(smooth(`${x - 8} ${y}!, ${x - 5} ${y + 11}, ${x + 5} ${y + 11}, ${x + 8} ${y}!`), '#ffffff', { line: 2.5, shade: 0 });

export const tyrannosaur = setProp(figures.dino2TiranorSpine, [valley.tiranor.home, 896], {
  name: 'tyrannosaur',
  parts: [
    { name: 'Dino_2', at: [0, 0], shapes: [groundShadow(10, 0, 210)] },
    leg('farLeg', -14, darker(REX, 0.1)),
    { name: 'tail', at: [50, -100], on: 'body', shapes: [thing(smooth('36 -146!, 96 -118, 142 -150!, 118 -78, 40 -56!'), REX)] },
    {
      name: 'body',
      at: [10, -90],
      on: 'Dino_2',
      shapes: [
        ...[
          [28, -206],
          [52, -176],
          [68, -144],
        ].map(([x, y]) => thing(polygon([x! - 16, y! - 12], [x! + 22, y! - 16], [x!, y! + 22]), '#ffd45a', { line: 4 })),
        thing(smooth('-40 -210, 22 -212, 70 -130, 56 -60, -10 -48, -52 -110'), REX, {
          inside: [patch(ellipse(-42, -110, 38, 70), '#ffe6b8')],
        }),
      ],
    },
    leg('nearLeg', 30, REX),
    { name: 'arm', at: [-20, -146], on: 'body', shapes: [thing(thick('M-18 -146l-30 14l-16 -8', 17), REX)] },
    {
      name: 'jaw',
      at: [-10, -204],
      on: 'head',
      shapes: [thing(smooth('-118 -206!, 4 -214!, -6 -180, -96 -172'), REX, { inside: [patch(ellipse(-70, -206, 44, 9), '#e2506a')] })],
    },
    {
      name: 'head',
      at: [0, -200],
      on: 'body',
      shapes: [
        tooth(-92, -205),
        thing(smooth('-126 -216, -124 -250, -84 -266, -34 -300, 22 -276, 32 -226, 4 -200, -60 -202'), REX),
        stroke('M-124 -214Q-56 -186 0 -224q6 -6 4 -14', 5, INK),
        ...eye(-34, -258, 22, 0),
        patch(ellipse(-108, -244, 5), INK),
        patch(ellipse(12, -240, 14, 10), '#ff6a7c', 0.6),
      ],
    },
  ],
  clips: {
    TIRANOR_1: clip(
      0.5,
      move({ 'nearLeg.turn': '0 26, 0.25 -26, 0.5 26', 'farLeg.turn': '0 -26, 0.25 26, 0.5 -26' }),
      swing('body.y', 0, 0.5, 2, -9, 0),
      swing('tail.turn', 0, 0.5, 1, 9),
    ),
    TIRANOR_2: clip(
      1.8,
      hold('body.turn', 0, 1.8, 12, 0.3),
      hold('head.turn', 0, 1.8, 18, 0.3),
      hold('jaw.turn', 0.15, 1.7, -40, 0.2),
      swing('head.x', 0.3, 1.5, 9, 3),
      swing('arm.turn', 0.2, 1.6, 5, 30),
      swing('tail.turn', 0, 1.8, 4, 12),
    ),
    dance: clip(
      2,
      swing('body.turn', 0, 2, 2, 7),
      swing('head.turn', 0, 2, 2, -9),
      swing('arm.turn', 0, 2, 4, 40, -10),
      swing('tail.turn', 0, 2, 2, -16),
    ),
  },
});

const FLYER = '#b58be8';
const wings = (channel: (wing: string, side: number) => ReturnType<typeof move>) => [channel('wing0', -1), channel('wing1', 1)];
const flapping = (to: number, times: number) => wings((wing, side) => swing(`${wing}.turn`, 0, to, times, -side * 70, -side * 6));

export const pterosaur = setProp(figures.dino3LetunSpine, [-540, PERCH], {
  name: 'pterosaur',
  parts: [
    ...[-1, 1].map(
      (s, i): Part => ({
        name: `wing${i}`,
        at: [s * 16, -70],
        on: 'body',
        shapes: [
          thing(
            smooth(`${s * 14} -80!, ${s * 66} -86!, ${s * 112} -4!, ${s * 78} -26, ${s * 58} -12!, ${s * 40} -34, ${s * 14} -28!`),
            '#d9bcf7',
            { line: 4 },
          ),
        ],
      }),
    ),
    {
      name: 'body',
      at: [0, -40],
      shapes: [
        stroke('M-10 -16v16m-8 0h14M10 -16v16m-6 0h14', 6, '#f5a23a'),
        thing(ellipse(0, -50, 27, 40), FLYER, { line: 4, inside: [patch(ellipse(0, -40, 16, 26), '#fff0d6')] }),
      ],
    },
    {
      name: 'D3_Head',
      at: [0, -96],
      on: 'body',
      shapes: [
        thing(smooth('-12 -126!, 8 -152, 34 -158, 40 -144, 22 -112!'), '#9a6cd4', { line: 4 }),
        thing(smooth('-10 -122!, -52 -112, -70 -96, -52 -88, -10 -88!'), '#ffc94a', { line: 4 }),
        thing(ellipse(0, -108, 29, 27), FLYER, { line: 4 }),
        stroke('M-62 -98Q-36 -92 -18 -100', 3.5, INK),
        ...eye(-4, -113, 13, 0),
      ],
    },
  ],
  clips: {
    'LETUN-VZLET': clip(0.9, ...flapping(0.9, 3), move({ 'body.y': '0 0, 0.25 8, 0.9 -36' })),
    'LETUN-POLET': clip(0.4, ...flapping(0.4, 1), move({ 'body.y': '0 -36, 0.2 -46, 0.4 -36' })),
    'LETUN-POSADKA': clip(0.8, ...flapping(0.7, 2), move({ 'body.y': '0 -36, 0.55 6, 0.8 0' })),
  },
});
