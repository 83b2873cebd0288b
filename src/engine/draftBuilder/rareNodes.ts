/** Rarely used node types for drafts. The file with the draft must import this module. */
import { Graphics, type PointData } from 'pixi.js';
import { Game } from '../game/index.ts';
import { tapToClick } from '../ui/click.ts';
import { enable, setUpParts } from './buttons.ts';
import { DB, type NodeKeys, type Paint, type Pressed, type Shown } from './draftNode.ts';
import { asButton, pair, setUp } from './keys.ts';
import { register, registerNodes } from './nodes.ts';
import type { Rect } from './rect.ts';
import { asShape } from './shapes.ts';
import { type Borders, Button9 } from './widgets/button9.ts';
import { type ScrollConfig, ScrollContainer } from './widgets/scrollContainer.ts';
import { type VideoOptions, VideoSprite } from './widgets/videoSprite.ts';

/**
 * Keys that the filled shapes share. `K` adds further ones, such as 'scale'.
 */
type Shape<K extends Shown = never> = NodeKeys<Graphics, 'pos' | 'children' | Pressed | K> & Paint;

/** Angles are in radians. */
interface Arc {
  cx: number;
  cy: number;
  radius: number;
  startAngle: number;
  endAngle: number;
  /**
   * By default the arc runs clockwise on the screen, because y points down: 0 to `Math.PI` is the
   * lower half.
   */
  anticlockwise?: boolean;
}

declare module './draftNode.ts' {
  interface DraftNodes {
    [DB.ROUNDED_RECT]: Shape<'scale' | 'alpha'> & { rect: Rect & { radius: number } };
    [DB.ARC]: Shape<'scale' | 'alpha'> & { arc?: Arc };
    [DB.TRIANGLE]: Shape & { size?: Pair };
    [DB.POLYGON]: Shape & { points: number[] | PointData[] };
    [DB.LINE]: NodeKeys<Graphics, 'pos' | 'children'> & Pick<Paint, 'lineStyle'> & { posTo?: Pair };
    /**
     * `size` is left out of the general keys because it sets the width and height of the stretched
     * picture here.
     */
    [DB.BUTTON_9]: NodeKeys<Button9, Exclude<Shown, 'size'> | 'interactive' | 'children'> & ButtonKeys & { rect: Borders; size?: Pair };
    [DB.SCROLL_CONTAINER]: NodeKeys<ScrollContainer, 'pos' | 'scale' | 'angle' | 'interactive' | 'children'> & { scroll: ScrollConfig };
    [DB.VIDEO]: NodeKeys<VideoSprite, Shown | 'tint' | 'interactive' | 'cursor' | 'filter' | 'children' | 'resize' | 'mask'> &
      VideoOptions & { key: string };
  }
}

registerNodes({
  [DB.ROUNDED_RECT](node, build) {
    const { x, y, w, h, radius } = node.rect;
    return asShape(new Graphics().roundRect(x, y, w, h, radius), node, build);
  },

  [DB.ARC]({ arc, ...node }, build) {
    // Without an arc there is no path to fill, but the node still gets its keys and behaves as a
    // button.
    if (!arc) return asButton(setUp(new Graphics(), node, build), node);
    return asShape(new Graphics().arc(arc.cx, arc.cy, arc.radius, arc.startAngle, arc.endAngle, arc.anticlockwise), node, build);
  },

  [DB.TRIANGLE]({ size, ...node }, build) {
    // The triangle is centred on its origin and points up: [100, 80] gives the corners (-50, 40),
    // (0, -40) and (50, 40).
    const { x: w, y: h } = pair(size, 0);
    return asShape(new Graphics().poly([-w / 2, h / 2, 0, -h / 2, w / 2, h / 2]), node, build);
  },

  [DB.POLYGON]: (node, build) => asShape(new Graphics().poly(node.points), node, build),

  // Both points are in the parent's coordinates. `pos` is taken out of the keys, because `setUp`
  // would otherwise move the line by it a second time: a start at (10, 20) would appear at (20,
  // 40).
  [DB.LINE]({ pos, posTo, lineStyle, ...node }, build) {
    const [from, to] = [pair(pos, 0), pair(posTo, 0)];
    const line = new Graphics();
    if (lineStyle) line.moveTo(from.x, from.y).lineTo(to.x, to.y).stroke(lineStyle);
    return setUp(line, node, build);
  },

  [DB.BUTTON_9](node, build) {
    const { x: width, y: height } = pair(node.size, 1);
    const button = new Button9({ ...node, width, height, anchor: pair(node.anchor, 0.5) });
    // The draft's `zIndex` orders the picture among the button's own children, for example to put
    // it behind a label. It is hidden from `setUpParts` so that it does not apply to the button as
    // well.
    if (node.zIndex !== undefined) button.bg.zIndex = node.zIndex;
    return enable(setUpParts(button, { ...node, zIndex: undefined }, build), node);
  },

  [DB.SCROLL_CONTAINER](node, build) {
    const container = new ScrollContainer(node.scroll, node.interactive);
    // Registered before `setUp`, so the container is already in the build's content when its keys
    // are applied.
    register(container, node.name, build.content);
    // `resize` measures the content, so it must come after `setUp`. If the content is longer than
    // the frame, it also replaces the draft's position along the scroll axis.
    setUp(container, node, build).resize();
    return container;
  },

  [DB.VIDEO](node, build) {
    const video = setUp(new VideoSprite(Game.cache.getTexture(node.key), node), node, build);
    tapToClick(video);
    return video;
  },
});
