import type { RichText } from '../../ui/richText.ts';
import { Button9, type Button9Options } from './button9.ts';
import { addLabel, type LabelOptions } from './label.ts';

/** A nine-slice button with a text. */
export class TextButton9 extends Button9 {
  private readonly caption: RichText;

  constructor(options: Omit<Button9Options, 'anchor'> & LabelOptions & { interactive?: boolean }) {
    super(options);
    this.caption = addLabel(this, options);
    if (options.interactive === false && options.styleDisabled) this.caption.style = options.styleDisabled;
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
