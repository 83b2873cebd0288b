import { type Container, Mesh, Sprite, type TextureSource } from 'pixi.js';

/** Removes the loaded textures of the container from the graphics card. They are uploaded again when they are next drawn. */
export function unloadPictures(root: Container): void {
  const sources = new Set<TextureSource>();
  const visit = (node: Container): void => {
    const source = (node instanceof Sprite || node instanceof Mesh) && node.texture?.source;
    if (source && source.resource instanceof ImageBitmap) sources.add(source);
    node.children.forEach(visit);
  };
  visit(root);
  for (const source of sources) source.unload();
}
