import type { ResourceManifest } from '#engine/network/manifest';
import { COUNT_FONT, filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { sheet, skeleton } = filesIn('static/img/zs2/games/hideAndSeek/');
const { sound } = filesIn('static/audio/zs2/games/hideAndSeek/');

/** Skeletons by the names of their nodes. Positions are relative to the centre of the screen. */
export const figures = {
  mouseCheeze: { key: 'sir_dira_control', pos: [-280, -490], scale: 0.7 },
  tomatosSpine: { key: 'banka1_control', pos: [250, -190], scale: 1 },
  bidonSpine: { key: 'bidon_control', pos: [-100, 0], scale: 0.8 },
  bochkaSpine: { key: 'bochka_big_control', pos: [660, 200], scale: 0.6 },
  catSpine: { key: 'koshka_pers_control', pos: [1750, -200], scale: 0.6 },
  sausageSpine: { key: 'sosiski', pos: [100, 50], scale: 0.6 },
  kranSpine: { key: 'kran_control', pos: [-374, 210], scale: 1 },
  bottleSpine: { key: 'butilka_control', pos: [-335, -60], scale: 0.8 },
  spiderSpine: { key: 'pauk_control', pos: [-450, -389], scale: 0.8 },
  trolleySpine: { key: 'telezhka_control', pos: [0, -100], scale: 0.8 },
} as const;
export type Figure = keyof typeof figures;

/** Things in the pantry that do not move, by the names of their frames. */
export const stores = {
  Jar_1: { pos: [-60, -120] },
  Jar_2: { pos: [270, -500] },
  Jar_3: { pos: [-900, -170] },
  Jar_4: { pos: [-400, -120] },
  Boxes_2: { pos: [650, -500] },
  Boxes_3: { pos: [600, -140], scale: 0.8 },
  Cheese: { pos: [-230, -510] },
  sausage_back: { pos: [440, -450], scale: 0.62 },
  Ladder: { pos: [-650, -150], scale: 0.8 },
  Barrel_Little: { pos: [-355, 210], scale: 0.9 },
  Basket_Back: { pos: [150, 180], scale: 0.6 },
  Basket_Front: { pos: [140, 230], scale: 0.6 },
} as const;

export const resources: ResourceManifest = {
  atlases: [sheet('hideAndSeek', 'hide_and_seek')],
  spine: Object.values(figures).map(({ key }) => skeleton(key)),
  music: [tune('zs2', 3, 'zs-mini-game-music')],
  sound: [
    sound('food-cart-moving', 'food_cart_wheels_loop_2'),
    sound('tomatos-tap', 'tomatos'),
    sound('bidon-tap', 'bidon'),
    sound('barrel-tap', 'barrel'),
    sound('bottle-tap', 'bottle'),
    sound('bochka-water-tap', 'bochka_small'),
    sound('spider-tap', 'spider'),
    sound('cat-tap', 'cat'),
    sound('mouse-tap', 'mouse'),
  ],
  fonts: [COUNT_FONT],
};

/** Things that react to a tap. Where the areas of two things overlap, the one further down in this list gets the tap. */
export const props = {
  Cat: { area: [250, -600, 500, 500], figure: 'catSpine', animation: 'Koshka', sound: 'cat-tap' },
  Pomidori: { area: [60, -345, 300, 330], figure: 'tomatosSpine', animation: 'Pomidori', sound: 'tomatos-tap' },
  Bidon: { area: [-920, 0, 300, 460], figure: 'bidonSpine', animation: 'Bidon', sound: 'bidon-tap' },
  Bochka: { area: [460, 50, 300, 300], figure: 'bochkaSpine', animation: 'Bochka_Big', sound: 'barrel-tap' },
  Kran: { area: [-250, 175, 120, 100], figure: 'kranSpine', animation: 'Bochka_Smol', sound: 'bochka-water-tap' },
  Bottle: { area: [-410, -240, 200, 350], figure: 'bottleSpine', animation: 'Butilka', sound: 'bottle-tap' },
  Spider: { area: [-612, -540, 200, 220], figure: 'spiderSpine', animation: 'Pauk_Ubegaet', sound: 'spider-tap' },
} as const;
export type PropName = keyof typeof props;

/** Distance by which the sausages and the cat are moved to the right on a very wide screen. */
export const WIDE_SHIFT = 300;
export const mouseTickerInterval = 30_000;
export const spiderTickerInterval = 10_000;

export interface Spot {
  pos: readonly [number, number];
  /** Position of the character's eyes when it peeks out, relative to `pos`. `angle` is its tilt at that time, in degrees. */
  out: { x: number; y: number };
  angle: number;
  /** Things that do not react to taps while a character peeks out here. */
  tapZones: readonly PropName[];
}

export const spawnPointParam: readonly Spot[] = [
  { pos: [-400, -170], out: { x: -20, y: -108 }, angle: 0, tapZones: ['Bottle', 'Spider'] },
  { pos: [520, 100], out: { x: -6, y: -107 }, angle: -8, tapZones: ['Bochka'] },
  { pos: [-30, -150], out: { x: 95, y: -100 }, angle: 15, tapZones: ['Pomidori'] },
  { pos: [480, -200], out: { x: -136, y: 6 }, angle: -50, tapZones: ['Pomidori', 'Cat'] },
  { pos: [-370, -30], out: { x: -92, y: -46 }, angle: -45, tapZones: ['Bottle'] },
  { pos: [100, 180], out: { x: 90, y: -156 }, angle: 10, tapZones: ['Cat'] },
  { pos: [-70, -440], out: { x: 84, y: -8 }, angle: 58, tapZones: [] },
  { pos: [-340, -30], out: { x: 162, y: -56 }, angle: 50, tapZones: ['Bottle'] },
  { pos: [50, 180], out: { x: -70, y: -151 }, angle: -10, tapZones: [] },
];

export const peek = {
  every: 2500,
  /** Number of characters of any kind that peek out before it is the turn of the kind that the trolley wants. */
  othersFirst: 3,
  persCanShowDelay: 6000,
  scale: 0.3,
  riseMs: [150, 300],
  stayMs: [1000, 1300],
  stayAfterReturnMs: 50,
  fallMs: [400, 700],
  sway: { degrees: 5, ms: 600 },
} as const;

/** Kinds that never hide in the pantry. */
// biome-ignore format: a list of names
export const persIgnored = [
  'AppleYellow', 'BlackberryBlack', 'CabbagePurple', 'Carrot', 'CornBlack', 'Daikon', 'GrapesPink', 'GrapesPurple', 'IcecreamBrown',
  'IcecreamPink', 'JellyBlue', 'JellyPink', 'Mafin', 'Melon', 'Mulberry', 'MushroomBrown', 'Onion', 'PlumBlue', 'Potato', 'RadishPink',
  'RadishBlack', 'Walnut', 'Peas', 'Cucumber',
] as const;

/** Numbers of characters that each of the three trolleys may ask for. */
export const persesCountInTrolley = [[1], [2, 3], [4, 5]] as const;
export const TARGET_NEAREST_DISTANCE = 100;
export const PERS_MOVE_TO_TARGET_DELAY = 300;
export const PERS_MIN_MOVE_DELAY = 500;
/** Time for which a full trolley waits before it leaves. */
export const FULL_MS = 2000;
export const HINT_MS = 500;

export const placeholder = { color: 0x003366, colorOnSelect: 0x00eecc, alpha: 0.65, lightMs: 1000 };
/**
 * Seats, in the units of the trolley. `feet` is the distance from a seat's centre down to the character's feet, and `scale` is the character's scale.
 * Characters that are too large for a seat are scaled down further.
 */
export const seat = { width: (count: number) => (count < 4 ? 260 : 930 / count), height: 182, feet: 100, scale: 0.36 };
