/** The dressing room, and the dance floor that it becomes. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, type Point, polygon, softStar } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { button, notes } from '#workshop/scenery/button';
import { lightBeam, loudspeaker, membrane, softLight } from '#workshop/scenery/disco';
import { heart } from '#workshop/scenery/emblems';
import { drape } from '#workshop/scenery/fair';
import { hazy } from '#workshop/scenery/haze';
import { flower } from '#workshop/scenery/land';
import { area, cutOut, groundShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { housePlant, wallPicture } from '#workshop/scenery/playroom';
import { floorBoards, stripedWall } from '#workshop/scenery/room';
import { patch, stroke, thing } from '#workshop/scenery/setting';

/**
 * Drawn for the left edge. The room adds it a second time, mirrored at x = 2400, for the right
 * edge.
 */
const curtain = drape(930, '#d7b5f0', '#ffe09a');

/** The outline of an alcove in the wall, in front of which the character stands. */
const alcove = (grow: number) => box(0, 680, 520 + grow, 760 + grow, 260 + grow / 2);
/**
 * Thirteen bulbs along the frame of the alcove, relative to its middle. Nine form a half circle
 * around (0, 560), where the arch of the alcove has its centre too: `i` = 0 gives (284, 560), and
 * `i` = 4 gives (0, 276). The other four continue down the sides at nearly the same spacing, about
 * 110 px. The radius of 284 lies halfway between the edge of the alcove at 260 and that of its
 * frame at 308.
 */
const bulbs = [
  ...Array.from({ length: 9 }, (_, i) => [Math.cos((i * Math.PI) / 8) * 284, 560 - Math.sin((i * Math.PI) / 8) * 284] as const),
  ...[670, 780].flatMap((y) => [[-284, y] as const, [284, y] as const]),
];

/**
 * Each channel of this colour lies between those of the two wall stripes in `room`. Whoever
 * changes the stripes should change it as well.
 */
const WALL = '#fdf0da';

/** Furniture where the wardrobes will stand. It is narrower than they are, so that they hide it. */
const furniture = hazy(
  [
    ...placed(wallPicture(190, 210, '#e8b98c', ['#cdeafa', '#f2fbff'], flower(0, 0, 54, '#ff9fc0')), { x: 633, y: 488, scale: 0.72 }),
    groundShadow(633, 960, 300),
    ...[-110, 110].map((x) => soft(box(633 + x, 930, 26, 60, 8), '#cf9c74')),
    soft(box(633, 840, 290, 170, 18), '#f2b8c6'),
    ...[800, 878].flatMap((y) => [soft(box(633, y, 250, 66, 12), '#fbd3dc', 0.2), patch(ellipse(633, y, 10), '#d98aa0')]),
    ...placed(housePlant('#8fcf8a', '#f2c27a'), { x: 633, y: 758, scale: 0.6 }),
    ...placed(wallPicture(190, 210, '#e8b98c', ['#fff0c2', '#fffaf0'], [patch(heart(0, 0, 52), '#ff9fa8')]), {
      x: 1811,
      y: 488,
      scale: 0.72,
    }),
    groundShadow(1811, 990, 290),
    soft(box(1811, 850, 250, 230, 70), '#8fc6ea'),
    ...[-1, 1].map((side) => soft(box(1811 + side * 112, 900, 66, 160, 32), '#7ab6de')),
    soft(box(1811, 920, 180, 70, 26), '#b8def5'),
  ],
  WALL,
  0.2,
);

/**
 * The shapes run from back to front, and several rely on being covered. The wall reaches down to
 * 930 and the alcove to 1060, but the floor boards start at 916 and hide both ends. The white
 * strip from 892 to 920 then covers the seam. The stars in the alcove take `x` and `y` from two
 * lists of seven that are matched by index, so both need the same length. The platform has a
 * darker side whose box is as wide as its ellipse, and a lighter top 38 px higher.
 */
