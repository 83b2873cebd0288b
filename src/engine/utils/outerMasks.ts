/** Ignores masks that are outside an object when this object is measured or baked to a texture. On the screen, they still clip it. */
import { AlphaMask, type Bounds, Container, StencilMask } from 'pixi.js';

const isInside = (node: Container | null, root: Container): boolean => !!node && (node === root || isInside(node.parent, root));

// Only masks inside the measured object limit its size. By default, the renderer also includes those outside.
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
