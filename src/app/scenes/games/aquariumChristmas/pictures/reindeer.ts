import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import type { BagLook } from '../../aquariumBase/pictures/bag.ts';
import { robotProp } from '../../aquariumBase/pictures/robot.ts';

const FUR = '#d9955a';
const RED = '#f2504d';

export const bagLook: BagLook = { foil: '#fff0e6', lining: '#ffe3d6', edge: '#d8404f', ribbon: '#55c060', tag: RED, guestScale: 2 };

const antler: Shape[] = [{ d: thick('M66 -26Q130 -32 200 -16M122 -28L138 -50M160 -24L188 -46', 17), fill: '#ffe3b0', line: 7, shade: 0.4 }];

/** The robot is a tin reindeer with a red nose. */
export const reindeer = robotProp({
  ink: '#4b2a3f',
  colors: { upperArm: '#ffffff', forearm: RED, joint: '#55c060', claw: '#ffffff', glow: '#fff0a0' },
  head: [...bothSides(antler), { d: box(0, 8, 176, 136, 56), fill: FUR, shine: 1 }],
  nose: [{ d: ellipse(0, 58, 22, 19), fill: RED, line: 7, shine: 1 }],
  bag: bagLook,
  raised: 110,
  down: 412,
});
