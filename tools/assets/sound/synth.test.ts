/*
 * Renders a sung word, four variants of one effect and a bar of music, and compares their loudness
 * in decibels. This ties together levels that are set in separate modules, so a change to one of
 * them can fail here. Words and effects are measured by their loudest tenth of a second, the music
 * by its average over the whole song.
 */
import { expect, test } from 'vitest';
import { polish } from '../speech/polish.ts';
import { playSong } from './band.ts';
import { correct, cry, loud, softer } from './effects.ts';
import { energy, loudness } from './samples.ts';
import { effect } from './synth.ts';

test('a word stands out from the effects, and the effects from the music', () => {
  // Turns ratios into differences: twice the amplitude is about 6 decibels more.
  const decibels = (rms: number) => 20 * Math.log10(rms);
  const word = decibels(loudness(polish(effect([{ mouth: { vowels: 'aeiou' }, glide: [250], length: 0.6, fall: 0 }]))));
  const effects = [correct(), softer(0.3, correct()), cry(correct()), loud(correct())].map((voices) => loudness(effect(voices)));
  const [song] = playSong({ bpm: 120, form: 'A', parts: { A: { chords: 'C', tune: 'C5 - E5 - G5 - E5 -' } } });
  const VOLUME_IN_GAMES = 0.6;
  const music = decibels(VOLUME_IN_GAMES * Math.sqrt(energy(song) / song.length));

  const [usual, soft, cried, asLoudAsWords] = effects.map(decibels) as [number, number, number, number];
  // In `LOUDNESS`, 0.045 for `usual` lies about 11 decibels below 0.16 for `word`, which leaves
  // some room above the limit of 9.
  expect(usual).toBeLessThan(word - 9);
  expect(usual).toBeGreaterThan(music + 4);
  // `play` takes the square root of a gain below 1, so a gain of 0.3 lowers an effect by about 5
  // decibels instead of 10.
  expect(soft).toBeGreaterThan(music - 2);
  // With 0 digits, the difference must be below half a decibel.
  expect(asLoudAsWords).toBeCloseTo(word, 0);
  // Cries are checked at the reduced volumes they are meant for. A level of 0.11 is 7.8 decibels
  // above 0.045; volume 0.5 takes away 6.0 and 0.4 takes away 8.0, so both end within 2 decibels
  // of a usual effect.
  for (const volume of [0.4, 0.5]) expect(Math.abs(cried + decibels(volume) - usual)).toBeLessThan(2);
});
