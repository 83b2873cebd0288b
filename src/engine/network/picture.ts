import { ImageSource, Texture } from 'pixi.js';
import { Game } from '../game';

/** Decodes a picture beside the page's own work. The bytes tell its format, whatever the file's name says. */
export async function decodePicture(bytes: Uint8Array<ArrayBuffer>): Promise<Texture> {
  const resource = await createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' });
  // Figures are drawn in all sizes: without smaller versions of the picture, small ones would flicker.
  const source = new ImageSource({ resource, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  source.once('destroy', () => resource.close());
  // It goes to the graphics card now, not all at once with the first frame that shows it.
  Game.renderer?.renderer.texture.initSource(source);
  return new Texture({ source });
}
