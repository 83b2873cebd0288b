import type { Texture } from 'pixi.js';
import { Game } from '../game/index.ts';
import { Time } from '../time.ts';

/**
 * Reads the pixels of a texture back from the graphics card, so that it can be restored after a reset of the card. This happens in
 * the background and does not delay any frame.
 */
export async function keepPixels(texture: Texture): Promise<void> {
  const { source } = texture;
  const resource = await fetchPixels(texture);
  if (!source.destroyed && !Game.renderer.isLost)
    Object.assign(source, { resource, uploadMethodId: 'buffer', alphaMode: 'premultiplied-alpha' });
}

async function fetchPixels(texture: Texture): Promise<Uint8ClampedArray> {
  const { gl, context, renderTarget } = Game.renderer.renderer;
  if (context.webGLVersion < 2) return Game.renderer.getPixels(texture);
  const { pixelWidth, pixelHeight } = texture.source;
  const pixels = new Uint8ClampedArray(4 * pixelWidth * pixelHeight);
  const store = gl.createBuffer();
  const { resolveTargetFramebuffer } = renderTarget.getGpuRenderTarget(renderTarget.getRenderTarget(texture));
  renderTarget.adaptor.bindFramebuffer(resolveTargetFramebuffer);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, store);
  gl.bufferData(gl.PIXEL_PACK_BUFFER, pixels.length, gl.STREAM_READ);
  gl.readPixels(0, 0, pixelWidth, pixelHeight, gl.RGBA, gl.UNSIGNED_BYTE, 0);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  const isDone = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0)!;
  do await Time.delay(10);
  while (gl.clientWaitSync(isDone, 0, 0) === gl.TIMEOUT_EXPIRED);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, store);
  gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  gl.deleteSync(isDone);
  gl.deleteBuffer(store);
  return pixels;
}
