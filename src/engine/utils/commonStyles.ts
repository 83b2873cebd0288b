import type { StrokeInput, TextStyleOptions } from 'pixi.js';

/** What the app's texts read beside the renderer's own style. */
export interface StyleRecord extends TextStyleOptions {
  /** The text shrinks to stay within it. */
  maxWidth?: number;
  maxHeight?: number;
  /** A bar in the text's colour under it. */
  underline?: boolean;
}

const LUCKIEST_GUY = 'Luckiest Guy';
const QUIB_ROUND = 'Quib Round Bold';

/** Without round joins sharp letters get thorns. */
const rounded = (stroke: StrokeInput | undefined): StrokeInput | undefined =>
  typeof stroke === 'object' && 'width' in stroke ? { join: 'round', ...stroke } : stroke;

const Weight = { Normal: false, Bold: true } as const;

/** Text styles with the app's two fonts. */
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
