/** Shows a progress bar. If the output is not a terminal, prints a line after every 10 % instead. */
export function showProgress(what: string, done: number, of: number): void {
  const line = process.stdout;
  if (line.isTTY) {
    const filled = Math.round((done / of) * 40);
    line.write(`\r${what} ${'█'.repeat(filled)}${'░'.repeat(40 - filled)} ${done} of ${of}${done === of ? '\n' : ''}`);
  } else if (Math.floor((done * 10) / of) > Math.floor(((done - 1) * 10) / of)) {
    line.write(`${what}: ${done} of ${of}\n`);
  }
}
