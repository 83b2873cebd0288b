import { filesIn } from '#kit/files';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';

const { picture, sheet, skeleton } = filesIn('static/img/crumbix/games/photorobot/lab/');
const { sheet: levelProgress } = filesIn('static/img/levelProgress/');
const animation = (key: string) => skeleton(key, key, { atlas: 'photorobot_animations' });

export const variant = crumbixVariant({
  sprites: [picture('photorobot_lab_bg')],
  atlases: [sheet('photorobot_lab_fg', 'game_photorobot_lab'), levelProgress('level_progress', 'stars')],
  spine: [animation('photorobot_bubbles'), animation('photorobot_animations_bg')],
});

/** Positions of the flasks, relative to the centre of the screen. */
export const RESERVOIRS = [
  [-500, 60],
  [0, 10],
  [500, 60],
] as const;

/** Width of the row of flasks. On a narrower screen, the row is scaled down. */
export const ROW_WIDTH = 1490;

/** Smoke behind the flasks, and sparks at their pipes. Each animation is played every `everyMs`. If `atOnce` is true, it is also played at the start. */
export const HAPPENINGS = [
  { name: 'smokeBgAnimation', animation: 'smoke_loop', everyMs: 3500, at: [0, -60], atOnce: true },
  { name: 'lightningsPipeBgAnimation', animation: 'lightnings_pipe_loop', everyMs: 4000, at: [0, -60], atOnce: false },
  { name: 'lightningsOneBgAnimation', animation: 'lightnings_loop', everyMs: 4500, at: [-569, -445], atOnce: false },
  { name: 'lightningsTwoBgAnimation', animation: 'lightnings_loop', everyMs: 2000, at: [569, -445], atOnce: false },
  { name: 'lightningsThreeBgAnimation', animation: 'lightnings_loop', everyMs: 3000, at: [435, -445], atOnce: false },
] as const;

/** Delays before the two swarms of bubbles in each flask start. A random time of up to twice `chanceMs` is added to each delay. */
export const BUBBLES = { afterMs: [3000, 0], chanceMs: 1000 };

/** Colour of the light in each flask. */
export const LIGHTS = [0xff7fc0, 0x52b4ff, 0xffc72e];
