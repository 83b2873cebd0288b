import { echo } from './echo.ts';
import { energy, mix, noise, RATE, type Sound, soften } from './samples.ts';

type Stereo = [left: Sound, right: Sound];

/** How a sound stands in the mix. */
export interface Place {
  gain: number;
  /** From -1, left, to 1, right. */
  side?: number;
  /** How much of it the room gives back. */
  wet?: number;
}

/** A note counts as heard from its first sample that is larger. */
const HEARD = 0.25;

/** Seconds in which music that does not repeat fades away. */
const FADE = 0.4;

/** Mixes the notes of a band. In a loop, what rings past the end goes on at the start. */
export class Mixer {
  readonly #dry: Stereo;
  readonly #room: Stereo;
  readonly #isLoop: boolean;
  /** Nobody plays like a clock. */
  readonly #human = noise(1);

  constructor(samples: number, isLoop: boolean) {
    this.#dry = [new Float32Array(samples), new Float32Array(samples)];
    this.#room = [new Float32Array(samples), new Float32Array(samples)];
    this.#isLoop = isLoop;
  }

  /** A note that swells, such as a clarinet's, starts a little early, so that it is heard on the beat. */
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

  /** The finished music, as loud as wanted. */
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
