/** Pictures of the fridge: with its light on and off, and both sides of its door. The centre of the fridge is at (0, 0). */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, sym } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { heart, shinyStar } from '#workshop/scenery/emblems';
import { jar, plate } from '#workshop/scenery/kitchenware';
import { flower } from '#workshop/scenery/land';
import { area, flat, soft } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { sun } from '#workshop/scenery/sky';
import { snowflake } from '#workshop/scenery/snow';
import { glowingStar } from '#workshop/scenery/space';
import { columns, door, FRIDGE, rows } from '../measures.ts';

/**
 * Exported for the game's icon, which uses it for the sky and the pupils. A change here recolours
 * the icon.
 */
export const DARK = '#191a3c';
const MINT = '#8fe2d4';
const INK = '#2f7480';
/**
 * These are the measures by which the game places the characters and moves the door, so resizing
 * the fridge there also resizes its pictures.
 */
const { w: W, h: H, inner } = FRIDGE;

/**
 * Colours of the inside with the lamp on. The type of this object is what `inside` and `dish`
 * accept, so a key added here is also needed in `UNLIT`.
 */
const LIT = {
  wall: ['#f8feff', '#d9f1fb'],
  side: '#bfe3f3',
  rib: '#cfeaf6',
  glass: '#b4e2f4',
  edge: '#ffffff',
  ink: '#7fb4d0',
  plate: '#ffffff',
  lamp: '#ffe98a',
};
/**
 * Colours of the inside in the dark. Only the colours differ from `LIT`, so both pictures have the
 * same outlines and can lie exactly on top of each other.
 */
const UNLIT = {
  wall: ['#1d2f6e', '#2c4a90'],
  side: '#182659',
  rib: '#31509a',
  glass: '#5670c2',
  edge: '#7f98dc',
  ink: '#222a6c',
  plate: '#8299dc',
  lamp: '#5a6cb8',
};

/**
 * The rim colour also fills the middle. The same plate is drawn on the shelves and as the separate
 * `matching_plate`, which `Hider` puts under a character, so a plate looks alike in both places.
 */
const dish = ({ plate: rim, ink }: typeof LIT): Shape[] => plate({ w: 310, h: 46, rim, ink, middle: rim });

/** Returns the inside of the fridge: two glass shelves with two plates on each, under a lamp. */
function inside(tones: typeof LIT): Shape {
  const { wall, side, rib, glass, edge, ink, lamp } = tones;
  // With the current measures, `half` is 385, `top` is -18 - 415 = -433, and `bottom` is -18 + 415
  // = 397.
  const [half, top, bottom] = [inner.w / 2, inner.y - inner.h / 2, inner.y + inner.h / 2];
  // `y` is where the characters on this shelf have their feet. The ribs of the wall come first,
  // then the glass, its front edge and the plates, because later shapes cover earlier ones. The
  // glass is a trapezoid, narrower at the back. With y = -62, it reaches from -96 to -34, and the
  // front edge is centred on -24.
  const shelf = (y: number): Shape[] => [
    ...[-270, -210, -150, -90].map((up) => flat(0, y + up, inner.w - 170, 9, rib, 4)),
    patch(polygon([46 - half, y - 34], [half - 46, y - 34], [half, y + 28], [-half, y + 28]), glass),
    { d: box(0, y + 38, inner.w + 20, 22, 4), fill: edge, line: 4, lineColor: ink, shade: 0.2 },
    ...columns.flatMap((x) => placed(dish(tones), { x, y })),
  ];
  // The side walls are 46 wide, the same as the inset of the glass at its back corners. Change
  // both numbers together, or the shelves no longer meet the corners of the back wall.
  return {
    d: box(0, inner.y, inner.w, inner.h, 40),
    fade: wall,
    line: 6,
    lineColor: INK,
    shade: 0,
    inside: [
      ...bothSides([area(half - 46, top, half, bottom, side)]),
      area(-half, top, half, top + 30, side),
      ...rows.flatMap(shelf),
      { d: ellipse(0, top + 44, 32, 34), fill: lamp, line: 4, lineColor: ink, shade: 0.3, shine: 0.6 },
      { d: box(0, top + 8, 100, 36, 12), fill: edge, line: 4, lineColor: ink, shade: 0.2 },
    ],
  };
}

/**
 * Shared by the cabinet and the front of the door, so the closed door has exactly the outline of
 * the body behind it.
 */
const shell: Shape = { d: box(0, 0, W, H, 64), fill: MINT, line: 8, lineColor: INK, shade: 0.25, gloss: 0.6 };

/**
 * The feet are drawn before the shell, which hides their upper part: they reach from 454 to 494,
 * and the shell ends at 470. The light panel is 30 larger than the inside and leaves a rim of 15
 * around it.
 */
const cabinet: Shape[] = [
  ...bothSides([{ d: box(W / 2 - 120, H / 2 + 4, 96, 40, 14), fill: '#5a8a9c', line: 6, lineColor: INK, shade: 0.4 }]),
  shell,
  { d: box(0, inner.y, inner.w + 30, inner.h + 30, 52), fill: '#f4fffd', line: 0 },
  inside(LIT),
  ...[-120, -60, 0, 60, 120].map((x) => flat(x, H / 2 - 30, 40, 12, '#4fa9a8', 6)),
];

