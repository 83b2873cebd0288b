/*
 * Builds the page on which tracking is allowed or refused, and passes the choice to a callback as
 * true or false. The constructor first creates the nodes, with the later texts at position 0, and
 * then places these by the measured sizes of the texts before them. Storing the answer and closing
 * the page are left to the caller.
 */
import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { openPrivacyPolicy, openTermsOfUse } from '../dialog/gatedLinks.ts';
import { bold, buildInLayer, link, ownedBy, queuePrivacySheet, text, textButton, titledPage, WHITE, wrapped } from '../dialog/pieces.ts';

/**
 * The block is centred on x = 0: it reaches from -550 to 550.
 */
const TEXT = { x: -550, y: -280, width: 1100, lineGap: 10, wordGap: 15 };

type Nodes = Record<
  `allowTracking${'TextPart1' | 'PrivacyPolicyHyperlink' | 'TextPart2' | 'TermsOfUseHyperlink' | 'TextPart3'}`,
  Container
>;

/** Explains tracking, which parents can then allow or refuse. Has links to the two legal pages. */
export default class TrackingPage {
  static readonly preload = queuePrivacySheet;

  constructor(scope: Scope, answer: (allowed: boolean) => void) {
    const style = bold(32, 0x828282, { align: 'left', ...wrapped(TEXT.width) });
    // Anchor 0 puts the origin of a text at its top left corner, which the sums in `layOut` rely
    // on.
    const named = (name: keyof Nodes) => ({ name, anchor: 0 });
    const label = (locKey: string) => ({ locKey, scale: 0.8, style: bold(60, WHITE, { maxWidth: 480 }) });
    const page = buildInLayer<Nodes>('allow_tracking_holder', 'allowTrackingContainer', [
      ...titledPage('tile_image_blue', 'allow_tracking_title'),
      text('allow_tracking_text_part_1', [TEXT.x, TEXT.y], style, named('allowTrackingTextPart1')),
      link('allow_tracking_text_privacy_policy', 0, style, openPrivacyPolicy, named('allowTrackingPrivacyPolicyHyperlink')),
      text('allow_tracking_text_part_2', 0, style, named('allowTrackingTextPart2')),
      link('allow_tracking_text_terms_of_use', 0, style, openTermsOfUse, named('allowTrackingTermsOfUseHyperlink')),
      text('allow_tracking_text_part_3', 0, style, named('allowTrackingTextPart3')),
      textButton('dontAllowButton', 'allow_tracking_button_no', [-300, 350], () => answer(false), label('do_not_allow')),
      textButton('allowButton', 'allow_tracking_button_yes', [300, 350], () => answer(true), label('allow')),
    ]);
    this.layOut(ownedBy(scope, page).content);
  }

  /** Puts the two links in one line between the paragraphs. */
  private layOut(nodes: Nodes): void {
    const line = [nodes.allowTrackingPrivacyPolicyHyperlink, nodes.allowTrackingTextPart2, nodes.allowTrackingTermsOfUseHyperlink];
    // If the first text is 200 high, the line starts at -280 + 200 + 10 = -70.
    const y = TEXT.y + nodes.allowTrackingTextPart1.height + TEXT.lineGap;
    let { x } = TEXT;
    for (const words of line) {
      // A link 300 wide at -550 puts the next words at -550 + 300 + 15 = -235.
      words.position.set(x, y);
      x += words.width + TEXT.wordGap;
    }
    nodes.allowTrackingTextPart3.position.set(TEXT.x, y + line[0]!.height + TEXT.lineGap);
  }
}
