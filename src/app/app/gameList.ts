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

/** The games inside the app, with the highest version of each that it carries. */
export const BuiltInGameVersions: ReadonlyMap<string, number> = new Map(
  [
    'zs2_shapesAndColors',
    'zs2_pizza',
    'zs2_comparing',
    'zs2_creation',
    'zs2_aquarium',
    'zs2_patterns',
    'zs2_sizes',
    'zs2_silhouettes',
    'zs2_puzzles',
    'zs2_counting',
    'zs2_colors',
    'zs2_shapes',
    'zs2_hideAndSeek',
    'zs2_sorting',
    'zs2_couplesBoxes',
  ].map((id) => [id, 1]),
);

/** The list as the registry takes it: what the app does not carry gets the address from which it is downloaded. */
export function normaliseUnits(units: readonly MapUnit[], base: string): GameUnit[] {
  return units.map(({ Name: name, Type, Version, children, icon }) => {
    const version = typeof Version === 'number' ? Math.floor(Version) : 1;
    // Where there is no host to download from, the app's own first version of any game serves.
    const isBuiltIn = version <= (BuiltInGameVersions.get(name) ?? (base || Type === 'catalog' ? 0 : 1));
    const unit = { name, icon, available: true, baseUrl: isBuiltIn ? '' : `${base}${name}/${Version ?? version}/` };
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