const magnet = (x: number, y: number, fill: string): Shape => ({ d: ellipse(x, y, 20), fill, line: 5, shine: 1 });
/**
 * The handles are on the left because the hinges are on the right.
 */
const handle = (y: number, h: number): Shape => ({ d: box(-340, y, 40, h, 20), fill: '#f4f7fc', line: 7, lineColor: '#5a7f94', shine: 1 });

/** Front of the fridge's door, with two handles, a snowflake, and a child's drawing under a magnet. */
const doorFront: Shape[] = [
  shell,
  stroke(`M${-W / 2} -200H${W / 2}`, 10, INK),
  handle(-320, 140),
  handle(10, 300),
  ...snowflake(20, -335, 70),
  ...placed(
    [
      { d: box(0, 0, 260, 300, 8), fill: '#fffdf4', line: 5, lineColor: '#8fb8b4', shade: 0.2 },
      ...sun(-64, -66, 30),
      { d: 'M30 120V20M-100 122H100', line: 10, lineColor: '#7cc66a' },
      ...flower(30, 10, 30, '#ff8fb0'),
      magnet(0, -140, '#ff6b7a'),
    ],
    { x: 40, y: 60, turn: 6 },
  ),
  ...placed(shinyStar(0, 0, 50, { line: 6 }), { x: -110, y: 320, turn: -12 }),
  { d: heart(210, 320, 58), fill: '#ff8fb0', line: 6, shine: 1 },
];

/**
 * The goods come before the bar, so their lower parts disappear behind it. Their y = 0 is the
 * middle of the bar, which covers 25 above and below. An egg, for example, ends at -6, so its
 * lowest 19 units are hidden.
 */
const rack = (y: number, goods: Shape[]): Shape[] => [
  ...placed(goods, { y }),
  { d: box(0, y, 156, 50, 12), fill: '#b4e2f4', line: 4, lineColor: '#6aa6c4', shade: 0.3 },
];

/** Inner side of the fridge's door, with eggs, jam, cheese and milk in its racks. */
const doorBack: Shape[] = [
  flat(10 - door.openWidth / 2, 0, 20, H - 100, '#4f9a9b'),
  ...[-330, 330].map((y): Shape => ({ d: box(10 - door.openWidth / 2, y, 20, 80, 8), fill: '#c9d6e2', line: 5, lineColor: INK })),
  { d: box(4, 0, door.openWidth - 18, H, 40), fill: MINT, line: 8, lineColor: INK, shade: 0.25 },
  ...placed(
    [
      { d: box(0, 0, 148, H - 50, 26), fade: ['#dcebf8', '#c6dcf0'], line: 6, lineColor: '#f4fffd', shade: 0 },
      ...rack(
        -300,
        [-46, 0, 46].map((x) => soft(ellipse(x, -38, 22, 32), '#ffe2bd')),
      ),
      ...rack(-90, placed(jar('#ff8fa8', '#f0647f'), { scale: 1.6 })),
      ...rack(150, [
        {
          ...soft(smooth('-62 4!, -62 -60, -54 -72, 44 -118, 62 -108, 62 4!'), '#ffd45a', 0.2),
          inside: [patch(ellipse(30, -80, 14) + ellipse(-20, -56, 11) + ellipse(24, -40, 9), '#eeb030')],
        },
      ]),
      ...rack(390, [
        soft(polygon([-44, 0], [-44, -124], [-26, -160], [26, -160], [44, -124], [44, 0]), '#ffffff', 0.25),
        flat(0, -164, 56, 16, '#6fb4f0', 4),
        patch(sym('0 -116!, 20 -76, 0 -54'), '#6fb4f0'),
      ]),
    ],
    { x: 4 },
  ),
];

/**
 * The glow is drawn on black, because the game adds the colours of the glow to the colours behind it. A translucent glow would show visible steps of
 * brightness.
 */
const glow: Shape[] = [
  patch(ellipse(0, 0, 236), '#000000'),
  { ...patch(ellipse(0, 0, 156, 162), '#d8980c'), blur: 24 },
  { ...patch(ellipse(0, 0, 112, 120), '#f0b828'), blur: 26 },
];

/**
 * The keys are the names by which the game asks for the pictures; `Hider` uses `matching_light_0`
 * and `matching_plate`. The sizes have to leave room for outlines: the feet of the cabinet end at
 * 494 plus half a line of 6, which fits into half of H + 60, or 500. The dark inside is moved by
 * 18 to be centred in its own picture, so it must be shown 18 above the centre of the fridge to
 * cover the lit one.
 */
export const fridge: Sheet = {
  matching_right_bg: { size: [W + 12, H + 60], shapes: cabinet },
  matching_shadow_0: { size: [inner.w + 10, inner.h + 10], shapes: placed([inside(UNLIT)], { y: -inner.y }) },
  matching_door: { size: [W + 12, H + 12], shapes: doorFront },
  matching_door_items: { size: [door.openWidth, H + 12], shapes: doorBack },
  matching_light_0: { size: [480, 480], shapes: glow },
  matching_plate: { size: [324, 60], shapes: dish(LIT) },
  matching_guest_shadow: { size: [256, 56], shapes: [patch(ellipse(0, 0, 124, 24), '#4b3a5a', 0.22)] },
  matching_particle_star: { size: [72, 72], shapes: glowingStar(20, '#ffe478') },
};
