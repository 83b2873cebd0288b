/*
 * Draws small skeletons on a stage and compares pixels, bounds, tap targets and track times with
 * expected values. Before each test the stage is emptied and the shared `view` is replaced, so
 * tests start from the setup pose; a test that needs an altered skeleton file clones the shared
 * one and assigns its own view. Changes to a bone, slot or skin reach the display objects only
 * with the next update, hence the many calls of `update(0)`. Tests of timing call
 * `advanceSkeletons` on the stage instead, which finds the visible skeletons itself.
 */
import { Container, Sprite, Texture } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { makeSkeleton, skeletonFile } from '#test/skeleton';
import { openStage, pixelOf, tap } from '#test/stage';
import { Game } from '../game/index.ts';
import { advanceSkeletons, SkeletonView } from './skeletonView.ts';

const RED = [255, 0, 0, 255];
const GREEN = [0, 255, 0, 255];
const BLUE = [0, 0, 255, 255];
const YELLOW = [255, 255, 0, 255];
const NOTHING = [0, 0, 0, 0];

let view: SkeletonView;
/** Returns the colour at a point in skeleton coordinates (y points up). */
const colorAt = (x: number, y: number) => pixelOf(view, x, -y);
/**
 * Replaces the animation on track 0, so its time starts at 0 again: after `play('blink', 0.1)`,
 * `play('blink', 1)` shows the pose at 1 s, not at 1.1 s.
 */
const play = (name: string, seconds: number) => {
  view.state.setAnimation(0, name, false);
  view.update(seconds);
};

beforeAll(openStage);
beforeEach(() => {
  Game.stage.removeChildren();
  view = Game.stage.addChild(new SkeletonView(makeSkeleton()));
});

test('a skeleton draws its pictures at its bones and in slot order', () => {
  // The eye overlaps the head at (10, 40). Yellow there proves that the later slot is drawn on
  // top.
  expect([colorAt(0, 0), colorAt(17, 40), colorAt(10, 40)]).toEqual([RED, BLUE, YELLOW]);
});

test('pictures change with the animation and with the skin', () => {
  play('blink', 0.1);
  expect(colorAt(10, 40)).toEqual(RED);
  play('blink', 1);
  expect(colorAt(10, 40)).toEqual(BLUE);
  view.skeleton.setSkinByName('green');
  view.update(0);
  expect(colorAt(0, 0)).toEqual(GREEN);
});

test('the bounds cover only what is visible, but an emptied slot keeps its size', () => {
  const height = () => Math.round(view.getLocalBounds().height);
  expect(height()).toBe(60);
  // `show` keeps the old sprite as a child with alpha 0 and only makes the slot not measurable.
  // The skeleton's bounds therefore skip it, while the slot itself still reports its width of 20.
  view.skeleton.findSlot('head')!.setAttachment(null as never);
  view.update(0);
  expect([height(), view.slot('head')!.width]).toEqual([52, expect.closeTo(20)]);
});

test('tint, alpha and drawing order follow the skeleton', () => {
  view.skeleton.findSlot('body')!.color.set(1, 1, 1, 0.5);
  // The tint multiplies the picture's colour: blue (0, 0, 1) times yellow (1, 1, 0) gives opaque
  // black.
  view.skeleton.findSlot('head')!.color.set(1, 1, 0, 1);
  view.update(0);
  // A precision of -1 allows a difference of less than 5, because half of 255 is not a whole
  // number.
  expect(colorAt(0, 0)[3]).toBeCloseTo(128, -1);
  expect(colorAt(17, 40)).toEqual([0, 0, 0, 255]);
  view.skeleton.findBone('neck')!.y = 10;
  // Resets colours, pictures and drawing order but not bones, so the head loses its tint and stays
  // where it overlaps the body.
  view.skeleton.setSlotsToSetupPose();
  view.update(0);
  expect(colorAt(5, 8)).toEqual(BLUE);
  play('swap', 0.1);
  expect(colorAt(5, 8)).toEqual(RED);
});

