/** A mask that stands outside an object clips it on the screen, but has no part in the object's own size or picture. */
import { AlphaMask, type Bounds, Container, StencilMask } from 'pixi.js';

const isInside = (node: Container | null, root: Container): boolean => !!node && (node === root || isInside(node.parent, root));

// The renderer would measure such a mask as if it stood inside.
for (const { prototype } of [StencilMask, AlphaMask]) {
  const { addLocalBounds } = prototype;
  prototype.addLocalBounds = function (this: StencilMask | AlphaMask, bounds: Bounds, root: Container) {
    if (isInside(this.mask, root)) addLocalBounds.call(this, bounds, root);
  };
}

/** Does something while nothing outside clips the object or its parts. */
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
