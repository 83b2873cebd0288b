/** A child process that creates files. It receives one job after the other, and writes the files that the job's module returns. */
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { basename, dirname, parse } from 'node:path';
import type { Job } from './job.ts';

type Make = (record: unknown, file: string) => Promise<Record<string, Uint8Array | string>>;

/** Writes a temporary file and renames it, so that no other process reads half a file. */
async function write(file: string, data: Uint8Array | string): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, data);
  await rename(draft, file);
}

/** Returns the message of an error with the first two lines of its stack. */
const shortStack = ({ stack, message }: Error): string =>
  (stack ?? message)
    .split('\n')
    .slice(0, message.split('\n').length + 2)
    .join('\n');

process.on('SIGINT', () => {});
// This happens if the process that gave the job has ended in the meantime.
process.on('error', () => process.exit());
process.on('message', async ({ job, folder }: { job: Job; folder: string }) => {
  try {
    const { make } = (await import(`./kinds/${job.kind}.ts`)) as { make: Make };
    const { to, record, named = {} } = job;
    const files = await make(record, named.png ? parse(named.png).name : basename(to));
    for (const [name, data] of Object.entries(files)) await write(`${folder}/${named[name] ?? `${to}.${name}`}`, data);
    process.send!('');
  } catch (error) {
    process.send!(error instanceof Error ? shortStack(error) : String(error));
  }
});
