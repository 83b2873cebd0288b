import type { Crowd } from '#components/pers/crowd';
import { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { PhysicsBlock } from '#engine/physics/physicsShapes';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { clamp } from '#kit/geometry';
import { act } from '#kit/motion/act';
import { progress } from '#kit/motion/glide';
import { balloonScale, gutter, physicsData } from './config.ts';
import { gutterStretch, type Nodes, type Side } from './draft.ts';
import { RIDER_SCALE } from './flyers.ts';

const SIDES: readonly Side[] = ['Left', 'Right'];
/** Minimum distance from the edges of the screen at which a character falls. Closer to an edge, it would miss the gutter. */
const MARGIN = 40;

const polish = ({ body }: PhysicsBlock) => Object.assign(body!, { friction: 0 });

/** The two gutters next to the cannon. They catch the characters that fall, and tip them out at the end. */
export class Gutters {
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly crowd: Crowd,
  ) {
    // Makes the slopes above the cannon slippery. A character that stayed there would hide the number on the cannonball.
    for (const side of SIDES) for (const part of ['Roof', 'Ridge'] as const) polish(nodes[`block${side}${part}`]);
  }

  /** Lets a copy of the rider fall from the rider's position. */
  catch(rider: Pers): void {
    const { persesContainer } = this.nodes;
    const { x, y } = persesContainer.toLocal(rider.getCenter(), rider);
    const pers = new Pers(rider.getType(), 0, persesContainer, { autoUpdate: false });
    pers.scale.set(balloonScale * RIDER_SCALE);
    pers.position.set(clamp(x, MARGIN, ScreenUtils.toX() - MARGIN), y);
    pers.physicsData = physicsData;
    pers.enablePhysics();
    pers.eventMode = 'static';
    pers.on('pointerdown', () => pers.sayName());
    this.crowd.add(pers);
  }

  /** Tilts the gutters, so that all characters slide out at the sides. */
  async tip(): Promise<void> {
    const { scope, nodes } = this;
    const angle = (gutter.angle * gutterStretch().angleScale * Math.PI) / 180;
    scope.play('glutter_up');
    const tilts = SIDES.map((side) => {
      nodes[`block${side}Border`].y = 0;
      this.tilt(nodes[`block${side}`], side === 'Left' ? -angle : angle);
      nodes[`gutterBack${side}`].play(gutter.track);
      return act(scope, nodes[`gutterFront${side}`], gutter.track);
    });
    await Promise.all(tilts);
  }

  private tilt(floor: PhysicsBlock, angle: number): void {
    const { y } = floor;
    const body = polish(floor);
    void progress(this.scope, gutter.rotationTime, (share) => {
      floor.y = y - gutter.rise * share;
      Game.physics.turn(body, angle * share - body.angle);
    });
  }
}
