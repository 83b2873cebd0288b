/*
 * Runs one round of the shopping game, from drawing the shopping list to the shopper's exit.
 * `start` makes the random choices, `preload` loads only what they need, and `create` builds the
 * parts that share them. `play` then takes these parts through the round step by step, waiting for
 * each to finish, while the hints ask `showNextStep` what the child can do now.
 */
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomInt, randomOf } from '#engine/utils/random';
import { drawGroceries, preloadCast } from '#kit/counting/numberGame';
import { act } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { Hints, hintDrag, hintTap, noHint } from '#kit/touch/hints';
import { Compartment } from './compartment.ts';
import { friendTypes, HINT_MS, resources, TYPES_COUNT, ways } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Loading } from './loading.ts';
import { Machine } from './machine.ts';
import { Shopper } from './shopper.ts';
import { Till } from './till.ts';

/**
 * An animal friend wants to buy one to ten pieces of one food. The child presses the button for this food on the machine, puts the pieces into the
 * cart one by one, and pays one coin for each piece.
 */
export default class LearnToCount extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private friendType!: FriendType;
  /**
   * What the friend wants to buy. The kind is one of `kinds`, so the machine has a button for it.
   */
  private list!: { kind: PersType; count: number };

  private shopper!: Shopper;
  private machine!: Machine;
  private compartment!: Compartment;
  private loading!: Loading;
  private till!: Till;
  private hints!: Hints;

  /**
   * The choices come before the base class takes over, because `preload` and `create` read these
   * fields.
   */
  override start(): void {
    this.kinds = drawGroceries(TYPES_COUNT);
    this.friendType = randomOf(friendTypes)!;
    this.list = { kind: this.kinds[0]!, count: randomInt(1, 10) };
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: [this.friendType] });
  }

  /**
   * The order matters: the compartment needs the machine's inside, the loading needs the
   * compartment and the shopper, and the till needs the shopper's friend. Physics is started
   * before the draft with its walls is built.
   */
  override async create(): Promise<void> {
    await super.create();
    const { scope, list } = this;
    startPhysics(scope, { enableSleeping: true });
    const nodes = this.build(draft()).content;
    Game.physics.show();
    this.shopper = new Shopper(scope, nodes, this.friendType, list);
    this.machine = new Machine(scope, nodes.Aparat, this.kinds);
    this.compartment = new Compartment(scope, this.machine.inside, list.kind);
    this.loading = new Loading(scope, this.compartment, this.shopper, nodes.dragContainer);
    this.till = new Till(scope, nodes, list.count, this.shopper.friend);
    this.hints = new Hints(scope, () => this.showNextStep(), { enabledOnMouseHold: true });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  /**
   * Hints are off during the walks to the till and out of the shop, when there is nothing for the
   * child to do.
   */
  private async play(): Promise<void> {
    const { content: nodes, shopper, machine, hints } = this;
    machine.switchOn();
    await shopper.walk(nodes.front, 0, ways.arrival[1]);
    hints.activate();
    await shopper.showList();
    // A wrong food only makes the friend unhappy, and the child can choose again until the kind
    // matches the list.
    while ((await machine.fetch()) !== this.list.kind) shopper.friend.play(FriendAnimation.NotHappy);

    shopper.friend.play(FriendAnimation.Excited01);
    // The two pieces from the lift and eight more make ten, enough for the longest list. All have
    // to be there before `run`, which makes only the pieces then in the compartment draggable.
    await this.compartment.fill(await machine.open());
    shopper.bought.startIdleAnimation();
    await this.loading.run();
    await act(this.scope, shopper.friend, FriendAnimation.Excited01);

    hints.deactivate();
    // With a list of three and no piece lost, seven are still here. They are stopped before the
    // shop starts to move.
    this.compartment.close();
    // The cloud travels with the shopper, not with the shop, so it would otherwise still be there
    // at the till.
    nodes.cloud.visible = false;
    await shopper.walk(nodes.mainContainer, -ways.till[0], ways.till[1]);
    hints.activate();
    await this.till.takePayment();

    hints.deactivate();
    shopper.bought.stopIdleAnimation();
    await shopper.walk(nodes.front, ...ways.leaving);
    this.finish();
  }

  /**
   * `loading.way` is undefined once the cart is full, so the till's next move takes its place.
   * Pressing the button comes before either, and between the steps no hint is shown.
   */
  private showNextStep(): void {
    const { machine } = this;
    const way = this.loading.way ?? this.till.way;
    if (machine.takesPresses) hintTap(machine.buttonOf(this.list.kind));
    else if (way) hintDrag(way.thing, way.to, HINT_MS);
    else noHint();
  }
}
