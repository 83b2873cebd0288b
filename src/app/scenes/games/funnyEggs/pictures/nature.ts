/** The volcano, the lake, the trees, the bushes and the crystal, and the animals that hide in them. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon, puffs, smooth, star, sym } from '#workshop/drawing/path';
import { clip, event, hold, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { groundShadow, soft } from '#workshop/scenery/plain';
import { eye, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { waterDrop } from '#workshop/scenery/water';
import { figures } from '../config.ts';
import { BARK, branch, crown, trunk } from './land.ts';

/**
 * Builds the parts of the valley that react with a clip, and hides an animal, a fruit, smoke or
 * glints in them. The surprise is usually a hidden part that `visit` or `rise` shows for a while,
 * and it is often listed before the thing it hides behind, so that it comes out from the back.
 * Shapes and pivots use the coordinates of the whole prop, so moving a part means changing both.
 * Trees take their trunk, branch and crown from the scenery of the land, which keeps them like the
 * trees that do not move.
 */
const INK = '#4b2a3f';
/**
 * Gives the indexes 0 to n - 1. Parts and their moves are numbered by separate calls, so both
 * calls need the same n, or a move will name a part that does not exist.
 */
const count = (n: number) => Array.from({ length: n }, (_, i) => i);

/** Shows a hidden part for a while. The part grows from nothing, and shrinks to nothing at the end. */
const visit = (part: string, from: number, to: number, ramp = 0.3, size = 1): Moves =>
  together(show(part, from, to, part, null), ...['wide', 'high'].map((axis) => hold(`${part}.${axis}`, from, to, size, ramp, 0)));

/** Shows a hidden part for a while. The part rises from its pivot, and sinks back at the end. */
const rise = (part: string, from: number, to: number, ramp: number): Moves =>
  together(show(part, from, to, part, null), hold(`${part}.high`, from, to, 1, ramp, 0.1));

/**
 * A puff grows for the first 45% of its time and shrinks for the last 45%, so it has its full size
 * for just a moment in the middle. It drifts 20, 50 or 80 to the side, depending on its index, so
 * that the puffs do not rise in one column.
 */
const smoke = (i: number, from: number, time: number, height: number, size: number): Moves[] => [
  visit(`smoke${i}`, from, from + time, time * 0.45, size),
  move({ [`smoke${i}.y`]: `${from} 0 line, ${from + time} ${-height}`, [`smoke${i}.x`]: `${from} 0, ${from + time} ${20 + (i % 3) * 30}` }),
];

/**
 * Smoke and lava are listed before the cone and start below its rim, so they seem to come out of
 * the crater. In `VULKAN` a puff starts every 3 seconds and lasts 2.9, and the last one ends at
 * 14.9, just before the clip does. In `VULKAN_1` the lava flies in two waves one second apart. A
 * flight takes 0.95, so a lump is back before it is used again. The formula for x gives the seven
 * lumps seven different landing places from -168 to 168, in mixed order: index 0 goes to -168, 1
 * to 0 and 2 to 168.
 */
