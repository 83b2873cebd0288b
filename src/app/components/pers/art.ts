import type { Art } from '#workshop/art';
import type { Edition } from '#workshop/figures/foodRecord';
import { foods } from './foods.ts';
import { persSounds } from './words.ts';

/** Characters that exist in the second and the third edition but not in Crumbix. */
const ZS_ONLY = 'apple_green cheese daikon fig icecream_brown icecream_white lollipop peas plum_pink radish_red walnut yogurt zephyr'.split(
  ' ',
);
/** Characters that exist only in Crumbix. Those in neither list exist in all three editions. */
const CRUMBIX_ONLY =
  'apple_red cauliflower chilipepper coconut eggplant_purple lemon lollipop_blue lollipop_pink orange pomegranate pumpkin raspberry'.split(
    ' ',
  );

const EDITIONS: Record<Edition, readonly string[]> = { zs2: CRUMBIX_ONLY, zs3: CRUMBIX_ONLY, crumbix: ZS_ONLY };

const characters = Object.fromEntries(
  Object.entries(EDITIONS).flatMap(([edition, missing]) =>
    foods
      .filter(({ name }) => !missing.includes(name))
      .map((food) => [`img/${edition}/perses/${food.name}/${edition}_${food.name}`, { food, edition: edition as Edition }]),
  ),
);

export default {
  characters,
  ...persSounds,
  packs: {
    ...Object.fromEntries(Object.keys(characters).map((file) => [file, [`${file}.*`]])),
    ...Object.fromEntries(Object.keys(EDITIONS).map((edition) => [`audio/${edition}/perses/cries`, [`audio/${edition}/perses/*`]])),
    'audio/shared/colors/<lang>/colors': ['audio/shared/colors/<lang>/*'],
    'audio/shared/pers_name/<lang>/names': ['audio/shared/pers_name/<lang>/*', 'audio/shared/pers_size/<lang>/*'],
  },
} satisfies Art;