test('a mesh deforms with its bones', () => {
  const file = structuredClone(skeletonFile) as any;
  const corners = [-10, -10, 10, -10, 10, 10, -10, 10];
  file.skins[0].attachments.head.head = {
    type: 'mesh',
    path: 'square2',
    uvs: [0, 1, 1, 1, 1, 0, 0, 0],
    triangles: [0, 1, 2, 2, 3, 0],
    // The upper corners are attached to a different bone than the lower ones.
    vertices: [0, 1, 2, 3].flatMap((i) => {
      const onTop = i > 1;
      // Each vertex consists of a bone count, a bone index, x, y and a weight. Corner (10, 10), at
      // i = 2, becomes [1, 2, 5, 0, 1], relative to bone 2. The list has 20 numbers where `uvs`
      // has 8, which is how the library recognises a weighted mesh.
      return [1, onTop ? 2 : 1, corners[i * 2]! - (onTop ? 5 : 0), corners[i * 2 + 1]! - (onTop ? 10 : 0), 1];
    }),
    hull: 4,
  };
  view = Game.stage.addChild(new SkeletonView(makeSkeleton(file)));
  expect([colorAt(17, 40), colorAt(17, 60)]).toEqual([BLUE, NOTHING]);
  // Moves only the upper two corners, so the square is stretched over (17, 60) and still covers
  // (17, 40).
  view.skeleton.findBone('top')!.y += 20;
  view.update(0);
  expect([colorAt(17, 40), colorAt(17, 60)]).toEqual([BLUE, BLUE]);
});

test('a clipping shape clips the slots up to its end slot', () => {
  const file = structuredClone(skeletonFile) as any;
  // The shape must come first in the drawing order, because it clips only slots drawn after it.
  file.slots.unshift({ name: 'window', bone: 'root', attachment: 'window' });
  file.skins[0].attachments.window = {
    window: { type: 'clipping', end: 'body', vertexCount: 4, vertices: [-10, -10, 0, -10, 0, 10, -10, 10] },
  };
  view = Game.stage.addChild(new SkeletonView(makeSkeleton(file)));
  expect([colorAt(-5, 0), colorAt(5, 0), colorAt(17, 40)]).toEqual([RED, NOTHING, BLUE]);
  // Without a clipping attachment in the drawing order, `clip` passes null to `cut`, which removes
  // the mask from the body.
  view.skeleton.findSlot('window')!.setAttachment(null as never);
  view.update(0);
  expect(colorAt(5, 0)).toEqual(RED);
});

test('a child of a slot follows the bone, and is visible while the slot has a picture', () => {
  const socket = view.slot('socket')!;
  // `Texture.WHITE` is a single pixel, so the scale makes the hat 16 units wide.
  const hat = socket.addChild(new Sprite({ texture: Texture.WHITE, anchor: 0.5, scale: 16 }));
  expect(colorAt(15, 55)).toEqual(NOTHING);
  play('wear', 0.1);
  expect(colorAt(15, 55)).toEqual([255, 255, 255, 255]);
  view.skeleton.findBone('neck')!.x += 50;
  view.update(0);
  expect([hat.getGlobalPosition().x, socket.x].map(Math.round)).toEqual([65, 65]);
  // With the track still set, `update(0)` would apply `wear` again over the setup pose.
  view.state.clearTracks();
  view.skeleton.setToSetupPose();
  view.update(0);
  expect(colorAt(65, 55)).toEqual(NOTHING);
});

test('a slot that a game has emptied stays empty when the animation changes its picture', () => {
  const eye = view.slot('eye')!;
  // The slot's own picture is among these children. `refresh` leaves a destroyed picture alone, so
  // the blue head shows instead of the red that `blink` otherwise draws here.
  for (const child of eye.removeChildren()) child.destroy();
  play('blink', 0.1);
  expect(colorAt(10, 40)).toEqual(BLUE);
});

test('a slot reports its scale and rotation, with the y axis flipped', () => {
  view.skeleton.findBone('neck')!.rotation = 90;
  view.skeleton.findBone('neck')!.scaleX = 2;
  view.update(0);
  const { scale, rotation } = view.slot('head')!;
  // The slot's matrix is a = 0, b = -2, c = -1, d = 0. Its determinant of -2 makes `scale.y`
  // negative, and the rotation is atan2(-2, 0), a quarter turn the other way.
  expect([scale.x, scale.y, rotation]).toEqual([expect.closeTo(2), expect.closeTo(-1), expect.closeTo(-Math.PI / 2)]);
});