export const volcano = setProp(figures.vulcanoSpine, [-380, 450], {
  name: 'volcano',
  parts: [
    ...count(5).map(
      (i): Part => ({
        name: `smoke${i}`,
        at: [0, -226],
        hidden: true,
        shapes: [soft(puffs(0, -226, 1, [-22, 4, 24], [4, -12, 28], [26, 6, 22]), '#f4eef8')],
      }),
    ),
    ...count(7).map(
      (i): Part => ({
        name: `lava${i}`,
        at: [0, -206],
        hidden: true,
        shapes: [thing(ellipse(0, -206, 15 + (i % 3) * 5), i % 2 ? '#ffc93a' : '#ff6a3a', { line: 3 })],
      }),
    ),
    {
      name: 'cone',
      at: [0, 0],
      shapes: [
        {
          ...soft(sym('0 -214, 58 -226!, 110 -110, 250 0!, 0 0!'), '#dccfdb'),
          inside: [
            soft(smooth('-90 -240!, 90 -240!, 84 -160, 56 -150, 42 -178, 22 -120, -2 -128, -14 -176, -44 -146, -84 -160'), '#ffd0b5'),
          ],
        },
        patch(ellipse(0, -221, 54, 10), '#ffe0a0'),
      ],
    },
  ],
  clips: {
    VULKAN: clip(15, ...count(5).flatMap((i) => [...smoke(i, i * 3, 2.9, 170, 1.2), event(i * 3 + 0.2, `vulkano_idle_${i}`)])),
    VULKAN_1: clip(
      3.6,
      swing('cone.x', 0, 2.6, 18, 5),
      move({ 'cone.high': '0 1, 0.6 0.86, 0.75 1.08, 1 1, 2.6 1, 3 0.92, 3.5 1' }),
      ...count(5).flatMap((i) => smoke(i, 0.65 + i * 0.3, 1.4, 190, 2.2)),
      ...count(7).flatMap((i) =>
        [0.7 + i * 0.05, 1.7 + i * 0.05].flatMap((at) => [
          visit(`lava${i}`, at, at + 0.95, 0.15),
          move({
            [`lava${i}.x`]: `${at} 0 line, ${at + 0.95} ${(((i * 3) % 7) - 3) * 56}`,
            [`lava${i}.y`]: `${at} 0 rise, ${at + 0.45} ${-130 - (i % 3) * 30} fall, ${at + 0.95} 50`,
          }),
        ]),
      ),
      event(2.6, 'vulkano_shake_end'),
    ),
  },
});

/**
 * The sand is a larger ellipse under the water, so a rim of it stays visible. The strokes of light
 * are placed by shares of `rx` and `ry` and keep their places in a pond of another size.
 */
const pond = (x: number, rx: number, ry: number): Shape[] => [
  soft(ellipse(x, 2, rx + 16, ry + 10), '#eadba6', 0.2),
  { d: ellipse(x, 0, rx, ry), fade: ['#a3dcee', '#c2ecf5'], line: 0 },
  stroke(
    `M${x + rx * 0.3} ${-ry * 0.3}h${rx * 0.3}M${x - rx * 0.2} ${-ry * 0.55}h${rx * 0.25}M${x + rx * 0.2} ${ry * 0.4}h${rx * 0.4}`,
    4,
    '#e6f9ff',
  ),
];
/**
 * The drops form a fan: those on the left turn to the left, those on the right to the right. An
 * entry is passed whole to `placed`, so its keys have to be options that `placed` knows.
 */
const DROPS = [
  { x: -52, y: -26, turn: -38 },
  { x: -22, y: -58, turn: -14 },
  { x: 16, y: -50, turn: 10 },
  { x: 50, y: -30, turn: 36 },
];
/**
 * `x` moves the pivot and the shapes together, so the splash grows from its own middle. To put it
 * at another height, change both in the same way, as the fruit tree does with 50.
 */
const splash = (x: number): Part => ({
  name: 'splash',
  at: [x, 6],
  hidden: true,
  shapes: placed(
    [
      patch(ellipse(0, 6, 62, 12), '#e6f9ff'),
      patch(ellipse(0, 7, 40, 6), '#8dd5f1'),
      ...DROPS.flatMap((drop, i) => placed([thing(waterDrop(i % 2 ? 20 : 15), '#dff6ff', { line: 3, lineColor: '#5aaede' })], drop)),
    ],
    { x },
  ),
});

/**
 * The hump and the neck are separate parts, and the shared colour makes them look like one body
 * under the water.
 */
const SWIMMER = '#9db4f2';

/**
 * The hump and the neck end at y 6, which is also the height of their pivots, so stretching them
 * makes them rise out of the water without moving their lower edge. The ripples come later in the
 * list and cover that edge. The sizes here are those before `little` reduces them.
 */
