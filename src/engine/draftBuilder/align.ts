import type { DraftContainer } from './draftContent.ts';
import type { DB, DraftNodes } from './draftNode.ts';
import { pair } from './keys.ts';

const GAP = 10;

/** Arranges the children in a row or column. Does so again whenever the length of a text changes. */
export function alignChildren(container: DraftContainer, node: DraftNodes[DB.CONTAINER]): void {
  if (node.anchor === undefined) throw new Error('DB.CONTAINER "align" must also have an "anchor"');
  const [axis, size] = node.align === 'vertical' ? (['y', 'height'] as const) : (['x', 'width'] as const);
  const anchor = pair(node.anchor, 0.5)[axis];
  const gaps = typeof node.gap === 'object' ? node.gap : [node.gap || GAP];
  const gapAfter = (i: number): number => gaps[Math.min(i, gaps.length - 1)] ?? GAP;

  const layOut = (): void => {
    const { children } = container;
    const shown = children.filter((child) => child.visible).reduce((sum, child) => sum + child[size], 0);
    const between = children.slice(1).reduce((sum, _, i) => sum + gapAfter(i), 0);
    let at = -anchor * (shown + between);
    for (const [i, child] of children.entries()) {
      // A hidden child still takes up its length, but has no gap before it.
      if (i > 0 && child.visible) at += gapAfter(i - 1);
      child[axis] = at;
      at += child[size];
    }
  };
  container.makeAlign = layOut;
  if (container.children.length === 0) return;
  layOut();
  container.on('childUpdated', layOut);
}
