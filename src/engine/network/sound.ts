import { Howl } from 'howler';

/** A loaded sound; it may play several times at once, each play with an id of its own. */
export class Sound extends Howl {
  /** "music" obeys the music switch, every other group the sound switch. */
  group = 'sound';
  /** The last play that the audio manager started. */
  id = -1;
  defaultVolume?: number;

  static load(bytes: Uint8Array<ArrayBuffer>, format: string): Promise<Sound> {
    const src = URL.createObjectURL(new Blob([bytes]));
    return new Promise<Sound>((done, fail) => {
      const sound = new Sound({ src, format });
      sound.once('load', () => done(sound));
      sound.once('loaderror', (_id, error) => fail(error));
    }).finally(() => URL.revokeObjectURL(src));
  }
}
