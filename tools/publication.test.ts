import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { fill } from './publication.ts';
import { readReleases } from './releases.ts';

/** Expects that a command ends with an error message. */
async function expectEnd(command: () => Promise<unknown>, reason: RegExp): Promise<void> {
  const said = vi.spyOn(console, 'error').mockReturnValue();
  const exit = vi.spyOn(process, 'exit').mockImplementation(() => {
    throw new Error('ended');
  });
  await expect(command()).rejects.toThrow('ended');
  expect(said.mock.calls.join()).toMatch(reason);
  for (const spy of [said, exit]) spy.mockRestore();
}

test('a publication appears when it is complete, and never in a folder that has other files', async () => {
  const parent = mkdtempSync(join(tmpdir(), 'zs2-publication-'));
  onTestFinished(() => rmSync(parent, { recursive: true }));
  const folder = join(parent, 'out');
  const write = async (draft: string) => {
    writeFileSync(join(draft, 'a'), '');
    expect(existsSync(folder)).toBe(false);
  };
  expect(await fill(folder, write)).toBe(folder);
  expect(readdirSync(parent, { recursive: true }).sort()).toEqual(['out', join('out', 'a')]);
  await expectEnd(() => fill(folder, write), /new folder.* is not empty/);
});

test('if the server does not answer, nothing is published', async () => {
  vi.stubGlobal('fetch', async () => new Response('', { status: 503 }));
  onTestFinished(() => void vi.unstubAllGlobals());
  await expectEnd(readReleases, /Nothing has been published.*503/);
});
