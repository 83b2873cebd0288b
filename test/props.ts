import { Texture, TextureSource } from 'pixi.js';
import { readSkeleton, type SkeletonData } from '../src/engine/animations/skeletonView.ts';
import { type Prop, propRig } from '../tools/assets/figures/prop.ts';
import { buildSkeleton } from '../tools/assets/figures/rig.ts';

/** Returns the skeleton of a prop as the app loads it, but with a low resolution, because it is not drawn. */
export function skeletonOf(prop: Prop): SkeletonData {
  const { json, atlas, page } = buildSkeleton(prop.name, propRig({ ...prop, scale: 0.1 }));
  const source = new TextureSource({ width: page.width, height: page.height });
  return readSkeleton(prop.name, atlas, [new Texture({ source })], JSON.parse(json));
}
