import { type Prop, propRig } from '../prop.ts';
import { skeletonFiles } from '../rig.ts';

export const make = (prop: Prop, file: string) => skeletonFiles(file, propRig(prop));
