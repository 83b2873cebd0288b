/*
 * Checks how the inventory turns remote settings into valid values, and how it combines them with
 * the item states in the preferences. The inventory and the catalogue are shared by all tests, so
 * both are reset before each one, along with the game services they use. Problems in the input are
 * expected to be logged and not thrown, so the tests compare the exact lines sent to the console.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Prefs } from '#engine/prefs/prefs';
import { StaticRemotes } from '#engine/remotes/staticRemotes';
import { Broadcast } from '#engine/utils/broadcast';
import { memoryStore } from '#test/memoryStore';
import { emptyWardrobe } from '#test/wardrobe';
import { allItems, ItemState } from './catalogue.ts';
import { Inventory } from './inventory.ts';

const { None, Invisible, Available, StickerAvailable, New, Picked } = ItemState;
const KEY = 'prefs_items_state';
/**
 * Copied while the module loads, before a test can change the shared catalogue items.
 */
const fresh = allItems().map(({ state }) => state);
const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
/**
 * The separator shows where one argument of the call ends and the next begins.
 */
const lines = () => errors.mock.calls.map((line) => line.join('|'));
const stateOf = (name: string) => Inventory.getItemByKey(name)!.state;
const hat = (n: number) => `mascot_hat_00${n}`;

/**
 * A key given here replaces the whole entry of the empty wardrobe, because the spread is shallow.
 * Tests that change only part of an entry must spread that entry themselves, as `free` does.
 */
function settings(remotes: object) {
  Game.remotes.setDefaults({ ...emptyWardrobe, ...remotes });
  return Inventory.readRemotes();
}

beforeEach(() => {
  Object.assign(Game, { prefs: new Prefs(memoryStore()), remotes: new StaticRemotes(), broadcast: new Broadcast() });
  // Without this, settings and states remembered from one test would reach the next.
  Object.assign(Inventory, { remotes: undefined, reading: undefined, saved: undefined });
  for (const [i, item] of allItems().entries()) item.state = fresh[i]!;
  errors.mockClear();
});

