/*
 * Holds the settings that turn the shared cake code into this game: files, creams, sizes and
 * positions. The scene, the entry class and the drawing code read the same `variant`.
 */
import { filesIn } from '#kit/files';
import { cakeFiles } from '../cakeBase/config.ts';
import type { Variant } from '../cakeBase/variant.ts';

const AUDIO = 'static/audio/crumbix/games/numbercake/';
const folder = 'static/img/crumbix/games/numbercake/';
/**
 * In calls of these helpers, the first argument is the key that the scene uses, and the second is
 * the file name.
 */
const { picture, sheet } = filesIn(folder);

export const variant: Variant = {
  resources: {
    ...cakeFiles(AUDIO),
    sprites: [picture('nc_fire_particle', 'particle'), picture('numbercake_background', 'nc_background')],
    atlases: [sheet('numbercake_spritesheet', 'numbercake')],
    music: [filesIn(AUDIO).sound('nc_soundtrack', 'nc_mini_game_music_2')],
  },
  folder,
  creams: [[0, 8, 12], [2, 9, 11], [3, 7, 13], [4, 6], [5]],
  // The scale falls as the thickness grows: 48 gives 0.25, and 24 gives 0.5. The thickness must
  // not be zero.
  blobScale: (_width, thickness) => (0.25 * 48) / thickness,
  cake: { key: 'nc_cake', scale: 0.51 },
  icing: '#fff0c6',
  tube: { key: 'nc_tube', scale: 0.5, label: [-53, -10] },
  plate: { key: 'nc_plate', scale: 0.5, fromCake: 715 },
  pieces: { scale: 0.36, row: 115, holderScale: 0.42, backMs: 0 },
  box: { key: 'nc_box', scale: 0.5, x: 0, candle: 'nc_candle_flat', takesTapsOnItsWay: false },
  candle: { key: 'nc_candle', scale: 0.48, holder: 'nc_candle_slot', fire: 'nc_fire_particle' },
};

export const GRILLE = { key: 'nc_grille', scale: 0.5 };
