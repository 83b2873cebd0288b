import { PersTypes } from '#components/pers/zs2PersConfig';
import { COUNT_FONT, filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import type { Variant } from '../countingBase/variant.ts';

const { sheet, skeleton } = filesIn('static/img/zs2/games/counting/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/counting/');

export const variant: Variant = {
  foods: Object.values(PersTypes),
  resources: {
    atlases: [sheet('counting'), friendSheet('animal_parts')],
    spine: [skeleton('door')],
    music: [tune('zs2', 2, 'bg_music_counting')],
    sound: [sound('door_open'), sound('door_mech'), sound('system_slide')],
    fonts: [COUNT_FONT],
  },
  music: 'bg_music_counting',
  door: {
    open: { animation: 'door_open', sounds: { mech: 'door_open' } },
    close: { animation: 'door_close', sounds: { mech: 'door_mech', end: 'door_open' } },
  },
  plate: { away: 900, sound: 'system_slide' },
  numberOnBib: 0.55,
};

/** The animal's distance from the right edge of the screen, its y and its size, in pixels. Even the widest head fits on the screen. */
export const ANIMAL = { fromRight: 330, y: 750, size: 900 };

/**
 * Width of the wall's picture, in pixels. Wide screens repeat the picture, but the things on the wall are placed so that none of them is visible
 * twice.
 */
export const WALL_WIDTH = 1440;
