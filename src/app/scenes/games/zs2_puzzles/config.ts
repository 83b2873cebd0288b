/*
 * Configures the shared strip puzzle for this game: which characters may appear in which role, the
 * sizes of figure and board, and the sounds and pictures to load.
 */
import { PersHairSlots, PersTypes } from '#components/pers/zs2PersConfig';
import { named } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { NO_BOTTOM_DECOYS, NO_DECOYS } from '../photorobotBase/config.ts';
import type { Variant } from '../photorobotBase/variant.ts';

/**
 * Both helpers turn a short file name into one in this game's folder, so the resources below need
 * no full paths.
 */
const { sheet } = filesIn('static/img/zs2/games/puzzles/');
const { sound } = filesIn('static/audio/zs2/games/puzzles/');

/**
 * The names under `sounds` must also be listed under `resources`, as all three are here, and
 * `stand` must name a frame of the studio sheet. The bottom list extends the shared
 * `NO_BOTTOM_DECOYS`, so a change there reaches this game as well. The board's 464 equals the
 * width of the painted canvases.
 */
export const variant: Variant = {
  cast: {
    table: Object.values(PersTypes),
    // biome-ignore format: a list of names
    BadMiddlePerses: named(PersTypes, [
      'Melon', 'RadishPink', 'RadishBlack', 'Daikon', 'Strawberry', 'MushroomBrown', 'IcecreamBrown', 'IcecreamPink', 'IcecreamWhite',
      'GrapesBlue', 'GrapesPink', 'GrapesPurple', 'RadishRed', 'Peas', 'PlumPink',
    ]),
    exceptPerses: named(PersTypes, NO_DECOYS),
    BadTopPerses: named(PersTypes, ['Banana', 'Melon', 'Daikon', 'Peas']),
    BadBottomPerses: named(PersTypes, [...NO_BOTTOM_DECOYS, 'Daikon', 'Carrot', 'Cheese', 'RadishRed']),
  },
  figure: { w: 560, h: 560 },
  board: 464,
  stand: 'StripStand',
  bodySlots: PersHairSlots,
  sounds: { swipe: 'system_whoosh', complete: 'system_correct_short', music: 'bg_music_puzzles' },
  resources: {
    atlases: [sheet('bg', 'puzzles')],
    music: [tune('zs2', 2, 'bg_music_puzzles')],
    sound: [sound('system_correct_short'), sound('system_whoosh')],
  },
};
