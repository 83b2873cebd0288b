/*
 * Plays through the app in a real page: taps, the phone's back button, lost downloads and failing
 * games, and then checks what is shown, heard or stored. Each test opens its own app, acts through
 * `hands`, lets time pass with `run` and looks into `window.game` with `page.evaluate`. Functions
 * given to `evaluate` are sent to the page as text, so they can't use this module's constants or
 * imports and get such values as arguments. Tests that provoke errors take the expected messages
 * out of `app.complaints`.
 */
import type { Container, Sprite, Text } from 'pixi.js';
import { expect, test } from 'vitest';
import type { LazyScene } from '#engine/scene';
import { enterGame, leaveGame, openApp, openGame, placeOf, untilShown } from '#test/openApp';
import { appears, isShown, onPhone, tap } from '#test/parents';
import { PLAIN_GAME } from '#test/plainGame';
import { makeMoves } from '#test/robot';
import { heard } from '#test/witness';

test('the settings and the language are stored, and the names of the games are spoken and written in this language', async () => {
  const app = await openApp({ prefs: { lang: 'en-us', 'helperHand.enabled': 'false' } });
  for (const name of ['settingsButton', 'soundToggleButton', 'helperHandToggleButton', 'langMenuButton', 'deText']) {
    await app.hands.tap(await placeOf(app, name));
    await app.run(500);
  }
  // The music is on unless a setting says otherwise, and the helper hand was stored as off. One
  // tap on each switch therefore gives off and on, so a switch that ignores its tap is noticed.
  const german = { sliders: ['off', 'on'], music: 'Musik', language: 'Deutsch', games: expect.arrayContaining(['Finde die Paare']) };
  expect(await app.page.evaluate(readSettings)).toEqual(german);

  // Copying the whole storage into a new app stands for closing the app and starting it again.
  const prefs = await app.page.evaluate(() => ({ ...localStorage }));
  const nextDay = await openApp({ prefs });
  await nextDay.hands.tap(await placeOf(nextDay, 'settingsButton'));
  await nextDay.run(500);
  expect(await nextDay.page.evaluate(readSettings)).toEqual(german);
  // The second app was started in German and has loaded only the German names. The first app was switched from English to German, and must now have
  // the same recordings.
  await expect.poll(() => nextDay.page.evaluate(spokenNames)).toSatisfy((names) => Object.keys(names).length === 15);
  // The expected value is read only once, while the left side is polled. That is why the line
  // above first waits until the second app has all 15 names.
  await expect.poll(() => app.page.evaluate(spokenNames)).toEqual(await nextDay.page.evaluate(spokenNames));
});

/** Runs in the page. Returns the size of the recording of each game's name. */
function spokenNames(): Record<string, number> {
  const names = [...window.game.cache.sounds].filter(([key]) => key.startsWith('sound_game_name_'));
  // `_src` is a private field of the sound, hence `Reflect.get`. The length of the source is
  // enough to compare the recordings of two apps without sending them out of the page.
  return Object.fromEntries(names.map(([key, sound]) => [key, Reflect.get(sound, '_src')[0].length]));
}

/** Runs in the page. Returns what the settings and the map show. */
function readSettings() {
  const { stage, cache } = window.game;
  const find = <T = Container>(name: string) => stage.getChildByLabel(name, true) as T;
  // Compares the texture object itself with the one in the cache, so any picture other than the
  // "on" slider counts as off.
  const slider = (name: string) => (find<{ texture: unknown }>(name).texture === cache.getTexture('zs2_slider_on') ? 'on' : 'off');
  // Goes through the tree depth first: a child's own text comes before the texts inside it. A
  // child without text adds an empty list, which `flat` removes. The text of the starting
  // container itself is not included.
  const textsIn = ({ children }: Container): string[] => children.flatMap((it) => [(it as Text).text ?? [], ...textsIn(it)].flat());
  return {
    sliders: ['soundToggleButton', 'helperHandToggleButton'].map(slider),
    music: find<Text>('musicText').text,
    language: textsIn(find('langMenuButton'))[0],
    games: textsIn(find('gamesContainer')),
  };
}

