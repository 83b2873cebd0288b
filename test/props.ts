import { Texture, TextureSource } from 'pixi.js';
import { readSkeleton, type SkeletonData } from '../src/engine/animations/skeletonView.ts';
import { type Prop, propRig } from '../tools/assets/figures/prop.ts';
import { buildSkeleton } from '../tools/assets/figures/rig.ts';

/** Returns the skeleton of a prop in the form that the app loads. Its pictures have a low resolution, because the tests do not show them. */
export function skeletonOf(prop: Prop): SkeletonData {
  const { json, atlas, page } = buildSkeleton(prop.name, propRig({ ...prop, scale: 0.1 }));
  const source = new TextureSource({ width: page.width, height: page.height });
  return readSkeleton(prop.name, atlas, [new Texture({ source })], JSON.parse(json));
}
