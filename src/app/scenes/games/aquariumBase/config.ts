/** How many kinds the robot asks for, one after the other, and how many there are of each. */
export const ROUNDS = 3;
export const BAG_SIZE = 5;

/** So often somebody stirs. */
export const IDLE_MS = 5000;
/** So long a place stays empty. */
export const NEWCOMER_MS = 500;

/** Too much like others that may be beside them. */
// biome-ignore format: a list of names
export const UNFIT = [
  'AppleYellow', 'BlackberryBlack', 'CabbagePurple', 'CornBlack', 'EggplantWhite', 'GrapesPink', 'GrapesPurple', 'IcecreamPink',
  'JellyPink', 'Mulberry', 'MushroomBrown', 'RadishBlack',
] as const;