const swimmer: readonly Part[] = [
  {
    name: 'hump',
    at: [-56, 6],
    hidden: true,
    shapes: [
      thing('M-110 6C-104 -56 -8 -56 -2 6Z', SWIMMER, {
        inside: [ellipse(-70, -24, 9), ellipse(-40, -20, 7)].map((d) => patch(d, '#c9d6ff')),
      }),
    ],
  },
  {
    name: 'neck',
    at: [-130, 6],
    hidden: true,
    shapes: [
      thing(smooth('-154 6!, -150 -60, -156 -104, -210 -110, -220 -146, -176 -176, -122 -160, -112 -80, -102 6!'), SWIMMER),
      ...eye(-160, -146, 13, -1),
      stroke('M-206 -124q18 8 36 0', 4, INK),
    ],
  },
  {
    name: 'ripples',
    at: [-80, 12],
    hidden: true,
    shapes: [patch(ellipse(-80, 13, 108, 12), '#8dd5f1'), stroke('M-178 8q22 14 48 14M-6 22q24 -4 34 -14', 4, '#e6f9ff')],
  },
  splash(-130),
];

/** The sea monster is so little that it does not reach up to the dinosaur on the shore. */
const little = ({ at: [x, y], shapes, ...part }: Part): Part => ({
  ...part,
  at: [x * 0.55, y * 0.55],
  shapes: placed(shapes!, { scale: 0.55 }),
});

/**
 * The pond keeps its full size, and the parts of the monster go through `little`, which shrinks
 * their pivots along with their shapes: the neck's pivot moves from -130 to -71.5. The first
 * splash covers the rising of the neck. The second starts at 3.3, before the hump goes at 3.4 and
 * the neck at 3.5, and so hides both as they vanish. The neck sways from 0.6 to 3, while it stands
 * at full height.
 */
export const lake = setProp(figures.lakeSpine, [190, 536], {
  name: 'lake',
  parts: [{ name: 'water', at: [0, 0], shapes: pond(0, 180, 34) }, ...swimmer.map(little)],
  clips: {
    OZERO: clip(
      4,
      event(0.05, 'appearance'),
      visit('splash', 0, 0.6),
      rise('neck', 0.1, 3.5, 0.25),
      rise('hump', 0.3, 3.4, 0.25),
      visit('ripples', 0.1, 3.5, 0.3),
      swing('neck.turn', 0.6, 3, 2, 9),
      event(3.1, 'underwater'),
      visit('splash', 3.3, 3.95),
    ),
  },
});

/**
 * The stalk begins 20 above the middle, slightly inside the fruit, so no gap shows between them.
 * The crown uses the same drawing for fruits that stay, so the falling one looks no different
 * until it drops.
 */
const fruit = (x: number, y: number): Shape[] => [stroke(`M${x} ${y - 20}v-12`, 5, BARK), soft(ellipse(x, y, 24, 23), '#ffbd94')];

/** The x at which the fruit hangs. */
const FALL = -70;

/** A tree that drops a fruit into the lake. Another fruit grows in its place. */
export const fruitTree = setProp(figures.tree2Spine, [325, 486], {
  name: 'tree',
  parts: [
    { name: 'trunk', at: [0, 0], shapes: [groundShadow(0, 0, 150), ...branch(486, 265), trunk(346, 30)] },
    { name: 'crown', at: [0, -316], shapes: [crown(-376, 0.92, '#b0dba0'), ...fruit(30, -418), ...fruit(78, -354)] },
    { name: 'fruit', at: [FALL, -362], shapes: fruit(FALL, -362) },
    { ...splash(FALL), at: [FALL, 56], shapes: placed(splash(FALL).shapes!, { y: 50 }) },
  ],
  clips: {
    DEREVO_2: clip(
      2.8,
      swing('crown.turn', 0, 1, 3, 6),
      move({ 'fruit.y': '0.4 0 rise, 0.65 -50 fall, 1.3 410, 2 410, 2.05 0', 'fruit.turn': '0.4 0 line, 1.3 -360' }),
      sized('fruit', '1.28 1, 1.36 0, 2.2 0, 2.6 1'),
      event(1.28, 'egg_water'),
      visit('splash', 1.25, 1.9),
    ),
  },
});

