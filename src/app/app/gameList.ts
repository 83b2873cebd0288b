import type { GameMetadata } from '#engine/game/gameMetadata';
import type { GameUnit } from '#engine/game/gamesRegistry';
import { defaultSettings } from '../services/defaultSettings.ts';

/** An entry of the remote list of games. */
export interface MapUnit {
  Name: string;
  Type?: string;
  Version?: number;
  /** Games in this entry, if it is a catalog. */
  children?: MapUnit[];
  icon?: GameMetadata['icon'];
}

export interface MapConfig {
  Units: MapUnit[];
}

/** Remote settings of the catalog that contains the pairs games. */
export interface CouplesConfig {
  spine: { imgPath: string; jsonPath: string; atlasPath: string };
  nameSound: string;
  animSound: string;
  Games: { Name: string; Version: number }[];
}

/**
 * Returns settings in which all games with a version above 1 have this one. Publishers can replace these games one by one, and so have only a single
 * number to raise.
 */
export const withVersion = <Settings>(settings: Settings, version: number): Settings =>
  JSON.parse(JSON.stringify(settings), (key, value) => (key === 'Version' && typeof value === 'number' && value >= 2 ? version : value));

/**
 * Returns the games of the map, which are the entries with a name in the list from the settings. If there is no list, or if none of its entries has a
 * name, returns the built-in games. If the list is empty, there are no games on the map.
 */
export function unitsOfMap(list: unknown): MapUnit[] {
  const units = named(list);
  const isMeantEmpty = Array.isArray(list) && !list.length;
  return units.length || isMeantEmpty ? units : defaultSettings.app_gp_MapConfig.Units;
}

/** Returns the entries that have a name, and logs an error if there are others. */
function named(list: unknown): MapUnit[] {
  const all: Partial<MapUnit | null>[] = Array.isArray(list) ? list : [null];
  const units = all.filter((unit): unit is MapUnit => typeof unit?.Name === 'string' && !!unit.Name);
  const fault = units.length ? 'Entries without a name are left out of this list of games:' : 'This is not a list of games:';
  if (units.length < all.length) console.error(fault, list);
  return units;
}

/**
 * Converts entries of the list to the format of `GamesRegistry`, and adds the address from which each game can be downloaded. Without a server
 * (`base`), there is no address, and the copies in the app are used.
 */
export function normaliseUnits(units: readonly MapUnit[], base: string): GameUnit[] {
  return units.map(({ Name: name, Type, Version, children, icon }) => {
    const version = typeof Version === 'number' ? Math.floor(Version) : 1;
    const unit = { name, icon, available: true, version, baseUrl: base && `${base}${name}/${Version ?? version}/` };
    return Type === 'catalog'
      ? { ...unit, type: 'catalog', children: normaliseUnits(named(children ?? []), base) }
      : { ...unit, type: 'game' };
  });
}

/** Adds the pairs game with this name to every catalog in the list, and sets the catalog's icon. */
export function fillCatalogs(units: readonly MapUnit[], { spine, nameSound, animSound, Games }: CouplesConfig, game: string): void {
  for (const unit of units) {
    if (unit.Type !== 'catalog') continue;
    unit.icon = { spine: { ...spine, imgPath: [spine.imgPath] }, nameSound, animSound };
    unit.children = named(Games)
      .filter(({ Name }) => Name === game)
      .map(({ Name, Version }) => ({ Name, Type: 'game', Version }));
  }
}
