import type { Container, Sprite } from 'pixi.js';
import type { DraftNode, DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture } from '#kit/nodes';

const { toX, toY } = ScreenUtils;

/** Nodes of the draft below that the game accesses by name. */
export interface Nodes {
  red: Sprite;
  yellow: Sprite;
  blue: Sprite;
  thought: Container;
  wish: Sprite;
  shadow: Sprite;
  /** Contains the friend and the balloons that it holds, so that they can fly away together. */
  flight: Container;
  bunch: Container;
}

/** Returns a balloon. Its position is the centre of its face and is given as fractions of the screen's width and height. */
const balloon = (name: string, x: number, y: number): DraftNode => picture(name, { name, pos: [toX(x), toY(y)] });

/** A friend stands on a meadow and thinks of a balloon. Three balloons float next to the friend. */
export const draft = (): DraftRoot => ({
  children: [
    picture('meadow', { pos: [toX(0.5), toY(0.5)], scale: Math.max(1, toX() / 2160) }),
    picture('shadow', { name: 'shadow', pos: [toX(0.68), 1000] }),
    layer('flight', { pos: [toX(0.68), 765], children: [layer('bunch', { pos: [-98, 88] })] }),
    layer('thought', {
      pos: [toX(0.68) + 270, 350],
      children: [picture('thought'), picture('red', { name: 'wish', interactive: true, pos: [0, -121], scale: 0.62 })],
    }),
    balloon('red', 0.09, 0.25),
    balloon('yellow', 0.22, 0.5),
    balloon('blue', 0.35, 0.25),
  ],
});
