import type { Container } from 'pixi.js';
import type { TracedPath } from '#components/helperHand/events';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { actUntil } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import { Bulge } from '../tracing/bulge.ts';
import { PathDrawer } from '../tracing/pathDrawer.ts';
import { waterPictures } from '../tracing/stream.ts';
import { type Turn, water } from './config.ts';
import type { Nodes } from './draft.ts';
import { ShapesPaths } from './outlines.ts';

const skeleton = (key: string): Spine => new Spine(Game.cache.getSpine(key)!, false);

/**
 * Moves the water from the tap into a shape, and from there to a row of watering cans. The skeletons send events that tell how far the water has
 * come.
 */
export class Waterworks {
  private readonly bulge: Bulge;
  private readonly gurgling: Loop;
  private shape!: Spine;
  private rig!: Spine;
  private cans!: Spine[];
  private drawer?: PathDrawer;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    this.bulge = new Bulge(scope, water.bulgeRadius);
    this.gurgling = new Loop(scope, 'gurgling');
  }

  /** Shows the shape of this turn, and a watering can for each of its fruits. */
  setUp({ row, count }: Turn): void {
    const { shapeContainer, cakeContainer: marks, washContainer } = this.nodes;
    this.drawer?.destroy();
    Utils.cleanup(shapeContainer);
    Utils.cleanup(washContainer);
    this.shape = shapeContainer.addChild(skeleton(row.shape));
    this.shape.position.copyFrom(row.shapeOffsets);
    this.rig = washContainer.addChild(skeleton(`wash_${count}`));
    this.rig.x = this.rig.width / 2;
    this.rig.setSpeed(water.rigSpeed);
    this.cans = Array.from({ length: count }, (_, i) => {
      const can = this.rig.getSlot(`wash_bone_${i + 1}`).addChild(skeleton('wash_head'));
      can.scale.set(water.canScale, -water.canScale);
      can.y = i % 2 === 0 && i < count - 1 ? -18 : -10;
      can.play('start');
      return can;
    });
    this.drawer = new PathDrawer(this.scope, ShapesPaths[row.shape], { marks, background: shapeContainer, water: waterPictures() });
  }

  async openTap(): Promise<void> {
    const { cran } = this.nodes;
    this.scope.restart('crane_open');
    await actUntil(this.scope, cran, 'vent', 'ventEnd');
    await this.flow(cran, 'play', 'vagon_wheel_in', 'moveEnd');
  }

  /** Lets the water run up to the shape, and then lets the child lead it around. */
  async letChildLead(): Promise<void> {
    await this.flow(this.shape, 'playFirst', 'move_bone_first', 'firstEnd');
    await this.drawer!.open();
  }

  /** Path for the helper hand, while the water waits at the shape. */
  get outline(): TracedPath | undefined {
    return this.drawer?.isOpen ? this.drawer.hint(0) : undefined;
  }

  flowOut(): Promise<void> {
    return this.flow(this.shape, 'playSecond', 'move_bone_second', 'secondEnd');
  }

  /** Lets the watering cans pour, one after the other. */
  async sprinkle(): Promise<void> {
    const { scope, rig } = this;
    const full = [...this.cans];
    const stop = scope.listen(rig, 'wash_play', () => {
      scope.restart('washing_stream');
      full.shift()?.play('LEYKA');
    });
    await this.flow(rig, 'playStart', 'vagon_wheel_in', 'end', rig.getSlot('tube'));
    stop();
  }

  /**
   * Plays an animation until the skeleton sends the event `end`. Meanwhile, a bulge in the pipe moves along with the slot, and shows where the water
   * is.
   */
  private async flow(figure: Spine, animation: string, slot: string, end: string, pipes: Container = figure): Promise<void> {
    const { scope, bulge } = this;
    const swell = (strength: number) => () => scope.move(bulge, { strength }, water.swellMs);
    bulge.strength = 0;
    this.gurgling.start(0);
    figure.play(animation);
    const watches = [
      bulge.show(pipes, figure.getSlot(slot).position, figure),
      scope.listen(figure, 'scaleMax', swell(1)),
      scope.listen(figure, 'scaleMin', swell(0)),
    ];
    await scope.next(figure, end);
    for (const stop of watches) stop();
    this.gurgling.stop(water.swellMs);
  }
}
