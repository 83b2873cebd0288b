import { Container, Ellipse, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';
import { vec2 } from '#engine/utils/vec2';
import { digitStyle, digits, PURPLE } from '#kit/counting/digits';
import { Mover } from '#kit/motion/glide';
import { upright } from '#kit/motion/leap';
import { spriteOf } from '#kit/nodes';
import { fist, hop, persesDragScale, plate, returnMs } from './config.ts';

/**
 * A passenger with its number on a plate. This container is the passenger's place on the lawn. It hops together with the character, but waits on the
 * lawn while the child carries the character.
 */
export class JumpingPers extends Container {
  readonly pers: Pers;
  /** Whether the character has reached the lawn. Before that, it is in the line that comes out of the tunnel. */
  isOnLawn = false;
  private readonly frame = new Spine(Game.cache.getSpine('jump_anim')!, false);
  private readonly plate = new Container({ x: plate.x, y: plate.y, scale: plate.scale, eventMode: 'none' });
  /** The stick of the plate. It is behind the character, whose fist holds it. */
  private readonly stick = spriteOf('stick', { anchor: { x: 0.5, y: 0 }, eventMode: 'none' });
  /** Area of the character's body. The child can take the character by its body or by its plate. */
  private readonly body: Ellipse;
  private hopping?: Tween;

  constructor(
    private readonly scope: Scope,
    kind: PersType,
    readonly serial: number,
    scale: number,
    dragContainer: Container,
  ) {
    super({ scale });
    this.addChild(new Sprite({ texture: Game.cache.getTexture('shadow'), anchor: 0.5, eventMode: 'none' }), this.frame);
    const input = { click: true, drag: { container: dragContainer, scale: persesDragScale } };
    const pers = new Pers(kind, serial - 1, upright(this.frame.getSlot('pers_body')), { autoUpdate: false, lookAtCursor: true, input });
    this.pers = pers;
    pers.label = `pers_${serial}`;
    const { minY, maxX } = pers.getLocalBounds();
    this.body = new Ellipse(0, minY / 2, maxX, -minY / 2 + 30);
    pers.enableDrag();
    const returning = new Mover(scope, pers.position);
    pers.on('drag.down', () => returning.stop());
    pers.on('drag.up', () => void returning.to({ x: 0, y: 0 }, returnMs));

    const number = digits(serial, digitStyle(plate.numberSize, PURPLE));
    number.scale.set(plate.numberScale);
    this.plate.addChild(new Sprite({ texture: Game.cache.getTexture('plate'), anchor: 0.5 }), number);
    const figure = pers.getAnimation();
    upright(figure.getSlot(figure.hasSlot('GOLOVA_child') ? 'GOLOVA_child' : 'GOLOVA_2')).addChild(this.plate);
    const middle = pers.getCenter();
    const isOnPlate = (x: number, y: number) => Math.hypot(x - middle.x - plate.x, y - middle.y - plate.y) < plate.radius;
    pers.addChildAt(this.stick, 0);
    const arm = figure.getSlot(fist.slot);
    let before = Number.NaN;
    this.stick.onRender = () => {
      const { b } = arm.localTransform;
      if (b !== before) this.holdPlate(arm);
      before = b;
    };
    pers.hitArea = { contains: (x, y) => this.body.contains(x, y) || isOnPlate(x, y) };
  }

  get isHopping(): boolean {
    return !!this.hopping;
  }

  /** Hops along these points, up to `aside` pixels to the right of the straight line. This replaces the current movement. */
  jump([to, ...rest]: readonly Point[], onComplete?: () => void, aside = 0): void {
    this.stopJump();
    this.sort();
    if (!to) return void onComplete?.();
    const { scope, frame } = this;
    const from = this.position.clone();
    const lifted = frame.y;
    const way = vec2.subtract(to, from);
    const bend = vec2.multiply({ x: -way.y, y: way.x }, aside / (vec2.magnitude(way) || 1));
    frame.play('PERS_JUMP');
    scope.play('pers_jump', false, { volume: hop.volume });
    const hopping = scope.tween({ share: 0 }).to({ share: 1 }, hop.ms).delay(hop.delay);
    hopping.onUpdate(({ share }) => {
      const off = Math.sin(Math.PI * share);
      this.position.set(from.x + way.x * share + bend.x * off, from.y + way.y * share + bend.y * off);
      frame.y = (1 - share) * (lifted - (2 * share * hop.height) / this.scale.y);
      this.sort();
    });
    hopping.once('complete', () => {
      this.hopping = undefined;
      this.jump(rest, onComplete);
    });
    this.hopping = hopping.start();
  }

  stopJump(): void {
    this.hopping?.stop();
    this.hopping = undefined;
  }

  /** Fades out the plate, because the character has taken its seat. */
  plateVanish(): void {
    this.stopJump();
    this.visible = false;
    this.pers.hitArea = this.body;
    for (const part of [this.plate, this.stick]) void this.scope.move(part, { alpha: 0 }, plate.vanishMs);
  }

  /** Puts the stick between the plate and the fist. Called only when the arm has turned, because it takes time. */
  private holdPlate(arm: Container): void {
    const { pers, stick } = this;
    const [top, hand] = [pers.toLocal({ x: 0, y: 0 }, this.plate), pers.toLocal(fist, arm)];
    stick.position.copyFrom(top);
    stick.rotation = Math.atan2(top.x - hand.x, hand.y - top.y);
    stick.height = vec2.distance(top, hand) + fist.below;
  }

  /** Draws those further down in front. In a row, characters further right are in front, because their plates stick out to the left. */
  private sort(): void {
    // Characters in the tunnel are already in the right order. Setting their `zIndex` would make the renderer rebuild the whole park.
    if (this.isOnLawn) this.zIndex = this.x + 4 * this.y;
  }
}
