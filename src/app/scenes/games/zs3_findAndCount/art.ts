/*
 * Lists the drawings, sounds and texts of the counting game in space under the paths at which the
 * game loads them. `sounds` and `texts` are defined first because the exported object uses each of
 * them twice or in another form: as effects and in the pack, as written texts and as spoken words.
 */
import type { Art } from '#workshop/art';
import { chime, later, softer, sparkle } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { findAndCountIcon } from './icon.ts';
import { alarm, saucer } from './pictures/saucer.ts';
import { air, blueWay, comet, galaxy, glow, meteor, pinkWay, shootingStar, sky, star } from './pictures/space.ts';
import { cheesePlanet, gardenPlanet, icePlanet, ringPlanet, seaPlanet } from './pictures/worlds.ts';

/**
 * The game's config reads the same two folders with `static/` in front, so a renamed folder or key
 * has to change there too.
 */
const IMG = 'img/zs3/games/findAndCount/';
const AUDIO = 'audio/zs3/games/findAndCount/';

/**
 * The key that starts the row is also the property by which `words` finds the title to be spoken.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_findAndCount | Find and count | Найди и сосчитай | 找一找，数一数 | Suchen und zählen | ढूँढो और गिनो | Cari dan kira | 找一找，數一數 | Знайди й порахуй | さがして かぞえよう | Busca y cuenta | Cherche et compte | Ache e conte | Bul ve say | Cerca e conta | 찾아서 세어 봐요 | Cari dan hitung
`);

/**
 * The alarm is two short tones, 690 and then 520, which overlap slightly: the second starts at
 * 0.13, while the first lasts 0.14. In `ufo_start`, the sparkle sets in at 1.4, before the glide
 * ends at 2.2.
 */
const sounds = {
  system_single_click: systemSounds.system_single_click,
  system_slide: systemSounds.system_slide,
  exclamation_sign: [0, 0.13].map((at, i) => ({ wave: 'soft' as const, glide: [i ? 520 : 690], length: 0.14, at, fall: 1.5, gain: 0.7 })),
  ufo_start: [
    { glide: [260, 200, 420, 900, 1700], length: 2.2, attack: 0.1, fall: 1.2, vibrato: 0.1, gain: 0.7, room: 0.4 },
    ...later(1.4, softer(0.6, sparkle())),
  ],
} satisfies Art['effects'];

/**
 * Both Milky Way skeletons share the atlas named after the right one. The icon's sound stays
 * outside `sounds`, so it is not among the files that `soundFiles` lists for the pack.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/findAndCount/zs3_icon_findAndCount': findAndCountIcon,
    ...inFolder(IMG, {
      tarelka_control: saucer,
      alarm,
      planet_control_1: ringPlanet,
      planet_control_2: icePlanet,
      planet_control_3: cheesePlanet,
      planet_control_4: seaPlanet,
      planet_control_5: gardenPlanet,
      galaktika_control: galaxy,
      kometa_control: comet,
      meteorit_control: meteor,
      zvezda_control: shootingStar,
    }),
  },
  atlases: { [`${IMG}milky_way_r`]: { milky_way_l: blueWay, milky_way_r: pinkWay } },
  pictures: inFolder(IMG, { sky_tile: sky, glow, star, air }),
  effects: inFolder(AUDIO, {
    ...sounds,
    find_and_count_icon: [{ glide: [420, 760, 480], length: 1.2, vibrato: 0.1, gain: 0.35 }, ...later(0.3, chime('C5 E5 G5', 0.3))],
  }),
  packs: { [`${IMG}findAndCount`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds)] },
  texts,
  words: { [`${AUDIO}<lang>/find_and_count`]: spoken(texts.minigame_zs3_findAndCount!) },
} satisfies Art;
