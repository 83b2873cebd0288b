/*
 * Gives the shared robot its colours, its head and its foil bag. The look of the bag is exported
 * because the lorry's drawing uses it as well, so a new colour here changes the bag in both
 * places.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { foilBag } from '../../aquariumBase/pictures/bag.ts';
import { robotProp } from '../../aquariumBase/pictures/robot.ts';

const METAL = '#dfe6f2';
const BLUE = '#58b7ee';

export const bagLook = foilBag({
  foil: '#d9f3fe',
  lining: '#bfe6f7',
  edge: '#4f86b3',
  ribbon: '#ff7fa8',
  tag: '#ffd04f',
  guestScale: 1.22,
});

export const robot = robotProp({
  ink: '#3c3560',
  colors: { upperArm: METAL, forearm: BLUE, joint: '#ffd04f', claw: METAL, glow: '#8ff0ff' },
  head: [
    ...[-1, 1].map((side): Shape => ({ d: box(side * 94, 4, 34, 52, 14), fill: '#ffd04f', line: 8, shine: 1 })),
    { d: box(0, 0, 182, 124, 52), fill: BLUE, shine: 1 },
  ],
  bag: bagLook,
});
