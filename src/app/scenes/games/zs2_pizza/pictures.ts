/*
 * Draws the sheets for the two halves of the game, cooking and serving, and the cloth below them.
 * The shared sheet builders take the variant and the frames that are particular to this game.
 */
import { box, ellipse, join } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { flourParticle, halfTray, pinParts, roundPlate, woodenBoard } from '#workshop/scenery/baking';
import { platePrint } from '#workshop/scenery/cosy';
import { heart } from '#workshop/scenery/emblems';
import { litTable, wovenCloth, wreath } from '#workshop/scenery/tableware';
import { cookingSheet, servingSheet } from '../pizzaBase/pictures.ts';
import { variant } from './config.ts';

/** A blue chequered cloth with an embroidered wreath. */
export const cloth: Scene = litTable(
  [...wovenCloth('#eef4ff', '#bcd3f7', 240), ...wreath(410, '#a5cca3', ['#f8b9c3', '#ffffff', '#fbdc8e'])],
  '#6a6fae',
);

/**
 * The pin is drawn as separate parts, because the draft mirrors the handle and collar to both ends
 * and lets the grain move on its own.
 */
const { barrel, collar, handle, grain } = pinParts();
/** Returns a frame for a part of the rolling pin. It has more pixels than usual, because the game enlarges the pin. */
const ofPin = (w: number, h: number, shapes: Frame['shapes']): Frame => ({ size: [w, h], scale: 1.6, shapes });

/**
 * The draft asks for the handle as `pizza_v3_handle`, but for `chamfer` and `wood` by their bare
 * names, so those two stay outside the `cookingSheet` call. The barrel is 520 wide in a frame of
 * 265; moving it by 132.5 puts its middle on the frame's right edge, and the draft joins two such
 * halves. The grain is 500 wide, like the tiling sprite that shows it, so it repeats along y
 * alone, the direction in which the pin rolls.
 */
export const cooking: Sheet = {
  ...cookingSheet(variant, 180, {
    cutting_board: {
      size: [1100, 1060],
      scale: 0.7,
      shapes: [
        ...woodenBoard(box(0, 0, 1050, 1010, 300), 1050, '#d99a5b'),
        { d: box(0, 0, 990, 950, 272), line: 9, lineColor: '#a86a38', alpha: 0.5 },
      ],
    },
    tray: halfTray(1140, 990),
    plate_topping: {
      size: [460, 860],
      scale: 0.8,
      shapes: [
        ...woodenBoard(join(box(0, 95, 410, 620, 80), box(0, -290, 120, 240, 60)), 840, '#f7dcae'),
        { d: ellipse(0, -350, 22), fill: '#b9d2f7', line: 7, lineColor: '#7a4a2c', shade: 0 },
      ],
    },
    particle_flour: flourParticle,
    back_wood: ofPin(265, 149, placed(barrel(520, 141), { x: 132.5 })),
    handle: ofPin(180, 100, placed(handle(124, 84), { x: 18 })),
    handle_shadow: {
      size: [800, 149],
      scale: 0.3,
      shapes: [{ d: box(0, 22, 770, 60, 30), fill: '#3c2a4e', line: 0, alpha: 0.35, blur: 6 }],
    },
  }),
  chamfer: ofPin(44, 110, collar(30, 98)),
  // The game copies the grain at its normal size before it repeats it.
  wood: { size: [500, 149], shapes: grain(500, 149) },
};

/**
 * The wreath's radius of 320 keeps it well inside the plate's 516. At scale 0.75 the plate of 1080
 * units takes 810 pixels.
 */
export const serving = servingSheet(variant, '#f0574d', {
  plate: {
    size: [1080, 1080],
    scale: 0.75,
    shapes: [...roundPlate(516, '#ff8b7b'), ...wreath(320, '#8fc48c', ['#ff9aa8', '#ffb84d', '#8fb8f5'])],
  },
  print: { size: [460, 440], scale: 0.6, shapes: platePrint(heart(0, 0, 215), '#ffc4cd') },
});
