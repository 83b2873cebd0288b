/*
 * Gathers the pictures, music, sound effects and titles of the dress-up game into one object,
 * keyed by asset path. The drawings and songs come from neighbouring modules, while the effects
 * are put together here. The table of titles serves twice, as written texts and as the source of
 * the spoken title.
 */
import type { Art } from '#workshop/art';
import { boing, later, slide, softer, sparkle } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { creationIcon } from './icon.ts';
import { big, small } from './pictures/boxes.ts';
import { clothes } from './pictures/clothing.ts';
import { danceSkeleton } from './pictures/dances.ts';
import { halo, lamp, night, room, stage } from './pictures/rooms.ts';
import { songs } from './songs.ts';

/**
 * The first cell of the row is the key that `words` looks up below, so both must change together.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_creation | Dress up | Наряды | 换装 | Verkleiden | सजो सँवरो | Mari bergaya | 換裝 | Вбрання | きせかえ | Disfraces | Déguisements | Fantasias | Giydirme | Travestimenti | 옷 입히기 | Berdandan
`);

/**
 * The final slash matters, because `packs` appends names directly: `${SOUNDS}system_*` becomes
 * `audio/zs2/games/creation/system_*`.
 */
const SOUNDS = 'audio/zs2/games/creation/';
const PICTURES = 'img/zs2/games/creation/';

/**
 * The pattern `system_*` does not match `star_sound`, so that pack lists it separately.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/creation/zs2_icon_creation': creationIcon,
    ...inFolder(PICTURES, { box1_control: big.skeleton, box2_control: small.skeleton, lampa_control: lamp, creation_dance: danceSkeleton }),
  },
  sheets: inFolder(PICTURES, { creation: { ...big.sheet, ...small.sheet, ...stage }, clothing: clothes }),
  pictures: inFolder(PICTURES, { 'background.jpg': room, fader_tile: halo, back_tile: night }),
  music: inFolder('audio/zs2/dances/', songs),
  effects: inFolder(SOUNDS, {
    icon_sound: [...boing(), ...later(0.5, sparkle())],
    system_correct_long: systemSounds.system_correct_long,
    system_slide: softer(0.6, slide(1.4)),
    system_slide2: slide(0.9),
    system_whoosh: systemSounds.system_whoosh,
    star_sound: sparkle(),
  }),
  packs: {
    'audio/zs2/map/<lang>': [`${SOUNDS}<lang>/creation.mp3`, `${SOUNDS}icon_sound.mp3`],
    [`${PICTURES}creation`]: [`${PICTURES}*`, `${SOUNDS}system_*`, `${SOUNDS}star_sound.mp3`],
  },
  texts,
  words: { [`${SOUNDS}<lang>/creation`]: spoken(texts.minigame_zs2_creation!) },
} satisfies Art;
