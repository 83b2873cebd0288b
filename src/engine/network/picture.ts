import { ImageSource, Texture } from 'pixi.js';

/** Decodes a picture beside the page's own work; the format is read from the bytes, whatever the file's name says. */
export async function decodePicture(bytes: Uint8Array<ArrayBuffer>): Promise<Texture> {
  const resource = await createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' });
  const source = new ImageSource({ resource, alphaMode: 'premultiplied-alpha' });
  source.once('destroy', () => resource.close());
  return new Texture({ source });
}
