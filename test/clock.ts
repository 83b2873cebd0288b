declare global {
  var testClock: TestClock;
}

export interface TestClock {
  /** Milliseconds since the page began. */
  readonly now: number;
  /** Addresses that never answer. The clock does not stop for them. */
  hanging?: RegExp;
  /** Lets the time pass until the next frame begins, but does not draw it yet. `ms` replaces the frame's usual duration. */
  beginFrame(ms?: number): void;
  /** Begins the next frame if it has not begun, and draws it. */
  frame(ms?: number): void;
  /** Runs frames for `ms`, or until `until` returns true. The clock stops while files are loading, so that every run is the same. */
  run(ms: number, until?: () => boolean, frameMs?: number): Promise<void>;
}

/** Runs in the page before its own code. The test then controls frames, timers, dates and random numbers. */
export function installTestClock({ seed, frameTimes }: { seed: number; frameTimes: readonly number[] }): void {
  const START = Date.UTC(2024, 0, 1);
  let now = 0;
  /** Time of the last frame, and number of frames until then. */
  const drawn = { at: 0, count: 0 };
  let lastId = 0;

  const frames = new Map<number, FrameRequestCallback>();
  const timers = new Map<number, { at: number; every: number; run: () => void }>();

  const setTimer =
    (repeats: boolean) =>
    (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) => {
      const wait = Math.max(Number(ms) || 0, repeats ? 1 : 0);
      timers.set(++lastId, { at: now + wait, every: repeats ? wait : 0, run: () => run(...args) });
      return lastId;
    };

  const fireTimers = (until: number) => {
    for (;;) {
      const [next] = [...timers].filter(([, { at }]) => at <= until).sort(([, a], [, b]) => a.at - b.at);
      if (!next) break;
      const [id, timer] = next;
      now = Math.max(now, timer.at);
      if (timer.every) timer.at += timer.every;
      else timers.delete(id);
      timer.run();
    }
    now = until;
  };

  const RealDate = Date;
  const realTimeout = window.setTimeout.bind(window);
  let random = seed;
  Object.assign(window, {
    requestAnimationFrame: (run: FrameRequestCallback) => {
      frames.set(++lastId, run);
      return lastId;
    },
    cancelAnimationFrame: (id: number) => frames.delete(id),
    setTimeout: setTimer(false),
    setInterval: setTimer(true),
    clearTimeout: (id: number) => timers.delete(id),
    clearInterval: (id: number) => timers.delete(id),
    Date: class extends RealDate {
      constructor(...args: [number]) {
        super(...(args.length ? args : ([START + now] as [number])));
      }
      static override now = () => START + now;
    },
  });
  performance.now = () => now;
  Math.random = () => (random = (random * 48_271) % 2_147_483_647) / 2_147_483_647;

  // Sounds follow the test clock too. The real audio context has its own clock, so it remains suspended.
  window.AudioContext = class extends AudioContext {
    #state: AudioContextState = 'running';
    constructor(options?: AudioContextOptions) {
      super(options);
      void super.suspend();
    }
    override get currentTime() {
      return now / 1000;
    }
    override get state() {
      return this.#state;
    }
    override async suspend() {
      this.#state = 'suspended';
    }
    override async resume() {
      this.#state = 'running';
    }
  };
  // Sounds are not really started, because a suspended context would keep them all in memory.
  AudioBufferSourceNode.prototype.start = AudioBufferSourceNode.prototype.stop = (...times) => {
    if (times.some((time = 0) => !(time >= 0))) throw new RangeError(`A sound cannot be played at ${times}.`);
  };

  let loading = 0;
  const waiting: (() => void)[] = [];
  /** Called when a load begins. Returns a function that must be called when the load has ended. */
  const beginLoad = () => {
    loading++;
    return () => {
      // The clock continues after a millisecond of real time, unless the app has started another load by then.
      if (!--loading) for (const goOn of waiting.splice(0)) realTimeout(goOn, 1);
    };
  };
  const countLoads = (owner: any, method: string, counts = (_self: any, ..._args: any[]) => true) => {
    const load = owner[method];
    owner[method] = function (...args: unknown[]) {
      const result: Promise<unknown> = load.apply(this, args);
      if (!counts(this, ...args)) return result;
      const over = beginLoad();
      result.then(over, over);
      return result;
    };
  };
  const answers = (address: unknown) => !testClock.hanging?.test(String(address));
  countLoads(window, 'fetch', (_, address) => answers(address));
  // Reading a stream stops the clock only if it comes from a response. Streams that the app creates may wait for an address that never answers.
  const body = Object.getOwnPropertyDescriptor(Response.prototype, 'body')!.get!;
  Object.defineProperty(Response.prototype, 'body', {
    get() {
      const stream: ReadableStream | null = body.call(this);
      const getReader = () => {
        const reader = new ReadableStreamDefaultReader(stream!);
        countLoads(reader, 'read');
        return reader;
      };
      return stream && Object.assign(stream, { getReader });
    },
  });
  countLoads(Response.prototype, 'text');
  countLoads(Response.prototype, 'arrayBuffer');
  countLoads(window, 'createImageBitmap');
  for (const step of ['importKey', 'verify', 'digest']) countLoads(SubtleCrypto.prototype, step);
  for (const step of ['has', 'open']) countLoads(CacheStorage.prototype, step);
  for (const step of ['match', 'keys', 'put', 'delete']) countLoads(Cache.prototype, step);
  countLoads(Blob.prototype, 'arrayBuffer');
  countLoads(FontFace.prototype, 'load');
  countLoads(HTMLImageElement.prototype, 'decode', ({ src }) => answers(src));
  countLoads(BaseAudioContext.prototype, 'decodeAudioData');
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...args: unknown[]) {
    Reflect.apply(open, this, args);
    if (!answers(args[1])) return;
    this.addEventListener('loadend', beginLoad());
  };
  // A page cannot observe calls of `import()`. Instead, the clock waits for the `<link rel="modulepreload">` that the build adds before a call.
  document.addEventListener('DOMContentLoaded', () => {
    const append = document.head.appendChild.bind(document.head);
    document.head.appendChild = (node) => {
      if (node instanceof HTMLLinkElement && node.rel === 'modulepreload') node.onload = node.onerror = beginLoad();
      return append(node);
    };
  });

  const { port1, port2 } = new MessageChannel();
  let goOn = () => {};
  port1.onmessage = () => goOn();
  /** Lets pending promises and messages continue, as the browser does after each frame. */
  const breathe = () =>
    new Promise<void>((done) => {
      goOn = done;
      port2.postMessage(0);
    });

  globalThis.testClock = {
    get now() {
      return now;
    },
    beginFrame(ms = frameTimes[drawn.count % frameTimes.length]!) {
      if (now < drawn.at + ms) fireTimers(drawn.at + ms);
    },
    frame(ms) {
      this.beginFrame(ms);
      drawn.at = now;
      drawn.count++;
      const due = [...frames.values()];
      frames.clear();
      for (const run of due) run(now);
    },
    async run(ms, until = () => false, frameMs) {
      const end = drawn.at + ms - 1e-6;
      while (drawn.at < end && !until()) {
        this.frame(frameMs);
        await breathe();
        while (loading) await new Promise<void>((done) => waiting.push(done));
      }
    },
  };

  // A browser reports a finger when a frame begins, just before the page draws it.
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'])
    window.addEventListener(type, () => testClock.beginFrame(), { capture: true, passive: true });
}
