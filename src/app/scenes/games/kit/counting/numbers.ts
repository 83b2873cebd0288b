import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { wordFolder } from '../sound/voices.ts';

/** The key of a spoken number. */
export const numberKey = (number: number): string => `number_${number}`;

/** Queues the voice for each of the numbers. */
export function preloadNumbers(numbers: readonly number[], loader: Loader): void {
  const folder = wordFolder('numbers');
  loader.addPack(`${folder}numbers.pack`);
  for (const number of numbers) loader.addSound(numberKey(number), `${folder}${number}.mp3`);
}

/** Says the number and cuts off the one before. Completes when it is over. */
export const sayNumber = (scope: Scope, number: number): Promise<void> => scope.say(numberKey(number));
