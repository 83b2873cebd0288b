/*
 * Compares rendered samples with each other instead of with stored audio, and checks the error for
 * an unavailable note.
 */
import { expect, test } from 'vitest';
import { playSong, type Song } from './band.ts';
import { Mixer } from './mixer.ts';
import { RATE } from './samples.ts';
import { Musicians } from './soundBank.ts';

test('notes that last beyond the end of a loop continue at its start, with their echo', () => {
  const bell = new Musicians().play('celesta', 880, 0.5);
  const loopWithBellAt = (seconds: number) => {
    const mixer = new Mixer(2 * RATE, true);
    mixer.play(bell, seconds, { gain: 1 });
    return mixer.master(0.1)[0];
  };
  const early = loopWithBellAt(0.5);
  // A note of 0.5 s from 1.7 s passes the 2 s end and must wrap to the start.
  const late = loopWithBellAt(1.7);
  // Shifts by 1.7 - 0.5 = 1.2 s; a fractional index would give NaN and fail.
  const differences = early.map((sample, i) => Math.abs(sample - late[(i + 1.2 * RATE) % late.length]!));
  expect(Math.max(...differences)).toBeLessThan(0.001);
});

test('a song always sounds the same, whatever was played before', () => {
  // One chord needs exactly eight tune signs, otherwise `readPart` throws.
  const song = (band: Song['band']): Song => ({ bpm: 120, band, form: 'A', parts: { A: { chords: 'C', tune: 'C5 - E5 - G5 - - -' } } });
  const first = playSong(song('dance'));
  // State left behind by this different band would alter the second dance.
  playSong(song('lullaby'));
  expect(playSong(song('dance'))).toEqual(first);
});

test('a note that an instrument does not have causes an error', () => {
  expect(() => new Musicians().play('celesta', 9000)).toThrow('the celesta has no note of 9000 Hz');
});
