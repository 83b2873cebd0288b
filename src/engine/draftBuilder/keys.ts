import type { Container } from 'pixi.js';
import { FilterUtils } from '../filter.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from '../ui/click.ts';
import type { Point } from '../utils/busEvents.ts';
import { Utils } from '../utils/utils.ts';
import type { CommonKeys, NodeKeys, Pair } from './draftNode.ts';
import { addChildren, type Build } from './nodes.ts';

type AnyKeys = NodeKeys<any, keyof CommonKeys>;

/** Converts a key's value to a point. A list that does not have one or two numbers is replaced by the default. */
export function pair(value: Pair | undefined, usual: number): Point {
  const [x = usual, y = x] = typeof value === 'number' ? [value] : value && value.length <= 2 ? value : [];
  return { x, y };
}

/** How each key is applied. The order matters: `size` overrides `scale`. */
const KEYS: { [K in keyof AnyKeys]: (object: any, value: NonNullable<AnyKeys[K]>) => void } = {
  name: (object, name) => (object.label = name),
  events: listen,
  pos: (object, pos) => object.position.copyFrom(pair(pos, 0)),
  scale: (object, scale) => object.scale.copyFrom(pair(scale, 1)),
  alpha: (object, alpha) => (object.alpha = alpha),
  anchor: (object, anchor) => object.anchor?.copyFrom(pair(anchor, 0)),
  angle: (object, angle) => (object.angle = angle),
  tint: (object, tint) => (object.tint = tint),
  skew: (object, skew) => object.skew.copyFrom(pair(skew, 0)),
  pivot: (object, pivot) => object.pivot.copyFrom(pair(pivot, 1)),
  size: stretch,
  visible: announceVisibility,
  zIndex: (object, zIndex) => (object.zIndex = zIndex),
  interactive: (object, interactive) => (object.eventMode = interactive ? 'static' : 'passive'),
  buttonMode: (object, isButton) => (object.cursor = isButton ? 'pointer' : null),
  cursor: (object, cursor) => (object.cursor = cursor),
  filter: (object, { name, params = [] }) => FilterUtils.add(object, name, ...params),
};

export function applyKeys<T extends Container>(object: T, node: AnyKeys): T {
  for (const key in KEYS) {
    const value = node[key as keyof AnyKeys];
    if (value !== undefined) (KEYS[key as keyof AnyKeys] as (object: T, value: unknown) => void)(object, value);
  }
  return object;
}

/** Applies the keys and adds the children. `resize` and `mask` are applied last, because they depend on the children. */
export function setUp<T extends Container>(object: T, node: AnyKeys, build: Build): T {
  object.allowChildren = true;
  applyKeys(object, node);
  if (node.children) addChildren(object, node.children, build);
  if (node.resize) Utils.resize(object, node.resize.w, node.resize.h);
  const mask = node.mask && build.content.get(node.mask);
  // Uses the alpha channel, so that the colours of the mask's picture do not matter.
  if (mask) object.setMask({ mask, channel: 'alpha' });
  return object;
}

/** Makes a shape behave like a button, with its cursor and click sound. */
export function asButton<T extends Container>(object: T, node: AnyKeys): T {
  if (node.interactive) object.cursor = node.cursor ?? 'pointer';
  soundOnClick(object, node.clickSound ?? CLICK_SOUND);
  tapToClick(object);
  return object;
}

/** Makes an area react to clicks. It has no click sound unless the draft names one. */
export function asSurface<T extends Container>(object: T, node: AnyKeys): T {
  if (node.interactive && node.clickSound) soundOnClick(object, node.clickSound);
  tapToClick(object);
  return object;
}

function listen(object: Container, events: NonNullable<AnyKeys['events']>): void {
  for (const [event, listener] of Object.entries(events)) if (listener) object.on(event, listener);
}

function stretch(object: Container, size: readonly number[]): void {
  if (!Array.isArray(size)) return;
  if (size.length !== 2) throw new Error('Invalid size data');
  object.width = size[0]!;
  object.height = size[1]!;
}

/** Sets the visibility. From then on, the object emits "onVisible" or "onInvisible" each time its visibility is set. */
function announceVisibility(object: Container, visible: boolean): void {
  object.visible = visible;
  const inherited = Object.getPrototypeOf(object);
  Object.defineProperty(object, 'visible', {
    get: () => Reflect.get(inherited, 'visible', object),
    set: (visible: boolean) => {
      Reflect.set(inherited, 'visible', visible, object);
      object.emit(visible ? 'onVisible' : 'onInvisible');
    },
  });
}
