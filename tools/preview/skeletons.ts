import { Application } from 'pixi.js';
import { advanceSkeletons, SkeletonView } from '../../src/engine/animations/skeletonView.ts';
import { Cache } from '../../src/engine/network/cache.ts';
import { Loader } from '../../src/engine/network/loader.ts';
import type { Shown } from '../assets/own/shown.ts';

let opening: Promise<Application> | undefined;
let asked: Shown;
/** Releases the pictures of the skeleton that is shown. */
let release = () => {};

async function open(): Promise<Application> {
  const app = new Application();
  await app.init({ backgroundAlpha: 0, antialias: true });
  app.ticker.add(({ deltaMS }) => advanceSkeletons(app.stage, deltaMS / 1000));
  return app;
}

/** Loads a skeleton like the app. */
function load({ path, png, json, atlas }: Shown): Promise<Cache> {
  const cache = new Cache(true);
  const loader = new Loader(cache, { isSilent: true });
  loader.addSpine(path, [`static/${png}`], `static/${json}`, `static/${atlas}`);
  return new Promise((done, fail) => {
    loader.once('complete', () => done(cache));
    loader.once('error', fail);
    loader.start();
  });
}

/** Shows a skeleton with a button for each of its animations and skins. */
export async function showSkeleton(stage: HTMLElement, file: Shown): Promise<void> {
  asked = file;
  const app = await (opening ??= open());
  const cache = await load(file);
  if (asked !== file) return cache.destroy();
  const view = new SkeletonView(cache.getSpine(file.path)!);

  const bar = document.createElement('nav');
  const add = (text: string, play: () => void) => {
    const button = document.createElement('button');
    button.textContent = text;
    button.onclick = () => {
      bar.querySelector('[aria-pressed]')?.removeAttribute('aria-pressed');
      button.setAttribute('aria-pressed', 'true');
      play();
    };
    bar.append(button);
  };
  const rest = () => {
    view.state.clearTracks();
    view.skeleton.setToSetupPose();
  };
  add('at rest', rest);
  for (const { name, duration } of view.spineData.animations) {
    add(`${name} (${duration.toFixed(1)} s)`, () => {
      rest();
      view.state.setAnimation(0, name, true);
    });
  }
  for (const { name } of view.spineData.skins) add(`skin ${name}`, () => view.skeleton.setSkinByName(name));

  stage.replaceChildren(bar, app.canvas);
  app.renderer.resize(stage.clientWidth, stage.clientHeight - bar.clientHeight);
  for (const old of app.stage.removeChildren()) old.destroy();
  release();
  release = () => cache.destroy();
  const { x, y, width, height } = view.spineData;
  const scale = Math.min(1, (app.screen.width * 0.6) / width, (app.screen.height * 0.6) / height);
  view.scale.set(scale);
  view.position.set(app.screen.width / 2 - (x + width / 2) * scale, app.screen.height / 2 + (y + height / 2) * scale);
  app.stage.addChild(view);
}