test('pointer events hit the visible pictures, and children of slots first', async () => {
  const touched: string[] = [];
  view.position.set(500, 500);
  view.eventMode = 'static';
  view.on('tap', ({ target }) => touched.push(target.label || 'figure'));
  await tap({ x: 500, y: 500 });
  await tap({ x: 530, y: 500 });
  expect(touched).toEqual(['figure']);
  view.slot('head')!.eventMode = 'static';
  // Besides listening, this call of `on` sets `interactiveChildren` on the view. Until then the
  // view itself was the target of each tap.
  view.slot('head')!.on('tap', () => touched.push('head'));
  await tap({ x: 517, y: 460 });
  // `splice(0)` also empties the list, so that the last check sees only the tap on the badge.
  expect(touched.splice(0)).toContain('head');
  const badge = new Sprite({ texture: Texture.WHITE, anchor: 0.5, scale: 8, label: 'badge', eventMode: 'static' });
  view.slot('body')!.addChild(badge);
  await tap({ x: 500, y: 500 });
  expect(touched).toEqual(['badge']);
});

test('only visible skeletons advance, and they do not jump when shown again', () => {
  const shelf = Game.stage.addChild(new Container());
  shelf.addChild(view);
  const time = () => view.state.getCurrent(0)!.trackTime;
  view.state.setAnimation(0, 'nod', true);
  advanceSkeletons(Game.stage, 0.2);
  shelf.visible = false;
  // `findShown` stops at the hidden shelf, so these 5 seconds are lost. The later step of 5 is cut
  // to `delayLimit`, which gives 0.2 + 0.1 = 0.3.
  advanceSkeletons(Game.stage, 5);
  expect(time()).toBeCloseTo(0.2);
  shelf.visible = true;
  view.delayLimit = 0.1;
  advanceSkeletons(Game.stage, 5);
  expect(time()).toBeCloseTo(0.3);
});

test('a skeleton inside the slot of another one is animated', () => {
  // Adding the guest puts the body's slot into `filledSlots`, the only slots that `findShown`
  // searches.
  const guest = view.slot('body')!.addChild(new SkeletonView(makeSkeleton()));
  guest.state.setAnimation(0, 'nod', true);
  advanceSkeletons(Game.stage, 0.2);
  expect(guest.state.getCurrent(0)!.trackTime).toBeCloseTo(0.2);
});

test('a skeleton can be destroyed during an update, and an error stops only the skeleton that caused it', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [first, second, third] = [0, 1, 2].map(() => Game.stage.addChild(new SkeletonView(makeSkeleton())));
  for (const figure of [first!, second!, third!]) figure.state.setAnimation(0, 'nod', false);
  first!.state.addListener({ event: () => second!.destroy({ children: true }) });
  // Mocked after construction, because the constructor already calls `update(0)`.
  vi.spyOn(first!.skeleton, 'updateWorldTransform').mockImplementation(() => {
    throw new Error('broken bone');
  });
  // The list of views is collected before the first update, so it still holds `second` when
  // `first` destroys it; its `update` then returns at once. The error switches off `autoUpdate` of
  // `first`, so the next call skips it and reports nothing more.
  advanceSkeletons(Game.stage, 0.6);
  advanceSkeletons(Game.stage, 0.1);
  expect(third!.state.getCurrent(0)!.trackTime).toBeCloseTo(0.7);
  expect(report).toHaveBeenCalledOnce();
});

test('a clipping shape that ends on its own slot clips all following slots', () => {
  const file = structuredClone(skeletonFile) as any;
  file.slots.unshift({ name: 'window', bone: 'root', attachment: 'window' });
  file.skins[0].attachments.window = {
    window: { type: 'clipping', end: 'window', vertexCount: 4, vertices: [-10, -10, 0, -10, 0, 10, -10, 10] },
  };
  view = Game.stage.addChild(new SkeletonView(makeSkeleton(file)));
  expect([colorAt(-5, 0), colorAt(5, 0), colorAt(17, 40)]).toEqual([RED, NOTHING, NOTHING]);
});

test("a slot's dark colour replaces black in each channel", () => {
  const file = structuredClone(skeletonFile) as any;
  Object.assign(file.slots[0], { color: 'ccffffff', dark: '336699' });
  view = Game.stage.addChild(new SkeletonView(makeSkeleton(file)));
  // The body's picture is pure red, so its red channel takes the light colour, 0xcc, while green
  // and blue take the dark colour's 0x66 and 0x99.
  expect([colorAt(0, 0), colorAt(17, 40)]).toEqual([[0xcc, 0x66, 0x99, 255], BLUE]);
});
