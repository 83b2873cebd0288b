import { CanvasTextMetrics, Text } from 'pixi.js';
import { Game } from '../game/index.ts';
import { Localization } from '../localization.ts';
import type { Point } from '../utils/busEvents.ts';
import type { StyleRecord } from '../utils/commonStyles.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from './click.ts';

export interface RichTextOptions {
  text?: string;
  /** The text of this key in the chosen language, in place of `text`; it follows the language. */
  locKey?: string;
  style?: StyleRecord;
  clickSound?: string;
}

const DEFAULT_STYLE: StyleRecord = { fontFamily: 'arial', fontSize: 10, fill: 0x000000, align: 'center' };

/**
 * The renderer measures a line by Latin letters. The signs under and over Hindi ones reach farther, by up to this part of the font's
 * size, and would be cut off.
 */
const HINDI_SIGNS = 0.4;

/** A script without blanks breaks its lines anywhere, but none begins with a mark that belongs to the words before it. */
CanvasTextMetrics.canBreakChars = (_, next) => !/[、。，：；！？）」』》”]/.test(next);

/** The app's text: it speaks the chosen language and shrinks to stay within its style's `maxWidth` and `maxHeight`. */
export class RichText extends Text {
  private key = '';
  private subscription = 0;
  /** The scale before the first shrinking; every new text starts from it. */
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
    // The renderer's own constructor sets a first text before there is a style.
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
