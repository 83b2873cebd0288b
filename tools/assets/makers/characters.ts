import { type Character, foodRig } from '../food.ts';
import { skeletonFiles } from '../rig.ts';

export const make = ({ food, edition }: Character, file: string) => skeletonFiles(file, foodRig(food, edition));
