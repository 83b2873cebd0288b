/*
 * Describes a cupboard box as a skeleton whose front alone moves, while the inside and the slot
 * for the character stay put. One flight path serves the four clips that shut or open the box,
 * mirrored for the side and reversed in time for leaving. The idle clips shake the closed front,
 * and events in the clips mark when to play a sound and when the box is shut.
 */
import { type Clip, clip, event, type Moves, show, swing } from '../../../../../tools/assets/motion.ts';
import { ellipse, box as plank, star } from '../../../../../tools/assets/path.ts';
import type { Prop } from '../../../../../tools/assets/prop.ts';

/** The front flies in from one side and shuts the box, or (`back`) leaves again. */
function flight(side: 1 | -1, back = false): Clip {
  // The share is the distance still to go: 1 is far away and 0 is shut. The front lands at 0.4 s,
  // springs back by 0.04 (about 21 of 520 sideways) and rests from 0.6 s.
  const path: [time: number, share: number][] = [
    [0, 1],
    [0.4, 0],
    [0.5, 0.04],
    [0.6, 0],
  ];
  // Leaving mirrors the times, so the landing at 0.4 becomes a start at 0.2667. That also reverses
  // the order of the keys, and sorting puts them back in rising time.
  const keys = (far: number) =>
    path.map(([time, share]): [number, number] => [back ? 0.6667 - time : time, far * share]).sort((a, b) => a[0] - b[0]);
  return clip(0.6667, { move: { 'front.x': keys(side * 520), 'front.y': keys(-160), 'front.turn': keys(side * 70) } });
}
/**
 * `event_closed` comes at the very end, after the rebound has settled at 0.6 s.
 */
const shut = (side: 1 | -1) => clip(0.6667, flight(side), event(0.2667, 'audio_appear'), event(0.6667, 'event_closed'));
/**
 * The sound starts at 0.2333 s, just before the front flies off at 0.2667 s.
 */
const open = (side: 1 | -1) => clip(0.6667, flight(side, true), event(0.2333, 'audio_disappear'));
const idle = (sound: string, ...moves: Moves[]) => clip(0.9, event(0, sound), ...moves);

/** A compartment of the cupboard; somebody hides behind its front. */
export const box: Prop = {
  name: 'KOROBKA_CONTROL',
  ink: '#5b3a52',
  skins: {
    box_blue: { paint: '#4fb0f2' },
    box_brown: { paint: '#c08a55' },
    box_orange: { paint: '#ffa63d' },
    box_violet: { paint: '#a878e8' },
  },
  parts: [
    {
      name: 'inside',
      at: [0, 0],
      shapes: [
        { d: plank(0, -130, 300, 300, 40), fill: '@paint' },
        { d: plank(0, -130, 240, 240, 26), fill: '#6b4a5e', line: 8, gloss: 0 },
      ],
    },
    { name: 'FOOD_SLOT', at: [0, -20] },
    {
      name: 'front',
      at: [0, 10],
      shapes: [
        {
          d: plank(0, -130, 262, 262, 34),
          fill: '@paint',
          shine: 1,
          inside: [-66, 0, 66].map((x) => ({ d: `M${x} -300V20`, line: 6, lineColor: '#5b3a5230' })),
        },
        { d: star(0, -134, 62), fill: '#fff3a8', line: 9 },
        ...[-1, 1].flatMap((s) => [-236, -24].map((y) => ({ d: ellipse(s * 104, y, 9), fill: '#fff3a8', line: 5 }))),
      ],
    },
  ],
  clips: {
    cover_in_left: shut(-1),
    cover_in_right: shut(1),
    cover_out_left: open(-1),
    cover_out_right: open(1),
    cover_idle_open: clip(0, show('front', 0, 0, null, null)),
    cover_idle_0: idle('audio_idle', swing('front.y', 0, 0.9, 3, -14, 0)),
    cover_idle_1: idle('audio_idle', swing('front.turn', 0, 0.9, 3, 5)),
    cover_idle_3: idle('audio_idle', swing('front.x', 0, 0.9, 4, 9)),
    cover_idle_4: idle('audio_idle_2', swing('front.high', 0, 0.9, 2, 1.08, 0.94, 1), swing('front.wide', 0, 0.9, 2, 0.95, 1.05, 1)),
  },
};
