import { type Container, TextStyle } from 'pixi.js';
import { RichText, type RichTextOptions } from '../../ui/richText';
import type { Point } from '../../utils/busEvents';
import type { StyleRecord } from '../../utils/commonStyles';

export interface LabelOptions extends Pick<RichTextOptions, 'text' | 'locKey' | 'style'> {
  styleOver?: StyleRecord;
  styleDown?: StyleRecord;
  styleDisabled?: StyleRecord;
  /** The middle of the text when left out. */
  textAnchor?: Point;
  textOffset?: Point;
}

/** Puts a text on a button; it changes its style with the button's state. */
export function addLabel(button: Container, options: LabelOptions): RichText {
  const { text, locKey, style, textAnchor = { x: 0.5, y: 0.5 }, textOffset } = options;
  const label = new RichText({ text, locKey, style });
  label.anchor.copyFrom(textAnchor);
  if (textOffset) label.position.copyFrom(textOffset);

  const atRest = label.style;
  const wear = (state: string, record: StyleRecord | undefined): void => {
    if (!record) return;
    const worn = new TextStyle(record);
    button.on(state, () => {
      label.style = worn;
    });
  };
  const rest = (): void => {
    label.style = atRest;
  };
  button.on('out', rest);
  wear('over', options.styleOver);
  wear('down', options.styleDown);
  if (options.styleDown) button.on('up', rest);
  wear('disabled', options.styleDisabled);

  return button.addChild(label);
}
