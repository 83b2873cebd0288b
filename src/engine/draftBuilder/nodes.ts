import type { Container } from 'pixi.js';
import type { Cache } from '../network/cache.ts';
import { type DraftContent, emptyContent } from './draftContent.ts';
import { type Built, DB, type DraftNode, type DraftNodes } from './draftNode.ts';

/** State of one `DraftBuilder.build` call: the named nodes so far, and the cache for textures and skeletons. */
export interface Build {
  content: DraftContent;
  cache: Cache;
}

/** Functions that create the display object of a node, usually with `setUp`. */
type Creators = { [T in keyof DraftNodes]?: (node: DraftNodes[T], build: Build) => Container };

const creators: Creators = {};

/**
 * Registers node types. A module with types of its own calls this, and adds their drafts to `DraftNodes` so that they are
 * type-checked. See `physics/physicsNodes.ts` for an example. A draft that uses such a type must import that module.
 *
 *     declare module '../draftBuilder/draftNode.ts' {
 *       interface DraftNodes {
 *         [DB.PHYSICS_BLOCK]: NodeKeys<PhysicsBlock, 'pos' | 'angle'> & { size: Pair };
 *       }
 *     }
 *
 *     registerNodes({
 *       [DB.PHYSICS_BLOCK]: (node, build) => setUp(new PhysicsBlock(pair(node.size, 0)), node, build),
 *     });
 */
export function registerNodes(types: Creators): void {
  Object.assign(creators, types);
}

export function createNode(node: DraftNode, build: Build): Container {
  const create = creators[node.type] as ((node: DraftNode, build: Build) => Container) | undefined;
  if (!create && node.type in DB)
    console.error(`DB.${DB[node.type]} is unknown. Import the module that registers it with registerNodes ("import type" is not enough).`);
  if (!create) throw new Error(`Invalid type: [${node.type}]`);
  return create(node, build);
}

/** Adds a node under its name. It replaces an earlier node with the same name. */
export function register(object: Container, name: string | undefined, content: DraftContent): void {
  if (!name) return;
  content[name] = object;
  (object as Built).content = content;
}

export function addChildren(parent: Container, children: readonly DraftNode[], build: Build): void {
  const family = ((parent as Built).childrenContent ??= emptyContent());
  for (const node of children) {
    const child = createNode(node, build);
    register(child, node.name, build.content);
    register(child, node.name, family);
    parent.addChild(child);
  }
}
