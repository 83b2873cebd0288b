import type { Logger } from 'vite';

export type Progress = (done: number, of: number) => void;

/** Empties the last line of a terminal. */
const EMPTY = '\r\x1b[K';

/** Shows a progress bar. If the output is not a terminal, prints a line after every 10 % instead. */
export function showProgress(what: string, done: number, of: number): void {
  const line = process.stdout;
  const count = `${done} of ${of}`;
  if (line.isTTY) {
    // A longer line than the terminal would be wrapped, and could not be replaced any more.
    const length = Math.max(0, Math.min(40, line.columns - what.length - count.length - 3));
    const filled = Math.round((done / of) * length);
    const bar = `${what} ${'█'.repeat(filled)}${'░'.repeat(length - filled)} ${count}`;
    line.write(`${EMPTY}${bar.slice(0, line.columns - 1)}${done === of ? '\n' : ''}`);
  } else if (done && Math.floor((done * 10) / of) > Math.floor(((done - 1) * 10) / of)) {
    line.write(`${what}: ${count}\n`);
  }
}

/** Shows progress below the lines that a server prints. On a terminal, the bar can be hidden again, and disappears when all is done. */
export function progressBelow(logger: Logger) {
  let isShown = false;
  const hide = () => {
    if (isShown) process.stdout.write(EMPTY);
    isShown = false;
  };
  for (const kind of ['info', 'warn', 'warnOnce', 'error'] as const) {
    const print = logger[kind];
    logger[kind] = (message, options) => {
      hide();
      print(message, options);
    };
  }
  const show: typeof showProgress = (what, done, of) => {
    if (done === of && process.stdout.isTTY) return hide();
    showProgress(what, done, of);
    isShown = process.stdout.isTTY;
  };
  return { show, hide };
}
