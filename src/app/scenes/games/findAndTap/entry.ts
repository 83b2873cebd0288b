import { PersHelper } from '#components/pers/persHelper';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { sendComets } from '#kit/backdrop/space';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { type GameMascot, inviteMascot } from '#kit/cast/mascot';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { offerReward } from '#kit/cast/reward';
import { Music } from '#kit/sound/loop';
import { praise } from '#kit/sound/voices';
import { answerHints, hintTap, noHint } from '#kit/touch/hints';
import { cast, remoteControl, resources, reward, seats, stops, strangers } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { Fleet } from './fleet.ts';
import type { Floater } from './floater.ts';
import { metadata, typeName } from './game.ts';
import { Saucer } from './saucer.ts';
import { type SkyKinds, Swarm } from './swarm.ts';

/**
 * Three flying saucers each want five characters of one kind. The child finds them among those that float in the sky, and somebody
 * else springs up wherever one has left. When all are on board, the saucers fly away.
 */
export default class FindAndTap extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: SkyKinds;

  private mascot?: GameMascot;
  private fleet!: Fleet;
  private swarm!: Swarm;
  private onBoard!: number;

  override start(): void {
    const kinds = unlikeLooks(shuffled(cast), cast.length);
    this.kinds = {
      wanted: kinds.splice(0, stops.length),
      unwanted: kinds.splice(0, strangers.kinds),
      // More come than are told apart, so some of them come again.
      newcomers: PersHelper.get(kinds, { count: stops.length * seats.length }),
    };
    this.onBoard = 0;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    praise.preload(this.loader);
    PersHelper.preloadMany(Object.values(this.kinds).flat(), this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this.build(draft());
    const saucers = this.kinds.wanted.map((kind, i) => new Saucer(content[`fatUfo${i}`]!, kind));
    this.fleet = new Fleet(this.scope, content.roverMainContainer, saucers);
    this.swarm = new Swarm(content.persesOverlayContainer, this.kinds);
    content.mascotContainer.visible = false;
    this.mascot = await inviteMascot(this, 'findAndTap', content.mascotContainer);
    this.mascot?.scale.set(remoteControl.scale);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bgSound').start();
    sendComets(this.scope, this.content);
    void this.play();
  }

  private async play(): Promise<void> {
    const { fleet, swarm } = this;
    const all = Promise.all(swarm.missing.map((floater) => this.collect(floater)));
    fleet.approach();
    await this.useRemoteControl(remoteControl.comeMs);
    await fleet.flyOn();
    swarm.appear();
    const hints = answerHints(this.scope, () => this.showOne());
    await fleet.brakeAndOpen();
    swarm.startIdleAnimation(...CROWD_IDLE.waiting);
    await all;
    hints.deactivate();
    await this.useRemoteControl(remoteControl.leaveMs);
    await fleet.closeAndStart();
    swarm.stopIdleAnimation();
    await fleet.leave();
    this.finish();
  }

  /** Whom a saucer wants goes on board when tapped. */
  private async collect(floater: Floater): Promise<void> {
    await this.scope.next(floater, 'pointertap');
    await floater.board(this.fleet.saucerFor(floater.getType()));
    void praise.say(this.scope);
    this.swarm.replace(floater);
    if (++this.onBoard === reward.after) offerReward(this.root, reward.y);
  }

  private async useRemoteControl(ms: number): Promise<void> {
    const { mascot } = this;
    if (!mascot) return;
    this.content.mascotContainer.visible = true;
    mascot.appear();
    mascot.play(remoteControl.animation);
    await this.scope.wait(ms);
  }

  /** The hand shows one of the wanted, who comes before its neighbours so that the tap is its own. */
  private showOne(): void {
    const next = randomOf(this.swarm.missing);
    if (next) hintTap(next.parent!.addChild(next));
    else noHint();
  }
}
