import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';
import { Utils } from '#engine/utils/utils';
import { config } from './config';
import { Dirt } from './dirt';
import type { DirtSettings, WashNodes } from './edition';
import type { Wagon } from './wagon';

const POP_MS = 150;
/** On its way back it is behind the basket's front from this share of the time on. */
const IN_BASKET_FROM = 0.75;

/** A dirty character who waits in the basket, is carried under the water, and belongs into the wagon of its colour. */
export class Bather extends Pers {
  /** How wide the water takes it to be. */
  readonly widthPers: number;
  /** Its size in the basket. */
  readonly scaleStart: number;
  private startPos!: Point;
  private readonly dirt: Dirt;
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
    this.visible = false;
  }

  get isClean(): boolean {
    return this.dirt.amount === 0;
  }

  /** Pops up in a place of the basket. */
  offer(place: Point): void {
    const { scaleStart } = this;
    this.startPos = place;
    this.position.copyFrom(place);
    this.visible = true;
    this.scale.set(0);
    void this.scope.move(this.scale, { x: scaleStart, y: scaleStart }, POP_MS).then(() => this.emit('offered'));
  }

  cleanStart(onClean: () => void): void {
    const { dirt } = this;
    this.cleaning ??= this.scope
      .tween(dirt)
      .to({ amount: 0 }, dirt.amount * config.cleaningTime)
      .delay(this.settings.soakMs)
      .once('complete', () => {
        dirt.amount = 0;
        onClean();
      })
      .start();
  }

  /** The dirt stays as far as it has faded. */
  cleanStop(): void {
    this.cleaning?.stop();
    this.cleaning = undefined;
  }

  /** Hops back to its place, and cannot be taken on the way. */
  goHome(): void {
    const { startPos, nodes } = this;
    const from = this.position.clone();
    const above = { x: startPos.x, y: startPos.y - 300 };
    this.disableDrag();
    nodes.inputContainer.addChild(this);
    const way = this.scope.tween({ share: 0 }).to({ share: 1 }, Math.max(Utils.vec2.distance(from, startPos), 250));
    way.onUpdate(({ share }) => {
      this.position.copyFrom(Utils.bezier(from, above, startPos, share));
      if (share > IN_BASKET_FROM && this.parent !== nodes.spawnPoints) nodes.spawnPoints.addChild(this);
    });
    way.once('complete', () => this.enableDrag()).start();
  }
}
