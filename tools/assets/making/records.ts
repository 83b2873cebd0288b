/** Reads the records that `art.ts` files export. Running these files takes time, so the store keeps their records. */
import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { deserialize } from 'node:v8';
import type { Art } from '../art.ts';
import type { Job } from '../job.ts';
import { ROOT } from '../sources.ts';
import { mustBeTranslated } from '../speech/untranslated.ts';
import type { Progress } from './progress.ts';
import { Store } from './store.ts';

/** Returns the records, or the errors, by the paths of the files in the project. `progress` is called after each file that had to run. */
export async function readArts(files: readonly string[], progress: Progress = () => {}, store?: Store) {
  const jobs = files.map((file): Job => ({ kind: 'records', to: 'art', record: relative(ROOT, file).replaceAll('\\', '/') }));
  const used = store ?? new Store();
  const due = new Set(jobs.filter((job) => !used.find(job)));
  let done = 0;
  const results = await Promise.allSettled(
    jobs.map(async (job): Promise<Art> => {
      const folder = await used.make(job);
      if (due.has(job)) progress(++done, due.size);
      const art: Art = deserialize(readFileSync(join(folder, 'art.bin')));
      mustBeTranslated(art);
      return art;
    }),
  );
  if (!store) used.close();
  return new Map(jobs.map(({ record }, i) => [record as string, results[i]!]));
}
