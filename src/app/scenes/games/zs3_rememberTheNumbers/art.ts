/*
 * Lists everything that is drawn, sounded or spoken for the telephone game, keyed by the path of
 * the resulting file. The pictures and sounds come from the neighbouring modules; here they only
 * get their folders, atlases and pack.
 */
import type { Art } from '#workshop/art';
import { soundFiles } from '#workshop/sound/files';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { telephoneIcon } from './icon.ts';
import { backdrop, meadow, sky } from './pictures/meadow.ts';
import { heartParticles, ring, smiles, still, tune } from './pictures/phone.ts';
import { ringing, sounds } from './sounds.ts';

const IMG = 'img/zs3/games/rememberTheNumbers/';
const AUDIO = 'audio/zs3/games/zs3_rememberTheNumbers/';

/**
 * The first row names the languages, and each further row starts with the key of a text. The key
 * is used again below to get the spoken title, so rename both together.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_rememberTheNumbers | Telephone | Телефон | 打电话 | Telefon | टेलीफ़ोन | Telefon | 打電話 | Телефон | でんわ | Teléfono | Le téléphone | Telefone | Telefon | Telefono | 전화 놀이 | Telepon
`);

/**
 * The pack takes the whole picture folder, but only the files of sounds. The ringing for the icon
 * is added to effects alone.
 */
export default {
  skeletons: { 'img/zs3/minigame_icons/rememberTheNumbers/zs3_icon_rememberTheNumbers': telephoneIcon },
  atlases: { [`${IMG}telephone_spine_atlas`]: { ring, smiles, notes: tune } },
  sheets: { [`${IMG}telephone_static_atlas`]: { ...still, ...backdrop } },
  pictures: inFolder(IMG, { hills: meadow, sky_tile: sky }),
  json: { [`${IMG}heart_particles`]: heartParticles },
  effects: inFolder(AUDIO, { ...sounds, remember_the_numbers_icon: ringing }),
  packs: { [`${IMG}rememberTheNumbers`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds)] },
  texts,
  words: { [`${AUDIO}<lang>/telephone`]: spoken(texts.minigame_zs3_rememberTheNumbers!) },
} satisfies Art;
