/** Runs in a thread beside an `art.ts`. If that file contains a loop that never ends, the rest of the process can no longer notice anything. */
import { writeSync } from 'node:fs';
import { workerData as parent, parentPort } from 'node:worker_threads';

const end = () => process.kill(process.pid, 'SIGKILL');

/** @type {NodeJS.Timeout[]} */
let timers = [];

parentPort?.on('message', (/** @type {string} */ name) => {
  for (const timer of timers) clearTimeout(timer);
  const ask = () => writeSync(2, `${name} has been running for ten seconds. Does it contain a loop that never ends?\n`);
  timers = name ? [setTimeout(ask, 10_000), setTimeout(end, 60_000)] : [];
});

// The process that has started this one may be gone.
setInterval(() => process.ppid === parent || end(), 500);
