import {
  type Animation,
  AnimationState,
  AnimationStateData,
  AtlasAttachmentLoader,
  type Attachment,
  type Bone,
  ClippingAttachment,
  type Event,
  MeshAttachment,
  Texture as PageTexture,
  RegionAttachment,
  Skeleton,
  SkeletonBinary,
  type SkeletonData,
  SkeletonJson,
  type Slot,
  type SlotData,
  TextureAtlas,
  type TextureAtlasRegion,
  type TrackEntry,
} from '@esotericsoftware/spine-core';
import {
  type BLEND_MODES,
  Container,
  Graphics,
  GraphicsContext,
  Mesh,
  MeshGeometry,
  Point,
  type PointData,
  Rectangle,
  Sprite,
  Texture,
} from 'pixi.js';
import { TwoColorFilter } from '../filters/twoColorFilter.ts';

export type { Bone, Event as SkeletonEvent, SkeletonData, TrackEntry };

/** Version that the skeleton library reads. Newer editors that export for this version write "4.0-from-4.1.24". */
const VERSION = /^4\.0\b/;
const BLEND_MODE: readonly BLEND_MODES[] = ['normal', 'add', 'multiply', 'screen'];

/** Wraps a texture as an atlas page for the skeleton library. The size comes from the atlas, because the texture may have another resolution. */
class AtlasPage extends PageTexture {
  constructor(
    readonly texture: Texture,
    width: number,
    height: number,
  ) {
    super({ width, height } as ImageBitmap);
  }
  setFilters(): void {}
  setWraps(): void {}
  dispose(): void {}
}

/** Returns the format version of a skeleton file. Binary files contain it as text within their first 64 bytes. */
function versionOf(file: object | Uint8Array): string {
  const version =
    file instanceof Uint8Array
      ? new TextDecoder('latin1').decode(file.subarray(0, 64)).match(/\d+\.\d+(\.\d+)?/)?.[0]
      : (file as { skeleton?: { spine?: string } }).skeleton?.spine;
  return version ?? 'unknown';
}

/** Lists the image files of an atlas. `pma` means that colours are premultiplied by alpha. */
export const pagesOf = (atlasText: string): { name: string; pma: boolean }[] => new TextureAtlas(atlasText).pages;

/** Parses an animation on first access, because a game uses only a few of its skeletons' animations. */
class ReaderOnDemand extends SkeletonJson {
  override readSkeletonData({ animations = {}, ...figure }: { animations?: Record<string, object> }): SkeletonData {
    const data = super.readSkeletonData(figure);
    const known = new Map<string, Animation>();
    const find = (name: string): Animation | null => {
      if (!known.has(name) && Object.hasOwn(animations, name)) {
        // `readAnimation` adds the animation to the list `data.animations`. It gets a copy of `data` with an empty list, so that
        // the result can be taken from there.
        const read: Animation[] = [];
        this.readAnimation(animations[name], name, Object.create(data, { animations: { value: read } }));
        known.set(name, read[0]!);
      }
      return known.get(name) ?? null;
    };
    data.findAnimation = find as SkeletonData['findAnimation'];
    return Object.defineProperty(data, 'animations', { get: () => Object.keys(animations).map(find) });
  }
}

/** Builds a skeleton from its atlas, its page textures and its JSON or binary file. */
export function readSkeleton(name: string, atlasText: string, pages: readonly Texture[], file: object | Uint8Array): SkeletonData {
  const version = versionOf(file);
  if (!VERSION.test(version)) throw new Error(`Skeleton "${name}" is of version ${version}, not 4.0`);
  const atlas = new TextureAtlas(atlasText);
  if (atlas.pages.length > pages.length) throw new Error(`Skeleton "${name}" has fewer page textures than its atlas needs`);
  atlas.pages.forEach((page, i) => page.setTexture(new AtlasPage(pages[i]!, page.width, page.height)));
  const loader = new AtlasAttachmentLoader(atlas);
  // `SkeletonBinary` reads the whole underlying buffer, so a subarray must be copied first.
  const data =
    file instanceof Uint8Array
      ? new SkeletonBinary(loader).readSkeletonData(file.slice())
      : new ReaderOnDemand(loader).readSkeletonData(file);
  data.name = name;
  return data;
}

const regionTextures = new WeakMap<TextureAtlasRegion, Texture>();

