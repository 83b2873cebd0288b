/*
 * Builds the rig of an animal, and makes skeleton files from it.
 */
import { type Animal, friendRig } from '../../figures/friend.ts';
import { skeletonFiles } from '../../figures/rig.ts';

export const make = (animal: Animal, file: string) => skeletonFiles(file, friendRig(animal));
