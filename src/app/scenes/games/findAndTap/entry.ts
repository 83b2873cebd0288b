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
import { answerHints, hintTap } from '#kit/touch/hints';
import { cast, remoteControl, resources, reward, seats, skins, stops, strangers } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { Fleet } from './fleet.ts';
import type { Floater } from './floater.ts';
import { metadata, typeName } from './game.ts';
import { Saucer } from './saucer.ts';
import { type SkyKinds, Swarm } from './swarm.ts';

/**
 * Each of three flying saucers asks for five characters of one kind. The child finds them among the characters that float in the sky, and others
 * appear in their places. When all saucers are full, they close and fly away.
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
      // More characters come than there are kinds that a child can tell apart, so some kinds come several times.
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
    const saucers = this.kinds.wanted.map((kind, i) => new Saucer(content[`fatUfo${i}`]!, kind, skins[i]!));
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

  /** Waits until the child touches this character, and sends it to its saucer. A touch is enough, even if the child means to carry the character. */
  private async collect(floater: Floater): Promise<void> {
    await this.scope.next(floater, 'pointerdown');
    await floater.board(this.fleet.saucerFor(floater.getType()));
    void praise.say(this.scope);
    if (++this.onBoard === reward.after) offerReward(this.root, reward.y);
    this.swarm.replace(floater);
  }

  private async useRemoteControl(ms: number): Promise<void> {
    const { mascot } = this;
    if (!mascot) return;
    this.content.mascotContainer.visible = true;
    mascot.appear();
    mascot.play(remoteControl.animation);
    await this.scope.wait(ms);
  }

  private showOne(): void {
    hintTap(randomOf(this.swarm.missing));
  }
}
