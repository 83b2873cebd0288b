/** A child process that creates files. It receives one job after the other, and writes the files that the job's module returns. */
import './endWithParent.ts';
import { mkdir, writeFile } from 'node:fs/promises';
import { basename, join, parse } from 'node:path';
import { type Job, pathsOf } from './job.ts';

type Make = (record: unknown, file: string) => Promise<Record<string, Uint8Array | string>>;

/** Returns the message of an error, and the line where it was thrown: in src/app/ if possible, or else in tools/assets/. */
function withPlace({ message, stack = '' }: Error): string {
  const calls = stack.slice(stack.indexOf(message) + message.length);
  const place =
    /[\\/](src[\\/]app[\\/].+?:\d+):\d+\)?$/m.exec(calls) ?? /[\\/](tools[\\/]assets[\\/](?!making).+?:\d+):\d+\)?$/m.exec(calls);
  return place ? `${message} (${place[1]})` : message;
}

process.on('message', async ({ job, folder }: { job: Job; folder: string }) => {
  try {
    const { make } = (await import(`./kinds/${job.kind}.ts`)) as { make: Make };
    const paths = pathsOf(job);
    const files = await make(job.record, job.named?.png ? parse(job.named.png).name : basename(job.to));
    await mkdir(folder, { recursive: true });
    // Without `flush`, a power failure could leave an empty file under a name that says that it is complete.
    for (const [key, data] of Object.entries(files)) await writeFile(join(folder, basename(paths[key]!)), data, { flush: true });
    process.send!('');
  } catch (error) {
    process.send!(error instanceof Error ? withPlace(error) : String(error));
  }
});
