import { PersAnimation, PersTypes } from '#components/pers/crumbixPersConfig';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import type { Area } from '#kit/touch/tapZone';
import { dancesOf } from '../silhouettesBase/config.ts';
import type { Variant } from '../silhouettesBase/variant.ts';
import { COLUMNS, SHELVES } from './machineSize.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/shop/');
const { sound } = filesIn('static/audio/crumbix/games/shop/');

// biome-ignore format: a list of names
const kinds = allBut(PersTypes, [
  'AppleYellow', 'BlackberryBlack', 'Blueberry', 'Broccoli', 'CabbageGreen', 'Cauliflower', 'Chilipepper', 'Coconut', 'CornBlack',
  'CornYellow', 'EggplantPurple', 'GrapesPink', 'GrapesPurple', 'IcecreamPink', 'JellyPink', 'LollipopPink', 'Mulberry', 'Onion',
  'Orange', 'Pomegranate', 'Potato', 'Pumpkin', 'RadishPink', 'Tomato', 'Watermelon',
]);

export const variant: Variant = {
  resources: {
    sprites: [picture('shop_machine')],
    spine: [
      skeleton('shop_bg_anim', 'shop_bg_anims'),
      skeleton('cat_anim', 'cat_control'),
      skeleton('shop_scooter_anim'),
      skeleton('shop_dance'),
    ],
    music: [sound('shop_soundtrack', 'shop_mini_game_music')],
    sound: [sound('sound_correct', 'system_correct_short'), sound('cart_loop'), sound('unicorn')],
  },
  kinds,
  sizes: [
    { w: 102, h: 110 },
    { w: 138, h: 152 },
    { w: 190, h: 208 },
  ],
  shelves: SHELVES.map((y) => COLUMNS.map((x) => ({ x, y }))),
  scooterStop: -396,
  closeUp: { x: -400, y: -100, scale: 1.1, ms: 2000 },
  music: 'shop_soundtrack',
  correct: 'sound_correct',
  empty: 0x4b3585,
  dances: dancesOf('crumbix'),
};

/**
 * Points from which the characters fall into the basket, relative to the scooter: small, medium and big characters. The medium
 * ones stand on the big ones, and the small ones in front of the gaps between them. A character that was let go falls from the same point again.
 * Small ones fall from just above the floor, because they would get stuck between the medium ones.
 */
export const drops = [
  ...[-95, 115, 290].map((x) => ({ x, y: -170 })),
  ...[-215, 0, 210].map((x) => ({ x, y: -640 })),
  ...[-200, 10, 220].map((x) => ({ x, y: -450 })),
];

/**
 * Hint that shows where the carried character belongs. Every `pauseMs`, the character's silhouette fades to `color` and back. `times` says how often
 * in a row.
 */
export const blink = { pauseMs: 3000, color: 0x6c9bff, fadeMs: 600, times: 2 };

/** Each dancer plays one of these animations, chosen at random, at every event "jump" of the dance. */
export const emotions = [PersAnimation.Backflip, PersAnimation.Goofy, PersAnimation.Hooray, PersAnimation.Laugh, PersAnimation.LookAround];

/** An animal in the park that reacts to a tap: its area relative to the centre of the screen, and its animations. */
interface Resident {
  area: Area;
  animations: readonly string[];
}

export const cat: Resident = { area: [-740, -233, 730, 730], animations: ['CAT_EYE', 'CAT_MORGANIE', 'CAT_SMOTRIT', 'CAT_ZEVAET'] };

export const horses: readonly Resident[] = [
  { area: [-1260, 53, 280, 400], animations: ['Horse1_Jump_big', 'Horse1_Jump_simple', 'Horse1_swing', 'Horse1_swing_soft'] },
  { area: [-890, -248, 150, 200], animations: ['Horse2_jump_big', 'Horse2_jump_simple', 'Horse2_swing', 'Horse2_swing_soft'] },
  { area: [1060, 103, 130, 200], animations: ['Horse3_Jump_big', 'Horse3_Jump_simple', 'Horse3_swing', 'Horse3_swing_soft'] },
];
