import { Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';
import { Utils } from '#engine/utils/utils';
import { fly } from '#kit/motion/fly';
import { popIn } from '#kit/motion/glide';
import { config } from './config.ts';
import { Dirt } from './dirt.ts';
import type { DirtSettings, WashNodes } from './variant.ts';
import type { Wagon } from './wagon.ts';

const POP_MS = 150;
/** Fraction of the way back to the basket at which the character moves behind the basket's front. */
const IN_BASKET_FROM = 0.75;

/** A dirty character. It waits in the basket, is carried under the water, and belongs in the wagon of its colour. */
export class Bather extends Pers {
  /** Width of the area in which the water hits the character. */
  readonly widthPers: number;
  /** Scale of the character while it waits in the basket. */
  readonly scaleStart: number;
  private startPos!: Point;
  private readonly dirt: Dirt;
  /** Foam on the head, while the character is washed. */
  private readonly suds: Sprite;
  private cleaning?: Tween;

  constructor(
    kind: PersType,
    readonly wagon: Wagon,
    private readonly nodes: WashNodes,
    private readonly settings: DirtSettings,
  ) {
    const input = { drag: { container: nodes.inputContainer, scale: config.dragScale } };
    super(kind, 0, nodes.spawnPoints, { autoUpdate: false, lookAtCursor: true, input }, { isStatic: true, friction: config.friction });
    this.disablePhysics();
    Utils.resize(this, config.persSize, config.persSize);
    this.scaleStart = this.scale.x;
    this.widthPers = this.width * this.scaleStart;
    this.dirt = new Dirt(this, settings);
    const { x, y, width, height } = this.getLocalBounds();
    const suds = new Sprite({
      texture: Game.cache.getTexture('suds'),
      anchor: 0.5,
      x: x + width / 2,
      y: y + height * 0.08,
      visible: false,
    });
    suds.scale.set((width * 0.62) / suds.texture.width);
    this.suds = this.addChild(suds);
    this.visible = false;
  }

  get isClean(): boolean {
    return this.dirt.amount === 0;
  }

  /** Makes the character pop up in the basket, with its feet at this place. */
  offer({ x, y }: Point): void {
    const { scaleStart } = this;
    this.startPos = { x, y: y + this.getCenter().y * scaleStart };
    this.position.copyFrom(this.startPos);
    this.visible = true;
    void popIn(this.scope, this, POP_MS, Easing.linear, scaleStart).then(() => this.emit('offered'));
  }

  cleanStart(onClean: () => void): void {
    const { dirt, suds } = this;
    suds.visible = true;
    this.cleaning ??= this.scope
      .tween(dirt)
      .to({ amount: 0 }, dirt.amount * config.cleaningTime)
      .delay(this.settings.soakMs)
      .once('complete', () => {
        dirt.amount = 0;
        suds.visible = false;
        onClean();
      })
      .start();
  }

  /** Stops the washing. Dirt that is still on the character stays there. */
  cleanStop(): void {
    this.cleaning?.stop();
    this.cleaning = undefined;
    this.suds.visible = false;
  }

  /** Lets the character hop back to its place in the basket. The child cannot pick it up on the way. */
  async goHome(): Promise<void> {
    const { startPos, nodes } = this;
    this.disableDrag();
    nodes.inputContainer.addChild(this);
    await fly(this.scope, this, startPos, {
      height: 300,
      over: 1,
      ms: Math.max(Utils.vec2.distance(this, startPos), 250),
      onUpdate: (share) => share > IN_BASKET_FROM && this.parent !== nodes.spawnPoints && nodes.spawnPoints.addChild(this),
    });
    this.enableDrag();
  }
}
