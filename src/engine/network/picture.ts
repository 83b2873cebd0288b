import { ImageSource, Texture } from 'pixi.js';
import { Game } from '../game/index.ts';
import { turn } from './turn.ts';

/** Maximum number of pixels that are sent to the graphics card at once. More would stop the animation on a slow phone. */
const AT_ONCE = 100_000;

/** Decodes a picture in the background. Its format is recognised from the bytes, not from the name of the file. */
export async function decodePicture(bytes: Uint8Array<ArrayBuffer>, { isPremultiplied = false } = {}): Promise<Texture> {
  const resource = await createImageBitmap(new Blob([bytes]), { premultiplyAlpha: isPremultiplied ? 'none' : 'premultiply' });
  // Characters are drawn in all sizes. Without mipmaps, small ones would flicker.
  const source = new ImageSource({ resource, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  source.once('destroy', () => resource.close());
  // Sends the picture to the graphics card now. Otherwise, this would happen in the first frame that shows it.
  await upload(source, resource);
  return new Texture({ source });
}

/** Sends a picture to the graphics card. A large picture that arrives during a game is sent in strips. */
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
  // Makes the renderer reserve memory but upload no pixels. It does this for a source whose upload method it does not know.
  const { uploadMethodId } = source;
  source.uploadMethodId = 'unknown';
  texture.initSource(source);
  source.uploadMethodId = uploadMethodId;
  const rows = Math.ceil(AT_ONCE / width);
  for (let y = 0; y < height; y += rows) {
    await turn();
    // Binds another texture first. Otherwise, the renderer might not activate the unit of `source`, and the pixels would go to another texture.
    texture.bind(Texture.EMPTY);
    texture.bind(source);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, y, width, Math.min(rows, height - y), gl.RGBA, gl.UNSIGNED_BYTE, resource);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  }
  source.updateMipmaps();
}
