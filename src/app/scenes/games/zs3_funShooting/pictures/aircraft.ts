/** A plane, a helicopter and a kite that fly to the left with nobody aboard. Each leaves in its own way when it is hit. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, polygon, smooth, star, thick } from '#workshop/drawing/path';
import { clip, move, show, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { flat } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';
import { bits, CONFETTI, INK, scatter, YELLOW } from './toys.ts';

const GLASS = '#c9eefd';
const STEEL = '#7d86a8';
const solid = (d: string, fill: string, inside?: Shape[]): Shape => ({ d, fill, line: 7, inside });
const look = { ink: INK, scale: 0.8 };

/**
 * Six hidden parts, star1 to star6, one for each confetti colour. They hang on the empty part
 * `far`, so moving `far` moves the whole burst.
 */
const stars = bits('star', star(0, 0, 30), CONFETTI, 'far');
/**
 * Where the plane ends its tumble, relative to its starting point. Two clips share it:
 * `Samolyot_Out_1` shrinks the plane to nothing here, and `Stars` puts `far` here, so the stars
 * burst at the spot where the plane vanished.
 */
const FAR = { x: -120, y: -170 };

/**
 * The screw and the nose hang on `plane`, so they tumble and shrink with it. In `Samolyot_Out_1`
 * the plane turns 140 degrees in each 0.35 s, which keeps the spin even up to 560 degrees. `Stars`
 * holds the plane at size 0 for its whole length, because otherwise the plane would show at full
 * size behind the stars.
 */
export const airplane: Prop = {
  name: 'airplane',
  ...look,
  parts: [
    {
      name: 'plane',
      at: [0, 0],
      shapes: [
        solid(smooth('-60 -20!, -6 -112, 36 -112, 30 -20!'), '#e9b93a'),
        solid(smooth('104 -20!, 150 -108, 188 -108, 182 -4!'), YELLOW),
        solid(ellipse(-62, -46, 50, 42), GLASS),
        solid(smooth('-160 0, -124 -48, 0 -48, 176 -26, 178 6, 20 50, -124 48'), '#4fc36b', [flat(0, 4, 400, 16, '#ffffff')]),
        solid(smooth('-70 12!, -6 124, 44 124, 36 12!'), YELLOW),
        solid(ellipse(166, -6, 42, 13), YELLOW),
      ],
    },
    { name: 'screw', at: [-172, 0], on: 'plane', shapes: [solid(ellipse(-172, 0, 12, 84), '#ffffff')] },
    { name: 'nose', at: [-172, 0], on: 'plane', shapes: [solid(ellipse(-172, 0, 20), '#ff5f5a')] },
    { name: 'far', at: [0, 0] },
    ...stars,
  ],
  clips: {
    SAMOLET: clip(2, swing('screw.high', 0, 2, 12, 0.2, 1, 1), swing('plane.y', 0, 2, 1, -14), swing('plane.turn', 0, 2, 1, 3)),
    Samolyot_Out_1: clip(
      1.4,
      move({
        'plane.turn': '0 0 line, 0.35 140 line, 0.7 280 line, 1.05 420 line, 1.4 560',
        'plane.x': `0 0, 0.3 -110, 0.7 70, 1.4 ${FAR.x}`,
        'plane.y': `0 0, 0.45 -190, 0.9 -20, 1.4 ${FAR.y}`,
      }),
      sized('plane', '0 1, 0.6 0.85, 1.4 0'),
    ),
    Stars: clip(0.7, sized('plane', '0 0, 0.7 0'), move({ 'far.x': `0 ${FAR.x}`, 'far.y': `0 ${FAR.y}` }), scatter(stars, 0.7, 150)),
  },
};

/**
 * Unlike the stars of the plane, these pieces hang on no other part. They burst around the origin
 * of the helicopter and do not follow the cabin when it moves.
 */
const confetti = bits('confetti', box(0, 0, 44, 28));

/**
 * The rotor, hub and fan hang on the cabin and follow it. In `Vertolyot_Out_1` the width of the
 * cabin swings to -1 and back, which mirrors it, so it seems to spin around its upright axis while
 * it sinks by 90 and then shoots up to -780. `Vzriv` moves only the puff and the confetti.
 */
