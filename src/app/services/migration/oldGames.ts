/** Type names of this app's games, by their IDs in an earlier app. */
export type OldGames = Readonly<Record<string, string>>;

/**
 * Property names are case-sensitive, so an ID must be looked up exactly as it is written here. One
 * that is not listed, such as MATCHING, yields undefined at run time, although the type promises a
 * string.
 */
export const ZS2Games: OldGames = {
  AKVARIUM_SC: 'ZS2Aquarium',
  AMBAR_SC: 'ZS2HideAndSeek',
  COMPARING: 'Comparing',
  COUNT_TO_5: 'ZS2Counting',
  CREATION: 'Creation',
  FORMS_COLORS: 'ShapesAndColors',
  HELICOPTERS: 'ZS2Sizes',
  PAROCHKI: 'ZS2CouplesBoxes',
  PHOTOROBOT: 'Puzzles',
  VAZER: 'Pizza',
  PICKUPS: 'Sorting',
  SHOP: 'ZS2Silhouettes',
  TRAKTOR_SC: 'ZS2Patterns',
  VODOPROVOD_SC: 'Shapes',
  WASHING: 'Colors',
};

/**
 * The same ID can mean another game than in `ZS2Games`, so the two tables cannot be merged: VAZER
 * gives 'Pizza2' here but 'Pizza' there.
 */
export const CRUMBIXGames: OldGames = {
  AKVARIUM_SC: 'Aquarium',
  COMPARING: 'Compare',
  COUNT_TO_5: 'CountToFive',
  FIND_AND_TAP: 'FindAndTap',
  FORMS_COLORS: 'FormsColors',
  HELICOPTERS: 'Helicopter',
  MATCHING: 'Matching',
  NUMBER_CAKE: 'NumberCake',
  PAROCHKI: 'CouplesHats',
  PHOTOROBOT: 'Photorobot',
  VAZER: 'Pizza2',
  PICKUPS: 'Pickups',
  PIZZA: 'Pizza',
  PUZZLES: 'Puzzles',
  SHOP: 'Shop',
  TRAKTOR_SC: 'Tractor',
  WASHING: 'Washing',
};

/**
 * Some IDs differ from their type name only in case: RollerCoaster gives 'Rollercoaster'.
 */
export const ZS3Games: OldGames = {
  MagicGarden: 'WriteAndCount',
  Lifeguards: 'Lifeguards',
  FunShooting: 'FunShooting',
  NumberCake: 'NumberCake',
  Pizza: 'ZS3Fractions',
  SpaceTrip: 'FindAndCount',
  ShopNumbers: 'LearnToCount',
  Cafe: 'NumbersFrom1to10',
  LetsMakeCookies: 'ZS3_meetTheNumbers',
  Telephone: 'RememberTheNumbers',
  Spaceport: 'Spaceport',
  FunnyElevator: 'Zs3_comparison',
  FunKitchen: 'FunKitchen',
  Factory: 'MoreAndLess',
  RollerCoaster: 'Rollercoaster',
};
