import type { ColorSource, Container, FederatedPointerEvent, Graphics, NineSliceSprite, Sprite, Text, TilingSprite } from 'pixi.js';
import type { Spine } from '../animations/spine.ts';
import type { FilterName } from '../filter.ts';
import type { Button, ButtonFrames } from '../ui/button.ts';
import type { RichText, RichTextOptions } from '../ui/richText.ts';
import type { StyleRecord } from '../utils/commonStyles.ts';
import type { DraftContainer, DraftContent } from './draftContent.ts';
import type { Rect } from './rect.ts';
import type { Borders } from './widgets/button9.ts';
import type { ClickableSprite } from './widgets/clickableSprite.ts';
import type { LabelOptions } from './widgets/label.ts';
import type { RadioGroup } from './widgets/radioGroup.ts';
import type { SwipeZone } from './widgets/swipeZone.ts';
import type { TextButton } from './widgets/textButton.ts';
import type { TextButton9 } from './widgets/textButton9.ts';

export enum DB {
  CONTAINER = 0,
  SPRITE = 1,
  TEXT = 2,
  BUTTON = 3,
  BUTTON_9 = 4,
  TEXT_BUTTON = 5,
  TEXT_BUTTON_9 = 6,
  RECT = 7,
  NINE_SLICE_PLANE = 8,
  CLICKABLE_SPRITE = 9,
  RICH_TEXT = 10,
  SPINE = 11,
  ROUNDED_RECT = 12,
  CIRCLE = 13,
  ARC = 14,
  TRIANGLE = 15,
  LINE = 16,
  TILING_SPRITE = 17,
  PERS = 18,
  FRIEND = 19,
  SWIPE_ZONE = 20,
  EMITTER = 21,
  RADIO_GROUP = 22,
  POLYGON = 23,
  PHYSICS_BLOCK = 24,
  PHYSICS_CIRCLE = 25,
  PHYSICS_CONTAINER = 26,
  SCROLL_CONTAINER = 27,
  VIDEO = 28,
}

/** One number for both axes, or a list with x and y. */
export type Pair = number | readonly number[];

export interface Fill {
  color: ColorSource;
  alpha?: number;
}

export interface Paint {
  /** Default: black. */
  beginFill?: Fill;
  lineStyle?: Fill & { width: number };
}

/** Properties that the builder adds to a node. */
export type Built<T extends Container = Container> = T & {
  /** Named nodes created in the same container, including this one. */
  content: DraftContent;
  /** Named children of this node. */
  childrenContent: DraftContent;
};

/** Listeners by event name. Any event of the renderer, the widget or the skeleton can be used. */
export interface DraftEvents<T extends Container> {
  /** Emitted when the whole screen is built and attached. */
  create?: (node: Built<T>) => void;
  click?: (event: FederatedPointerEvent) => void;
  tap?: (event: FederatedPointerEvent) => void;
  pointerdown?: (event: FederatedPointerEvent) => void;
  pointermove?: (event: FederatedPointerEvent) => void;
  pointerup?: (event: FederatedPointerEvent) => void;
  pointerupoutside?: (event: FederatedPointerEvent) => void;
  /**
   * `onVisible` is emitted each time `visible` is set to true, and `onInvisible` each time it is set to false. The draft must have the key `visible`.
   */
  onVisible?: () => void;
  onInvisible?: () => void;
  [event: string]: ((...args: any[]) => void) | undefined;
}

export interface CommonKeys {
  pos: Pair;
  scale: Pair;
  anchor: Pair;
  skew: Pair;
  pivot: Pair;
  /** In degrees, clockwise. */
  angle: number;
  alpha: number;
  tint: ColorSource;
  /** Width and height, in the coordinates of the parent. Overrides `scale`. */
  size: readonly number[];
  zIndex: number;
  interactive: boolean;
  cursor: string;
  /** Shows the cursor of a button. */
  buttonMode: boolean;
  /** Name of the node that masks this one. It must be built earlier, or be inside this one. */
  mask: string;
  /** Scales the node to fit a width, a height or both, and keeps its aspect ratio. */
  resize: { w?: number; h?: number };
  filter: { name: FilterName; params?: readonly unknown[] };
  /** Key of the sound for clicks. */
  clickSound: string;
  children: readonly DraftNode[];
}

/** Name, visibility and listeners of a node, and the common keys that its type supports. */
export type NodeKeys<T extends Container, K extends keyof CommonKeys> = Partial<Pick<CommonKeys, K>> & {
  name?: string;
  visible?: boolean;
  events?: DraftEvents<T>;
};