export const helicopter: Prop = {
  name: 'helicopter',
  ...look,
  parts: [
    {
      name: 'cabin',
      at: [0, 0],
      shapes: [
        solid(join(thick('M-120 96Q-110 114 -84 114H70', 14), thick('M-60 60V110M26 60V110', 12), box(-14, -90, 22, 56)), STEEL),
        solid(join(ellipse(-24, 0, 116, 80), smooth('40 -44!, 200 -24!, 214 -70!, 240 -66!, 232 6!, 50 44!')), '#ffa53d', [
          solid(ellipse(-96, -22, 72, 52), GLASS),
          { d: star(34, 8, 28), fill: '#ffffff', line: 0 },
        ]),
      ],
    },
    {
      name: 'rotor',
      at: [-14, -120],
      on: 'cabin',
      shapes: [solid(join(ellipse(-114, -120, 104, 12), ellipse(86, -120, 104, 12)), '#ffffff')],
    },
    { name: 'hub', at: [-14, -120], on: 'cabin', shapes: [solid(ellipse(-14, -122, 20, 15), '#ff5f5a')] },
    { name: 'fan', at: [224, -44], on: 'cabin', shapes: [solid(join(ellipse(224, -44, 46, 9), ellipse(224, -44, 9, 46)), '#ffffff')] },
    { name: 'puff', at: [0, 0], hidden: true, shapes: [cloud(0, 30, 0.9)] },
    ...confetti,
  ],
  clips: {
    VERTOLYOT: clip(2, swing('rotor.wide', 0, 2, 10, 0.2, 1, 1), swing('fan.turn', 0, 2, 6, 80), swing('cabin.y', 0, 2, 1, -16)),
    Vertolyot_Out_1: clip(
      1.8,
      swing('rotor.wide', 0, 1.8, 12, 0.2, 1, 1),
      swing('cabin.wide', 0, 1.8, 3, -1, 1, 1),
      move({ 'cabin.y': '0 0, 0.5 90 fall, 1.8 -780' }),
    ),
    Vzriv: clip(1, show('puff', 0, 0.7, 'puff', null), sized('puff', '0 0.3 rise, 0.25 1.1, 0.7 0'), scatter(confetti, 1, 300)),
  },
};

/**
 * Corners of the sail, and the point where its two sticks cross. The line from NOSE to END passes
 * x = -48 at y = -16.1, which is CROSS to within a pixel. If a corner moves, CROSS must be worked
 * out again, or the coloured panels no longer meet at the sticks.
 */
const [NOSE, TOP, END, BOTTOM, CROSS] = [
  [-130, -40],
  [-20, -116],
  [110, 30],
  [-72, 66],
  [-48, -16],
] as const;
const LINKS = [0, 1, 2];
/**
 * The tail is a chain: the first link hangs on the sail and each later one on the link before it,
 * so a turn carries on to the end. The joints are 62 apart, at x = 110, 172 and 234, and each
 * string is 62 long, so it ends where the next link begins.
 */
const ribbon = LINKS.map((i): Part => {
  const [x, y] = [END[0] + i * 62, END[1]];
  // The corners are given in crossing order, which makes two triangles that meet at (x + 62, y),
  // the end of the string.
  const bow = polygon([x + 44, y - 26], [x + 80, y - 26], [x + 44, y + 26], [x + 80, y + 26]);
  return {
    name: `tail${i}`,
    at: [x, y],
    on: i ? `tail${i - 1}` : 'sail',
    shapes: [
      { d: `M${x} ${y}q30 16 62 0`, line: 5 },
      { d: bow, fill: CONFETTI[i], line: 5 },
    ],
  };
});
/**
 * Neighbouring links turn in opposite directions (20, -26, 20), so the tail waves instead of
 * swinging as one stiff piece.
 */
const flutter = (seconds: number, times: number) => ribbon.map(({ name }, i) => swing(`${name}.turn`, 0, seconds, times, i % 2 ? -26 : 20));

/**
 * The tail comes before the sail in the list, so it is drawn behind it, although its first link
 * hangs on the sail.
 */
export const kite: Prop = {
  name: 'kite',
  ...look,
  parts: [
    ...ribbon,
    {
      name: 'sail',
      at: [0, 0],
      shapes: [
        solid(polygon(NOSE, TOP, END, BOTTOM), '#b07be8', [
          { d: polygon(NOSE, TOP, CROSS), fill: YELLOW, line: 0 },
          { d: polygon(END, BOTTOM, CROSS), fill: YELLOW, line: 0 },
          { d: polygon(NOSE, BOTTOM, CROSS), fill: '#ff7eb3', line: 0 },
          { d: `M${NOSE}L${END}M${TOP}L${BOTTOM}`, line: 5 },
        ]),
      ],
    },
  ],
  clips: {
    ZMEY: clip(2.4, swing('sail.y', 0, 2.4, 1, -28), swing('sail.turn', 0, 2.4, 1, 9), ...flutter(2.4, 3)),
    ZMEY_Out: clip(
      1.8,
      move({ 'sail.y': '0 0, 0.5 80 fall, 1.8 -1000', 'sail.turn': '0 0, 0.3 -70, 0.7 60, 1.1 110, 1.8 70' }),
      swing('sail.x', 0, 1.8, 2, 90),
      ...flutter(1.8, 5),
    ),
  },
};
