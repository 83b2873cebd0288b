import {
  AnimationState,
  AnimationStateData,
  AtlasAttachmentLoader,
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
  TextureAtlas,
  type TextureAtlasRegion,
  type TrackEntry,
} from '@esotericsoftware/spine-core';
import { type BLEND_MODES, Container, Graphics, Matrix, Mesh, MeshGeometry, Rectangle, Sprite, Texture } from 'pixi.js';

export type { Bone, Event as SkeletonEvent, SkeletonData, TrackEntry };

const VERSION = '4.0';
const BLEND_MODE: readonly BLEND_MODES[] = ['normal', 'add', 'multiply', 'screen'];

/** One picture of an atlas, as the runtime wants to see it. It may be of another resolution than the atlas says. */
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

/** The version stands near the beginning of both forms of the file. */
function versionOf(file: object | Uint8Array): string | undefined {
  if (!(file instanceof Uint8Array)) return (file as { skeleton?: { spine?: string } }).skeleton?.spine;
  return new TextDecoder('latin1').decode(file.subarray(0, 64)).match(/\d+\.\d+(\.\d+)?/)?.[0];
}

/** Builds a skeleton from its three kinds of files. */
export function readSkeleton(name: string, atlasText: string, pages: readonly Texture[], file: object | Uint8Array): SkeletonData {
  const version = versionOf(file);
  if (!version?.startsWith(`${VERSION}.`)) throw new Error(`Skeleton "${name}" is of version ${version}, not ${VERSION}`);
  const atlas = new TextureAtlas(atlasText);
  atlas.pages.forEach((page, i) => page.setTexture(new AtlasPage(pages[i]!, page.width, page.height)));
  const loader = new AtlasAttachmentLoader(atlas);
  // The binary reader takes the whole buffer behind the bytes.
  const data =
    file instanceof Uint8Array
      ? new SkeletonBinary(loader).readSkeletonData(file.slice())
      : new SkeletonJson(loader).readSkeletonData(file);
  data.name = name;
  return data;
}

const regionTextures = new WeakMap<TextureAtlasRegion, Texture>();

/** The picture of one atlas region, which may be packed turned, trimmed or both. */
export function regionTexture(region: TextureAtlasRegion): Texture {
  let texture = regionTextures.get(region);
  if (!texture) {
    const { x, y, width, height, originalWidth, originalHeight, offsetX, offsetY, degrees } = region;
    const isTurned = degrees % 180 !== 0;
    texture = new Texture({
      source: (region.page.texture as AtlasPage).texture.source,
      frame: new Rectangle(x, y, isTurned ? height : width, isTurned ? width : height),
      orig: new Rectangle(0, 0, originalWidth, originalHeight),
      trim: new Rectangle(offsetX, originalHeight - height - offsetY, width, height),
      rotate: ((720 - degrees) % 360) / 45,
    });
    regionTextures.set(region, texture);
  }
  return texture;
}

const matrix = new Matrix();

/** One slot: follows its bone, with y upwards. It shows the slot's picture, and whatever a game adds, while the slot has one. */
export class SlotContainer extends Container {
  clip: Graphics | null = null;
  private readonly views = new Map<RegionAttachment | MeshAttachment, Sprite | Mesh>();
  private current: Sprite | Mesh | null = null;
  private tinted = 0xffffff;

  constructor(readonly slot: Slot) {
    super({ label: slot.data.name });
  }

  refresh(): void {
    const { slot } = this;
    const { bone, color } = slot;
    const attachment = slot.getAttachment();
    const drawable = attachment instanceof RegionAttachment || attachment instanceof MeshAttachment;
    this.visible = drawable;
    if (!drawable) return;
    this.setFromMatrix(matrix.set(bone.a, bone.c, bone.b, bone.d, bone.worldX, bone.worldY));
    this.alpha = color.a;
    const view = this.show(attachment);
    if (view.destroyed) return;
    const tint =
      ((color.r * attachment.color.r * 255) << 16) | ((color.g * attachment.color.g * 255) << 8) | (color.b * attachment.color.b * 255);
    if (tint !== this.tinted) view.tint = this.tinted = tint;
    if (attachment instanceof MeshAttachment) this.deform(attachment, view as Mesh);
  }

  private show(attachment: RegionAttachment | MeshAttachment): Sprite | Mesh {
    let view = this.views.get(attachment);
    if (view && view === this.current) return view;
    if (!view) {
      view = attachment instanceof MeshAttachment ? meshOf(attachment) : spriteOf(attachment);
      view.blendMode = BLEND_MODE[this.slot.data.blendMode]!;
      this.views.set(attachment, view);
      this.addChildAt(view, Math.min(this.views.size - 1, this.children.length));
    }
    if (this.current && !this.current.destroyed) this.current.visible = false;
    if (!view.destroyed) view.visible = true;
    this.tinted = -1;
    this.current = view;
    return view;
  }

