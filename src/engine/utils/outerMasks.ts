/** A mask can be outside the object that it clips. Such outer masks are ignored when an object is measured or baked to a texture. */
import { AlphaMask, type Bounds, Container, StencilMask } from 'pixi.js';

const isInside = (node: Container | null, root: Container): boolean => !!node && (node === root || isInside(node.parent, root));

// Measures objects without their outer masks. By default, the renderer would include these.
for (const { prototype } of [StencilMask, AlphaMask]) {
  const { addLocalBounds } = prototype;
  prototype.addLocalBounds = function (this: StencilMask | AlphaMask, bounds: Bounds, root: Container) {
    if (isInside(this.mask, root)) addLocalBounds.call(this, bounds, root);
  };
}

/** Removes outer masks from the object and its descendants, calls `run`, and restores the masks. */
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
