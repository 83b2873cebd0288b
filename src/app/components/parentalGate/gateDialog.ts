/*
 * Builds the popup of the parental gate once and fills it with a new sum on each `ask`. A tap on
 * an answer compares the index of its button with `right` and reports the result through
 * `answered`. The dialog does not close itself: its owner calls `hide` after either callback.
 */
import type { Container, Text } from 'pixi.js';
import { DB, type DraftContainer, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Loader } from '#engine/network/loader';
import { queueMenuSheet } from '#engine/ui/menuSheet';
import { backdrop, popUp } from '../dialog/backdrop.ts';
import { bold, buildInLayer, button, group, picture, text, WHITE } from '../dialog/pieces.ts';
import { drawSum } from './sum.ts';

const ANSWER_FRAMES = ['zs2_blue_btn', 'zs2_orange_btn', 'zs2_green_btn'];

/** Shows a sum with three answers to choose from. */
export default class GateDialog {
  private readonly root: DraftContainer<{ parentalBox: Container; parentalQuestionText: Text }>;
  /**
   * Index of the right answer in the current sum. `ask` sets it before the popup appears.
   */
  private right = 0;

  static preload(loader: Loader): void {
    queueMenuSheet(loader);
  }

  constructor({ answered, closed }: { answered(isRight: boolean): void; closed(): void }) {
    // The handler reads `this.right` at the time of the tap, so the same buttons work for every
    // sum. The x positions for i = 0, 1 and 2 are -220, 0 and 220.
    const answer = (frame: string, i: number): DraftNode =>
      button(`parentalAnswer${i}Button`, frame, [220 * (i - 1), 160], () => answered(i === this.right), {
        scale: 0.5,
        children: [{ type: DB.TEXT, name: `parentalAnswer${i}Text`, text: '', anchor: 0.5, style: bold(160, WHITE) }],
      });
    this.root = buildInLayer('parental_gate_holder', 'parentalGateContainer', [
      backdrop(closed),
      group('parentalBox', [
        picture('zs2_popup_back', 0, { interactive: true }),
        { type: DB.TEXT, name: 'parentalQuestionText', text: '', pos: [0, -20], anchor: 0.5, style: bold(108, 0x0000cc) },
        text('parental_gate_title', [0, -160], bold(70, 0xcc3399, { maxWidth: 620 }), { name: 'parentalTitleText' }),
        ...ANSWER_FRAMES.map(answer),
        button('parentalCloseButton', 'zs2_popup_btn_close', [-385, -260], closed, { scale: 0.8 }),
      ]),
    ]);
  }

  ask(): void {
    const { content } = this.root;
    const { question, answers, right } = drawSum();
    this.right = right;
    content.parentalQuestionText.text = question;
    for (const [i, answer] of answers.entries()) content.get<Text>(`parentalAnswer${i}Text`)!.text = answer;
    popUp(this.root, content.parentalBox);
  }

  hide(): void {
    // The view is kept, because the next `ask` uses it again.
    this.root.visible = false;
  }
}
