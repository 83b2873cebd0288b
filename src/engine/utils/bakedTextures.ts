import type { Container, Texture } from 'pixi.js';

/** Pictures made at run time. They belong to whoever made them; cached ones belong to their cache. */
const baked = new Set<Texture>();

export function keepBaked(texture: Texture): Texture {
  baked.add(texture);
  return texture;
}

/** Frees the picture and its memory; does nothing for a texture that was not baked. */
export function releaseBaked(texture: Texture | null | undefined): void {
  if (texture && baked.delete(texture)) texture.destroy(true);
}

export const bakedCount = (): number => baked.size;

/** Destroys what the container holds, with the baked pictures in it; cached pictures stay whole for their next use. */
export function destroyChildren(container: Container): void {
  for (const child of container.removeChildren()) destroyTree(child);
}

export function destroyTree(root: Container): void {
  const textures: Texture[] = [];
  const visit = (node: Container): void => {
    const { texture } = node as Container & { texture?: Texture };
    if (texture && baked.has(texture)) textures.push(texture);
    for (const child of node.children) visit(child);
  };
  visit(root);
  if (!root.destroyed) root.destroy({ children: true });
  for (const texture of textures) releaseBaked(texture);
}
