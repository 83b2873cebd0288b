/*
 * Draws nested render groups with the real renderer and reads single pixels back, before, during
 * and after hiding the object between them. Changes made while it is hidden must show up once it
 * returns.
 */
import { Container, Graphics } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { openStage, pixelOf } from '#test/stage';
import { Game } from '../game/index.ts';
import { setShown } from './showing.ts';

const RED = [255, 0, 0, 255];
const NOTHING = [0, 0, 0, 0];

beforeAll(openStage);

test('render groups in a hidden object are not updated, and have their current state when it is shown again', () => {
  const square = new Graphics().rect(0, 0, 10, 10).fill(0xffffff);
  const crew = new Container({ isRenderGroup: true, children: [square] });
  const boat = new Container({ children: [crew] });
  // `boat` must be a direct child of a render group, because `setShown` removes it from its
  // parent's group.
  const sea = Game.stage.addChild(new Container({ isRenderGroup: true, children: [boat] }));
  const colorAt = (x: number) => {
    Game.renderer.render(Game.stage);
    return pixelOf(Game.stage, x, 5);
  };
  square.tint = 0xff0000;
  expect(colorAt(5)).toEqual(RED);

  setShown(boat, false);
  expect(colorAt(5)).toEqual(NOTHING);
  expect(sea.renderGroup!.renderGroupChildren).toEqual([]);
  square.tint = 0x0000ff;
  // The four shifts add up to 400, so the pixel at 5 moves to 405.
  for (const moved of [sea, boat, crew, square]) moved.x += 100;
  expect(colorAt(405)).toEqual(NOTHING);

  setShown(boat, true);
  expect([colorAt(5), colorAt(405)]).toEqual([NOTHING, [0, 0, 255, 255]]);
});
