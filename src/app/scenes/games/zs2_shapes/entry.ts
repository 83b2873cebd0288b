import { FriendHelper } from '#components/friend/friendHelper';
import { FriendTypes } from '#components/friend/zs2/config';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { preloadNumbers } from '#kit/counting/numbers';
import { blink } from '#kit/motion/blink';
import { Music } from '#kit/sound/loop';
import { sayAlone, wordFolder } from '#kit/sound/voices';
import { Carry } from '#kit/touch/carry';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { PathDrawer } from '../tracing/pathDrawer';
import { waterFrames } from '../tracing/water';
import { carrying, fruitCounts, resources, shapeRows, type Turn, water } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { GardenBed } from './gardenBed';
import { ShapesPaths } from './outlines';
import type { PersShape } from './persShape';
import { Tractor, wellDone } from './tractor';
import { Waterworks } from './waterworks';

const DRIVERS = [FriendTypes.Tiger, FriendTypes.Cat, FriendTypes.Lion];

/**
 * Water runs from a tap up to a shape, and the child leads it around. It flows on to the cans, fruits grow under them, and the child
 * loads these onto a tractor, which counts them. Three times, with more fruits each time.
 */
export default class Shapes extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private turns!: readonly Turn[];
  private stage!: 'tube' | 'drawShape' | 'movePerses';

  private nodes!: Nodes;
  private waterworks!: Waterworks;
  private bed!: GardenBed;
  private tractor!: Tractor;
  private drawer!: PathDrawer;
  /** Of the fruits, once the tractor stands. */
  private carries!: Carry[];

  override start(): void {
    const rows = shuffled(shapeRows);
    this.turns = fruitCounts.map((counts, i) => ({ row: rows[i]!, count: randomOf<number>(counts)! }));
    this.stage = 'tube';
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources(this.turns, wordFolder('shapes')));
    wellDone.preload(this.loader);
    preloadNumbers([1, 2, 3, 4], this.loader);
    FriendHelper.preloadMany(DRIVERS, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.nodes = this.build(draft()).content;
    this.waterworks = new Waterworks(this.scope, this.nodes);
    this.bed = new GardenBed(this.scope, this.nodes);
    this.tractor = new Tractor(this.scope, this.nodes.car, DRIVERS);
    this.setUp(this.turns[0]!);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'ZS_Mini_game_music_3').start();
    answerHints(this.scope, () => this.showHint(), { enabledOnMouseHold: true });
    void this.play();
  }

  private setUp(turn: Turn): void {
    const { cakeContainer: marks, shapeContainer: background } = this.nodes;
    this.waterworks.setUp(turn);
    this.bed.sow(turn);
    this.carries = [];
    this.drawer = new PathDrawer(this.scope, ShapesPaths[turn.row.shape], { marks, background, frames: waterFrames() });
  }

  private async play(): Promise<void> {
    for (const [i, turn] of this.turns.entries()) {
      if (i > 0) {
        await blink(this.scope, this.root);
        this.drawer.destroy();
        this.setUp(turn);
      }
      await this.waterTheBed();
      await this.harvest(i, turn);
    }
    this.finish();
  }

  private async waterTheBed(): Promise<void> {
    const { waterworks } = this;
    await this.scope.wait(water.waitMs);
    await waterworks.openTap();
    this.stage = 'drawShape';
    await waterworks.flowIn();
    await this.drawer.open();
    this.stage = 'tube';
    await waterworks.flowOut();
    void waterworks.sprinkle();
    await this.bed.grow();
  }

  private async harvest(index: number, turn: Turn): Promise<void> {
    const { bed, tractor } = this;
    this.stage = 'movePerses';
    void bed.keepLively();
    await tractor.arrive(index, turn);
    await Promise.all(bed.plants.map((plant) => this.offer(plant)));
    await tractor.cheer();
    await tractor.leave();
  }

  /** Completes when the child has brought the plant's fruit to the tractor and it has been counted. */
  private offer(plant: PersShape): Promise<void> {
    const { scope, tractor, carries } = this;
    const { fruit } = plant;
    const light = () => tractor.showRedMask(carries.some(({ isCarried }) => isCarried));
    return new Promise((counted) => {
      const carry = new Carry(scope, fruit, {
        layer: this.nodes.inputContainer,
        holdMs: carrying.holdMs,
        grow: carrying.grow,
        back: { ms: carrying.backMs },
        snaps: () => tractor.isNear(fruit),
        onTake() {
          plant.bearsFruit = false;
          fruit.getAnimation().stop();
          void sayAlone(scope, fruit.row.soundShape);
          light();
        },
        onDrop: light,
        onHome: () => (plant.bearsFruit = true),
        onPlace() {
          counted(tractor.putFood(fruit));
          light();
        },
      });
      carries.push(carry);
    });
  }

  /** While water runs the hand keeps still, and asks again a little later. */
  private showHint(): void {
    const { broadcast } = Game;
    if (this.stage === 'drawShape') {
      broadcast.publish('helperHand.draw', this.drawer.hint(0));
      return;
    }
    const fruit = this.stage === 'movePerses' && this.bed.anyRipe?.fruit;
    const place = this.carries.length > 0 && this.tractor.nextPlace;
    if (fruit && place) {
      const { x, y, width, height } = fruit.getBounds();
      const from = { x: x + width / 2, y: y + height / 2 };
      hintDrag(fruit, { x: place.x, y: place.y - 50 }, carrying.hintMs, from);
    } else noHint();
  }
}
