import { getPhone } from '../platform/phone.ts';

const STYLES = {
  log: 'background: #11a60055; color: #fff',
  warn: 'background: #c4c41055; color: #fff',
  error: 'background: #c4281055; color: #fff',
  assert: 'background: #f00; color: #ffcfcc',
};

let prefix = '';

const line = (level: keyof typeof STYLES, message: string): string[] =>
  prefix ? [`%c${prefix}%c${message}`, STYLES[level], ''] : [message];

/** Writes a message and any further values to the console. The phone's crash log gets the message without the values. */
export const Logger = {
  /** Sets the name that is written before all later messages. */
  init(name: string): void {
    prefix = `[${name}]: `;
  },
  log(message: string, ...values: unknown[]): void {
    console.log(...line('log', message), ...values);
    getPhone().crashLog?.log(message);
  },
  warn(message: string, ...values: unknown[]): void {
    console.warn(...line('warn', message), ...values);
    getPhone().crashLog?.log(message);
  },
  error(message: string, ...values: unknown[]): void {
    console.error(...line('error', message), ...values);
    getPhone().crashLog?.error(message);
  },
  assert: (condition: boolean, message: string): void => console.assert(condition, ...line('assert', message)),
  clear: (): void => console.clear(),
};
