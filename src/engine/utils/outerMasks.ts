/** A mask outside an object clips it on the screen, but must not affect the object's own size and picture. */
import { AlphaMask, type Bounds, Container, StencilMask } from 'pixi.js';

const isInside = (node: Container | null, root: Container): boolean => !!node && (node === root || isInside(node.parent, root));

// By default, the renderer includes such a mask in the size.
for (const { prototype } of [StencilMask, AlphaMask]) {
  const { addLocalBounds } = prototype;
  prototype.addLocalBounds = function (this: StencilMask | AlphaMask, bounds: Bounds, root: Container) {
    if (isInside(this.mask, root)) addLocalBounds.call(this, bounds, root);
  };
}

/** Calls `run` while the masks outside the object are removed from it and its descendants. */
export function withoutOuterMasks<Result>(root: Container, run: () => Result): Result {
  const taken = new Map<Container, Container>();
  const visit = (node: Container): void => {
    if (node.mask instanceof Container && !isInside(node.mask, root)) taken.set(node, node.mask);
    for (const child of node.children) visit(child);
  };
  visit(root);
  for (const node of taken.keys()) node.mask = null;
  try {
    return run();
  } finally {
    for (const [node, mask] of taken) node.mask = mask;
  }
}