export const room: Scene = {
  w: 2400,
  h: 1200,
  shapes: [
    ...stripedWall(2400, 930, { stripe: 100, colors: ['#fdebd0', '#fff3de'] }),
    ...placed(
      [
        soft(alcove(96), '#f6c9a0'),
        {
          d: alcove(0),
          fade: ['#c7b4f2', '#e3d6fb', '#f7e6f6'],
          line: 0,
          inside: [
            { ...patch(ellipse(0, 720, 230, 300), '#fffbe8', 0.75), blur: 50 },
            ...[-190, -150, -80, 0, 80, 150, 190].flatMap((x, i) =>
              placed([patch(softStar(5, 20, 9), '#ffffff', 0.85)], { x, y: [560, 440, 370, 345, 370, 440, 560][i]!, turn: i * 20 }),
            ),
          ],
        },
        ...bulbs.flatMap(([x, y]) => [{ ...patch(ellipse(x, y, 28), '#fff6b8'), blur: 8 }, patch(ellipse(x, y, 16), '#ffffff')]),
      ],
      { x: 1200 },
    ),
    ...placed(floorBoards(2400, 290, { wood: '#ecc9a4' }), { y: 916 }),
    area(0, 892, 2400, 920, '#ffffff', '#f0dcc8'),
    ...furniture,
    ...curtain,
    ...placed(curtain, { x: 2400, mirrored: true }),
    groundShadow(1180, 1110, 680),
    soft(join(ellipse(1200, 1098, 320, 62), box(1200, 1080, 640, 40, 0)), '#b795e2'),
    soft(ellipse(1200, 1060, 320, 62), '#dcc6f5', 0.2),
  ],
};

/** The light around the character. */
export const halo: Scene = { w: 256, h: 256, shapes: [{ d: ellipse(128, 128, 68), fill: '#fff8e0', line: 0, alpha: 0.35, blur: 26 }] };

/** The night sky behind the dance floor. The game shows this picture upside down. */
export const night: Scene = { w: 16, h: 825, sky: ['#7a3fa8', '#3d2a80', '#1f1a52'], shapes: [] };

/**
 * With five colours, a step of 1 per column and 2 per row keeps tiles that share an edge from
 * having the same colour. Column 4 in row 1 gets index 6 % 5 = 1. The mirror ball uses the first
 * three colours as well.
 */
const TILES = ['#ff7eb3', '#ffd23f', '#4fcbe8', '#a57bff', '#69d578'];
/**
 * Borders between the rows, from far to near. The rows are 34, 42, 54 and 70 px deep, which makes
 * the floor recede. The ends at ±100 lie beyond the floor's edge at ±92, so no gap remains there.
 */
const EDGES = [-100, -66, -24, 30, 100];
/** The tiles of the left half of the dance floor. The game mirrors the pictures for the right half. */
const tiles = EDGES.slice(1).flatMap((near, row) =>
  Array.from({ length: 8 }, (_, column) => {
    // `slice(1)` shifts the index by one, so `EDGES[row]` is the border before `near`: row 0 runs
    // from -100 to -66.
    const far = EDGES[row]!;
    // A column is 90 px wide at y = -100 and 170 px at y = 100, so the lines between columns
    // converge towards the back. `side` picks the left border (0.5), the right border (-0.5) or
    // the middle (0). Column 0 is centred on x = 0, where the picture and its mirror image meet,
    // so the two halves form one tile.
    const at = (side: number, y: number): Point => [-(column + side) * (130 + y * 0.4), y];
    // The corners go around the tile, first along the far border and then back along the near one.
    // `isOdd` splits the tiles like a chessboard, so tiles that share an edge belong to different
    // sets of lamps.
    return {
      d: polygon(at(-0.5, far), at(0.5, far), at(0.5, near), at(-0.5, near)),
      fill: TILES[(column + row * 2) % TILES.length],
      lamp: ellipse(...at(0, (far + near) / 2), 50, (near - far) * 0.36),
      isOdd: (column + row) % 2 === 1,
    };
  }),
);
/**
 * The floor and both sets of lamps use this same ellipse, which keeps the lamps exactly above
 * their tiles. Moved by 300, its centre lies on the right edge of the 600 px wide picture, so just
 * the left half is visible. `look` is spread last and can therefore override `shade`.
 */
