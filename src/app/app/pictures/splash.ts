/**
 * The picture that is shown while something loads: friends in the sunshine, on the background colour of the page. Everything important is in the
 * central area of 720 x 432 pixels.
 */

import { friends } from '#components/friend/friends';
import { foods } from '#components/pers/foods';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { foodRig } from '#workshop/figures/food';
import { friendRig } from '#workshop/figures/friend';
import { placed, posed, type Spot } from '#workshop/figures/pose';

const WIDTH = 960,
  HEIGHT = 540;

const RAYS = 12;
const rays = Array.from({ length: RAYS }, (_, i): Shape => {
  // A ray fills the first half of its twelfth of the circle: for i = 1 it runs from 30 to 45
  // degrees, and the next 15 degrees stay free. Its length of 1100 becomes 660 at the final scale
  // of 0.6, more than the 551 from the centre to a corner of the picture.
  const [from, to] = [i, i + 0.5].map((at) => (at / RAYS) * Math.PI * 2);
  return {
    d: polygon([0, 0], [Math.cos(from!) * 1100, Math.sin(from!) * 1100], [Math.cos(to!) * 1100, Math.sin(to!) * 1100]),
    fill: '#ffa53a',
    line: 0,
    alpha: 0.34,
  };
});

/**
 * `name` must be in `foods`; the `!` only quiets the compiler.
 */
function food(name: string, animation: string, time: number, spot: Spot): Shape[] {
  return placed(posed(foodRig(foods.find((it) => it.name === name)!, 'zs2'), animation, time), spot);
}
function friend(name: string, animation: string, time: number, spot: Spot): Shape[] {
  return placed(posed(friendRig(friends.find((it) => it.name === name)!), animation, time), spot);
}

/**
 * Coordinates are relative to the centre and are still to be scaled by 0.6. The central area
 * therefore reaches from -600 to 600 and from -360 to 360 here; the carrot's x of -478 ends up at
 * 193 in the picture.
 */
const company: Shape[] = [
  { d: ellipse(0, 300, 520, 46), fill: '#b8400c', line: 0, alpha: 0.4, blur: 12 },
  ...friend('lion', 'PERS_PRIVETSTVIE', 0.8, { x: -250, y: 30, scale: 0.53, mirrored: true }),
  ...friend('cat', 'PERS_PRIVETSTVIE', 0.8, { x: 250, y: 30, scale: 0.53 }),
  ...food('carrot', 'PERS_URA', 0.6, { x: -478, y: 304, scale: 0.38, turn: -6 }),
  ...food('apple_green', 'PERS_URA', 0.6, { x: 462, y: 304, scale: 0.36, turn: 6 }),
  ...food('strawberry', 'PERS_RADOST', 0.5, { x: 0, y: 310, scale: 0.6 }),
];

export const splash: Scene = {
  w: WIDTH,
  h: HEIGHT,
  sky: ['#de5614'],
  shapes: placed([...rays, { d: ellipse(0, 0, 430, 330), fill: '#ffd45c', line: 0, alpha: 0.85, blur: 90 }, ...company], {
    x: WIDTH / 2,
    y: HEIGHT / 2,
    scale: 0.6,
  }),
};
