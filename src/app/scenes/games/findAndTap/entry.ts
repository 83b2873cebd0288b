import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { sendComets } from '#kit/backdrop/space';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { type GameMascot, inviteMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { Music } from '#kit/sound/loop';
import { sayName } from '#kit/sound/names';
import { praise } from '#kit/sound/voices';
import { answerHints, hintTap, noHint } from '#kit/touch/hints';
import { cast, places, remoteControl, resources, reward, seats, stops, strangers } from './config';
import { draft, type Nodes } from './draft';
import { Fleet } from './fleet';
import { Floater } from './floater';
import { metadata, typeName } from './game';
import { Saucer } from './saucer';

/**
 * Three flying saucers each want five characters of one kind. The child finds them among those that float in the sky, and somebody
 * else springs up wherever one has left. When all are on board, the saucers fly away.
 */
export default class FindAndTap extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** A kind for each saucer; kinds that are there from the start but unwanted; and one for every place that becomes free. */
  private wanted!: readonly PersType[];
  private unwanted!: readonly PersType[];
  private newcomers!: PersType[];

  private mascot?: GameMascot;
  private fleet!: Fleet;
  /** Those who were there from the start. */
  private crowd!: Crowd<Floater>;
  private onBoard!: number;

  override start(): void {
    const newcomers = stops.length * seats.length;
    const kinds = unlikeLooks(shuffled(cast), stops.length + strangers.kinds + newcomers);
    this.wanted = kinds.splice(0, stops.length);
    this.unwanted = kinds.splice(0, strangers.kinds);
    this.newcomers = kinds;
    this.onBoard = 0;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    praise.preload(this.loader);
    PersHelper.preloadMany([...this.wanted, ...this.unwanted, ...this.newcomers], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this.build(draft());
    const saucers = this.wanted.map((kind, i) => new Saucer(content[`fatUfo${i}`]!, kind));
    this.fleet = new Fleet(this.scope, content.roverMainContainer, saucers);
    this.crowd = new Crowd(this.fillSky());
    content.mascotContainer.visible = false;
    this.mascot = await inviteMascot(this, 'findAndTap', content.mascotContainer);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bgSound').start();
    sendComets(this.scope, this.content);
    void this.play();
  }

  private fillSky(): Floater[] {
    const free = shuffled(places).map(([x, y]) => ({ x: ScreenUtils.toX(x), y: ScreenUtils.toY(y) }));
    const some = (count: number) => (kind: PersType) =>
      free.splice(0, count).map((place) => this.answering(new Floater(kind, this.content.persesOverlayContainer, place)));
    return [...this.wanted.flatMap(some(seats.length)), ...this.unwanted.flatMap(some(strangers.each))];
  }

  private async play(): Promise<void> {
    const { fleet, crowd } = this;
    const all = Promise.all(crowd.perses.map((floater) => this.collect(floater)));
    fleet.approach();
    await this.useRemoteControl(remoteControl.comeMs);
    await fleet.flyOn();
    for (const floater of crowd.perses) floater.appear();
    answerHints(this.scope, () => this.showOne());
    await fleet.brakeAndOpen();
    crowd.startIdleAnimation(4000);
    await all;
    Game.broadcast.publish('helperHand.deactivate');
    await this.useRemoteControl(remoteControl.leaveMs);
    await fleet.closeAndStart();
    crowd.stopIdleAnimation();
    await fleet.leave();
    this.finish();
  }

  /** Everybody who is tapped says their name; the unwanted are not pleased. */
  private answering(floater: Floater): Floater {
    return floater.on('pointertap', () => {
      void sayName(this.scope, floater.getType());
      if (!this.saucerFor(floater)) floater.playAnimation(Unhappy);
    });
  }

  /** Whom a saucer wants goes on board when tapped. */
  private async collect(floater: Floater): Promise<void> {
    const saucer = this.saucerFor(floater);
    if (!saucer) return;
    await this.scope.next(floater, 'pointertap');
    await floater.board(saucer);
    void praise.say(this.scope);
    const newcomer = new Floater(this.newcomers.shift()!, this.content.persesOverlayContainer, floater.place, { isWatchful: false });
    this.answering(newcomer).replace(floater);
    if (++this.onBoard === reward.after) offerReward(this.root, reward.y);
  }

  private saucerFor(floater: Floater): Saucer | undefined {
    return this.fleet.saucers.find(({ kind }) => kind === floater.getType());
  }

  private async useRemoteControl(ms: number): Promise<void> {
    const { mascot } = this;
    if (!mascot) return;
    this.content.mascotContainer.visible = true;
    mascot.scale.set(remoteControl.scale);
    mascot.appear();
    mascot.play(remoteControl.animation);
    await this.scope.wait(ms);
  }

  /** The hand shows one of the wanted, who comes before its neighbours so that the tap is its own. */
  private showOne(): void {
    const next = randomOf(this.crowd.perses.filter((floater) => !floater.isFound && this.saucerFor(floater)));
    if (next) hintTap(next.parent!.addChild(next));
    else noHint();
  }
}
