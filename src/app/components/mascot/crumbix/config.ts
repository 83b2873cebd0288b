/** Files, animations and sounds of the mascot. */
import { ItemCatalogue } from './catalogue.ts';

export interface MascotConfig {
  /** Packs that contain the files below. */
  packs?: readonly string[];
  /** Skeletons to load. One of them must have the key "mascot". */
  animations: readonly { key: string; textures: readonly string[]; json: string; atlas: string }[];
  atlases: readonly { key: string; json: string; texture: string }[];
  sounds: readonly { key: string; path: string }[];
  originalScale: number;
  /** Animations that the mascot plays one after the other to show what it can do. Only the values are used. */
  animationsMap: Readonly<Record<string, string>>;
  /** For each event of the skeleton, the sounds from which one is chosen at random. */
  soundsMap: Readonly<Record<string, readonly string[]>>;
}

export const MASCOT_PICTURES = 'img/crumbix/mascot/';
export const MASCOT_SOUNDS = 'audio/crumbix/mascot/';

export const BabyAnimation = {
  Static: 'BABY_STATIC',
  Happy: 'BABY_HAPPY',
  Bite: 'BABY_BITE',
  Unhappy: 'BABY_UNHAPPY',
  Lick: 'BABY_LICK',
  Blink: 'BABY_BLINK',
  Laugh: 'BABY_LAUGH',
  LookAround: 'BABY_LOOK_AROUND',
} as const;

/** Measurements of the mascot's baby in the skeleton's units, relative to the point on which it sits. */
export const BABY = {
  mouth: { x: 0, y: -388 },
  /** Centre and size of the white area on the bib. */
  bib: { x: 0, y: -268, width: 190, height: 130 },
} as const;

const soundsMap = {
  ev_shoot: ['mascot_shot'],
  ev_glad: ['mascot_glad'],
  ev_cross: ['mascot_cross'],
  ev_call: ['mascot_call'],
  ev_look: ['mascot_look'],
  ev_beep: ['mascot_beep'],
  ev_baby_glad: ['mascot_baby_glad_0', 'mascot_baby_glad_1'],
  ev_baby_laugh: ['mascot_baby_laugh'],
  ev_baby_bite: ['mascot_baby_bite'],
  ev_baby_lick: ['mascot_baby_lick'],
  ev_baby_no: ['mascot_baby_no'],
} as const;
export type MascotCue = keyof typeof soundsMap;
export type MascotSound = (typeof soundsMap)[MascotCue][number];

const FOLDER = `static/${MASCOT_PICTURES}`;
const skeleton = (key: string, file: string) => ({ key, textures: [`${file}.png`], json: `${file}.json`, atlas: `${file}.atlas` });

/** The mascot without clothes. */
export const mascotConfig: MascotConfig = {
  packs: [`${FOLDER}mascot.pack`],
  animations: [skeleton('mascot', `${FOLDER}mascot`)],
  atlases: [],
  sounds: Object.values(soundsMap).flatMap((keys) => keys.map((key) => ({ key, path: `static/${MASCOT_SOUNDS}${key}.mp3` }))),
  originalScale: 0.65,
  animationsMap: {
    call: 'MASCOT_ZOV',
    point: 'MASCOT_POINT_STAND_IK',
    help: 'MASCOT_HELP_2',
    cross: 'MASCOT_ANGRY',
    glad: 'MASCOT_HAPPY_3',
  },
  soundsMap,
};

/** The mascot with its guns, but without clothes. */
export const armedMascotConfig: MascotConfig = {
  ...mascotConfig,
  animations: [...mascotConfig.animations, ...[...ItemCatalogue.gun.keys()].map((gun) => skeleton(gun, `${FOLDER}wardrobe/${gun}`))],
};

/** The mascot with everything that it can wear and hold. The picture with all clothes takes 11 MB of memory. */
export const dressedMascotConfig: MascotConfig = {
  ...armedMascotConfig,
  packs: [`${FOLDER}mascot.pack`, `${FOLDER}wardrobe.pack`],
  atlases: [{ key: 'mascot_clothes', json: `${FOLDER}wardrobe/clothes.json`, texture: `${FOLDER}wardrobe/clothes.png` }],
};
