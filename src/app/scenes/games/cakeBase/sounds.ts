/** Sound effects that the `art.ts` of both cake games uses. */

import { chime, knock, later, pop, slide, softer, sparkle } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';

/** Sound of candles that clatter in a shaken box. `high` is a factor for the pitch. */
const clatter = (high: number): Voice[] => repeated(8, 0.135, (i) => softer(0.4, knock(high * (i % 2 ? 1.25 : 1))));

export const cakeSounds: Record<string, Voice[]> = {
  nc_cling_single: softer(0.45, [...pop(1.3), ...softer(0.6, chime('E6'))]),
  nc_correct_short: softer(0.6, systemSounds.system_correct_short),
  nc_slide: softer(0.6, slide(1.2)),
  nc_whoosh: systemSounds.system_whoosh,
  nc_shaking_box_1: clatter(1.7),
  nc_shaking_box_2: clatter(2.1),
};

/** Sound of the icon on the games map, on which three candles drop into place and start to burn. */
export const iconSound: Voice[] = [...[0, 1, 2].flatMap((i) => later(0.3 + 0.3 * i, pop(1 + i / 4))), ...later(1.2, sparkle())];
