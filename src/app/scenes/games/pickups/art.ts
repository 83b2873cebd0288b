/*
 * Gathers the drawings, sounds and texts of the game into one record, keyed by output path.
 * `config.ts` asks for the same paths with `static/` in front, so a renamed key must change in
 * both places. The `satisfies` check keeps the literal key types while still testing the shape.
 */
import type { Art } from '#workshop/art';
import { engine, horn, later, softer } from '#workshop/sound/effects';
import { songs } from '#workshop/sound/songs';
import { systemSounds } from '#workshop/sound/systemSounds';
import { motorRuns } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { pickupsIcon } from './icon.ts';
import { canyon } from './pictures/canyon.ts';
import { truck } from './pictures/truck.ts';
import { tubePictures } from './pictures/tube.ts';

/**
 * The row key `minigame_pickups` is read again below for the spoken title, where `!` relies on the
 * row being present.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_pickups | Little trucks | Грузовички | 小卡车 | Kleine Lastwagen | छोटे ट्रक | Lori kecil | 小卡車 | Вантажівки | トラック | Camioncitos | Les petits camions | Caminhõezinhos | Kamyonetler | Camioncini | 꼬마 트럭 | Truk kecil
`);

const IMAGES = 'img/crumbix/games/pickups/';
const AUDIO = 'audio/crumbix/games/pickups/';
const { system_slide, system_cling_single, system_correct_short, system_correct_long } = systemSounds;

/**
 * The pack's patterns take in the pictures, the `system_` effects and the motor loop. The music
 * and `pickups_icon` match none of them.
 */
export default {
  skeletons: { 'img/minigame_icons/PICKUPS/icon_pickups': pickupsIcon, [`${IMAGES}tractor`]: truck },
  pictures: inFolder(IMAGES, { bg: canyon, ...tubePictures }),
  music: { [`${AUDIO}zs_mini_game_music_3`]: songs.balloons },
  effects: inFolder(AUDIO, {
    pickups_icon: [...softer(0.6, engine(0.8, 1, 1.6)), ...later(0.6, horn(1.35))],
    system_slide,
    system_cling_single,
    system_correct_short,
    system_correct_long,
  }),
  loops: { [`${AUDIO}forklift_loop`]: softer(0.6, motorRuns) },
  packs: { [`${IMAGES}pickups`]: [`${IMAGES}*`, `${AUDIO}system_*`, `${AUDIO}forklift_loop.mp3`] },
  texts,
  words: { [`${AUDIO}<lang>/pickups`]: spoken(texts.minigame_pickups!) },
} satisfies Art;
