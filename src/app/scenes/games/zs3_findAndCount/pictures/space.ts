/** What is far behind the planets: dim, and without outlines. */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, type Point, smooth, softStar } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { soft, strewn } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { glowingStar, STAR_COLORS } from '#workshop/scenery/space';

const haze = (d: string, fill: string, alpha: number, blur: number): Shape => ({ d, fill, line: 0, alpha, blur });

/** It is stretched over the screen. */
export const sky: Scene = {
  w: 640,
  h: 360,
  sky: ['#232b7c', '#33409f', '#5a48b4'],
  shapes: [haze(ellipse(520, 80, 150, 60), '#3f9be0', 0.3, 40), haze(ellipse(110, 300, 170, 60), '#c45fd0', 0.26, 40)],
};

export const star: Scene = { w: 100, h: 100, shapes: placed([patch(softStar(4, 24, 9), '#fff0a8')], { x: 50, y: 50 }) };

/** A point of a galaxy's arm, from 0 at its heart to 1 at its tip, and so far beside its middle. */
function onArm(share: number, aside: number): Point {
  const [angle, r] = [share * 5, 40 + 290 * share + aside];
  return [r * Math.cos(angle), r * Math.sin(angle)];
}
const SHARES = Array.from({ length: 17 }, (_, i) => i / 16);
const band = (width: number) =>
  smooth([1, -1].flatMap((side) => (side > 0 ? SHARES : SHARES.toReversed()).map((at) => onArm(at, side * width * (1 - at * at)))));
const arm = [
  patch(band(44), '#b896ff', 0.16),
  patch(band(20), '#dcc4ff', 0.2),
  ...strewn(26, 100, 70).map(({ x, y, size }) => patch(ellipse(...onArm(x / 100, y - 35), 3 + 4 * size), '#ffffff', 0.5)),
];

export const galaxy: Prop = {
  name: 'galaxy',
  scale: 0.7,
  parts: [
    { name: 'disc', at: [0, 0] },
    {
      name: 'arms',
      at: [0, 0],
      on: 'disc',
      shapes: [...arm, ...placed(arm, { turn: 180 }), ...[80, 56, 34].map((r) => patch(ellipse(0, 0, r), '#ffe9fb', 0.3))],
    },
  ],
  clips: { Galaktika: clip(8, move({ 'arms.turn': '0 0 line, 8 -360', 'disc.high': '0 0.62, 8 0.62', 'disc.turn': '0 -20, 8 -20' })) },
};

/** A river of dust: coloured grains, and white ones that drift along them. */
export function milkyWay(color: string, turn: number): Prop {
  const dust = (count: number, fill: string, largest: number) =>
    placed(
      strewn(count, 1100, 200).map(({ x, y, size }) => {
        const across = (y - 100) * Math.sin((x / 1100) * Math.PI) * (0.3 + 0.7 * size) + 50 * Math.sin(x / 175);
        return patch(ellipse(x - 550, across, 2 + largest * (1 - size)), fill, 0.5);
      }),
      { turn },
    );
  return {
    name: 'milkyWay',
    scale: 0.5,
    parts: [
      { name: 'veil', at: [0, 0], shapes: dust(190, color, 6) },
      { name: 'dust', at: [0, 0], shapes: dust(60, '#ffffff', 3) },
    ],
    clips: { MW: clip(3, swing('veil.turn', 0, 3, 1, 5), swing('dust.x', 0, 3, 1, 40)) },
  };
}

/** It flies to the left. */
function wanderer(head: Shape[], color: string, length: number): Prop {
  const tail = (share: number) => smooth(`-30 0, 10 ${-58 * share}, ${length * share} 0!, 10 ${58 * share}`);
  return {
    name: 'wanderer',
    parts: [
      { name: 'tail', at: [0, 0], shapes: [patch(tail(1), color, 0.55), patch(tail(0.6), '#ffffff', 0.55)] },
      { name: 'head', at: [0, 0], shapes: head },
    ],
    clips: { play: clip(2, move({ 'head.turn': '0 0 line, 2 -360' }), swing('tail.wide', 0, 2, 5, 1.1, 0.9, 1)) },
  };
}

const pit = (x: number, y: number, r: number): Shape => ({ d: ellipse(x, y, r), fill: '#7d6a7c', line: 0 });
const rock = {
  ...soft(smooth('-56 -10, -30 -50, 24 -54, 58 -6, 36 46, -26 52'), '#a892a0', 0.7),
  inside: [pit(-18, -16, 14), pit(20, 18, 11)],
};

export const comet = wanderer([soft(ellipse(0, 0, 46), '#d5f4ff')], STAR_COLORS.BLUE, 520);
export const meteor = wanderer([rock], '#ffd27a', 340);
export const shootingStar = wanderer(glowingStar(60, STAR_COLORS.YELLOW), STAR_COLORS.PINK, 440);
