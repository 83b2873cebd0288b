import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Plugin, preview } from 'vite';

/** Lets the browser cache files, because they do not change while the tests run. */
const lasting: Plugin = {
  name: 'lasting-files',
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      if (/^\/(static|assets)\//.test(request.url!)) response.setHeader('Cache-Control', 'max-age=3600');
      next();
    });
  },
};

/** Builds the app in a temporary folder and serves it. Files under static/ are generated when a page requests them. */
export async function serveBuild(publisherKey = ''): Promise<{ folder: string; address: string; close(): Promise<void> }> {
  const folder = await mkdtemp(join(tmpdir(), 'zs2-'));
  // The lock would stop a second build in the same checkout, although each one has a folder of its own.
  const options = ['--mode=test', '--logLevel=warn', '--emptyOutDir', '--bypass-lock', `--outDir=${folder}`];
  execFileSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', ...options], {
    env: { ...process.env, NODE_ENV: 'production', VITE_PUBLISHER_KEY: publisherKey },
    stdio: 'inherit',
  });
  await writeFile(join(folder, 'blank.html'), '<!doctype html><link rel="icon" href="data:,">');
  const server = await preview({ mode: 'test', logLevel: 'warn', build: { outDir: folder }, preview: { port: 0 }, plugins: [lasting] });
  return {
    folder,
    address: server.resolvedUrls!.local[0]!,
    async close() {
      await server.close();
      await rm(folder, { recursive: true });
    },
  };
}
