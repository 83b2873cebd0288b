import { Container, type Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { spriteOf } from '#kit/nodes';
import { isNear } from '#kit/touch/near';
import type { CookieKind } from './kinds.ts';
import type { Variant } from './variant.ts';

export enum CookieStatus {
  /** An outline on the dough. */
  Dot,
  /** Cut, and later baked. */
  Fill,
  Glaze,
  Eat,
}

type Look = 'dot' | 'fill' | 'raw' | 'fry' | 'hole' | 'shape';

/** The key of a kind's picture: of its cookie in some state, of the holes in that, or of its cutter ("shape"). */
export const pictureOf = ({ prefix }: Variant, look: Look, { type }: CookieKind): string => `${prefix}cookies_${look}_${type}`;

/** One cookie, from its outline on the dough to its guest's mouth. */
export class Cookie extends Container {
  status = CookieStatus.Dot;
  /** Its baked look, which fades in over what it is. */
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

  /** On the screen. */
  get place(): Point {
    return Utils.getWorldPosition(this);
  }

  look(look: Look): void {
    this.image.texture = Game.cache.getTexture(pictureOf(this.variant, look, this.kind))!;
  }
}

/** The first cookie of a kind and a status that lies within reach of a point of the screen. */
export const cookieNear = (at: Point, reach: number, cookies: readonly Cookie[], kind: CookieKind, status: CookieStatus) =>
  cookies.find((cookie) => cookie.kind === kind && cookie.status === status && isNear(at, cookie.place, reach));