/** Returns the texture of an atlas region, which may be rotated or trimmed. */
export function regionTexture(region: TextureAtlasRegion): Texture {
  let texture = regionTextures.get(region);
  if (!texture) {
    const { x, y, width, height, originalWidth, originalHeight, offsetX, offsetY, degrees } = region;
    const isTurned = degrees % 180 !== 0;
    const { source } = (region.page.texture as AtlasPage).texture;
    // The page may have been saved in another size than the atlas says.
    const density = source.width / (region.page.width || source.width);
    texture = new Texture({
      source,
      frame: new Rectangle(x * density, y * density, (isTurned ? height : width) * density, (isTurned ? width : height) * density),
      orig: new Rectangle(0, 0, originalWidth, originalHeight),
      trim: new Rectangle(offsetX, originalHeight - height - offsetY, width, height),
      rotate: ((720 - degrees) % 360) / 45,
    });
    regionTextures.set(region, texture);
  }
  return texture;
}

/** Temporary points for hit tests. They are reused, because each pointer event tests every slot of every skeleton. */
const inSlot = new Point();
const inPicture = new Point();

/**
 * Display object of one slot. It follows its bone, and contains the slot's picture and the children that games add. Those children are hidden while
 * the slot has no picture. Inside a slot, y points up.
 */
export class SlotContainer extends Container {
  /** Whether a game has added children. Only then does the slot have to be hidden while it has no picture. */
  holdsMore = false;
  private shown: Attachment | null = null;
  private picture: Sprite | Mesh | null = null;
  /** All rectangular pictures of the slot share this sprite. Each mesh has its own object. */
  private sprite?: Sprite;
  private readonly meshes = new Map<MeshAttachment, Mesh>();
  /** Square of the radius around the bone within which the whole picture lies, in the slot's units. */
  private reach = Number.POSITIVE_INFINITY;
  private tinted = 0xffffff;
  private faded = 1;
  private twoColors?: TwoColorFilter;
  private outline: Graphics | null = null;

  constructor(readonly slot: Slot) {
    super({ label: slot.data.name, scale: 1 });
    this.interactiveChildren = false;
    this.on('childAdded', (child) => {
      if (child === this.picture) return;
      this.holdsMore = this.interactiveChildren = this.parent!.interactiveChildren = true;
      (this.parent as SkeletonView).filledSlots.add(this);
      this.visible = !!this.picture;
    });
  }

  /** Adds a listener, and enables pointer events for the skeleton's slots, because it may be a listener for such events. */
  override on(event: string | symbol, listener: (...args: any[]) => void, context?: unknown): this {
    if (this.parent) this.parent.interactiveChildren = true;
    return super.on(event, listener, context);
  }

  refresh(): void {
    const { attachment, bone, color, darkColor } = this.slot;
    if (attachment !== this.shown) this.show(attachment);
    this.follow(bone);
    if (color.a !== this.faded) this.alpha = this.faded = color.a;
    const { picture } = this;
    // A game that has removed all children of the slot has also destroyed its picture. The slot then stays empty.
    if (!picture || picture.destroyed) return;
    const { r, g, b } = (attachment as RegionAttachment | MeshAttachment).color;
    const tint = ((color.r * r * 255) << 16) | ((color.g * g * 255) << 8) | (color.b * b * 255);
    if (darkColor) this.tintTwice(picture, [color.r * r, color.g * g, color.b * b], [darkColor.r, darkColor.g, darkColor.b]);
    else if (tint !== this.tinted) picture.tint = this.tinted = tint;
    if (attachment instanceof MeshAttachment) bend(picture as Mesh, attachment, this.slot);
  }

  /** Clips the slot's content to an outline in skeleton coordinates. */
  cut(outline: GraphicsContext | null): void {
    if (outline === (this.outline?.context ?? null)) return;
    this.mask = null;
    this.outline?.destroy();
    this.outline = outline && this.parent!.addChild(new Graphics(outline));
    this.mask = this.outline;
  }

  /** Returns whether a point in the slot's coordinates is on the slot's picture. Children that games have added are ignored. */
  containsPoint(point: PointData): boolean {
    const { picture } = this;
    if (picture?.parent !== this || !picture.visible || !this.visible || !this.renderable) return false;
    picture.updateLocalTransform();
    return picture.containsPoint(picture.localTransform.applyInverse(point, inPicture));
  }

  /**
   * Returns whether a point in skeleton coordinates is on the slot's picture. The distance is checked first, because that is
   * cheap and rules out most slots.
   */
  isUnder(point: PointData): boolean {
    const { a, b, c, d, tx, ty } = this.localTransform;
    const x = point.x - tx;
    const y = point.y - ty;
    if (x * x + y * y > this.reach * (a * a + b * b + c * c + d * d)) return false;
    return this.containsPoint(this.localTransform.applyInverse(point, inSlot));
  }

  /** Does nothing, because `follow` copies the matrix from the bone. */
  override updateLocalTransform(): void {}

