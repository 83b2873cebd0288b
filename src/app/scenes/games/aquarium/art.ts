/*
 * Gathers what is drawn, played and spoken for this game under the paths by which the game loads
 * it. The file names are the link to the rest: config.ts asks for the same pictures, music and
 * wheel loop, and game.ts for the icon, its sound, the spoken title and the pack. A name changed
 * here must be changed there too.
 */
import type { Art } from '#workshop/art';
import { whale } from '#workshop/scenery/deepSea';
import { centred } from '#workshop/scenery/plain';
import type { Song } from '#workshop/sound/band';
import { bubbles, ding, knock, later, softer, splash } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { airBubble } from '../aquariumBase/pictures/airBubble.ts';
import { robotSounds } from '../aquariumBase/sounds.ts';
import { aquariumIcon } from './icon.ts';
import { cart } from './pictures/cart.ts';
import { crab } from './pictures/crab.ts';
import { glass, reef } from './pictures/reef.ts';

/**
 * The first column is the key and the header gives the languages. A row needs its 16 texts in the
 * header's order. The same row supplies the spoken title below.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_aquarium | Big aquarium | Большой аквариум | 大鱼缸 | Großes Aquarium | बड़ा मछलीघर | Akuarium besar | 大魚缸 | Великий акваріум | おおきな すいそう | Acuario grande | Grand aquarium | Aquário grande | Büyük akvaryum | Grande acquario | 큰 어항 | Akuarium besar
`);

/** The game's music. Its tune goes up and down in waves. */
const ripples: Song = {
  bpm: 96,
  band: 'stroll',
  form: 'AAB',
  parts: {
    A: {
      chords: 'G Bm C G Am Em C/D G',
      tune: `G4 B4 D5 - G5 - D5 - | F#5 - D5 B4 D5 - . . | E5 G5 E5 - C5 - E5 - | D5 - - - B4 - . .
        A4 C5 E5 - A5 - E5 - | G5 - E5 B4 E5 - . . | E5 - C5 - D5 - F#5 - | G5 - - - . . . .`,
    },
    B: {
      second: true,
      chords: 'Em C G D Em C D7 G',
      tune: `B5 - G5 - E5 - G5 - | E5 - C5 E5 G5 - . . | D5 - G5 - B5 - A5 G5 | A5 - F#5 - D5 - . .
        E5 G5 B5 - G5 - E5 - | C5 E5 G5 - E5 - C5 - | A4 - C5 - F#5 - A5 - | G5 - - - . . . .`,
    },
  },
};

/**
 * Also the start of the pack's name, 'img/crumbix/games/aquarium/aquarium', which game.ts lists
 * among its packs.
 */
const IMAGES = 'img/crumbix/games/aquarium/';
/**
 * Sound effects add `aquarium_` to this folder, so `icon` becomes `aquarium_icon`.
 */
const AUDIO = 'audio/crumbix/games/aquarium/';

/**
 * The pack takes the pictures and the sounds that start with mechanism, food_cart or package. The
 * music and the icon's sound match none of these patterns and stay outside it. In the wheel loop
 * each third knock is louder (0.45 against 0.25) and has the lowest number (0.5, then 0.58 and
 * 0.66). Its 12 knocks are four full groups of three, so the rhythm continues evenly when the loop
 * starts over.
 */
export default {
  skeletons: { 'img/minigame_icons/AQUARIUM/icon_aquarium': aquariumIcon },
  atlases: { [`${IMAGES}aquarium`]: { aquarium_robot: crab, aquarium_wheelbarrow: cart, aquarium_whale: whale } },
  pictures: inFolder(IMAGES, { aquarium_bg: reef, aquarium_glass: glass, aquarium_bubble: centred(200, 200, airBubble) }),
  music: { [`${AUDIO}aquarium_mini_game_music_2`]: ripples },
  effects: inFolder(`${AUDIO}aquarium_`, {
    ...robotSounds(0.84),
    icon: [...softer(0.6, splash(1.2)), ...later(0.2, bubbles(4))],
    food_cart_action: [...ding(1.5), ...later(0.14, ding(1.5))],
  }),
  loops: {
    [`${AUDIO}aquarium_food_cart_wheels_loop`]: repeated(12, 0.13, (i) => softer(i % 3 ? 0.25 : 0.45, knock(0.5 + (i % 3) * 0.08))),
  },
  packs: {
    [`${IMAGES}aquarium`]: [`${IMAGES}*`, ...['mechanism', 'food_cart', 'package'].map((start) => `${AUDIO}aquarium_${start}_*`)],
  },
  texts,
  words: { [`${AUDIO}<lang>/aquarium`]: spoken(texts.minigame_aquarium!) },
} satisfies Art;
