import { Game } from '#engine/game';
import { shuffled } from '#engine/utils/random';
import { allItems, type BulletType, type CatalogueItem, type CatalogueType, CLOTHES, ItemCatalogue, ItemState } from './catalogue.ts';
import { isRecord, type MetaRemoteConfig, readMetaRemoteConfig } from './metaRemoteConfig.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'meta.clothes.statechange': [name: string, state: ItemState];
    'meta.remotes.validated': [remotes: MetaRemoteConfig];
  }
}

const PREFERENCE = 'prefs_items_state';
/** Places outside games where the mascot can be shown. */
const PLACES = ['random_reward', 'metagame_invite', 'time_reward', 'fanfares', 'game_rec_map_left', 'game_rec_map_bottom'];
const { None, Invisible, Available, StickerAvailable, New, Picked } = ItemState;

const names = (items: readonly CatalogueItem[]) => items.map(({ name }) => name);
const isListed = (name: string, lists: Record<string, string | string[]>) => Object.values(lists).flat().includes(name);

/** Returns an item's initial state according to the settings. "owned" means that the child has it from the start. */
function initialState({ name, type, page }: CatalogueItem, remotes: MetaRemoteConfig): ItemState | 'owned' {
  const { startItems, freeItems, stickerBook, mainCharacter, weaponRoom } = remotes;
  if (type === 'sticker') {
    if (isListed(name, freeItems.stickers)) return StickerAvailable;
    return stickerBook.pages.includes(page!) ? 'owned' : None;
  }
  if (!startItems.Items.includes(name)) return Invisible;
  const isFree = type === 'gun' || isListed(name, freeItems.clothes) || isListed(name, freeItems.weapon);
  if (!isFree) return 'owned';
  return isListed(name, mainCharacter.BaseItems) || isListed(name, weaponRoom.DefaultCartridge) ? Picked : Available;
}

/** Returns the stored states by item name, even for items that are not in the catalogue. */
function readSaved(): Map<string, ItemState> {
  const stored: unknown = Game.prefs.getObject(PREFERENCE);
  if (!isRecord(stored)) console.error(`The preference "${PREFERENCE}" is not a valid wardrobe:`, stored);
  const entries = Object.entries(isRecord(stored) ? stored : {});
  const isState = (entry: [string, unknown]): entry is [string, ItemState] => typeof entry[1] === 'number' && entry[1] in ItemState;
  const unreadable = entries.filter((entry) => !isState(entry)).map(([name]) => name);
  if (unreadable.length) console.error(`The preference "${PREFERENCE}" has no valid state for:`, unreadable.join(', '));
  return new Map(entries.filter(isState));
}

/** Stores the state of each item in the catalogue: what the child owns, and what the mascot wears. */
class ItemInventory {
  /** Remote settings. Until they have been read, this class lists items in the order of the catalogue. */
  remotes?: MetaRemoteConfig;
  private reading?: Promise<MetaRemoteConfig>;
  private saved?: Map<string, ItemState>;

  readRemotes(): Promise<MetaRemoteConfig> {
    this.reading = readMetaRemoteConfig().then((remotes) => (this.remotes = remotes));
    return this.reading;
  }

  /**
   * Removes unknown names from the list of games and places where the mascot can be shown. Returns the list, or rejects if there were unknown names.
   */
  async readSources(): Promise<string[]> {
    const remotes = await (this.reading ?? this.readRemotes());
    const remaining = [...remotes.mainCharacter.Sources];
    const valid: string[] = [];
    const take = (name: string) => remaining.includes(name) && valid.push(...remaining.splice(remaining.indexOf(name), 1));
    for (const [name, entry] of Game.gamesRegistry.getList())
      if (!take(name) && 'children' in entry) for (const child of entry.children.keys()) take(child);
    for (const place of remaining.filter((name) => PLACES.includes(name))) take(place);

    if (remaining.length) console.error('Unexpected MainCharacter Source remote values', remaining);
    remotes.mainCharacter.Sources = valid;
    Game.broadcast.publish('meta.remotes.validated', remotes);
    if (remaining.length) throw new Error(`The mascot cannot be shown in: ${remaining.join(', ')}`);
    return valid;
  }

  /** Merges the stored states with the settings, and stores the result. */
  readItemsState(remotes?: MetaRemoteConfig): void {
    const saved = readSaved();
    this.saved = saved;
    for (const item of allItems()) this.changeItemState(item.name, this.merged(item, saved, remotes));
  }

  /** Whether the mascot will wear any clothes when it is created. */
  wearsClothes(): boolean {
    const saved = readSaved();
    const items = CLOTHES.flatMap((type) => [...ItemCatalogue[type].values()]);
    return items.some((item) => this.merged(item, saved, this.remotes) === Picked);
  }

