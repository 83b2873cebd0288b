/**
 * Caches decoded pictures and sounds between the tests of a file. The tests load the same assets, and decoding takes a third of their time. The
 * cache is in a second page, which stays open when the app restarts. The app still loads every file, and only the decoding is skipped.
 */
import type { TextureSource } from 'pixi.js';

interface Shelf {
  /** Number of times that the app has started. */
  visits: number;
  /** Called when the app starts. Removes the decoded pictures and sounds that the previous test has not used. */
  visit(): void;
  sound(bytes: ArrayBuffer, sampleRate: number): Promise<AudioBuffer>;
  picture(bytes: ArrayBuffer, options?: ImageBitmapOptions): Promise<{ bitmap: ImageBitmap; isKnown: boolean }>;
}

declare global {
  var shelf: Shelf;
  /** Cached pictures that this test has not yet uploaded to the graphics card. Undefined in the first test of a file. */
  var unsentPictures: WeakSet<object> | undefined;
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
    visits: 0,
    visit() {
      this.visits++;
      earlier = recent;
      recent = new Map();
    },
    async sound(bytes, sampleRate) {
      decoders[sampleRate] ??= new OfflineAudioContext(1, 1, sampleRate);
      return keep(await keyOf(bytes, sampleRate), () => decoders[sampleRate]!.decodeAudioData(bytes));
    },
    async picture(bytes, options) {
      const key = await keyOf(bytes, options);
      return { bitmap: await keep(key, () => createImageBitmap(new Blob([bytes]), options)), isKnown: earlier.has(key) };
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
  const unsent = new WeakSet();
  if (shelf.visits > 1) globalThis.unsentPictures = unsent;

  BaseAudioContext.prototype.decodeAudioData = function (bytes, done, fail) {
    const sound = Promise.resolve(shelf.sound(bytes, this.sampleRate));
    sound.then(done, fail);
    return sound;
  };

  const create = createImageBitmap.bind(window) as (...all: unknown[]) => Promise<ImageBitmap>;
  window.createImageBitmap = async (from: ImageBitmapSource, ...more: any[]) => {
    if (!(from instanceof Blob) || more.length > 1) return create(from, ...more);
    const { bitmap, isKnown } = await shelf.picture(await from.arrayBuffer(), ...more);
    // The app gets a copy, because it closes its bitmaps.
    const copy = await create(bitmap, ...more);
    if (isKnown) unsent.add(copy);
    return copy;
  };
}

/**
 * Called in the app's page when the app has a renderer. From then on, cached pictures are uploaded to the graphics card only when something is drawn
 * with them. Two textures stay empty unless the test has taken a screenshot, because only a screenshot would show the difference: the snapshot of the
 * stage behind the celebration, and the ghost in the helper hand.
 */
export function sendPicturesLate(): void {
  const unsent = globalThis.unsentPictures;
  if (!unsent) return;
  const surface = window.game.renderer.renderer;
  const { texture, gl } = surface;
  const textures = texture as any;
  const send = textures.onSourceUpdate.bind(texture);
  const skipUnsent = (owner: any, method: string, pictureOf: (...args: any[]) => object) => {
    const call = owner[method].bind(owner);
    owner[method] = (...args: unknown[]) => unsent.has(pictureOf(...args)) || call(...args);
  };
  for (const method of ['onSourceUpdate', 'onUpdateMipmaps']) skipUnsent(texture, method, ({ resource }) => resource);
  skipUnsent(gl, 'texSubImage2D', (...args) => args.at(-1));

  let needsPixels = false;
  const withPixels = <Result>(needed: boolean, work: () => Result): Result => {
    const before = needsPixels;
    needsPixels = needed;
    try {
      return work();
    } finally {
      needsPixels = before;
    }
  };
  const { stage, broadcast } = window.game;
  let isHinting = false;
  const publish = broadcast.publish.bind(broadcast);
  broadcast.publish = (name, ...args) => {
    const before = isHinting;
    isHinting = name === 'helperHand.drag' || name === 'helperHand.swipe';
    publish(name, ...args);
    isHinting = before;
  };

  const empty = new WeakSet<object>();
  const render = surface.render.bind(surface) as (what: unknown) => void;
  surface.render = (what: any) => {
    const staysEmpty = what.target && (isHinting || what.container === stage) && window.paintsScreen === undefined;
    if (!staysEmpty) return withPixels(what !== stage || window.paintsScreen, () => render(what));
    empty.add(what.target);
    window.unpainted(() => render(what));
  };
  const getPixels = texture.getPixels.bind(texture);
  texture.getPixels = (from) => {
    if (!empty.has(from)) return withPixels(true, () => getPixels(from));
    const [width, height] = [Math.max(Math.round(from.width), 1), Math.max(Math.round(from.height), 1)];
    return { pixels: new Uint8ClampedArray(4 * width * height), width, height };
  };

  const bindSource = texture.bindSource.bind(texture);
  texture.bindSource = (source: TextureSource, unit = 0) => {
    bindSource(source, unit);
    if (!needsPixels || !unsent.delete(source.resource)) return;
    textures._activateLocation(unit);
    send(source);
  };
}
