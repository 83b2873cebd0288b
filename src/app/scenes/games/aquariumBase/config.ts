/** Number of kinds that the robot asks for, and number of characters of each kind. */
export const ROUNDS = 3;
export const BAG_SIZE = 5;

/** Interval at which one of the characters plays an idle animation. */
export const IDLE_MS = 5000;
/** Time after which a new character takes an empty place. */
export const NEWCOMER_MS = 500;

/** Kinds that the games leave out, because they look too similar to others. */
// biome-ignore format: a list of names
export const UNFIT = [
  'AppleYellow', 'BlackberryBlack', 'CabbagePurple', 'CornBlack', 'EggplantWhite', 'GrapesBlue', 'GrapesPink', 'GrapesPurple', 'IcecreamPink',
  'JellyPink', 'Mulberry', 'MushroomBrown', 'RadishBlack',
] as const;
