import { CanvasTextMetrics, Text } from 'pixi.js';
import { Game } from '../game/index.ts';
import { Localization } from '../localization.ts';
import type { Point } from '../utils/busEvents.ts';
import type { StyleRecord } from '../utils/commonStyles.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from './click.ts';

export interface RichTextOptions {
  text?: string;
  /** Key of a translated text, used instead of `text`. The text changes with the app's language. */
  locKey?: string;
  style?: StyleRecord;
  clickSound?: string;
}

const DEFAULT_STYLE: StyleRecord = { fontFamily: 'arial', fontSize: 10, fill: 0x000000, align: 'center' };

/**
 * Padding around Hindi texts, as a fraction of the font size. The renderer derives the height of a line from Latin letters. Without padding, it would
 * cut off the signs above and below Hindi letters.
 */
const HINDI_SIGNS = 0.4;

/** Allows line breaks between any two characters in languages without spaces, but not before a punctuation mark. */
CanvasTextMetrics.canBreakChars = (_, next) => !/[、。，：；！？）」』》”]/.test(next);

/** A text that can follow the app's language. It shrinks to fit `maxWidth` and `maxHeight` of its style. */
export class RichText extends Text {
  private key = '';
  private subscription = 0;
  /** Scale before the text was first shrunk. Each new text starts with this scale. */
  private fullScale?: Point;

  constructor({ text = '', locKey = '', style = DEFAULT_STYLE, clickSound = CLICK_SOUND }: RichTextOptions = {}) {
    super({ style });
    this.allowChildren = true;
    this.text = text;
    this.locKey = locKey;
    soundOnClick(this, clickSound);
    tapToClick(this);
    if (locKey) this.subscription = Game.broadcast.subscribe('localization.changed', () => this.translate());
  }

  override get text(): string {
    return super.text;
  }
  override set text(text: string) {
    if (this.fullScale) this.scale.copyFrom(this.fullScale);
    super.text = text;
    // The base class sets a text in its constructor, before there is a style.
    if (!this.style) return;
    this.style.padding = /\p{Script=Devanagari}/u.test(text) ? HINDI_SIGNS * this.style.fontSize : 0;
    this.fit();
  }

  get locKey(): string {
    return this.key;
  }
  set locKey(key: string) {
    if (!key) return;
    this.key = key;
    this.text = Localization.getLoc(key);
  }

  override destroy(): void {
    Game.broadcast.unsubscribe(this.subscription);
    this.subscription = 0;
    super.destroy({ children: true });
  }

  private translate(): void {
    this.text = Localization.getLoc(this.key);
    this.parent?.emit('childUpdated');
  }

  private fit(): void {
    const { maxWidth = 0, maxHeight = 0 }: StyleRecord = this.style;
    const scale = Math.min(maxWidth > 0 ? maxWidth / this.width : 1, maxHeight > 0 ? maxHeight / this.height : 1);
    if (scale >= 1) return;
    this.fullScale ??= { x: this.scale.x, y: this.scale.y };
    this.scale.set(scale);
  }
}
