/*
 * Checks baking by reading sizes and single pixels of real renderings. Most cases build an object,
 * bake it, and then compare the picture, or the object's later appearance on the stage, with the
 * expected colours. The cases share one stage and one set of baked textures, so a picture that is
 * not destroyed would raise the counts expected by other cases. Colours are RGBA with
 * premultiplied alpha, so a half transparent colour has halved channels.
 */
import { Container, EventBoundary, Graphics, Rectangle, Sprite } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { openStage, pixelOf } from '#test/stage';
import { Game } from '../game/index.ts';
import { bakedCount, destroyTree } from './bakedTextures.ts';
import { ImageUtils } from './imageUtils.ts';

beforeAll(openStage);

/** Returns a moved and rotated container with two rectangles, each 40 units wide: red on the left and blue on the right. */
const flag = () =>
  new Container({
    position: { x: 300, y: 200 },
    rotation: 1,
    children: [new Graphics().rect(0, 0, 40, 20).fill(0xff0000), new Graphics().rect(40, 0, 40, 20).fill(0x0000ff)],
  });

test('a baked texture shows the object unrotated, as a whole or in part, and is destroyed with its sprite', () => {
  const object = flag();
  const whole = ImageUtils.bakeTextureToSprite(object);
  // The region is in the object's own coordinates. It spans x 30 to 50, so its pixel 15 lies at
  // 45, in the blue half.
  const part = ImageUtils.bakeTextureToSprite(object, new Rectangle(30, 0, 20, 20));
  expect([whole.width, whole.height, part.width]).toEqual([80, 20, 20]);
  expect([pixelOf(whole, 5, 5), pixelOf(whole, 75, 5), pixelOf(part, 15, 5)]).toEqual([
    [255, 0, 0, 255],
    [0, 0, 255, 255],
    [0, 0, 255, 255],
  ]);
  // Drawing makes the object a render group for a moment, which must not remain.
  expect(object.isRenderGroup).toBe(false);
  expect(bakedCount()).toBe(2);
  destroyTree(whole);
  destroyTree(part);
  expect(bakedCount()).toBe(0);
});

test('pixelWidthsArray returns the opaque part of each row', () => {
  const object = new Container({
    children: [
      new Graphics().rect(0, 0, 100, 3).fill({ color: 0, alpha: 0.01 }),
      new Graphics().rect(10, 1, 1, 1).fill(0xffffff),
      new Graphics().rect(20, 1, 1, 1).fill(0x000000),
      new Graphics().rect(0, 2, 100, 1).fill(0x00ff00),
    ],
  });
  // Only alpha counts, so the black pixel is as opaque as the white one. They are at 10 and 20,
  // which gives a width of 20 - 10 + 1 = 11 and leaves 100 - 1 - 20 = 79 on the right. A row
  // without opaque pixels, like the first, has 0 on both sides too.
  expect(ImageUtils.pixelWidthsArray(object)).toEqual([
    { width: 0, left: 0, right: 0 },
    { width: 11, left: 10, right: 79 },
    { width: 100, left: 0, right: 0 },
  ]);
  expect(bakedCount()).toBe(0);
});

test('baking ignores a mask outside the object, and does not remove it', () => {
  const object = flag();
  const mask = new Graphics().rect(290, 190, 350, 300).fill(0);
  const screen = Game.stage.addChild(new Container({ children: [mask, object] }));
  object.mask = mask;
  Game.renderer.render(Game.stage);
  // The mask is a sibling of the object and not inside it, so it must not clip the picture.
  const picture = ImageUtils.bakeTextureToSprite(object);
  expect([object.width, object.height, picture.width, picture.height]).toEqual([80, 20, 80, 20]);
  expect(pixelOf(picture, 75, 5)).toEqual([0, 0, 255, 255]);
  expect(object.mask).toBe(mask);
  destroyTree(picture);
  destroyTree(screen);
});

