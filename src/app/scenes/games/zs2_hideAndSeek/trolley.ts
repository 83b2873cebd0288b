import type { Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { RichText } from '#engine/ui/richText';
import type { Point } from '#engine/utils/busEvents';
import { unloadPictures } from '#engine/utils/unloadPictures';
import { Utils } from '#engine/utils/utils';
import { paintShadows } from '#kit/cast/shadow';
import { POP_UP, showCount } from '#kit/counting/countNumber';
import { countStyle } from '#kit/counting/digits';
import { COUNT_FONT } from '#kit/files';
import { actIn } from '#kit/motion/act';
import { progress } from '#kit/motion/glide';
import { leapInto, upright } from '#kit/motion/leap';
import { Loop } from '#kit/sound/loop';
import { PERS_MOVE_TO_TARGET_DELAY, placeholder, seat } from './config.ts';

/** The characters that a trolley asks for. */
export interface Order {
  kind: PersType;
  count: number;
}

/** A trolley for characters. Its sign shows which kind it wants, its silhouettes show how many, and its plate shows how many are already in it. */
export class Trolley {
  private seats: { place: Container; shadow: Sprite }[] = [];
  private filled = 0;
  /** Scale of a character in its seat, and position of its eyes relative to the seat's centre. */
  private seated?: { scale: number; at: Point };
  private readonly sign: Container;
  private readonly plate: Container;
  private readonly wheels: Loop;
  private light?: Scope;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    /** Parent of the large number that appears for a moment above each character that gets in. */
    private readonly overlay: Container,
  ) {
    this.sign = upright(figure.getSlot('targetFood'));
    this.plate = upright(figure.getSlot('numTable'));
    this.wheels = new Loop(scope, 'food-cart-moving');
    figure.eventMode = 'none';
    figure.visible = false;
  }

  /** Position of the next free seat, in screen coordinates. */
  get goal(): Point {
    return Utils.getWorldPosition(this.seats[this.filled]!.place);
  }

  /** Removes the characters of the previous order, and shows the next order. */
  prepare({ kind, count }: Order): void {
    for (const holder of [this.sign, this.plate, ...this.seats.map(({ place }) => place)]) {
      unloadPictures(holder);
      Utils.cleanup(holder);
    }
    // The plate is hidden until it has a number.
    this.figure.getSlot('plate').renderable = false;
    const model = new Pers(kind, -1, this.sign, { autoUpdate: false });
    const scale = Math.min(seat.scale, (seat.width(count) * 1.04) / model.width, seat.height / model.height);
    const box = { w: model.width * scale, h: model.height * scale };
    const eyes = model.getEyesPosition();
    this.seated = { scale, at: { x: eyes.x * scale, y: seat.feet + eyes.y * scale } };
    const { y: top, height } = model.getLocalBounds();
    Utils.resize(model, 115, 105);
    model.y = -(top + height / 2) * model.scale.y;
    this.filled = 0;
    this.seats = paintShadows({ kind, box }, count).map((shadow, i) => {
      const place = upright(this.figure.getSlot(`${count}_persIndex_${i}`));
      Object.assign(shadow, { tint: placeholder.color, alpha: placeholder.alpha, y: seat.feet });
      return { place, shadow: place.addChild(shadow) };
    });
  }

  async roll(animation: 'Telezhka_IN' | 'Telezhka_OUT'): Promise<void> {
    this.wheels.start(0);
    await actIn(this.scope, this.figure, animation);
    this.wheels.stop(100);
  }

  /** Makes the next silhouette glow. */
  lightUp(): void {
    const { shadow } = this.seats[this.filled]!;
    const { color, colorOnSelect, lightMs } = placeholder;
    this.dim();
    this.light = this.scope.inner();
    void progress(this.light, lightMs, (share) => (shadow.tint = Utils.lerpColor0x(color, colorOnSelect, share)));
  }

  dim(): void {
    this.light?.end();
    for (const { shadow } of this.seats) shadow.tint = placeholder.color;
  }

  /** Moves a character into the next free seat, and shows how many characters sit there now. Resolves to this number. */
  async take(pers: Pers): Promise<number> {
    const { place, shadow } = this.seats[this.filled]!;
    shadow.visible = false;
    this.dim();
    await leapInto(this.scope, pers, place, { ...this.seated, ms: PERS_MOVE_TO_TARGET_DELAY, easing: Easing.easeInOutBack });
    const count = ++this.filled;
    this.figure.getSlot('plate').renderable = true;
    this.figure.playTrack(1, 'Tablichka');
    Utils.cleanup(this.plate);
    this.plate.addChild(new RichText({ text: `${count}`, style: countStyle(count, 100, COUNT_FONT.key) })).anchor.set(0.5);
    const { x, y } = this.overlay.toLocal(Utils.getWorldPosition(pers));
    void showCount(this.scope, this.overlay, count, { ...POP_UP, at: { x, y: y - 100 }, size: 250, font: COUNT_FONT.key });
    return count;
  }
}
