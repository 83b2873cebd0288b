import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { dancesOf } from '../silhouettesBase/config.ts';
import type { Variant } from '../silhouettesBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/silhouettes/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/silhouettes/');

const resources: ResourceManifest = {
  sprites: [picture('floor_tile'), picture('table_tile')],
  atlases: [sheet('bg', 'bg_silhouettes'), friendSheet('animal_parts')],
  spine: [skeleton('silhouettes_scooter'), skeleton('cashbox'), skeleton('shop_dance')],
  music: [tune('zs2', 1)],
  sound: [sound('cashbox'), sound('cart_loop'), sound('system_correct_short'), sound('system_single_click')],
};

/** Kinds of characters for the vending machine. A child can tell them apart by their outlines alone. */
const kinds = [
  PersTypes.AppleGreen,
  PersTypes.Banana,
  PersTypes.Bellpepper,
  PersTypes.BlackberryPurple,
  PersTypes.CabbagePurple,
  PersTypes.Carrot,
  PersTypes.Chocolate,
  PersTypes.Cucumber,
  PersTypes.Egg,
  PersTypes.EggplantWhite,
  PersTypes.Fig,
  PersTypes.GrapesBlue,
  PersTypes.IcecreamPink,
  PersTypes.JellyBlue,
  PersTypes.Mafin,
  PersTypes.Zephyr,
  PersTypes.Melon,
  PersTypes.MushroomWhite,
  PersTypes.Pear,
  PersTypes.PlumBlue,
  PersTypes.RadishBlack,
  PersTypes.Strawberry,
  PersTypes.Watermelon,
  PersTypes.Yogurt,
];

/**
 * Points from which the characters fall into the basket, relative to the scooter: small, medium and big characters. The medium
 * ones stand on the big ones, and the small ones in front of the gaps between them. A character that was let go falls from the same point again.
 * Small ones fall from just above the floor, because they would get stuck between the medium ones.
 */
export const drops = [
  ...[-37, 157, 365].map((x) => ({ x, y: 30 })),
  ...[-150, 68, 275].map((x) => ({ x, y: -350 })),
  ...[-135, 60, 255].map((x) => ({ x, y: -180 })),
];

export const shopkeepers = [
  FriendTypes.Cat,
  FriendTypes.Lion,
  FriendTypes.Monkey,
  FriendTypes.Panda,
  FriendTypes.Raccoon,
  FriendTypes.Tiger,
];

/** Animations that the shopkeeper plays when nothing else happens. */
export const pastimes = [
  FriendAnimation.Hi,
  FriendAnimation.Surprised,
  FriendAnimation.Excited01,
  FriendAnimation.Excited02,
  FriendAnimation.Sniff,
  FriendAnimation.Laugh,
];

export const variant: Variant = {
  resources,
  kinds,
  sizes: [
    { w: 92, h: 102 },
    { w: 130, h: 142 },
    { w: 185, h: 182 },
  ],
  shelves: [-528, -294, -60].map((y) => [-230, -40, 170].map((x) => ({ x, y }))),
  scooterStop: -456,
  closeUp: { x: -400, y: -100, scale: 1.2, ms: 2000 },
  music: 'bg_music',
  correct: 'system_correct_short',
  empty: 0x1f5c60,
  dances: dancesOf('zs2'),
  hints: { enabledOnMouseHold: true },
};

/**
 * Timing and colour of the silhouettes. Each one appears after a random time between `popFromMs` and `popUntilMs`. As a hint, its colour changes to
 * `glow` and back.
 */
export const shadows = { popFromMs: 500, popUntilMs: 1500, popMs: 100, glow: 0x6fd35e, glowMs: 2000 };
