import type { ChildProcess } from 'node:child_process';

export type Progress = (done: number, of: number) => void;

let isShown = false;

// Whatever is printed replaces the progress bar, which is then shown again below it.
for (const kind of ['log', 'info', 'warn', 'error'] as const) {
  const print = console[kind];
  console[kind] = (...message) => {
    hideProgress();
    print(...message);
  };
}

/** Shows a progress bar until all is done. If the output is not a terminal, prints a line after every 10 % instead. */
export function showProgress(what: string, done: number, of: number): void {
  const line = process.stdout;
  const count = `${done} of ${of}`;
  if (line.isTTY) {
    hideProgress();
    if (done === of) return;
    // A longer line than the terminal would be wrapped, and could not be replaced any more.
    const length = Math.max(0, Math.min(40, line.columns - what.length - count.length - 3));
    const filled = Math.round((done / of) * length);
    const bar = `${what} ${'█'.repeat(filled)}${'░'.repeat(length - filled)} ${count}`;
    line.write(bar.slice(0, line.columns - 1));
    isShown = true;
  } else if (done && Math.floor((done * 10) / of) > Math.floor(((done - 1) * 10) / of)) {
    line.write(`${what}: ${count}\n`);
  }
}

export function hideProgress(): void {
  if (isShown) process.stdout.write('\r\x1b[K');
  isShown = false;
}

/** Prints what a child process prints. The process must have been started with the option `silent`. */
export function printOutputOf({ stdout, stderr }: ChildProcess): void {
  stdout?.setEncoding('utf8').on('data', (text: string) => console.log(text.trimEnd()));
  stderr?.setEncoding('utf8').on('data', (text: string) => console.error(text.trimEnd()));
}
