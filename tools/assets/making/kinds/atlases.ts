/*
 * Builds several props into one shared atlas. Each skeleton is returned as its name with `.json`,
 * a key that the job's `named` must also have.
 */
import { encode } from '../../drawing/imageFile.ts';
import { type Prop, propRig } from '../../figures/prop.ts';
import { buildAtlas } from '../../figures/rig.ts';

export async function make(props: Record<string, Prop>, file: string) {
  const { skeletons, atlas, page } = buildAtlas(
    file,
    Object.entries(props).map(([name, prop]) => [name, propRig(prop)]),
  );
  return { ...Object.fromEntries(skeletons.map(([name, json]) => [`${name}.json`, json])), atlas, png: await encode(page) };
}
