import { expect, test, vi } from 'vitest';

const request = vi.hoisted(() => vi.fn(async (..._: unknown[]) => new TextEncoder().encode('export {}')));
vi.mock('./request.ts', () => ({ request }));

test('an import that hangs is cancelled each time that the script is requested, and the page knows that it has lost the script', async () => {
  vi.stubEnv('DEV', false);
  vi.useFakeTimers();
  const onPage: { href: string }[] = [];
  vi.stubGlobal('document', {
    querySelectorAll: () => onPage,
    createElement: () => ({}),
    head: { appendChild: (link: { href: string }) => onPage.push(link) },
  });
  const firstAid = { lostScripts: [] };
  vi.stubGlobal('firstAid', firstAid);
  const { importCarefully } = await import('./scripts.ts');
  for (let i = 0; i < 2; i++) {
    const lost = expect(importCarefully(() => new Promise(() => {}), ['./game.js'], 'https://games.test/app.js')).rejects.toThrow(
      'No answer',
    );
    await vi.advanceTimersByTimeAsync(11_000);
    await lost;
  }
  expect(onPage).toHaveLength(1);
  expect(firstAid.lostScripts).toEqual(['https://games.test/game.js']);
});
