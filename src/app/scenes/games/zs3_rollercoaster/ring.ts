import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { randomInt, randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { giveWay, persesShuffleInterval } from './config.ts';
import type { JumpingPers } from './jumpingPers.ts';
import { lineWalk, ovalWalk, ringPlace } from './paths.ts';

/** The passengers that have no seat yet. They hop out of the tunnel to their places on an oval, where neighbours swap places now and then. */
export class Ring extends EventEmitter<{ 'tunnel.empty': []; complete: [] }> {
  /** Passengers on the oval or on their way there, in the order of their places. */
  readonly members: JumpingPers[] = [];
  private readonly pastTunnel = new Set<JumpingPers>();
  /** Passengers that have reached the oval, or have been seated before they could reach it. */
  private readonly arrived = new Set<JumpingPers>();

  /** `count` is the number of passengers that will come. */
  constructor(
    private readonly scope: Scope,
    private readonly count: number,
    private readonly tunnel: Container,
    private readonly lawn: Container,
  ) {
    super();
    // The order of the passengers changes often. They have a render group of their own, so that the renderer does not rebuild the rest of the park
    // each time.
    lawn.sortableChildren = lawn.isRenderGroup = true;
  }

  add(member: JumpingPers): void {
    this.members.push(this.tunnel.addChild(member));
    member.jump(lineWalk(), () => {
      Utils.changeParent(member, this.lawn);
      member.isOnLawn = true;
      member.jump(ovalWalk(member.serial - 1, this.count), () => this.arrive(member));
      this.leaveTunnel(member);
    });
  }

  /** Removes a passenger, which may still be on its way. */
  remove(member: JumpingPers): void {
    this.members.splice(this.members.indexOf(member), 1);
    this.leaveTunnel(member);
    this.arrive(member);
  }

  /** Spreads the passengers over the whole oval again, unless some are still on their way to it. */
  rebuildPersesPositions(): void {
    if (this.arrived.size < this.count) return;
    for (const [i, member] of this.members.entries()) member.jump([ringPlace(i, this.members.length)]);
  }

  startSwaps(mayMove: (member: JumpingPers) => boolean): void {
    const { members } = this;
    this.scope.every(persesShuffleInterval, () => {
      if (members.length < 2) return;
      const i = randomInt(0, members.length - 1);
      const j = (i + randomOf([1, -1])! + members.length) % members.length;
      const [one, other] = [members[i]!, members[j]!];
      if (![one, other].every((member) => this.arrived.has(member) && !member.isHopping && mayMove(member))) return;
      [members[i], members[j]] = [other, one];
      const place = one.position.clone();
      one.jump([other.position.clone()], undefined, giveWay);
      other.jump([place], undefined, giveWay);
    });
  }

  private leaveTunnel(member: JumpingPers): void {
    if (!this.pastTunnel.has(member) && this.pastTunnel.add(member).size === this.count) this.emit('tunnel.empty');
  }

  private arrive(member: JumpingPers): void {
    if (this.arrived.has(member) || this.arrived.add(member).size < this.count) return;
    if (this.members.length < this.count) this.rebuildPersesPositions();
    this.emit('complete');
  }
}
