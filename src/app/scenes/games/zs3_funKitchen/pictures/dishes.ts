/** A blender, a pot and a bowl. They are made of glass, so that the child sees what is in them. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, hop, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, type Prop, reveal } from '#workshop/figures/prop';
import { pulse } from '#workshop/figures/tracks';
import { groundShadow } from '#workshop/scenery/plain';
import { waterDrop } from '#workshop/scenery/water';
import { INK, lettuce } from './room.ts';

const STEEL = '#cdd6e6';

/**
 * The back wall of a dish has no line of its own. It belongs in a part before the contents, and
 * glassFront in a part after them, so that the contents seem to be inside the glass.
 */
export const glassBack = (d: string, fill = '#d5f1ff'): Shape => ({ d, fill, line: 0, alpha: 0.72 });
/**
 * The order matters: a faint white veil over the contents, then the gleam, and the outline on top.
 * The outline follows `d` exactly, so a path that is left open at the rim gets no line there.
 */
export const glassFront = (d: string, gleam: string): Shape[] => [
  { d, fill: '#ffffff', line: 0, alpha: 0.12 },
  { d: gleam, line: 16, lineColor: '#ffffff', alpha: 0.7 },
  { d, line: 10 },
];

/** Makes a part wobble after it has landed. */
const landing = (part: string, from = 0): Moves => {
  // The keys are shifted by `from`, and the last one is 0.4 seconds after it. A clip has to be at
  // least that long: with `from` = 0.5, the wobble ends at 0.9, which is the length of
  // Blender_cup_end.
  const at = (seconds: number) => from + seconds;
  // Height and width change in opposite directions, so the part seems to be squashed and stretched
  // rather than resized. Both end at 1, the normal size.
  return move({
    [`${part}.high`]: `${from} 1, ${at(0.1)} 0.9, ${at(0.25)} 1.05, ${at(0.4)} 1`,
    [`${part}.wide`]: `${from} 1, ${at(0.1)} 1.07, ${at(0.25)} 0.97, ${at(0.4)} 1`,
  });
};

/** Makes the base of a dish grow downwards. The game lifts the dish at the same speed, so that the base stays on the worktop. */
const growing = (base: Part[]): Moves => together(reveal(base), move({ 'base.high': '0 0 line, 0.3 1' }));

/** Makes a part rise `times` times between the times `from` and `to`. The part is visible only then. */
function rising(part: string, from: number, to: number, times: number, height: number): Moves {
  // The time for one rise. It has to be longer than the 0.01 seconds that are taken off below, or
  // the keys would no longer be in order.
  const step = (to - from) / times;
  // A rise ends 0.01 seconds before the next one begins, so the part jumps back to 0 without two
  // keys at the same time. With `from` = 1.8, `to` = 3 and `times` = 3, a step is 0.4: the part
  // rises from 1.8 to 2.19, then from 2.2 to 2.59, and from 2.6 to 2.99. The height is negated
  // because y grows downwards.
  const keys = Array.from({ length: times }, (_, i) => `${from + i * step} 0 line, ${from + (i + 1) * step - 0.01} ${-height} line`);
  // The last argument of `show` is what the part shows afterwards, and null hides it. Clips that
  // name a drawing there instead leave the part visible.
  return together(move({ [`${part}.y`]: keys.join(', ') }), show(part, from, to, part, null));
}

const bubblesAt = (fill: string, ...spots: [x: number, y: number, r: number][]): Shape[] =>
  spots.map(([x, y, r]) => ({ d: ellipse(x, y, r), fill, line: 4, lineColor: '#ffffff', shade: 0.3, alpha: 0.85 }));

/**
 * The glass behind and in front of the contents shares this outline. The mixture has its own path,
 * which ends at the same bottom corners (-150, -62) and (150, -62) and follows these walls, so a
 * change here has to be repeated there.
 */
