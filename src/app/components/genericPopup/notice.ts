/*
 * Builds the popup once and then reuses it for each message. `GenericPopup` imports this module on
 * demand, creates the notice at the first message, and owns the timer that closes it.
 */
import type { Container } from 'pixi.js';
import type { DraftContainer } from '#engine/draftBuilder/draftBuilder';
import type { Loader } from '#engine/network/loader';
import { queueMenuSheet } from '#engine/ui/menuSheet';
import type { RichText } from '#engine/ui/richText';
import { backdrop, popUp } from '../dialog/backdrop.ts';
import { bold, buildInLayer, button, group, picture, queuePrivacySheet, text, wrapped } from '../dialog/pieces.ts';

export default class Notice {
  private readonly root: DraftContainer<{ genericPopupBox: Container; genericPopupText: RichText }>;

  static preload(loader: Loader): void {
    queuePrivacySheet(loader);
    queueMenuSheet(loader);
  }

  /**
   * Both the button and the backdrop call `close` instead of `hide`, because the owner must also
   * stop its countdown.
   */
  constructor(close: () => void) {
    const box = [
      picture('privacy_policy_background', 0, { scale: 0.7, interactive: true }),
      text('', 0, bold(58, 0x1f9eab, { ...wrapped(780), maxHeight: 480 }), { name: 'genericPopupText' }),
      button('genericPopupCloseButton', 'zs2_close_button', [500, -280], close, { scale: [-0.8, 0.8] }),
    ];
    this.root = buildInLayer('generic_popup_holder', 'genericPopup', [backdrop(close), group('genericPopupBox', box, { pos: [0, -40] })]);
  }

  show(key: string): void {
    // The text is set before the box pops up, so the previous message doesn't appear first.
    this.root.content.genericPopupText.locKey = key;
    popUp(this.root, this.root.content.genericPopupBox);
  }

  hide(): void {
    this.root.visible = false;
  }
}
