import type { Container } from 'pixi.js';
import type { Cache } from '../network/cache.ts';
import { type DraftContent, emptyContent } from './draftContent.ts';
import { type Built, DB, type DraftNode, type DraftNodes } from './draftNode.ts';

/** One run of the builder: the nodes named so far, and the cache from which it takes pictures and skeletons. */
export interface Build {
  content: DraftContent;
  cache: Cache;
}

/** Makes a node's display object, with its keys applied and its children inside: see `setUp`. */
type Creators = { [T in keyof DraftNodes]?: (node: DraftNodes[T], build: Build) => Container };

const creators: Creators = {};

/**
 * Teaches the builder node types. A module that brings types of its own does it where it defines them, and adds their records, so
 * that drafts can be checked; `physics/physicsNodes.ts` is one. A draft that uses such types imports their module for that alone.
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
    console.error(
      `DB.${DB[node.type]} is unknown until somebody imports the module that calls registerNodes with it; "import type" does not.`,
    );
  if (!create) throw new Error(`Invalid type: [${node.type}]`);
  return create(node, build);
}

/** A later node takes a name over from an earlier one. */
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
