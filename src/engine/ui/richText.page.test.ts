/*
 * Checks RichText by its measured size, its drawn pixels and its reaction to a change of language.
 * The fitting and wrapping cases only measure texts, whereas the Hindi case opens the stage and
 * reads pixels from the renderer. The last case sends an event through a bus of its own to a text
 * inside a built row.
 */
import hindi from '@fontsource/baloo-2/files/baloo-2-devanagari-800-normal.woff2?url';
import { Rectangle } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openStage } from '#test/stage';
import { DB, DraftBuilder } from '../draftBuilder/draftBuilder.ts';
import { Game } from '../game/index.ts';
import { Localization } from '../localization.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { CommonStyles } from '../utils/commonStyles.ts';
import { RichText } from './richText.ts';

const style = CommonStyles.Style({ fontSize: 40, maxWidth: 300 });

test('a long text shrinks to the maximum width, and a short one afterwards has its full size', () => {
  const text = new RichText({ text: 'a text that is much too long for it', style });
  expect(text.width).toBeCloseTo(300);
  expect(text.scale.y).toBe(text.scale.x);
  // The setter restores the scale saved at the first shrink, here 1, before it measures. Otherwise
  // the short text would stay small, because fitting never enlarges a text.
  text.text = 'short';
  expect(text.scale.x).toBe(1);
  text.text = 'another one that is much too long for it';
  expect(text.width).toBeCloseTo(300);
});

test('a text also shrinks to the maximum height', () => {
  const text = new RichText({ text: 'a text\nin\nlines', style: { ...style, maxHeight: 60 } });
  // Three lines at font size 40 are higher than 60, and the smaller of the two ratios scales both
  // axes.
  expect(text.height).toBeCloseTo(60);
  expect(text.width).toBeLessThan(300);
});

test('the signs below a Hindi line are not cut off, and do not increase its height', async () => {
  await openStage();
  const font = new FontFace('hindi', `url(${hindi})`);
  document.fonts.add(await font.load());
  const frame = new Rectangle(-100, -100, 600, 500);
  const ink = (text: string) => {
    const target = new RichText({ text, style: { fontFamily: 'hindi', fontSize: 100 } });
    const { pixels } = Game.renderer.renderer.extract.pixels({ target, frame, resolution: 1 });
    return { drawn: pixels.filter((value, i) => i % 4 === 3 && value > 0).length, height: target.height };
  };
  // The line break adds an empty line, which leaves room for the signs even without padding. Equal
  // pixel counts show that the single line loses nothing.
  const [line, withRoomBelow] = [ink('छुपाई'), ink('छुपाई\n')];
  expect(line.drawn).toBe(withRoomBelow.drawn);
  expect(line.height).toBeLessThan(withRoomBelow.height);
});

test('a Chinese line does not begin with a colon', () => {
  const widthOf = (text: string) => new RichText({ text, style: { fontSize: 40 } }).width;
  // Four characters fit, so the colon would start the second line. As no break is allowed before
  // it, the fourth character moves down with it.
  const text = new RichText({
    text: '详情请见：',
    style: { fontSize: 40, wordWrap: true, breakWords: true, wordWrapWidth: widthOf('详情请见') },
  });
  expect(text.width).toBeCloseTo(widthOf('详情请'));
});

test('a text with a key follows the language, and its row is arranged again', () => {
  Game.broadcast = new Broadcast();
  let hello = 'Hi';
  vi.spyOn(Localization, 'getLoc').mockImplementation(() => hello);
  const { row, text, after } = DraftBuilder.build<{ row: any; text: RichText; after: any }>({
    children: [
      {
        type: DB.CONTAINER,
        name: 'row',
        align: 'horizontal',
        anchor: 0,
        gap: 20,
        children: [
          { type: DB.RICH_TEXT, name: 'text', locKey: 'hello', style },
          { type: DB.CIRCLE, name: 'after', circle: { radius: 5 } },
        ],
      },
    ],
  }).content;
  const before = after.x;
  hello = 'Guten Morgen';
  Game.broadcast.publish('localization.changed', 'de');
  expect(text.text).toBe('Guten Morgen');
  expect(after.x).toBeGreaterThan(before);
  expect(after.x).toBeCloseTo(text.width + 20);
  // This also destroys the text, which then gives up its subscription.
  row.destroy({ children: true });
  expect(Game.broadcast.getCount()).toBe(0);
});
