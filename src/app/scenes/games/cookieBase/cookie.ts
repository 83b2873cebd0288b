import { Container, type Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { spriteOf } from '#kit/nodes';
import { isNear } from '#kit/touch/near';
import type { CookieKind } from './kinds.ts';
import type { Variant } from './variant.ts';

export enum CookieStatus {
  /** The cookie is only an outline on the dough. */
  Dot,
  /** The cookie has been cut out. It keeps this status until it is glazed. */
  Fill,
  Glaze,
  Eat,
}

type Look = 'dot' | 'fill' | 'raw' | 'fry' | 'hole' | 'shape';

/** Returns the key of a picture: a cookie of this kind in some state, the holes in it, or its cutter ("shape"). */
export const pictureOf = ({ prefix }: Variant, look: Look, { type }: CookieKind): string => `${prefix}cookies_${look}_${type}`;

/** One cookie, from its outline on the dough to the guest's mouth. */
export class Cookie extends Container {
  status = CookieStatus.Dot;
  /** Picture of the baked cookie. It fades in over the picture of the unbaked one. */
  readonly crust: Sprite;
  readonly holes?: Sprite;
  private readonly image: Sprite;

  constructor(
    private readonly variant: Variant,
    readonly kind: CookieKind,
    readonly glaze: Container,
  ) {
    super();
    const add = (look: Look, alpha: number) => Object.assign(this.addChild(spriteOf(pictureOf(variant, look, kind))), { alpha });
    this.image = add('dot', 1);
    this.crust = add('fry', 0);
    if (variant.pricked) this.holes = add('hole', 0);
    this.addChild(glaze).visible = false;
  }

  /** Position on the screen. */
  get place(): Point {
    return Utils.getWorldPosition(this);
  }

  look(look: Look): void {
    this.image.texture = Game.cache.getTexture(pictureOf(this.variant, look, this.kind))!;
  }
}

/** Returns the first cookie of this kind and status within reach of a point on the screen. */
export const cookieNear = (at: Point, reach: number, cookies: readonly Cookie[], kind: CookieKind, status: CookieStatus) =>
  cookies.find((cookie) => cookie.kind === kind && cookie.status === status && isNear(at, cookie.place, reach));
