/** The tunnels at the ends of the track. In them, the cars turn round and come out one storey higher or lower. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { cutOut, soft } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { STOREY } from '../track.ts';

/** Colours of the rings of a tunnel, and of the darkness in it. */
export const RAINBOW = ['#ff7d6e', '#ffb04d', '#ffdc57', '#7fd35e', '#58b8f2', '#b58af0'];
export const DARK = ['#3d2a66', '#6a4fa3'];
export const rim = (d: string): Shape[] => rod(d, 14, '#ffd15c', 4, '#8a4a2a');

/** Half the width and height of a mouth. */
const [RX, RY] = [30, STOREY / 2];
/** The rings of the left tunnel turn around the point (HUB, 0). */
const HUB = -80;
const RING = 40;

/** Part of an outline: the edge of a mouth, from top to bottom. */
const edge = `a${RX} ${RY} 0 0 0 0 ${STOREY}`;
const ringAt = (x: number, top: number) => `M${x} ${top}${edge}h${-RING}a${RX} ${RY} 0 0 1 0 ${-STOREY}Z`;
const ray = (sixth: number) => {
  const angle = Math.PI * (0.5 + sixth / 6);
  return `${HUB + 400 * Math.cos(angle)} ${400 * Math.sin(angle)}`;
};
const rings = [
  ...[0, 1].map((i) => ringAt(-RING * i, 0)),
  ...[0, 1, 2, 3, 4, 5].map((i) => `M${HUB} 0L${ray(i)}L${ray(i + 1)}Z`),
  ...[1, 0].map((i) => ringAt(-RING * i, -STOREY)),
];

const mouth = ellipse(0, 0, RX, RY);

export const turn: Sheet = {
  Mouth: { ...cutOut(-42, -RY - 12, 84, STOREY + 24, [{ d: mouth, fade: DARK, line: 0 }, ...rim(mouth)]), scale: 1.3 },
  // The tunnel at a left end of the track. It is in front of the train.
  Turn: {
    ...cutOut(-214, -STOREY - 28, 228, 2 * STOREY + 56, [
      // The beam on which the tunnel rests. It hides the end of the girder.
      soft(box(-50, STOREY + 8, 120, 36, 8), '#cfd3f7'),
      {
        d: `M0 ${-STOREY}${edge}${edge}H${HUB}C-165 ${STOREY} -205 130 -205 0S-165 ${-STOREY} ${HUB} ${-STOREY}Z`,
        fill: RAINBOW[0],
        line: 5,
        shade: 0.6,
        inside: rings.map((d, i) => ({ d, fill: RAINBOW[i % RAINBOW.length], line: 4, shade: 0 })),
      },
      ...[-STOREY, 0].flatMap((top) => rim(`M0 ${top}${edge}`)),
    ]),
    scale: 1.3,
  },
};
