/*
 * Holds the settings of the colours game: what to load, which characters may take part, how dirt
 * fits them, and where things stand. Most of it goes to the shared washing game as one variant,
 * while the tap's names and the delay of the clouds are read by the scene class itself.
 */
import { PersColor } from '#components/pers/baseConfig';
import { PersTypes as P } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { sharedDirtExceptions, soundFiles, sounds } from '../washingBase/config.ts';
import type { Variant } from '../washingBase/variant.ts';

/**
 * These helpers are bound to one folder each. The animals' parts lie in the folder for friends,
 * which is why sheet is taken a second time under another name.
 */
const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/colors/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/colors/');

/**
 * The scene starts this animation and this sound together when the tap is turned. The sound's name
 * also feeds the resources below, so it needs changing only here.
 */
export const tap = { animation: 'Kran', sound: 'crane_open' };
/**
 * Both clouds use the same skeleton at the same place, so this delay is what keeps them apart on
 * the screen.
 */
export const SECOND_CLOUDS_MS = 12_000;

export const train = {
  skin: 'TRACTOR/RED',
  motor: 'Motor',
  drives: 'Traktor_Edet',
  brakes: 'Traktor_Tormoz',
  stands: 'Traktor_Stoit',
  starts: 'Traktor_Start',
  /** Delay from one wagon to the next when they brake. */
  brakeApartMs: 100,
};

/**
 * Dirt is grouped by the name of its picture, with the kinds that wear it. The entry for
 * apple_green comes after the shared exceptions and therefore wins over one with the same key. The
 * three places are 180 apart in x, from -562 to -202, and differ slightly in height.
 */
export const variant: Variant = {
  resources: {
    sprites: ['zabortile', 'roadtile', 'greentile', 'beachtile', 'skytile'].map((key) => picture(key)),
    atlases: [sheet('colors'), sheet('dirt'), friendSheet('animal_parts')],
    spine: ['clouds', 'kran', 'tractor_head', 'tractor'].map((key) => skeleton(key)),
    music: [tune('zs2', 1, sounds.music)],
    sound: [...soundFiles.map(([key, file]) => sound(key, file)), sound('washing_dirt'), sound(tap.sound)],
  },
  kinds: Object.values(P),
  excludedColors: [PersColor.BLACK, PersColor.PURPLE, PersColor.BROWN, PersColor.RED],
  excludedKinds: [P.Cheese, P.RadishRed, P.Zephyr, P.Broccoli, P.Chocolate, P.Fig, P.IcecreamBrown, P.IcecreamWhite, P.PlumPink, P.Walnut],
  dirt: {
    persDirtTypes: {
      ARBUZIK_GRYAZ_Alpha: [P.CabbageGreen, P.CabbagePurple, P.Watermelon],
      BANANKA_GRYAZ_Alpha: [P.Lollipop, P.Pear],
      KLUBNIKA_GRYAZ_Alpha: [P.Strawberry],
      OGUREC_GRYAZ_Alpha: [P.Banana, P.CornBlack, P.CornYellow, P.Cucumber],
      PERCHIK_GRYAZ_Alpha: [P.Bellpepper, P.Carrot, P.Daikon, P.EggplantWhite, P.Peas],
      POMIDOR_GRYAZ_Alpha: [P.Mafin, P.Melon, P.Potato, P.Tomato],
      REDISKA_GRYAZ_Alpha: [P.RadishBlack, P.RadishPink, P.RadishRed],
      SHAMPINYON_GRYAZ_Alpha: [P.MushroomBrown, P.MushroomWhite],
      TIKVA_GRYAZ_Alpha: [P.Garlic, P.IcecreamPink, P.JellyBlue, P.JellyPink, P.PlumBlue],
      VINOGRAD_GRYAZ_Alpha: [P.BlackberryBlack, P.BlackberryPurple, P.Blueberry, P.GrapesBlue, P.GrapesPink, P.GrapesPurple, P.Mulberry],
      YABLOKO_GRYAZ_Alpha: [P.AppleGreen, P.AppleYellow, P.Egg, P.Onion, P.Yogurt],
    },
    persDirtExceptions: { ...sharedDirtExceptions, apple_green: { scale: 1.35 } },
    scale: 2.2,
    exceptionScale: 2,
    soakMs: 1000,
  },
  faucet: { spread: 70, margin: 120, surface: [505, 548], scrubbing: 'washing_dirt', arrow: { x: 100, y: 100, angle: 45 } },
  places: [
    { x: -562, y: -98 },
    { x: -382, y: -84 },
    { x: -202, y: -92 },
  ],
  wagon: { targetBelow: 100, growth: 1.16, raised: 50, depths: [50, 72, 50] },
};
