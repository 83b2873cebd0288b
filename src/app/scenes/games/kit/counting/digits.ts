/** Creates the text styles and the text objects of the number games. */

import type { FederatedPointerEvent } from 'pixi.js';
import { RichText } from '#engine/ui/richText';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';

/** Text colours of the numbers 1 to 10. When a thing is counted, its number floats up from it. */
const COUNT_COLORS = [0xff11d0, 0xff9725, 0x3b721a, 0x1681ff, 0xf7fe10, 0x24ccfe, 0x02ff0b, 0x19ff9a, 0x9a15ff, 0x681874];

/** Returns a text style for bold digits. `rim` is the colour of their outline. */
export const digitStyle = (fontSize: number, fill: number | string, rim: number | string = 'white'): StyleRecord =>
  CommonStyles.Style({ weight: CommonStyles.Weight.Bold, fontSize, fill, stroke: { color: rim, width: fontSize / 14 } });

/**
 * Outline colour of the numbers that float up from counted things. It is dark, because some of these numbers are nearly as light as the things behind
 * them.
 */
export const COUNT_RIM = '#4b2350';

/** Returns the style of the number that floats up from a thing when it is counted. */
export const countStyle = (count: number, fontSize: number): StyleRecord => digitStyle(fontSize, COUNT_COLORS[count - 1]!, COUNT_RIM);

/** Returns a text object for a number or a sign such as "<", centred on its position. It takes touches only if `onTap` is given. */
export function digits(text: string | number, style: StyleRecord, onTap?: (event: FederatedPointerEvent) => void): RichText {
  const label = new RichText({ text: `${text}`, style, clickSound: '' });
  label.anchor.set(0.5);
  label.eventMode = onTap ? 'static' : 'none';
  if (onTap) label.on('pointerdown', onTap);
  return label;
}
