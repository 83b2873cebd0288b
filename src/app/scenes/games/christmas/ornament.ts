import { Container, type Sprite } from 'pixi.js';
import { Happy, type PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { paintShadow } from '#kit/cast/shadow';
import { spriteOf } from '#kit/nodes';
import { stopNear } from '#kit/touch/arrival';
import { carrying, shadowColors, sizes } from './config.ts';
import { SCALE, SLOT } from './scales.ts';

export interface OrnamentData {
  kind: PersType;
  /** 0 is small, 1 medium and 2 big. */
  size: number;
  box: Container;
  /** Position of the character in the box. */
  home: Point;
  /** Slot of the tree in which the character belongs. */
  slot: Container;
  /** Picture of the character's bauble when it is full. It has the colour of the gift box. */
  bauble: string;
  /** Layer for carried characters. */
  stage: Container;
}

/** A character that the child drags from its gift box to its silhouette on the tree. Near the silhouette, the drag ends, and "there" is emitted. */
export class Ornament extends Pers {
  private readonly bauble: Container;
  private readonly shadow: Sprite;

  constructor(private readonly data: OrnamentData) {
    const { kind, size, box, home, stage } = data;
    super(kind, size, box, { autoUpdate: false, lookAtCursor: true, input: { drag: { container: stage, scale: SCALE.box } } });
    const { w, h } = sizes[size]!;
    Utils.resize(this, w / SCALE.box, h / SCALE.box);
    this.position.copyFrom(home);
    this.bauble = this.hangBauble();
    this.shadow = this.castShadow();
    this.shadow.tint = shadowColors.empty;
    this.on('drag.down', () => {
      this.saySizeName(size);
      this.shadow.tint = shadowColors.lit;
    });
    this.on('drag.up', () => void this.slideHome());
    stopNear(this, carrying.reach, () => this.goal);
  }

  /** Point on the screen where the character's feet belong when it hangs on the tree. */
  get goal(): Point {
    const { x, y } = Utils.getWorldPosition(this.data.slot);
    return { x, y: y - this.shadow.y * SCALE.tree };
  }

  /** Hangs the empty bauble on the tree. Like everything in a slot, it is flipped, because y points up there. */
  private hangBauble(): Container {
    const size = 1 / SCALE.tree;
    return this.data.slot.addChild(new Container({ y: SLOT * size, scale: { x: size, y: -size }, children: [spriteOf('Bauble')] }));
  }

  /**
   * Creates the character's silhouette on the tree. When it is pressed, the character's size and name are spoken.
   */
  private castShadow(): Sprite {
    const { kind, size, slot } = this.data;
    const sprite = slot.addChild(paintShadow({ kind, box: sizes[size]! }));
    sprite.scale.set(1 / SCALE.tree, -1 / SCALE.tree);
    // The middle of the character is in the middle of the bauble.
    sprite.y = SLOT / SCALE.tree - sprite.height / 2;
    sprite.eventMode = 'static';
    return sprite.on('pointerdown', () => this.saySizeName(size));
  }

  private async slideHome(): Promise<void> {
    this.shadow.tint = shadowColors.empty;
    this.disableDrag();
    await this.scope.move(this, { ...this.data.home }, carrying.homeMs);
    this.enableDrag();
  }

  /** Moves the character exactly onto its silhouette, where it stays. */
  async hang(): Promise<void> {
    // The end of the drag has reset the character to its scale inside the box. Outside the box, it also needs the box's own scale to keep its size.
    this.scale.set(this.scale.x * SCALE.box);
    Utils.changeParent(this, this.data.slot);
    await this.scope.move(this, { x: 0, y: this.shadow.y }, carrying.toTreeMs);
    this.shadow.visible = false;
    this.lightBauble();
    this.scope.restart('correct', 0.7);
    this.playAnimation(Happy);
  }

  /** Fills the bauble behind the character with light. */
  private lightBauble(): void {
    const light = this.bauble.addChild(spriteOf(this.data.bauble, { scale: 0.6 }));
    void this.scope.move(light.scale, { x: 1, y: 1 }, carrying.toTreeMs);
  }

  /** Stops the current animation and its sound. */
  holdStill(): void {
    this.animation.stop(0, true);
  }

  dance(steps: readonly string[]): void {
    this.animation.resume();
    for (const step of steps) this.animation.addTrack(1, step);
  }
  stopDancing(): void {
    this.animation.stop(1);
  }
}
