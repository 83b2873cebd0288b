/*
 * Plays one simple game in the running app and checks its analytics, its end, its sounds and what
 * it leaves in memory. The tests move the app's clock themselves, so the waiting times follow from
 * the durations in `GameBase` and `GameUI`. Some tests win by playing, and others call `finish`
 * directly through `win`, which skips the play but starts the same celebration. `reports` empties
 * the app's log, so each call also marks the point from which the next one counts.
 */
import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openApp, openGame, untilShown } from '#test/openApp';
import { PLAIN_GAME } from '#test/plainGame';
import { play } from '#test/robot';
import { forget, heard } from '#test/witness';
import type { GameBase } from './gameBase.ts';

const MIDDLE = { x: 960, y: 540 };
/**
 * Centre of the small replay button, to the left of "next". The height is that of `EDGE.y` in
 * `GameUI`, so the two must change together.
 */
const REPLAY = { x: 1920 - 236, y: 35 };

/** Returns the analytics events since the last call, and for how many whole seconds each game was played. */
function reports({ log }: App): { lines: string[]; seconds: number[] } {
  // Taking the lines out of the log keeps events of an earlier phase from appearing in the next
  // comparison.
  const lines = log.splice(0).filter((line) => line.startsWith('app_'));
  // The times are read before the next line overwrites them with 0. Events without a time, such as
  // the start of a game, add nothing to the list.
  const seconds = lines.flatMap((line) => /"time":(\d+)/.exec(line)?.[1] ?? []).map(Number);
  return { lines: lines.map((line) => line.replace(/"time":\d+/, '"time":0')), seconds };
}

/**
 * The events are compared as text, so the order and spelling of the keys must match those in
 * `reportStart`. `number` counts starts of the same game in a row, and `all` includes those stored
 * earlier.
 */
const started = (number: number, all: number, from = 'gameMenu') =>
  `app_gp_miniGameStart: {"minigame":"PlainGame","sorce":"${from}","minigameNumber":${number},"minigameNumberAll":${all},"gameSize":null,"gameCoordinates":null}`;
const ended = (stage: string, action: string) =>
  `app_gp_miniGameFinish: {"minigame":"PlainGame","time":0,"stage":"${stage}","action":"${action}","fanfare":0}`;
const menu = 'app_sc_menu: {"category":"all"}';

test('a game reports and counts how it was played', async () => {
  // Counters are reported with their value before the increment. A stored 5 is therefore reported
  // as 5 and then 6 for the two starts below, and 7 remains in the store.
  const app = await openApp({ prefs: { 'minigame.start': '7', 'minigame.PlainGame.start': '5' } });
  expect(reports(app).lines).toEqual(['app_sc_closeLogo: {"value":null}', menu]);

  await enterGame(app, PLAIN_GAME);
  await play(app);
  await celebrate(app);
  // The round buttons fly for 700 ms. After 800 ms, replay rests 150 pixels left of the centre,
  // and the automatic choice, 4000 ms after the flight, is still far away.
  await app.run(800);
  await app.hands.tap({ x: MIDDLE.x - 150, y: MIDDLE.y });
  await untilShown(app, PLAIN_GAME);
  await leaveGame(app);
  const { lines, seconds } = reports(app);
  expect(lines).toEqual([started(1, 5), ended('finished', 'restart'), started(2, 6), ended('started', 'close'), menu]);
  // The celebration alone takes nine seconds, and covering the screen before a game is left takes one.
  expect(seconds).toEqual([expect.toSatisfy((time) => time > 9), 1]);

  // Only the first of the two games was won, so "minigame.finish" is 1, whereas "minigame.start"
  // rises from 7 to 9.
  const counters = await app.page.evaluate(() => Object.entries(localStorage).filter(([key]) => key.includes('game')));
  expect(Object.fromEntries(counters)).toEqual({
    'game.start': '1',
    'minigame.start': '9',
    'minigame.finish': '1',
    'minigame.PlainGame.start': '7',
  });
});

test('if the child presses no button after the celebration, the next game of the list starts', async () => {
  const app = await openApp();
  // Removes all other games from the list, so that the next game is the same one.
  await app.page.evaluate(async (id) => {
    const { gamesRegistry } = window.game;
    (gamesRegistry.getList() as Map<string, unknown>).clear();
    await gamesRegistry.addGame({ name: id, type: 'game', available: true, baseUrl: '' });
    window.game.sceneManager.switch(`game_${id}`, {}, true, true);
  }, PLAIN_GAME);
  await untilShown(app, PLAIN_GAME);
  await play(app);
  await celebrate(app);
  // The automatic choice comes after 700 ms of flight and 4000 ms of waiting, so at 4600 ms
  // nothing has been chosen yet.
  await app.run(4600);
  // Drops the events up to now, so that the comparison below contains only what the automatic
  // choice causes.
  reports(app);
  await app.run(1500);
  await untilShown(app, PLAIN_GAME);
  // The scene is restarted by `replay`, because the next game is the same one, but the action and
  // the source are still reported as "next".
  expect(reports(app).lines).toEqual([ended('finished', 'next'), started(2, 2, 'next')]);
});