  private merged(item: CatalogueItem, states: ReadonlyMap<string, ItemState>, remotes?: MetaRemoteConfig): ItemState {
    const saved = states.get(item.name);
    if (saved === undefined || !remotes) return saved ?? item.state;
    const remote = initialState(item, remotes);
    if (remote === 'owned') {
      if (saved > Invisible) return saved;
      return item.type === 'sticker' ? StickerAvailable : New;
    }
    const isRival = (other: CatalogueItem) =>
      other !== item && other.type === item.type && (item.type !== 'bullet' || other.bulletType === item.bulletType);
    // The child has already chosen another item of this kind, which the settings must not replace.
    if (remote === Picked && allItems().some((other) => isRival(other) && states.get(other.name) === Picked)) return saved || item.state;
    return Math.max(remote, saved);
  }

  changeItemState(name: string, state: ItemState): void {
    const item = this.getItemByKey(name);
    if (!item) throw new Error(`Invalid item: ${name}`);
    item.state = state;
    this.saved ??= readSaved();
    Game.prefs.setObject(PREFERENCE, Object.fromEntries(this.saved.set(name, state)));
    Game.broadcast.publish('meta.clothes.statechange', name, state);
  }

  unlock(item: CatalogueItem | string): void {
    this.changeItemState(typeof item === 'string' ? item : item.name, New);
    this.readItemsState(this.remotes);
  }

  getItemByKey(name: string): CatalogueItem | null {
    return (
      Object.values(ItemCatalogue)
        .find((table) => table.has(name))
        ?.get(name) ?? null
    );
  }

  getItem(type: CatalogueType, name: string): CatalogueItem | null {
    return ItemCatalogue[type].get(name) ?? null;
  }

  /** Returns all items of a type: first those listed in the settings, in their order, and then the others. */
  getItemsArray(type: CatalogueType, ordered = true): CatalogueItem[] {
    if (!Object.hasOwn(ItemCatalogue, type)) throw new Error(`Unsupported items type: ${type}`);
    const table = ItemCatalogue[type];
    return [...new Set([...(ordered ? this.orderOf(type) : []), ...table.keys()])].flatMap((name) => table.get(name) ?? []);
  }

  private orderOf(type: CatalogueType): readonly string[] {
    if (!this.remotes || type === 'stickers') return [];
    const { clothesOrder, weaponRoom } = this.remotes;
    const { balloons, bubbles, rockets } = weaponRoom.CartridgePanel;
    if (type === 'hat') return clothesOrder.hats_shelf;
    if (type === 'footwear') return clothesOrder.footwear_shelf;
    if (type === 'gun') return weaponRoom.WeaponPanel;
    return type === 'bullet' ? [...balloons, ...bubbles, ...rockets] : clothesOrder.accessories_shelf;
  }

  getPickedItems(type: CatalogueType): CatalogueItem[] {
    return this.getItemsArray(type).filter(({ state }) => state === Picked);
  }

  /** Returns the item of this type that is in use. If there are several, only the first one stays in use. */
  getPickedItem(type: CatalogueType): CatalogueItem | undefined {
    const [first, ...others] = this.getPickedItems(type);
    if (others.length)
      console.warn(
        `More than on item of type "${type}" has state Picked. Only the first item will be Picked, the rest will become Available`,
      );
    for (const { name } of others) this.changeItemState(name, Available);
    return first;
  }

  /** Returns `count` random items that the child can still get as rewards, or none if there are not enough. */
  getNextItems(count = 1): CatalogueItem[] {
    const locked = allItems().filter(({ type, state }) => state === (type === 'sticker' ? StickerAvailable : Invisible));
    if (locked.length >= count) return shuffled(locked).slice(0, count);
    console.log(`Not enough locked items (${locked.length}/${count})`);
    return [];
  }

  /** Returns the state to which the caller must set an item that the child gets as a reward. */
  getNextState(item: CatalogueItem | string): ItemState {
    if (typeof item === 'string' && !this.getItemByKey(item)) throw new Error(`Invalid item${item}`);
    return New;
  }

  getBulletsByType(bulletType: BulletType): CatalogueItem[] {
    return this.getItemsArray('bullet').filter((bullet) => bullet.bulletType === bulletType);
  }
  getBulletKeysByType(bulletType: BulletType): string[] {
    return names(this.getBulletsByType(bulletType));
  }

  /** Returns the bullets of this kind that the child owns, followed by those that can still be given as rewards. */
  getBulletsByTypeSorted(bulletType: BulletType): CatalogueItem[] {
    const inState = (...states: ItemState[]) => this.getBulletsByType(bulletType).filter(({ state }) => states.includes(state));
    return [...inState(Available, Picked, New), ...inState(Invisible)];
  }
  getBulletsKeysTypeSorted(bulletType: BulletType): string[] {
    return names(this.getBulletsByTypeSorted(bulletType));
  }
}

export const Inventory = new ItemInventory();
