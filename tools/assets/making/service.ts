/** A child process of the development server. It creates each file when it is first requested. The server restarts it when a record has changed. */
import { Catalogue, withoutRepeats } from './catalogue.ts';
import type { Progress } from './progress.ts';
import { Workshop } from './workshop.ts';

export interface Answer {
  path: string;
  /** Whether there is a record or a handmade file for this path. */
  found: boolean;
  error?: string;
  /** Paths of all files that can be made. They are sent only in the answer to the path "". */
  paths?: string[];
  /** Errors in the records. They are sent only in the answer to the path "". */
  faults?: string[];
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

let workshop: Workshop | undefined;
const opened = Catalogue.read(tell('reading the drawings')).then((catalogue) => {
  for (const fault of withoutRepeats(catalogue.faults)) console.error(fault);
  workshop = new Workshop(catalogue);
  workshop.onProgress = tell('making pictures and sounds');
  return { catalogue, workshop };
});

process.on('message', async (path: string) => {
  const answer: Answer = { path, found: true };
  try {
    const { catalogue, workshop } = await opened;
    if (path) answer.found = await workshop.need(path);
    else Object.assign(answer, { paths: catalogue.paths(), faults: withoutRepeats(catalogue.faults) });
    if (!answer.found) answer.error = catalogue.whyMissing(path);
  } catch (error) {
    answer.error = error instanceof Error ? error.message : String(error);
  }
  process.send!(answer);
});

function end(): void {
  workshop?.close();
  process.exit();
}

// Ctrl+C also reaches child processes. This one ignores it, because it saves its state when the server disconnects, and ends only then.
process.on('SIGINT', () => {});
process.on('disconnect', end);
// This happens if a message is sent before the process has noticed that the server has disconnected.
process.on('error', end);