test('the icons of the map are heard one at a time, and more softly than its music', async () => {
  const app = await openApp();
  const { most, volumes } = await app.page.evaluate(async () => {
    let most = 0;
    // When a sound is played for the first time, its volume is set a moment later. So only its last volume is kept.
    const volumes: Record<string, number> = {};
    // Time is advanced by the test clock in steps of 100 ms, and the playing icons are counted
    // after each step.
    while (testClock.now < 20_000) {
      await testClock.run(100);
      const icons = [...window.game.cache.sounds].filter(([key, sound]) => key.startsWith('sound_icon_') && sound.playing());
      most = Math.max(most, icons.length);
      for (const [key, sound] of icons) volumes[key] = sound.volume(sound.id) as number;
    }
    return { most, volumes };
  });
  // Also proves that an icon was heard at all. Without this, the next check would pass on an empty
  // list, because `Math.max()` without arguments is -Infinity.
  expect(most).toBe(1);
  expect(Math.max(...Object.values(volumes))).toBeLessThan(0.6);
});

test('if the music is switched off, the words and effects of a game can still be heard', async () => {
  const app = await openGame('zs2_sizes', { prefs: { 'music.enabled': 'false' } });
  await makeMoves(app, 3);
  const played = await app.page.evaluate(() => {
    const { cache } = window.game;
    const all = [...new Set(witness.sounds)];
    // `mute()` without an argument only reads the state. `silent` is compared exactly, so any
    // further muted sound fails the test, while `audible` may contain more than the two expected
    // sounds.
    return { silent: all.filter((key) => cache.getSound(key)!.mute()), audible: all.filter((key) => !cache.getSound(key)!.mute()) };
  });
  expect(played).toEqual({
    silent: ['sizes_soundtrack'],
    audible: expect.arrayContaining(['system_correct_short', expect.stringMatching(/size_\d/)]),
  });
});

test('if several buttons on the map are tapped at the same time, only one of them reacts', async () => {
  const app = await openApp();
  // Waits until the pictures of the menus have been loaded.
  await app.run(1000);
  // Each button gets a finger of its own, and no finger is lifted before all are down. The clock
  // isn't advanced in between. The order of the names is the order of the presses.
  const tapTogether = async (...names: string[]) => {
    for (const [finger, name] of names.entries()) await app.hands.press(await placeOf(app, name), finger);
    await app.hands.liftAll();
    await app.run(100);
  };
  const openMenus = async () => [await isShown(app, 'settingsContainer'), await isShown(app, 'exitMenuContainer')];
  await tapTogether('settingsButton', 'exitButton');
  expect(await openMenus()).toEqual([true, false]);
  await app.page.evaluate(goBack);
  // The first button pressed wins here too. After the game has been left, the menus are checked
  // again, so a tap on the settings that was merely put off would be noticed.
  await tapTogether('gamezs2_sizesButtonAnimation', 'gamezs2_colorsButtonAnimation', 'settingsButton');
  expect(await heard(app, /game_name/)).toEqual(['sound_game_name_zs2_sizes']);
  await untilShown(app, 'game_zs2_sizes');
  await leaveGame(app);
  expect(await openMenus()).toEqual([false, false]);
});

test("in a phone's browser, the app uses full screen from the first touch on", async () => {
  const app = await openApp({ ownWindow: true });
  const isFull = () => app.page.evaluate(() => !!document.fullscreenElement);
  expect(await isFull()).toBe(false);
  await app.hands.tap(await placeOf(app, 'settingsButton'));
  // The browser enters full screen some time after the request, so the state is polled.
  await expect.poll(isFull).toBe(true);
});