describe('remote settings', () => {
  test('without settings, the defaults are used and fifteen problems are logged', async () => {
    const read = await Inventory.readRemotes();
    expect(lines()).toEqual([
      'invalid Items object',
      ...['clothes', 'weapon', 'stickers'].map((name) => `No ${name} in app_sc_FreeItems`),
      ...['hats', 'accessories', 'footwear'].map((name) => `[MetaRemote] No ${name} shelf`),
      ...['WeaponPanel', 'CartridgePanel', 'DefaultCartridge'].map((name) => `[MetaRemote] no ${name}`),
      'No pages in app_sc_StickerBook',
      'No Periodicity in app_sc_RandomReward',
      'No Periodicity in app_sc_FanfaresReward',
      'No Sources in app_sc_MainCharacter',
      'No BaseItems in app_sc_MainCharacter',
    ]);
    expect(read).toEqual(await settings({}));
    expect(read.mainCharacter).toMatchObject({ BaseItems: { hats: '', weapon: 'mascot_pistol_001' }, MainMapPeriodicity: 12 });
  });

  const free = (more: object) => ({ app_sc_FreeItems: { ...emptyWardrobe.app_sc_FreeItems, ...more } });
  // Each row gives the settings, the part of the result to compare and the only line that may be
  // logged. The rows also fix some finer rules: duplicates stay, the text '6' is read as 6, and a
  // FirstShow of 0 becomes 3 while a MaxCount of 0 is kept. The name "constructor" exists on every
  // plain object, so a careless lookup would find it.
  test.each<[remotes: object, kept: object, line: string]>([
    [
      { app_sc_StartItems: { Items: [hat(1), 'constructor', hat(1)] } },
      { startItems: { Items: [hat(1), hat(1)] } },
      'Item not found: |constructor',
    ],
    [
      free({ clothes: { hats: ['mascot_glasses_001', hat(2)] } }),
      { freeItems: { clothes: { hats: [hat(2)] } } },
      'Invalid hat: mascot_glasses_001',
    ],
    [free({ clothes: { ties: [] } }), {}, 'Unknown clothes type: ties'],
    [
      free({ weapon: { rockets: ['bullet_balloon_002', null] } }),
      { freeItems: { weapon: { rockets: ['bullet_balloon_002'] } } },
      'Invalid bullet: null',
    ],
    [
      free({ stickers: { yard: 7, beach: ['yard_000'] } }),
      { freeItems: { stickers: { yard: [], beach: ['yard_000'] } } },
      'yard in app_sc_FreeItems is not a list',
    ],
    [
      { app_sc_WeaponRoom: 'guns' },
      { weaponRoom: { DefaultCartridge: { rockets: 'bullet_rocket_001' } } },
      'app_sc_WeaponRoom is not an object:|guns',
    ],
    [
      { app_sc_RandomReward: { Periodicity: { FirstShow: 0, NextShow: '6', MaxCount: 0 } } },
      { randomReward: { Periodicity: { FirstShow: 3, NextShow: 6, MaxCount: 0 } } },
      'No FirstShow in app_sc_RandomReward',
    ],
    [
      { app_sc_MainCharacter: { Sources: [], BaseItems: { weapon: '', hats: '', glasses: hat(3) } } },
      { mainCharacter: { BaseItems: { weapon: 'mascot_pistol_001', hats: '', glasses: hat(3) } } },
      'Default weapon param MUNT NOT be empty',
    ],
  ])('%j logs one error, and the valid values are kept', async (remotes, kept, line) => {
    expect(await settings(remotes)).toMatchObject(kept);
    expect(lines()).toEqual([line]);
  });

  // A game inside "more" counts as a source, but one inside "couples" does not. The result follows
  // the order of the games list, with "fanfares" after the games, and not the order in the
  // settings.
  test('sources are reduced to known games and places, even if the games are listed before the settings are read', async () => {
    const games = new Map<string, object>([
      ['aquarium', {}],
      ['couples', { children: new Map([['couplesSea', {}]]) }],
      ['more', { children: new Map([['pizza', {}]]) }],
    ]);
    Object.assign(Game, { gamesRegistry: { getList: () => games } });
    const validated = vi.fn();
    Game.broadcast.subscribe('meta.remotes.validated', validated);
    // Not awaited, so that the sources are requested while the settings are still being read.
    void settings({ app_sc_MainCharacter: { Sources: ['fanfares', 'moon', 'pizza', 'couplesSea', 'couples', 'aquarium'], BaseItems: {} } });
    await expect(Inventory.readSources()).rejects.toThrow();
    expect(validated.mock.calls[0]![0].mainCharacter.Sources).toEqual(['aquarium', 'couples', 'pizza', 'fanfares']);
    expect(lines()).toEqual(['Unexpected MainCharacter Source remote values|moon,couplesSea']);
  });
});

