import { type Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { run } from '../../src/app/app/index.ts';
import { PersIdleAnimations } from '../../src/app/components/pers/baseConfig.ts';
import { Pers } from '../../src/app/components/pers/pers.ts';
import { PersHelper } from '../../src/app/components/pers/persHelper.ts';
import { PersTypes } from '../../src/app/components/pers/zs2PersConfig.ts';
import { Spine } from '../../src/engine/animations/spine.ts';
import { Game } from '../../src/engine/game/index.ts';
import { Scene } from '../../src/engine/scene/index.ts';
import { Ticker } from '../../src/engine/ticker.ts';
import { Tween } from '../../src/engine/utils/tween.ts';
import { BareScene } from './bare.ts';

export interface Result {
  what: string;
  value: string;
  aim?: string;
}

const FRAME_MS = 1000 / 60;
const FRAMES = 400;
const WARM_UP = 100;
const SKELETONS = 20;
const SPRITES = 200;
const DANCE = 'PERS_RADOST';

const types = Object.values(PersTypes).slice(0, 10);

class BenchScene extends Scene {
  static override readonly typeName = 'BenchScene';
  override preload(): void {
    PersHelper.preloadMany(types, this.loader, []);
  }
}

/** Runs the engine's next frame. The viewport is a single pixel, so that the scripts are measured and not the graphics card. */
let nextFrame: FrameRequestCallback = () => {};
const realFrame = window.requestAnimationFrame.bind(window);
window.requestAnimationFrame = (frame) => {
  nextFrame = frame;
  return 0;
};
const { viewport } = WebGL2RenderingContext.prototype;
WebGL2RenderingContext.prototype.viewport = function () {
  viewport.call(this, 0, 0, 1, 1);
};

let now = 0;
const engineFrame = (): void => {
  now += FRAME_MS;
  nextFrame(now);
};

/** Calls the functions in turn, and returns the mean duration of each. */
async function timeInTurns(...works: (() => void)[]): Promise<number[]> {
  const sums = works.map(() => 0);
  for (let i = -WARM_UP; i < FRAMES; i++) {
    for (const [k, work] of works.entries()) {
      const start = performance.now();
      work();
      if (i >= 0) sums[k]! += performance.now() - start;
    }
    await new Promise(realFrame);
  }
  return sums.map((sum) => sum / FRAMES);
}

const ms = (value: number): string => `${value.toFixed(2)} ms`;

function fly(sprites: readonly Container[], time: number): void {
  for (const [i, sprite] of sprites.entries())
    sprite.position.set(960 + 900 * Math.sin(time / 900 + i), 540 + 500 * Math.cos(time / 700 + i * 2));
}

function addSprites(parent: Container): Sprite[] {
  return Array.from({ length: SPRITES }, () => parent.addChild(new Sprite({ texture: Texture.WHITE, width: 20, height: 20 })));
}

async function besideBareLibraries(scene: Scene): Promise<Result[]> {
  const data = Game.cache.getSpine(types[0]!.path.spine.key)!;
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 1920, height: 1080, manageImports: false });
  const bare = new BareScene(renderer, data, DANCE, SKELETONS);
  const bareSprites = addSprites(bare.stage);

  for (let i = 0; i < SKELETONS; i++) scene.root.addChild(new Spine(data)).play(DANCE, true);
  const sprites = addSprites(scene.root);
  scene.update = () => fly(sprites, now);

  const [engine, libraries] = await timeInTurns(engineFrame, () => {
    fly(bareSprites, now);
    bare.frame(FRAME_MS);
  });
  scene.root.removeChildren();
  scene.update = () => {};
  const what = `${SKELETONS} skeletons and ${SPRITES} moving sprites`;
  return [
    { what: `${what}, engine`, value: ms(engine!) },
    { what: `${what}, bare libraries`, value: ms(libraries!) },
    { what: 'engine / bare libraries', value: (engine! / libraries!).toFixed(2), aim: 'at most 1.25' },
  ];
}

async function tweensAndTimers(): Promise<Result[]> {
  const count = 1000;
  const tweens = Array.from({ length: count }, () => new Tween({ x: 0, y: 0 }).to({ x: 100, y: 50 }, 1e9).start());
  const timers = Array.from({ length: count }, () => new Ticker().start(1e9));
  const [time] = await timeInTurns(() => {
    Game.tween.update((now += FRAME_MS));
    Ticker.update(FRAME_MS);
  });
  Tween.destroyMany(tweens);
  Ticker.destroyMany(timers);
  return [{ what: `${count} tweens and ${count} timers`, value: ms(time!), aim: 'under 0.30 ms' }];
}

async function characters(scene: Scene, count: number, aim?: string): Promise<Result> {
  const perses = Array.from({ length: count }, (_, i) => {
    const pers = new Pers(types[i % types.length]!, i, scene.root);
    pers.playAnimation(PersIdleAnimations[i % PersIdleAnimations.length]!, true, undefined, false);
    return pers;
  });
  const [time] = await timeInTurns(engineFrame);
  for (const pers of perses) pers.destroy();
  return { what: `${count} characters`, value: ms(time!), aim };
}

export async function benchmark(): Promise<Result[]> {
  await run({ width: 1920, height: 1080 }, BenchScene);
  const scene = Game.sceneManager.active!;
  const shown = new Promise<void>((done) => scene.once('ready', done));
  engineFrame();
  await shown;
  scene.root.removeChildren();
  return [
    ...(await besideBareLibraries(scene)),
    ...(await tweensAndTimers()),
    await characters(scene, 20),
    await characters(scene, 50),
    await characters(scene, 100, 'at most 2.00 ms'),
  ];
}
