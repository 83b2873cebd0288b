import { Button, type ButtonFrames } from '../../ui/button.ts';
import type { RichText } from '../../ui/richText.ts';
import { addLabel, type LabelOptions } from './label.ts';

export interface TextButtonOptions extends LabelOptions {
  frames: ButtonFrames;
  clickSound?: string;
}

export class TextButton extends Button {
  private readonly caption: RichText;

  constructor(options: TextButtonOptions) {
    super(options.frames, options.clickSound);
    this.caption = addLabel(this, options);
  }

  get text(): string {
    return this.caption.text;
  }
  set text(text: string) {
    this.caption.text = text;
  }

  get locKey(): string {
    return this.caption.locKey;
  }
  set locKey(key: string) {
    this.caption.locKey = key;
  }
}
