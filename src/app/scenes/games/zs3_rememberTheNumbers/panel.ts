import { Container, Graphics } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { act } from '#kit/motion/act';
import { CallButton } from './callButton.ts';
import { funKeys, INPUT_COLOR, poses, SLIDE_MS, TASK_COLOR, TASK_DIGIT_MS } from './config.ts';
import { H } from './measures.ts';
import { empty, picture, stand } from './parts.ts';

const ABOVE = -H / 2 - 300;
/**
 * Distance between the digits of the number to dial, and the x of the last digit. Each dialled digit appears in the row below, under the same digit.
 * To the right of the last one, this row must have room for the call button.
 */
const TASK = { apart: 77, lastX: 152 };

/** The part above the keypad: the character to call, its number, the digits dialled so far, and the call button. */
export class Panel extends Container {
  readonly callButton: CallButton;
  private readonly inputRow = new Container({ label: 'inputRow', y: -280 });
  private readonly taskRow = new Container({ label: 'taskRow', y: -H / 2 + 110 });
  private readonly avatar = new Container({
    x: -337,
    y: -455.5,
    children: [new Graphics().circle(0, 0, 104).fill(0xfff0b0).stroke({ width: 10, color: 0xffffff })],
  });

  constructor(private readonly scope: Scope) {
    super({ y: ABOVE });
    this.callButton = new CallButton(scope);
    const bar = new Graphics().roundRect(-434, -H / 2 + 30, 868, 150, 75).fill(0xffffff);
    this.addChild(this.inputRow, bar, this.avatar, this.taskRow, this.callButton);
  }

  /** Slides the panel in. It shows this character and no digits. */
  open(pers: Pers): Promise<void> {
    empty(this.inputRow);
    empty(this.taskRow);
    stand(pers, this.avatar, poses.avatar);
    return this.scope.move(this, { y: 0 }, SLIDE_MS);
  }

  close(): Promise<void> {
    return this.scope.move(this, { y: ABOVE }, SLIDE_MS);
  }

  /** Shows the digits one by one from the right. The earlier ones move to the left. */
  async showTask(digits: readonly number[]): Promise<void> {
    for (const [i, digit] of digits.entries()) {
      if (i) await this.scope.wait(TASK_DIGIT_MS);
      for (const earlier of this.taskRow.children) earlier.x -= TASK.apart;
      this.taskRow.addChild(picture(digit, { x: TASK.lastX, scale: 0.74, tint: TASK_COLOR }));
    }
  }

  /** Shows a dialled digit under the same digit of the task. */
  showInput(digit: number): void {
    const { x } = this.taskRow.children[this.inputRow.children.length]!;
    this.inputRow.addChild(picture(digit, { x, scale: 0.8, tint: INPUT_COLOR }));
  }

  /** Plays an animation of smileys or notes in place of the dialled digits and the call button. */
  async inputAnim(key: keyof typeof funKeys): Promise<void> {
    const { spine, sound } = funKeys[key];
    const covered = [this.inputRow, this.callButton].filter(({ visible }) => visible);
    const dancers = this.addChild(new Spine(Game.cache.getSpine(spine)!));
    dancers.y = -H / 4;
    for (const thing of covered) thing.visible = false;
    this.scope.restart(sound);
    await act(this.scope, dancers, spine);
    dancers.destroy({ children: true });
    for (const thing of covered) thing.visible = true;
  }
}