test.each([
  ['an object', []],
  ['an object with a render group in it', ['part']],
  ['a render group', ['object']],
])('after baking, %s has its old position and colours, and receives touches before the next frame', (_, groups) => {
  const own = (label: string) => ({ label, isRenderGroup: groups.includes(label) });
  const part = new Container({ ...own('part'), x: 30, eventMode: 'static', children: [new Graphics().rect(0, 0, 40, 20).fill(0xff0000)] });
  const object = new Container({ ...own('object'), x: 100, y: 50, children: [part] });
  const screen = Game.stage.addChild(new Container({ x: 10, alpha: 0.5, children: [object] }));
  const color = () => {
    Game.renderer.render(Game.stage);
    return pixelOf(Game.stage, 150, 60);
  };
  const before = color();
  Game.renderer.render(Game.stage);
  destroyTree(ImageUtils.snapshot(object));
  // No frame is rendered before this test, so it relies on the transforms that baking put back.
  // The part begins at x 10 + 100 + 30 = 140 and is 40 wide, so it contains the point.
  expect(new EventBoundary(Game.stage).hitTest(150, 60)?.label).toBe('part');
  expect(color()).toEqual(before);
  destroyTree(screen);
});

test('baking an object does not affect changes of other objects before the next frame', () => {
  const square = (color: number) => new Graphics().rect(0, 0, 20, 20).fill(color);
  const [red, blue] = [0xff0000, 0x0000ff].map((color) => Game.renderer.renderer.generateTexture(square(color)));
  const changing = new Sprite(red);
  const object = new Graphics().rect(0, 0, 40, 40).fill(0x00ff00);
  const neighbours = new Container({ isRenderGroup: true, x: 100, children: [changing, new Sprite({ texture: blue, x: 50 })] });
  const screen = Game.stage.addChild(new Container({ children: [object, neighbours] }));
  Game.renderer.render(Game.stage);
  // Both changes are still pending during baking. `neighbours` is a render group under the same
  // parent group as the object, so its transforms are updated when the object is put back, but the
  // new texture must still be noticed in the next frame.
  changing.texture = blue!;
  changing.y = 10;
  destroyTree(ImageUtils.snapshot(object));
  Game.renderer.render(Game.stage);
  // The sprite now covers y 10 to 30, so this point is blue only if both the move and the new
  // texture have arrived.
  expect(pixelOf(Game.stage, 110, 20)).toEqual([0, 0, 255, 255]);
  destroyTree(screen);
});

test.each(['before it is on the screen', 'after it was on the screen'])(
  'a sprite that is baked %s has the right texture and keeps its place',
  (when) => {
    const square = Game.renderer.renderer.generateTexture(new Graphics().rect(0, 0, 20, 20).fill(0xffffff));
    const sprite = new Sprite({ texture: square, anchor: 0.5, x: 200, y: 100, scale: 2, angle: 90, alpha: 0.5, tint: 0xff8000 });
    const screen = Game.stage.addChild(new Container({ x: 50, children: when.startsWith('after') ? [sprite] : [] }));
    Game.renderer.render(Game.stage);
    const picture = ImageUtils.bakeTextureToSprite(sprite);
    screen.addChild(sprite);
    Game.renderer.render(Game.stage);
    // On the stage, the sprite covers x 230 to 270 and y 80 to 120. The point is near a corner, so
    // it would be empty if the scale were lost.
    expect([pixelOf(picture, 2, 2), pixelOf(Game.stage, 265, 115)]).toEqual([
      [127, 64, 0, 127],
      [127, 64, 0, 127],
    ]);
    destroyTree(picture);
    destroyTree(screen);
  },
);

/** Waits until the app has stored the pixels of the baked textures, and then loses and restores the graphics context. */
async function resetCard(baked: readonly Container[]): Promise<void> {
  // Baking does not wait until the pixels are stored, and a reset before that could lose the
  // picture.
  for (const { texture } of baked as Sprite[]) await expect.poll(() => texture.source.resource).toBeTruthy();
  const { canvas, gl } = Game.renderer.renderer;
  const card = gl.getExtension('WEBGL_lose_context')!;
  // The timeout lets other listeners of the same event finish first.
  const after = (event: string) => new Promise((done) => canvas.addEventListener(event, () => setTimeout(done), { once: true }));
  card.loseContext();
  await after('webglcontextlost');
  card.restoreContext();
  await after('webglcontextrestored');
}

