import { type Clip, clip } from '#workshop/figures/motion';

/** As the characters of each colour are painted, so that a child sees them as the same. */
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

/** One clip for each colour, which paints these white parts. */
export const colorClips = (...parts: string[]): Record<string, Clip> =>
  Object.fromEntries(
    Object.entries(COLORS).map(([name, color]) => [
      name,
      clip(0.1, { tint: Object.fromEntries(parts.map((part) => [part, [[0, `${color}ff`]]])) }),
    ]),
  );
