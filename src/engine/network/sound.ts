import { Howl, type HowlOptions } from 'howler';

/** A loaded sound. It may play several times at once, each play with an id of its own. */
export class Sound extends Howl {
  /** The last play that the audio manager started. */
  id = -1;
  defaultVolume?: number;

  private constructor(
    options: HowlOptions,
    /** "music" obeys the music switch, every other group the sound switch. */
    readonly group: string,
  ) {
    super(options);
  }

  static decode(bytes: Uint8Array<ArrayBuffer>, format: string, group: string): Promise<Sound> {
    const src = URL.createObjectURL(new Blob([bytes]));
    return new Promise<Sound>((done, fail) => {
      const onloaderror = (_id: number, error: unknown) => {
        sound.unload();
        fail(new Error(String(error)));
      };
      const sound = new Sound({ src, format, onload: () => done(sound), onloaderror }, group);
    }).finally(() => URL.revokeObjectURL(src));
  }
}
