import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import { PersColor } from '#components/pers/baseConfig';
import type { PersTypes } from '#components/pers/zs3PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { trayPlaces } from './measures.ts';

const IMAGES = 'static/img/zs3/games/funKitchen/';
/** Folder of the pictures that show the foods after the first cut. */
export const INSIDES = `${IMAGES}insides/`;
const { sheet, skeleton } = filesIn(IMAGES);
const { sound } = filesIn('static/audio/zs3/games/funKitchen/');

export const resources: ResourceManifest = {
  atlases: [sheet('fun_kitchen_atlas'), sheet('fun_kitchen_tiles_atlas')],
  spine: ['blender', 'bowl', 'glass', 'pot', 'plate', 'steam'].map((key) => skeleton(key)),
  particleCfg: { key: 'particleSystem', path: `${IMAGES}fun_kitchen_particles.json` },
  music: [tune('zs3', 3)],
  sound: [
    sound('blender'),
    sound('bowl'),
    sound('drink', 'head_drink'),
    sound('pans_coocking'),
    sound('tap_on_dishes', 'system_cling_single'),
    sound('cut_correct', 'system_correct_long'),
    sound('show_star', 'system_correct_long2'),
    sound('tap_on_peace', 'system_single_click2'),
    sound('put_or_cut', 'system_slide'),
    sound('show_board', 'system_whoosh'),
  ],
};
export const particles = { file: 'particleSystem', picture: 'trail_particle', name: 'trail' };

/** The y of the worktop's far edge on the screen. In the kitchen, y is relative to this edge, and x is relative to the centre of the screen. */
export const KITCHEN_Y = 600;
/** Distance from the worktop's far edge down to the dining room, in pixels. */
export const DINING_Y = 480;
export const HINT_MS = 1500;

const { Cat, Lion, Monkey, Panda, Raccoon, Tiger } = FriendTypes;
const { Surprised, Excited01, Sniff, Laugh } = FriendAnimation;

export const friends = {
  types: [Cat, Lion, Monkey, Panda, Raccoon, Tiger],
  idle: { animations: [Surprised, Excited01, Sniff, Laugh], minMs: 6000, maxMs: 10_000 },
  cook: { x: 0, y: -160, scale: 0.52 },
  /** The cook's clothes, and the slots of the cook that show them. In a slot, y points up. */
  clothes: [
    { slot: 'BIB', picture: 'FARTUK', scale: 1.1, x: -5, y: -60 },
    { slot: 'HAT_SLOT', picture: 'SHAPKA', scale: 1, x: 0, y: 130 },
  ],
  /** The fork in the slot of a paw, where y points up. */
  fork: { x: -34, y: -34, angle: 12, scale: { x: 1, y: -1 } },
  guest: { x: -100, y: 536, scale: 0.6, beyond: 200, comeMs: 500 },
};

export interface FoodKind {
  /** Round food is cut through its centre. Tall food lies on its side, and is cut into slices. */
  shape: 'round' | 'tall';
  /** The food is cut when the child's stroke covers more than this fraction of the dashed line. */
  accuracy: number;
}
const round = (accuracy = 0.9): FoodKind => ({ shape: 'round', accuracy });
const tall = (accuracy = 0.9): FoodKind => ({ shape: 'tall', accuracy });

export const foodKinds = {
  Strawberry: round(),
  AppleGreen: round(),
  AppleYellow: round(),
  Melon: round(),
  Watermelon: round(),
  Blueberry: round(),
  Egg: round(),
  Garlic: round(0.8),
  Onion: round(0.65),
  Tomato: round(),
  MushroomWhite: round(0.7),
  Fig: round(0.7),
  Banana: tall(0.7),
  Pear: tall(0.8),
  PlumBlue: tall(0.8),
  PlumPink: tall(),
  RadishPink: tall(0.6),
  RadishRed: tall(0.6),
  EggplantWhite: tall(0.7),
  Carrot: tall(0.8),
  Peas: tall(0.8),
  CornYellow: tall(),
  Bellpepper: tall(),
  Daikon: tall(),
  Cucumber: tall(),
  Potato: tall(),
} satisfies Partial<Record<keyof typeof PersTypes, FoodKind>>;

export type FoodName = keyof typeof foodKinds;

export const FOOD_COUNT = 3;

/**
 * `food` is the scale of a whole food. Food that would not fit into `room` on the cutting board is scaled down further. `piece` is the scale of a
 * piece in a dish, relative to its size on the cutting board.
 */
export const scales = { food: 0.75, room: { width: 480, height: 310 }, piece: 0.47 };

export const cutting = {
  food: { fromY: -1000, y: 194, ms: 500 },
  /** A stroke may begin in this area, or within `margin` of the food. */
  area: { x: -300, y: 0, width: 600, height: 440, margin: 40 },
  line: { width: 7, color: 0x2b1a2e, blinkColor: 0xe6ff57, blinkMs: 1000, delayMs: 500, fadeMs: 300 },
  /** Distance by which a cut pushes the food on each side of it away, in pixels. */
  gap: 6,
  /** After the last cut, the pieces move apart by this fraction of their distance from the centre. */
  spread: { share: 0.17, ms: 250 },
};

