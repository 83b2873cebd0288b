/*
 * Lists the resources of the game and bundles them with its rules into the `variant` that the
 * shared balance game works with. The choice of friends and the timings are separate, because only
 * this game's own classes need them.
 */
import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { HARD_TO_TELL } from '../comparingBase/config.ts';
import type { Variant } from '../comparingBase/variant.ts';

/**
 * The first argument of these functions is the key used in the code, the second the file name.
 * Without a second argument, both are the same.
 */
const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/comparing/');
const { sound } = filesIn('static/audio/zs2/games/comparing/');

/**
 * Keys for playing the sounds, not file names. `level` is a list, so `resources` has to spread it.
 */
const sounds = {
  wheels: 'wheelbarrow_loop',
  shelf: 'shelf_enter',
  weight: 'weight',
  upperWeight: 'weight_kick_1',
  level: ['weight_equals'],
  tooHeavy: 'weight_few',
  tooLight: 'weight_too_much',
};

/**
 * Some keys differ from their files: `wheelbarrow_loop` comes from `cart`, and
 * `zs2_comparing_wheelbarrow` from `zs2_comparing_cart`. The scene refers to the keys, so a file
 * can be renamed here without touching it.
 */
const resources: ResourceManifest = {
  sprites: [
    picture('zs2_comparing_shelf'),
    picture('zs2_comparing_rack'),
    picture('UP_Tile', 'up_tile'),
    picture('Floor_Tile', 'floor_tile'),
    picture('Wall_Tile', 'wall_tile'),
  ],
  atlases: [sheet('hall')],
  spine: [skeleton('zs2_comparing_libra'), skeleton('zs2_comparing_wheelbarrow', 'zs2_comparing_cart'), skeleton('zs2_comparing_weight')],
  music: [tune('zs2', 2, 'comparing_soundtrack')],
  sound: [
    sound(sounds.wheels, 'cart'),
    sound(sounds.shelf, 'shelf'),
    sound(sounds.weight),
    sound(sounds.upperWeight),
    ...sounds.level.map((key) => sound(key)),
    sound(sounds.tooHeavy),
    sound(sounds.tooLight),
  ],
};

/**
 * Two more foods are left out here in addition to the shared `HARD_TO_TELL`.
 */
export const variant: Variant = {
  foods: allBut(PersTypes, [...HARD_TO_TELL, 'EggplantWhite', 'Lollipop']),
  reactions: { level: PersAnimation.Excited, uneven: PersAnimation.Scared },
  resources,
  music: 'comparing_soundtrack',
  sounds,
  weight: 'zs2_comparing_weight',
  shelfHidden: 500,
};

/** Friends that can push the cart. */
export const friends = [FriendTypes.Cat, FriendTypes.Dog, FriendTypes.Monkey, FriendTypes.Panda, FriendTypes.Raccoon, FriendTypes.Tiger];
/** Animations with which a friend answers a tap. */
export const greetings = [FriendAnimation.LookAround, FriendAnimation.Laugh, FriendAnimation.Blink];

/** The cart drives off the screen in `ms` milliseconds. It stops `beyond` pixels to the right of the right edge. */
export const cartLeaves = { beyond: 1300, ms: 2000 };

/**
 * Sent along with the `helperHand.swipe` message when the game shows how to carry a group.
 */
export const HINT_MS = 2800;
