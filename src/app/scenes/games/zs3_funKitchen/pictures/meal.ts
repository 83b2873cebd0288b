/** The glass of juice and the plate of soup. The straw just reaches the guest who leans towards it, and the spoon the guest who sits still. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, thick } from '#workshop/drawing/path';
import { clip, event, move, show, together } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { glassBack, glassFront } from './dishes.ts';
import { INK } from './room.ts';

/**
 * The path starts and ends at the rim, y -420, and stays open at the top. Places that need a
 * closed outline add the "Z" themselves, while the front gets the open path, so that no straight
 * line is drawn across the rim there.
 */
const TUMBLER = 'M-130 -420V-20Q-130 20 0 20T130 -20V-420';
/**
 * This is the centre line, which is later thickened to 28. It starts near the bottom of the glass,
 * leaves through the rim, and bends left until it ends at (-150, -566).
 */
const STRAW = 'M30 -30L-12 -480Q-18 -530 -60 -540L-150 -566';
/** Returns keyframes in which the juice sinks with every sip. `of` converts the fraction of the juice that is left to the animated value. */
const level = (of: (share: number) => number) =>
  [
    [0, 1],
    [0.15, 1],
    [1.1, 0.66],
    [1.35, 0.66],
    [2.3, 0.33],
    [2.55, 0.33],
    [3.5, 0],
  ]
    .map(([time, share]) => `${time} ${of(share!)}`)
    .join(', ');

/**
 * The body of the juice is 330 high, from y -354 to -24, and is anchored at its lower edge, so it
 * shrinks downwards. The surface falls by 330 * (1 - share) with the same keyframes and so stays
 * on top of the body: at a share of 0.66 it is about 112 lower. All three juice parts vanish at
 * 3.5 s, when the share reaches 0. Both "more" events fall into the pauses between sips, 1.1 to
 * 1.35 s and 2.3 to 2.55 s.
 */
export const glass: Prop = {
  name: 'glass',
  ink: INK,
  parts: [
    {
      name: 'back',
      at: [0, 0],
      shapes: [groundShadow(0, 8, 320), glassBack(`${TUMBLER}Z`), { d: ellipse(0, -420, 130, 26), fill: '#e8f7ff', line: 10, shade: 0.3 }],
    },
    {
      name: 'straw',
      at: [0, 0],
      shapes: [
        {
          d: thick(STRAW, 28),
          fill: '#ffffff',
          line: 8,
          shade: 0.2,
          inside: Array.from({ length: 16 }, (_, i) => ({ d: `M-300 ${-820 + i * 56}l400 240`, line: 20, lineColor: '#ff6b5e' })),
        },
      ],
    },
    { name: 'lemonade_overlaps_colored', at: [0, -24], shapes: [{ d: ellipse(0, -24, 120, 26), fill: '#eeeeee', line: 0 }] },
    { name: 'glass_full_colored', at: [0, -24], shapes: [{ d: box(0, -189, 240, 330, 0), fade: ['#ffffff', '#eeeeee'], line: 0 }] },
    { name: 'glass_full_back', at: [0, -354], shapes: [{ d: ellipse(0, -354, 120, 22), fill: '#d8d8d8', line: 0 }] },
    {
      name: 'front',
      at: [0, 0],
      shapes: [
        { d: `${TUMBLER}Z`, fill: '#ffffff', line: 0, alpha: 0.14 },
        ...glassFront(TUMBLER, 'M-88 -340V-70'),
        { d: 'M-130 -420Q-120 -394 0 -394T130 -420', line: 10 },
        {
          d: ellipse(128, -410, 62),
          fill: '#ffd83d',
          line: 9,
          inside: [
            { d: ellipse(128, -410, 46), fill: '#fff3a8', line: 0 },
            { d: 'M82 -410h92M105 -450l46 80M151 -450l-46 80', line: 6, lineColor: '#ffd83d' },
          ],
        },
      ],
    },
  ],
  clips: {
    Glass_drinking: clip(
      3.6,
      move({ 'glass_full_colored.high': level((share) => share), 'glass_full_back.y': level((share) => 330 * (1 - share)) }),
      ...['glass_full_back', 'glass_full_colored', 'lemonade_overlaps_colored'].map((slot) => show(slot, 0, 3.5, slot, null)),
      event(1.2, 'more'),
      event(2.4, 'more'),
    ),
  },
};