const round = (look: Partial<Shape>): Shape[] => placed([{ d: ellipse(0, 0, 590, 92), shade: 0, ...look }], { x: 300 });
const floor = round({
  fill: '#3d2a80',
  line: 12,
  lineColor: '#ffe9a0',
  inside: tiles.map(({ d, fill }) => ({ d, fill, line: 5, lineColor: '#fff6ff', shade: 0 })),
});
/** Returns the lamps under every other tile. The two sets shine in turns. */
const lamps = (odd: boolean): Shape[] =>
  round({
    fill: '#ffffff00',
    line: 0,
    inside: tiles.filter(({ isOdd }) => isOdd === odd).map(({ lamp }) => ({ d: lamp, fill: '#ffffff', line: 0, alpha: 0.7, blur: 9 })),
  });

/**
 * Shared by the loudspeaker and its separate membrane, so that their colours match.
 */
const SPEAKER = '#4a3596';

/**
 * The pictures with a `scale` of 0.5 or 0.2 hold blurred shapes, which have no sharp edges to
 * lose. `DanceFloor` and both `Lamps` need the same `size` to lie on each other without an offset.
 * The area in `Floor_Back` extends 4 px past each side, so its border stays outside the picture.
 */
export const stage: Sheet = {
  Button: { size: [190, 190], scale: 1.3, shapes: button(172, 172, '#5fce58', notes) },
  circle: { size: [104, 104], shapes: [patch(ellipse(0, 0, 50), '#ffffff')] },
  DanceFloor: { size: [600, 200], shapes: floor },
  Lamps_0: { size: [600, 200], scale: 0.5, shapes: lamps(false) },
  Lamps_1: { size: [600, 200], scale: 0.5, shapes: lamps(true) },
  Floor_Light: { size: [1640, 460], scale: 0.2, shapes: [{ d: ellipse(0, 0, 620, 110), fill: '#e07bff', line: 0, alpha: 0.8, blur: 55 }] },
  Floor_Back: cutOut(0, 0, 16, 255, [area(-4, -4, 20, 259, '#4a2f8f', '#2c2166', '#1f1a52')]),
  Fader_Back: {
    size: [1600, 700],
    scale: 0.2,
    shapes: [{ d: ellipse(0, 350, 560, 420), fill: '#ff8ad8', line: 0, alpha: 0.55, blur: 100 }],
  },
  Beam: lightBeam(380, 1000),
  Light: softLight(200),
  Speaker: standingFrame(loudspeaker(SPEAKER)),
  Membrane: { size: [170, 170], shapes: membrane(84, SPEAKER) },
};

/** A mirror ball. It is the lamp of the dressing room, and swings during the dance. */
export const lamp: Prop = {
  name: 'lamp',
  scale: 0.7,
  parts: [
    {
      name: 'SVECHENIE2',
      at: [0, 0],
      shapes: [{ d: ellipse(0, 80, 130), fill: '#fffbd0', line: 0, alpha: 0.9, blur: 26 }],
    },
    {
      name: 'ball',
      at: [0, -80],
      shapes: [
        stroke('M0 -80V20', 8, '#8d86b3'),
        thing(ellipse(0, 80, 70), '#c9d4f5', {
          shine: 1,
          inside: [
            ...[box(-32, 62, 24, 30, 0), box(12, 96, 26, 30, 0), box(34, 40, 20, 22, 0)].map((d, i) => patch(d, TILES[i]!)),
            ...[24, 48].map((r) => stroke(ellipse(0, 80, r, 70), 3, '#8d86b3')),
            stroke('M0 10V150M-70 46h140M-70 80h140M-70 114h140', 3, '#8d86b3'),
          ],
        }),
      ],
    },
  ],
  clips: { Lampa: clip(2, swing('ball.turn', 0, 2, 1, 16)) },
};