const JUG = smooth('-220 -530!, 206 -530!, 150 -62!, -150 -62!, -198 -470!');
/**
 * The parts are hidden until the clip with `growing` reveals them. The base has its origin at its
 * upper edge, where the jug stands, so scaling its height from 0 makes it grow downwards. The knob
 * has its origin at its own centre and therefore turns on the spot.
 */
const motor: Part[] = [
  {
    name: 'base',
    at: [0, 0],
    hidden: true,
    shapes: [
      groundShadow(0, 420, 440),
      ...[-1, 1].map((side) => ({ d: box(side * 140, 416, 80, 40, 14), fill: '#6d6485', line: 9 })),
      { d: smooth('-140 -6!, 140 -6!, 168 150, 208 350, 190 408!, -190 408!, -208 350, -168 150'), fill: '#ff6b5e', shine: 0.8 },
      { d: box(0, 14, 300, 44, 14), fill: STEEL, line: 9 },
      ...['#7fe06a', '#ffd83d', '#6cc6f5'].map((fill, i) => ({ d: ellipse((i - 1) * 70, 350, 19), fill, line: 7 })),
      { d: ellipse(0, 185, 104), fill: '#fff6e6', line: 9, shade: 0.4 },
    ],
  },
  {
    name: 'knob',
    at: [0, 185],
    on: 'base',
    hidden: true,
    shapes: [
      { d: ellipse(0, 185, 72), fill: '#ffd83d', line: 9, shine: 1 },
      { d: box(0, 160, 22, 74, 11), fill: '#e8483f', line: 6 },
    ],
  },
];

/**
 * The parts are listed from back to front: back of the jug, blades, mixture, bubbles, front glass,
 * lid. These hang on `cup` and shake with it, while the motor does not. The mixture has its origin
 * at the bottom of the jug, so a growing height fills the jug from below.
 */
export const blenderParts: Part[] = [
  ...motor,
  { name: 'Blender_cup', at: [0, 0] },
  {
    name: 'cup',
    at: [0, 0],
    on: 'Blender_cup',
    shapes: [
      groundShadow(0, -8, 330),
      { d: thick('M216 -460Q300 -466 282 -340Q268 -214 186 -194', 40), fill: '#ff6b5e', line: 9 },
      glassBack(JUG),
    ],
  },
  {
    name: 'blades',
    at: [0, -90],
    on: 'cup',
    shapes: [
      { d: smooth('0 -104, 92 -134!, 30 -84, -30 -84, -92 -134!'), fill: STEEL, line: 7 },
      { d: box(0, -86, 30, 52, 10), fill: '#8f9bb8', line: 7 },
    ],
  },
  { name: 'Physics_body', at: [0, -312], on: 'cup' },
  {
    name: 'MIXTURE_CTRL_colored',
    at: [0, -62],
    on: 'cup',
    hidden: true,
    shapes: [
      { d: smooth('-196 -460!, -100 -478, 0 -458, 100 -444, 197 -464!, 150 -62!, -150 -62!'), fill: '#ffffff', line: 0, shade: 0.5 },
    ],
  },
  {
    name: 'BUBBELS_CTRL_colored',
    at: [0, -260],
    on: 'cup',
    hidden: true,
    shapes: bubblesAt('#dddddd', [-80, -150, 20], [50, -120, 14], [90, -210, 24], [-20, -230, 16], [-100, -280, 13], [30, -310, 19]),
  },
  {
    name: 'glass',
    at: [0, 0],
    on: 'cup',
    shapes: [
      ...glassFront(JUG, 'M-156 -430L-126 -150'),
      { d: 'M110 -420h50M112 -340h38M92 -260h50M96 -180h36', line: 7, lineColor: '#6f9cc0' },
      { d: box(0, -36, 324, 68, 20), fill: '#ff6b5e', line: 10 },
    ],
  },
  {
    name: 'lid',
    at: [0, -530],
    on: 'cup',
    hidden: true,
    shapes: [
      { d: box(0, -584, 110, 56, 20), fill: '#ffd83d', line: 9 },
      { d: box(-4, -542, 436, 52, 22), fill: '#ff6b5e', line: 10 },
    ],
  },
];