test('a baked texture is restored after the graphics card is reset', async () => {
  const picture = ImageUtils.bakeTextureToSprite(new Graphics().rect(0, 0, 10, 10).fill({ color: 0xff0000, alpha: 0.6 }));
  expect(pixelOf(picture, 5, 5)).toEqual([153, 0, 0, 153]);
  await resetCard([picture]);
  expect(pixelOf(picture, 5, 5)).toEqual([153, 0, 0, 153]);
  destroyTree(picture);
});

test('a baked texture with `shrinks` looks right at a small scale, also after the graphics card is reset', async () => {
  const stripes = new Container({ children: Array.from({ length: 8 }, (_, i) => new Graphics().rect(i * 8 + 2, 0, 4, 64).fill(0xffffff)) });
  const picture = ImageUtils.bakeTextureToSprite(stripes, new Rectangle(0, 0, 64, 64), { shrinks: true });
  const small = new Container({ children: [picture] });
  picture.scale.set(1 / 16);
  const grey = () => pixelOf(small, 2, 2)[3]!;
  // Each pixel averages 16 by 16 texels, half of them white, which gives about 128. Without
  // mipmaps, it would depend on the few texels around x 40, which lie in a gap between two
  // stripes.
  expect(grey()).toBeCloseTo(128, -1);
  await resetCard([picture]);
  expect(grey()).toBeCloseTo(128, -1);
  destroyTree(small);
});

test('after the graphics card is reset, every texture unit shows its own texture', async () => {
  const row = new Container();
  const units = Game.renderer.renderer.limits.maxBatchableTextures;
  // Uses as many textures as fit into one batch, so that every unit is occupied.
  for (let i = 0; i < units; i++) row.addChild(ImageUtils.bakeTextureToSprite(flag())).x = i * 80;
  const colors = () => row.children.map(({ x }) => pixelOf(row, x + 5, 5));
  const before = colors();
  await resetCard(row.children);
  expect(colors()).toEqual(before);
  destroyTree(row);
});

test('an object can be baked off the stage, changed, baked again and destroyed', () => {
  const object = new Container({ children: [...flag().children] });
  const frame = new Container({ children: [new Graphics().rect(0, 0, 40, 20).fill(0), object] });
  object.mask = frame.children[0]!;
  // This mask is inside the baked object, so it does clip. It covers the left 40 units, and the
  // fixed region keeps the picture 80 wide.
  const picture = ImageUtils.bakeTextureToSprite(frame, new Rectangle(0, 0, 80, 20));
  expect([pixelOf(picture, 5, 5)[3], pixelOf(picture, 75, 5)[3]]).toEqual([255, 0]);
  // Widens the mask to 80 units. The next picture must show this, although the same objects were
  // drawn before.
  (frame.children[0] as Graphics).rect(40, 0, 40, 20).fill(0);
  const whole = ImageUtils.bakeTextureToSprite(frame);
  expect(pixelOf(whole, 75, 5)).toEqual([0, 0, 255, 255]);
  for (const root of [picture, whole, frame]) destroyTree(root);
});

test('markRow adds a picture of the object with the row in white', () => {
  const parent = new Container();
  expect(ImageUtils.markRow(flag(), 3, parent)).toEqual(new Array(20).fill(80));
  // The picture is 80 by 20 and lies at (-40, -20), so row 3 is at y -17 and the unmarked row
  // below it at -16.
  expect([pixelOf(parent, -35, -17), pixelOf(parent, -35, -16)]).toEqual([
    [255, 255, 255, 255],
    [255, 0, 0, 255],
  ]);
  destroyTree(parent);
});
