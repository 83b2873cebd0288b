import { ImageSource, Texture } from 'pixi.js';
import { Game } from '../game/index.ts';
import { turn } from './turn.ts';

/** So many pixels go to the graphics card at once: more would stop the picture of a slow phone. */
const AT_ONCE = 100_000;

/** Decodes a picture beside the page's own work. The bytes tell its format, whatever the file's name says. */
export async function decodePicture(bytes: Uint8Array<ArrayBuffer>, { isPremultiplied = false } = {}): Promise<Texture> {
  const resource = await createImageBitmap(new Blob([bytes]), { premultiplyAlpha: isPremultiplied ? 'none' : 'premultiply' });
  // Figures are drawn in all sizes: without smaller versions of the picture, small ones would flicker.
  const source = new ImageSource({ resource, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  source.once('destroy', () => resource.close());
  // It goes to the graphics card now, not all at once with the first frame that shows it.
  await upload(source, resource);
  return new Texture({ source });
}

/** A large picture that arrives during play goes in strips. */
async function upload(source: ImageSource, resource: ImageBitmap): Promise<void> {
  const renderer = Game.renderer?.renderer;
  if (!renderer) return;
  const { texture, gl, context } = renderer;
  const { width, height } = resource;
  if (!Game.sceneManager?.active?.isRunning || width * height < AT_ONCE || context.webGLVersion < 2) {
    await turn();
    texture.initSource(source);
    return;
  }
  // A source of no known kind only gets room for its pixels.
  const { uploadMethodId } = source;
  source.uploadMethodId = 'unknown';
  texture.initSource(source);
  source.uploadMethodId = uploadMethodId;
  const rows = Math.ceil(AT_ONCE / width);
  for (let y = 0; y < height; y += rows) {
    await turn();
    // It may be bound already, but not to the unit that is written to.
    texture.bind(Texture.EMPTY);
    texture.bind(source);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, y, width, Math.min(rows, height - y), gl.RGBA, gl.UNSIGNED_BYTE, resource);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }
  source.updateMipmaps();
}
