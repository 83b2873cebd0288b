/*
 * Runs one round, from the choice of a character to the end of its dance. The character and the
 * song are chosen first, because preloading needs their files. The scene and its helpers are built
 * next, and then one asynchronous sequence leads through the round, its awaits fixing the order of
 * the steps. The flag `isDressing` is shared by this sequence, the mannequin's callback and the
 * hints, and it silences the latter two as soon as the dance button is pressed.
 */
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { Hand } from '#engine/touch/carry';
import { randomInt, randomOf } from '#engine/utils/random';
import { swell } from '#kit/sound/effects';
import { Music } from '#kit/sound/loop';
import { danceTune, type Tune } from '#kit/sound/tunes';
import { answerHints, hintDrag, hintTap, noHint } from '#kit/touch/hints';
import { dance, HINT_MS, type Model, models, persIdleAnimInterval, resources, shelves } from './config.ts';
import { DanceButton } from './danceButton.ts';
import { DanceFloor } from './danceFloor.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Mannequin } from './mannequin.ts';
import { Wardrobe } from './wardrobe.ts';

/**
 * The child dresses a character in any clothes from two wardrobes. When the character wears something, a button appears. When the child presses it, the
 * wardrobes leave, the room becomes a dance floor, and the character dances in its clothes.
 */
export default class Creation extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private model!: Model;
  private song!: Tune;

  private mannequin!: Mannequin;
  private wardrobes!: readonly Wardrobe[];
  private floor!: DanceFloor;
  private button!: DanceButton;
  private isDressing!: boolean;

  /**
   * Everything is set before `super.start()`, so that `preload` finds the character and the song
   * already chosen.
   */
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
    // The callback looks up the button only when something is worn, so the button may be created
    // later in this method. `||=` never hides the button, and once dressing has ended, a late item
    // cannot bring it back.
    this.mannequin = new Mannequin(this.model, nodes.danceAnim, () => (this.button.visible ||= this.isDressing));
    const room = { scope, mannequin: this.mannequin, hand: new Hand(), layer: nodes.draggedContainer };
    this.wardrobes = [new Wardrobe('L', nodes, room), new Wardrobe('S', nodes, room)];
    this.floor = new DanceFloor(scope, nodes);
    this.button = new DanceButton(scope, nodes.frontContainer);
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

    // An invisible button receives no pointer events, so this waits until the character wears
    // something and the child presses.
    await scope.next(this.button, 'pointerdown');
    // Cleared before the next await, so that no hint or newly worn item interferes while the
    // button fades.
    this.isDressing = false;
    music.stop(2000);
    fidgeting.stop();
    await this.button.dismiss();
    await Promise.all(this.wardrobes.map((wardrobe) => wardrobe.leave()));

    await this.floor.open();
    swell(scope, this.song.key, 1000);
    this.mannequin.dance();
    this.moveShadow();
    // The dance lasts 12 seconds, however many animations are still queued.
    await scope.wait(dance.ms);
    music.start();
    this.finish();
  }

  /** Keeps the shadow under the character while it dances. */
  private moveShadow(): void {
    const { danceAnim, shadow } = this.content;
    const control = danceAnim.getBone('control');
    this.scope.listen(Game.time, 'update', () => {
      // The bone moves in the skeleton's units: 100 units at a scale of 0.87 shift the shadow by
      // 87 px.
      shadow.x = danceAnim.x + control.x * danceAnim.scale.x;
    });
  }

  /** Shows the child how to put something on the character. If the character already wears something, points at the dance button instead. */
  private showNextStep(): void {
    if (!this.isDressing) return;
    // The item is missing if the chosen wardrobe has none within reach. Then no hint is given this
    // time.
    const item = randomOf(randomOf(this.wardrobes)!.handy);
    if (this.button.visible) hintTap(this.button);
    else if (item) hintDrag(item, this.mannequin.goalOf(item.kind), HINT_MS);
    else noHint();
  }
}