export type Shown = 'pos' | 'scale' | 'alpha' | 'anchor' | 'angle' | 'skew' | 'size' | 'zIndex';
export type Pressed = 'interactive' | 'cursor' | 'clickSound';

type ContainerNode = NodeKeys<DraftContainer, 'pos' | 'scale' | 'angle' | 'pivot' | 'size' | 'zIndex' | 'filter' | 'children' | 'mask'> & {
  /** Arranges the children in a row or column. Requires `anchor`: the fraction of the total length that lies before the origin. */
  align?: 'vertical' | 'horizontal';
  anchor?: Pair;
  /** Gap between the children, or a list of gaps, the last of which is repeated. Default: 10. */
  gap?: number | readonly number[];
};

export interface ButtonKeys {
  frames: ButtonFrames;
  clickSound?: string;
  enabled?: boolean;
}

interface LabelKeys extends Omit<LabelOptions, 'textAnchor' | 'textOffset'> {
  textAnchor?: Pair;
  textOffset?: Pair;
}

/** Draft of each node type. A module with node types of its own adds their drafts here and calls `registerNodes`. */
export interface DraftNodes {
  [DB.CONTAINER]: ContainerNode;
  [DB.SPRITE]: NodeKeys<Sprite, Shown | 'tint' | 'interactive' | 'buttonMode' | 'cursor' | 'filter' | 'children' | 'resize' | 'mask'> & {
    key: string;
  };
  [DB.TILING_SPRITE]: NodeKeys<TilingSprite, Shown | 'tint' | 'buttonMode' | 'cursor' | 'children' | 'mask'> & {
    key: string;
    tileScale?: Pair;
    tilePos?: Pair;
  };
  [DB.NINE_SLICE_PLANE]: NodeKeys<
    NineSliceSprite,
    'pos' | 'size' | 'scale' | 'anchor' | 'mask' | 'tint' | 'alpha' | 'angle' | 'children' | Pressed
  > & { key: string; rect: Borders };
  [DB.TEXT]: NodeKeys<Text, Shown | 'children' | 'mask'> & { text: string; style?: StyleRecord };
  [DB.RICH_TEXT]: NodeKeys<RichText, Shown | 'interactive' | 'cursor' | 'mask'> & RichTextOptions;
  [DB.SPINE]: NodeKeys<Spine, 'pos' | 'scale' | 'interactive' | 'resize' | 'mask'> & { key: string };

  [DB.BUTTON]: NodeKeys<Button, Shown | 'tint' | 'interactive' | 'children' | 'resize'> & ButtonKeys;
  [DB.TEXT_BUTTON]: NodeKeys<TextButton, Shown | 'tint' | 'interactive' | 'children'> & ButtonKeys & LabelKeys;
  [DB.TEXT_BUTTON_9]: NodeKeys<TextButton9, Exclude<Shown, 'size' | 'anchor'> | 'interactive' | 'children'> &
    ButtonKeys &
    LabelKeys & { rect: Borders; size: Pair };
  [DB.CLICKABLE_SPRITE]: NodeKeys<ClickableSprite, Shown | 'tint' | 'interactive' | 'children' | 'resize' | 'mask'> & {
    key: string;
    clickSound?: string;
  };
  [DB.RADIO_GROUP]: NodeKeys<RadioGroup, 'pos' | 'scale' | 'angle' | 'pivot' | 'size' | 'zIndex' | 'filter' | 'children'>;
  [DB.SWIPE_ZONE]: NodeKeys<SwipeZone, 'pos' | Pressed | 'mask'> & { rect: Rect };

  [DB.RECT]: NodeKeys<Graphics, 'pos' | 'scale' | 'alpha' | Pressed | 'mask' | 'children'> & { rect: Rect; beginFill?: Fill };
  [DB.CIRCLE]: NodeKeys<Graphics, 'pos' | 'scale' | 'alpha' | Pressed | 'children'> &
    Paint & { circle: { x?: number; y?: number; radius: number } };
}

/** Draft of one display object and its children. */
export type DraftNode = { [T in keyof DraftNodes]: { type: T } & DraftNodes[T] }[keyof DraftNodes];

/** Draft of a whole screen. */
export type DraftRoot = ContainerNode & {
  type?: DB.CONTAINER;
  /** Name of a node inside the parent that is passed to `build`. The screen is attached to this node and not to the parent itself. */
  parent?: string;
};
