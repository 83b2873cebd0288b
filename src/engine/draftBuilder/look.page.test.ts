/*
 * Draws one screen with many kinds of nodes in a real browser and saves it as a picture for a
 * person to look at. It has no assertions, so it fails only if a step throws. The setup bakes
 * shapes into textures and stores them in the cache, where the draft finds them by key. The test
 * then builds the screen, adds a filter, a baked copy and an emitter, advances the clocks by hand,
 * and exports the stage.
 */
import { Graphics, Rectangle, type Texture } from 'pixi.js';
import { beforeAll, test } from 'vitest';
import { commands } from 'vitest/browser';
import { click, openStage, press } from '../../../test/stage';
import type { AudioManager } from '../audioManager';
import { FilterName } from '../filter';
import { ColorFilter } from '../filters/colorFilter';
import { Game } from '../game';
import { CommonStyles } from '../utils/commonStyles';
import { ImageUtils } from '../utils/imageUtils';
import luckiest from '@fontsource/luckiest-guy/files/luckiest-guy-latin-400-normal.woff2?url';
import { DB, DraftBuilder } from './draftBuilder';
import { EmitterContainer } from './emitter';

/**
 * Turns a shape into a texture and stores it in `Game.cache`, the cache that `build` uses by
 * default. A draft can then use the shape through `key`, like a loaded picture.
 */
const bake = (g: Graphics, key: string): Texture => {
  const t = Game.renderer.renderer.generateTexture({ target: g, antialias: true });
  Game.cache.addTexture(key, t);
  return t;
};

beforeAll(async () => {
  // Comes first, because `bake` needs the renderer and the cache.
  await openStage();
  // A stub with the single method `play`, hence the cast through `unknown`.
  Game.audio = { play: () => 1 } as unknown as AudioManager;
  const font = new FontFace('Luckiest Guy', `url(${luckiest})`);
  // The font is loaded before any text is drawn, since a canvas draws text in a fallback font
  // until then.
  document.fonts.add(await font.load());
  // The stroke is centred on the edge, so its width of 4 adds 2 on each side. The inset of 2 thus
  // gives a picture of 200 by 100 that starts at 0.
  bake(new Graphics().roundRect(2, 2, 196, 96, 30).fill(0xff9a2e).stroke({ color: 0xffffff, width: 4 }), 'btn');
  bake(new Graphics().roundRect(2, 2, 196, 96, 30).fill(0xd06a00).stroke({ color: 0xffffff, width: 4 }), 'btn_down');
  bake(new Graphics().roundRect(2, 2, 196, 96, 30).fill(0x999999), 'btn_off');
  // This picture is 120 by 120 with its stroke. The borders of 50 used in the draft contain the
  // round corners and leave 20 in the middle to stretch.
  bake(new Graphics().roundRect(2, 2, 116, 116, 40).fill(0x3a7bd5).stroke({ color: 0xffffff, width: 4 }), 'panel');
  bake(new Graphics().rect(0, 0, 80, 80).fill(0xbfe8ff).circle(40, 40, 18).fill(0xa3dcff), 'tile');
  bake(new Graphics().star(60, 60, 5, 58, 28).fill(0xffd93b), 'star');
  bake(new Graphics().circle(100, 100, 90).fill(0xe04b4b).circle(70, 70, 15).fill(0xffffff).circle(130, 70, 15).fill(0xffffff).rect(60, 130, 80, 12).fill(0x552222), 'face');
});

