import { type Container, NineSliceSprite } from 'pixi.js';
import { Surprise } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { DraftContent } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { pictureOf } from '#engine/utils/pictureOf';
import { emblem, showParts } from '#kit/cast/figures';
import { glide } from '#kit/motion/glide';
import {
  ARM_ROOM,
  ARM_SLOTS,
  EYES_Y,
  FOOT_SLOTS,
  GROUND_Y,
  LANDING_MS,
  PUZZLED_AT_S,
  SIDES,
  type Side,
  STAND,
  STRIPS,
  WISH,
} from './config.ts';
import { cutOutFace } from './faceCut.ts';
import type { PlateConfig } from './level.ts';
import { Outline } from './seams.ts';
import { Strip } from './strip.ts';

interface Plan {
  content: DraftContent<unknown>;
  index: number;
  plate: PlateConfig;
  /** Width of the board behind the figure. */
  board: number;
  bodySlots: readonly string[];
}

/**
 * Puts a stand under the feet of an item of the lower strip, unless they reach the ground. The stand does not count towards the item's size, so that
 * the helper hand takes the figure.
 */
function putOnStand(item: Container): void {
  const ground = GROUND_Y - EYES_Y;
  const feet = item.getLocalBounds().maxY;
  if (ground - feet < STAND.least) return;
  const y = feet - STAND.inset;
  const stand = new NineSliceSprite({
    texture: pictureOf('StripStand'),
    leftWidth: 0,
    rightWidth: 0,
    topHeight: STAND.rim,
    bottomHeight: STAND.foot,
    height: ground + STAND.front - y,
  });
  stand.position.set(-stand.width / 2, y);
  stand.measurable = false;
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
  /** A small picture of the whole character, which shows the child what the figure should look like. */
  private readonly wish: Container;
  /** Pictures that show that the figure is complete. */
  private readonly signs: readonly Container[];
  private readonly board: number;
  private readonly bodySlots: readonly string[];

  constructor(
    private readonly scope: Scope,
    { content, index, plate, board, bodySlots }: Plan,
  ) {
    this.board = board;
    const node = <T extends Container>(name: string, item: number | '' = '') => content.get<T>(`pers${name}${index}${item}`)!;
    this.bodySlots = bodySlots;
    this.pers = node<Pers>('CenterEyes');
    this.band = node<Pers>('Center');
    this.wish = node('Wish');
    this.wish.addChild(emblem(plate.rightPers, WISH.size));
    this.signs = [node('Glow'), node('Shadow'), node('Done')];
    this.strips = SIDES.map((side) => {
      const { perses, rightPosition } = plate[side];
      return new Strip(scope, side, { zone: node(`${side}Swipe`), perses: perses.map((_, k) => node<Pers>(side, k)) }, rightPosition);
    });

    showParts(this.pers, bodySlots, false);
    for (const slice of [this.band, ...this.strips.flatMap(({ perses }) => perses)]) {
      slice.changeFaceVisibility(false);
      showParts(slice, ARM_SLOTS, false);
    }
    // The lowest part of a flat figure's middle would show its feet twice.
    showParts(this.band, FOOT_SLOTS, false);
    this.fitIntoBoard();
    for (const { parent } of this.strips[1]!.perses) putOnStand(parent!);
  }

  /** The character with the signs of its success, from back to front. */
  get triumph(): readonly Container[] {
    return [...this.signs, this.pers];
  }

  get isRight(): boolean {
    return this.strips.every(({ isRight }) => isRight);
  }

  /** Scales the target down to fit on its board. Stretches the decoys so that they are as wide as the target where they meet it. */
  private fitIntoBoard(): void {
    const reach = this.board / 2;
    const target = new Outline(this.band);
    const size = this.band.scale.x * Math.min(1, reach / target.reach);
    const perses = this.strips.flatMap(({ perses }) => perses);
    const isTarget = (pers: Pers) => pers.getType() === this.band.getType();
    for (const pers of [this.band, this.pers, ...perses.filter(isTarget)]) pers.scale.set(size);
    for (const { side, perses } of this.strips) {
      const { seam } = STRIPS[side];
      for (const pers of perses) if (!isTarget(pers)) new Outline(pers).fitToSeam(seam, target.at(seam), reach);
    }
    this.cutOut(target);
  }

  /** Cuts the middle part out, and draws its edges. */
  private cutOut(figure: Outline): void {
    const [top, bottom] = SIDES.map((side) => figure.at(STRIPS[side].seam) ?? { left: 0, right: 0 });
    const { mask, edges } = cutOutFace(this.band.getType().name, top!, bottom!);
    this.band.parent!.addChild(mask, edges);
    this.band.mask = mask;
  }

  /** Spins both strips. After that, the child can move them. */
  async jumble(spin: { afterMs: number } & Record<Side, number>): Promise<void> {
    await this.scope.wait(spin.afterMs);
    this.beginToWonder();
    await Promise.all(this.strips.map((strip) => strip.spin(spin[strip.side])));
    for (const { zone } of this.strips) zone.eventMode = 'static';
    this.state = 'playable';
  }

  /** Freezes the face in a surprised look, so that the figure does not laugh before it is complete. */
  private beginToWonder(): void {
    const face = this.pers.getAnimation();
    face.play(Surprise).trackTime = PUZZLED_AT_S;
    face.update();
    face.pause();
  }

  /** Replaces the strips and the middle part with the whole character. */
  complete(): void {
    this.state = 'complete';
    const slices = [this.band, ...this.strips.map(({ zone }) => zone)].map(({ parent }) => parent!);
    for (const node of [...slices, this.wish]) node.visible = false;
    for (const sign of this.signs) sign.visible = true;
    this.pers.getAnimation().stop();
    showParts(this.pers, this.bodySlots, true);
    this.land();
  }

  /** Lets the whole character stand on the ground. If its arms reach far beyond the board, it becomes smaller. */
  private land(): void {
    const { pers } = this;
    const { minX, maxX, maxY } = pers.getLocalBounds();
    const scale = Math.min(pers.scale.x, (this.board + ARM_ROOM) / (maxX - minX));
    const y = GROUND_Y - EYES_Y - (maxY - pers.pivot.y) * scale;
    void glide(this.scope, pers, { y, scale }, LANDING_MS, Easing.outBack);
  }
}
