import { Graphics, NineSliceSprite, Rectangle, Sprite, Text, Texture, TilingSprite } from 'pixi.js';
import { Spine } from '../animations/spine.ts';
import { RichText } from '../ui/richText.ts';
import type { StyleRecord } from '../utils/commonStyles.ts';
import { ImageUtils } from '../utils/imageUtils.ts';
import { pictureOf } from '../utils/pictureOf.ts';
import { alignChildren } from './align.ts';
import { DraftContainer } from './draftContent.ts';
import { DB } from './draftNode.ts';
import { asButton, pair, setUp } from './keys.ts';
import { register, registerNodes } from './nodes.ts';

const UNDERLINE_HEIGHT = 4;

/** Returns a texture that can be tiled. A frame of a sprite sheet is copied, because its neighbours would show at the seams. */
function tileOf(texture: Texture): Texture {
  if (texture.textureMatrix.isSimple) return texture;
  return ImageUtils.bakeTextureToSprite(new Sprite(texture), new Rectangle(0, 0, texture.width, texture.height)).texture;
}

/** Registers the node types of containers, pictures, texts and skeletons. */
registerNodes({
  [DB.CONTAINER](node, build) {
    const container = new DraftContainer();
    register(container, node.name, build.content);
    setUp(container, node, build);
    if (node.align) alignChildren(container, node);
    return container;
  },

  [DB.SPRITE]: (node, build) => setUp(new Sprite(pictureOf(node.key, build.cache)), node, build),

  [DB.TILING_SPRITE](node, build) {
    const texture = pictureOf(node.key, build.cache);
    if (texture === Texture.EMPTY) throw new Error('Invalid texture');
    const sprite = new TilingSprite({ texture: tileOf(texture) });
    sprite.tileScale.copyFrom(pair(node.tileScale, 1));
    sprite.tilePosition.copyFrom(pair(node.tilePos, 0));
    return setUp(sprite, node, build);
  },

  [DB.NINE_SLICE_PLANE](node, build) {
    const { anchor, rect, ...keys } = node;
    const plane = new NineSliceSprite({
      texture: pictureOf(node.key, build.cache),
      leftWidth: rect.l,
      topHeight: rect.t,
      rightWidth: rect.r,
      bottomHeight: rect.b,
    });
    setUp(plane, keys, build);
    asButton(plane, node);
    // The origin of a nine-slice plane is always its top left corner. So the plane is moved to where the anchor would place it.
    const { x, y } = pair(anchor, 0);
    plane.position.set(plane.x - x * plane.width, plane.y - y * plane.height);
    return plane;
  },

  [DB.TEXT]: ({ text, style, ...keys }, build) => setUp(new Text({ text, style }), keys, build),

  [DB.RICH_TEXT](node, build) {
    const text = setUp(new RichText(node), node, build);
    if (node.interactive) text.cursor = node.cursor ?? 'pointer';
    if (node.style?.underline) text.addChild(underline(text, node.style.fill));
    return text;
  },

  [DB.SPINE](node, build) {
    const skeleton = build.cache.getSpine(node.key);
    if (!skeleton) throw new Error(`Invalid spine data: ${node.key}`);
    return setUp(new Spine(skeleton), node, build);
  },
});

/** Draws a line under the text, as wide as the text is at this moment. */
function underline({ bounds }: RichText, fill: StyleRecord['fill'] = 0x000000): Graphics {
  return new Graphics().rect(bounds.x, bounds.y + bounds.height, bounds.width, UNDERLINE_HEIGHT).fill(fill);
}
