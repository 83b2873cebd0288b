/** The dish on the left, which is a blender or a pot. It stands on a base, which stays behind when the dish jumps on to the tray. */
import { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { act } from '#kit/motion/act';
import { fly } from '#kit/motion/fly';
import { dishes } from './config.ts';
import { Dish } from './dish.ts';
import type { PersPeace } from './persPeace.ts';
import { tintSlots } from './tintSlots.ts';

export abstract class Cooker extends Dish<typeof dishes.blender | typeof dishes.pot> {
  /** Lifts the dish, while its base grows under it. */
  abstract rise(): Promise<void>;

  protected async riseBy(animation: string): Promise<void> {
    const { scope, figure, layout } = this;
    scope.restart('show_board');
    await Promise.all([act(scope, figure, animation, { track: 1 }), scope.move(figure, { y: layout.y - layout.rise }, dishes.riseMs)]);
  }

  override async toTray(): Promise<void> {
    const { figure, layout } = this;
    const bone = figure.getBone(layout.cupBone);
    // Only the bone of the dish moves, because the base stays behind. `fly` cannot move a bone, so the bone copies the movement of an invisible
    // container. In the skeleton, y points up.
    const flier = new Container({ position: figure.position });
    const follow = () => Object.assign(bone, { x: (flier.x - figure.x) / layout.scale, y: (figure.y - flier.y) / layout.scale });
    await fly(this.scope, flier, layout.onTray, { ...dishes.jump, onUpdate: follow });
  }

  override carry(distance: number, ms: number): Promise<void> {
    const bone = this.figure.getBone(this.layout.cupBone);
    return this.scope.move(bone, { x: bone.x + distance / this.layout.scale }, ms);
  }
}

/** Mixes juice. */
export class Blender extends Cooker {
  constructor(
    scope: Scope,
    parent: Container,
    readonly juiceColor: string,
  ) {
    super(scope, parent, 'blender', dishes.blender);
    this.figure.play('Blender_idle');
  }

  override async jumpIn(): Promise<void> {
    await super.jumpIn();
    this.figure.play('Blender_cup_appear');
  }

  rise(): Promise<void> {
    return this.riseBy('Blender_cup_base_appear');
  }

  protected async cook(): Promise<void> {
    tintSlots(this.figure, dishes.blender.coloredSlots, this.juiceColor);
    const stop = this.heap.whirl(this.layout.whirl);
    await this.work('Blender_cup_mixing', 'blender');
    stop();
    for (const piece of this.heap.takeOut()) piece.destroy({ children: true });
  }

  override async toTray(): Promise<void> {
    await Promise.all([super.toTray(), act(this.scope, this.figure, 'Blender_cup_end', { track: 2 })]);
  }
}

/** Cooks soup. */
export class Pot extends Cooker {
  constructor(scope: Scope, parent: Container) {
    super(scope, parent, 'pot', dishes.pot);
    this.figure.play('01_idle', true);
  }

  override async take(piece: PersPeace, size: number): Promise<void> {
    await super.take(piece, size);
    this.figure.playTrack(1, '02_idle_splash_1');
  }

  async rise(): Promise<void> {
    await this.riseBy('04_base_appear');
    this.figure.playTrack(2, '05_base_idle', true);
  }

  protected async cook(): Promise<void> {
    const stop = this.heap.whirl(this.layout.whirl);
    await this.work('06_base_tap', 'pans_coocking');
    stop();
    await this.scope.wait(dishes.restMs);
  }
}
