import { type Clip, clip } from '#workshop/figures/motion';

/** Colours of the wagons. They match the colours of the characters, so that a child sees which belong together. */
const COLORS = {
  PINK: 'ff7fb8',
  WHITE: 'ffffff',
  ORANGE: 'ff8e24',
  BLUE: '4a8cf5',
  GREEN: '5cc63e',
  YELLOW: 'ffe030',
  BLACK: '4d465b',
  BROWN: 'a9713f',
  PURPLE: '9a55d6',
  RED: 'f03434',
};

/** Returns one animation clip for each colour of a wagon. Each clip tints the given parts, which have to be drawn in white. */
export const colorClips = (...parts: string[]): Record<string, Clip> =>
  Object.fromEntries(
    Object.entries(COLORS).map(([name, color]) => [
      name,
      clip(0.1, { tint: Object.fromEntries(parts.map((part) => [part, [[0, `${color}ff`]]])) }),
    ]),
  );
