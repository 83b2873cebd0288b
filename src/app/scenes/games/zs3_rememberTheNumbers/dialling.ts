import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { sayNumber } from '#kit/counting/numbers';
import type { Key } from './config.ts';
import type { Telephone } from './telephone.ts';

/** Asks for a number digit by digit, and then for the green button. Emits "right" or "wrong" for every digit. */
export class Dialling extends EventEmitter<{ right: []; wrong: []; digit: [digit: number] }> {
  /** Whether the keys are disabled. */
  private isLocked = true;
  /** The key or the button that has to be pressed next. */
  private wanted?: Container;

  constructor(
    private readonly scope: Scope,
    private readonly phone: Telephone,
  ) {
    super();
    phone.keypad.on('key', (key: Key) => void this.press(key));
  }

  /** The key or the button at which the helper hand points. Undefined while the keys are disabled. */
  get next(): Container | undefined {
    return this.isLocked ? undefined : this.wanted;
  }

  /** Shows the number `task`, and lets the child dial it. Resolves when the whole number has been dialled and the call button has been tapped. */
  async dial(pers: Pers, task: readonly number[]): Promise<void> {
    const { scope, phone } = this;
    const { keypad, panel } = phone;
    phone.light();
    await Promise.all([keypad.slide(true), panel.open(pers)]);
    await panel.showTask(task);
    this.isLocked = false;
    for (const digit of task) {
      this.wanted = keypad.buttonOf(digit);
      while ((await scope.next(this, 'digit')) !== digit) this.refuse();
      scope.restart(`TelBtn${digit}`);
      this.emit('right');
      panel.showInput(digit);
    }
    this.wanted = panel.callButton;
    await panel.callButton.offer();
    this.isLocked = true;
    this.wanted = undefined;
  }

  private async press(key: Key): Promise<void> {
    const { panel } = this.phone;
    if (this.isLocked) return;
    if (typeof key !== 'number') {
      this.isLocked = true;
      await panel.inputAnim(key);
      this.isLocked = false;
    } else if (this.wanted !== panel.callButton) {
      void sayNumber(this.scope, key);
      this.emit('digit', key);
    }
  }

  private refuse(): void {
    this.scope.restart('tel_btn_error');
    this.emit('wrong');
    void this.phone.shake();
  }
}
