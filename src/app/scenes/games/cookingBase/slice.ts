import { Container, Graphics, Mesh, type MeshGeometry, Rectangle, type Texture } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { unloadPictures } from '#engine/utils/unloadPictures';
import { vec2 } from '#engine/utils/vec2';
import { cutOut } from '#kit/cutOut';
import { towards } from '#kit/geometry';
import { smoothed } from './smoothed.ts';

/** A part of a circle between two directions, which are in degrees clockwise from straight up. */
export interface Sector {
  from: number;
  to: number;
}

/** Margin of a slice's mesh beyond the rim of the food, in pixels. It keeps the whole rim visible if a slice is cut slightly off the centre. */
const MARGIN = 30;
const TIP: Point = { x: 0, y: 0 };
const STEP_DEGREES = 10;
const EDGE = { width: 7, color: 0xb9722e, cap: 'round' } as const;
/** Distance from the rim of the food to the edge of its picture. */
const AIR = 20;

/** Replaces the pizza with slices. From now on, the sheet with its layers is not needed any more, so it leaves the graphics card. */
export function sliceUp(
  { pizza, pizzaPieces }: Record<'pizza' | 'pizzaPieces', Container>,
  radius: number,
  parts: readonly (Sector & { center: Point })[],
): Slice[] {
  const whole = bakeRound(pizza, radius);
  pizza.visible = false;
  unloadPictures(pizza);
  return parts.map(({ center, ...sector }, i) => {
    const slice = pizzaPieces.addChildAt(new Slice(whole, sector, center), 0);
    slice.label = `pizza_piece_${i}`;
    return slice;
  });
}

/** Paints the food, as it looks now, into one texture that all slices share. The texture is freed with the scene in which the slices lie. */
function bakeRound(food: Container, radius: number): Texture {
  const reach = Math.ceil(radius) + 4;
  // `shrinks` keeps the picture smooth when slices are shown much smaller, on plates and bibs.
  const sprite = ImageUtils.bakeTextureToSprite(food, new Rectangle(-reach, -reach, 2 * reach, 2 * reach), { shrinks: true });
  const { texture } = sprite;
  sprite.destroy();
  return texture;
}

/** A sector of round food. Its tip is at the origin until it is cut. */
export class Slice extends Container {
  private readonly picture: Mesh;
  private readonly outline = new Graphics();
  /** Directions of the edges that have been cut. */
  private readonly cutEdges = new Set<number>();
  /** Cuts move the tip, which opens gaps between the slices. */
  tip = TIP;

  constructor(
    private readonly whole: Texture,
    readonly sector: Sector,
    /** Point at which the helper hand holds the slice. Distances to plates are measured from here. */
    readonly center: Point,
  ) {
    super();
    this.picture = this.addChild(new Mesh({ texture: whole, geometry: this.fan() }));
    this.addChild(this.outline);
  }

  /** Direction from the tip to the middle of the slice, in degrees clockwise from straight up. */
  get bearing(): number {
    return (this.sector.from + this.sector.to) / 2;
  }

  /**
   * Draws a cut along each edge of the slice that is parallel to this direction. If `tip` is given, the slice's tip moves to this point, which opens
   * a gap along the cut.
   */
  cutAlong(degrees: number, tip = TIP): void {
    const { from, to } = this.sector;
    for (const edge of [from, to]) if (Math.abs(towards(edge - degrees).x) < 0.001) this.cutEdges.add(edge);
    this.tip = tip;
    this.drawEdges(EDGE.width);
    const { geometry } = this.picture;
    this.picture.geometry = this.fan();
    geometry.destroy();
  }

  /** Returns a copy whose origin is the centre of its visible part. */
  likeness(scale: number): Slice {
    const copy = new Slice(this.whole, this.sector, this.center);
    for (const edge of this.cutEdges) copy.cutEdges.add(edge);
    copy.drawEdges(EDGE.width / Math.sqrt(scale));
    const { x, y, width, height } = copy.getLocalBounds();
    const middle = { x: x + width / 2, y: y + height / 2 };
    copy.pivot.copyFrom(vec2.subtract(middle, towards(this.bearing, MARGIN / 2)));
    copy.scale.set(scale);
    return copy;
  }

  /** Gives a slice that is not cut any more smooth edges. The mesh stays, because it keeps the texture that all slices share. */
  smooth(): void {
    const drawing = this.addChild(new Container({ children: [...this.children] }));
    this.addChild(smoothed(this));
    drawing.visible = false;
  }

  private drawEdges(width: number): void {
    const { tip } = this;
    const radius = this.whole.width / 2 - AIR;
    this.outline.clear();
    for (const edge of this.cutEdges) {
      const along = towards(edge);
      const end = vec2.add(tip, vec2.multiply(along, radius - tip.x * along.x - tip.y * along.y));
      this.outline.moveTo(tip.x, tip.y).lineTo(end.x, end.y);
    }
    this.outline.stroke({ ...EDGE, width });
  }

  private fan(): MeshGeometry {
    const { tip } = this;
    const { from, to } = this.sector;
    const { width } = this.whole;
    const steps = Math.ceil((to - from) / STEP_DEGREES);
    const rim = Array.from({ length: steps + 1 }, (_, i) => vec2.add(tip, towards(from + ((to - from) * i) / steps, width / 2 + MARGIN)));
    return cutOut([tip, ...rim], ({ x, y }) => ({ x: 0.5 + x / width, y: 0.5 + y / width }));
  }
}
