/** `npm run record`: records every phrase that has no recording, and deletes the recordings that no game uses any more. */
import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { basename, dirname, join, relative } from 'node:path';
import { Catalogue } from '../../making/catalogue.ts';
import type { Job } from '../../making/job.ts';
import { Makers } from '../../making/makerPool.ts';
import { showProgress } from '../../making/progress.ts';
import { listFiles, ROOT } from '../../making/sources.ts';
import { type Phrase, RECORDINGS, recordingOf } from '../recordings.ts';

const { jobs, faults } = await Catalogue.read();
if (faults.length) {
  // The phrases of a faulty art.ts are unknown, so their recordings would be deleted.
  console.error(faults.join('\n'));
  process.exit(1);
}

const phrases = new Map<string, Job>();
for (const { kind, record } of jobs.values()) {
  if (kind !== 'words') continue;
  const { text, lang } = record as Phrase;
  const file = recordingOf(text, lang);
  phrases.set(file, { kind: 'recordings', to: relative(RECORDINGS, file).slice(0, -'.mp3'.length), record: { text, lang } });
}

// Some file systems return names in another Unicode form.
const unsaid = listFiles(RECORDINGS).filter((file) => !phrases.has(file.normalize()));
for (const file of unsaid) rmSync(file);

const due = [...phrases].filter(([file]) => !existsSync(file));
const makers = new Makers();
let done = 0;
const results = await Promise.allSettled(
  due.map(async ([file, job]) => {
    const draft = join(ROOT, '.cache/recordings', relative(RECORDINGS, dirname(file)));
    await makers.make(job, draft);
    mkdirSync(dirname(file), { recursive: true });
    renameSync(join(draft, basename(file)), file);
    showProgress('recordings', ++done, due.length);
  }),
);
makers.close();
for (const result of results) {
  if (result.status === 'rejected') {
    console.error((result.reason as Error).message);
    process.exitCode = 1;
  }
}
console.log(`recordings: ${done} new, ${unsaid.length} removed, ${phrases.size} in all`);