test('until the celebration, each frame shows either the finished game or its picture, and never both', async () => {
  const app = await openGame(PLAIN_GAME);
  const seen = await app.page.evaluate(async () => {
    const { sceneManager, stage } = window.game;
    const { root } = sceneManager.active!;
    (sceneManager.active as GameBase).finish();
    // A function, because the picture does not exist until the game is frozen.
    const picture = () => stage.screenshotHolder.children[0];
    const seen: string[] = [];
    await testClock.run(3000, () => {
      // Gives "game" for the game alone and "1" for the opaque picture alone. A frame with both
      // would give "game1", and one with neither an empty text.
      seen.push(`${root.visible ? 'game' : ''}${picture()?.alpha ?? ''}`);
      return stage.fanfares.children.length > 0;
    });
    return seen;
  });
  // A set keeps the order of first appearance, so this also proves that the game comes before the
  // picture.
  expect([...new Set(seen)]).toEqual(['game', '1']);
});

test('at the end, a shade covers the whole screen, even if the game has moved and scaled its root', async () => {
  const app = await openGame(PLAIN_GAME);
  const grays = await app.page.evaluate(async () => {
    const { sceneManager, stage, renderer } = window.game;
    const { root } = sceneManager.active!;
    root.tint = 0xffffff;
    // With this scale and position, the shade must start at x = 300 / 2 = 150 inside the root,
    // which is 150 * 2 - 300 = 0 on the screen.
    root.scale.set(2, 3);
    root.position.set(-300, -200);
    // Without this, the test's renderer would leave pictures of the stage empty.
    window.paintsScreen = false;
    (sceneManager.active as GameBase).finish();
    await testClock.run(3000, () => stage.fanfares.children.length > 0);
    const [picture] = stage.screenshotHolder.children as Sprite[];
    const pixels = renderer.getPixels(picture!.texture);
    const { width, height } = renderer;
    // Reads the centre and the four corners. At 1920 x 1080, the centre is pixel 540 * 1920 + 960
    // = 1037760. Each pixel has four values, and the first is enough for a gray. The comparison
    // below expects 141 and allows a difference of less than 5.
    return [(width * height + width) / 2, 0, width - 1, width * (height - 1), width * height - 1].map((place) => pixels[4 * place]!);
  });
  // The background of the scene has the brightness 235, and the shade takes 40 percent of it.
  for (const gray of grays) expect(gray).toBeCloseTo(0.6 * 235, -1);
});

test('during the celebration, the hidden game makes no noises, but it finishes what it is saying, and its music can start', async () => {
  const app = await openGame(PLAIN_GAME);
  // The game is frozen after 500 ms of dimming and 1000 ms of darkness, so after 3000 ms its voice
  // is already marked as that of a hidden game.
  await win(app, 3000);
  await forget(app);
  await app.page.evaluate(() => {
    const { scope } = window.game.sceneManager.active!;
    scope.play('fanfares_applause');
    scope.play('bg_music', true);
    void scope.say('main_click');
  });
  expect(await heard(app)).toEqual(['bg_music', 'main_click']);
});

/** Actions of an impatient child. Each begins while the game is visible, and ends in a game or on the map. */
const IMPATIENCE: Record<string, (app: App) => Promise<void>> = {
  async 'taps replay twice'({ hands }) {
    await hands.tap(REPLAY);
    await hands.tap(REPLAY);
  },
  async 'presses "back" while the game restarts'(app) {
    await app.hands.tap(REPLAY);
    // Spreads the presses over a second, so that they meet different stages of the restart.
    for (let i = 0; i < 5; i++) {
      await app.run(200);
      await app.page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
    }
  },
  // Only waits. The game is left by `rest` afterwards.
  async 'leaves during a hint'({ run }) {
    await run(5500);
  },
  // 300 ms is within the 500 ms of dimming.
  async 'restarts the game while the scene is being dimmed'(app) {
    await win(app, 300);
    await app.hands.tap(REPLAY);
  },
  // At 1000 ms the shade is complete, and the picture is due 500 ms later, while the restart is
  // under way.
  async 'restarts the game while the scene is being replaced by its picture'(app) {
    await win(app, 1000);
    await app.hands.tap(REPLAY);
  },
  async 'leaves in the middle of the celebration'(app) {
    await win(app, 5000);
    await app.hands.tap({ x: 700, y: 500 });
  },
  async 'presses "back" just after "replay"'(app) {
    await win(app, 5000);
    await app.hands.tap(REPLAY, 1);
    await app.page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  },
};

