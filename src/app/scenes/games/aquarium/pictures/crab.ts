/*
 * Gives the shared robot its crab shape and colours, and defines the look of the bag that robot
 * and cart have in common.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, thick } from '#workshop/drawing/path';
import { foilBag } from '../../aquariumBase/pictures/bag.ts';
import { robotProp } from '../../aquariumBase/pictures/robot.ts';

const CORAL = '#ff7a5c';

/**
 * Exported because cart.ts draws the bag too, and it must look the same there.
 */
export const bagLook = foilBag({
  foil: '#fff8dc',
  lining: '#fff3c9',
  edge: '#d08a2e',
  ribbon: '#45c8b0',
  tag: '#45c8b0',
  guestScale: 1.22,
});

/**
 * `side` mirrors the x values: an outer foot ends at 128 or -128. The shell follows the legs in
 * `head` and hides their upper ends.
 */
const legs = [-1, 1].flatMap((side) =>
  [`M${side * 70} 34Q${side * 124} 34 ${side * 128} 70`, `M${side * 50} 44Q${side * 92} 56 ${side * 92} 84`].map(
    (d): Shape => ({ d: thick(d, 18), fill: CORAL, line: 7, shade: 0.4 }),
  ),
);

/** The robot, which is a tin crab. */
export const crab = robotProp({
  ink: '#5a2440',
  colors: { upperArm: '#ffb59a', forearm: CORAL, joint: '#fff0c2', claw: CORAL, glow: '#fff0a0' },
  head: [
    ...legs,
    {
      d: ellipse(0, 2, 112, 64),
      fill: CORAL,
      shine: 1,
      inside: [-88, 88].map((x) => ({ d: ellipse(x, 12, 9), fill: '#fff0c2', line: 0 })),
    },
  ],
  bag: bagLook,
  raised: 110,
});