/** A tree with shining eyes in its hollow. An owl comes out and looks around. */
export const hollowTree = setProp(figures.tree3Spine, [610, 560], {
  name: 'tree',
  parts: [
    { name: 'trunk', at: [0, 0], shapes: [groundShadow(0, 0, 230), ...branch(560, 200), trunk(420, 62)] },
    { name: 'crown', at: [0, -400], shapes: placed([crown(-470, 1.1, '#9dd3ad')], { x: 50 }) },
    {
      name: 'hollow',
      at: [0, -230],
      shapes: [
        thing(smooth('-38 -206, -44 -234, -20 -262, 16 -266, 44 -240, 40 -206, 2 -194'), '#8d6c5c', {
          line: 8,
          lineColor: '#c9a680',
          gloss: 0,
        }),
        ...eye(-13, -234, 9),
        ...eye(13, -234, 9),
      ],
    },
    {
      name: 'owl',
      at: [0, -190],
      hidden: true,
      shapes: [
        ...[-1, 1].map((s) => thing(smooth(`${s * 36} -246!, ${s * 86} -250, ${s * 70} -208, ${s * 36} -196!`), '#d07ab8')),
        thing(sym('0 -284, 44 -306!, 52 -236, 36 -186, 0 -176'), '#e596cf', { inside: [patch(ellipse(0, -192, 30, 28), '#ffeaf6')] }),
        ...eye(-20, -252, 18),
        ...eye(20, -252, 18),
        thing(polygon([-9, -234], [9, -234], [0, -216]), '#ffb83a', { line: 3 }),
      ],
    },
  ],
  clips: { DEREVO_1: clip(2.6, swing('crown.turn', 0, 0.8, 2, 4), visit('owl', 0.3, 2.55, 0.3, 1.1), swing('owl.turn', 0.7, 2.2, 2, 16)) },
});

/**
 * The clips of both bushes shake this part by its name. It has to come after the animal in the
 * list of parts, because it hides the animal. The shadow is outside the scaled group, so its width
 * is multiplied by `k` separately.
 */
const leaves = (k: number, green: string, berry: string): Part => ({
  name: 'leaves',
  at: [0, 0],
  shapes: [
    groundShadow(0, 0, 170 * k),
    ...placed(
      [
        soft(puffs(0, -36, 1, [-50, 6, 32], [-20, -20, 38], [24, -16, 36], [52, 8, 30], [0, 6, 32]), green),
        ...[ellipse(-40, -34, 6), ellipse(4, -58, 6), ellipse(36, -30, 6)].map((d) => patch(d, berry)),
      ],
      { scale: k },
    ),
  ],
});

/**
 * The leaves shake first, and the butterfly appears at 0.4 while it is still behind them. Its path
 * ends at 0, 0 at 3.3, the moment it is hidden again, so it seems to fly back into the bush. The
 * wings have no parts of their own: the whole drawing narrows to 0.3 of its width and widens
 * again, 12 times in 2.9 seconds, which looks like flapping.
 */
export const smallBush = setProp(figures.bushCenterSpine, [-850, 500], {
  name: 'bush',
  parts: [
    {
      name: 'butterfly',
      at: [0, -30],
      hidden: true,
      shapes: [
        ...[-1, 1].flatMap((s) => [
          thing(ellipse(s * 14, -38, 14), '#ffb83a', { line: 3 }),
          thing(ellipse(s * 11, -20, 10), '#ff8a8a', { line: 3 }),
        ]),
        stroke('M0 -46V-16', 6, INK),
      ],
    },
    leaves(0.8, '#a9daa9', '#fff3b0'),
  ],
  clips: {
    'EGG-2': clip(
      3.4,
      swing('leaves.turn', 0, 0.7, 3, 5),
      show('butterfly', 0.4, 3.3, 'butterfly', null),
      swing('butterfly.wide', 0.4, 3.3, 12, 0.3, 1, 1),
      move({ 'butterfly.y': '0.4 0, 1.2 -130, 1.8 -90, 2.5 -150, 3.3 0', 'butterfly.x': '0.4 0, 1.2 -50, 2.4 60, 3.3 0' }),
    ),
  },
});

