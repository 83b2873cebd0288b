/*
 * Renders a song with `playSong`, encodes it with `encodeMp3`, lets Chromium decode the result,
 * and compares the decoded samples with the rendered ones. A loop repeats without a gap only if
 * decoding adds or removes no samples, so the length must match exactly and the waves must lie at
 * the same place. Only the first channel is compared.
 */
import { chromium } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { launchOptions } from '../../../test/browser.ts';
import { playSong } from './band.ts';
import { encodeMp3 } from './mp3.ts';
import { RATE } from './samples.ts';
import { songs } from './songs.ts';

// Rendering, encoding and starting a browser can together take longer than Vitest's default limit
// of five seconds.
vi.setConfig({ testTimeout: 60_000 });

test('a browser plays a loop for exactly its length, from its first note on', async () => {
  // The copy replaces `form`, so that part A is played once instead of 'AAB', and leaves the
  // shared song unchanged.
  const song = { ...songs.garden, form: 'A' };
  const loop = playSong(song);
  // Part A has eight chords, one for each bar of four beats. At 100 beats per minute, 32 beats
  // last 19.2 seconds, or 423360 samples.
  const beats = 8 * 4;
  expect(loop[0]).toHaveLength(Math.round((beats * 60 * RATE) / song.bpm));

  const browser = await chromium.launch(launchOptions);
  try {
    const page = await browser.newPage();
    // The function is a string because it runs in the page, where nothing from this module exists;
    // `RATE` is therefore written into its text. `decodeAudioData` resamples to the rate of its
    // context, so another rate would change the number of samples.
    const decode = `async (data) => {
      const bytes = Uint8Array.from(atob(data), (letter) => letter.charCodeAt(0));
      const sound = await new OfflineAudioContext(1, 1, ${RATE}).decodeAudioData(bytes.buffer);
      return [...sound.getChannelData(0)];
    }`;
    const heard: number[] = await page.evaluate(`(${decode})("${(await encodeMp3(loop, RATE, 48)).toString('base64')}")`);
    expect(heard).toHaveLength(loop[0].length);
    // The format changes each sample a little, but must not shift them.
    const likeness = (shift: number) => loop[0].slice(2000, 12000).reduce((sum, sample, i) => sum + sample * heard[2000 + i + shift]!, 0);
    // The sum of products is greatest where both waves line up. Eight samples are about 0.36
    // milliseconds, so even a shift that small would show. Starting at sample 2000 keeps the index
    // valid for the negative shift.
    expect(likeness(0)).toBeGreaterThan(Math.max(likeness(-8), likeness(8)));
  } finally {
    await browser.close();
  }
});
