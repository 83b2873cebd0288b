/*
 * Describes the saucer as a jointed figure: shapes, the parts that carry them, and the clips that
 * move, light or fade those parts. Everything but the shadow hangs on `ship`, so a swing of the
 * ship takes the rest along while the shadow stays on the ground. The game finds the slots
 * `BODY_mesh`, `seats` and `ETIKETKA` by name, so these names must match on both sides. The icon
 * reuses the cabin, hull and lamps.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, sym } from '#workshop/drawing/path';
import { type Clip, clip, type Moves, show, swing, together } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { lurch } from '#workshop/scenery/vehicle';

const INK = '#33306b';
/**
 * One outline for the cabin and the glass, so that the glass fits exactly over the inside.
 */
const DOME = sym('0 -160, 142 -134, 224 -10, 238 190!, 0 190');

/** The dome's inside, in warm light. */
export const cabin: Shape[] = [
  {
    d: DOME,
    fill: '#fff0c4',
    line: 9,
    lineColor: INK,
    shade: 0.3,
    gloss: 0,
    inside: [{ d: ellipse(0, 40, 170, 130), fill: '#fffdf0', line: 0, blur: 40 }],
  },
];
/**
 * Drawn after the seats and the characters, so it is almost clear and shows mainly as a streak of
 * light.
 */
const glass: Shape[] = [
  { d: DOME, fill: '#8fe3ff', line: 0, alpha: 0.07 },
  { d: 'M-186 60Q-176 -60 -90 -96', line: 16, lineColor: '#ffffff', alpha: 0.8 },
];
export const hull = (paint: string): Shape[] => [
  { d: ellipse(0, 286, 190, 76), fill: '#7d6be0', line: 9, lineColor: INK },
  { d: sym('0 160, 190 160, 262 196, 290 238, 200 290, 0 304'), fill: paint, line: 9, lineColor: INK, shine: 1 },
];

/**
 * Runs from left to right, and the index sets both the name and the timing of a lamp. In
 * `UFO_LIGHTS_migaet`, lamp 0 goes on at 0 s and lamp 3 at 0.6 s. Lamp 3 is off again at 0.8 s,
 * before the clip ends at 0.85 s.
 */
export const LAMPS = [
  [-240, 224],
  [-172, 244],
  [172, 244],
  [240, 224],
] as const;

/**
 * The `lit` picture replaces the plain one while the lamp flashes. Its blurred glow comes first,
 * so it lies behind the bright disc.
 */
const lamp = ([x, y]: (typeof LAMPS)[number], i: number): Part => ({
  name: `lamp_${i}`,
  at: [x, y],
  on: 'ship',
  shapes: [{ d: ellipse(x, y, 21), fill: '#ff9f68', line: 6, shine: 0.8 }],
  more: {
    lit: [
      { d: ellipse(x, y, 38), fill: '#fff3a0', line: 0, alpha: 0.8, blur: 8 },
      { d: ellipse(x, y, 21), fill: '#fffbd0', line: 6, shade: 0 },
    ],
  },
});

/** Lights the lamps. `moments` returns the times at which a lamp goes on. It goes off after a fifth of a second. */
const flashing = (moments: (lamp: number) => number[]): Moves =>
  together(...LAMPS.flatMap((_, i) => moments(i).map((from) => show(`lamp_${i}`, from, from + 0.2, 'lit', `lamp_${i}`))));

/**
 * The last two digits of a tint are its opacity: going from `ffffffff` to `ffffff00` makes the
 * glass vanish without changing its colour.
 */
const fadeGlass = (from: string, to: string): Clip => {
  const glass: [number, string][] = [
    [0, from],
    [0.6, to],
  ];
  return clip(0.6, { tint: { glass } });
};

/** A flying saucer that hovers above its shadow. It has a large label, and five seats under a glass dome that disappears while it is open. */
export const saucer: Prop = {
  name: 'ufo',
  ink: INK,
  scale: 0.75,
  skins: { coral: { paint: '#ff7f6b' }, yellow: { paint: '#ffcf45' }, turquoise: { paint: '#45cfc0' } },
  parts: [
    { name: 'shadow', at: [0, 466], shapes: [ovalShadow(0, 466, 230, 22, '#a8604a')] },
    { name: 'ship', at: [0, 220], shapes: cabin },
    { name: 'seats', at: [0, 44], on: 'ship' },
    { name: 'BODY_mesh', at: [0, 44], on: 'ship' },
    { name: 'glass', at: [0, -160], on: 'ship', shapes: glass },
    {
      name: 'hull',
      at: [0, 220],
      on: 'ship',
      shapes: [...hull('@paint'), { d: ellipse(0, 298, 122), fill: '#fffdf4', line: 12, lineColor: '#ffc53d', shade: 0.2 }],
    },
    ...LAMPS.map(lamp),
    { name: 'ETIKETKA', at: [0, 296], on: 'ship' },
  ],
  clips: {
    UFO_edet_R: clip(1.25, swing('ship.y', 0, 1.25, 1, -14), swing('ship.turn', 0, 1.25, 1, 4, -1)),
    UFO_start_L: clip(0.7, lurch('ship', 0, 0.7, -9)),
    UFO_start_R: clip(0.7, lurch('ship', 0, 0.7, 9)),
    UFO_KRISHKA_UP: fadeGlass('ffffffff', 'ffffff00'),
    UFO_KRISHKA_DOWN: fadeGlass('ffffff00', 'ffffffff'),
    UFO_LIGHTS_migaet: clip(
      0.85,
      flashing((i) => [i * 0.2]),
    ),
    UFO_LIGHTS_migaet2: clip(
      0.9,
      flashing(() => [0, 0.35, 0.68]),
    ),
    UFO_LIGHTS_migaet3: clip(
      1.1,
      flashing((i) => (i % 2 ? [0.25, 0.75] : [0, 0.5])),
    ),
  },
};
