import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';

/** The key of a spoken number. */
export const numberKey = (number: number): string => `number_${number}`;

/** Queues the voice for each of the numbers. */
export function preloadNumbers(numbers: readonly number[], loader: Loader): void {
  const folder = `static/audio/shared/numbers/${Localization.getAudioPrefix()}/`;
  loader.addPack(`${folder}numbers.pack`);
  for (const number of numbers) loader.addSound(numberKey(number), `${folder}${number}.mp3`);
}
