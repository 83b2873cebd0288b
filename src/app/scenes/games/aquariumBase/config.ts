/** Number of kinds that the robot asks for. */
export const ROUNDS = 3;
/** Number of characters of each kind that the robot asks for. */
export const BAG_SIZE = 5;

/** Interval at which one of the characters plays an idle animation. */
export const IDLE_MS = 5000;
/** Time from the tap on a correct character until a new one appears in its place. */
export const NEWCOMER_MS = 500;

/** Kinds that the games leave out, because they look too similar to others. */
// biome-ignore format: a list of names
export const UNFIT = [
  'AppleYellow', 'BlackberryBlack', 'CabbagePurple', 'CornBlack', 'EggplantWhite', 'GrapesBlue', 'GrapesPink', 'GrapesPurple', 'IcecreamPink',
  'JellyPink', 'Mulberry', 'MushroomBrown', 'RadishBlack',
] as const;
