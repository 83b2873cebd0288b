import { Graphics } from 'pixi.js';
import { DB, type Fill, type NodeKeys, type Paint, type Pressed } from './draftNode.ts';
import { asButton, asSurface, setUp } from './keys.ts';
import { type Build, registerNodes } from './nodes.ts';
import type { Rect } from './rect.ts';
import { SwipeZone } from './widgets/swipeZone.ts';

const BLACK: Fill = { color: 0x000000 };

/** Registers the node types for simple shapes. Less common shapes are in `rareNodes.ts`. */
registerNodes({
  [DB.RECT](node, build) {
    const { x, y, w, h } = node.rect;
    const rect = new Graphics().rect(x, y, w, h).fill(node.beginFill ?? BLACK);
    return withModel(asSurface(setUp(rect, node, build), node), node);
  },

  [DB.SWIPE_ZONE]: (node, build) => withModel(asSurface(setUp(new SwipeZone(node.rect), node, build), node), node),

  [DB.CIRCLE](node, build) {
    const { x = 0, y = 0, radius } = node.circle;
    return asShape(new Graphics().circle(x, y, radius), node, build);
  },
});

/** Fills and outlines a path, and gives it the mouse cursor and the click sound of a button. */
export function asShape(path: Graphics, node: NodeKeys<Graphics, Pressed> & Paint, build: Build): Graphics {
  path.fill(node.beginFill ?? BLACK);
  if (node.lineStyle) path.stroke(node.lineStyle);
  return asButton(setUp(path, node, build), node);
}

/** Adds the node's draft to the object as `model`. For example, the helper hand uses it to copy a mask from `model.rect`. */
function withModel<T extends Graphics>(object: T, { children, ...model }: { rect: Rect; children?: unknown }): T {
  return Object.assign(object, { model });
}
