import { PersAnimation } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const IMAGES = 'static/img/crumbix/games/christmas/';
const { picture, sheet, skeleton } = filesIn(IMAGES);
const { sound } = filesIn('static/audio/crumbix/games/christmas/');

export const snow = { flakes: ['Snowflake_1', 'Snowflake_2'], config: 'christmasParticlesConfig' };

export const resources: ResourceManifest = {
  sprites: [picture('bg')],
  atlases: [sheet('christmas_atlas')],
  spine: [skeleton('christmas_tree'), skeleton('snowman'), skeleton('box')],
  json: [{ key: snow.config, path: `${IMAGES}${snow.config}.json` }],
  music: [sound('christmas_soundtrack', 'music_01'), sound('jingle_bells')],
  sound: [sound('correct', 'system_correct_short')],
};

/** Maximum width and height of a small, a medium and a big character on the screen. The big one just fits into its bauble. */
export const sizes = [
  { w: 70, h: 72 },
  { w: 96, h: 98 },
  { w: 126, h: 126 },
];

/** The x of the boxes, relative to the centre of the screen. */
export const boxes = [-430, 0, 430];
/** Positions of the three characters relative to their box, before the box is scaled. */
export const homes = [-400, 0, 400].map((x) => ({ x, y: -420 }));

export const tree = {
  slots: Array.from({ length: 9 }, (_, i) => `pers${i + 1}`),
  rests: 'christmas_tree_lights_off',
  shines: 'christmas_tree_dance_vfx',
};

/** Colours of a silhouette on the tree: at rest, and while the child carries its character. */
export const shadowColors = { empty: 0x4a4468, lit: 0xb4f23c };

/**
 * While the child drags a character, it snaps to its silhouette as soon as it is closer than `reach`. This takes `toTreeMs`. If the child releases it
 * before, it returns to its box in `homeMs`.
 */
export const carrying = { reach: 100, toTreeMs: 300, homeMs: 500, hintMs: 1500 };

/** Point at which the helper hand holds a character, relative to the character's feet. */
export const BELLY = { y: -40 };

export const snowman = { rests: 'snowman_0', pastimes: ['snowman_1', 'snowman_2'], cheers: 'snowman_2', everyMs: 10_000 };

export const finale = { fadeMs: 1000, danceMs: 18_000, volume: 0.6 };

const { Backflip, Excited, Goofy, Happy, Hooray, LookAround, Surprise } = PersAnimation;

/** Steps of the dance, for each box. All characters from the box dance at the same time, and play these animations in this order. */
export const dances = [
  [Backflip, Excited, LookAround, Excited, Happy, Happy, Hooray, LookAround, Excited, LookAround],
  [Backflip, Surprise, Excited, Excited, Hooray, Hooray, Happy, Goofy, Excited, Surprise],
  [Backflip, LookAround, Excited, LookAround, Hooray, Hooray, Happy, Excited, Goofy, LookAround],
];