test("the phone's back button closes the settings, opens and closes the exit menu, and leaves a game", async () => {
  const app = await openApp();
  const { page, hands, run } = app;
  // Waits until the pictures of the menus have been loaded.
  await run(1000);
  await hands.tap(await placeOf(app, 'settingsButton'));
  await run(500);
  const open = () =>
    page.evaluate(() =>
      ['settingsContainer', 'exitMenuContainer'].filter((name) => window.game.stage.getChildByLabel(name, true)!.visible),
    );
  expect(await open()).toEqual(['settingsContainer']);
  // What is open after each press of the back button: the first closes the settings, the second
  // opens the exit menu, the third closes it.
  for (const left of [[], ['exitMenuContainer'], []]) {
    await page.evaluate(goBack);
    await run(500);
    expect(await open()).toEqual(left);
  }
  await hands.tap(await placeOf(app, 'gamezs2_sizesButtonAnimation'));
  // If the button is pressed while a game is being opened, nothing happens, neither now nor later.
  await page.evaluate(goBack);
  await untilShown(app, 'game_');
  await page.evaluate(goBack);
  await untilShown(app, 'lobby');
  expect(await open()).toEqual([]);
});

test('the app does not use full screen on an iPad', async () => {
  // Safari on an iPad introduces itself as a Macintosh by default, so the word iPad does not occur
  // in this text.
  const userAgent = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.4 Safari/605.1.15';
  const app = await openApp({
    // An init script runs before the scripts of the page, so the app never sees the real value.
    // `userAgent` can't simply be assigned, as it is a read-only property.
    prepare: (context) => context.addInitScript((value) => Object.defineProperty(navigator, 'userAgent', { value }), userAgent),
  });
  await app.page.evaluate(() => {
    Element.prototype.requestFullscreen = async () => console.warn('The app has requested full screen.');
  });
  await app.hands.tap(await placeOf(app, 'settingsButton'));
  await app.run(500);
  expect(await isShown(app, 'settingsContainer')).toBe(true);
});

test('the exit menu leaves the app only if the answer is yes', async () => {
  const app = await openApp(onPhone({ platformId: 'android' }));
  // `phoneCalls` is compared as a whole after each answer, so "no" has to come first: after "yes"
  // the list contains `exit`.
  for (const [answer, calls] of [
    ['exitMenuNoButton', []],
    ['exitMenuOkButton', ['exit']],
  ] as const) {
    await tap(app, 'exitButton');
    await tap(app, answer);
    expect(await isShown(app, 'exitMenuContainer')).toBe(false);
    expect(await app.page.evaluate(() => phoneCalls)).toEqual(calls);
  }
  // The exit menu does not open behind a dialog for parents, where it would be invisible.
  await app.page.evaluate(() => window.game.broadcast.publish('parentalgate.show', {}));
  await appears(app, 'parentalGateContainer');
  await app.page.evaluate(goBack);
  await tap(app, 'parentalCloseButton');
  expect(await isShown(app, 'exitMenuContainer')).toBe(false);
});

/** Runs in the page. Does what the phone's back button does. */
function goBack(): void {
  // `dispatchEvent` calls the listeners before it returns, so the app has already received the
  // press when `evaluate` ends.
  document.dispatchEvent(new Event('backbutton', { cancelable: true }));
}

test('a game whose icon could not be loaded is not on the map until the icon has been loaded', async () => {
  const app = await openApp({ missing: /start\.pack|zs2_icon_aquarium\.atlas/, prefs: { lang: 'en-us' } });
  // `splice(0)` returns the messages and empties the list in one step, so that these expected ones
  // don't remain in it.
  expect(app.complaints.splice(0).join()).toContain('icon_zs2_aquarium');
  // From here on requests are no longer intercepted, so a new attempt to load the icon can
  // succeed.
  await app.page.context().unrouteAll();
  await app.hands.tap(await placeOf(app, 'settingsButton'));
  await app.run(500);
  const { games } = await app.page.evaluate(readSettings);
  expect(games).toContain('Find the pairs');
  expect(games).not.toContain('Aquarium');
  await app.run(5000);
  await app.page.evaluate(goBack);
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
  expect((await app.page.evaluate(readSettings)).games[0]).toBe('Aquarium');
});

