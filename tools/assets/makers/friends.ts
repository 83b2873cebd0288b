import { type Animal, friendRig } from '../friend.ts';
import { skeletonFiles } from '../rig.ts';

export const make = (animal: Animal, file: string) => skeletonFiles(file, friendRig(animal));
