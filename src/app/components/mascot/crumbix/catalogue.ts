/** All 142 items that the mascot can wear, hold, shoot and collect. */

/**
 * State of an item. The numbers are stored, so they must not change. If the stored state differs from the settings, the higher one is usually used.
 */
export enum ItemState {
  /** Not available in the game. */
  None = 0,
  /** Not revealed yet. Can be given as a reward, unless it is a sticker. */
  Invisible = 1,
  /** Owned, but not in use. */
  Available = 4,
  /** A sticker that can be given as a reward. The child does not own it yet. */
  StickerAvailable = 5,
  New = 6,
  /** Worn by the mascot, held in its hand, or loaded into its gun. */
  Picked = 7,
  StickerPasted = 8,
}

export const CLOTHES = ['hat', 'eyebrows', 'glasses', 'mustache', 'footwear'] as const;
export type ClothesType = (typeof CLOTHES)[number];
export type BulletType = 'balloon' | 'bubble' | 'rocket';
export type CatalogueType = ClothesType | 'gun' | 'bullet' | 'stickers';

export interface CatalogueItem {
  readonly name: string;
  readonly type: ClothesType | 'gun' | 'bullet' | 'sticker';
  /** Changed only by the inventory. */
  state: ItemState;
  /** `anchor`, `scale`, `rotation` and `offset` place the item in its slot. */
  readonly anchor?: { x: number; y: number };
  readonly scale?: number | readonly [x: number, y?: number];
  readonly rotation?: number;
  readonly offset?: { x: number; y: number };
  /** Names of the item's animations. An item without animations is a picture and not a skeleton. */
  readonly tracks?: readonly string[];
  readonly bulletType?: BulletType;
  /** Rotation of a bullet relative to its direction of flight, in degrees. */
  readonly angle?: number;
  readonly page?: string;
  /** Name of the gun's slot at which its bullets appear. */
  readonly extraData?: { bulletBone: string };
}

type Details = Omit<CatalogueItem, 'name' | 'type' | 'state'> & { state?: ItemState };

const threeDigits = (n: number) => String(n).padStart(3, '0');

function numbered(prefix: string, type: CatalogueItem['type'], all: readonly Details[], first = 1): [string, CatalogueItem][] {
  return all.map((details, i) => {
    const name = `${prefix}_${threeDigits(first + i)}`;
    return [name, { name, type, state: ItemState.Invisible, ...details }];
  });
}

type Fit = [scale: number | undefined, anchorX: number, anchorY: number];

function clothes(type: ClothesType, fits: readonly Fit[]) {
  const isFootwear = type === 'footwear';
  const details = fits.map(([scale, x, y]) => ({ scale, anchor: { x, y }, rotation: isFootwear ? 0 : Math.PI / 2 }));
  return new Map(numbered(`mascot_${type}`, type, details, isFootwear ? 0 : 1));
}

const gun = (n: number, bulletType: BulletType, x: number, state = ItemState.Available): Details => ({
  state,
  bulletType,
  tracks: ['idle'],
  scale: [-0.8, 0.8],
  offset: { x, y: -60 },
  extraData: { bulletBone: `back_pistol_${threeDigits(n)}` },
});

const bullets = (bulletType: BulletType, angle: number) =>
  numbered(`bullet_${bulletType}`, 'bullet', Array(10).fill({ bulletType, angle }));

export const STICKER_PAGES = { beach: 7, yard: 11, christmas: 13, bedroom: 15, kitchen_space: 13, kitchen_room: 11 } as const;

/** All items by type and name. The inventory lists them in this order, unless the settings define another one. */
export const ItemCatalogue: Readonly<Record<CatalogueType, ReadonlyMap<string, CatalogueItem>>> = {
  eyebrows: clothes(
    'eyebrows',
    [1, 1, 1.5, 1, 1.5].map((y) => [undefined, 0.5, y]),
  ),
  footwear: clothes('footwear', [
    [1.9, 0.6, 0],
    [1.1, 0.6, -0.1],
    [1.3, 0.6, 0],
    [1.25, 0.6, 0.25],
    [1.4, 0.6, 0.1],
    [1.3, 0.6, 0],
    [1.4, 0.6, 0.2],
  ]),
  glasses: clothes(
    'glasses',
    [1.5, 1.3, 1.3, 1.5, 1.35].map((scale) => [scale, 0.5, 0.3]),
  ),
  hat: clothes('hat', [
    [1.8, 0.55, 1],
    [1.3, 0.57, 1.1],
    [1.45, 0.56, 0.84],
    [1.3, 0.55, 1.1],
    [1.3, 0.52, 0.95],
    [1.3, 0.4, 0.95],
    [1.4, 0.55, 1],
    [1.4, 0.46, 0.75],
    [1.4, 0.45, 1],
    [1.2, 0.5, 0.9],
    [1.6, 0.55, 0.9],
    [1.4, 0.55, 0.9],
    [1.4, 0.55, 0.9],
    [1.4, 0.55, 0.8],
    [1.4, 0.55, 0.8],
  ]),
  mustache: clothes(
    'mustache',
    [0.15, 0.1, 0.1, 0.15, 0.1, 0.15, 0.15].map((y) => [1.5, 0.5, y]),
  ),
  gun: new Map(numbered('mascot_pistol', 'gun', [gun(1, 'bubble', -35, ItemState.Picked), gun(2, 'rocket', -15), gun(3, 'balloon', 5)])),
  bullet: new Map([...bullets('balloon', 0), ...bullets('rocket', 0), ...bullets('bubble', -90)]),
  stickers: new Map(Object.entries(STICKER_PAGES).flatMap(([page, count]) => numbered(page, 'sticker', Array(count).fill({ page }), 0))),
};

export const allItems = (): CatalogueItem[] => Object.values(ItemCatalogue).flatMap((table) => [...table.values()]);
