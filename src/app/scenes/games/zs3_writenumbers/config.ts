/*
 * Supplies the values that set this cake game apart from others built on the same base: its files,
 * creams, scales and positions. The scene, its draft and its art all read this one object.
 */
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { cakeFiles } from '../cakeBase/config.ts';
import type { Variant } from '../cakeBase/variant.ts';

const folder = 'static/img/zs3/games/writeNumbers/';
const { picture, sheet } = filesIn(folder);

export const variant: Variant = {
  resources: {
    ...cakeFiles('static/audio/zs3/games/writeNumbers/'),
    sprites: [picture('Back_Tile', 'back_tile')],
    atlases: [sheet('writeNumbers')],
    music: [tune('zs3', 3, 'nc_soundtrack')],
  },
  folder,
  creams: [
    [1, 10],
    [2, 9, 11],
    [3, 7],
    [4, 6],
    [5, 12],
  ],
  // The scaled width is 140 whatever the texture's size: a width of 280 gives a scale of 0.5.
  blobScale: (width) => 140 / width,
  cake: { key: 'Cake', scale: 0.7 },
  icing: '#ffd0de',
  tube: { key: 'Tubik', scale: 0.7, label: [-113, 0] },
  plate: { key: 'Plate', scale: 0.7, fromCake: 790 },
  pieces: { scale: 0.56, row: 149.5, holderScale: 0.64, backMs: 500 },
  box: { key: 'nc_box', scale: 0.7, x: -50, candle: 'Candle', takesTapsOnItsWay: true },
  candle: { key: 'Candle_1', scale: 0.6, holder: 'Candlestick', fire: 'Fire' },
};