export const peace = { distanceToDishes: 200, jump: { height: 500, ms: 500 }, backMs: 500, settleMs: 1500 };
export const gravity = { x: 0, y: 1.3, scale: 0.003 };

type Two = readonly [x: number, y: number];

export interface BoardLayout {
  x: number;
  y: number;
  picture: string;
}

export const boards = {
  left: { x: -468, y: -250, picture: 'Board_1' },
  right: { x: 468, y: -250, picture: 'Board_3' },
  rowStep: 106,
  /** Picture of the food at the beginning of its row. */
  picture: { x: -170, size: 98 },
  /** The wedges after it. A full one shows the middle of the food at the scale `foodScale`, at which every food is larger than a wedge. */
  mark: { x: -78, step: 86, foodScale: 0.7 },
  away: 1000,
  moveMs: 1000,
  pauseMs: 200,
  fadeMs: 200,
  swing: { dy: 40, ms: 500 },
  star: { scale: 0.3, offset: 200, ms: 600, flashMs: 300 },
};

export interface DishLayout {
  x: number;
  y: number;
  scale: number;
  /**
   * `hollow` is the outline of the inside of the dish, from its left rim to its right one. `body` is the area that can be tapped. Both are in units
   * of the skeleton.
   */
  hollow: readonly Two[];
  body: readonly [x: number, y: number, w: number, h: number];
  /** Position of the dish in the kitchen when it stands on the tray. */
  onTray: { x: number; y: number };
}

export const dishes = {
  slot: 'Physics_body',
  jump: { height: 500, ms: 500 },
  riseMs: 300,
  /** Pause after cooking, in milliseconds, in which the pieces fall back and come to rest. */
  restMs: 600,
  blender: {
    x: -530,
    y: 404,
    scale: 0.72,
    hollow: [
      [-195, -520],
      [-142, -72],
      [142, -72],
      [195, -520],
    ],
    body: [-240, -580, 540, 1020],
    onTray: trayPlaces.cooker,
    cupBone: 'Blender_cup',
    rise: 315,
    whirl: { rx: 56, ry: 50, ms: 1000 },
    coloredSlots: ['MIXTURE_CTRL_colored', 'BUBBELS_CTRL_colored'],
  },
  pot: {
    x: -518,
    y: 350,
    scale: 0.76,
    hollow: [
      [-186, -350],
      [-186, -60],
      [-152, -26],
      [152, -26],
      [186, -60],
      [186, -350],
    ],
    body: [-250, -400, 500, 490],
    onTray: trayPlaces.cooker,
    cupBone: 'Kastryulya_cup',
    rise: 50,
    whirl: { rx: 80, ry: 50, ms: 2000 },
  },
  bowl: {
    x: 512,
    y: 340,
    scale: 0.64,
    hollow: [
      [-270, -300],
      [-226, -156],
      [-116, -48],
      [116, -48],
      [226, -156],
      [270, -300],
    ],
    body: [-310, -370, 620, 410],
    onTray: trayPlaces.bowl,
    toss: { force: -0.3, spin: -0.2, everyMs: 200 },
  },
} as const;

export const tray = { y: trayPlaces.y, from: 1000, beyond: 400, ms: 600, leaveMs: 1000 };

const { BLUE, BROWN, GREEN, ORANGE, PINK, PURPLE, RED, YELLOW } = PersColor;
/** Colour of the juice for each colour of food. White and black food does not colour the juice. */
export const juiceColors: Readonly<Partial<Record<PersColor, string>>> = {
  [BLUE]: '#6d8df2',
  [BROWN]: '#b98258',
  [GREEN]: '#a5d65c',
  [ORANGE]: '#ffa53d',
  [PINK]: '#ff9fc4',
  [PURPLE]: '#a767c9',
  [RED]: '#f2574d',
  [YELLOW]: '#ffd957',
};
export const defaultJuiceColor = juiceColors[RED]!;

export const meal = {
  viewMs: 1000,
  bites: 3,
  slideMs: 700,
  drinkDelayMs: 300,
  /** Distance of the plates beyond the edge of the screen, before and after the meal. */
  beyond: 500,
  /**
   * The pieces are lower than on the cutting board, because the plate is seen from the side. They lie up to `spread` from its middle, and are turned
   * by up to `lean` degrees. On its way to the mouth, a piece shrinks to the width `mouthful`, so that it does not cover the guest's face.
   */
  salad: {
    x: -200,
    y: 850,
    scale: 1.5,
    pieceScale: { x: 0.7, y: 0.45 },
    lean: 30,
    spread: { x: 100, y: 22 },
    mouthful: 40,
    flyMs: 200,
    gapMs: 100,
  },
  juice: {
    x: 320,
    y: 836,
    scale: 0.6,
    coloredSlots: ['glass_full_back', 'glass_full_colored', 'lemonade_overlaps_colored'],
    lean: { dx: 310, ms: 200 },
  },
  soup: {
    x: 400,
    y: 870,
    scale: 0.7,
    /** Places for the pieces of food in the soup, relative to its middle. y points up. */
    floating: [
      [-120, 36],
      [-30, 10],
      [-160, 70],
      [110, 12],
      [-70, 74],
      [20, 78],
      [150, 50],
    ],
    pieceScale: 0.95,
    steam: { y: -190, scale: 2 },
  },
};