/**
 * While mixing, the mixture starts at a width of 0.76, because the jug is narrower at the bottom:
 * 300 / 393 is about 0.76. It reaches full width and height together at 2.6 seconds. The width of
 * the blades swings between -1 and 1, which mirrors them again and again and looks like spinning
 * seen from the side. Mixture and lid name themselves as their last drawing, so they stay visible
 * when their clips end.
 */
export const blender: Prop = {
  name: 'blender',
  ink: INK,
  scale: 0.8,
  parts: blenderParts,
  clips: {
    Blender_idle: clip(0.1, move({ 'cup.high': '0 1' })),
    Blender_cup_appear: clip(0.4, landing('cup')),
    Blender_cup_base_appear: clip(
      0.6,
      growing(motor),
      show('lid', 0.1, 0.6, 'lid', 'lid'),
      move({ 'lid.y': '0.1 -160 fall, 0.4 0 rise, 0.5 -16, 0.6 0' }),
    ),
    Blender_cup_mixing: clip(
      3,
      move({ 'knob.turn': '0 0, 0.2 100, 2.8 100, 3 0' }),
      swing('cup.turn', 0.1, 2.9, 18, 1.4),
      swing('blades.wide', 0, 2.9, 22, -1, 1, 1),
      show('MIXTURE_CTRL_colored', 0.7, 3, 'MIXTURE_CTRL_colored', 'MIXTURE_CTRL_colored'),
      move({ 'MIXTURE_CTRL_colored.high': '0 0, 0.7 0.02, 2.6 1', 'MIXTURE_CTRL_colored.wide': '0 0.76, 0.7 0.76, 2.6 1' }),
      rising('BUBBELS_CTRL_colored', 1.8, 3, 3, 90),
    ),
    Blender_cup_end: clip(0.9, swing('cup.turn', 0, 0.5, 1, 8, -3), landing('cup', 0.5)),
  },
};

/**
 * This path is closed and serves for the back of the pot. The front repeats the sides and the
 * bottom without the top edge, so that no straight line crosses the opening. Change both together.
 */
const PAN = 'M-196 -350H196V-70Q196 -14 140 -14H-140Q-196 -14 -196 -70Z';
/**
 * Water and broth share this outline, so swapping one for the other changes the colour without a
 * jump. It stays 4 inside the walls of the pot. The `T` mirrors the first curve, so the surface
 * rises on the left and dips on the right.
 */
const liquid = (fill: string, alpha: number): Shape[] => [
  { d: 'M-192 -280Q-96 -298 0 -280T192 -280V-70Q192 -18 140 -18H-140Q-192 -18 -192 -70Z', fill, line: 0, alpha },
];
/**
 * Built like the blender's motor: hidden at first, with the origin at the top for `growing`, and
 * with a knob that turns around its own centre.
 */
const hob: Part[] = [
  {
    name: 'base',
    at: [0, 0],
    hidden: true,
    shapes: [
      groundShadow(0, 84, 460),
      { d: box(0, 50, 450, 76, 24), fill: '#fff6e6', line: 10, shade: 0.6 },
      { d: box(0, 6, 340, 26, 12), fill: '#6d6485', line: 8 },
      ...[-150, 150].map((x) => ({ d: ellipse(x, 54, 18), fill: '#6cc6f5', line: 6 })),
    ],
  },
  {
    name: 'knob',
    at: [0, 54],
    on: 'base',
    hidden: true,
    shapes: [
      { d: ellipse(0, 54, 24), fill: '#ff6b5e', line: 7 },
      { d: 'M0 54v-16', line: 7, lineColor: '#ffffff' },
    ],
  },
];
/**
 * The small yellow flame is scaled around the foot of the orange one, so both stand on the same
 * spot. Its tip is at 10 - 92 * 0.55, about -41, and the orange tip is at -82. The casts are
 * needed because the mixed pairs are typed as string or number.
 */
