/** Runs jobs in child processes. Each process is started when it is first needed, and `close` ends them all. Later jobs then start new ones. */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Job } from '../job.ts';
import { printOutputOf } from './progress.ts';

interface Order {
  job: Job;
  folder: string;
  done: () => void;
  fail: (error: Error) => void;
}

interface Maker {
  process: ChildProcess;
  order?: Order;
}

/** Memory of the machine or of its container, in bytes. */
const MEMORY = Math.min(totalmem(), process.constrainedMemory() || Infinity);
/** Maximum number of processes: one for each processor core, but not more than one for each GB of memory. */
const MOST = Math.max(1, Math.min(availableParallelism(), Math.floor(MEMORY / 1e9)));

/** All child processes, so that none of them outlives this one. */
const children = new Set<ChildProcess>();
process.on('exit', () => {
  for (const child of children) child.kill('SIGKILL');
});

export class Makers {
  readonly #all = new Set<Maker>();
  #orders: Order[] = [];

  /** Writes the job's files into a folder. */
  make(job: Job, folder: string): Promise<void> {
    return new Promise((done, fail) => {
      this.#orders.push({ job, folder, done, fail });
      const maker = [...this.#all].find(({ order }) => !order) ?? (this.#all.size < MOST ? this.#hire() : undefined);
      if (maker) this.#next(maker);
    });
  }

  /** Starts a process before it is needed, because this takes half a second. */
  prepare(): void {
    this.#hire();
  }

  /** Ends all processes at once, even those that are still at work. */
  close(): void {
    this.#orders = [];
    for (const { process } of this.#all) {
      process.removeAllListeners().kill('SIGKILL');
      children.delete(process);
    }
    this.#all.clear();
  }

  #hire(): Maker {
    const child = fork(fileURLToPath(new URL('makerProcess.ts', import.meta.url)), {
      execArgv: ['--import', import.meta.resolve('tsx')],
      serialization: 'advanced',
      silent: true,
      // Without this limit, Linux keeps the memory of large pictures when they are gone, and a process needs twice as much.
      env: { ...process.env, MALLOC_MMAP_THRESHOLD_: '1000000' },
    });
    printOutputOf(child);
    const maker: Maker = { process: child };
    const finish = (error: string) => {
      const { order } = maker;
      maker.order = undefined;
      if (error) order?.fail(new Error(error));
      else order?.done();
    };
    child.on('message', (error: string) => {
      finish(error);
      this.#next(maker);
    });
    child.on('exit', (code, signal) => {
      this.#all.delete(maker);
      children.delete(child);
      finish(signal ? 'it takes too long, or needs too much memory' : `its process has ended (${code})`);
      if (this.#orders.length) this.#next(this.#hire());
    });
    this.#all.add(maker);
    children.add(child);
    return maker;
  }

  #next(maker: Maker): void {
    const order = this.#orders.shift();
    maker.order = order;
    // The process may just have ended. Then the order fails as soon as this is noticed.
    if (order) maker.process.send({ job: order.job, folder: order.folder }, () => {});
  }
}