  override get rotation(): number {
    return Math.atan2(this.localTransform.b, this.localTransform.a);
  }
  override set rotation(_turn: number) {}

  private tintTwice(picture: Sprite | Mesh, light: number[], dark: number[]): void {
    this.twoColors ??= Object.assign(new TwoColorFilter(), { blendMode: BLEND_MODE[this.slot.data.blendMode]! });
    this.twoColors.light.set(light);
    this.twoColors.dark.set(dark);
    if (picture.filters?.length) return;
    // The filter already applies the slot's blend mode, so the picture must not apply it as well.
    picture.blendMode = 'normal';
    picture.filters = [this.twoColors];
  }

  private follow({ a, b, c, d, worldX, worldY }: Bone): void {
    const at = this.localTransform;
    if (at.a === a && at.b === c && at.c === b && at.d === d && at.tx === worldX && at.ty === worldY) return;
    at.set(a, c, b, d, worldX, worldY);
    // Keeps `position` and `scale` correct for code that reads them. The private fields are set, because each setter would
    // trigger an update of its own.
    this._position._x = worldX;
    this._position._y = worldY;
    this._scale._x = Math.sqrt(a * a + c * c);
    this._scale._y = Math.sign(a * d - b * c) * Math.sqrt(b * b + d * d);
    this._onUpdate();
  }

  private show(attachment: Attachment | null): void {
    const last = this.picture;
    this.shown = attachment;
    this.picture = null;
    this.reach = Number.POSITIVE_INFINITY;
    if (attachment instanceof RegionAttachment) {
      const { x, y, width, height, scaleX, scaleY } = attachment;
      this.reach = (Math.hypot(x, y) + Math.hypot(width * scaleX, height * scaleY) / 2) ** 2;
      this.sprite ??= this.keep(new Sprite({ anchor: 0.5 }));
      this.picture = this.sprite;
      if (!this.sprite.destroyed) dress(this.sprite, attachment);
    } else if (attachment instanceof MeshAttachment) {
      let mesh = this.meshes.get(attachment);
      if (!mesh) this.meshes.set(attachment, (mesh = this.keep(meshOf(attachment))));
      this.picture = mesh;
      mesh.alpha = attachment.color.a;
    }
    // Sets `alpha` instead of `visible`, because the renderer rebuilds its list of objects whenever the visibility of one changes.
    if (last && last !== this.picture) last.alpha = 0;
    this.measurable = !!this.picture;
    this.visible = !!this.picture || !this.holdsMore;
    this.tinted = -1;
  }

  private keep<T extends Sprite | Mesh>(picture: T): T {
    picture.blendMode = BLEND_MODE[this.slot.data.blendMode]!;
    this.picture = picture;
    this.addChildAt(picture, 0);
    return picture;
  }
}

function dress(sprite: Sprite, attachment: RegionAttachment): void {
  const region = attachment.region as TextureAtlasRegion;
  const { x, y, color, rotation, scaleX, scaleY, width, height } = attachment;
  sprite.texture = regionTexture(region);
  sprite.position.set(x, y);
  sprite.angle = rotation;
  sprite.alpha = color.a;
  sprite.scale.set((scaleX * width) / region.originalWidth, (-scaleY * height) / region.originalHeight);
}

function meshOf(attachment: MeshAttachment): Mesh {
  const geometry = new MeshGeometry({
    positions: new Float32Array(attachment.worldVerticesLength),
    uvs: new Float32Array(attachment.uvs),
    indices: new Uint32Array(attachment.triangles),
  });
  const page = (attachment.region as TextureAtlasRegion).page.texture as AtlasPage;
  return new Mesh({ geometry, texture: page.texture });
}

/** Updates the vertices of the mesh. The skeleton library returns them in skeleton coordinates, so they are converted to the slot's coordinates. */
function bend(mesh: Mesh, attachment: MeshAttachment, slot: Slot): void {
  const { a, b, c, d, worldX, worldY } = slot.bone;
  const area = a * d - b * c;
  if (area === 0) return;
  const points = mesh.geometry.positions;
  attachment.computeWorldVertices(slot, 0, points.length, points, 0, 2);
  for (let i = 0; i < points.length; i += 2) {
    const x = points[i]! - worldX;
    const y = points[i + 1]! - worldY;
    points[i] = (d * x - b * y) / area;
    points[i + 1] = (a * y - c * x) / area;
  }
  mesh.geometry.getBuffer('aPosition').update();
}

/** Outline of a clipping attachment. */
class Outline extends GraphicsContext {
  private points: readonly number[] = [];

