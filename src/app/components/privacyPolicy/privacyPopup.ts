/*
 * Builds the privacy notice inside a container that already exists on the map, and lets a finger
 * scroll its text behind a mask. `draft` describes the nodes, the constructor builds them and ties
 * them to the scope, and `scroll` then works on three of them by name.
 */
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { DraftBuilder, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { backdrop } from '../dialog/backdrop.ts';
import { openPrivacyPolicy } from '../dialog/gatedLinks.ts';
import { bold, button, group, link, ownedBy, picture, queuePrivacySheet, text, wrapped } from '../dialog/pieces.ts';

const INK = 0x333333;
const TEXT_TOP = -140;
/** Free space below the last line, in pixels. */
const FOOT = 50;

/**
 * These keys must equal the names given in `draft`, because `scroll` receives the nodes under
 * them.
 */
type Nodes = Record<'privacyPolicyBackground' | 'privacyPolicyMask' | 'privacyPolicyTextContainer', Container>;

function draft(ok: () => void): DraftNode[] {
  const style = (fontSize: number, fill = INK) => bold(fontSize, fill, { align: 'left', ...wrapped(960) });
  const texts = [
    text('privacy_policy_text_part1', 0, style(32), { name: 'privacyPolicyTextPart1', anchor: 0 }),
    link('privacy_policy_hyperlink', 0, style(32, 0x1e79df), openPrivacyPolicy, { name: 'privacyPolicyHyperText', anchor: 0 }),
    text('privacy_policy_text_part2', 0, style(45), { name: 'privacyPolicyTextPart2', anchor: 0 }),
  ];
  const menu = [
    picture('zs2_privacy_policymenu_body', 0, { name: 'privacyPolicyBackground', scale: 0.8, interactive: true }),
    text('privacy_policy_title', [0, -300], bold(50, INK, { maxWidth: 780 }), { name: 'privacyPolicyTitle', anchor: [0.5, 0] }),
    picture('privacy_policy_mask', [0, 40], { name: 'privacyPolicyMask', scale: [120, 2] }),
    group('privacyPolicyTextContainer', texts, {
      pos: [-520, TEXT_TOP],
      align: 'vertical',
      anchor: [0.5, 0],
      gap: 5,
      mask: 'privacyPolicyMask',
    }),
    button('privacyPolicyOkButton', 'zs2_privacy_policy_button', [0, 330], ok, { scale: 0.6 }),
  ];
  return [backdrop(), group('privacyPolicyMenu', menu, { pos: [0, -40] })];
}

/** Shows the privacy notice on the map. If the text is too long for its window, it can be scrolled by finger. */
export default class PrivacyPopup {
  static readonly preload = queuePrivacySheet;

  private finger?: { id: number; y: number };

  constructor(scope: Scope, ok: () => void) {
    const holder = Utils.getByName('privacyPolicyContainer')!;
    const { content } = ownedBy(scope, DraftBuilder.build<Nodes>({ children: draft(ok) }, holder));
    holder.visible = true;
    // The holder is not created here and outlives the popup, so it has to be hidden again.
    scope.own(() => (holder.visible = false));
    this.scroll(content);
  }

  private scroll({ privacyPolicyBackground: surface, privacyPolicyMask: mask, privacyPolicyTextContainer: texts }: Nodes): void {
    // The topmost position, at which the text's end is 50 above the mask's lower edge. Text 600
    // high in a mask of 400 gives -140 - 600 + 400 - 50 = -390. For text 200 high the result is
    // 10, below `TEXT_TOP`, so no position passes the check and the text stays put.
    const highest = TEXT_TOP - texts.children.reduce((sum, { height }) => sum + height, 0) + mask.height - FOOT;
    const release = ({ pointerId }: FederatedPointerEvent) => {
      if (this.finger?.id === pointerId) this.finger = undefined;
    };
    // The first finger keeps control until it is lifted, and `??=` ignores others meanwhile.
    surface.on('pointerdown', ({ pointerId, global }) => (this.finger ??= { id: pointerId, y: global.y }));
    surface.on('pointerup', release).on('pointerupoutside', release);
    surface.on('globalpointermove', ({ pointerId, global }) => {
      if (this.finger?.id !== pointerId) return;
      const y = texts.y + global.y - this.finger.y;
      // Updated even when the move is rejected, so that turning back at either end scrolls at
      // once.
      this.finger.y = global.y;
      if (y >= highest && y <= TEXT_TOP) texts.y = y;
    });
  }
}
