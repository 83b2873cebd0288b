/** Creates the text styles and the text objects of the number games. */

import { Color, type ColorSource, FillGradient } from 'pixi.js';
import { RichText } from '#engine/ui/richText';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';
import { Utils } from '#engine/utils/utils';

/** Colours of the numbers 1 to 10, as in drawn numbers. When a thing is counted, its number floats up from it. */
const COUNT_COLORS = [0xff6b5e, 0xffa53d, 0x6fca4e, 0x45a5ee, 0xb07be8, 0xff7eb3, 0x35c2a5, 0xffcf3d, 0x7d86f0, 0xf2784b];

/** `RED` is the colour of a number that is wanted or wrong, `GREEN` of a right one, and `PURPLE` of a number on a plate. */
export const [RED, GREEN, PURPLE] = [0xf4535c, 0x4cb450, 0x9a5fe0];

const { lerpColor0x } = Utils;
const toNumber = (color: ColorSource): number => Color.shared.setValue(color).toNumber();

/** Returns the fill of a number: its colour, lighter at the top and darker at the bottom. */
export function digitFill(color: ColorSource): FillGradient {
  const middle = toNumber(color);
  return new FillGradient({
    end: { x: 0, y: 1 },
    textureSpace: 'local',
    colorStops: [
      { offset: 0.25, color: lerpColor0x(middle, 0xffffff, 0.35) },
      { offset: 0.5, color: middle },
      { offset: 0.8, color: lerpColor0x(middle, 0x6a1560, 0.25) },
    ],
  });
}

/** Returns the style of all written numbers. They look like drawn ones: a soft gradient with a thin dark outline. */
export const digitStyle = (fontSize: number, color: ColorSource, fontFamily = CommonStyles.GetDefaultFont(true)): StyleRecord => ({
  fontFamily,
  fontSize,
  fill: digitFill(color),
  stroke: { color: lerpColor0x(toNumber(color), 0x3d0f3a, 0.7), width: fontSize / 16, join: 'round' },
});

/** Returns the style of the number that floats up from a thing when it is counted. */
export const countStyle = (count: number, fontSize: number, fontFamily?: string): StyleRecord =>
  digitStyle(fontSize, COUNT_COLORS[(count - 1) % COUNT_COLORS.length]!, fontFamily);

/** Returns a text object for a number or a sign such as "<", centred on its position. It takes touches only if `onTap` is given. */
export function digits(text: string | number, style: StyleRecord, onTap?: () => void): RichText {
  const label = new RichText({ text: `${text}`, style, clickSound: '' });
  label.anchor.set(0.5);
  label.eventMode = onTap ? 'static' : 'none';
  if (onTap) label.on('pointerdown', onTap);
  return label;
}
