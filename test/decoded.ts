/**
 * Caches decoded pictures and sounds between the tests of a file. The tests load the same assets, and decoding takes a third of their time. The
 * cache is in a second page, which stays open when the app restarts. The app still loads every file, and only the decoding is skipped.
 */

interface Shelf {
  /** Called when the app starts. Removes the decoded pictures and sounds that the previous test has not used. */
  visit(): void;
  sound(bytes: ArrayBuffer, sampleRate: number): Promise<AudioBuffer>;
  picture(bytes: ArrayBuffer, options?: ImageBitmapOptions): Promise<ImageBitmap>;
}

declare global {
  var shelf: Shelf;
}

/** Creates the cache. Runs in the page that stays open. */
export function installShelf(): void {
  let earlier = new Map<string, Promise<any>>();
  let recent = new Map<string, Promise<any>>();
  const keyOf = async (bytes: ArrayBuffer, how: unknown) =>
    `${new Uint32Array(await crypto.subtle.digest('SHA-1', bytes))} ${JSON.stringify(how)}`;
  const keep = <Thing>(key: string, decode: () => Promise<Thing>): Promise<Thing> => {
    if (!recent.has(key)) recent.set(key, earlier.get(key) ?? decode());
    return recent.get(key)!;
  };
  const decoders: Record<number, OfflineAudioContext> = {};
  globalThis.shelf = {
    visit() {
      earlier = recent;
      recent = new Map();
    },
    async sound(bytes, sampleRate) {
      decoders[sampleRate] ??= new OfflineAudioContext(1, 1, sampleRate);
      return keep(await keyOf(bytes, sampleRate), () => decoders[sampleRate]!.decodeAudioData(bytes));
    },
    async picture(bytes, options) {
      return keep(await keyOf(bytes, options), () => createImageBitmap(new Blob([bytes]), options));
    },
  };
}

/**
 * Runs in the app's page, and makes it take decoded pictures and sounds from the cache. Must run before the test clock is installed, because the
 * clock wraps the functions that are replaced here.
 */
export function decodeFromShelf(): void {
  const shelf: Shelf | undefined = window.opener?.shelf;
  if (!shelf) return;
  shelf.visit();

  BaseAudioContext.prototype.decodeAudioData = function (bytes, done, fail) {
    const sound = Promise.resolve(shelf.sound(bytes, this.sampleRate));
    sound.then(done, fail);
    return sound;
  };

  const create = createImageBitmap.bind(window) as (...all: unknown[]) => Promise<ImageBitmap>;
  window.createImageBitmap = async (from: ImageBitmapSource, ...more: any[]) => {
    if (!(from instanceof Blob) || more.length > 1) return create(from, ...more);
    // The app gets a copy, because it closes its bitmaps.
    return create(await shelf.picture(await from.arrayBuffer(), ...more), ...more);
  };
}
