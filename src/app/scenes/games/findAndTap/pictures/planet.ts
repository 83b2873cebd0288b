import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { hills } from '#workshop/scenery/land';
import { soft, strewn } from '#workshop/scenery/plain';

const W = 2200;

/** Only specks of stars: the characters are what there is to find in it. */
export const sky: Scene = {
  w: W,
  h: 780,
  sky: ['#10264f', '#164a72', '#2a8794', '#8fd0b8'],
  shapes: strewn(110, W, 620).map(({ x, y, size }) => ({
    d: ellipse(x, y, 1.5 + size * 2.5),
    fill: '#ffffff',
    line: 0,
    alpha: 0.25 + size * 0.5,
  })),
};

const crater = (x: number, y: number, scale: number): Shape[] =>
  placed([soft(ellipse(0, 0, 110, 32), '#ffd9ae', 0.4), { d: ellipse(0, -3, 80, 18), fade: ['#d98d68', '#f0ab7c'], line: 0 }], {
    x,
    y,
    scale,
  });

const rock = (x: number, scale: number): Shape[] =>
  placed([soft(smooth('-90 0!, -60 -70, -44 -140, 0 -156, 30 -110, 44 -60, 74 -70, 110 0!'), '#d98f8a', 0.35)], { x, y: 176, scale });

/** The sandy ground of a far planet. */
export const dunes: Scene = {
  w: W,
  h: 490,
  shapes: [
    ...[rock(150, 1), rock(330, 0.7), rock(850, 0.8), rock(1360, 0.7), rock(1900, 1), rock(2090, 0.75)].flat(),
    hills(W, 490, 160, 50, 5, '#eda486'),
    hills(W, 490, 240, 50, 3, '#fbc18d'),
    hills(W, 490, 380, 40, 2, '#fdcc9a'),
    ...[crater(220, 330, 1), crater(850, 400, 0.7), crater(1350, 330, 0.6), crater(2000, 390, 1.1), crater(1860, 270, 0.5)].flat(),
  ],
};
