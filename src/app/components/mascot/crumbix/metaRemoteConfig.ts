/** Remote settings of the mascot and its wardrobe. Missing and invalid values are logged and replaced by their defaults. */
import { Game } from '#engine/game';
import { allItems, type CatalogueType, ItemCatalogue, STICKER_PAGES } from './catalogue.ts';

/** Names of the kinds of clothes in the settings, with their types in the catalogue. */
const CLOTHES = { hats: 'hat', footwear: 'footwear', mustache: 'mustache', eyebrows: 'eyebrows', glasses: 'glasses' } as const;
const CARTRIDGES = ['balloons', 'bubbles', 'rockets'] as const;
type Clothes = keyof typeof CLOTHES;
type Cartridge = (typeof CARTRIDGES)[number];
type Lists<Key extends string> = Record<Key, string[]>;

interface Reward {
  Periodicity: { FirstShow: number; NextShow: number; MaxCount: number };
}

/**
 * What remains after the readers have checked the raw settings. Every member is filled in, so
 * callers need no null checks. Lists that go through `itemsOf` contain only names known to the
 * catalogue, whereas `pages` and `Sources` are copied without a look at their entries.
 */
export interface MetaRemoteConfig {
  startItems: { Items: string[] };
  freeItems: { clothes: Lists<Clothes>; weapon: Lists<Cartridge>; stickers: Lists<keyof typeof STICKER_PAGES> };
  clothesOrder: Lists<'hats_shelf' | 'accessories_shelf' | 'footwear_shelf'>;
  weaponRoom: { WeaponPanel: string[]; CartridgePanel: Lists<Cartridge>; DefaultCartridge: Record<Cartridge, string> };
  stickerBook: { pages: string[] };
  randomReward: Reward;
  fanfaresReward: Reward;
  mainCharacter: { Sources: string[]; Type: string; BaseItems: Record<Clothes | 'weapon', string>; MainMapPeriodicity: number };
}

export const MAIN_CHARACTER = 'app_sc_MainCharacter';

type Raw = Record<string, unknown>;
type Complain = (message: string, ...value: unknown[]) => void;
/**
 * A reader must cope with a record that lacks every member, because `read` passes an empty one
 * when the setting is not an object. It reports problems through `complain` and falls back to
 * defaults instead of throwing.
 */
type Reader<T> = (raw: Raw, complain: Complain, key: string) => T;

export const isRecord = (value: unknown): value is Raw => typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * `name` comes from remote data and can be of any type. The cast only satisfies the signature of
 * `has`. With 'any', the name is compared with those of all items.
 */
const isOf = (type: CatalogueType | 'any', name: unknown): name is string =>
  type === 'any' ? allItems().some((item) => item.name === name) : ItemCatalogue[type].has(name as string);
/**
 * Follows `parseFloat`, so a text only has to begin with a number: '4 games' counts as 4.
 * Booleans, null and objects fail at the type check, NaN and Infinity at `isFinite`.
 */
const isNumeric = (value: unknown) => ['number', 'string'].includes(typeof value) && Number.isFinite(Number.parseFloat(String(value)));
const emptyLists = <Key extends string>(keys: readonly Key[]) => Object.fromEntries(keys.map((key) => [key, [] as string[]])) as Lists<Key>;
const keysOf = <T extends object>(record: T) => Object.keys(record) as (keyof T & string)[];

/** Returns the entries of the list that are names of items of this type. Calls `missing` if there is no list, and `wrong` for each other entry. */
function itemsOf(list: unknown, type: CatalogueType | 'any', missing: () => void, wrong: (name: unknown) => void): string[] {
  if (!Array.isArray(list)) missing();
  const names: unknown[] = Array.isArray(list) ? list : [];
  for (const name of names) if (!isOf(type, name)) wrong(name);
  return names.filter((name) => isOf(type, name));
}

/**
 * The copy keeps later changes to the result away from the raw setting. Entries are not checked.
 */
function copyOf(list: unknown, missing: () => void): string[] {
  if (Array.isArray(list)) return [...list];
  missing();
  return [];
}

