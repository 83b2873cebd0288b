import type { Container, Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { openApp, untilShown } from '#test/openApp';
import allGames from '../assets/config/remotes_all_games.json' with { type: 'json' };

declare global {
  interface Window {
    /** Makes all requests fail for some seconds of the app's time, from the one with this number on. The next request is number 1. */
    breakLine(request: number, seconds: number): void;
  }
}

/** Runs in the page before its own code. */
function installLine(): void {
  let toCome = 0;
  let end = 0;
  let ms = 0;
  window.breakLine = (request, seconds) => {
    toCome = request;
    ms = seconds * 1000;
  };
  const isBroken = () => {
    if (toCome && !--toCome) end = testClock.now + ms;
    return testClock.now < end;
  };
  const { fetch } = window;
  window.fetch = async (...what) => {
    if (isBroken()) throw new TypeError('Failed to fetch');
    return fetch(...what);
  };
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method: string, address: string | URL) {
    Reflect.apply(open, this, [method, isBroken() ? 'http://localhost:1' : address]);
  };
}

/** Opens the map with all games. After a while, opens a game, again if the map has returned. Returns what the app has then. */
async function play(moment: 'start' | 'game', request: number, seconds: number): Promise<string[]> {
  const app = await openApp({
    remotes: allGames,
    async prepare(context) {
      await context.addInitScript(installLine);
      if (moment === 'start') await context.addInitScript(([request, seconds]) => window.breakLine(request!, seconds!), [request, seconds]);
    },
  });
  await app.run(60_000);
  const map = await app.page.evaluate(whatIsThere);
  if (moment === 'game') await app.page.evaluate(([request, seconds]) => window.breakLine(request!, seconds!), [request, seconds]);
  for (let taps = 0; taps < 3; taps++) {
    await app.page.evaluate(() => {
      if (window.game.sceneManager.active!.name === 'lobby') window.game.broadcast.publish('gamesMap.gameClick', 'matching');
    });
    await app.run(10_000);
  }
  await untilShown(app, 'game_matching');
  app.complaints.length = 0;
  return [...map, ...(await app.page.evaluate(whatIsThere))];
}

/** Runs in the page. */
function whatIsThere(): string[] {
  const { cache, stage, sceneManager } = window.game;
  const assets = Object.values(cache['storage']).flatMap((all) => [...all.keys()]);
  const textsIn = ({ children }: Container): string[] => children.flatMap((it) => [(it as Text).text ?? [], ...textsIn(it)].flat());
  const music = [...sceneManager.active!.cache.sounds].flatMap(([key, sound]) => (sound.playing() && sound.group === 'music' ? key : []));
  const mascot = stage.getChildrenByLabel('mascot', true).map(({ label }) => label);
  return [...assets, ...textsIn(stage.getChildByLabel('gamesContainer', true)!), ...music, ...mascot].sort();
}

/** What the app has if the line never breaks. */
let undisturbed: Promise<string[]> | undefined;

test.for<[moment: 'start' | 'game', request: number, seconds: number]>([
  ['start', 1, 4],
  ['start', 2, 15],
  ['start', 3, 4],
  ['start', 5, 4],
  ['start', 10, 15],
  ['start', 20, 4],
  ['start', 40, 4],
  ['start', 70, 15],
  ['game', 1, 4],
  ['game', 6, 15],
  ['game', 12, 4],
  ['game', 13, 4],
  ['game', 14, 15],
])('after the %s, the line breaks at request %d for %d seconds, and nothing is missing later', async (moment) => {
  const whole = await (undisturbed ??= play('start', 0, 0));
  expect(whole).toEqual(expect.arrayContaining(['matching_soundtrack', 'mascot']));
  expect(await play(...moment)).toEqual(whole);
});
