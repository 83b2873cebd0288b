/** Asks the child process that finds or makes the files (see `service.ts`), and replaces it after a change. */
import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import { ROOT } from '../sources.ts';
import { hideProgress, printOutputOf, showProgress } from './progress.ts';
import type { Answer, Count } from './service.ts';

export class ServiceClient {
  /** Whether the progress is shown while somebody waits for a file. */
  showsProgress = false;
  #process: ChildProcess | undefined;
  /** Functions that wait for the answer about each path. */
  readonly #waiting = new Map<string, ((answer: Answer) => void)[]>();

  /** Starts the process before the first question, because this takes a second. */
  start(): void {
    this.#process ??= this.#fork();
  }

  /** Asks for a file by its path under static/, or by '' for all that is known about the files. */
  ask(path: string): Promise<Answer> {
    return new Promise((resolve) => {
      const others = this.#waiting.get(path);
      if (others) others.push(resolve);
      else {
        this.#waiting.set(path, [resolve]);
        this.start();
        this.#send(path);
      }
    });
  }

  /** Starts a new process, which also gets the questions that the old one has not answered. */
  restart(): void {
    this.#end();
    if (!this.#waiting.size) return;
    this.start();
    for (const path of this.#waiting.keys()) this.#send(path);
  }

  stop(): void {
    this.#waiting.clear();
    this.#end();
  }

  #end(): void {
    const old = this.#process;
    this.#process = undefined;
    if (old?.connected) old.disconnect();
  }

  #send(path: string): void {
    // The process may just have ended. Then the event "exit" answers.
    this.#process!.send(path, () => {});
  }

  #fork(): ChildProcess {
    const child = fork(join(ROOT, 'tools/assets/making/serviceProcess.ts'), { cwd: ROOT, execArgv: ['--import', 'tsx'], silent: true });
    printOutputOf(child);
    child.on('message', (message: Answer | Count) => {
      if (this.#process !== child) return;
      if (!('what' in message)) this.#tell(message);
      else if (this.#waiting.size && this.showsProgress) showProgress(message.what, message.done, message.of);
    });
    child.on('exit', () => {
      if (this.#process !== child) return;
      this.#process = undefined;
      for (const path of this.#waiting.keys()) this.#tell({ path, error: 'the workshop stopped' });
    });
    return child;
  }

  #tell(answer: Answer): void {
    for (const resolve of this.#waiting.get(answer.path) ?? []) resolve(answer);
    this.#waiting.delete(answer.path);
    if (!this.#waiting.size) hideProgress();
  }
}
