/** The sea behind a window, pale enough for a background. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, polygon, smooth } from '../drawing/path.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Part, Prop } from '../figures/prop.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';
import { fish } from './water.ts';

const WATER = ['#c6effc', '#86cdf2', '#5fa9e4'];
const [FAR, NEAR] = ['#62aee2', '#4a94d2'];

/** A school of small fish that swim to the left, about 170 wide. */
const school = (color: string): Shape[] =>
  [
    [-60, 0],
    [-14, -28],
    [-6, 24],
    [44, -6],
    [76, 26],
  ].flatMap(([x, y]) => placed(fish(color, '#ffffff'), { x, y, scale: 0.36 }));

/** Sea grass that grows from (0, 0). */
const grass = (color: string, ...heights: number[]): Shape[] =>
  heights.map((height, i) => stroke(`M${i * 20} 6q-16 ${-height * 0.3} 0 ${-height * 0.5}t4 ${-height * 0.5}`, 12, color));

/** A window, centred on (0, 0), through which the sea is seen. `kind` chooses one of two views. */
export function seaWindow(w: number, h: number, kind: number, frame = '#eeeaff'): Shape[] {
  const [left, floor] = [-w / 2, h / 2];
  const view: Shape[] = [
    ...[0.14, 0.5, 0.8].map((share, i) => {
      const x = left + share * w;
      return patch(polygon([x, -h / 2], [x + 44 + i * 16, -h / 2], [x - 60, h / 2], [x - 160, h / 2]), '#ffffff', 0.2);
    }),
    {
      d: smooth(
        `${left} ${floor}!, ${left} ${floor - 96}, ${left + w * 0.26} ${floor - 132}, ${left + w * 0.5} ${floor - 60}, ${left + w * 0.8} ${floor - 104}, ${-left} ${floor - 70}, ${-left} ${floor}!`,
      ),
      fill: FAR,
      line: 0,
      alpha: 0.7,
    },
    ...placed(school(kind ? '#ffd07a' : '#ffab8f'), { x: kind ? -60 : 70, y: kind ? -70 : -90, mirrored: !!kind }),
    ...placed(grass(NEAR, 120, 170, 96), { x: left + w * (kind ? 0.74 : 0.1), y: floor }),
    ...placed(grass(NEAR, 80, 130), { x: left + w * (kind ? 0.12 : 0.82), y: floor }),
    {
      d: smooth(`${left} ${floor}!, ${left} ${floor - 34}, ${left + w * 0.4} ${floor - 52}, ${-left} ${floor - 26}, ${-left} ${floor}!`),
      fill: NEAR,
      line: 0,
      alpha: 0.8,
    },
    ...[-0.3, -0.05, 0.28].map(
      (share, i): Shape => ({ d: ellipse(share * w, h * (0.1 - i * 0.13), 7 + i * 2), line: 3, lineColor: '#ffffff', alpha: 0.6 }),
    ),
  ];
  return [
    soft(box(0, 0, w + 40, h + 40, 110), frame),
    { d: box(0, 0, w, h, 92), fade: WATER, line: 0, inside: view },
    { ...stroke(`M${left + 46} ${-h / 2 + 150}Q${left + 40} ${-h / 2 + 46} ${left + 140} ${-h / 2 + 40}`, 13, '#ffffff'), alpha: 0.6 },
  ];
}

/** A jellyfish that floats up and down in the loop "float". It is 120 wide and about 190 high. */
export function jellyfish(color: string): Prop {
  const tentacles = [-36, -12, 12, 36].map(
    (x, i): Part => ({
      name: `tentacle_${i}`,
      at: [x, 0],
      on: 'body',
      shapes: [{ ...stroke(`M${x} 0q${i % 2 ? 14 : -14} 28 0 54t0 ${i % 3 ? 50 : 32}`, 9, darker(color, 0.06)), alpha: 0.75 }],
    }),
  );
  return {
    name: 'jellyfish',
    scale: 1,
    parts: [
      { name: 'body', at: [0, 0] },
      ...tentacles,
      {
        name: 'bell',
        at: [0, 0],
        on: 'body',
        shapes: [
          soft(smooth('-60 6!, -58 -44, 0 -86, 58 -44, 60 6!, 40 16, 20 4, 0 16, -20 4, -40 16'), color, 0.35),
          { ...stroke('M-34 -34Q-26 -58 -6 -64', 8, lighter(color, 0.7)), alpha: 0.8 },
        ],
      },
    ],
    clips: {
      float: clip(
        6,
        move({
          'body.y': '0 0, 1.5 -20, 3 4, 4.5 -16, 6 0',
          'bell.wide': '0 1, 0.7 0.9, 1.5 1.05, 3 1, 3.7 0.9, 4.5 1.05, 6 1',
          'bell.high': '0 1, 0.7 1.08, 1.5 0.97, 3 1, 3.7 1.08, 4.5 0.97, 6 1',
        }),
        ...tentacles.map(({ name }, i) =>
          move({ [`${name}.turn`]: `0 0, 1 ${i % 2 ? 9 : -6}, 2.5 ${i % 2 ? -6 : 9}, 4 ${i % 2 ? 9 : -6}, 6 0` }),
        ),
      ),
    },
  };
}
