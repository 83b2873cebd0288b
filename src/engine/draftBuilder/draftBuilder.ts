import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';
import { Utils } from '../utils/utils.ts';
import { type AnyNodes, type DraftContainer, emptyContent } from './draftContent.ts';
import { DB, type DraftRoot } from './draftNode.ts';
import { type Build, createNode } from './nodes.ts';
import './buttons.ts';
import './pictures.ts';
import './shapes.ts';

export { type AnyNodes, DraftContainer, type DraftContent } from './draftContent.ts';
export { type Built, DB, type DraftNode, type DraftRoot, type NodeKeys, type Pair } from './draftNode.ts';
export { asSurface, pair, setUp } from './keys.ts';
export { type Build, register, registerNodes } from './nodes.ts';

/** Builds display objects from the draft of a screen. */
export const DraftBuilder = {
  /**
   * Builds the tree, attaches it to `parent`, calls `onBuilt`, and then emits "create" on every named node. Textures and skeletons
   * come from `cache`.
   */
  build<Names = AnyNodes>(
    draft: DraftRoot,
    parent?: Container,
    onBuilt?: (root: DraftContainer<Names>) => void,
    cache = Game.cache,
  ): DraftContainer<Names> {
    const build: Build = { content: emptyContent(), cache };
    const root = createNode({ ...draft, type: DB.CONTAINER }, build) as DraftContainer<Names>;
    if (parent) ((draft.parent && Utils.getByName(draft.parent, parent)) || parent).addChild(root);
    root.content = build.content as DraftContainer<Names>['content'];
    onBuilt?.(root);
    for (const node of Object.values<Container>(build.content)) node.emit('create', node);
    return root;
  },
};
