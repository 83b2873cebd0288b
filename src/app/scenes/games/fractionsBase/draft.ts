/*
 * Builds the node tree that the fractions games share and declares the types through which their
 * stages reach it. A game passes in its own background, box, tray, tubes and topping plates, and
 * the rest is the same for all. Children are drawn in list order, so the order of the layers
 * decides what covers what. Stages receive a kitchen, which bundles the scope, the nodes and the
 * variant.
 */
import type { Container, Sprite } from 'pixi.js';
import type { DraftNode, DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';
import type { PizzaNodes } from '../cookingBase/pizzaNodes.ts';
import { ASIDE } from './config.ts';
import type { Variant } from './variant.ts';

/** Nodes that the games use. */
export interface Nodes extends PizzaNodes {
  pizzaFinalScaleContainer: Container;
  pizzaParentContainer: Container;
  box: Sprite;
  /**
   * Fractions come to rest here, under the slices, after they have flown in `topTextContainer`.
   */
  bottomTextContainer: Container;
  /**
   * Holds the pale marks that loosened slices leave in the box.
   */
  markingLinesContainer: Container;
  topTextContainer: Container;
  platesParentContainer: Container;
  toppingPlatesContainer: Container;
  plate_0: Container;
  plate_1: Container;
  plate_2: Container;
  flyingToppings: Container;
}

/** Objects that every stage of a fractions game works with. */
export interface Kitchen {
  scope: Scope;
  nodes: Nodes;
  variant: Variant;
}

type Own = Record<'pizzaBg' | 'box' | 'tray' | 'tubesContainer', DraftNode> & { toppingPlates: DraftNode[] };

/** A table seen from above, with a raw pizza in its box. The baking tray, the toppings and the sauce tubes are out of sight at first. */
export function fractionsDraft(own: Own): DraftRoot {
  const hidden = (name: string, key: string) => picture(key, { name, visible: false });
  // Box and tray are siblings of this layer, not children, so a toss can spin and enlarge the
  // pizza while they slide straight.
  const pizza = layer('pizza', {
    children: [
      picture('pizza2_dough_0', { name: 'dough' }),
      hidden('doughFry', 'pizza2_dough_1'),
      hidden('sauce', 'pizza2_sauce_0'),
      hidden('meltedCheese', 'pizza2_melted_cheese'),
      layer('toppingsContainer'),
    ],
  });
  // These lie above box and tray but below the pizza and its slices, so marks and resting
  // fractions appear only where a slice has moved away.
  const under = ['markingLinesContainer', 'bottomTextContainer'].map((name) => layer(name));
  // Listed from back to front. The flying fraction comes last, so that slices, smoke and cutting
  // lines do not cover it.
  const over = ['pizzaPieces', 'pizzaSmokeContainer', 'cuttingLinesContainer', 'pointerEmitterContainer', 'topTextContainer'];
  return {
    name: 'pizza2Container',
    children: [
      own.pizzaBg,
      layer('pizzaFinalScaleContainer', {
        pos: [ScreenUtils.centerX, ScreenUtils.centerY],
        children: [
          layer('pizzaParentContainer', {
            pos: [-ASIDE, 0],
            children: [own.box, own.tray, ...under, pizza, ...over.map((name) => layer(name))],
          }),
          layer('platesParentContainer'),
          layer('pizzaSelectedPiece'),
        ],
      }),
      layer('toppingPlatesContainer', { visible: false, children: own.toppingPlates }),
      layer('flyingToppings'),
      own.tubesContainer,
    ],
  };
}
