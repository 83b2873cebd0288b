/*
 * Draws the pictures of the garden version: the table, the things used for cooking and those used
 * for serving. The shared sheet functions get the variant and add this game's own frames, whose
 * shapes are laid out around (0, 0).
 */
import { box, ellipse, join, softStar } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { halfTray, rollingPin, roundPlate, tableShadow, woodenBoard } from '#workshop/scenery/baking';
import { platePrint } from '#workshop/scenery/cosy';
import { litTable, planks, wreath } from '#workshop/scenery/tableware';
import { cookingSheet, servingSheet } from '../pizzaBase/pictures.ts';
import { variant } from './config.ts';

/** A garden table, painted yellow. */
export const table: Scene = litTable(planks('#ffe3a0'), '#b9743c');

/**
 * Outline of the topping plate, used for both its shadow and its fill. The pale inside has the
 * same centre and is 44 smaller each way, 366 by 576, which leaves a rim of 22 all round.
 */
const dish = box(0, 90, 410, 620, 130);

/**
 * The handle of the cutting board is a bar from 420 to 700 along the x axis, turned by 140
 * degrees. Its hole at (-478, 401) lies on that same axis, about 624 from the centre, so a new
 * angle means a new position for the hole.
 */
export const cooking = cookingSheet(variant, 146, {
  cutting_board: {
    size: [1240, 1080],
    scale: 0.7,
    shapes: [
      ...woodenBoard(
        join(ellipse(0, 0, 512), ...placed([{ d: box(560, 0, 280, 150, 75) }], { turn: 140 }).map(({ d }) => d)),
        1240,
        '#b9794a',
      ),
      { d: ellipse(0, 0, 484), line: 8, lineColor: '#8a5530', alpha: 0.5 },
      { d: ellipse(-478, 401, 26), fill: '#ffe9a0', line: 7, lineColor: '#7a4a2c', shade: 0 },
    ],
  },
  tray: halfTray(1140, 990, '#8d7fb5'),
  plate_topping: {
    size: [460, 860],
    scale: 0.8,
    shapes: [
      ...tableShadow(dish),
      { d: dish, fill: '#5fcfc4', line: 8, shade: 0.3 },
      { d: box(0, 90, 366, 576, 110), fill: '#e9fbf7', line: 0 },
    ],
  },
  rolling_pin: { size: [1320, 180], shapes: rollingPin(1300, 168, { wood: '#f2c98c', paint: '#8f7be8' }) },
});

/**
 * The plate has a radius of 508 in a frame of 1060, so 22 are left on each side for its outline.
 */
export const serving = servingSheet(variant, '#8f7be8', {
  plate: {
    size: [1060, 1060],
    scale: 0.75,
    shapes: [...roundPlate(508, '#8f7be8'), ...wreath(315, '#9ccf8f', ['#b7a5f5', '#ffc04d', '#ff9ab5'])],
  },
  print: { size: [440, 440], scale: 0.6, shapes: platePrint(softStar(9, 205, 165), '#ffe08a') },
});
