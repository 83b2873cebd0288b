import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/creation/');
const { sound } = filesIn('static/audio/zs2/games/creation/');

export const resources: ResourceManifest = {
  sprites: [picture('background', 'background.jpg'), picture('fader_tile'), picture('back_tile')],
  atlases: [sheet('creation_atlas', 'creation'), sheet('clothing')],
  spine: [
    skeleton('box1', 'box1_control'),
    skeleton('box2', 'box2_control'),
    skeleton('lamp', 'lampa_control'),
    skeleton('creation_dance'),
  ],
  music: [tune('zs2', 1, 'creation_soundtrack')],
  sound: [
    sound('System_correct_long', 'system_correct_long'),
    sound('System_slide', 'system_slide'),
    sound('System_slide2', 'system_slide2'),
    sound('System_whoosh', 'system_whoosh'),
    sound('star_sound'),
  ],
};

export const persIdleAnimInterval = 8000;
export const HINT_MS = 1500;
export const wearingTime = 300;
export const WEARING_DISTANCE = 200;
export const vanishBtnTime = 300;

export const shelves = {
  /** Time from the start of the game until the wardrobes appear. */
  enterMs: 1000,
  shelfUpTime: 500,
  posResetTime: 300,
  scale: 0.7,
  /** The y of the upper edge of the wardrobes' roof, in screen coordinates. It is below the buttons at the top of the screen. */
  roofY: 84,
  /**
   * When the child releases the ring of shelves, it rolls on and slows down. It rolls as far as the finger would have moved in `reachMs`, but at most by
   * `most` pixels.
   */
  inertia: { reachMs: 500, most: 210, ms: 1000 },
  nudge: { every: 8000, by: 30, ms: 500 },
  /** Numbers of the lowest and the highest shelf from which the helper hand takes items. The shelf at the bottom has the number 0. */
  hinted: [2, 7],
} as const;

/**
 * The large and the small wardrobe. `front` is the distance by which the box's front extends above the point where the shelves come out. `raised` is
 * the distance by which the shelves are scrolled up at first, so that neither the front nor the roof cuts an item off.
 */
export const wardrobes = {
  L: { box: 'wardrobe1', ring: 'bigShelfsContainer', frames: 'big', front: 37, raised: 54 },
  S: { box: 'wardrobe2', ring: 'smallShelfsContainer', frames: 'small', front: 55, raised: 80 },
} as const;
export type Size = keyof typeof wardrobes;

/**
 * All clothes. `slots` are the slots of the dance skeleton that show the item. The child has to bring it to the first of them. `covers` are the
 * character's own slots that the item replaces. `anchor` is the point of the picture that touches the body, as a fraction of its height. `lift` is
 * the height of this point above the shelf.
 */
export const clothing = {
  Eyebrows: { count: 4, size: 'S', scale: 0.55, grow: 1.2, anchor: 0.5, lift: 50, slots: ['EYEBROWS'], covers: ['ORBIT_L_Z', 'ORBIT_R_Z'] },
  Footwear: {
    count: 6,
    size: 'L',
    scale: 0.38,
    grow: 1.4,
    anchor: 0.7,
    lift: 28,
    slots: ['LEG_L', 'LEG_R'],
    covers: ['HAIR3_DOP', 'HAIR4_DOP'],
  },
  Glasses: { count: 5, size: 'S', scale: 0.5, grow: 1.2, anchor: 0.5, lift: 54, slots: ['GLASSES'], covers: [] },
  Hat: { count: 14, size: 'L', scale: 0.38, grow: 1.4, anchor: 0.8, lift: 13, slots: ['HAT'], covers: ['HAIR'] },
  Mustache: { count: 5, size: 'S', scale: 0.37, grow: 1.2, anchor: 0.5, lift: 52, slots: ['MUSTASHE'], covers: [] },
} as const;
export type Kind = keyof typeof clothing;

/** Bone of the dance skeleton that moves each slot. */
export const bones = { EYEBROWS: 'BROVI', GLASSES: 'OCHKI', HAT: 'SHLYAPI', MUSTASHE: 'USI', LEG_L: 'BOOT_L', LEG_R: 'BOOT_R' } as const;
export type SlotName = keyof typeof bones;

/** Position of an item on the character, in the character's own units. The origin is between the feet, and y points down. */
export interface Fit {
  x: number;
  y: number;
  scale: number;
  angle?: number;
}

/**
 * Returns the position of each item on a character. `x` and `y` are the point between the character's eyes, and `scale` is the scale of its face.
 * The positions of eyebrows, glasses and moustaches are computed from these numbers, because all clothes are drawn for the same head. `middle` is the
 * x halfway between the shoes.
 */
const fits = ([x, y, scale]: [x: number, y: number, size: number], HAT: Fit, foot: Omit<Fit, 'y'>, middle = 0): Record<SlotName, Fit> => ({
  HAT,
  EYEBROWS: { x, y: y - 112 * scale, scale },
  GLASSES: { x, y, scale },
  MUSTASHE: { x, y: y + 96 * scale, scale: scale * 0.65 },
  LEG_L: { x: middle - foot.x, y: -26, scale: foot.scale },
  LEG_R: { x: middle + foot.x, y: -26, scale: foot.scale },
});

/** Characters that the child can dress. Their faces must not have glasses. */
export const models = {
  Banana: fits([14, -352, 0.82], { x: -62, y: -566, scale: 0.82, angle: -33 }, { x: 76, scale: 0.6 }, -38),
  Carrot: fits([0, -400, 0.9], { x: 0, y: -556, scale: 1 }, { x: 88, scale: 0.7 }),
  Cucumber: fits([0, -420, 0.86], { x: 0, y: -596, scale: 0.95 }, { x: 100, scale: 0.75 }),
  CornYellow: fits([0, -440, 0.86], { x: 0, y: -614, scale: 0.9 }, { x: 100, scale: 0.75 }),
  Watermelon: fits([0, -256, 1.05], { x: 0, y: -436, scale: 1.25 }, { x: 142, scale: 0.8 }),
};
export type Model = keyof typeof models;

export const dance = {
  songs: 6,
  ms: 12_000,
  /** One of these sequences of dances is chosen at random. Each number belongs to the animation `TANEC_<number>` of the skeleton. */
  animations: [
    [6, 2, 6, 2, 6, 1, 6, 2, 6, 2, 6, 1],
    [5, 2, 5, 2, 8, 2, 5, 2, 5, 2, 8, 2],
    [3, 7, 3, 7, 2, 7, 3, 7],
    [5, 2, 4, 5, 2, 4, 5, 2, 4, 5, 2],
    [6, 9, 1, 9, 6, 9, 6, 9, 1, 2],
  ],
};

export const disco = {
  fadeMs: 300,
  colors: [0xff4fa3, 0x4fd8ff, 0xffe14f, 0x7dff6b, 0xb57bff],
  lights: { count: 40, size: [130, 170], turnPerMs: 0.001, alpha: 0.6 },
  stars: { count: 300, size: 6, fadeMs: 2000, longestPause: 3000 },
  /** Beams of light from the mirror ball. They swing by `swing` to both sides. Angles are in degrees. */
  beams: { angles: [-58, -34, -11, 13, 36, 60], swing: 9, swingMs: 5200, alpha: 0.55 },
  /** Time in which the lamps of one half of the tiles go on and off again. */
  lampsMs: 1800,
  /** Greatest distance of a loudspeaker from the middle, and its distance from the edge of a narrow screen. */
  loudspeakers: { x: 735, margin: 122, thumpMs: 540 },
} as const;
