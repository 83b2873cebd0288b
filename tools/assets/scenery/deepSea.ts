/** The sea behind a window, pale enough for a background. */
import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, join, leaf, polygon, smooth } from '../drawing/path.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';
import { hills } from './land.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';
import { fish } from './water.ts';

/**
 * Runs from the pale surface down to the deeper blue at the floor, as the `fade` of the pane.
 */
const WATER = ['#c6effc', '#86cdf2', '#5fa9e4'];
/**
 * The paler blue is for the distant hills. The grass shares the darker one with the front hills,
 * so that it blends into the ground it grows from.
 */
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

/** A wide window, centred on (0, 0), through which the sea is seen. */
export function seaWindow(w: number, h: number, frame = '#eeeaff'): Shape[] {
  // The window is centred on (0, 0), so a size of 1000 by 600 gives left = -500 and floor = 300.
  const [left, floor] = [-w / 2, h / 2];
  // The order is the depth: rays of light, far hills, fish, grass, and last the near hills, which
  // cover the feet of the grass. The hills are laid out from a top left corner, so they are moved
  // to that of the pane. The second school is mirrored and swims to the right.
  const view: Shape[] = [
    ...[0.1, 0.34, 0.62, 0.86].map((share, i) => {
      // The upper left corner of the ray. With w = 1000, the first one starts at -500 + 100 =
      // -400.
      const x = left + share * w;
      // Each ray slants down to the left. Its upper end widens from 60 to 120 over the four rays,
      // while its lower end stays 130 wide. For x = -400 the lower end spans -590 to -460, which
      // passes the left edge at -500 and is cut off because the view is drawn inside the pane.
      return patch(polygon([x, -h / 2], [x + 60 + i * 20, -h / 2], [x - 60, h / 2], [x - 190, h / 2]), '#ffffff', 0.2);
    }),
    ...placed([hills(w, h, h - 110, 70, 5, FAR)], { x: left, y: -h / 2 }),
    ...placed(school('#ffab8f'), { x: left + w * 0.1, y: -70 }),
    ...placed(school('#ffd07a'), { x: left + w * 0.93, y: -30, mirrored: true }),
    ...placed(grass(NEAR, 120, 170, 96), { x: left + w * 0.04, y: floor }),
    ...placed(grass(NEAR, 80, 130), { x: left + w * 0.58, y: floor }),
    ...placed(grass(NEAR, 110, 150, 80), { x: left + w * 0.9, y: floor }),
    ...placed([hills(w, h, h - 44, 24, 4, NEAR)], { x: left, y: -h / 2 }),
  ];
  // The frame is painted first and is 40 larger than the pane, so a border of 20 remains visible
  // on each side. The gleam comes last, over the view, and bends around the upper left corner at
  // fixed distances, whatever the size of the window.
  return [
    soft(box(0, 0, w + 40, h + 40, 110), frame),
    { d: box(0, 0, w, h, 92), fade: WATER, line: 0, inside: view },
    { ...stroke(`M${left + 46} ${-h / 2 + 150}Q${left + 40} ${-h / 2 + 46} ${left + 140} ${-h / 2 + 40}`, 13, '#ffffff'), alpha: 0.6 },
  ];
}

/** Outline of the whale without its flukes. */
const WHALE = smooth(
  '-196 14, -176 -62, -96 -106, 10 -98, 100 -46, 156 -20, 188 -48, 214 -58, 226 -40, 204 18, 130 72, 30 100, -90 102, -170 76',
);

/** A friendly whale that looks to the left. It floats up and down in the loop "float". It is 430 wide and 230 high, and its centre is at (0, 0). */
export const whale: Prop = {
  name: 'whale',
  scale: 1,
  parts: [
    { name: 'all', at: [0, 0] },
    {
      name: 'body',
      at: [0, 0],
      on: 'all',
      shapes: [
        {
          ...soft(join(WHALE, leaf([214, -36], [146, -112], 28), leaf([202, -36], [284, -90], 28)), '#6f9ff0', 0.6),
          inside: [
            soft(smooth('-220 40!, -120 50, -20 30, 60 50, 130 110!, -220 130!'), '#e9f5ff', 0.2),
            ...[-130, -86, -42, 2].map((x) => stroke(`M${x} 62Q${x + 10} 84 ${x + 6} 112`, 5, '#bcd6f5')),
          ],
        },
        patch(ellipse(-84, 26, 17, 10), '#ff9fc0', 0.75),
        { ...stroke('M-150 -58Q-120 -84 -80 -88', 10, '#ffffff'), alpha: 0.5 },
      ],
    },
    {
      name: 'face',
      at: [-104, -6],
      on: 'all',
      shapes: [
        stroke('M-184 38Q-150 58 -112 36', 7, '#34519c'),
        patch(ellipse(-104, -6, 15, 19), '#ffffff'),
        patch(ellipse(-107, -4, 11, 14), '#2b2f66'),
        patch(ellipse(-111, -10, 4.5, 5.5), '#ffffff'),
      ],
    },
    { name: 'fin', at: [-10, 56], on: 'all', shapes: [soft(smooth('-34 50!, 30 52!, 50 100, 30 128, -6 104'), '#5588e0')] },
    {
      name: 'bubbles',
      at: [-60, -110],
      on: 'all',
      shapes: [
        [-64, -126, 11],
        [-40, -146, 15],
        [-72, -164, 8],
      ].flatMap(([x, y, r]) => [patch(ellipse(x!, y!, r!), '#ffffff', 0.55), { ...stroke(ellipse(x!, y!, r!), 3, '#ffffff'), alpha: 0.9 }]),
    },
  ],
  clips: {
    float: clip(
      6,
      move({
        'all.y': '0 0, 1.5 -12, 3 2, 4.5 -10, 6 0',
        'all.turn': '0 0, 1.5 2, 3 -2, 4.5 2, 6 0',
        'fin.turn': '0 0, 1.5 -14, 3 6, 4.5 -14, 6 0',
        'bubbles.y': '0 12, 3 -8, 6 12',
      }),
    ),
  },
};
