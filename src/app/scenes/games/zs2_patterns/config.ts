/*
 * Adapts the shared pattern game to the tractor and the crates. `variant` tells the base which
 * files to load and how characters look and behave, while the skins and animation names go to the
 * `Tractor` class.
 */
import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { config, sounds } from '../patternsBase/config.ts';
import type { Variant } from '../patternsBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/patterns/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/patterns/');
const { Excited, Surprise, UnderTap, Blink, Backflip, Goofy, Happy, Hooray } = PersAnimation;

/**
 * These must be keys of `skins` in pictures/tractor.ts.
 */
export const tractorSkins = ['Blue', 'Green', 'Red'];

/**
 * The values are clip names in pictures/tractor.ts, so rename both together. `Moving` and `Idle`
 * loop on track 1, and the others run once.
 */
export const TractorAnimation = {
  MoveToCenter: 'TRAKTOR_IN',
  MoveOut: 'TRAKTOR_OUT',
  Stop: 'Traktor_Tormoz',
  StartMoving: 'Traktor_Start',
  Moving: 'Traktor_Edet',
  Idle: 'Traktor_Stoit',
} as const;

/**
 * `homes` is the common start of the container names in draft.ts, where an index from 0 to 3
 * follows it.
 */
export const variant: Variant = {
  resources: {
    sprites: [picture('unknown')],
    atlases: [sheet('patterns'), friendSheet('animal_parts')],
    spine: [skeleton('tractor')],
    music: [tune('zs2', 2, sounds.music)],
    sound: [
      sound(sounds.grabbed, 'system_cling_single'),
      sound(sounds.driving, 'tractor_enter'),
      sound(sounds.brakes, 'tractor_stop'),
      sound(sounds.standing, 'tractor_idle_loop'),
      sound(sounds.starts, 'tractor_action'),
    ],
  },
  kinds: Object.values(PersTypes),
  homes: 'boxPersContainer',
  scale: { normal: 0.33, held: 0.4, riding: 0.5 },
  animations: { idle: [Excited, Surprise, UnderTap, Blink], happy: [Backflip, Goofy, Excited, Happy, Hooray], blink: Blink },
  answersEveryRelease: false,
  lastCheerMs: config.cheerMs,
};
