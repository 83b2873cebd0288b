/** A development server makes a file when it is asked for, which takes its time. */
const PATIENCE_SECONDS = import.meta.env?.DEV ? 180 : 10;

/** Those to whom nothing has come yet. */
const unanswered = new Set<Watch>();

/**
 * Watches a request, and gives it up when nothing has come for some seconds. They are counted one by one, so that the time in which a
 * phone sleeps is not among them.
 */
export class Watch {
  private silentSeconds = 0;
  private readonly timer: ReturnType<typeof setInterval>;

  constructor(giveUp: () => void) {
    unanswered.add(this);
    this.timer = setInterval(() => {
      if (++this.silentSeconds < PATIENCE_SECONDS) return;
      this.end();
      giveUp();
    }, 1000);
  }

  /** Something has come. Requests without an answer may only be waiting for this one's connection. */
  progress(): void {
    unanswered.delete(this);
    for (const watch of [this, ...unanswered]) watch.silentSeconds = 0;
  }

  end(): void {
    unanswered.delete(this);
    clearInterval(this.timer);
  }
}
