import { expect, test, vi } from 'vitest';
import { DB, DraftBuilder } from '../draftBuilder/draftBuilder.ts';
import { Game } from '../game/index.ts';
import { Localization } from '../localization.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { CommonStyles } from '../utils/commonStyles.ts';
import { RichText } from './richText.ts';

const style = CommonStyles.Style({ fontSize: 40, maxWidth: 300 });

test('a long text shrinks to its place, and a short one after it is as large as ever', () => {
  const text = new RichText({ text: 'a text that is much too long for it', style });
  expect(text.width).toBeCloseTo(300);
  expect(text.scale.y).toBe(text.scale.x);
  text.text = 'short';
  expect(text.scale.x).toBe(1);
  text.text = 'another one that is much too long for it';
  expect(text.width).toBeCloseTo(300);
});

test('the height counts too', () => {
  const text = new RichText({ text: 'a text\nin\nlines', style: { ...style, maxHeight: 60 } });
  expect(text.height).toBeCloseTo(60);
  expect(text.width).toBeLessThan(300);
});

test('a text with a key speaks the chosen language, and the row around it makes room', () => {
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
  row.destroy({ children: true });
  expect(Game.broadcast.getCount()).toBe(0);
});
