/*
 * Holds the still pictures of the shop: a strip of wall and floor, a strip of counter, and a sheet
 * of separate pieces. The room strip is 240 wide, which fits four stripes of 60 and two tiles of
 * 120, so its edges match when it is repeated. The counter puts its front below a top surface of
 * WORKTOP, 370 + 56 = 426 in all, and the end piece with the post reaches up to the same -426. A
 * change to one of these heights has to be made in both.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, star, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { coin } from '#workshop/scenery/emblems';
import { scallopedAwning } from '#workshop/scenery/fair';
import { shopCounter } from '#workshop/scenery/furniture';
import { bottle, jar, tin } from '#workshop/scenery/kitchenware';
import { area, flat, groundShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';
import { WORKTOP } from '../measures.ts';

/** The wall and the floor of the shop. The picture can be repeated side by side. */
export const room: Scene = {
  w: 240,
  h: 1080,
  shapes: [
    ...stripedWall(240, 900, { stripe: 60, colors: ['#e2f6c4', '#eafad3'] }),
    ...placed(scallopedAwning(4, 60, 84, '#ffb9ab'), { x: 120 }),
    area(0, 600, 240, 900, '#d6efb8', '#cbe8aa'),
    ...[60, 180].map((x) => soft(box(x, 744, 92, 214, 14), '#def4c4', 0.25)),
    flat(120, 604, 244, 20, '#f8fce6'),
    flat(120, 616, 244, 5, '#b9da95'),
    flat(120, 990, 244, 184, '#e3cfae'),
    ...placed(tiles(2, 3, { w: 120, h: 62, joint: 4, round: 3, color: chequered('#fff3da', '#f7e2bd') }), { y: 900 }),
    flat(120, 888, 244, 28, '#bfe096'),
  ],
};

/** The counter, seen slightly from above, so that things appear to stand on it. */
export const counter: Scene = {
  w: 200,
  h: 370 + WORKTOP,
  shapes: [
    area(0, 0, 200, WORKTOP + 4, '#eec591', '#fbdcae'),
    ...placed(shopCounter(200, { h: 370, paint: '#f5bd86', panel: '#fbd0a2', trim: '#dba06a' }), { y: WORKTOP }),
  ],
};

/** Four shelves, each with one kind of goods. */
const rack = (...goods: Shape[][]): Frame => ({
  size: [420, 700],
  scale: 0.7,
  shapes: [
    soft(box(0, 0, 410, 696, 18), '#f3d2a2'),
    flat(0, -10, 370, 640, '#fdebcd', 10),
    ...goods.flatMap((thing, row) => [
      ...[-132, -44, 44, 132].flatMap((x) => placed(thing, { x, y: -184 + row * 162, scale: 1.15 })),
      soft(box(0, -175 + row * 162, 390, 18, 6), '#f0c288'),
    ]),
  ],
});

/** The left end of the counter, with a post at its corner. The counter begins at x = 0. */
const counterEnd: Shape[] = [
  groundShadow(10, -4, 160),
  soft(box(6, -185, 60, 370, 16), '#e9a56c'),
  soft(box(6, -190, 30, 270, 12), '#f5bd86', 0.3),
  soft(`M-34 -356Q-34 ${-370 - WORKTOP} 0 ${-370 - WORKTOP}H46V-370H-34Z`, '#f8d3a0', 0.2),
  soft(box(6, -352, 84, 44, 14), '#ffe2b4', 0.4),
];

/**
 * The keys are the names by which the game asks for a picture. MONETKA and Coin_Place need the
 * same size, because the till turns an empty place into a paid coin by swapping only its texture.
 * A rack takes four kinds of goods and repeats each one four times in its row. The rows stand at y
 * = -184, -22, 140 and 302, each with its board 9 lower, all before the scale of 0.7.
 */
export const furnishings: Sheet = {
  Rack_0: rack(jar(), bottle(), tin(), jar('#ffe09a', '#f3b95f')),
  Rack_1: rack(bottle('#a9d3fb'), tin('#f8b9a8'), jar('#d6c4f6', '#b39ae6'), bottle('#ffd39a')),
  Window: { ...standingFrame(archedWindow({ frame: '#fffdf2', sill: '#fff3d8' })), scale: 0.8 },
  Table_End: standingFrame(counterEnd),
  Lamp: {
    size: [140, 174],
    shapes: [flat(0, -50, 6, 90, '#bfd8a0'), soft(ellipse(0, 46, 22), '#fff6b8'), soft(sym('0 -14, 38 0, 62 44!, 0 44'), '#ffd9a0')],
  },
  MONETKA: { size: [104, 104], shapes: coin },
  Coin_Place: {
    size: [104, 104],
    shapes: [
      { d: ellipse(0, 0, 44), fill: '#fff0c2', line: 5, lineColor: '#f0cf86', shade: 0.2, gloss: 0 },
      { d: star(0, 2, 24), fill: '#f6dc9c', line: 0 },
    ],
  },
};
