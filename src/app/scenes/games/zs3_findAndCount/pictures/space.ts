/** Background far behind the planets: dim, and without outlines. */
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

/** The night sky. Clouds of light lie over it. */
export const sky: Scene = { w: 16, h: 540, sky: ['#1f2570', '#2f3893', '#51419f', '#7a4a9e'], shapes: [] };

/** A cloud of light, which the game tints and enlarges. It is white, so that its compressed picture stays smooth. */
export const glow: Scene = { w: 160, h: 160, shapes: [haze(ellipse(80, 80, 34), '#ffffff', 1, 19)] };

const farPlanet = (x: number, y: number, r: number, fill: string, band: string, hoop?: string): Shape[] =>
  placed(
    [
      haze(ellipse(0, 0, 66), fill, 0.3, 14),
      ...(hoop ? [{ d: ellipse(0, 0, 88, 20), line: 9, lineColor: hoop }] : []),
      {
        ...soft(ellipse(0, 0, 52), fill, 0.8),
        inside: [-22, 6, 30].map((at) => ({ d: `M-60 ${at}q60 18 120 0`, line: 9, lineColor: band })),
      },
      ...(hoop ? [{ d: 'M-88 0A88 20 0 0 0 88 0', line: 9, lineColor: hoop }] : []),
    ],
    { x, y, scale: r / 52, turn: -16 },
  );

export const star: Scene = { w: 100, h: 100, shapes: placed([patch(softStar(4, 24, 9), '#fff0a8')], { x: 50, y: 50 }) };

/** A glow around a planet. It makes dark characters visible against the night sky. The picture has a quarter of the size at which it is shown. */
export const air: Scene = { w: 180, h: 160, shapes: [{ d: ellipse(90, 80, 66, 55), fill: '#c4d4ff', line: 0, alpha: 0.42, blur: 6 }] };

/** Returns a point on an arm of the galaxy. `share` is 0 at the centre and 1 at the tip; `aside` is the distance from the middle of the arm. */
function onArm(share: number, aside: number): Point {
  const [angle, r] = [share * 5, 40 + 290 * share + aside];
  return [r * Math.cos(angle), r * Math.sin(angle)];
}
const SHARES = Array.from({ length: 17 }, (_, i) => i / 16);
const band = (width: number) =>
  smooth([1, -1].flatMap((side) => (side > 0 ? SHARES : SHARES.toReversed()).map((at) => onArm(at, side * width * (1 - at * at)))));
const arm = [
  haze(band(62), '#a98cf5', 0.3, 16),
  haze(band(26), '#f0b8e8', 0.3, 9),
  ...strewn(22, 100, 70).map(({ x, y, size }) => patch(ellipse(...onArm(x / 100, y - 35), 2 + 4 * size), '#ffffff', 0.5)),
];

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
        ...arm,
        ...placed(arm, { turn: 180 }),
        haze(ellipse(0, 0, 84), '#ffd9c0', 0.5, 20),
        haze(ellipse(0, 0, 40), '#fff6e0', 0.8, 10),
      ],
    },
  ],
  clips: { Galaktika: clip(8, move({ 'arms.turn': '0 0 line, 8 -360', 'disc.high': '0 0.62, 8 0.62', 'disc.turn': '0 -20, 8 -20' })) },
};

/** A band of dust with a distant planet next to it. White grains drift to and fro in front of coloured ones. */
export function milkyWay(color: string, turn: number, world: Shape[]): Prop {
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
      { name: 'world', at: [0, 0], shapes: world },
      { name: 'veil', at: [0, 0], shapes: dust(190, color, 6) },
      { name: 'dust', at: [0, 0], shapes: dust(60, '#ffffff', 3) },
    ],
    clips: { MW: clip(3, swing('veil.turn', 0, 3, 1, 5), swing('dust.x', 0, 3, 1, 40)) },
  };
}

/** A comet or meteor that flies to the left. */
function wanderer(head: Shape[], color: string, length: number): Prop {
  const tail = (share: number) => smooth(`-30 0, 10 ${-58 * share}, ${length * share} 0!, 10 ${58 * share}`);
  return {
    name: 'wanderer',
    parts: [
      { name: 'tail', at: [0, 0], shapes: [haze(tail(1), color, 0.4, 5), haze(tail(0.6), '#ffffff', 0.4, 4)] },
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

export const blueWay = milkyWay('#7fd4ff', -24, farPlanet(-250, -210, 46, '#e79ab8', '#f2b8c8', '#c7b2ee'));
export const pinkWay = milkyWay('#ff9ee0', 18, farPlanet(-210, 220, 38, '#6fb4dc', '#94cdea'));

export const comet = wanderer([soft(ellipse(0, 0, 46), '#d5f4ff')], STAR_COLORS.BLUE, 520);
export const meteor = wanderer([rock], '#ffb3c7', 340);
export const shootingStar = wanderer(glowingStar(60, STAR_COLORS.YELLOW), STAR_COLORS.PINK, 440);
