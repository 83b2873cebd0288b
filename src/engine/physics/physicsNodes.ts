/*
 * Registers how three draft node types become display objects with bodies, and adds their keys to
 * `DraftNodes`, so the import alone takes effect. A block or circle gets its body in the
 * constructor, before `setUp` applies the other keys, so a position set there moves the body as
 * well.
 */
import { asSurface, DB, type NodeKeys, pair, register, registerNodes, setUp } from '../draftBuilder/draftBuilder.ts';
import { PhysicsContainer } from './physicsContainer.ts';
import { type Fill, PhysicsBlock, PhysicsCircle } from './physicsShapes.ts';
import type { BodyOptions } from './world.ts';

type Shape = 'pos' | 'angle' | 'interactive' | 'cursor' | 'clickSound' | 'mask';

interface BodyKeys {
  fill?: Fill;
  physicsOptions?: BodyOptions;
}

declare module '../draftBuilder/draftNode.ts' {
  interface DraftNodes {
    [DB.PHYSICS_BLOCK]: NodeKeys<PhysicsBlock, Shape> & BodyKeys & { size: Pair };
    [DB.PHYSICS_CIRCLE]: NodeKeys<PhysicsCircle, Shape> & BodyKeys & { radius: number };
    [DB.PHYSICS_CONTAINER]: NodeKeys<PhysicsContainer, 'pos' | 'children'>;
  }
}

const BLACK: Fill = { color: 0x000000 };

registerNodes({
  // `size` is passed only to the constructor, because `setUp` would stretch the graphics to this size.
  [DB.PHYSICS_BLOCK]: ({ size, ...keys }, build) =>
    asSurface(setUp(new PhysicsBlock(pair(size, 0), keys.fill ?? BLACK, keys.physicsOptions), keys, build), keys),

  [DB.PHYSICS_CIRCLE]: (node, build) =>
    asSurface(setUp(new PhysicsCircle(node.radius, node.fill ?? BLACK, node.physicsOptions), node, build), node),

  [DB.PHYSICS_CONTAINER](node, build) {
    const container = new PhysicsContainer();
    register(container, node.name, build.content);
    setUp(container, node, build);
    // `addChild` collects only direct children, so bodies nested deeper are found here, once
    // `setUp` has finished.
    container.syncChildrenBodies();
    return container;
  },
});