  private deform(attachment: MeshAttachment, mesh: Mesh): void {
    const { a, b, c, d, worldX, worldY } = this.slot.bone;
    const det = a * d - b * c;
    const points = mesh.geometry.positions;
    mesh.renderable = det !== 0;
    if (det === 0) return;
    attachment.computeWorldVertices(this.slot, 0, attachment.worldVerticesLength, points, 0, 2);
    for (let i = 0; i < points.length; i += 2) {
      const x = points[i]! - worldX;
      const y = points[i + 1]! - worldY;
      points[i] = (d * x - b * y) / det;
      points[i + 1] = (a * y - c * x) / det;
    }
    mesh.geometry.getBuffer('aPosition').update();
  }
}

function spriteOf(attachment: RegionAttachment): Sprite {
  const region = attachment.region as TextureAtlasRegion;
  const { x, y, color, rotation, scaleX, scaleY, width, height } = attachment;
  const sprite = new Sprite({ texture: regionTexture(region), anchor: 0.5, position: { x, y }, alpha: color.a });
  sprite.angle = rotation;
  sprite.scale.set((scaleX * width) / region.originalWidth, (-scaleY * height) / region.originalHeight);
  return sprite;
}

function meshOf(attachment: MeshAttachment): Mesh {
  const geometry = new MeshGeometry({
    positions: new Float32Array(attachment.worldVerticesLength),
    uvs: new Float32Array(attachment.uvs),
    indices: new Uint32Array(attachment.triangles),
  });
  const page = (attachment.region as TextureAtlasRegion).page.texture as AtlasPage;
  return new Mesh({ geometry, texture: page.texture, alpha: attachment.color.a });
}

/** A skeleton on the stage; `advanceSkeletons` moves it on while it is shown. */
export class SkeletonView extends Container {
  readonly skeleton: Skeleton;
  readonly state: AnimationState;
  readonly slots: SlotContainer[];
  autoUpdate = true;
  /** The largest step in seconds that one advance takes. */
  delayLimit = Number.POSITIVE_INFINITY;

  constructor(readonly spineData: SkeletonData) {
    super();
    this.sortableChildren = true;
    this.skeleton = new Skeleton(spineData);
    this.skeleton.scaleY = -1;
    this.state = new AnimationState(new AnimationStateData(spineData));
    this.slots = this.skeleton.slots.map((slot) => this.addChild(new SlotContainer(slot)));
    this.update(0);
  }

  update(dt: number): void {
    this.state.update(Math.min(dt, this.delayLimit));
    this.state.apply(this.skeleton);
    // A listener of an animation event may have destroyed this display.
    if (this.destroyed) return;
    this.skeleton.updateWorldTransform();
    let clip: { attachment: ClippingAttachment; points: number[] } | null = null;
    this.skeleton.drawOrder.forEach((slot, order) => {
      const view = this.slots[slot.data.index]!;
      const attachment = slot.getAttachment();
      view.zIndex = order;
      view.refresh();
      if (attachment instanceof ClippingAttachment) {
        const points: number[] = new Array(attachment.worldVerticesLength);
        attachment.computeWorldVertices(slot, 0, points.length, points, 0, 2);
        clip = { attachment, points };
      } else this.applyClip(view, clip?.points);
      if (clip?.attachment.endSlot === slot.data) clip = null;
    });
  }

  private applyClip(view: SlotContainer, points?: number[]): void {
    if (!points || !view.visible) {
      if (view.clip) {
        view.mask = null;
        view.clip.destroy();
        view.clip = null;
      }
      return;
    }
    if (!view.clip) {
      view.clip = this.addChild(new Graphics());
      view.mask = view.clip;
    }
    view.clip.clear().poly(points).fill(0xffffff);
  }

  slot(name: string): SlotContainer | undefined {
    return this.slots.find(({ slot }) => slot.data.name === name);
  }
}

/** Moves every skeleton that a drawing of `root` shows on by `dt` seconds. Called before each drawing, of the stage or of a picture to bake. */
export function advanceSkeletons(root: Container, dt: number): void {
  const found: SkeletonView[] = [];
  const visit = (node: Container): void => {
    if (!node.visible) return;
    if (node instanceof SkeletonView && node.autoUpdate) found.push(node);
    for (const child of node.children) visit(child);
  };
  visit(root);
  for (const view of found) if (!view.destroyed) view.update(dt);
}
