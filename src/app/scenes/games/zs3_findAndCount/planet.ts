import { Container, Ellipse, Graphics, GraphicsContext } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { destroyChildren } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { setShown } from '#engine/utils/showing';
import { CountedGroup } from '#kit/counting/countedGroup';
import { upright } from '#kit/motion/leap';
import { spriteOf } from '#kit/nodes';
import { folkScale, groupLook, PLANET_REACH, type PlanetKind, planetScale, WOBBLE } from './config.ts';

/** Distances from a planet's centre to its sides and to its lowest point. The distance to its top depends on its kind. */
const REACH = { aside: 314, below: 290 };

/** Position and scale of the glow around the globe. */
const AIR = { y: 14, scale: 4 };

/** Shadow under a character's feet. */
const shadow = new GraphicsContext()
  .ellipse(0, -2, 32, 8)
  .fill({ color: 0x4b3a7a, alpha: 0.16 })
  .ellipse(0, -2, 24, 5)
  .fill({ color: 0x4b3a7a, alpha: 0.16 });

/** A planet with a group of characters. While it is off the screen, it is neither animated nor drawn. */
export class Planet extends Container {
  /** Number of characters that live here, or lived here before they flew away. */
  count = 0;
  isEmpty = false;
  private readonly figure: Spine;
  private readonly ground: Container;
  /** Contains one shadow for each character. A shadow is hidden while its character is away. */
  private readonly shadows: Container;
  private readonly wobble = { angle: 0, speed: (2 * Math.random() - 1) * WOBBLE.speed };
  private folk!: PersType;
  private made?: CountedGroup;
  private isActing = false;

  constructor(
    private readonly scope: Scope,
    private readonly kind: PlanetKind,
    color: number,
  ) {
    super({
      isRenderGroup: true,
      interactiveChildren: false,
      cursor: 'pointer',
      hitArea: new Ellipse(0, -55, PLANET_REACH, 245),
    });
    this.scale.set(planetScale(ScreenUtils.toX()));
    this.figure = this.addChild(new Spine(Game.cache.getSpine(kind.key)!));
    this.figure.addChildAt(spriteOf('air', AIR), 0);
    this.ground = upright(this.figure.getSlot('FOOD_CONTAINER'));
    this.shadows = this.ground.addChild(new Container());
    for (const slot of kind.colorSlots) this.figure.getSlot(slot).tint = color;
    kind.idle.forEach((animation, track) => this.figure.playTrack(track, animation, true));
  }

  /** The characters of this planet. They are created when they are first needed. */
  get group(): CountedGroup {
    if (this.made) return this.made;
    const group = (this.made = this.ground.addChild(new CountedGroup(this.folk, this.count, groupLook)));
    group.scale.set(folkScale(this.count));
    this.shadows.scale.copyFrom(group.scale);
    this.shadows.addChild(...group.places.map(({ x, y }) => new Graphics({ context: shadow, x, y })));
    return group;
  }

  /** Point on the screen at which the helper hand taps the planet without covering a character. */
  get foot(): Point {
    const { places, scale } = this.group;
    return this.toGlobal({ x: 0, y: places.at(-1)!.y * scale.y + 16 });
  }

  settle(folk: PersType, count: number): void {
    this.made?.destroy();
    this.forget();
    this.folk = folk;
    this.count = count;
    this.isEmpty = false;
  }

  /** Removes the group from the planet for good and returns it. */
  vacate(): CountedGroup {
    const { group } = this;
    group.setLively(false);
    this.forget();
    this.isEmpty = true;
    return group;
  }

  hide(): void {
    setShown(this, false);
    this.made?.setLively(false);
  }

  update(dt: number): void {
    const { centerX, centerY } = ScreenUtils;
    const dx = Math.abs(this.x - centerX);
    if (dx > centerX + REACH.aside || this.y < -REACH.below || this.y > 2 * centerY + this.kind.above) {
      this.hide();
      return;
    }
    setShown(this, true);
    if (!this.isEmpty) {
      this.group.setLively(Math.hypot(dx, this.y - centerY) < centerX);
      this.group.perses.forEach((pers, i) => {
        this.shadows.children[i]!.visible = pers.parent === this.group;
      });
    }
    if (!this.kind.wobbles) return;
    const angle = (this.wobble.angle += this.wobble.speed * dt);
    // Moves the whole planet, not the skeleton inside it. Otherwise, the renderer would have to update every part of the skeleton in each frame.
    this.pivot.set(WOBBLE.radius * Math.sin(angle), WOBBLE.radius * Math.cos(angle));
  }

  /** Makes a creature that lives inside the planet look out, blink and hide again. */
  async playActionAnimaton(): Promise<void> {
    const { scope, figure, kind } = this;
    const action = randomOf(kind.actions);
    if (!action || this.isActing) return;
    this.isActing = true;
    const track = kind.idle.length;
    figure.playTrack(track, action);
    figure.playTrack(track + 1, 'Pers_In');
    await scope.next(figure, 'bug_out');
    figure.playTrack(track + 1, 'Pers_Blink');
    await scope.next(figure, 'bug_hide');
    figure.playTrack(track, action).reverse = true;
    this.isActing = false;
  }

  private forget(): void {
    this.made = undefined;
    destroyChildren(this.shadows);
  }
}
