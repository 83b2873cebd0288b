import { type Container, NineSliceSprite } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { DraftContent } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { pictureOf } from '#engine/utils/pictureOf';
import { showParts } from '#kit/cast/figures';
import { glide } from '#kit/motion/glide';
import { ARM_ROOM, ARM_SLOTS, EYES_Y, FOOT_SLOTS, GROUND_Y, LANDING_MS, SIDES, type Side, STAND } from './config.ts';
import { cutOf, cutOutFace } from './faceCut.ts';
import type { PlateConfig } from './level.ts';
import { Outline } from './seams.ts';
import { Strip } from './strip.ts';
import type { Variant } from './variant.ts';

interface Plan {
  content: DraftContent<unknown>;
  index: number;
  plate: PlateConfig;
  variant: Pick<Variant, 'board' | 'stand' | 'bodySlots'>;
}

/** Puts a stand under the feet of an item of the lower strip, unless they reach the ground. */
function putOnStand(item: Container, picture: string): void {
  const ground = GROUND_Y - EYES_Y;
  const feet = item.getLocalBounds().maxY;
  if (ground - feet < STAND.least) return;
  const y = feet - STAND.inset;
  const stand = new NineSliceSprite({
    texture: pictureOf(picture),
    leftWidth: 0,
    rightWidth: 0,
    topHeight: STAND.rim,
    bottomHeight: STAND.foot,
    height: ground + STAND.front - y,
  });
  stand.position.set(-stand.width / 2, y);
  item.addChildAt(stand, 0);
}

/**
 * A figure that the child puts together. It consists of an upper strip, a fixed middle part, and a lower strip. The face of the wanted character is
 * always visible in front of them.
 */
export class Identikit {
  state: 'spinning' | 'playable' | 'complete' = 'spinning';
  readonly strips: readonly Strip[];
  /** The whole character. Only its face is visible until the figure is complete. */
  readonly pers: Pers;
  private readonly band: Pers;
  private readonly variant: Plan['variant'];

  constructor(
    private readonly scope: Scope,
    { content, index, plate, variant }: Plan,
  ) {
    this.variant = variant;
    const node = <T extends Container>(name: string, item: number | '' = '') => content.get<T>(`pers${name}${index}${item}`)!;
    this.pers = node<Pers>('CenterEyes');
    this.band = node<Pers>('Center');
    this.strips = SIDES.map((side) => {
      const { perses, rightPosition } = plate[side];
      const nodes = { zone: node(`${side}Swipe`), mask: node(`${side}Mask`), perses: perses.map((_, k) => node<Pers>(side, k)) };
      return new Strip(scope, side, nodes, rightPosition);
    });

    showParts(this.pers, variant.bodySlots, false);
    for (const slice of [this.band, ...this.strips.flatMap(({ perses }) => perses)]) {
      slice.changeFaceVisibility(false);
      showParts(slice, ARM_SLOTS, false);
    }
    // The lowest part of a flat figure's middle would show its feet twice.
    showParts(this.band, FOOT_SLOTS, false);
    this.fitIntoBoard();
    for (const { parent } of this.strips[1]!.perses) putOnStand(parent!, variant.stand);
  }

  get isRight(): boolean {
    return this.strips.every(({ isRight }) => isRight);
  }

  /**
   * Scales the target down to fit on its board, and cuts it. Stretches the decoys so that they are as wide as the target where they meet it.
   */
  private fitIntoBoard(): void {
    const reach = this.variant.board / 2;
    const target = new Outline(this.band);
    const size = this.band.scale.x * Math.min(1, reach / target.reach);
    const perses = this.strips.flatMap(({ perses }) => perses);
    const isTarget = (pers: Pers) => pers.getType() === this.band.getType();
    for (const pers of [this.band, this.pers, ...perses.filter(isTarget)]) pers.scale.set(size);
    const [Top, Bottom] = this.strips.map((strip) => {
      const cut = cutOf(strip.side, this.band.getType().name, target);
      for (const pers of strip.perses) if (!isTarget(pers)) new Outline(pers).fitToSeam(cut.seam, cut.span, reach);
      strip.cut(cut);
      return cut;
    });
    const { mask, edges } = cutOutFace(Top!, Bottom!);
    this.band.parent!.addChild(mask, edges);
    this.band.mask = mask;
  }

  /** Spins both strips. After that, the child can move them. */
  async jumble(spin: { afterMs: number } & Record<Side, number>): Promise<void> {
    await this.scope.wait(spin.afterMs);
    await Promise.all(this.strips.map((strip) => strip.spin(spin[strip.side])));
    for (const { zone } of this.strips) zone.eventMode = 'static';
    this.state = 'playable';
  }

  /** Replaces the strips and the middle part with the whole character. */
  complete(): void {
    this.state = 'complete';
    for (const { parent } of [this.band, ...this.strips.map(({ zone }) => zone)]) parent!.visible = false;
    showParts(this.pers, this.variant.bodySlots, true);
    this.land();
  }

  /** Lets the whole character stand on the ground. If its arms reach far beyond the board, it becomes smaller. */
  private land(): void {
    const { pers } = this;
    const { minX, maxX, maxY } = pers.getLocalBounds();
    const scale = Math.min(pers.scale.x, (this.variant.board + ARM_ROOM) / (maxX - minX));
    const y = GROUND_Y - EYES_Y - (maxY - pers.pivot.y) * scale;
    void glide(this.scope, pers, { y, scale }, LANDING_MS, Easing.outBack);
  }
}
