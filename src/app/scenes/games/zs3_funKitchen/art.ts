/*
 * Gathers the pictures, sounds, texts and spoken words of the kitchen game into one object keyed
 * by asset path. Drawings are imported by theme and merged into two atlases, while the sounds are
 * built here from synthesised voices and shared system sounds. `effects` and `loops` are each used
 * twice, for the sounds themselves and for the list of files in the pack, so a new entry reaches
 * both.
 */
import type { Art } from '#workshop/art';
import { bakingEmitters } from '#workshop/scenery/baking';
import { steam } from '#workshop/scenery/tableware';
import { bubbles, chime, knock, later, rustle, softer, sparkle } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { cutting } from '#workshop/sound/kitchenSounds';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { funKitchenIcon } from './icon.ts';
import { cuttingThings } from './pictures/cutting.ts';
import { diningBands, diningThings } from './pictures/diningRoom.ts';
import { blender, bowl, pot } from './pictures/dishes.ts';
import { insidePictures } from './pictures/insides.ts';
import { glass, plate } from './pictures/meal.ts';
import { recipeThings } from './pictures/recipes.ts';
import { bands, things } from './pictures/room.ts';

/**
 * `words` reads the text by the key in the first cell. The `!` there hides a missing key from the
 * type checker, so the two must be kept equal.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_funKitchen | Fun kitchen | Весёлая кухня | 快乐厨房 | Lustige Küche | मज़ेदार रसोई | Dapur ceria | 快樂廚房 | Весела кухня | たのしい キッチン | Cocina divertida | La cuisine rigolote | Cozinha divertida | Eğlenceli mutfak | Cucina divertente | 즐거운 주방 | Dapur ceria
`);

/**
 * Both prefixes end in a slash because names are appended to them directly.
 */
const images = 'img/zs3/games/funKitchen/';
const audio = 'audio/zs3/games/funKitchen/';
const { system_cling_single, system_correct_long, system_single_click } = systemSounds;

/** Returns the hum of a small motor. `length` is in seconds. */
const whirr = (length: number): Voice[] => [
  { wave: 'soft', glide: [190, 215, 190], length, attack: 0.02, fall: 0.1, vibrato: 0.08, gain: 0.35 },
  { wave: 'noise', glide: [900, 1200, 900], length, attack: 0.02, fall: 0.1, gain: 0.22 },
];

/** Three gulps through a straw. */
const sips: Voice[] = [0.1, 0.45, 0.8].flatMap((at): Voice[] => [
  { wave: 'noise', glide: [900, 2100], length: 0.2, at, attack: 0.05, fall: 1, gain: 0.25 },
  { wave: 'soft', glide: [300, 170, 380], length: 0.14, at: at + 0.18, fall: 2, gain: 0.6 },
]);

/**
 * The icon's sound is not in this record but is added in the export, so it isn't among the effects
 * passed to `soundFiles` for the pack.
 */
const effects: Record<string, Voice[]> = {
  head_drink: sips,
  system_cling_single,
  system_correct_long,
  system_correct_long2: softer(0.6, sparkle()),
  system_single_click2: system_single_click,
  system_slide: [...cutting(0.14), ...later(0.1, softer(0.7, knock(1.2)))],
  system_whoosh: systemSounds.system_whoosh,
};
/**
 * These sounds repeat, so their ends have to fit their beginnings. The motor's pitch, for example,
 * glides from 190 to 215 and back to 190, which avoids a jump at each repeat. In `bowl`, the later
 * sounds start at 0.2 and 0.45, so the stirring is uneven.
 */
const loops: Record<string, Voice[]> = {
  blender: whirr(1),
  bowl: [...rustle(), ...later(0.2, softer(0.4, knock(1.5))), ...later(0.45, rustle(1.2))],
  pans_coocking: [...softer(0.7, bubbles(10)), { wave: 'noise', glide: [3200], length: 0.9, attack: 0.05, fall: 0.1, gain: 0.08 }],
};

/**
 * Pictures are merged by name, so a name used in two groups of one atlas would keep only the later
 * drawing. The trail overrides the shared emitter with a short burst: at intervals of 0.003 within
 * a lifetime of 0.1, it emits about 33 times, and each particle lasts exactly 0.4. In the icon's
 * sound, the chime is delayed by 1.1, the length of the motor's hum, so it follows the hum.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/funKitchen/zs3_icon_funKitchen': funKitchenIcon,
    ...inFolder(images, { blender, bowl, glass, pot, plate, steam }),
  },
  sheets: inFolder(images, {
    fun_kitchen_atlas: { ...things, ...cuttingThings, ...recipeThings, ...diningThings },
    fun_kitchen_tiles_atlas: { ...bands, ...diningBands },
  }),
  pictures: inFolder(`${images}insides/`, insidePictures),
  json: {
    [`${images}fun_kitchen_particles`]: {
      trail: { ...bakingEmitters.trail, lifetime: { min: 0.4, max: 0.4 }, frequency: 0.003, emitterLifetime: 0.1 },
    },
  },
  effects: inFolder(audio, { ...effects, fun_kitchen_icon: [...whirr(1.1), ...later(1.1, chime('E5 G5 C6'))] }),
  loops: inFolder(audio, loops),
  packs: { [`${images}funKitchen`]: [`${images}*`, ...soundFiles(audio, effects, loops)] },
  texts,
  words: { [`${audio}<lang>/fun_kitchen`]: spoken(texts.minigame_zs3_funKitchen!) },
} satisfies Art;
