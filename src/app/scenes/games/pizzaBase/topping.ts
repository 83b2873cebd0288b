/*
 * Plays one topping round on a pizza. `play` lays out the pieces and their marks, starts one
 * waiting `place` for each pair, slides the plate in, and slides it out once all the pieces have
 * landed. The `marks` map ties this together: `layOut` fills it, `place` removes each piece that
 * lands, and `showHint` picks from what is left. The single `hand` is shared by the pieces, so
 * that hints can tell whether one is being carried.
 */
import { Container, type Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { ColorFilter } from '#engine/filters/colorFilter';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { praise } from '#kit/sound/voices';
import { flash } from '#kit/touch/held';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import type { Stage } from '../cookingBase/cookingBase.ts';
import { plateLayouts, SOUNDS } from './config.ts';
import type { Kitchen } from './draft.ts';

const REACH = 50;
const SPOTS_A_ROUND = 5;
const PLATE_MS = 700;

interface Round {
  round: number;
  name: string;
  sauceColor: number;
}

/** One round: a plate brings a few pieces of a topping, and the child carries each piece to the mark with the same rotation. */
export class PizzaTopping implements Stage {
  /** Pieces that are not on the pizza yet, and their marks. */
  private readonly marks = new Map<Container, Sprite>();
  private readonly hand = new Hand();
  /**
   * False until the plate has come to rest, so that no hint points to a piece that is still
   * sliding in.
   */
  private isReady = false;

  constructor(
    private readonly kitchen: Kitchen,
    private readonly round: Round,
  ) {}

  async play(): Promise<void> {
    const { scope, nodes, variant } = this.kitchen;
    const { plateToppingContainer: plate, plateTopping } = nodes;
    const above = -plateTopping.height / 2;
    Object.assign(plate, { visible: true, x: ScreenUtils.toX(0.5 + variant.toppingPlateX), y: above });
    // Started before the slide but awaited after it: the marks and the `Carry` objects already
    // exist while the plate moves in.
    const placed = Promise.all(this.layOut().map(([piece, mark]) => this.place(piece, mark)));
    scope.play(SOUNDS.slide);
    await scope.move(plate, { y: ScreenUtils.centerY }, PLATE_MS, Easing.outBack);
    this.isReady = true;
    await placed;
    scope.play(SOUNDS.slide);
    await scope.move(plate, { y: above }, PLATE_MS, Easing.outQuad);
    plate.visible = false;
    await scope.wait(400);
  }

  showHint(): void {
    if (this.hand.holds) return;
    // Once `marks` is empty, for instance while the plate leaves, the fallback leaves both names
    // undefined and the hint is cleared.
    const [piece, mark] = randomOf([...this.marks]) ?? [];
    if (!this.isReady || !piece || !mark) noHint();
    else hintDrag(piece, mark, 1500);
  }

  /**
   * Puts the pieces on the plate and the marks on the pizza. Each piece gets a random angle from its own range, so that no two marks look the same.
   */
  private layOut(): [Container, Sprite][] {
    const { nodes, variant } = this.kitchen;
    // Rounds count from 0: round 1 takes the spots with indexes 5 to 9.
    const first = this.round.round * SPOTS_A_ROUND;
    const spots = shuffled(variant.toppingSpots.slice(first, first + SPOTS_A_ROUND));
    const layout = randomOf(plateLayouts)!;
    // With five positions a sector is 72 degrees, so piece 2 gets an angle from 144 to 216. A
    // layout must not have more positions than there are spots in the round.
    const sector = 360 / layout.length;
    for (const [i, [x, y]] of layout.entries()) {
      const angle = randomInt(i * sector, (i + 1) * sector);
      const piece = new Container({ label: `topping_3_${i}`, x, y, children: [this.picture('topping', angle)] });
      this.marks.set(nodes.plateTopping.addChildAt(piece, 0), this.showMark(angle, spots[i]!));
    }
    return [...this.marks];
  }

  private picture(kind: 'topping' | 'topping_grey', angle: number): Sprite {
    const { prefix, toppingScale } = this.kitchen.variant;
    // The angle and `toppingScale` belong to the picture, not to the container around it, so a
    // piece can grow and return to scale 1 without losing either.
    return Object.assign(spriteOf(`${prefix}${kind}_${this.round.name}`), { angle, scale: toppingScale });
  }

  private showMark(angle: number, [x, y]: readonly number[]): Sprite {
    const { scope, nodes, variant } = this.kitchen;
    const mark = nodes.toppingsContainer.addChild(this.picture('topping_grey', angle));
    // Scale 0 replaces the one set by `picture`, so that the mark can pop up from nothing.
    Object.assign(mark, { x, y, tint: Utils.lerpColor0x(this.round.sauceColor, 0xffffff, variant.markLight), scale: 0 });
    const pop = scope.tween(mark.scale).to({ x: variant.toppingScale, y: variant.toppingScale }, 500).easing(Easing.outBack);
    pop.once('start', () => scope.play(SOUNDS.cling));
    pop.delay(randomInt(0, 200)).start();
    return mark;
  }

  private async place(piece: Container, mark: Sprite): Promise<void> {
    const { scope, nodes } = this.kitchen;
    await this.untilOnMark(piece, mark);
    // Removed before the glide, so that a hint can no longer choose a piece that has landed.
    this.marks.delete(piece);
    piece.eventMode = 'none';
    scope.play(SOUNDS.correct);
    void praise.say(scope);
    // Must come before the glide, because the mark's x and y are coordinates within
    // `toppingsContainer`.
    Utils.changeParent(piece, nodes.toppingsContainer);
    await glide(scope, piece, { x: mark.x, y: mark.y, scale: 1 }, 150);
    mark.visible = false;
  }

  private untilOnMark(piece: Container, mark: Sprite): Promise<void> {
    const { scope, nodes } = this.kitchen;
    return new Carry(scope, piece, {
      hand: this.hand,
      layer: nodes.plateToppingSelected,
      grow: 1.15,
      growMs: 100,
      // A piece tests only its own mark, so dropping it on another piece's mark does not count.
      snaps: (at) => isNear(at, mark, REACH),
      onTake: (held) => {
        scope.play(SOUNDS.whoosh);
        this.lightUp(held, mark);
      },
      onDrop: () => scope.play(SOUNDS.slide),
    }).landed();
  }

  private lightUp(held: Scope, mark: Sprite): void {
    const { nodes, variant } = this.kitchen;
    const filter = new ColorFilter(variant.flash.color);
    // A copy in full colour lies over the grey mark at the same angle. The flash and its filter
    // are bound to the `held` scope, not to that of the whole scene.
    const light = nodes.toppingsContainer.addChild(this.picture('topping', mark.angle));
    Object.assign(light, { label: 'flash', position: mark.position, filters: [filter] });
    flash(held, light, { alpha: 0.6, ms: variant.flash.ms });
    held.own(() => filter.destroy());
  }
}
