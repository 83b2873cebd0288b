import { Howl, Howler, type HowlOptions } from 'howler';

// All sounds share one audio context. `_mobileUnloaded` keeps Howler from replacing this context if its sample rate is unusual. `html5PoolSize`
// keeps Howler from creating spare audio elements.
Object.assign(Howler, { _mobileUnloaded: true, html5PoolSize: 0 });

/**
 * Maximum size in bytes of sounds that are passed to Howler as a data URL. For small sounds, this is many times faster than
 * an object URL, and a game has dozens of them.
 */
const SMALL = 64_000;
/** Encodes bytes as base64. `toBase64` is many times faster, but exists only in newer browsers. */
const base64 = (bytes: Uint8Array & { toBase64?(): string }): string =>
  bytes.toBase64?.() ?? btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''));
const asText = (bytes: Uint8Array, format: string): string => `data:audio/${format};base64,${base64(bytes)}`;

/** A loaded sound. It can be played several times at once, and each play has its own id. */
export class Sound extends Howl {
  /** Id of the last play that the audio manager has started. */
  id = -1;
  defaultVolume?: number;
  /** Whether the sound has not been decoded yet. Its first play decodes it. */
  private isAsleep = false;

  private constructor(
    options: HowlOptions,
    /** "music" is controlled by the music switch, and every other group by the sound switch. */
    readonly group: string,
  ) {
    super(options);
  }

  /**
   * Plays the sound. Browsers are silent until the page is touched. Howler would keep all sounds until then, and start them together. So this tells
   * Howler that the audio is already running. It then starts each sound at once, although nobody hears it. Loops become audible at the first touch.
   */
  override play(...what: Parameters<Howl['play']>): number {
    Object.assign(Howler, { state: 'running' });
    if (this.isAsleep) this.load();
    this.isAsleep = false;
    return super.play(...what);
  }

  static async decode(bytes: Uint8Array<ArrayBuffer>, format: string, group: string): Promise<Sound> {
    const decode = (src: string) =>
      new Promise<Sound>((done, fail) => {
        const onloaderror = (_id: number, error: unknown) => {
          sound.unload();
          fail(new Error(String(error)));
        };
        const sound = new Sound({ src, format, onload: () => done(sound), onloaderror }, group);
      });
    if (bytes.length < SMALL) return decode(asText(bytes, format));
    const url = URL.createObjectURL(new Blob([bytes]));
    return (
      decode(url)
        // Some servers forbid object URLs.
        .catch(() => decode(asText(bytes, format)))
        .finally(() => URL.revokeObjectURL(url))
    );
  }

  /** Returns a sound that a child may never hear. It is decoded, and takes memory, only when it is played. */
  static asleep(bytes: Uint8Array<ArrayBuffer>, format: string, group: string): Sound {
    return Object.assign(new Sound({ src: asText(bytes, format), format, preload: false }, group), { isAsleep: true });
  }
}
