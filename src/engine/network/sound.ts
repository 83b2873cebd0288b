import { Howl, Howler, type HowlOptions } from 'howler';

// All sounds share one audio context. The player would replace it when its rate is not the usual one, and keep elements in reserve.
Object.assign(Howler, { _mobileUnloaded: true, html5PoolSize: 0 });

/** Up to so many bytes the player takes a sound as text, at a fraction of what an address costs; a game has dozens. */
const SMALL = 64_000;
/** Newer browsers do it themselves, many times faster. */
const base64 = (bytes: Uint8Array & { toBase64?(): string }): string =>
  bytes.toBase64?.() ?? btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''));
const asText = (bytes: Uint8Array, format: string): string => `data:audio/${format};base64,${base64(bytes)}`;

/** A loaded sound. It may play several times at once, each play with an id of its own. */
export class Sound extends Howl {
  /** The last play that the audio manager started. */
  id = -1;
  defaultVolume?: number;
  /** Its first play is still to decode it. */
  private isAsleep = false;

  private constructor(
    options: HowlOptions,
    /** "music" obeys the music switch, every other group the sound switch. */
    readonly group: string,
  ) {
    super(options);
  }

  /**
   * Until the page is first touched nothing can be heard. The player would hold all plays back and then start them together; so
   * they take their time unheard instead, and what loops begins with the touch.
   */
  override play(...what: Parameters<Howl['play']>): number {
    Object.assign(Howler, { state: 'running' });
    if (this.isAsleep) this.load();
    this.isAsleep = false;
    return super.play(...what);
  }

  static decode(bytes: Uint8Array<ArrayBuffer>, format: string, group: string): Promise<Sound> {
    const isSmall = bytes.length < SMALL;
    const src = isSmall ? asText(bytes, format) : URL.createObjectURL(new Blob([bytes]));
    return new Promise<Sound>((done, fail) => {
      const onloaderror = (_id: number, error: unknown) => {
        sound.unload();
        fail(new Error(String(error)));
      };
      const sound = new Sound({ src, format, onload: () => done(sound), onloaderror }, group);
    }).finally(() => isSmall || URL.revokeObjectURL(src));
  }

  /** For a sound that a child may never hear: it takes time and room only once it is played. */
  static asleep(bytes: Uint8Array<ArrayBuffer>, format: string, group: string): Sound {
    return Object.assign(new Sound({ src: asText(bytes, format), format, preload: false }, group), { isAsleep: true });
  }
}
