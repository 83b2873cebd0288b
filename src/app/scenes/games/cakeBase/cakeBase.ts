import { Sprite } from 'pixi.js';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { numberKey, preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { withSheets } from '#kit/files';
import { Music } from '#kit/sound/loop';
import { notThisOne, praise } from '#kit/sound/voices';
import { answerHints, hintTap, noHint } from '#kit/touch/hints';
import { PathDrawer } from '../tracing/pathDrawer.ts';
import { Boxes } from './boxes.ts';
import { CakeTable } from './cakeTable.ts';
import { Candles } from './candles.ts';
import { holders, pieces, sizeOnPlate, table, tubes } from './config.ts';
import { Decorations } from './decorations.ts';
import { NumberCakePaths } from './digits.ts';
import type { Nodes } from './draft.ts';
import { Hollow } from './hollow.ts';
import { drawLevel, type Level } from './level.ts';
import { Tubes } from './tubes.ts';
import type { Variant } from './variant.ts';

const hollow = new Hollow();

/** A cake for one number. The child writes the number in cream, adds as many decorations, and finds the box with as many candles. */
export abstract class CakeBase extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: (level: Level) => DraftRoot;

  private level!: Level;
  private drawer!: PathDrawer;
  private table!: CakeTable;
  private tubes!: Tubes;
  private decorations!: Decorations;
  private boxes!: Boxes;
  private candles!: Candles;

  override start(): void {
    this.level = drawLevel(this.variant.creams);
    super.start();
  }

  override preload(): void {
    super.preload();
    const { variant, level } = this;
    this.queueFiles(withSheets(variant.resources, variant.folder, [`number_${level.number}`]));
    preloadNumbers(
      Array.from({ length: level.number }, (_, i) => i + 1),
      this.loader,
    );
    praise.preload(this.loader);
    notThisOne.preload(this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, variant, level } = this;
    const nodes = this.build(this.draft(level)).content;
    this.drawer = new PathDrawer(scope, NumberCakePaths[level.number]!, { marks: nodes.creamesContainer, background: nodes.numberOutline });
    this.drawer.on('waypoint', (index) => this.squeezeCream(index)).drawOutline();
    this.table = new CakeTable(scope, nodes);
    this.tubes = new Tubes(scope, nodes.tubesContainer, level);
    // Each place has its own small filter. One filter for all of them would need textures as large as the cake.
    for (const holder of nodes.pieceHolders.children) holder.filters = [hollow];
    this.decorations = new Decorations(scope, nodes, {
      backMs: variant.pieces.backMs,
      grow: Math.max(1, pieces.grow / sizeOnPlate(level.number)),
      light: (isOn) => hollow.press(isOn ? holders.wanted : holders.usual, variant.icing),
    });
    this.boxes = new Boxes(scope, nodes.boxesContainer, level);
    this.candles = new Candles(scope, nodes, variant.candle.fire);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'nc_soundtrack').start();
    answerHints(this.scope, () => this.showHint());
    void this.play();
  }

  private async play(): Promise<void> {
    await this.writeNumber();
    await this.bringPlate();
    await this.decorations.decorate();
    await this.chooseCandles();
    await this.candles.fall();
    await this.boxes.leave();
    await this.table.centreCake();
    this.finish();
  }

  /** Waits until the child has written the number, and then says it. From now on, it says it again when a finger presses it anew. */
  protected async writeNumber(): Promise<void> {
    const { scope } = this;
    const { numberOutline, numberHint } = this.content;
    const first = scope.after(tubes.firstAfterMs, () => this.tubes.slideIn());
    await scope.next(this.drawer, 'complete');
    first.stop();
    const { number } = this.level;
    void sayNumber(scope, number);
    numberHint.visible = false;
    numberOutline.alpha = 0.01;
    numberOutline.on('pointerdown', () => Game.audio.get(numberKey(number))?.playing() || void sayNumber(scope, number));
  }

  /** Every other waypoint gets a rosette, the last one included, so that they lie side by side. */
  private squeezeCream(waypoint: number): void {
    this.scope.restart('nc_cling_single');
    if ((this.drawer.waypoints.length - waypoint) % 2 === 0) return;
    const blob = new Sprite({ texture: Game.cache.getTexture(this.tubes.cream), anchor: 0.5 });
    blob.scale.set(this.variant.blobScale(blob.width, this.drawer.config.outlineThickness));
    this.drawer.putToWaypoint(waypoint, blob);
  }

  private async bringPlate(): Promise<void> {
    const { scope, variant } = this;
    scope.after(table.soundAfterMs, () => scope.play('nc_slide'));
    this.tubes.slideOut();
    await scope.wait(tubes.ms);
    void this.tubes.leave();
    await this.table.bringPlate(variant.plate.fromCake);
  }

  private async chooseCandles(): Promise<void> {
    const { boxes } = this;
    boxes.lineUp(this.content.plateContainer.x);
    const arrival = this.table.takePlate().then(() => {
      this.candles.showHolders();
      return boxes.comeIn();
    });
    if (!this.variant.box.takesTapsOnItsWay) await arrival;
    await Promise.all([boxes.choose(), arrival]);
  }

  private showHint(): void {
    const { broadcast } = Game;
    const { answer } = this.boxes;
    if (this.drawer.isOpen) broadcast.publish('helperHand.draw', this.drawer.hint());
    else if (answer) hintTap(answer);
    else if (!this.decorations.showWay()) noHint();
  }
}
