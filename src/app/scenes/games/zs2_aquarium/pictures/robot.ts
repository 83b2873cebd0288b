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
  head: [{ d: box(0, 0, 176, 124, 48), fill: BLUE, shine: 1 }],
  bag: bagLook,
  down: 425,
});