const flame = (x: number): Shape[] =>
  [
    ['#ff8a2b', 1],
    ['#ffe14d', 0.55],
  ].flatMap(([fill, scale]) =>
    placed([{ d: smooth('4 -92!, 30 -36, 20 -2, -20 -2, -30 -36'), fill: fill as string, line: 0 }], { x, y: 10, scale: scale as number }),
  );

/**
 * The flames are last in the list, so they lick over the bottom of the pot, and they are not on
 * `cup`, so they don't shake with it. In 06_base_tap the order tells the story: fire at 0.1
 * seconds, bubbles at 0.5, steam at 1.1, and broth instead of water at 1.5. The broth stays, while
 * the flames go out at 3.4, just before the knob is back. The water has its origin at the bottom,
 * so swinging its height moves the surface and leaves the bottom in place.
 */
export const pot: Prop = {
  name: 'pot',
  ink: INK,
  scale: 0.8,
  parts: [
    ...hob,
    { name: 'Kastryulya_cup', at: [0, 0] },
    {
      name: 'cup',
      at: [0, 0],
      on: 'Kastryulya_cup',
      shapes: [
        groundShadow(0, -6, 400),
        ...[-1, 1].map((side) => ({ d: box(side * 204, -286, 60, 46, 20), fill: '#ff6b5e', line: 9 })),
        glassBack(PAN),
        { d: ellipse(0, -350, 196, 30), fill: '#e8f7ff', line: 9, shade: 0.3 },
      ],
    },
    { name: 'water', at: [0, -18], on: 'cup', shapes: liquid('#7fd0f7', 0.8), more: { broth: liquid('#ffb53d', 0.95) } },
    { name: 'Physics_body', at: [0, -210], on: 'cup' },
    {
      name: 'bubbles',
      at: [0, -100],
      on: 'cup',
      hidden: true,
      shapes: bubblesAt('#fff3cf', [-130, -90, 16], [-50, -140, 22], [30, -70, 13], [100, -120, 20], [150, -80, 11]),
    },
    {
      name: 'glass',
      at: [0, 0],
      on: 'cup',
      shapes: [
        ...glassFront('M-196 -350V-70Q-196 -14 -140 -14H140Q196 -14 196 -70V-350', 'M-160 -280V-110'),
        { d: box(0, -16, 350, 32, 14), fill: STEEL, line: 9 },
        { d: thick('M-198 -350Q-150 -320 0 -320T198 -350', 26), fill: '#ff6b5e', line: 8 },
      ],
    },
    {
      name: 'drops',
      at: [0, -300],
      on: 'cup',
      hidden: true,
      shapes: [-110, -45, 35, 105].flatMap((x, i) =>
        placed([{ d: waterDrop(28), fill: '#7fd0f7', line: 5, shine: 1 }], {
          x,
          y: -330 - (i % 3) * 30,
          turn: 180 + x / 3,
        }),
      ),
    },
    {
      name: 'steam',
      at: [0, -400],
      on: 'cup',
      hidden: true,
      shapes: [-100, 0, 100].map((x) => ({ d: `M${x} -390q-36 -40 0 -80t0 -80`, line: 28, lineColor: '#ffffff', alpha: 0.9, blur: 3 })),
    },
    { name: 'flames', at: [0, 10], hidden: true, shapes: [-150, -75, 0, 75, 150].flatMap(flame) },
  ],
  clips: {
    '01_idle': clip(2, swing('water.high', 0, 2, 1, 1.015, 0.985, 1)),
    '02_idle_splash_1': clip(
      0.5,
      show('drops', 0, 0.45, 'drops', null),
      move({ 'drops.y': '0 20 rise, 0.22 -90 fall, 0.45 10', 'drops.wide': '0 0.5, 0.45 1.3' }),
    ),
    '04_base_appear': clip(0.5, growing(hob)),
    '05_base_idle': clip(1.2, pulse('knob', 0, 1.2, 1, 1.15)),
    '06_base_tap': clip(
      3.5,
      move({ 'knob.turn': '0 0, 0.2 100, 3.3 100, 3.5 0' }),
      show('flames', 0.1, 3.4, 'flames', null),
      swing('flames.high', 0.1, 3.4, 11, 1.2, 0.75, 0.3),
      swing('cup.turn', 0.8, 3.3, 9, 0.9),
      show('water', 1.5, 3.5, 'broth', 'broth'),
      rising('bubbles', 0.5, 3.4, 5, 140),
      rising('steam', 1.1, 3.5, 3, 70),
    ),
  },
};

