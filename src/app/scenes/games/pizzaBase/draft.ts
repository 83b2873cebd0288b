import type { Container, Sprite } from 'pixi.js';
import type { DraftNode, DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';
import { bothHalves, tubeRack } from '../cookingBase/draft.ts';
import type { PizzaNodes } from '../cookingBase/pizzaNodes.ts';
import type { Variant } from './variant.ts';

/** Nodes that both pizza games use. */
export interface Nodes extends PizzaNodes {
  cuttingBoardContainer: Container;
  cuttingBoard: Sprite;
  flourParticlesContainer: Container;
  plate: Sprite;
  print: Sprite;
  rollingPin: Container;
  pizzaGuestContainer: Container;
  plateToppingContainer: Container;
  plateTopping: Sprite;
  plateToppingSelected: Container;
}

/** Objects that every stage of the game works with. */
export interface Kitchen {
  scope: Scope;
  nodes: Nodes;
  variant: Variant;
}

/** A table seen from above, with a board in the middle. The tray, plate, toppings, tubes and guests start out of sight. */
export function pizzaDraft({ prefix }: Variant, rollingPin: DraftNode): DraftRoot {
  const pos = [ScreenUtils.centerX, ScreenUtils.centerY];
  const hidden = (name: string, key: string, children?: DraftNode[]) => picture(prefix + key, { name, visible: false, children });
  const pizza = layer('pizza', {
    children: [
      hidden('dough', 'dough_0'),
      hidden('doughFry', 'dough_3'),
      hidden('sauce', 'sauce_0', [picture(`${prefix}sauce_flare`)]),
      hidden('meltedCheese', 'melted_cheese'),
      layer('toppingsContainer'),
    ],
  });
  return {
    name: 'pizzaContainer',
    children: [
      picture(`${prefix}background`, { name: 'pizzaBg', pos, scale: 4 / 3 }),
      layer('cuttingBoardContainer', {
        pos,
        children: [
          picture(`${prefix}cutting_board`, { name: 'cuttingBoard', children: [layer('flourParticlesContainer')] }),
          layer('tray', { visible: false, children: bothHalves(`${prefix}tray`) }),
          // The print appears when the slices leave the plate. Before that, it would be visible through the cuts.
          hidden('plate', 'plate', [hidden('print', 'print')]),
          pizza,
          layer('pizzaPieces'),
          layer('pizzaSmokeContainer'),
          layer('cuttingLinesContainer'),
          layer('pointerEmitterContainer'),
          rollingPin,
        ],
      }),
      layer('pizzaGuestContainer', { pos }),
      layer('pizzaSelectedPiece', { pos }),
      layer('plateToppingContainer', {
        visible: false,
        children: [picture(`${prefix}plate_topping`, { name: 'plateTopping' }), layer('plateToppingSelected')],
      }),
      tubeRack([ScreenUtils.toX(), ScreenUtils.centerY], (i) => [picture(`${prefix}tube_${i}`, { anchor: [0, 0.5] })]),
    ],
  };
}
