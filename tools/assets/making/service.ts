/** Answers the development server. Each file is found or made when it is first requested. */
import { checkOwnFiles } from '../own/check.ts';
import { type Shown, shownFiles } from '../own/shown.ts';
import { withoutRepeats } from './catalogue.ts';
import type { Progress } from './progress.ts';
import { Workshop } from './workshop.ts';

export interface Answer {
  path: string;
  /** Where the file is. */
  file?: string;
  /** Tells why there is no such file. It is empty if this follows from an error in a record, which has been reported already. */
  missing?: string;
  /** Tells why the file could not be made. */
  error?: string;
  /** All pictures, skeletons and sounds. They are sent only in the answer to the path "". */
  shown?: Shown[];
  /** Errors in the records. They are sent only in the answer to the path "". */
  faults?: string[];
  /** Sentences about missing translations, and about own files that are not used. They are sent only in the answer to the path "". */
  findings?: string[];
}

/** Tells the server how many of the current tasks are done. */
export interface Count {
  what: string;
  done: number;
  of: number;
}

const tell =
  (what: string): Progress =>
  (done, of) =>
    process.send!({ what, done, of } satisfies Count);

const opening = Workshop.open(tell('reading the drawings'), true).then((workshop) => {
  for (const fault of withoutRepeats(workshop.catalogue.faults)) console.error(fault);
  workshop.onProgress = tell('making pictures and sounds');
  return workshop;
});

const checking = opening.then(async (workshop) => {
  const findings = await checkOwnFiles(workshop);
  workshop.leaveOut(findings.flatMap(({ path, isFault }) => (isFault ? path : [])));
  return findings;
});
// Until then, it is not known which own files can be used. The server gets an error of the check when it asks for the result.
const checked = checking.catch(() => {});

process.on('message', async (path: string) => {
  const answer: Answer = { path };
  try {
    const workshop = await opening;
    const { catalogue } = workshop;
    if (!path) {
      const findings = await checking;
      const faults = withoutRepeats(catalogue.faults);
      const sentences = new Set([...catalogue.borrowed, ...findings.map(({ text }) => text)]);
      Object.assign(answer, { shown: shownFiles(catalogue, findings), faults, findings: [...sentences] });
    } else if (catalogue.has(path)) {
      await checked;
      answer.file = await workshop.need(path);
    } else answer.missing = catalogue.faults.length ? '' : catalogue.whyMissing(path);
  } catch (error) {
    answer.error = error instanceof Error ? error.message : String(error);
  }
  process.send!(answer);
});
