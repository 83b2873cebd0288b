/*
 * Builds the rig of one prop, and makes skeleton files from it.
 */
import { type Prop, propRig } from '../../figures/prop.ts';
import { skeletonFiles } from '../../figures/rig.ts';

export const make = (prop: Prop, file: string) => skeletonFiles(file, propRig(prop));