const startItems: Reader<MetaRemoteConfig['startItems']> = ({ Items }, complain) => ({
  Items: itemsOf(
    Items,
    'any',
    () => complain('invalid Items object'),
    (name) => complain('Item not found: ', name),
  ),
});

const freeItems: Reader<MetaRemoteConfig['freeItems']> = (raw, complain, key) => {
  function group<Key extends string>(
    name: string,
    members: readonly Key[],
    typeOf: (member: Key) => CatalogueType,
    unknown: (member: string) => void,
  ) {
    // Each known member starts with its own empty list, so the result is complete even if the
    // setting names only some. A known member that is left out is not logged.
    const lists = emptyLists(members);
    const given = raw[name];
    if (!isRecord(given)) complain(`No ${name} in ${key}`);
    for (const [member, list] of Object.entries(isRecord(given) ? given : {}) as [Key, unknown][]) {
      // This has to come before `typeOf`, which finds no type for an unknown kind of clothes, and
      // `itemsOf` could not look up names without a type.
      if (!members.includes(member)) {
        unknown(member);
        continue;
      }
      const type = typeOf(member);
      const wrong = (item: unknown) => complain(`Invalid ${type === 'stickers' ? 'sticker' : type}: ${item}`);
      lists[member] = itemsOf(list, type, () => complain(`${member} in ${key} is not a list`), wrong);
    }
    return lists;
  }
  return {
    clothes: group(
      'clothes',
      keysOf(CLOTHES),
      (member) => CLOTHES[member],
      (member) => complain(`Unknown clothes type: ${member}`),
    ),
    weapon: group(
      'weapon',
      CARTRIDGES,
      () => 'bullet',
      (member) => complain('Invalid bullet type: ', member),
    ),
    stickers: group(
      'stickers',
      keysOf(STICKER_PAGES),
      () => 'stickers',
      (member) => complain('Invalid sticker page name', member),
    ),
  };
};

const clothesOrder: Reader<MetaRemoteConfig['clothesOrder']> = (raw, complain) => {
  const shelf = (name: string, type: CatalogueType | 'any', wrong = 'Item not found') =>
    itemsOf(
      raw[`${name}_shelf`],
      type,
      () => complain(`[MetaRemote] No ${name} shelf`),
      (item) => complain(wrong, item),
    );
  return {
    hats_shelf: shelf('hats', 'hat'),
    accessories_shelf: shelf('accessories', 'any'),
    footwear_shelf: shelf('footwear', 'footwear', 'Item not fount'),
  };
};

const weaponRoom: Reader<MetaRemoteConfig['weaponRoom']> = ({ WeaponPanel, CartridgePanel, DefaultCartridge }, complain) => {
  const lacks = (member: string) => complain(`[MetaRemote] no ${member}`);
  const noBullet = (name: unknown) => complain('Invalid bullet name', name);
  // Starts with usable values. Each part is replaced on its own, so one faulty part of the setting
  // doesn't cost the others.
  const room = {
    WeaponPanel: itemsOf(
      WeaponPanel,
      'gun',
      () => lacks('WeaponPanel'),
      (name) => complain('Invalid gun name', name),
    ),
    CartridgePanel: emptyLists(CARTRIDGES),
    DefaultCartridge: { balloons: 'bullet_balloon_001', bubbles: 'bullet_bubble_001', rockets: 'bullet_rocket_001' },
  };

  if (!isRecord(CartridgePanel)) lacks('CartridgePanel');
  else
    for (const kind of CARTRIDGES)
      room.CartridgePanel[kind] = itemsOf(CartridgePanel[kind], 'bullet', () => complain(`No ${kind} found in CartridgePanel`), noBullet);

  if (!isRecord(DefaultCartridge)) lacks('DefaultCartridge');
  else
    for (const kind of CARTRIDGES) {
      // There are three cases: a known bullet replaces the default, another non-empty value is
      // reported as invalid, and an empty or missing one as absent. In the last two, the built-in
      // bullet stays.
      const name = DefaultCartridge[kind];
      if (isOf('bullet', name)) room.DefaultCartridge[kind] = name;
      else if (name) noBullet(name);
      else complain(`No default ${kind === 'balloons' ? 'balloon' : kind} found in DefaultCartridge`);
    }
  return room;
};

