/** Runs jobs in child processes. Each process is started when it is first needed, and `close` ends them all. Later jobs then start new ones. */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Job } from './job.ts';

interface Order {
  job: Job;
  done: () => void;
  fail: (error: Error) => void;
}

/** Memory of the machine or of its container, in bytes. */
const MEMORY = Math.min(totalmem(), process.constrainedMemory() || Infinity);
/** Maximum number of processes: one for each processor core, but not more than one for each GB of memory. */
const MOST = Math.max(1, Math.min(availableParallelism(), Math.floor(MEMORY / 1e9)));

export class Makers {
  readonly #folder: string;
  readonly #most: number;
  readonly #all = new Set<ChildProcess>();
  readonly #idle: ChildProcess[] = [];
  readonly #orders: Order[] = [];

  constructor(folder: string, most = MOST) {
    this.#folder = folder;
    this.#most = Math.min(most, MOST);
  }

  make(job: Job): Promise<void> {
    return new Promise((done, fail) => {
      this.#orders.push({ job, done, fail });
      const maker = this.#idle.pop() ?? (this.#all.size < this.#most ? this.#hire() : undefined);
      if (maker) this.#next(maker);
    });
  }

  close(): void {
    for (const maker of this.#all) maker.disconnect();
    this.#all.clear();
    this.#idle.length = 0;
  }

  #hire(): ChildProcess {
    const maker = fork(fileURLToPath(new URL('makerProcess.ts', import.meta.url)), {
      execArgv: ['--import', import.meta.resolve('tsx')],
      serialization: 'advanced',
      // Without this limit, Linux keeps the memory of large pictures when they are gone, and a process needs twice as much.
      env: { ...process.env, MALLOC_MMAP_THRESHOLD_: '1000000' },
    });
    this.#all.add(maker);
    return maker;
  }

  #next(maker: ChildProcess): void {
    const order = this.#orders.shift();
    if (!order) {
      this.#idle.push(maker);
      return;
    }
    const finish = (error: string) => {
      maker.removeAllListeners();
      if (error) order.fail(new Error(`${basename(this.#folder)}/${order.job.to}: ${error}`));
      else order.done();
    };
    maker.once('message', (error: string) => {
      finish(error);
      this.#next(maker);
    });
    maker.once('exit', (code, signal) => {
      this.#all.delete(maker);
      finish(`the process that was making it has ended (${signal ?? code})`);
      if (this.#orders.length) this.#next(this.#hire());
    });
    maker.send({ job: order.job, folder: this.#folder });
  }
}