test('look', async () => {
  const frames = { out: 'btn', down: 'btn_down', disabled: 'btn_off' };
  const style = CommonStyles.Style({ fontSize: 48, fill: 0xffffff, stroke: { color: 0x8a4a00, width: 8 } });
  // Later children are drawn over earlier ones, so the background comes first. The nodes
  // `starMask` and `hole` stand before the sprites they mask, because a mask is looked up by name
  // while the sprite is being built. The hole has no fill of its own and is black, which still
  // works because masks use the alpha channel.
  const root = DraftBuilder.build({
    children: [
      { type: DB.TILING_SPRITE, key: 'tile', size: [1920, 1080] },
      { type: DB.NINE_SLICE_PLANE, key: 'panel', rect: { l: 50, t: 50, r: 50, b: 50 }, size: [1700, 900], pos: [960, 540], anchor: 0.5 },
      { type: DB.TEXT_BUTTON, name: 'pressed', frames, text: 'PRESSED', style, pos: [300, 200], textAnchor: 0.5 },
      { type: DB.TEXT_BUTTON, name: 'free', frames, text: 'FREE', style, pos: [600, 200], textAnchor: 0.5 },
      { type: DB.TEXT_BUTTON, frames, text: 'OFF', style, pos: [900, 200], textAnchor: 0.5, enabled: false },
      { type: DB.TEXT_BUTTON_9, frames, rect: { l: 40, t: 40, r: 40, b: 40 }, size: [450, 130], text: 'STRETCHED', style, pos: [1300, 200] },
      { type: DB.RICH_TEXT, text: 'This text is much too long for its place', style: { ...style, maxWidth: 500, underline: true }, pos: [200, 320] },
      { type: DB.RICH_TEXT, text: 'Short', style: { ...style, maxWidth: 500, underline: true }, pos: [800, 320] },
      { type: DB.SPRITE, key: 'face', pos: [200, 450] },
      { type: DB.SPRITE, key: 'face', pos: [420, 450], filter: { name: FilterName.BLACK_AND_WHITE, params: [true] } },
      { type: DB.SPRITE, key: 'face', name: 'silhouette', pos: [640, 450] },
      { type: DB.SPRITE, key: 'star', name: 'starMask', pos: [870, 460], scale: 1.5 },
      { type: DB.SPRITE, key: 'face', pos: [860, 450], mask: 'starMask' },
      { type: DB.CIRCLE, name: 'hole', circle: { x: 1180, y: 550, radius: 60 } },
      { type: DB.SPRITE, key: 'face', pos: [1080, 450], mask: 'hole' },
      { type: DB.SPRITE, key: 'face', name: 'half', pos: [1300, 450], resize: { w: 100 } },
      {
        type: DB.CONTAINER,
        name: 'row',
        align: 'horizontal',
        anchor: 0.5,
        pos: [960, 720],
        children: [
          { type: DB.SPRITE, key: 'star' },
          { type: DB.RICH_TEXT, text: 'in a row', style },
          { type: DB.SPRITE, key: 'star' },
          { type: DB.CIRCLE, circle: { x: 50, y: 50, radius: 45 }, beginFill: { color: 0x44cc66 }, lineStyle: { width: 6, color: 0xffffff, alpha: 1 } },
        ],
      },
      {
        type: DB.RADIO_GROUP,
        pos: [1500, 450],
        children: [0, 1, 2].map((i) => ({ type: DB.CLICKABLE_SPRITE, key: 'star', pos: [0, i * 110], scale: 0.8 })),
      },
      { type: DB.TILING_SPRITE, key: 'tile', size: [-160, 80], pos: [360, 880], tint: 0xff8888 },
    ],
  }, Game.stage);
  // Set on the finished node, which is reached through its name in the draft.
  root.content.silhouette.filters = [new ColorFilter(0x222266)];
  // The row has the anchor 0.5, so it extends to both sides of its origin. The area therefore
  // starts at -400 and is 800 wide.
  const baked = ImageUtils.bakeTextureToSprite(root.content.row, new Rectangle(-400, 0, 800, 130));
  baked.position.set(1000, 870);
  baked.scale.set(0.6);
  root.addChild(baked);
  // Created directly and not from the draft. The config is in the old format, which the container
  // converts.
  const stars = root.addChild(new EmitterContainer([Game.cache.getTexture('star')!], {
    lifetime: { min: 0.5, max: 1 }, frequency: 0.02, pos: { x: 0, y: 0 }, scale: { start: 0.5, end: 0.1 }, alpha: { start: 1, end: 0 },
    speed: { start: 400, end: 50 }, startRotation: { min: 0, max: 360 }, spawnType: 'point',
  } as never));
  stars.position.set(600, 880);
  stars.emitter.emit = true;
  // Sixty steps of 16 ms make 0.96 s. With a particle every 0.02 s and lives of 0.5 to 1 s, the
  // picture shows particles of many ages.
  for (let i = 0; i < 60; i++) Game.time.emit('update', 16, 16);
  // This point is the position of the button named `pressed` in the draft. The button named `free`
  // has the same frames and is left alone for comparison.
  await press({ x: 300, y: 200 });
  await new Promise((r) => setTimeout(r, 100));
  // Advances the tweens by hand, with times from 16 to 176.
  for (let i = 1; i < 12; i++) Game.tween.update(i * 16);
  Game.renderer.render(Game.stage);
  // The fixed frame makes the picture 1920 by 1080 units of the stage, whatever the bounds of its
  // content are.
  const canvas = Game.renderer.renderer.extract.canvas({ target: Game.stage, frame: new Rectangle(0, 0, 1920, 1080) }) as HTMLCanvasElement;
  // A data URL has a header before the comma, so only the part after it is passed on as base64.
  // The page itself cannot write files, so a command of the test runner does it.
  await commands.writeFile('/tmp/screens/look.png', canvas.toDataURL().split(',')[1]!, 'base64');
});
