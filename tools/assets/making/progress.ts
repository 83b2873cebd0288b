/** Shows a progress bar, or one line per tenth if the output is not a terminal. */
export function showProgress(what: string, done: number, of: number): void {
  const line = process.stdout;
  if (line.isTTY) {
    const filled = Math.round((done / of) * 40);
    line.write(`\r${what} ${'█'.repeat(filled)}${'░'.repeat(40 - filled)} ${done} of ${of}${done === of ? '\n' : ''}`);
  } else if (Math.floor((done * 10) / of) > Math.floor(((done - 1) * 10) / of)) {
    line.write(`${what}: ${done} of ${of}\n`);
  }
}
