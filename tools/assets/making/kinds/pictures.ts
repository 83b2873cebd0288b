/*
 * Draws a scene, and returns it encoded as a PNG.
 */
import { encode } from '../../drawing/imageFile.ts';
import { drawScene, type Scene } from '../../drawing/scene.ts';

export const make = async (scene: Scene) => ({ png: await encode(drawScene(scene)) });
