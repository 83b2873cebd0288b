/*
 * Checks the results of DraftBuilder.build: which nodes can be found by name, when "create" is
 * emitted, how invalid drafts and missing textures end, and how pairs, visibility and aligned rows
 * are applied. Two small helpers make most of the drafts, and the results are read from `content`,
 * from the stage, or from spies and lists that listeners fill. The cache is replaced before each
 * test, because `build` falls back to the current `Game.cache` when it gets no cache of its own.
 */
import { Container, type Graphics } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { DB, DraftBuilder, type DraftNode, type DraftRoot } from './draftBuilder.ts';

beforeEach(() => {
  Game.cache = new Cache();
});

/**
 * `more` is spread last, so a test can add keys or override the ones set here.
 */
const circle = (name: string, more: object = {}): DraftNode => ({ type: DB.CIRCLE, name, circle: { radius: 5 }, ...more });
const box = (name: string, children: readonly DraftNode[], more: object = {}): DraftNode => ({
  type: DB.CONTAINER,
  name,
  children,
  ...more,
});

test('the root has all named nodes, and each node has its siblings and its own children', () => {
  const root = DraftBuilder.build({ name: 'screen', children: [box('left', [circle('ball')]), box('right', [circle('cube')])] });
  const { left, ball } = root.content;
  // A parent is listed before its children, and `get` is missing from the list because it is not
  // enumerable.
  expect(Object.keys(root.content)).toEqual(['screen', 'left', 'ball', 'right', 'cube']);
  expect(Object.keys(left.content)).toEqual(['left', 'right']);
  expect(Object.keys(left.childrenContent)).toEqual(['ball']);
  expect(root.content.get('ball')).toBe(ball);
  // The content object has no prototype, so names that ordinary objects inherit are not mistaken
  // for nodes.
  expect(root.content.get('toString')).toBeNull();
});

test.each<{ name: string; draft: DraftRoot; created: string[] }>([
  {
    name: 'the later of two siblings',
    draft: { children: [circle('ball', { alpha: 0.1 }), circle('ball', { alpha: 0.2 })] },
    created: ['ball 0.2'],
  },
  {
    name: 'the container, not its child',
    draft: { children: [box('ball', [circle('ball', { alpha: 0.1 })])] },
    created: ['ball 1'],
  },
  {
    name: 'the node inside, not the root',
    draft: { name: 'ball', children: [circle('ball', { alpha: 0.1 })] },
    created: ['ball 0.1'],
  },
])('nodes with the same name: $name is used', ({ draft, created }) => {
  // The spy still calls the real `emit`. It sits on the prototype, so it sees the events of every
  // node, including nodes that lost their name to another one.
  const emit = vi.spyOn(Container.prototype, 'emit');
  const root = DraftBuilder.build(draft);
  const calls = emit.mock.calls.filter(([event]) => event === 'create').map(([, node]) => `${node.label} ${node.alpha}`);
  emit.mockRestore();
  expect(calls).toEqual(created);
  // The expected text holds the label and the alpha, so "ball 0.2" gives 0.2 here. A container
  // without the key `alpha` keeps the default of 1.
  expect(root.content.get('ball')!.alpha).toBe(Number(created[0]!.split(' ')[1]));
});

test('"create" is emitted for each named node after the whole screen is built and attached', () => {
  const layer = new Container({ label: 'layer' });
  // The unnamed container comes first, so the test passes only if the layer is found by its name
  // and not by its place.
  const stage = new Container({ children: [new Container(), layer] });
  const steps: string[] = [];
  // The parent of the node is the root, and the parent of the root is the layer. If "create" came
  // before the root was attached, the second parent would be null and this would throw.
  const create = (node: Container) => steps.push(`${node.label} under ${node.parent!.parent!.label}`);
  const root = DraftBuilder.build(
    { parent: 'layer', children: [circle('a', { events: { create } }), circle('b', { events: { create } })] },
    stage,
    () => steps.push('built'),
  );
  expect(root.parent).toBe(layer);
  expect(steps).toEqual(['built', 'a under layer', 'b under layer']);
  // A parent name that is not found falls back to the container passed to `build`.
  expect(DraftBuilder.build({ parent: 'nowhere' }, stage).parent).toBe(stage);
});

test.each<{ node: any; error: string }>([
  { node: { type: 99 }, error: 'Invalid type: [99]' },
  { node: {}, error: 'Invalid type: [undefined]' },
  { node: { type: DB.CONTAINER, size: [100] }, error: 'Invalid size data' },
  { node: { type: DB.TILING_SPRITE, key: 'none' }, error: 'Invalid texture' },
  { node: { type: DB.SPINE, key: 'none' }, error: 'Invalid spine data: none' },
  { node: { type: DB.CONTAINER, align: 'vertical' }, error: 'DB.CONTAINER "align" must also have an "anchor"' },
])('an invalid draft adds nothing to the stage: $error', ({ node, error }) => {
  const stage = new Container();
  const create = vi.fn();
  // The valid circle is built before the bad node throws. The root is attached, and "create"
  // emitted, only after the whole tree exists, so neither happens here.
  expect(() => DraftBuilder.build({ children: [circle('before', { events: { create } }), node] }, stage)).toThrow(error);
  expect(stage.children).toEqual([]);
  expect(create).not.toHaveBeenCalled();
});

