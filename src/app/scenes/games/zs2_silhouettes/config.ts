import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/silhouettes/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/silhouettes/');
const { sound: dance } = filesIn('static/audio/zs2/dances/');

export const resources: ResourceManifest = {
  sprites: [picture('floor_tile'), picture('table_tile')],
  atlases: [sheet('bg', 'bg_silhouettes'), friendSheet('animal_parts')],
  spine: [skeleton('silhouettes_scooter'), skeleton('cashbox'), skeleton('shop_dance')],
  music: [{ key: 'bg_music', path: 'static/audio/zs2/music/music_01.mp3' }],
  sound: [sound('cashbox'), sound('cart_loop'), sound('system_correct_short'), sound('system_single_click')],
};

/** The key of each names its tune and its animation. */
export const dances = [dance('dance_0'), dance('dance_1'), dance('dance_2'), dance('dance_3')];

/** Each shelf of the machine is for one of these; they are told apart by their outlines alone. */
export const kinds = [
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

/** Into what a small, a medium and a big character fit. */
export const sizes = [
  { w: 95, h: 115 },
  { w: 125, h: 150 },
  { w: 185, h: 180 },
];

/** Where the characters stand in the machine: a shelf for each kind, on it a place for each size. */
export const shelves = [-565, -310, -60].map((y) => [-230, -40, 170].map((x) => ({ x, y })));

/** From where they fall into the basket. */
export const drops = [-500, -400, -300].flatMap((y) => [-120, 50, 220].map((x) => ({ x, y })));

export const shopkeepers = [
  FriendTypes.Cat,
  FriendTypes.Lion,
  FriendTypes.Monkey,
  FriendTypes.Panda,
  FriendTypes.Raccoon,
  FriendTypes.Tiger,
];

/** What the shopkeeper does when nothing else happens. */
export const pastimes = [
  FriendAnimation.Hi,
  FriendAnimation.Surprised,
  FriendAnimation.Excited01,
  FriendAnimation.Excited02,
  FriendAnimation.Sniff,
  FriendAnimation.Laugh,
];

/** Where the screen goes in the end, to see the dance from near. */
export const closeUp = { x: -400, y: -100, scale: 1.2, ms: 2000 };