describe('item states', () => {
  const dressed = {
    app_sc_StartItems: { Items: [hat(1), hat(2), hat(3)] },
    app_sc_FreeItems: { clothes: { hats: [hat(1), hat(2)] }, weapon: {}, stickers: {} },
    app_sc_StickerBook: { pages: ['beach'] },
    app_sc_MainCharacter: { Sources: [], BaseItems: { hats: hat(1) } },
  };

  test('the first read stores the states of the catalogue, the second one those of the settings', async () => {
    const remotes = await settings(dressed);
    const changed = vi.fn();
    Game.broadcast.subscribe('meta.clothes.statechange', changed);
    Inventory.readItemsState(remotes);
    // One event for each item: 39 clothes, 3 guns, 30 bullets and 70 stickers make 142.
    expect(changed).toHaveBeenCalledTimes(142);
    expect(Object.entries(Game.prefs.getObject(KEY)).filter(([, state]) => state !== 1)).toEqual([
      ['mascot_pistol_001', 7],
      ['mascot_pistol_002', 4],
      ['mascot_pistol_003', 4],
    ]);
    Inventory.readItemsState(remotes);
    // The first hat is worn as a base item, the second is free and so not marked as new, the third
    // is only a start item, and the fourth is in no list.
    expect([1, 2, 3, 4].map(hat).map(stateOf)).toEqual([Picked, Available, New, Invisible]);
    expect(['beach_003', 'yard_000'].map(stateOf)).toEqual([StickerAvailable, Invisible]);
  });

  test('it is known before the states are read whether the mascot will wear clothes', async () => {
    const remotes = await settings(dressed);
    // The answer must come before each read: the first read takes the bare catalogue, and the
    // second one puts on the base hat.
    for (const isDressed of [false, true]) {
      expect(Inventory.wearsClothes()).toBe(isDressed);
      Inventory.readItemsState(remotes);
      expect(!!Inventory.getPickedItem('hat')).toBe(isDressed);
    }
  });

  test('the choices and items of the child are kept', async () => {
    // The settings would put on the first hat and mark the third as new, but the stored states
    // win, even the lower ones.
    Game.prefs.setObject(KEY, { [hat(1)]: Available, [hat(2)]: Picked, [hat(3)]: Available, yard_000: None });
    Inventory.readItemsState(await settings(dressed));
    expect([hat(1), hat(2), hat(3), 'yard_000'].map(stateOf)).toEqual([Available, Picked, Available, None]);
  });

  // The cases are broken JSON, two values that are not plain objects, and an object whose states
  // are a text and a number outside the enumeration. The last one has two bad entries but still
  // gives a single line.
  test.each(['{"a":', 'null', '[7]', `{"${hat(1)}":"on","${hat(2)}":3}`])('an invalid stored wardrobe (%s) is logged once', (text) => {
    Game.prefs.setString(KEY, text);
    Inventory.readItemsState();
    expect(lines()).toEqual([expect.stringContaining(KEY)]);
    expect(allItems().map(({ state }) => state)).toEqual(fresh);
  });

  test('a change before the first read keeps all valid stored states, including unknown names', () => {
    Game.prefs.setObject(KEY, { [hat(1)]: Picked, [hat(2)]: {}, tie: New });
    Inventory.unlock(hat(3));
    // Only the unusable state falls back to the catalogue. The unknown name survives in storage,
    // although it cannot be unlocked.
    expect(Game.prefs.getObject(KEY)).toMatchObject({ [hat(1)]: Picked, [hat(2)]: Invisible, [hat(3)]: New, tie: New });
    expect(() => Inventory.unlock('tie')).toThrow('Invalid item: tie');
  });

  test('if two hats are in use, the first one on the shelf stays in use', async () => {
    const warning = vi.spyOn(console, 'warn').mockImplementation(() => {});
    await settings({ app_sc_ClothesOrder: { ...emptyWardrobe.app_sc_ClothesOrder, hats_shelf: [hat(5), hat(5)] } });
    for (const n of [2, 5]) Inventory.changeItemState(hat(n), Picked);
    // The shelf names one hat twice, yet each of the 15 hats is listed once, including those the
    // shelf leaves out.
    expect(Inventory.getItemsArray('hat')).toHaveLength(15);
    expect([Inventory.getPickedItem('hat')!.name, stateOf(hat(2))]).toEqual([hat(5), Available]);
    expect(warning).toHaveBeenCalledOnce();
  });

  test('owned bullets come first, and rewards are chosen from the locked items', () => {
    Inventory.changeItemState('bullet_rocket_010', Available);
    expect(Inventory.getBulletsKeysTypeSorted('rocket').slice(0, 2)).toEqual(['bullet_rocket_010', 'bullet_rocket_001']);
    Inventory.changeItemState('beach_000', StickerAvailable);
    // The candidates are the 39 clothes, the 29 bullets still locked and this one sticker, 69 in
    // all. Stickers that are merely invisible do not count.
    expect(Inventory.getNextItems(69).filter(({ type }) => type === 'sticker')).toMatchObject([{ name: 'beach_000', page: 'beach' }]);
    // One more than there are candidates gives an empty list, not a shorter one.
    expect(Inventory.getNextItems(70)).toEqual([]);
    // Lists are requested by the catalogue's key "stickers"; the singular is only the type of a
    // single item.
    expect(() => Inventory.getItemsArray('sticker' as never)).toThrow('Unsupported items type: sticker');
  });
});
