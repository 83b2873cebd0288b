import { Sprite } from 'pixi.js';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { swell } from '#kit/sound/effects';
import { Music } from '#kit/sound/loop';
import { danceTune, type Tune } from '#kit/sound/tunes';
import { Hand } from '#kit/touch/carry';
import { answerHints, hintDrag, hintTap, noHint } from '#kit/touch/hints';
import { dance, HINT_MS, type Model, models, persIdleAnimInterval, resources, shelves, vanishBtnTime } from './config';
import { DanceFloor } from './danceFloor';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Mannequin } from './mannequin';
import { Wardrobe } from './wardrobe';

/**
 * The child dresses a character from two wardrobes, in any way it likes. With the first thing on, a button comes; once that is pressed
 * the wardrobes leave, the room becomes a dance floor, and the character dances in its clothes.
 */
export default class Creation extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private model!: Model;
  private song!: Tune;

  private mannequin!: Mannequin;
  private wardrobes!: readonly Wardrobe[];
  private floor!: DanceFloor;
  private button!: Sprite;
  private isDressing!: boolean;

  override start(): void {
    this.model = randomOf(Object.keys(models) as Model[])!;
    this.song = danceTune('zs2', randomInt(0, dance.songs - 1));
    this.isDressing = true;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    this.loader.addSound(this.song.key, this.song.path);
    PersHelper.preloadMany([PersTypes[this.model]], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const nodes = this.build(draft()).content;
    const { scope } = this;
    this.mannequin = new Mannequin(this.model, nodes.danceAnim, () => (this.button.visible ||= this.isDressing));
    const room = { scope, mannequin: this.mannequin, hand: new Hand(), layer: nodes.draggedContainer };
    this.wardrobes = [new Wardrobe('L', nodes, room), new Wardrobe('S', nodes, room)];
    this.floor = new DanceFloor(scope, nodes);

    const position = nodes.frontContainer.toLocal({ x: ScreenUtils.centerX + (Game.config.viewport.ultraWide ? 350 : 0), y: 200 });
    const texture = Game.cache.getTexture('Button');
    this.button = new Sprite({ label: 'danceButton', texture, anchor: 0.5, position, visible: false, eventMode: 'static' });
    nodes.frontContainer.addChild(this.button);
  }

  override show(): void {
    super.show();
    void this.play();
  }

  private async play(): Promise<void> {
    const { scope } = this;
    const music = new Music(scope, 'creation_soundtrack').start();
    const fidgeting = scope.every(persIdleAnimInterval, () => this.mannequin.fidget());
    await scope.wait(shelves.enterMs);
    await Promise.all(this.wardrobes.map((wardrobe) => wardrobe.enter()));
    answerHints(scope, () => this.showNextStep());

    await scope.next(this.button, 'pointerdown');
    this.isDressing = false;
    music.stop(2000);
    fidgeting.stop();
    await this.dismissButton();
    await Promise.all(this.wardrobes.map((wardrobe) => wardrobe.leave()));

    await this.floor.open();
    swell(scope, this.song.key, 1000);
    this.mannequin.dance();
    await scope.wait(dance.ms);
    music.start();
    this.finish();
  }

  private async dismissButton(): Promise<void> {
    const { button } = this;
    button.eventMode = 'none';
    button.scale.set(0.8);
    await this.scope.wait(100);
    button.scale.set(1);
    await this.scope.move(button, { alpha: 0 }, vanishBtnTime);
    button.visible = false;
  }

  /** Anything to put on, until something is on; then the button. */
  private showNextStep(): void {
    if (!this.isDressing) return;
    const item = randomOf(randomOf(this.wardrobes)!.handy);
    if (this.button.visible) hintTap(this.button);
    else if (item) hintDrag(item, this.mannequin.goalOf(item.kind), HINT_MS);
    else noHint();
  }
}
