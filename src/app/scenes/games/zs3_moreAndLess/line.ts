import type { Container } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { act, actIn, actUntil } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import type { Nodes } from './draft.ts';
import { BELT } from './measures.ts';

/** The machines of the factory: the belt that brings and removes boxes, the arm that opens and closes them, and the friend's lever. */
export class Line {
  /** Container for the characters in the box. It is attached to the arm, which holds the box. */
  readonly inside: Container;
  private readonly boxFront: Container;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'belt' | 'conveyor' | 'conveyor_2' | 'hand_manipulator'>,
    private readonly friend: Friend,
  ) {
    this.inside = upright(nodes.hand_manipulator.getSlot('FOODBOXHOLDER_T'));
    this.boxFront = nodes.conveyor_2.getSlot('FRONT');
    nodes.conveyor_2.playTrack(1, 'lever_rest');
    nodes.conveyor.visible = nodes.hand_manipulator.visible = false;
  }

  /** Brings a box on the belt. Resolves when the box has stopped and the arm begins to come down to it. */
  async bringBox(): Promise<void> {
    const { conveyor, hand_manipulator: arm } = this.nodes;
    this.runBelt('conveyor_in', BELT.bringing);
    await actIn(this.scope, conveyor, 'Tonnel_1');
    arm.play('Korobka_3_In');
    arm.update();
    [conveyor.visible, arm.visible] = [false, true];
  }

  openBox(): Promise<void> {
    return this.work('Korobka_3_Open');
  }
  /** Closes the box, and brings the friend's lever up into view. */
  closeBox(): Promise<void> {
    this.nodes.conveyor_2.playTrack(1, 'lever_in');
    return this.work('Korobka_3_Clouse');
  }

  async pullLever(): Promise<void> {
    this.scope.play('lever_arm');
    this.nodes.conveyor_2.playTrack(1, 'lever_down');
    await act(this.scope, this.friend, FriendAnimation.LeverOn, { silent: true });
  }

  /** Moves the box away with its label. Resolves when the friend lets go of the lever, which then sinks out of view. */
  async removeBox(label: Container): Promise<void> {
    const { scope, nodes } = this;
    const { conveyor_2: conveyor, hand_manipulator: arm } = nodes;
    arm.play('Korobka_3_Out');
    void actUntil(scope, conveyor, 'Tonnel_2', 'myPause').then(() => {
      Utils.changeParent(label, this.boxFront);
      this.runBelt('conveyor_out', -BELT.removing);
    });
    conveyor.playTrack(1, 'lever_up');
    await act(scope, this.friend, FriendAnimation.LeverIn, { silent: true });
  }

  private work(animation: string): Promise<void> {
    this.scope.play('manipulyator');
    return act(this.scope, this.nodes.hand_manipulator, animation);
  }

  /** Moves the belt by `way` pixels, to the left if `way` is negative. */
  private runBelt(sound: string, way: number): void {
    const { tilePosition } = this.nodes.belt;
    this.scope.play(sound);
    void this.scope.move(tilePosition, { x: tilePosition.x + way }, (1000 * Math.abs(way)) / BELT.speed);
  }
}