/** A bush. A young triceratops looks over it. */
export const bigBush = setProp(figures.bush1CenterSpine, [476, 580], {
  name: 'bush',
  parts: [
    {
      name: 'head',
      at: [0, -50],
      hidden: true,
      shapes: [
        thing(star(0, -126, 58, 11, 0.82), '#ff9d6b'),
        thing(ellipse(0, -108, 40, 38), '#ffc46b'),
        ...[
          [-22, -138],
          [22, -138],
          [0, -98],
        ].map(([x, y]) => thing(polygon([x! - 7, y!], [x! * 1.3, y! - 22], [x! + 7, y!]), '#ffffff', { line: 3 })),
        ...eye(-19, -116, 10),
        ...eye(19, -116, 10),
        stroke('M-13 -90q13 10 26 0', 4, INK),
      ],
    },
    leaves(1.05, '#9bd3a3', '#ffc2c6'),
  ],
  clips: {
    'EGG-1': clip(
      3.4,
      swing('leaves.turn', 0, 0.7, 3, 5),
      rise('head', 0.6, 2.9, 0.3),
      swing('head.turn', 1, 2.5, 1, 14),
      event(2.7, 'bush_end'),
      swing('leaves.turn', 2.7, 3.4, 3, 5),
    ),
  },
});

/**
 * The foot is at (0, 0), so `turn` tilts the prism around its base. The shoulders lie 22 below the
 * tip, at y -76 for a height of 98, so `h` has to be well above 22. The pale patch covers the left
 * half and makes it look like a second face. It reaches slightly past the outline, so that no
 * strip of the darker colour is left at the edge.
 */
const prism = (x: number, h: number, turn: number, fill: string): Shape[] =>
  placed(
    [
      thing(polygon([-15, 0], [-19, 22 - h], [0, -h], [19, 22 - h], [15, 0]), fill, {
        line: 0,
        inside: [patch(polygon([0, 0], [0, -h], [-22, 22 - h], [-18, 0]), '#ffffff', 0.4)],
      }),
    ],
    { x, turn },
  );

/**
 * The tallest prism is drawn last and stands in front of the two leaning ones. A glint sits near
 * the tip of each prism, and its pivot is the centre of its star, so it grows and turns on the
 * spot. The glints start 0.25 apart and last 0.65, so they overlap, and the third ends at 1.15,
 * inside the 1.2 of the clip. If a prism is moved or changes its height, its glint has to be moved
 * by hand.
 */
export const crystal = setProp(figures.crystalSpine, [830, 640], {
  name: 'crystal',
  parts: [
    {
      name: 'crystal',
      at: [0, 0],
      shapes: [groundShadow(0, 0, 110), ...prism(-18, 66, -26, '#ddcdf7'), ...prism(18, 72, 24, '#c6e6f6'), ...prism(0, 98, 0, '#ead0f3')],
    },
    ...[
      [-44, -58],
      [2, -92],
      [46, -62],
    ].map(([x, y], i): Part => ({ name: `glint${i}`, at: [x!, y!], hidden: true, shapes: [patch(star(x!, y!, 26, 4, 0.24), '#ffffff')] })),
  ],
  clips: {
    CRISTAL_BLIKI: clip(
      1.2,
      ...count(3).flatMap((i) => [visit(`glint${i}`, i * 0.25, i * 0.25 + 0.65), move({ [`glint${i}.turn`]: '0 0 line, 1.2 120' })]),
    ),
  },
});
