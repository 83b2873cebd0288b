import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import type { Ticker } from '#engine/ticker';
import { shuffled, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { inWindow } from '#kit/cast/porthole';
import { drawKinds, Hints, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Carry } from '#kit/touch/carry';
import { clouds, GROUND, notFlying, type Pan, REACH, resources, TO_DISPATCHER, type TransportName, transports } from './config';
import { Dispatcher } from './dispatcher';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { drawLevels, type Level } from './levels';
import { CROWD } from './measures';
import { Party } from './party';
import { StarsController } from './stars';
import { Vehicle } from './vehicle';

/**
 * A plane, a helicopter or a flying saucer waits with some windows free, and three crowds come into the station. The child brings
 * the crowd that has one for each free window, and the vehicle takes off.
 */
export default class Spaceport extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** One for each crowd of the first level, and one for each of the two others. */
  private kinds!: readonly PersType[];
  /** A dispatcher for each level, and the saucer's pilot. */
  private friends!: readonly FriendType[];

  private nodes!: Nodes;
  private vehicle!: Vehicle;
  private rightOne!: Carry<Party>;
  private hints!: Hints;
  private firstHint!: Ticker;
  /** A crowd is carried, jumps, returns or flies. */
  private isAnimated!: boolean;

  override start(): void {
    this.kinds = drawKinds(5, { except: notFlying });
    this.friends = someOf(Object.values(FriendTypes), 4);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: this.friends });
  }

  override async create(): Promise<void> {
    await super.create();
    this.nodes = this.build(draft()).content;
    new CloudsController(this.scope, this.nodes.clouds, { ...clouds, sky: skies.centredLayer() });
    this.hints = new Hints(this.scope, () => this.showWay(), { delay: 7000 });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    this.firstHint = this.scope.after(6000, () => this.showWay());
    void this.play();
  }

  private async play(): Promise<void> {
    const names = shuffled(Object.keys(transports) as TransportName[]);
    const levels = drawLevels();
    let comeBack: (() => Promise<void>) | undefined;
    for (const [i, level] of levels.entries()) {
      void comeBack?.();
      const kinds = i === 0 ? this.kinds : level.crowds.map(() => this.kinds[i + 2]!);
      const parties = await this.board(level, names[i]!, kinds);
      comeBack = await this.takeOff(parties, this.friends[i]!);
    }
    this.finish();
  }

  /** Completes when every window is taken. */
  private async board(level: Level, name: TransportName, kinds: readonly PersType[]): Promise<Party[]> {
    const { scope, nodes } = this;
    const floors = [nodes.floor_0, nodes.floor_1, nodes.floor_2];
    const parties = level.crowds.map((count, i) => floors[i]!.addChild(new Party(scope, kinds[i]!, count)));
    const right = level.crowds.indexOf(level.windows - level.aboard);
    this.vehicle = new Vehicle(scope, name, level, { kind: kinds[right]!, pilot: this.friends[3]! }, nodes.transportPlace);
    const carries = parties.map((party) => this.offer(party));
    this.rightOne = carries[right]!;
    this.isAnimated = false;

    await scope.wait(2000);
    scope.play('tube_jump');
    for (const carry of carries) {
      void carry.thing.enter().then(() => {
        carry.enabled = true;
        this.hints.activate();
      });
    }
    await scope.next(parties[right]!, 'boarded');
    return parties;
  }

  private offer(party: Party): Carry<Party> {
    const { scope, hints } = this;
    const carry: Carry<Party> = new Carry(scope, party, {
      layer: this.nodes.dragContainer,
      mayTake: () => !this.isAnimated,
      onTake: () => {
        this.isAnimated = true;
        this.firstHint.stop();
        hints.deactivate();
        party.wriggle();
        void sayNumber(scope, party.count);
      },
      snaps: (at) => Utils.vec2.distance(at, this.vehicle.centre) < REACH,
      onPlace: () => this.tryWindows(carry),
      onDrop: () => {
        hints.activate();
        party.idle();
      },
      onHome: () => (this.isAnimated = false),
    });
    carry.enabled = false;
    return carry;
  }

  /** One after the other jumps into a free window, or to the ground when none is left. Unless it comes out even, all go back. */
  private async tryWindows(carry: Carry<Party>): Promise<void> {
    const { scope, vehicle, nodes } = this;
    const { freeWindows } = vehicle;
    const party = carry.thing;
    party.idle();
    const jumps = party.crowd.perses.map(async (pers, i) => {
      const window = freeWindows[i];
      const { at, scale } = inWindow(pers);
      await scope.wait(500 * i);
      if (window) await party.hop(pers, window, at, scale);
      else await party.hop(pers, nodes.dragContainer, { ...GROUND, x: GROUND.x + (i - freeWindows.length) * (CROWD.step + 12) });
      scope.restart('onBoardSound');
    });
    await Promise.all(jumps);
    if (party.count === freeWindows.length) {
      party.emit('boarded');
      return;
    }

    for (const window of freeWindows.slice(party.count)) void vehicle.alarm(window);
    for (const crowd of [party.crowd, vehicle.aboard]) crowd.animateAll([PersAnimation.Unhappy]);
    await scope.wait(1500);
    this.hints.activate();
    carry.goHome({ ms: 800, easing: Easing.outQuart });
    await party.gather(nodes.dragContainer, 800);
    carry.enabled = true;
  }

  /** The view follows the vehicle into the sky. Gives the way back to the platform. */
  private async takeOff(parties: readonly Party[], dispatcherType: FriendType): Promise<() => Promise<void>> {
    const { scope, vehicle, nodes } = this;
    const { flight, back } = transports[vehicle.name];
    const flying = this.rightOne.thing;
    const dispatcher = new Dispatcher(dispatcherType, nodes.friendPlace);
    await scope.wait(500);
    await this.pan(TO_DISPATCHER);
    void vehicle.takeOff();
    const stars = vehicle.name === 'ufo' ? new StarsController(scope, nodes.stars) : undefined;
    for (const crowd of [flying.crowd, vehicle.aboard]) crowd.animateAll([PersAnimation.Excited]);
    await scope.wait(1500);
    for (const pan of flight) await this.pan(pan);
    dispatcher.destroy();

    return async () => {
      for (const party of parties) if (party !== flying) party.leave();
      await scope.wait(500);
      await this.pan(back);
      flying.leave();
      vehicle.destroy();
      stars?.destroy();
    };
  }

  private pan([x, y, ms]: Pan): Promise<void> {
    const { camera } = this.nodes;
    return this.scope.move(camera, { x: camera.x - x, y: camera.y - y }, ms, Easing.inOutCubic);
  }

  private showWay(): void {
    const { thing: party, enabled } = this.rightOne;
    if (this.isAnimated || !enabled) Game.broadcast.publish('helperHand.interrupt');
    else Game.broadcast.publish('helperHand.drag', party.toGlobal({ x: 0, y: -party.height / 2 }), this.vehicle.centre, 1000, party);
  }
}
