/**
 * `npm run record`: records every phrase that has no recording, and then deletes those of its recordings whose words are no longer said. It
 * never deletes recordings that people have made.
 */
import { mkdirSync, renameSync, rmSync } from 'node:fs';
import { basename, dirname, join, relative } from 'node:path';
import { ROOT } from '../sources.ts';
import { recordingVoice } from '../speech/recorder/recordingVoice.ts';
import { RECORDINGS } from '../speech/recordings.ts';
import { spokenPhrases } from '../speech/spokenPhrases.ts';
import { Catalogue, withoutRepeats } from './catalogue.ts';
import { Makers } from './makerPool.ts';
import { showProgress } from './progress.ts';

function stop(...messages: string[]): never {
  console.error(messages.join('\n'));
  process.exit(1);
}

const catalogue = await Catalogue.read();
// The phrases of a faulty art.ts are unknown, so their recordings would be deleted.
if (catalogue.faults.length) stop(...withoutRepeats(catalogue.faults));

const { missing, old } = spokenPhrases(catalogue);
const faults = new Set<string>();
const silent = new Set<string>();
for (const language of new Set(Array.from(missing.values(), ({ lang }) => lang))) {
  await recordingVoice(language).catch(({ message }: Error) => {
    faults.add(message);
    silent.add(language);
  });
}
const due = [...missing].filter(([, { lang }]) => !silent.has(lang));

const makers = new Makers();
let done = 0;
const results = await Promise.allSettled(
  due.map(async ([file, record]) => {
    const draft = join(ROOT, '.cache/recordings', relative(RECORDINGS, dirname(file)));
    await makers.make({ kind: 'recordings', to: basename(file, '.mp3'), record }, draft);
    mkdirSync(dirname(file), { recursive: true });
    renameSync(join(draft, basename(file)), file);
    showProgress('recordings', ++done, due.length);
  }),
);
makers.close();
for (const result of results) if (result.status === 'rejected') faults.add((result.reason as Error).message);
if (faults.size) stop(...faults, `recordings: ${done} new, ${missing.size - done} failed, none deleted`);

for (const file of old) {
  rmSync(file);
  console.log(`${relative(ROOT, file)} was no longer needed, and has been deleted.`);
}
console.log(`recordings: ${done} new, ${old.length} deleted`);
