import { Circle, type Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { shuffled, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { fitted } from '#kit/cast/figures';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { Loop } from '#kit/sound/loop';
import { boxes } from './config.ts';
import { pictureOf } from './food.ts';

const PRESSED = 0.85;

/**
 * A vending machine with a button for each food. A lift brings the food on two shelves. The halves of the lower one slide apart, so that the food
 * falls into the compartment.
 */
export class Machine {
  readonly inside: Container;
  private readonly hum: Loop;
  private readonly pictures: readonly Pers[];
  private readonly shelves: { upper: Container[]; lower: Container[] };
  private pairs: { upper: Pers[]; lower: Pers[] } = { upper: [], lower: [] };
  /** Called with the chosen food. It is set only while the buttons can be pressed. */
  private chosen?: (kind: PersType) => void;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly kinds: readonly PersType[],
  ) {
    const shelf = (level: number) => [1, 2].map((side) => upright(figure.getSlot(`SHELF_${level}_${side}`)));
    this.inside = upright(figure.getSlot('CONTAINER_INSIDE'));
    this.shelves = { upper: shelf(1), lower: shelf(2) };
    this.hum = new Loop(scope, 'Apparat_1');
    this.pictures = shuffled(kinds).map((kind, i) => {
      const area = figure.getSlot(i ? `BUTTON_BLUE_${i + 1}_2` : 'BUTTON_BLUE');
      area.eventMode = 'static';
      area.hitArea = new Circle(0, 0, 68);
      area.on('pointerdown', () => this.press(i));
      return pictureOf(kind, boxes.button, upright(figure.getSlot(`PERS_${i + 1}`)));
    });
  }

  get takesPresses(): boolean {
    return !!this.chosen;
  }

  buttonOf(kind: PersType): Point {
    return Utils.getWorldPosition(this.pictures.find((picture) => picture.getType() === kind)!.parent!);
  }

  switchOn(): void {
    this.hum.start(0);
    this.figure.playTrack(1, 'Apparat_1', true);
  }

  /** Waits until the child presses a button. The lift then shows two other foods before it brings the chosen one. Returns the chosen food. */
  async fetch(): Promise<PersType> {
    const kind = await new Promise<PersType>((chosen) => (this.chosen = chosen));
    const decoys = someOf(
      this.kinds.filter((other) => other !== kind),
      2,
    );
    for (const next of [...decoys, kind]) await this.raise(next);
    return kind;
  }

  /** Slides the halves of the lower shelf apart, and returns the two pieces of food that stood on it. */
  async open(): Promise<Pers[]> {
    this.scope.play('Apparat_door');
    this.hum.stop(200);
    await act(this.scope, this.figure, 'Apparat_3');
    return this.pairs.lower;
  }

  private press(button: number): void {
    const { chosen } = this;
    if (!chosen) return;
    this.chosen = undefined;
    for (const i of this.pictures.keys()) {
      const bone = this.figure.getBone(`BUTTON_BLUE_${i + 1}`);
      bone.scaleX = bone.scaleY = i === button ? PRESSED : 1;
    }
    const picture = this.pictures[button]!;
    picture.sayName();
    this.scope.play('Click');
    chosen(picture.getType());
  }

  private async raise(kind: PersType): Promise<void> {
    const { shelves, pairs } = this;
    for (const gone of pairs.upper) gone.destroy();
    this.pairs = {
      upper: pairs.lower.map((pers, side) => shelves.upper[side]!.addChild(pers)),
      lower: shelves.lower.map((place) => fitted(kind, boxes.piece, { parent: place })),
    };
    this.scope.restart('Apparat_work');
    const step = act(this.scope, this.figure, 'Apparat_2');
    this.figure.update();
    await step;
  }
}
