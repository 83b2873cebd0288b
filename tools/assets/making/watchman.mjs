/** Runs in a thread beside the code that makes files. If that code never ends, the rest of the process can no longer notice anything. */
import { writeSync } from 'node:fs';
import { workerData as parent, parentPort } from 'node:worker_threads';

const end = () => process.kill(process.pid, 'SIGKILL');

/** @type {NodeJS.Timeout[]} */
let timers = [];

/** Gets what the process is making and how many seconds this may take, or an empty message when it is done. */
parentPort?.on('message', (/** @type {{ name?: string, seconds: number }} */ { name, seconds }) => {
  for (const timer of timers) clearTimeout(timer);
  const ask = () => writeSync(2, `${name} has been running for ${seconds} seconds. Does it contain a loop that never ends?\n`);
  timers = name ? [setTimeout(ask, seconds * 1000), setTimeout(end, seconds * 6000)] : [];
});

// The process that has started this one may be gone.
setInterval(() => process.ppid === parent || end(), 500);
