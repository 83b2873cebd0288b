/** Shows how much is done: as a bar that grows, or, where nobody looks on, as a line for each tenth. */
export function showProgress(what: string, done: number, of: number): void {
  const line = process.stdout;
  if (line.isTTY) {
    const filled = Math.round((done / of) * 40);
    line.write(`\r${what} ${'█'.repeat(filled)}${'░'.repeat(40 - filled)} ${done} of ${of}${done === of ? '\n' : ''}`);
  } else if (Math.floor((done * 10) / of) > Math.floor(((done - 1) * 10) / of)) {
    line.write(`${what}: ${done} of ${of}\n`);
  }
}