/**
 * The plate and the loaded spoon share this colour, so that the spoon seems to carry the same
 * soup.
 */
const SOUP = '#ffb53d';
/**
 * Seconds from the start of one spoonful to the start of the next. The spoon is back after 1.8 s,
 * which leaves 0.2 s of rest.
 */
const BITE = 2;
const bit = (x: number, y: number, fill: string): Shape => ({ d: ellipse(x, y, 20, 11), fill, line: 4, shade: 0.4 });
const spoon: Shape[] = [
  { d: thick('M110 -158L300 -240', 26), fill: '#cdd6e6', line: 8 },
  { d: ellipse(60, -146, 66, 32), fill: '#e6ecf7', line: 8, shine: 0.8 },
];

/** Returns the movement of the spoon, which dips into the soup, moves to the mouth, and comes back empty. */
function spoonful(index: number) {
  // Shifts a time within one spoonful to the time in the whole clip. For index 1, 0.9 becomes 2.9.
  const at = (seconds: number) => index * BITE + seconds;
  // Each spoonful has to start with the share at which the one before it ended, otherwise the soup
  // would jump. Only the indexes 0 to 2 have an entry, and the last one empties the plate.
  const [before, after] = [
    [1, 0.82],
    [0.82, 0.6],
    [0.6, 0],
  ][index]!;
  // The soup starts to sink when the spoon is at its lowest point, 0.2 s into the spoonful. Width
  // and height get the same keyframes, so the surface keeps its proportions.
  const sinks = `${at(0.2)} ${before}, ${at(0.5)} ${after}`;
  // The spoon first dips and rises on the spot, and moves sideways only from 0.3 s on. It stays at
  // the mouth from 0.9 to 1.2 s, and changes from full to empty at 1.05 s, in the middle of that
  // stay.
  return together(
    move({
      'spoon.x': `${at(0.3)} 0, ${at(0.9)} -760, ${at(1.2)} -760, ${at(1.8)} 0`,
      'spoon.y': `${at(0.05)} 0, ${at(0.2)} 22, ${at(0.3)} 0 rise, ${at(0.9)} -378, ${at(1.2)} -378 fall, ${at(1.8)} 0`,
      'soup.wide': sinks,
      'soup.high': sinks,
    }),
    show('spoon', at(0.2), at(1.05), 'full', 'spoon'),
    event(at(0.85), 'eat'),
  );
}

/**
 * The dots on the bowl sit higher towards the sides to follow its curve: the one at x 0 is at y
 * -22, and those at x 190 are at about -58. The clip lasts 6 s, with "more" at 2 s and 4 s,
 * exactly between two spoonfuls.
 */
export const plate: Prop = {
  name: 'plate',
  ink: INK,
  scale: 0.7,
  parts: [
    {
      name: 'bowl',
      at: [0, 0],
      shapes: [
        groundShadow(0, 40, 480),
        { d: box(0, 30, 240, 44, 18), fill: '#e8483f', line: 9 },
        {
          d: 'M-270 -150Q-250 30 0 30T270 -150Z',
          fill: '#ff6b5e',
          line: 10,
          inside: [-190, -100, 0, 100, 190].map((x) => ({ d: ellipse(x, -22 - (x * x) / 1000, 18), fill: '#ffffff', line: 0 })),
        },
        { d: ellipse(0, -150, 270, 84), fill: '#fffaf0', line: 10, shade: 0.4 },
      ],
    },
    {
      name: 'soup',
      at: [0, -112],
      shapes: [{ d: ellipse(0, -142, 232, 62), fill: SOUP, line: 5, lineColor: '#e08a1e', shade: 0.3 }],
    },
    {
      name: 'spoon',
      at: [60, -146],
      shapes: spoon,
      more: { full: [...spoon, { d: ellipse(58, -150, 52, 21), fill: SOUP, line: 0, shade: 0.3 }, bit(52, -156, '#7fd65a')] },
    },
  ],
  clips: { '02_start': clip(3 * BITE, ...[0, 1, 2].map(spoonful), event(BITE, 'more'), event(2 * BITE, 'more')) },
};