const stickerBook: Reader<MetaRemoteConfig['stickerBook']> = ({ pages }, complain, key) => ({
  pages: copyOf(pages, () => complain(`No pages in ${key}`)),
});

const reward: Reader<Reward> = ({ Periodicity: given }, complain, key) => {
  const Periodicity = { FirstShow: 3, NextShow: 4, MaxCount: 10 };
  if (!isRecord(given)) complain(`No Periodicity in ${key}`);
  else
    for (const member of keysOf(Periodicity)) {
      const value = Number.parseFloat(String(given[member]));
      // Zero is accepted only for `MaxCount`. With FirstShow '0', NextShow '5' and MaxCount 0, the
      // result is 3, 5 and 0, and a complaint about FirstShow is logged.
      if (isNumeric(given[member]) && (value || member === 'MaxCount')) Periodicity[member] = value;
      else complain(`No ${member} in ${key}`);
    }
  return { Periodicity };
};

const mainCharacter: Reader<MetaRemoteConfig['mainCharacter']> = (raw, complain, key) => {
  const Sources = copyOf(raw.Sources, () => complain(`No Sources in ${key}`));
  const BaseItems = { hats: '', mustache: '', eyebrows: '', glasses: '', footwear: '', weapon: 'mascot_pistol_001' };
  if (!isRecord(raw.BaseItems)) complain(`No BaseItems in ${key}`);
  // Goes through the members that are given, not those that are expected, so a missing weapon
  // keeps the default silently, while an empty one is logged. Members that are neither the weapon
  // nor clothes are skipped.
  for (const [member, name] of Object.entries(isRecord(raw.BaseItems) ? raw.BaseItems : {})) {
    if (member === 'weapon') {
      if (isOf('gun', name)) BaseItems.weapon = name;
      else if (name) complain('Invalid default weapon type', name);
      else complain('Default weapon param MUNT NOT be empty');
    } else if (Object.hasOwn(CLOTHES, member)) {
      if (isOf('any', name)) BaseItems[member as Clothes] = name;
      else if (name) complain('Invalid default clothes type', name);
    }
  }
  const Type = typeof raw.Type === 'string' ? raw.Type : '';
  // Missing, non-numeric and zero values all become 12, without a message. The text '5' becomes 5.
  return { Sources, Type, BaseItems, MainMapPeriodicity: Number(raw.MainMapPeriodicity) || 12 };
};

/** Reads one remote setting. If it is not an object, this is logged once instead of once for each missing member. */
async function read<T>(key: string, reader: Reader<T>): Promise<T> {
  // Null or undefined becomes an empty record, so the reader runs and logs what is missing. An
  // array or a plain text goes on to the lines below, where the reader only supplies defaults and
  // stays silent.
  const raw: unknown = (await Game.remotes.getObject(key)) ?? {};
  if (isRecord(raw)) return reader(raw, (...line) => console.error(...line), key);
  console.error(`${key} is not an object:`, raw);
  return reader({}, () => {}, key);
}

/**
 * The settings are awaited one after the other in this order, so their messages don't mix. If one
 * request rejects, the whole promise rejects, because nothing here catches it.
 */
export const readMetaRemoteConfig = async (): Promise<MetaRemoteConfig> => ({
  startItems: await read('app_sc_StartItems', startItems),
  freeItems: await read('app_sc_FreeItems', freeItems),
  clothesOrder: await read('app_sc_ClothesOrder', clothesOrder),
  weaponRoom: await read('app_sc_WeaponRoom', weaponRoom),
  stickerBook: await read('app_sc_StickerBook', stickerBook),
  randomReward: await read('app_sc_RandomReward', reward),
  fanfaresReward: await read('app_sc_FanfaresReward', reward),
  mainCharacter: await read(MAIN_CHARACTER, mainCharacter),
});
