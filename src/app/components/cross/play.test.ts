/*
 * Runs the promotion in the opened app, with a temporary folder in the role of the server. The
 * first test goes from the icons through the banner and the parental gate to the store, and then
 * starts further promotions to see what works from stored data. Its steps share one app, one log
 * and one storage, so their order matters, and the log is emptied in between. The second test
 * begins with nothing stored.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, HOST, openApp } from '#test/openApp';
import { answerGate } from '#test/parents';
import type { CrossIcon } from './icon.ts';

const host = mkdtempSync(join(tmpdir(), 'zs2-host-'));
/**
 * Only "farm" and "zoo" can be shown. Of the others, "owned" is installed, "banned" has the
 * country code UN, "artless" has no pictures, "bundleless" has no bundle, and "../up" is not a
 * safe name.
 */
const TAGS = ['farm', 'owned', 'banned', 'artless', 'bundleless', '../up', 'zoo'];

/**
 * Contains just what the icon and the banner look up: the slot that receives the taps, and the
 * animations "intro" and "background".
 */
const skeleton = JSON.stringify({
  skeleton: { spine: '4.0.64' },
  bones: [{ name: 'root' }],
  slots: [{ name: 'Button_Download', bone: 'root', attachment: 'square' }],
  skins: [{ name: 'default', attachments: { Button_Download: { square: { width: 60, height: 60 } } } }],
  animations: Object.fromEntries(['intro', 'background'].map((name) => [name, { bones: { root: { rotate: [{}, { time: 0.2 }] } } }])),
});

