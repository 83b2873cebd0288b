/** What is far behind the planets: dim, and without outlines. */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { soft, strewn } from '#workshop/scenery/plain';
import { glowingStar, STAR_COLORS } from '#workshop/scenery/space';

const haze = (d: string, fill: string, alpha: number, blur: number): Shape => ({ d, fill, line: 0, alpha, blur });

/** It is stretched over the screen. */
export const sky: Scene = {
  w: 640,
  h: 360,
  sky: ['#151b5c', '#22308a', '#46389a'],
  shapes: [haze(ellipse(500, 70, 150, 60), '#2f7fd0', 0.25, 40), haze(ellipse(130, 310, 170, 60), '#b04fc0', 0.22, 40)],
};

export const star: Scene = { w: 100, h: 100, shapes: placed(glowingStar(30, '#ffefa8'), { x: 50, y: 50 }) };

const ARM = smooth('0 -30, 130 -90, 270 -20, 310 130, 220 290!, 250 130, 210 20, 110 -20, 0 30');

export const galaxy: Prop = {
  name: 'galaxy',
  scale: 0.5,
  parts: [
    { name: 'disc', at: [0, 0] },
    {
      name: 'arms',
      at: [0, 0],
      on: 'disc',
      shapes: [
        ...[0, 120, 240].flatMap((turn) => placed([haze(ARM, '#c79bff', 0.45, 10)], { turn })),
        haze(ellipse(0, 0, 66), '#ffe9fb', 0.7, 22),
      ],
    },
  ],
  clips: { Galaktika: clip(8, move({ 'arms.turn': '0 0 line, 8 -360', 'disc.high': '0 0.62, 8 0.62', 'disc.turn': '0 -20, 8 -20' })) },
};

export function milkyWay(color: string, turn: number): Prop {
  const dust = strewn(60, 900, 170).map(({ x, y, size }) => haze(ellipse(x - 450, y - 85, 2 + 4 * size), '#ffffff', 0.25 + size * 0.4, 0));
  return {
    name: 'milkyWay',
    scale: 0.5,
    parts: [
      {
        name: 'veil',
        at: [0, 0],
        shapes: placed([haze(smooth('-560 40!, -200 -110, 200 -60, 560 -40!, 200 110, -200 60'), color, 0.3, 36)], { turn }),
      },
      { name: 'dust', at: [0, 0], shapes: placed(dust, { turn }) },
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
      { name: 'tail', at: [0, 0], shapes: [haze(tail(1), color, 0.45, 5), haze(tail(0.6), '#ffffff', 0.45, 5)] },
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
export const meteor = wanderer([rock], '#ff9a4d', 340);
export const shootingStar = wanderer(glowingStar(60, STAR_COLORS.YELLOW), STAR_COLORS.PINK, 440);
