/** Styles and labels of numbers in the number games. */

import type { FederatedPointerEvent } from 'pixi.js';
import { RichText } from '#engine/ui/richText';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';

/** Colours of the numbers from 1 to 10 that rise from things while they are counted. */
const COUNT_COLORS = [0xff11d0, 0xff9725, 0x3b721a, 0x1681ff, 0xf7fe10, 0x24ccfe, 0x02ff0b, 0x19ff9a, 0x9a15ff, 0x681874];

/** Plain round digits with an outline. */
export const digitStyle = (fontSize: number, fill: number | string, rim: number | string = 'white'): StyleRecord =>
  CommonStyles.Style({ weight: CommonStyles.Weight.Bold, fontSize, fill, stroke: { color: rim, width: fontSize / 14 } });

/**
 * Outline colour of the numbers that rise from counted things. It is dark, because some of these numbers are nearly as light as the things behind
 * them.
 */
export const COUNT_RIM = '#4b2350';

/** Style of the number that rises from a thing while things are counted. */
export const countStyle = (count: number, fontSize: number): StyleRecord => digitStyle(fontSize, COUNT_COLORS[count - 1]!, COUNT_RIM);

/** Returns a number or a sign, centred on its position. It takes touches only if `onTap` is given. */
export function digits(text: string | number, style: StyleRecord, onTap?: (event: FederatedPointerEvent) => void): RichText {
  const label = new RichText({ text: `${text}`, style, clickSound: '' });
  label.anchor.set(0.5);
  label.eventMode = onTap ? 'static' : 'none';
  if (onTap) label.on('pointerdown', onTap);
  return label;
}
