import { encode } from '../image.ts';
import { drawScene, type Scene } from '../scene.ts';

export const make = async (scene: Scene) => ({ png: await encode(drawScene(scene)) });
