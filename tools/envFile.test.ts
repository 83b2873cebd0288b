import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { mendEnvFile } from './envFile.ts';

const folder = mkdtempSync(join(tmpdir(), 'zs2-env-'));
afterAll(() => rmSync(folder, { recursive: true }));

const text = '# für Игры\r\nA=1\r\n';

test.each<[what: string, saved: Buffer, mended: Buffer]>([
  ['by PowerShell', Buffer.from(`\ufeff${text}`, 'utf16le'), Buffer.from(text)],
  [
    'with a byte order mark, and PowerShell added a line',
    Buffer.concat([Buffer.from(`\ufeff${text}`), Buffer.from('B=2\r\n', 'utf16le')]),
    Buffer.from(`${text}B=2\r\n`),
  ],
  ['in another encoding', Buffer.from('# für\nA=1', 'latin1'), Buffer.from('# für\nA=1', 'latin1')],
])('the settings are kept if the file was saved %s', (_how, saved, mended) => {
  const file = join(folder, '.env');
  writeFileSync(file, saved);
  mendEnvFile(file);
  expect(readFileSync(file)).toEqual(mended);
});
