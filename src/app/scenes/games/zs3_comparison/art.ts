/*
 * Describes the pictures, sounds, texts and speech of the comparison game, and binds each to the
 * path under which the game loads it. The drawings come from the picture modules, while the sounds
 * are put together here from basic effects.
 */
import type { Art } from '#workshop/art';
import { boing, ding, engine, horn, later, softer, thud, whistle } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { conveyorRuns } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { comparisonIcon } from './icon.ts';
import { balance } from './pictures/balance.ts';
import { bus, conveyor, ridingWeight } from './pictures/machines.ts';
import { beach, seaside, sky } from './pictures/seaside.ts';

const IMG = 'img/zs3/games/comparison/';
const AUDIO = 'audio/zs3/games/zs3_comparison/';

/**
 * The first column is the key, and the others follow the order of the languages in the header. A
 * new language needs a cell in both rows.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_comparison | Funny elevator | Весёлый лифт | 快乐电梯 | Lustiger Aufzug | मज़ेदार लिफ़्ट | Lif ceria | 快樂電梯 | Веселий ліфт | たのしい エレベーター | Elevador divertido | L'ascenseur rigolo | Elevador divertido | Eğlenceli asansör | Ascensore allegro | 재미있는 엘리베이터 | Lift ceria
`);

/**
 * The keys have to match the sound names in the game's config. This object feeds both the effects
 * and the pack, so a new sound reaches both.
 */
const sounds = {
  Bus_go: softer(0.7, engine(1.4, 1.6, 1)),
  Bus_razvorot: softer(0.7, horn()),
  conveyor: conveyorRuns(1.4),
  Lift_LongMove: [{ wave: 'soft', glide: [220, 300, 330], length: 1.3, attack: 0.1, fall: 0.6, vibrato: 0.04, gain: 0.4 }],
  TubeJump: softer(0.3, boing(1.6)),
  Weight_Fall_Down: softer(0.7, [...whistle(900, 260), ...later(0.7, thud())]),
  Weight1: [...thud(1.3), ...softer(0.4, ding(0.5))],
} satisfies Art['effects'];

/**
 * The icon's sound is added to the effects alone, which keeps it out of the sound files listed for
 * the game's pack.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/comparision/zs3_icon_comparision': comparisonIcon,
    ...inFolder(IMG, { STOYKA1_CONTROL: conveyor, VESY_CONTROL: balance, BUS_CONTROL: bus, WEIGHT: ridingWeight }),
  },
  sheets: { [`${IMG}Comparison_Atlas`]: seaside },
  pictures: inFolder(IMG, { Sky_Tile: sky, Beach_Tile: beach }),
  effects: inFolder(AUDIO, { ...sounds, comparison_icon: [...whistle(), ...later(0.6, ding())] }),
  packs: {
    [`${IMG}comparison`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds)],
    [`${AUDIO}<lang>/relations`]: ['audio/shared/greater_less/<lang>/*'],
  },
  texts,
  words: { [`${AUDIO}<lang>/funny_elevator`]: spoken(texts.minigame_zs3_comparison!) },
} satisfies Art;
