import type { GameMetadata } from '#engine/game/gameMetadata';
import type { GameUnit } from '#engine/game/gamesRegistry';

/** One entry of the remote game list as it comes. */
export interface MapUnit {
  Name: string;
  Type?: string;
  Version?: number;
  /** The games of a catalog. */
  children?: MapUnit[];
  icon?: GameMetadata['icon'];
}

export interface MapConfig {
  Units: MapUnit[];
}

/** What the pairs games' catalog holds, where a remote configuration names one. */
export interface CouplesConfig {
  spine: { imgPath: string; jsonPath: string; atlasPath: string };
  nameSound: string;
  animSound: string;
  Games: { Name: string; Version: number }[];
}

/** The list as the registry takes it, with the address from which each game can be downloaded. */
export function normaliseUnits(units: readonly MapUnit[], base: string): GameUnit[] {
  return units.map(({ Name: name, Type, Version, children, icon }) => {
    const version = typeof Version === 'number' ? Math.floor(Version) : 1;
    const hasHost = base || version > 1;
    const unit = { name, icon, available: true, version, baseUrl: hasHost ? `${base}${name}/${Version ?? version}/` : '' };
    return Type === 'catalog' ? { ...unit, type: 'catalog', children: normaliseUnits(children ?? [], base) } : { ...unit, type: 'game' };
  });
}

/** Puts the pairs games of that name into every catalog of the list. */
export function fillCatalogs(units: readonly MapUnit[], { spine, nameSound, animSound, Games }: CouplesConfig, game: string): void {
  for (const unit of units) {
    if (unit.Type !== 'catalog') continue;
    unit.icon = { spine: { ...spine, imgPath: [spine.imgPath] }, nameSound, animSound };
    unit.children = Games.filter(({ Name }) => Name === game).map(({ Name, Version }) => ({ Name, Type: 'game', Version }));
  }
}
