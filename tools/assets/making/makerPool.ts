/** Runs jobs in child processes, at most one per processor core. Each process is started when it is first needed, and `close` ends them all. */
import { type ChildProcess, fork } from 'node:child_process';
import { cpus } from 'node:os';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Job } from './job.ts';

interface Order {
  job: Job;
  done: () => void;
  fail: (error: Error) => void;
}

export class Makers {
  readonly #folder: string;
  readonly #all = new Set<ChildProcess>();
  readonly #idle: ChildProcess[] = [];
  readonly #orders: Order[] = [];

  constructor(folder: string) {
    this.#folder = folder;
  }

  make(job: Job): Promise<void> {
    return new Promise((done, fail) => {
      this.#orders.push({ job, done, fail });
      const maker = this.#idle.pop() ?? (this.#all.size < cpus().length ? this.#hire() : undefined);
      if (maker) this.#next(maker);
    });
  }

  close(): void {
    for (const maker of this.#all) maker.disconnect();
    this.#all.clear();
  }

  #hire(): ChildProcess {
    const maker = fork(fileURLToPath(new URL('makerProcess.ts', import.meta.url)), {
      execArgv: ['--import', import.meta.resolve('tsx')],
      serialization: 'advanced',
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