/**
 * Left open at the rim for the front glass, which would otherwise get a straight line across the
 * opening. The back adds a `Z` to close it.
 */
const BASIN = 'M-286 -300Q-270 -70 -110 -30H110Q270 -70 286 -300';
/**
 * `side` is -1 or 1 and mirrors the spoon. The origin lies on the handle just above the rim: 140
 * above the head, a handle tilted by 20 degrees is about 51 further out, and 70 + 51 is close to
 * 120. So the spoon swings around the place where it leans over the rim.
 */
const server = (name: string, side: number): Part => ({
  name,
  at: [side * 120, -330],
  on: 'cup',
  hidden: true,
  shapes: placed(
    [
      { d: box(0, -170, 30, 300, 15), fill: '#e9ac66', line: 8 },
      { d: ellipse(0, 0, 48, 66), fill: '#e9ac66', line: 8 },
    ],
    { x: side * 70, y: -190, turn: side * 20 },
  ),
});

/**
 * The spoons come before the glass in the list, so their heads show through it, and they hang on
 * `cup`, so they hop along. Three hops of 0.89 seconds start 0.9 apart, which leaves a short gap
 * between them and ends at 2.69, within the clip of 2.7. The spoons drop in from 1300 above, stir
 * in opposite directions from 0.3 to 2.3, and are hidden again after they have flown out.
 */
export const bowl: Prop = {
  name: 'bowl',
  ink: INK,
  scale: 0.7,
  parts: [
    {
      name: 'cup',
      at: [0, 0],
      shapes: [
        groundShadow(0, -4, 420),
        glassBack(`${BASIN}Z`, '#dcf7d9'),
        { d: ellipse(0, -300, 286, 42), fill: '#effcea', line: 10, shade: 0.3 },
        ...[-1, 1].flatMap((side) => placed(lettuce, { x: side * 130, y: -170, scale: 1.9, turn: 90 + side * 38 })),
      ],
    },
    server('spoon_left', -1),
    server('spoon_right', 1),
    { name: 'Physics_body', at: [0, -190], on: 'cup' },
    {
      name: 'glass',
      at: [0, 0],
      on: 'cup',
      shapes: [
        ...glassFront(BASIN, 'M-236 -224Q-212 -130 -150 -92'),
        { d: box(0, -20, 260, 40, 18), fill: '#62c96b', line: 10 },
        { d: thick('M-282 -300Q-220 -258 0 -258T282 -300', 24), fill: '#62c96b', line: 9 },
      ],
    },
  ],
  clips: {
    Miska_idle: clip(0.1, move({ 'cup.high': '0 1' })),
    Miska_appearing: clip(0.4, landing('cup')),
    Miska_mixing: clip(
      2.7,
      ...[0, 0.9, 1.8].map((from) => hop('cup', 'cup', from, from + 0.89, 46, 0.06)),
      ...['spoon_left', 'spoon_right'].map((name, i) =>
        together(
          show(name, 0, 2.65, name, null),
          move({ [`${name}.y`]: '0 -1300 fall, 0.3 0, 2.3 0 fall, 2.65 -1300' }),
          swing(`${name}.turn`, 0.3, 2.3, 5, i ? 20 : -20),
        ),
      ),
    ),
  },
};
