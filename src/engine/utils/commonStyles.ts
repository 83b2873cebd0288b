import type { StrokeInput, TextStyleOptions } from 'pixi.js';

/** The renderer's text style with additions for the app's own texts. */
export interface StyleRecord extends TextStyleOptions {
  /** The text shrinks to fit this width and height. */
  maxWidth?: number;
  maxHeight?: number;
  /** Draws a line under the text, in its colour. */
  underline?: boolean;
}

const LUCKIEST_GUY = 'Luckiest Guy';
const QUIB_ROUND = 'Quib Round Bold';

/** Rounds the corners of a text's outline. Otherwise, sharp letters would have spikes. */
const rounded = (stroke: StrokeInput | undefined): StrokeInput | undefined =>
  typeof stroke === 'object' && 'width' in stroke ? { join: 'round', ...stroke } : stroke;

const Weight = { Normal: false, Bold: true } as const;

export const CommonStyles = {
  Align: { Left: 'left', Right: 'right', Center: 'center' },
  Weight,

  GetDefaultFont: (bold: boolean = Weight.Normal): string => (bold ? QUIB_ROUND : LUCKIEST_GUY),

  Style: ({ weight, ...style }: StyleRecord & { weight?: boolean }): StyleRecord => ({
    ...style,
    fontFamily: CommonStyles.GetDefaultFont(weight),
    fill: style.fill || 0x000000,
    align: style.align ?? 'center',
    stroke: rounded(style.stroke),
  }),
} as const;