test('games whose script does not arrive are missing on the map, which does not wait for them, and are added when it has arrived', async () => {
  // `matching` is first in this list but arrives late. The last check shows that late games are
  // added behind those already on the map, not at their place in the list.
  const Units = ['matching', 'zs2_sizes', 'compare'].map((Name) => ({ Name }));
  const app = await openApp({ remotes: { app_gp_MapConfig: { Units } }, hanging: /others-/ });
  const buttons = () =>
    app.page.evaluate(() => window.game.stage.getChildrenByLabel(/^game.*ButtonAnimation$/, true).map(({ label }) => label.slice(4, -15)));
  expect([await buttons(), await app.page.evaluate(() => window.game.gamesRegistry.isComplete)]).toEqual([['zs2_sizes'], false]);
  expect(app.complaints.splice(0).join()).toContain('These games could not be loaded: matching, compare');
  await app.page.context().unrouteAll();
  await app.page.evaluate(() => (testClock.hanging = undefined));
  await app.run(15_000);
  expect([await buttons(), await app.page.evaluate(() => window.game.gamesRegistry.isComplete)]).toEqual([
    ['zs2_sizes', 'matching', 'compare'],
    true,
  ]);
});

test('a menu whose pictures arrive long after the tap does not open by itself', async () => {
  const app = await openApp({ hanging: /map\/en\.pack|zs2_ui_menu/ });
  // In the first round the pictures hang for 15 seconds after the tap, and the menu must stay
  // closed even once they can arrive. In the second round nothing is held back any more, so a new
  // tap must open the menu; the first tap has not blocked it.
  for (const [wait, opens] of [
    [15_000, false],
    [500, true],
  ] as const) {
    await app.hands.tap(await placeOf(app, 'settingsButton'));
    await app.run(wait);
    await app.page.context().unrouteAll();
    await app.page.evaluate(() => (testClock.hanging = undefined));
    await app.run(10_000);
    expect(await isShown(app, 'settingsContainer')).toBe(opens);
  }
  app.complaints.length = 0;
});

test('the resting icons are still visible after the graphics card has been reset', async () => {
  const { page, run } = await openApp();
  await run(1000);
  // The extension is kept as a handle because a lost context returns null when asked for it, and
  // it is needed again to restore the context.
  const card = await page.evaluateHandle(() => window.game.renderer.renderer.gl.getExtension('WEBGL_lose_context')!);
  await card.evaluate((card) => {
    // The listener is added before the loss is caused. The context can be restored only after the
    // loss has been reported, so the test waits for this event.
    const isLost = new Promise((done) => window.game.renderer.canvas.addEventListener('webglcontextlost', () => done(0)));
    card.loseContext();
    return isLost;
  });
  await card.evaluate((card) => card.restoreContext());
  await expect.poll(() => page.evaluate(() => window.game.renderer.isLost), { timeout: 30_000 }).toBe(false);
  await run(1000);
  const painted = await page.evaluate(() => {
    const { stage, renderer } = window.game;
    const stills = stage.getChildByLabel('gamesContainer', true)!.getChildrenByLabel('still', true) as Sprite[];
    // An icon whose texture was lost and not painted again would consist of zeros only.
    return stills.map(({ texture }) => renderer.getPixels(texture).some((value) => value > 0));
  });
  // Comparing sets also fails if no resting icon was found, since an empty set differs from one
  // that contains true.
  expect(new Set(painted)).toEqual(new Set([true]));
});

