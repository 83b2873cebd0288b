/** Everything in the valley that does not move. */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, leaf, polygon, puffs, smooth, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hills, wildflowers } from '#workshop/scenery/land';
import { groundShadow, ovalShadow, soft } from '#workshop/scenery/plain';
import { fronds, palm } from '#workshop/scenery/seaside';
import { stroke, thing } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';

/** The y at which the flying dinosaur stands, on either branch. */
export const PERCH = 196;
/**
 * Trunks, branches, the palm and the stalks of the fruits share this colour, so that a branch
 * merges with its trunk.
 */
export const BARK = '#d8bb98';

/** The sky above pale mountains, which have few pixels because they are so soft. */
export const sky: Scene = {
  w: 1440,
  h: 288,
  sky: ['#9fdcf5', '#dcf5f0', '#fff3cf'],
  shapes: placed(
    [
      ...[160, 470, 1130, 1400, 1790, 2180].map((x, i) => {
        // The peaks repeat three heights, 210, 246 and 282, so neighbours differ. A smaller number
        // is a higher peak.
        const top = 210 + (i % 3) * 36;
        // The shapes are drawn on an area of 2400 by 480 and then scaled by 0.6 to the 1440 by 288
        // of the picture. The foot at y 480 therefore falls exactly on the lower edge.
        return soft(smooth(`${x - 280} 480!, ${x - 50} ${top + 20}, ${x} ${top}, ${x + 56} ${top + 26}, ${x + 290} 480!`), '#d6dcf0', 0.15);
      }),
      hills(2400, 480, 400, 50, 7, '#aedbb4'),
    ],
    { scale: 0.6 },
  ),
};

/** The ground, from the horizon down. */
export const ground: Scene = {
  w: 2400,
  h: 670,
  shapes: [
    {
      d: smooth('-10 680!, -10 26!, 400 10, 900 24, 1400 8, 1900 22, 2410 10!, 2410 680!'),
      fade: ['#c9e8a0', '#b2dd85', '#9fd276'],
      line: 0,
    },
    ...wildflowers(110, 20, 70, 2360, 370, 12),
    soft(smooth('380 690!, 560 520, 900 470, 1500 468, 1900 500, 2060 690!'), '#efdcaa', 0.15),
  ],
};

/** A treetop, centred on (0, y). */
export const crown = (y: number, k: number, green: string): Shape => ({
  ...soft(
    puffs(
      0,
      y,
      k,
      [-132, 30, 62],
      [-92, -26, 70],
      [-30, -76, 76],
      [46, -72, 74],
      [104, -20, 68],
      [136, 34, 60],
      [64, 50, 64],
      [-4, 56, 66],
      [-72, 54, 62],
    ),
    green,
  ),
  inside: [
    soft(puffs(0, y, k, [-96, 84, 60], [-20, 96, 66], [60, 92, 64], [128, 74, 56]), darker(green, 0.05), 0.2),
    soft(puffs(0, y, k, [-76, -34, 50], [-20, -66, 56], [34, -50, 46], [-30, -14, 44]), lighter(green, 0.2), 0.2),
  ],
});

/**
 * The foot is at y 0 and the top at `-h`. With `half` 34 the trunk is 27 wide to each side at the
 * top, 34 at y -70 and 58 at the roots. Two grooves keep a fixed distance from the foot, and the
 * third moves with the top.
 */
export const trunk = (h: number, half: number): Shape => ({
  ...soft(sym(`0 ${-h}!, ${half * 0.8} ${-h}!, ${half} -70, ${half * 1.7} 0!, 0 6`), BARK),
  inside: [stroke(`M${-half * 0.4} -30v-70M${half * 0.4} -90v-60M${-half * 0.2} ${60 - h}v60`, 5, darker(BARK, 0.12))],
});

/** A leafy branch that grows to the left, on which the flying dinosaur can stand. `foot` is the y of the tree's foot on the screen. */
export const branch = (foot: number, reach: number): Shape[] => {
  // Turns the height on the screen into one measured from the tree's foot: a foot at 470 gives
  // -274. `foot` must match the y at which the tree is placed, or the dinosaur will not stand on
  // the branch.
  const y = PERCH - foot;
  // Three leaves hang from one point. The outer two end 34 to the side and about 35 down, which
  // makes them nearly as long as the middle one, 46. The middle leaf has lean 0, which selects the
  // lighter green.
  const twig = (x: number, dy: number, turn: number): Shape[] =>
    placed(
      [-38, 0, 38].map((lean) => soft(leaf([0, 0], [lean * 0.9, 46 - Math.abs(lean) * 0.3], 12), lean ? '#9dd6a0' : '#acdeac')),
      {
        x,
        y: y + dy,
        turn,
      },
    );
  // The first twig lies behind the branch and the last one in front of its tip. The branch is 58
  // thick at x 0 and 12 at the tip. Its thick end reaches the middle of the trunk, so the trunk
  // should be drawn after it to hide the joint.
  return [
    ...twig(-reach * 0.52, 18, 8),
    soft(smooth(`0 ${y + 92}!, -60 ${y + 36}, ${-reach} ${y + 16}!, ${-reach} ${y + 4}!, -70 ${y}, 0 ${y + 34}!`), BARK),
    ...twig(-reach, 10, 62),
  ];
};

/**
 * Moves the foot of a plant from the middle of the frame to 20 above its lower edge, which leaves
 * room for the shadow. A height of 520 gives a shift of 240, with the edge at 260.
 */
const standing = (w: number, h: number, shapes: Shape[]): Frame => ({
  size: [w, h],
  shapes: placed(shapes, { y: h / 2 - 20 }),
});

/**
 * Each key names one picture of the sheet. The branch for `perch` is mirrored because `branch`
 * draws it to the left and this tree needs it on the right. The tree and its shadow are both moved
 * by -40, which leaves more room in the frame for the branch.
 */
export const scenery: Sheet = {
  cloud: cloudFrame(270, 160, 0.75),
  /** The tree on whose branch the flying dinosaur stands. */
  perch: standing(600, 520, [
    groundShadow(-40, 0, 170),
    ...placed([...placed(branch(470, 210), { mirrored: true }), trunk(360, 34), crown(-352, 0.84, '#a6d8a6')], { x: -40 }),
  ]),
  tree_1: standing(480, 500, [groundShadow(-50, 0, 150), ...placed(palm({ top: [-28, -330], bark: BARK, green: '#9dd6a0' }), { x: -50 })]),
  bush_5: standing(340, 200, fronds(7, 170, 72, '#8ccf9c')),
  nest: {
    size: [180, 88],
    shapes: [
      ovalShadow(4, 28, 72, 11),
      thing(ellipse(0, 6, 73, 30), '#f0c368', { line: 4, lineColor: '#a8703c' }),
      thing(ellipse(0, -2, 54, 16), '#b98143', { line: 3, lineColor: '#a8703c', gloss: 0 }),
      stroke('M-69 4l25 14M-46 27l36 0M6 30l36 -8M44 21l24 -18M-58 -13l22 -7M58 -13l-22 -7M-18 19l34 4', 4, '#c98f45'),
      stroke('M-73 -1l-10 -7M73 1l10 -8M-50 29l-9 7M52 28l9 7', 4, '#e0ad5a'),
    ],
  },
  sun_rays: {
    size: [900, 640],
    scale: 0.25,
    shapes: [-200, -20, 170].map((x) => ({
      d: polygon([x + 130, -300], [x + 180, -300], [x - 70, 290], [x - 210, 290]),
      fade: ['#fffbd070', '#fffbd000'],
      line: 0,
      blur: 8,
    })),
  },
};
