/** Number of seconds without new data after which a request is given up. The development server creates files on request, which takes longer. */
const PATIENCE_SECONDS = import.meta.env?.DEV ? 180 : 10;

/** Requests that have not received anything yet. */
const unanswered = new Set<Watch>();

/**
 * Watches a request, and calls `giveUp` when nothing has arrived for some seconds. The seconds are counted one by one, so that the time for which a
 * phone sleeps does not count.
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

  /**
   * Called when data has arrived. Restarts the countdown of this request. Also restarts it for all requests without an answer, because they may only
   * be waiting until this one no longer uses the connection.
   */
  progress(): void {
    unanswered.delete(this);
    for (const watch of [this, ...unanswered]) watch.silentSeconds = 0;
  }

  end(): void {
    unanswered.delete(this);
    clearInterval(this.timer);
  }
}
