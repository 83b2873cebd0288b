/*
 * Builds the rig of a food in its edition, and makes skeleton files from it.
 */
import { type Character, foodRig } from '../../figures/food.ts';
import { skeletonFiles } from '../../figures/rig.ts';

export const make = ({ food, edition }: Character, file: string) => skeletonFiles(file, foodRig(food, edition));