function serve(path: string, content: string | Buffer): void {
  const file = join(host, 'crosspromo', path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

beforeAll(() => {
  const files = {
    'appsidentifiersstate-2': { _identifiers: TAGS.map((_tag) => ({ _tag, _googlePackageName: `our.${_tag}&x` })) },
    'appscountriesstate-1': { _apps: [{ _tag: 'banned', _google: ['UN'] }] },
    'zestrel2/google-crosspromostate-3-25004': {
      priorities: [{ userType: 0, languages: [{ language: 0, tags: [...TAGS, 'unknown'].map((tag) => ({ tag })) }] }],
    },
    'zestrel2/google-crosspromobundles-1-25001': {
      bundles: TAGS.filter((tag) => tag !== 'bundleless').map((appTag) => ({
        appTag,
        icoBundleCode: 7,
        bannerBundleCode: 8,
        languages: appTag === 'zoo' ? [8] : [],
      })),
    },
  };
  for (const [name, json] of Object.entries(files)) serve(`cfg/release/${name}.json`, JSON.stringify(json));
  for (const tag of ['farm', 'owned', 'banned', 'zoo'])
    for (const [kind, code] of Object.entries({ icon: 7, banner: 8 })) {
      // The pictures of "zoo" exist only in the folder "de", and its bundle lists 8, the code for
      // German. It can therefore appear only if the language is chosen correctly.
      const path = `assets/release/${tag}/${kind}/${code}/${tag === 'zoo' ? 'de' : 'uni'}/${kind}`;
      serve(`${path}.png`, createCanvas(8, 8).toBuffer('image/png'));
      serve(`${path}.json`, skeleton);
      serve(`${path}.atlas`, `${kind}.png\nsize: 8, 8\nsquare\nbounds: 0, 0, 8, 8\n`);
    }
});
afterAll(() => rmSync(host, { recursive: true }));

/** Starts a second promotion with this server, because the app's own promotion has no server. Waits until the second one is ready or has given up. */
async function promote(app: App, baseUrl: string): Promise<void> {
  await app.page.evaluate((baseUrl) => {
    const { cross, broadcast } = window.game;
    // The class is reached through the instance that the app has already created.
    new (cross.constructor as new (options: object) => object)({ baseUrl });
    // Subscribed before the activation is published, so that the event cannot be missed.
    broadcast.once('cross.loaded', () => console.log('promotion ready'));
    broadcast.publish('remotes.activate');
  }, baseUrl);
  // Each poll moves the app on by 200 ms before it reads the log.
  const said = () => app.run(200).then(() => app.log.join());
  await expect.poll(said, { timeout: 60_000 }).toMatch(/promotion ready|No crosspromotion config/);
}

/** Requests icons and shows them next to each other. */
const showIcons = ({ page }: App) =>
  page.evaluate(async () => {
    const { broadcast, stage } = window.game;
    let icons: CrossIcon[] = [];
    broadcast.publish('cross.getIcons', { count: 5, cb: (ready) => (icons = ready) });
    // The app's own instance has no promotion and answers with an empty list at once, so the wait
    // lasts until a list with icons arrives.
    await testClock.run(30_000, () => icons.length > 0);
    // The first icon lands at 300, 150, which is where the test taps later.
    for (const icon of icons) stage.stickers.addChild(icon).position.set(300 + 300 * icon.index, 150);
    return icons.map(({ tag, language }) => `${tag._tag} ${language}`);
  });

const remotes = { app_gp_MapConfig: { Units: [] } };

test('icons are shown only for available apps, the banner leads to the store through the gate, and everything works from the device without the server', async () => {
  const app = await openApp({ host, remotes, language: 'de' });
  const { page, hands } = app;
  await page.evaluate(() => {
    const { device, broadcast } = window.game;
    // Only the store id of "owned" counts as installed. Opening an address is replaced by a line
    // in the log, which the test can read.
    Object.assign(device['phone'], { platformId: 'android', isInstalled: async (id: string) => id.includes('owned') });
    Object.assign(window, { open: (address: string) => console.log(`opened ${address}`) });
    broadcast.subscribe('analytics.logEvent', ({ name, params }) => console.log(`counted ${name} ${params.action}`));
  });
  await promote(app, HOST);
  // The order is fixed: the first three complaints arise while the list is built, in the order of
  // the tags, and the last one when the pictures are downloaded.
  expect(app.complaints.splice(0).join()).toMatch(
    /no bundle for app: bundleless.*no usable names.*No application with tag unknown.*artless/,
  );
  expect(await showIcons(app)).toEqual(['farm uni', 'zoo de']);

  await app.run(50);
  await hands.tap({ x: 300, y: 150 });
  await expect.poll(() => app.run(50).then(() => app.log), { timeout: 30_000 }).toContain('counted app_cp_bannerCustom show');
  const canClose = () => page.evaluate(() => window.game.stage.getChildByLabel('crossCloseButton', true)!.visible);
  // The close button comes 4000 ms after loading: 3500 ms are too few, and another 600 ms are
  // enough.
  await app.run(3500);
  expect(await canClose()).toBe(false);
  await app.run(600);
  expect(await canClose()).toBe(true);
  // The centre of the screen, where the square of the download slot lies.
  await hands.tap({ x: 960, y: 540 });
  const outward = () => app.log.filter((line) => /^(counted|opened)/.test(line)).map((line) => line.split(' ').at(-1));
  // The store has not been opened yet, because the gate is still waiting for an answer.
  expect(outward()).toEqual(['touch', 'show', 'touch', 'request']);
  await answerGate(app);
  // The "&" in the package name has to be encoded, or it would begin a new parameter of the
  // address.
  expect(outward().slice(4)).toEqual(['openStore', 'market://details?id=our.farm%26x']);

  app.log.length = 0;
  // There are no files at this address, so the list and the pictures must come from the device.
  await promote(app, `${HOST}gone/`);
  const stored = await page.evaluate(() => JSON.parse(localStorage['cross.list']).map(({ _tag }: { _tag: string }) => _tag));
  // The visit has moved "farm" one position towards the end, behind "owned", and the new order has
  // been stored.
  expect(stored).toEqual(['owned', 'farm', 'banned', 'artless', 'zoo']);
  expect(await showIcons(app)).toEqual(['farm uni', 'zoo de']);
  expect(app.complaints.splice(0).filter((line) => !/artless|Failed to load/.test(line))).toEqual([]);

  // Simulates files that could not be stored because the storage was full.
  await page.evaluate(() => ['cross.cp', 'cross.list'].forEach((key) => localStorage.removeItem(key)));
  app.log.length = 0;
  await promote(app, HOST);
  expect(await showIcons(app)).toEqual(['farm uni', 'zoo de']);
  app.complaints.length = 0;
});

test('without a server and without a stored configuration, there are no icons', async () => {
  const app = await openApp({ host, remotes });
  await promote(app, `${HOST}gone/`);
  expect(app.complaints.splice(0)).toContain('No crosspromotion config available');
  const answers = await app.page.evaluate(() => {
    const answers: unknown[] = [];
    window.game.broadcast.publish('cross.getIcons', { cb: (icons) => answers.push(icons) });
    return answers;
  });
  // Both instances answer, the app's own and the one started here, each with an empty list.
  expect(answers).toEqual([[], []]);
});
