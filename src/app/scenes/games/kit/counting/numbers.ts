import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { wordFolder } from '../sound/voices.ts';

/** Returns the key of a spoken number. */
export const numberKey = (number: number): string => `number_${number}`;

/**
 * Queues the recordings of these numbers. In Korean, `readOut` selects the words for digits that are read out one by one, as in a telephone number,
 * instead of the words for counting.
 */
export function preloadNumbers(numbers: readonly number[], loader: Loader, { readOut = false } = {}): void {
  const folder = wordFolder('numbers');
  const kind = readOut && Localization.getAudioPrefix() === 'ko' ? 'digit_' : '';
  loader.addPack(`${folder}numbers.pack`);
  for (const number of numbers) loader.addSound(numberKey(number), `${folder}${kind}${number}.mp3`);
}

/** Says the number and interrupts the previous words. Resolves when the number has been said. */
export const sayNumber = (scope: Scope, number: number): Promise<void> => scope.say(numberKey(number));
