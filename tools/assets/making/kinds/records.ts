import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { serialize } from 'node:v8';
import { Worker } from 'node:worker_threads';
import type { Art } from '../../art.ts';
import { ROOT } from '../sources.ts';

let watchman: Worker | undefined;

/** Runs an `art.ts` and returns its record. */
export async function make(name: string) {
  watchman ??= new Worker(new URL('../watchman.mjs', import.meta.url), { workerData: process.ppid, execArgv: [] });
  watchman.unref();
  watchman.postMessage(name);
  try {
    const { default: art } = (await import(pathToFileURL(join(ROOT, name)).href)) as { default?: Art };
    if (!art) throw new Error('it has no "export default"');
    return { bin: serialize(art) };
  } finally {
    watchman.postMessage('');
  }
}
