import { PersTypes } from '#components/pers/crumbixPersConfig';
import { COUNT_FONT, filesIn } from '#kit/files';
import type { Variant } from '../countingBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/count_to_five/');
const { sound } = filesIn('static/audio/crumbix/games/count_to_five/');

export const variant: Variant = {
  foods: Object.values(PersTypes),
  resources: {
    fonts: [COUNT_FONT],
    sprites: [picture('bg'), picture('porthole'), picture('poster'), picture('cupboard'), picture('plate'), picture('crumbs')],
    spine: [skeleton('door')],
    music: [sound('ZS_Mini_game_music_3', 'zs_mini_game_music_1')],
    sound: [sound('alien_jump', 'pandapers_konecigri'), sound('door_mech'), sound('door_creak'), sound('door_close')],
  },
  music: 'ZS_Mini_game_music_3',
  door: {
    open: { animation: 'open', sounds: { start: 'door_mech', mech: 'door_creak' } },
    close: { animation: 'close', sounds: { start: 'door_creak', mech: 'door_mech', end: 'door_close' } },
  },
  plate: { away: 700 },
  numberOnBib: 0.56,
};

export const ALIEN = {
  scale: 1.5,
  sound: 'alien_jump',
  /** The x of the baby's seat, relative to the right edge of the screen. */
  seat: -450,
  /** The x at which the baby is out of sight, relative to the right edge of the screen. */
  away: 450,
  /** How far the seat is below the lower edge of the screen, in pixels. */
  below: 185,
  jumpMs: 400,
  /** Pause between two idle animations. */
  idleMs: 2000,
};
