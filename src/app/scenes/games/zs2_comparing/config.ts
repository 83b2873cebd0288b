import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, skeleton } = filesIn('static/img/zs2/games/comparing/');
const { sound } = filesIn('static/audio/zs2/games/comparing/');

/** Sounds by what makes them. */
export const sounds = {
  wheels: 'wheelbarrow_loop',
  shelf: 'shelf_enter',
  weight: 'weight',
  /** It lands on others. */
  upperWeight: 'weight_kick_1',
  level: 'weight_equals',
  tooHeavy: 'weight_few',
  tooLight: 'weight_too_much',
};

export const resources: ResourceManifest = {
  sprites: [
    picture('zs2_comparing_shelf'),
    picture('UP_Tile', 'up_tile'),
    picture('Floor_Tile', 'floor_tile'),
    picture('Background', 'background'),
  ],
  spine: [skeleton('zs2_comparing_libra'), skeleton('zs2_comparing_wheelbarrow', 'zs2_comparing_cart'), skeleton('zs2_comparing_weight')],
  music: [{ key: 'comparing_soundtrack', path: 'static/audio/zs2/music/music_02.mp3' }],
  sound: [
    sound(sounds.wheels, 'cart'),
    sound(sounds.shelf, 'shelf'),
    sound(sounds.weight),
    sound(sounds.upperWeight),
    sound(sounds.level),
    sound(sounds.tooHeavy),
    sound(sounds.tooLight),
  ],
};

export const STAGES = 3;
export const SHELVES = 3;
/** How many characters can be on a shelf, and weights on the balance. */
export const COUNTS = [1, 2, 3, 4, 5];

/** Too much like others to be told apart from afar. */
export const unfit = [
  PersTypes.BlackberryPurple,
  PersTypes.CabbageGreen,
  PersTypes.CornBlack,
  PersTypes.EggplantWhite,
  PersTypes.GrapesPink,
  PersTypes.GrapesPurple,
  PersTypes.JellyBlue,
  PersTypes.Lollipop,
  PersTypes.MushroomBrown,
  PersTypes.PlumBlue,
  PersTypes.RadishPink,
  PersTypes.Melon,
];

/** Who may push the cart, and what they do when a finger greets them. */
export const friends = [FriendTypes.Cat, FriendTypes.Dog, FriendTypes.Monkey, FriendTypes.Panda, FriendTypes.Raccoon, FriendTypes.Tiger];
export const greetings = [FriendAnimation.LookAround, FriendAnimation.Laugh, FriendAnimation.Blink];

/** How near to the pan a group has to be let go, and how far from its shelf that one leaves. */
export const REACH = 200;
export const SHELF_STAYS = 150;

/** Where a shelf is when it is seen and when it is not, counted from the screen's right edge. */
export const shelfAt = { shown: -160, hidden: 500 };

/** The cart waits left of the screen, stops in its middle, and leaves until it is so far beyond the right edge. */
export const cartWay = { start: -500, beyond: 1300, ms: 2000 };

/** How things stand side by side, by their number: each place in widths to the right and heights downwards. */
type Rows = Readonly<Record<number, readonly (readonly [x: number, y: number])[]>>;

/** From the fifth on they stand in two rows, the upper one behind. */
export const onShelf: Rows = {
  1: [[0, -0.21]],
  2: [
    [-0.5, -0.21],
    [0.5, -0.21],
  ],
  3: [
    [-1, -0.21],
    [0, -0.21],
    [1, -0.21],
  ],
  4: [
    [-1.5, -0.21],
    [-0.5, -0.21],
    [0.5, -0.21],
    [1.5, -0.21],
  ],
  5: [
    [-1, -0.21],
    [0, -0.21],
    [1, -0.21],
    [-0.5, -0.9],
    [0.5, -0.9],
  ],
};

export const weightsOnPan: Rows = {
  1: [[0, 0]],
  2: [
    [-0.55, 0],
    [0.55, 0],
  ],
  3: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
  ],
  4: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
    [-0.55, -1],
  ],
  5: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
    [-0.55, -1],
    [0.55, -1],
  ],
};
