/*
 * Holds the settings that turn the shared washing game into the bathroom version: the files to
 * load, the characters and their dirt, the positions of the basin and the tap, and the timing of
 * the toy train. The shared code reads them through `variant`.
 */
import { PersColor } from '#components/pers/baseConfig';
import { PersTypes as P } from '#components/pers/crumbixPersConfig';
import { filesIn } from '#kit/files';
import { DIRTS, sharedDirtExceptions, soundFiles, sounds } from '../washingBase/config.ts';
import type { Variant } from '../washingBase/variant.ts';

/**
 * The helpers are bound to one folder. A second argument gives the path where it differs from the
 * key.
 */
const { picture, skeleton } = filesIn('static/img/crumbix/games/washing/');
const { sound } = filesIn('static/audio/crumbix/games/washing/');

/**
 * Each name is both the key used in draft.ts and the name of a picture in bathroom.ts, so rename
 * it in all three.
 */
const PICTURES = [
  'bg',
  'plate',
  'drop',
  'stream',
  'suds',
  'box_bg',
  'box_forward',
  'box_back',
  'shadow',
  'box_screen_left',
  'box_screen_right',
];

/**
 * The delays add up along the train: while braking, the third wagon begins 2 * 150 = 300 ms after
 * the first, and while starting, 2 * 50 = 100 ms.
 */
export const train = {
  wheels: { roll: 'wheels', rollBack: 'wheels3', spin: 'wheels4' },
  stops: 'stop',
  stands: 'cabine',
  starts: 'start',
  mascot: 'MASCOT_DRIVE_1_BLINK',
  /** Distance from its stop at which the train begins to brake. */
  near: 100,
  /**
   * Distance by which the wagons rock, in pixels. In `braking` and `starting`, `ms` is the duration of each movement, and `apartMs` is the delay from
   * one wagon to the next.
   */
  rock: 50,
  braking: { ms: 350, apartMs: 150 },
  starting: { ms: 200, apartMs: 50 },
};

/**
 * A kind stands under one dirt only, and the excluded kinds are listed there too. The game's own
 * dirt exceptions follow the shared ones, so they win where a key occurs in both. The three
 * `places` are 182 pixels apart around x = -375, which is the offset of the basin in draft.ts;
 * move them together.
 */
export const variant: Variant = {
  resources: {
    sprites: [...PICTURES.map((key) => picture(key)), ...DIRTS.map((key) => picture(key, `dirt/${key.toLowerCase()}`))],
    spine: [skeleton('tractor'), skeleton('tractor_head')],
    music: [sound(sounds.music, sounds.music.toLowerCase())],
    sound: soundFiles.map(([key, file]) => sound(key, file)),
  },
  kinds: Object.values(P),
  excludedColors: [PersColor.BLACK, PersColor.PURPLE, PersColor.BROWN],
  excludedKinds: [P.Broccoli, P.MushroomWhite, P.LollipopBlue],
  dirt: {
    persDirtTypes: {
      ARBUZIK_GRYAZ_Alpha: [P.CabbageGreen, P.CabbagePurple, P.Cauliflower, P.Coconut, P.Watermelon],
      BANANKA_GRYAZ_Alpha: [P.LollipopBlue, P.LollipopPink, P.Pear],
      KLUBNIKA_GRYAZ_Alpha: [P.Raspberry, P.Strawberry],
      OGUREC_GRYAZ_Alpha: [P.Banana, P.CornBlack, P.CornYellow, P.Cucumber],
      PERCHIK_GRYAZ_Alpha: [P.Bellpepper, P.Carrot, P.Chilipepper, P.EggplantPurple, P.EggplantWhite],
      POMIDOR_GRYAZ_Alpha: [P.Lemon, P.Mafin, P.Melon, P.Pomegranate, P.Potato, P.Tomato],
      REDISKA_GRYAZ_Alpha: [P.RadishBlack, P.RadishPink],
      SHAMPINYON_GRYAZ_Alpha: [P.Broccoli, P.MushroomBrown, P.MushroomWhite],
      TIKVA_GRYAZ_Alpha: [P.Garlic, P.IcecreamPink, P.JellyBlue, P.JellyPink, P.Orange, P.PlumBlue, P.Pumpkin],
      VINOGRAD_GRYAZ_Alpha: [P.BlackberryBlack, P.BlackberryPurple, P.Blueberry, P.GrapesBlue, P.GrapesPink, P.GrapesPurple, P.Mulberry],
      YABLOKO_GRYAZ_Alpha: [P.AppleRed, P.AppleYellow, P.Chocolate, P.Egg, P.Onion],
    },
    persDirtExceptions: {
      ...sharedDirtExceptions,
      chilipepper: { scale: 1.15 },
      watermelon: { scale: 1.5 },
      pomegranate: { y: -50, scale: 1.2 },
    },
    scale: 1.1,
    exceptionScale: 1,
    reportedBy: 'Washing',
    soakMs: 0,
  },
  faucet: { spread: 100, margin: 135, surface: [530, 560], arrow: { x: 0, y: 70 } },
  places: [
    { x: -557, y: 115 },
    { x: -375, y: 125 },
    { x: -193, y: 118 },
  ],
  wagon: { targetBelow: 0, growth: 0.64, raised: 0, depths: [46, 60, 46] },
};
