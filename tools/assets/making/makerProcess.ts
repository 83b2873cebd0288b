/** A child process that creates files. It receives one job after the other, and writes the files that the job's module returns. */
import './endWithParent.ts';
import { basename, parse } from 'node:path';
import { Worker } from 'node:worker_threads';
import { type Job, pathsOf } from '../job.ts';
import { ROOT } from '../sources.ts';
import { writeDraft } from './draft.ts';

type Make = (record: unknown, file: string) => Promise<Record<string, Uint8Array | string>>;

/** Returns the message of an error, and the line where it was thrown: in src/app/ if possible, or else in tools/assets/. Shortens the paths in it. */
function withPlace({ message, stack = '' }: Error): string {
  const calls = stack.slice(stack.indexOf(message) + message.length);
  const place =
    /[\\/](src[\\/]app[\\/].+?:\d+):\d+\)?$/m.exec(calls) ?? /[\\/](tools[\\/]assets[\\/](?!making).+?:\d+):\d+\)?$/m.exec(calls);
  return (place ? `${message} (${place[1]})` : message).replaceAll(ROOT, '');
}

const watchman = new Worker(new URL('watchman.mjs', import.meta.url), { workerData: process.ppid, execArgv: [] });
watchman.unref();

process.on('message', async ({ job, folder }: { job: Job; folder: string }) => {
  // An `art.ts` is read in a second. A large picture can take longer on a busy machine.
  watchman.postMessage(job.kind === 'records' ? { name: job.record, seconds: 10 } : { name: `static/${job.to}`, seconds: 60 });
  try {
    const { make } = (await import(`./kinds/${job.kind}.ts`)) as { make: Make };
    const paths = pathsOf(job);
    const files = await make(job.record, job.named?.png ? parse(job.named.png).name : basename(job.to));
    await writeDraft(folder, Object.fromEntries(Object.entries(files).map(([key, data]) => [basename(paths[key]!), data])));
    process.send!('');
  } catch (error) {
    process.send!(error instanceof Error ? withPlace(error) : String(error));
  } finally {
    watchman.postMessage({});
  }
});
