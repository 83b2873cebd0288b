/** The instruments of the band. Each plays one note of a frequency and gives its sound. */
import { along, noise, RATE, type Sound, seconds } from './samples.ts';

export type Instrument = (frequency: number, length: number) => Sound;

/** Fills a sound from its time in seconds. */
function fill(length: number, sample: (time: number) => number): Sound {
  const sound = seconds(length);
  const fade = 0.012 * RATE;
  for (let i = 0; i < sound.length; i++) sound[i] = sample(i / RATE) * Math.min(1, (sound.length - i) / fade);
  return sound;
}

const wave = (frequency: number, time: number) => Math.sin(2 * Math.PI * frequency * time);

/** Struck wood: a tone, its fourth and tenth partial, and the knock of the mallet. */
export const marimba: Instrument = (frequency) => {
  const knock = noise(7);
  return fill(
    0.9,
    (t) =>
      wave(frequency, t) * Math.exp(-t * 5.5) +
      0.3 * wave(frequency * 3.93, t) * Math.exp(-t * 18) +
      0.08 * wave(frequency * 9.6, t) * Math.exp(-t * 45) +
      0.15 * knock() * Math.exp(-t * 260),
  );
};

/** Small steel bars: clear and long. */
export const bells: Instrument = (frequency) =>
  fill(
    1.6,
    (t) =>
      0.8 * wave(frequency, t) * Math.exp(-t * 3) +
      0.25 * wave(frequency * 2.76, t) * Math.exp(-t * 7) +
      0.08 * wave(frequency * 5.4, t) * Math.exp(-t * 14),
  );

/** A plucked nylon string: noise that runs round and round, a wave long, and grows softer with each round. */
export const guitar: Instrument = (frequency, length) => {
  const sound = seconds(Math.min(1.6, length + 0.25));
  // Softening takes half a sample; what is left between whole samples is made by blending two.
  const period = RATE / frequency - 0.5;
  const line = new Float32Array(Math.floor(period));
  const between = period - line.length;
  const pick = noise(Math.round(frequency));
  let wire = 0;
  for (let i = 0; i < line.length; i++) line[i] = wire += (pick() - wire) * 0.5;
  let heard = 0;
  let soft = 0;
  for (let i = 0; i < sound.length; i++) {
    const before = heard;
    const softBefore = soft;
    heard = line[i % line.length]!;
    soft = (heard + before) / 2;
    line[i % line.length] = (soft * (1 - between) + softBefore * between) * 0.997;
    sound[i] = heard * 2 * Math.min(1, (sound.length - i) / 900);
  }
  return sound;
};

/** A round wooden flute with a breath of air and a late vibrato. */
export const flute: Instrument = (frequency, length) => {
  const air = noise(11);
  let phase = 0;
  let breath = 0;
  return fill(length + 0.06, (t) => {
    phase += (frequency * (1 + 0.006 * Math.min(1, t * 3) * wave(5.2, t))) / RATE;
    breath += (air() - breath) * 0.25;
    const swell = along([0.2, 1, 0.9, 0.75, 0], t / (length + 0.06));
    const tone = wave(phase, 1) + 0.2 * swell * wave(phase * 2, 1) + 0.08 * swell * wave(phase * 3, 1);
    return (tone * 0.55 + breath * 0.05) * swell * Math.min(1, t * 40);
  });
};

/** A soft electric piano. */
export const piano: Instrument = (frequency, length) =>
  fill(Math.min(2, length + 0.3), (t) => {
    const hammer = Math.exp(-t * 9);
    const tone = Math.sin(2 * Math.PI * frequency * t + 0.9 * hammer * wave(frequency, t) + 0.12 * hammer * wave(frequency * 7, t));
    return tone * Math.exp(-t * 2.2) * Math.min(1, (length + 0.3 - t) * 8) * 0.5;
  });

/** Many soft strings that come and go slowly; they lie under the others. */
export const strings: Instrument = (frequency, length) =>
  fill(length + 0.5, (t) => {
    const swell = along([0, 1, 0.85, 0.8, 0], t / (length + 0.5));
    const voices = [0.996, 1, 1.005].map((tuning) => wave(frequency * tuning, t) + 0.35 * wave(frequency * tuning * 2, t + tuning));
    return (voices[1]! + 0.4 * (voices[0]! + voices[2]!)) * 0.35 * swell;
  });

/** A plucked double bass. */
export const bass: Instrument = (frequency, length) =>
  fill(length, (t) => {
    const tone = wave(frequency, t) + 0.3 * wave(frequency * 2, t) * Math.exp(-t * 5) + 0.12 * wave(frequency * 3, t) * Math.exp(-t * 9);
    return tone * Math.exp(-t * 2.6) * Math.min(1, t * 180, (length - t) * 40);
  });

/** Percussion has no pitch: a noise that grows darker with `dark`, over a falling tone. */
function hit(length: number, { dark = 0, fall = 5, tone = 0, attack = 0.002 }): Sound {
  const hiss = noise(Math.round(length * 1000));
  let last = 0;
  let phase = 0;
  return fill(length, (t) => {
    const next = hiss();
    last = dark ? last + (next - last) * (1 - dark) : next;
    const bright = dark ? last : next - hiss() * 0.6;
    phase += (tone * (1 + 1.5 * Math.exp(-t * 60))) / RATE;
    const body = tone ? wave(phase, 1) : 0;
    return (body + bright * (tone ? 0.15 : 1)) * Math.exp((-t / length) * fall) * Math.min(1, t / attack);
  });
}

export const drums = {
  shaker: hit(0.07, { attack: 0.012 }),
  brush: hit(0.16, { dark: 0.35, attack: 0.006 }),
  kick: hit(0.22, { tone: 62, fall: 5 }),
  block: hit(0.07, { tone: 780, fall: 6 }),
  snap: hit(0.1, { dark: 0.2, fall: 8 }),
};
