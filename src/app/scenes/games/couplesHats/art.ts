/*
 * Collects the pictures, skeletons, sound effects, title translations and spoken title of the hats
 * game in one `Art` object, keyed by output path. The drawings come from `pictures/` and
 * `icon.ts`, while the effects are composed here from delayed and softened basic sounds.
 */
import type { Art } from '#workshop/art';
import { later, pop, rustle, slide, softer, sparkle, thud, whoosh } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { crumbixSoundFiles, curious } from '../couplesBase/sounds.ts';
import { hatsIcon } from './icon.ts';
import { hat } from './pictures/hats.ts';
import { curtains, stage } from './pictures/stage.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_couplesHats | Magic hats | Волшебные шляпы | 魔法帽子 | Zauberhüte | जादुई टोपियाँ | Topi ajaib | 魔法帽子 | Чарівні капелюхи | まほうの ぼうし | Sombreros mágicos | Chapeaux magiques | Chapéus mágicos | Sihirli şapkalar | Cappelli magici | 마술 모자 | Topi ajaib
`);

/**
 * `config.ts` and `game.ts` spell out this same folder in their own paths, so all three have to
 * change together.
 */
const FOLDER = 'img/crumbix/games/couples/hats/';

/**
 * The pack `hats` names "couples_curtains.mp3" separately, because that sound lies one folder
 * above `hats/` and the pattern for the game's own sounds does not reach it.
 */
export default {
  skeletons: {
    'img/minigame_icons/COUPLES/HATS/icon_couples_hats': hatsIcon,
    ...inFolder(FOLDER, { couples_crumbix_hats: hat, couples_crumbix_fg: curtains }),
  },
  pictures: { [`${FOLDER}couples_crumbix_bg.jpg`]: stage },
  effects: inFolder('audio/crumbix/games/couples/', {
    couples_icon: [...pop(), ...later(0.2, pop(1.25)), ...later(0.3, softer(0.6, sparkle()))],
    couples_curtains: [...softer(0.6, slide(0.7)), ...softer(0.5, rustle(0.6)), ...later(0.6, softer(0.6, sparkle()))],
    'hats/couples_cover_close': [...softer(0.4, whoosh(0.7)), ...later(0.06, softer(0.8, thud(1.1)))],
    'hats/idle_look_around': later(0.2, curious),
  }),
  packs: {
    [`${FOLDER}hats`]: [
      `${FOLDER}*`,
      ...crumbixSoundFiles,
      'audio/crumbix/games/couples/hats/*',
      'audio/crumbix/games/couples/couples_curtains.mp3',
    ],
  },
  texts,
  words: { 'audio/crumbix/games/couples/<lang>/couples': spoken(texts.minigame_couplesHats!) },
} satisfies Art;
