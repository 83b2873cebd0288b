import type { Container, Texture } from 'pixi.js';

/** Textures that were drawn at run time. Their creator must release them. Textures loaded from files are released by the cache. */
const baked = new Set<Texture>();

export function keepBaked(texture: Texture): Texture {
  baked.add(texture);
  return texture;
}

/** Destroys a baked texture and frees its memory. Does nothing for other textures. */
export function releaseBaked(texture: Texture | null | undefined): void {
  if (texture && baked.delete(texture)) texture.destroy(true);
}

export const bakedCount = (): number => baked.size;

/** Destroys the container's children and their baked textures. Cached textures are kept for later use. */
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
