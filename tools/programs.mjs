import { spawn } from 'node:child_process';

/**
 * Arguments with which Node runs the programs of the installed packages. npx is not used, because it would look for missing programs elsewhere and needs
 * a shell on Windows.
 */
const PROGRAMS = {
  biome: ['node_modules/@biomejs/biome/bin/biome'],
  tsc: ['node_modules/typescript/bin/tsc'],
  tsx: ['--import', 'tsx'],
  vite: ['node_modules/vite/bin/vite.js'],
  vitest: ['node_modules/vitest/vitest.mjs'],
};

/** @typedef {[program: keyof typeof PROGRAMS, ...args: string[]]} Command */

/** Runs commands in parallel, and waits until all have ended. If one has failed, this process exits with an error. */
export async function run(/** @type {Command[]} */ ...commands) {
  const children = commands.map(([program, ...args]) => spawn(process.execPath, [...PROGRAMS[program], ...args], { stdio: 'inherit' }));
  const statuses = await waitFor(children);
  const failed = commands.filter((_, i) => statuses[i] !== 0);
  if (commands.length > 1) for (const command of failed) console.error(`Failed: npx ${command.join(' ')}`);
  const lint = failed.find(([program]) => program === 'biome');
  if (lint) console.error(`To correct the formatting: npx ${lint.join(' ')} --write`);
  if (failed.length) process.exit(1);
}

/**
 * Waits for processes and returns their statuses. If this process is asked to end meanwhile, it does so only after them, because they would disturb the
 * next command.
 * @param {import('node:child_process').ChildProcess[]} children
 * @param {NodeJS.Signals} [lastSignal] Signal that ends them in this case.
 * @returns {Promise<(number | null)[]>}
 */
export async function waitFor(children, lastSignal) {
  let isOver = false;
  const end = (/** @type {NodeJS.Signals} */ signal) => {
    isOver = true;
    // Terminals send the other signals to all processes.
    if (lastSignal || signal === 'SIGTERM') for (const child of children) child.kill(lastSignal ?? signal);
  };
  const signals = /** @type {const} */ (['SIGINT', 'SIGTERM', 'SIGHUP']);
  for (const signal of signals) process.on(signal, end);
  const ends = children.map(
    (child) => new Promise((ended) => child.on('error', ({ message }) => console.error(message)).on('close', ended)),
  );
  const statuses = await Promise.all(ends);
  for (const signal of signals) process.off(signal, end);
  if (isOver) process.exit(130);
  return statuses;
}