  follow(attachment: ClippingAttachment, slot: Slot): void {
    const points = new Array<number>(attachment.worldVerticesLength);
    attachment.computeWorldVertices(slot, 0, points.length, points, 0, 2);
    if (points.every((value, i) => value === this.points[i])) return;
    this.points = points;
    this.clear().poly(points).fill(0xffffff);
  }
}

const hasClips = ({ skins }: SkeletonData): boolean =>
  skins.some((skin) => skin.getAttachments().some(({ attachment }) => attachment instanceof ClippingAttachment));

/** Display object of a skeleton. `advanceSkeletons` updates it while it is visible. */
export class SkeletonView extends Container {
  readonly skeleton: Skeleton;
  readonly state: AnimationState;
  readonly slots: readonly SlotContainer[];
  /** Slots to which a game has added children. Only these are searched for more skeletons that have to be updated. */
  readonly filledSlots = new Set<SlotContainer>();
  autoUpdate = true;
  /** Whether other code than the animation has changed the pose. It must then be applied before the next rendering. */
  isStale = false;
  /** Maximum time step of one update, in seconds. */
  delayLimit = Number.POSITIVE_INFINITY;
  /** Slots in the order in which they are drawn. */
  private readonly order: Slot[];
  private readonly outlines?: Map<ClippingAttachment, Outline>;

  constructor(readonly spineData: SkeletonData) {
    // Pointer events skip the slots until one of them has children or listeners.
    super({ eventMode: 'auto', interactiveChildren: false });
    this.skeleton = new Skeleton(spineData);
    this.skeleton.scaleY = -1;
    this.state = new AnimationState(new AnimationStateData(spineData));
    this.slots = this.skeleton.slots.map((slot) => this.addChild(new SlotContainer(slot)));
    this.order = [...this.skeleton.slots];
    if (hasClips(spineData)) this.outlines = new Map();
    this.update(0);
  }

  slot(name: string): SlotContainer | undefined {
    return this.slots.find(({ slot }) => slot.data.name === name);
  }

  /** Advances the animation by `dt` seconds and applies the new pose. */
  update(dt: number): void {
    if (this.destroyed) return;
    this.isStale = false;
    this.state.update(Math.min(dt, this.delayLimit));
    this.state.apply(this.skeleton);
    // A listener of an animation event may have destroyed this object.
    if (this.destroyed) return;
    this.skeleton.updateWorldTransform();
    for (let i = 0; i < this.slots.length; i++) this.slots[i]!.refresh();
    this.sort();
    if (this.outlines) this.clip(this.outlines);
  }

  /** Tests only the slots' own pictures, which is faster than a search through all children. */
  containsPoint(point: PointData): boolean {
    return this.slots.some((slot) => slot.isUnder(point));
  }

  private sort(): void {
    const { drawOrder } = this.skeleton;
    let i = 0;
    while (i < drawOrder.length && drawOrder[i] === this.order[i]) i++;
    for (; i < drawOrder.length; i++) {
      const slot = drawOrder[i]!;
      this.order[i] = slot;
      this.setChildIndex(this.slots[slot.data.index]!, i);
    }
  }

  private clip(outlines: Map<ClippingAttachment, Outline>): void {
    let outline: Outline | null = null;
    let end: SlotData | null = null;
    for (const slot of this.skeleton.drawOrder) {
      const { attachment } = slot;
      if (attachment instanceof ClippingAttachment) {
        outline = outlines.get(attachment) ?? new Outline();
        outlines.set(attachment, outline);
        outline.follow(attachment, slot);
        end = attachment.endSlot;
      } else {
        this.slots[slot.data.index]!.cut(outline);
        // The slot of the clipping shape itself never gets here. So if the shape's `endSlot` is its own slot, it clips all following slots.
        if (slot.data === end) outline = null;
      }
    }
  }
}

/** Advances all visible skeletons under `root` by `dt` seconds. Called before each rendering of the stage or of a baked texture. */
export function advanceSkeletons(root: Container, dt: number): void {
  const shown: SkeletonView[] = [];
  findShown(root, shown);
  for (const view of shown) {
    try {
      view.update(view.autoUpdate ? dt : 0);
    } catch (error) {
      view.autoUpdate = false;
      console.error(`Skeleton "${view.spineData.name}" failed and was stopped:`, error);
    }
  }
}

function findShown(node: Container, shown: SkeletonView[]): void {
  if (!node.visible) return;
  if (node instanceof SkeletonView) {
    if (node.autoUpdate || node.isStale) shown.push(node);
    for (const slot of node.filledSlots) findShown(slot, shown);
    return;
  }
  const { children } = node;
  for (let i = 0; i < children.length; i++) findShown(children[i]!, shown);
}
