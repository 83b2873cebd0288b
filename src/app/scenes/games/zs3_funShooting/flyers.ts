/** Everything that flies through the sky. The pictures are generated from this table too, so this file must not import the engine. */

export interface SkyObjectOptions {
  spine: string;
  idleAnim: string;
  hitAnims: readonly string[];
  /** Slots that get a random colour. Only birds have such slots. When a bird is hit, it changes its colour and flies on. */
  slots: readonly string[];
  idleSound?: string;
  hitSounds: readonly string[];
  /** Speed relative to the speed of a balloon. 2 is twice as fast. */
  haste: number;
  /** Whether the hit animations play one after the other. By default, they play at the same time. */
  inTurn?: boolean;
}

const feathers = (name: string) => [1, 2, 3, 4, 5].map((i) => name + i);
const LARGE_BIRD = ['BROV_R', 'BROV_L', 'RUKA_R1', 'RUKA_R_2', 'RUKA_L1', 'RUKA_L_2', 'GOLOVA', 'TELO', 'TAIL'];

const bird = (spine: string, idleAnim: string, cry: number, haste: number, slots: string[]): SkyObjectOptions => ({
  spine,
  idleAnim,
  hitAnims: [`${idleAnim}_NEW`],
  slots,
  hitSounds: [`bird${cry}_hit`],
  haste,
});

const craft = (spine: string, idleAnim: string, haste: number, hitAnims: string[]): SkyObjectOptions => ({
  spine,
  idleAnim,
  hitAnims,
  slots: [],
  idleSound: `${spine}_fly`,
  hitSounds: [`${spine}_hit`],
  haste,
});

export const skyObjects = {
  bird: bird('bird', 'BIRDS_LITTLE', 1, 1.2, [
    ...['BROV_R', 'BROV_L', 'VEKO_R', 'VEKO_L', 'RUKA_R', 'RUKA_R1', 'RUKA_L', 'TELO', 'TAIL'],
    ...feathers('PERO'),
  ]),
  eagle: bird('eagle', 'OREL', 3, 1.4, [...LARGE_BIRD, 'VEKO2_R', 'VEKO1_R', 'VEKO1_L', 'VOROTNIK', ...feathers('PERO')]),
  pelican: bird('pelican', 'PELIKAN', 4, 1.2, [...LARGE_BIRD, 'VEKO_R', 'VEKO_L', ...feathers('PERO_')]),
  airplane: { ...craft('airplane', 'SAMOLET', 2, ['Samolyot_Out_1', 'Stars']), inTurn: true },
  duck: bird('duck', 'UTKA', 6, 1.1, [...LARGE_BIRD, ...feathers('PERO')]),
  kite: craft('kite', 'ZMEY', 1.3, ['ZMEY_Out']),
  helicopter: craft('helicopter', 'VERTOLYOT', 2, ['Vertolyot_Out_1', 'Vzriv']),
} satisfies Record<string, SkyObjectOptions>;

/**
 * Animations and sounds of a balloon. The first hit animation and sound are for a balloon with the correct number, and the second ones for all other
 * balloons.
 */
export const balloonOptions: SkyObjectOptions = {
  spine: 'balloon',
  idleAnim: 'SHAR',
  hitAnims: ['SHAR_Out', 'SHAR_Out_1'],
  slots: [],
  hitSounds: ['balloon_hit', 'balloon_up'],
  haste: 1,
};

/** Colours of the balloons, by the name of their skin. The yellow numbers can be read on all of them. */
export const BALLOON_COLORS = { Red: '#ff5f5a', Blue: '#3f97ee', Green: '#43b35c', Violet: '#a06be0', Pink: '#f7699f' };

/** Position of a balloon's rider in its slot, where y points up, and the scale of this slot. */
export const RIDER_DY = -250;
export const RIDER_SCALE = 0.28;

export const NUMBERS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
