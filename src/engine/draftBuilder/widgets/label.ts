import { type Container, TextStyle } from 'pixi.js';
import { RichText, type RichTextOptions } from '../../ui/richText.ts';
import type { Point } from '../../utils/busEvents.ts';
import type { StyleRecord } from '../../utils/commonStyles.ts';

export interface LabelOptions extends Pick<RichTextOptions, 'text' | 'locKey' | 'style'> {
  styleOver?: StyleRecord;
  styleDown?: StyleRecord;
  styleDisabled?: StyleRecord;
  /** Anchor of the text, as fractions of its width and height. Default: the centre. */
  textAnchor?: Point;
  textOffset?: Point;
}

/** Adds a text to a button. The text's style can depend on the button's state. */
export function addLabel(button: Container, options: LabelOptions): RichText {
  const { styleOver, styleDown, styleDisabled, textAnchor = { x: 0.5, y: 0.5 }, textOffset } = options;
  const label = button.addChild(new RichText({ text: options.text, locKey: options.locKey, style: options.style }));
  label.anchor.copyFrom(textAnchor);
  if (textOffset) label.position.copyFrom(textOffset);

  const wear = (style: TextStyle) => () => {
    label.style = style;
  };
  const rest = wear(label.style);
  button.on('out', rest);
  if (styleOver) button.on('over', wear(new TextStyle(styleOver)));
  if (styleDown) button.on('down', wear(new TextStyle(styleDown))).on('up', rest);
  if (styleDisabled) button.on('disabled', wear(new TextStyle(styleDisabled)));
  return label;
}
