import { PersTypes } from '#components/pers/crumbixPersConfig';
import { COUNT_FONT, filesIn } from '#kit/files';
import type { Variant } from '../countingBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/count_to_five/');
const { sound } = filesIn('static/audio/crumbix/games/count_to_five/');

export const variant: Variant = {
  foods: Object.values(PersTypes),
  resources: {
    fonts: [COUNT_FONT],
    sprites: [picture('bg'), picture('porthole'), picture('cupboard'), picture('plate')],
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
  /** From the screen's right edge: where it sits, and where it is out of sight. */
  seat: -450,
  away: 450,
  /** It sits so far below the screen's lower edge. */
  below: 150,
  jumpMs: 400,
  /** Between two pastimes. */
  idleMs: 2000,
};
