import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import type { Room } from '#kit/cast/figures';
import { twoRows } from '#kit/counting/formation';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { CART_COLUMN, CART_ROW } from './measures.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/zs3_learnToCount/');
const { sound } = filesIn('static/audio/zs3/games/zs3_learnToCount/');

export const resources: ResourceManifest = {
  sprites: [picture('background', 'Back_Tile'), picture('Table_Tile')],
  atlases: [sheet('static', 'Learn_To_Count_Atlas')],
  spine: [
    skeleton('Aparat', 'APPARAT'),
    skeleton('Cart', 'TELEZHKA_ALL_CONTROL'),
    skeleton('Cloud', 'OBLAKO_CONTROL'),
    skeleton('Cashbox', 'KASSA_CONTROL'),
    skeleton('wallet', 'KOSHELEK'),
  ],
  music: [tune('zs3', 2)],
  sound: [
    ...['Apparat_1', 'Apparat_work', 'Apparat_door', 'Food_down', 'Kassa_1', 'Kassa_2'].map((key) => sound(key)),
    sound('System_correct_long2'),
    sound('System_correct_short'),
    sound('Wheels', 'food_cart_wheels_loop_2'),
    sound('Click', 'System_cling_single'),
    sound('Whoosh', 'System_whoosh'),
  ],
};

export const friendTypes = Object.values(FriendTypes).filter((type) => type !== FriendTypes.Dog);
export const friendIdleAnimations = [FriendAnimation.Excited01, FriendAnimation.Excited02, FriendAnimation.Sniff, FriendAnimation.Laugh];

/** Number of foods. The machine has a button for each. */
export const TYPES_COUNT = 6;

/** Largest size of a piece of food in the machine, on a button, on the list and in the cart. */
export const boxes = { piece: { w: 122, h: 128 }, button: { w: 96, h: 96 }, list: { w: 190, h: 190 } };

/** Places for this many pieces of food in the cart, and the largest size of a piece there. The fewer there are, the bigger they can be. */
export function cartLoad(count: number): { places: Point[]; box: Room } {
  const width = Math.min(225, (5 * CART_COLUMN) / Math.min(count, 5));
  return { places: twoRows(count, width, [0, -CART_ROW]), box: { w: width, h: count > 5 ? CART_ROW - 6 : 235 } };
}

/** How many more pieces of food fall into the compartment after the two from the lift, at which interval, and from which range of y. */
export const drops = { count: 8, apartMs: 200, y: [150, 200] } as const;
export const physicsData = { isStatic: false, friction: 1, frictionStatic: 0 };

/** A dragged coin or piece of food snaps into its place within this distance. */
export const REACH = 100;
/** How a coin or a piece of food falls out of view when it is dropped too far from its place: target `y`, and duration. */
export const falls = { piece: { y: 1280, ms: 500 }, coin: { y: 2080, ms: 700 } };
export const HINT_MS = 1500;

/** Colour and opacity of the empty places in the cart and in the till, and of the place that is filled next. */
export const looks = {
  emptyInCart: { tint: 0x2f3f66, alpha: 0.7 },
  emptyInTill: { tint: 0xffffff, alpha: 1 },
  next: { tint: 0x86d672, alpha: 0.9 },
};

/** The shopper's walks into view, to the till, and out of view. Each has a distance in pixels and a duration in milliseconds. */
export const ways = { arrival: [1400, 2000], till: [2400, 2000], leaving: [2000, 2100] } as const;
