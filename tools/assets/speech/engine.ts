/** What every engine of speech offers. */

export interface Speech {
  samples: Float32Array;
  rate: 16000 | 22050;
}

export interface Engine {
  /** The sounds that a text is read as. */
  sounds(text: string): string;
  say(text: string): Promise<Speech>;
}