test('the actions of an impatient child leave nothing in memory', async () => {
  const app = await openGame(PLAIN_GAME);
  const rest = async () => {
    await leaveGame(app);
    await app.run(5000);
    return app.page.evaluate(() => {
      const { cache, renderer } = window.game;
      const { listeners, timers, tweens, assets } = window.game.count();
      const playing = [...cache.sounds].filter(([, sound]) => sound.playing()).map(([key]) => key);
      return {
        counts: { listeners, timers, tweens, assets },
        // Ignores the icons on the map, which make sounds from time to time.
        sounds: playing.filter((key) => !key.includes('icon')),
        // A texture as wide as the screen is the picture of a finished game, which should have been released.
        frozenPictures: renderer.renderer.texture.managedTextures.filter((texture) => texture?.width === renderer.width).length,
      };
    });
  };
  // The baseline is taken after a game has been played and left, so whatever remains loaded after
  // a normal visit is not counted as a leak.
  const before = await rest();
  expect(before).toMatchObject({ sounds: ['bg_music'], frozenPictures: 0 });
  for (const [what, act] of Object.entries(IMPATIENCE)) {
    await enterGame(app, PLAIN_GAME);
    await act(app);
    await untilShown(app, '');
    // `rest` begins by leaving a game, so one must be open even if the action ended on the map.
    if (await app.page.evaluate(() => window.game.sceneManager.active!.name === 'lobby')) await enterGame(app, PLAIN_GAME);
    expect(await rest(), what).toEqual(before);
  }
});

test('code that waits for a movement can still use the game if the overlay is complete in the same frame', async () => {
  const { page } = await openGame(PLAIN_GAME);
  const isOver = await page.evaluate(async () => {
    const { scope } = window.game.sceneManager.active!;
    const movement = scope.tween({ x: 0 }).to({ x: 1 }, 1500);
    const storyGoesOn = new Promise<void>((done) => movement.once('complete', done).start()).then(() => scope.ended);
    document.dispatchEvent(new Event('backbutton'));
    await testClock.run(800);
    // Lets 2000 ms pass in a single frame. The movement, which has 700 ms left, and the overlay
    // thus end together.
    await testClock.run(1, undefined, 2000);
    // The first value was taken by the code waiting for the movement, and must be false. The
    // second shows that the game does end shortly afterwards.
    return [await storyGoesOn, await testClock.run(100).then(() => scope.ended)];
  });
  expect(isOver).toEqual([false, true]);
});

/** Runs the app until the celebration is over. */
async function celebrate({ page }: App): Promise<void> {
  await page.evaluate(async () => {
    let isOver = false;
    // Must be subscribed before the clock moves, because the event is published while it runs.
    window.game.broadcast.once('fanfares.finish', () => (isOver = true));
    await testClock.run(20_000, () => isOver);
  });
}

/** Wins the game, and then lets `ms` milliseconds pass. */
async function win({ page, run }: App, ms: number): Promise<void> {
  await page.evaluate(() => (window.game.sceneManager.active as GameBase).finish());
  await run(ms);
}

test('buttons that are destroyed during their flight stop there, and no choice is made automatically', async () => {
  const app = await openGame(PLAIN_GAME);
  const { flown, action } = await app.page.evaluate(async () => {
    const { sceneManager, stage, memory } = window.game;
    // Brackets let TypeScript reach a protected member from outside the class.
    const buttons = (sceneManager.active as GameBase)['_gameUI']!;
    const next = stage.getChildByLabel('nextButtonRound', true)!;
    buttons.showFinishButtonsAnimation();
    await testClock.run(50);
    buttons.destroy();
    // The second call must do no harm, since the animation's scope has already been ended and
    // forgotten.
    buttons.destroy();
    const { y } = next;
    // Longer than the 4700 ms after which a choice would be made. `leave` would then have stored
    // an action in place of "none".
    await testClock.run(7000);
    return { flown: next.y - y, action: memory.getString('gameUI.lastAction', 'none') };
  });
  expect([flown, action]).toEqual([0, 'none']);
});
