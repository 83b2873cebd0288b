import { echo } from './echo.ts';
import { energy, mix, noise, RATE, type Sound, soften } from './samples.ts';

type Stereo = [left: Sound, right: Sound];

/** Volume and position of a note in the mix. */
export interface Place {
  gain: number;
  /** Position from -1 (left) to 1 (right). */
  side?: number;
  /** Volume of the echo, relative to that of the note. */
  wet?: number;
}

/** Amplitude at which a note that fades in becomes audible. The amplitude of full volume is 1. */
const HEARD = 0.25;

/** Duration of the fade-out of music that does not loop, in seconds. */
const FADE = 0.4;

/** Mixes the notes of a band. In a loop, notes that last beyond the end continue at the beginning. */
export class Mixer {
  readonly #dry: Stereo;
  readonly #room: Stereo;
  readonly #isLoop: boolean;
  /** Random numbers by which the time and the volume of each note vary a little, as if people played. */
  readonly #human = noise(1);

  constructor(samples: number, isLoop: boolean) {
    this.#dry = [new Float32Array(samples), new Float32Array(samples)];
    this.#room = [new Float32Array(samples), new Float32Array(samples)];
    this.#isLoop = isLoop;
  }

  /** Adds a note that is heard at `at` seconds. A note that fades in slowly, for example on a clarinet, starts a little earlier. */
  play(sound: Sound, at: number, { gain, side = 0, wet = 0.25 }: Place): void {
    const swell = sound.findIndex((sample) => Math.abs(sample) > HEARD) / RATE;
    const start = Math.max(this.#isLoop ? -1 : 0, at - swell + this.#human() * 0.004);
    const touch = gain * (1 + this.#human() * 0.08);
    for (const channel of [0, 1] as const) {
      const level = touch * (1 + (channel ? side : -side));
      mix(this.#dry[channel], sound, start, level, this.#isLoop);
      mix(this.#room[channel], sound, start, level * wet, this.#isLoop);
    }
  }

  /** Returns the finished music. `wanted` is its loudness, as root mean square. */
  master(wanted: number): Stereo {
    const channels = this.#dry.map((dry, channel) => {
      const room = echo(this.#room[channel]!, channel as 0 | 1, { loop: this.#isLoop });
      return dry.map((sample, i) => sample + room[i]!);
    }) as Stereo;
    const level = wanted / Math.sqrt((energy(channels[0]) + energy(channels[1])) / (2 * channels[0].length));
    for (const channel of channels) {
      const fade = (i: number) => (this.#isLoop ? 1 : Math.min(1, (channel.length - i) / (FADE * RATE)));
      for (let i = 0; i < channel.length; i++) channel[i]! *= level * fade(i);
      soften(channel);
    }
    return channels;
  }
}