test('a missing texture leaves an empty sprite and is reported once', () => {
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  const cow: DraftNode = { type: DB.SPRITE, name: 'cow', key: 'kow' };
  const { content } = DraftBuilder.build({ children: [cow, circle('ball'), cow] });
  expect(Object.keys(content)).toEqual(['cow', 'ball']);
  // Both cows ask for the same missing key, yet exactly one call with one argument is expected.
  expect(complain.mock.calls).toEqual([[expect.stringContaining('"kow"')]]);
  complain.mockRestore();
});

test.each([
  { value: 0.4, scale: [0.4, 0.4], pos: [0.4, 0.4] },
  { value: [0.4], scale: [0.4, 0.4], pos: [0.4, 0.4] },
  { value: [3, 2], scale: [3, 2], pos: [3, 2] },
  { value: [3, 2, 1], scale: [1, 1], pos: [0, 0] },
])('$value as a pair', ({ value, scale, pos }) => {
  // A single number, alone or in a list, is used for x and y. A list of three is rejected as a
  // whole, so the scale falls back to 1 and the position to 0.
  const { node } = DraftBuilder.build({ children: [circle('node', { scale: value, pos: value })] }).content;
  expect([node.scale.x, node.scale.y]).toEqual(scale);
  expect([node.x, node.y]).toEqual(pos);
});

test('a node with the key "visible" emits an event each time its visibility is set afterwards', () => {
  const told: string[] = [];
  const events = { onVisible: () => told.push('shown'), onInvisible: () => told.push('hidden') };
  const { watched, free } = DraftBuilder.build({
    children: [box('watched', [], { visible: true, events }), box('free', [], { events })],
  }).content;
  // The draft's own value is set before the property is replaced, so building the node emits
  // nothing.
  expect(told).toEqual([]);
  watched.visible = true;
  watched.visible = false;
  // This node has listeners but no key `visible`, so its property was never replaced and the
  // change stays silent.
  free.visible = false;
  expect(told).toEqual(['shown', 'hidden']);
  expect(watched.visible).toBe(false);
});

test.each([
  { name: 'the default gap is 10', gap: undefined, places: [-210, -100, 110] },
  { name: 'the last gap is repeated', gap: [5, 20], places: [-212.5, -107.5, 112.5] },
  { name: 'a hidden child keeps its length', gap: 0, hidden: true, places: [-110, -10, 200] },
])('children in a row: $name', ({ gap, hidden = false, places }) => {
  const widths = [100, 200, 100];
  // The flag `hidden` affects only the middle child.
  const children = widths.map(
    (w, i): DraftNode => ({ type: DB.RECT, name: `${i}`, rect: { x: 0, y: 0, w, h: 10 }, visible: !hidden || i !== 1 }),
  );
  const { row } = DraftBuilder.build({
    children: [{ type: DB.CONTAINER, name: 'row', align: 'horizontal', anchor: [0.5, 0], gap, children }],
  }).content;
  // With gaps of 10 the row is 100 + 10 + 200 + 10 + 100 = 420 long. The anchor 0.5 puts half of
  // it before the origin, so the children start at -210, -100 and 110. Gaps of 5 and 20 make it
  // 425 long, which gives -212.5, -107.5 and 112.5.
  expect(row.children.map((child: Container) => child.x)).toEqual(places);

  // Widens the first child to 300, so the second one must move away once the row is told about it.
  // The check is a lower bound, so that it holds for every gap in the table.
  row.children[0].rect(0, 0, 300, 10).fill(0);
  row.emit('childUpdated');
  expect(row.children[1].x - row.children[0].x).toBeGreaterThanOrEqual(300);
});

test('invalid drafts do not compile', () => {
  // The type checker does the work here: a line marked as an expected error fails the check if it
  // compiles. The drafts are never built.
  const drafts: DraftNode[] = [
    // @ts-expect-error a sprite needs a key
    { type: DB.SPRITE, pos: 5 },
    // @ts-expect-error the key does not exist
    { type: DB.CONTAINER, childs: [] },
    // @ts-expect-error a container has no texture
    { type: DB.CONTAINER, key: 'box' },
  ];
  expect(drafts).toHaveLength(3);
  const { content } = DraftBuilder.build<{ ball: Graphics }>({ children: [circle('ball')] });
  // @ts-expect-error there is no node with this name
  expect(content.bell).toBeUndefined();
  // The circle helper uses a radius of 5, hence the width of 10.
  expect(content.ball.bounds.width).toBe(10);
});
