import { FriendHelper } from '#components/friend/friendHelper';
import { FriendTypes } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { preloadNumbers } from '#kit/counting/numbers';
import { blink } from '#kit/motion/blink';
import { Music } from '#kit/sound/loop';
import { wordFolder } from '#kit/sound/voices';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { carrying, fruitCounts, plantPack, resources, shapeRows, type Turn, water } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { GardenBed } from './gardenBed.ts';
import { Harvest } from './harvest.ts';
import { Tractor, wellDone } from './tractor.ts';
import { Waterworks } from './waterworks.ts';

const DRIVERS = [FriendTypes.Tiger, FriendTypes.Cat, FriendTypes.Lion];

/**
 * Water runs from a tap up to a shape, and the child leads it around the shape. It flows on to the watering cans, and fruits grow under them. The
 * child loads the fruits on to a tractor, which counts them. There are three turns, with more fruits each time.
 */
export default class Shapes extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private turns!: readonly Turn[];

  private waterworks!: Waterworks;
  private bed!: GardenBed;
  private tractor!: Tractor;
  private harvest!: Harvest;

  override start(): void {
    const rows = shuffled(shapeRows);
    this.turns = fruitCounts.map((counts, i) => ({ row: rows[i]!, count: randomOf<number>(counts)! }));
    super.start();
  }

  override preload(): void {
    super.preload();
    for (const { row } of this.turns) this.loader.addPack(plantPack(row));
    this.queueFiles(resources(this.turns, wordFolder('shapes')));
    wellDone.preload(this.loader);
    preloadNumbers(fruitCounts.flat(), this.loader);
    FriendHelper.preloadMany(DRIVERS, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const nodes = this.build(draft()).content;
    this.waterworks = new Waterworks(this.scope, nodes);
    this.bed = new GardenBed(this.scope, nodes);
    this.tractor = new Tractor(this.scope, nodes.car, DRIVERS);
    this.harvest = new Harvest(this.scope, this.bed, this.tractor, nodes.inputContainer);
    this.setUp(this.turns[0]!);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'ZS_Mini_game_music_3').start();
    answerHints(this.scope, () => this.showHint(), { enabledOnMouseHold: true });
    void this.play();
  }

  private setUp(turn: Turn): void {
    this.waterworks.setUp(turn);
    this.bed.sow(turn);
  }

  private async play(): Promise<void> {
    for (const [i, turn] of this.turns.entries()) {
      if (i > 0) {
        await blink(this.scope, this.root);
        this.setUp(turn);
      }
      await this.waterTheBed();
      await this.bringInFruits(i, turn);
    }
    this.finish();
  }

  private async waterTheBed(): Promise<void> {
    const { waterworks } = this;
    await this.scope.wait(water.waitMs);
    await waterworks.openTap();
    await waterworks.letChildLead();
    await waterworks.flowOut();
    void waterworks.sprinkle();
    await this.bed.grow();
  }

  private async bringInFruits(index: number, turn: Turn): Promise<void> {
    const { tractor } = this;
    void this.bed.keepLively();
    await tractor.arrive(index, turn);
    await this.harvest.gather();
    await tractor.cheer();
    await tractor.leave();
  }

  /** Shows how to trace the shape, or how to carry a fruit to the tractor. While water is running, there is no hint. */
  private showHint(): void {
    const { outline } = this.waterworks;
    const { way } = this.harvest;
    if (outline) Game.broadcast.publish('helperHand.draw', outline);
    else if (way) hintDrag(way.fruit, way.to, carrying.hintMs, way.from);
    else noHint();
  }
}