test("the map's pictures are not in the memory of the graphics card during a game", async () => {
  const app = await openApp();
  const onCard = () =>
    app.page.evaluate(() => {
      const { cache, renderer } = window.game;
      const kept = renderer.renderer.texture.managedTextures;
      // Looks at the background and one icon. Both must be on the card before the game, otherwise
      // their absence during the game would prove nothing.
      return ['zestrel_map_background', 'icon_zs2_aquarium0'].map((key) => kept.includes(cache.own.getTexture(key)!.source));
    });
  expect(await onCard()).toEqual([true, true]);
  await enterGame(app, PLAIN_GAME);
  expect(await onCard()).toEqual([false, false]);
  await leaveGame(app);
  expect(await onCard()).toEqual([true, true]);
});

const REPLAY = { x: 1920 - 236, y: 35 };
/**
 * The steps at which `openBroken` can fail. `destroy` and `replay` are reached only after the game
 * has been shown, so the test below has to tap `REPLAY` for them; the others fail while the game
 * is being opened.
 */
const BREAKS = ['code', 'constructor', 'start', 'preload', 'file', 'create', 'show', 'destroy', 'replay'] as const;

test('if a game fails, the map returns, even if the game was opened from another one', async () => {
  const app = await openApp();
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
  for (const at of BREAKS)
    for (const fromGame of [false, true]) {
      if (fromGame) await enterGame(app, PLAIN_GAME);
      await app.page.evaluate(openBroken, { plain: PLAIN_GAME, at, fromGame });
      if (at === 'destroy' || at === 'replay') {
        await untilShown(app, 'game_broken');
        await app.hands.tap(REPLAY);
      }
      await untilShown(app, 'lobby');
      // The missing file is the one case that doesn't throw the error of `failAt`, so its message
      // is recognised by the file's name instead.
      expect(app.complaints.splice(0).join(), at).toContain(at === 'file' ? 'nowhere' : `broken ${at}`);
      expect(await app.page.evaluate(() => window.game.stage.ui.children.length), at).toBe(0);
    }
  // After all these failures, a working game must still open and close.
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
});

/** Runs in the page. Opens a variant of the game `plain` that throws an error at the step `at`. `fromGame` is true if another game is open. */
async function openBroken({ plain, at, fromGame }: { plain: string; at: (typeof BREAKS)[number]; fromGame: boolean }): Promise<void> {
  const { sceneManager } = window.game;
  // The broken game extends the real class, so each failure happens among the real steps of a
  // game. The class has to be made here, in the page, because `evaluate` can't pass a class in.
  const Plain = (await (sceneManager.get(`game_${plain}`) as LazyScene).load()) as new (...args: unknown[]) => any;
  const failAt = (place: string) => {
    if (place === at) throw new Error(`broken ${at}`);
  };
  class Broken extends Plain {
    constructor(...args: unknown[]) {
      super(...args);
      failAt('constructor');
    }
    start() {
      // `start` runs again when the game is replayed. `isBegun` is not set in the first call, so
      // that one counts as `start` and later ones as `replay`. With `at` = `replay` the game opens
      // normally and fails only after the tap.
      failAt(this.isBegun ? 'replay' : 'start');
      this.isBegun = true;
      super.start();
    }
    preload() {
      super.preload();
      // Nothing is thrown here in this case, as `failAt` gets `preload` while `at` is `file`. The
      // failure comes from the loader, which can't find the file.
      if (at === 'file') this.loader.addJSON('nowhere', 'static/nowhere.json');
      failAt('preload');
    }
    async create() {
      // The real step is finished first, so the error comes when the game has already built its
      // contents, which then have to be cleared away.
      await super.create();
      failAt('create');
    }
    show() {
      super.show();
      failAt('show');
    }
    destroy() {
      super.destroy();
      failAt('destroy');
    }
  }
  const load = async () => {
    // Fails before the class is handed over, like a script that can't be loaded.
    failAt('code');
    return Broken as never;
  };
  sceneManager.push('game_broken', { typeName: 'Broken', load });
  sceneManager.switch('game_broken', {}, !fromGame, true);
}
