/*
 * Builds the skeletons of the train, its jet flames and the star above the funnel. The train has
 * one root part, `all`, which the clips move as a whole, while the engine and the cars hover and
 * lean separately below it. The clips join end to end: TRAIN_CONTROL_IN leaves `all.x` at 90,
 * where TRAIN_stop begins, and TRAIN_start leaves it at -80, where TRAIN_CONTROL_OUT begins. If
 * only one of two such values changes, the train jumps. The slot names are a contract with the
 * Train class, which looks them up by name.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, softStar, thick } from '#workshop/drawing/path';
import { clip, hold, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { glowingStar, jetFlame, STAR_COLORS } from '#workshop/scenery/space';
import { lurch } from '#workshop/scenery/vehicle';
import { luggage } from '../../patternsBase/pictures/luggage.ts';

/**
 * Metal of the nozzles, the couplings and the funnel.
 */
const STEEL = '#8f97c4';
/**
 * Shared by the domes and the window of the cab, so that all the glass looks alike.
 */
const GLASS = '#dff6ff';
/**
 * Distance between the middles of two neighbouring places in a car. A dome is 6 pixels narrower,
 * 158, which leaves a small gap between domes.
 */
const APART = 164;
/** Distance of the train from its stop at which it is outside the widest screen. */
const AWAY = 2000;
/**
 * The order runs from the front of the train to its end, and the index becomes the delay in
 * `lean`. The names must match the parts, because the clips build their track names from them.
 */
const CARS = ['engine', 'near', 'far'];

/**
 * The shadow hangs on `all`, so it travels with the train but stays level while the body bobs. The
 * second part has no shapes: it is a joint that carries the body, so that bobbing moves the joint
 * and leaning turns the body without the two sharing a track.
 */
const hovers = (name: string, x: number, half: number): Part[] => [
  {
    name: `${name}_shadow`,
    at: [x, 212],
    on: 'all',
    shapes: [ovalShadow(x, 212, half, 12, '#2c2160')],
  },
  { name: `${name}_hover`, at: [x, 70], on: 'all' },
];

/** Returns the glass dome over a character's place in a car. The game hides it if the place is not part of the pattern. */
const dome = (place: number, on: string, x: number): Part => ({
  name: `cabin${place}`,
  at: [x, 40],
  on,
  shapes: [{ d: box(x, -32, APART - 6, 200, 76), fill: GLASS, line: 6, lineColor: '#6f8fd0', shade: 0.25, shine: 1 }],
});

/** A car with three places. */
function car(name: string, x: number, number: number): Part[] {
  // For the near car at x = -100, the places are at -264, -100 and 64. Numbering continues over
  // the cars: car 0 has places 0 to 2 and nozzles 0 and 1, car 1 has places 3 to 5 and nozzles 2
  // and 3.
  const places = [-1, 0, 1].map((i) => x + i * APART);
  const nozzles = [x - 130, x + 130];
  return [
    ...hovers(name, x, 230),
    ...nozzles.map((px, i): Part => ({ name: `LightSlot${number * 2 + i}`, at: [px, 122], on: name })),
    {
      name,
      at: [x, 70],
      on: `${name}_hover`,
      shapes: [
        { d: thick(`M${x - 220} 70h-80`, 14), fill: STEEL, line: 6 },
        ...nozzles.map((px) => ({ d: smooth(`${px - 22} 96!, ${px + 22} 96!, ${px + 36} 130!, ${px - 36} 130!`), fill: STEEL, line: 6 })),
      ],
    },
    ...places.map((px, i) => dome(number * 3 + i, name, px)),
    { name: `luggage${number * 3 + 1}`, at: [x, 40], on: name, shapes: placed(luggage, { x, y: 44, scale: 0.72 }) },
    ...places.map((px, i): Part => ({ name: `persSlot${number * 3 + i}`, at: [px, -10], on: name, scale: 0.31 })),
    {
      name: `${name}_hull`,
      at: [x, 70],
      on: name,
      shapes: [
        {
          d: smooth(`${x - 246} 40!, ${x + 246} 40!, ${x + 238} 80, ${x + 196} 108, ${x - 196} 108, ${x - 238} 80`),
          fill: '@paint',
          line: 7,
          shine: 0.7,
        },
        { d: box(x, 40, 506, 18, 9), fill: '#ffffff', line: 6, shade: 0.4 },
        ...places.map((px) => ({ d: ellipse(px, 78, 13), fill: '#7fe6fa', line: 5, shine: 1 })),
      ],
    },
  ];
}

/** A rocket with the funnel and the cab of a steam engine. */
const engine: Shape[] = [
  { d: smooth('-520 90!, -420 90!, -392 156!, -452 144'), fill: '#ff6b6b', line: 7 },
  { d: smooth('-614 10!, -616 -28, -630 -54!, -566 -54!, -580 -28, -582 10!'), fill: STEEL, line: 7 },
  { d: box(-468, -8, 124, 120, 22), fill: '@paint', line: 7 },
  { d: box(-468, -12, 98, 84, 20), fill: GLASS, line: 6, shine: 1 },
  { d: box(-468, -72, 150, 22, 10), fill: '#ff6b6b', line: 7 },
  {
    d: smooth('-704 58!, -660 14, -580 -4, -480 22!, -398 22!, -398 100!, -480 116, -580 120, -660 102'),
    fill: '@paint',
    line: 7,
    shine: 1,
    inside: [{ d: ellipse(-712, 58, 72, 90), fill: '#ff6b6b', line: 6 }],
  },
  { d: ellipse(-574, 58, 32), fill: '#ffffff', line: 6, shade: 0.4 },
  { d: ellipse(-574, 58, 21), fill: '#7fe6fa', line: 5, shine: 1 },
];

/**
 * The movement passes down the train: each car begins and ends 0.06 seconds after the one in
 * front. The last one runs from 0.12 to 0.7, which is exactly the length of the clips that use it,
 * so a further car would need longer clips. The cars lean half as far as the engine, for example 3
 * for an angle of 6.
 */
const lean = (angle: number) => CARS.map((name, i) => lurch(name, i * 0.06, 0.58 + i * 0.06, name === 'engine' ? angle : angle / 2));

/** An engine and two cars. Each car holds one half of the pattern. */
export const train: Prop = {
  name: 'tractor',
  ink: '#35265e',
  scale: 1,
  skins: { pink: { paint: '#ff8fc8' }, yellow: { paint: '#ffd34d' }, gray: { paint: '#d3d9ea' } },
  parts: [
    { name: 'all', at: [0, 0] },
    ...car('far', 440, 1),
    ...car('near', -100, 0),
    ...hovers('engine', -545, 150),
    { name: 'BigStarSlot', at: [-598, -102], on: 'engine' },
    { name: 'engine', at: [-545, 70], on: 'engine_hover', shapes: engine },
    { name: 'Mascot', at: [-443, -112], on: 'engine', scale: 0.5 },
  ],
  clips: {
    TRAIN_CONTROL_IN: clip(2.2, move({ 'all.x': `0 ${AWAY} line, 2.2 90`, 'all.y': '0 -40, 2.2 0' })),
    TRAIN_stop: clip(0.7, move({ 'all.x': '0 90 rise, 0.4 -10, 0.7 0' }), ...lean(-6)),
    TRAIN_stoit: clip(3, ...CARS.map((name, i) => swing(`${name}_hover.y`, 0, 3, 1, i % 2 ? 5 : -5))),
    TRAIN_start: clip(0.7, move({ 'all.x': '0 0, 0.35 16 fall, 0.7 -80' }), ...lean(6)),
    TRAIN_CONTROL_OUT: clip(1.9, move({ 'all.x': `0 -80 line, 1.9 ${-AWAY}`, 'all.y': '0 0, 1.9 -40' })),
  },
};

/** A jet flame that points down from (0, 0). */
export const flame: Shape[] = jetFlame(-8, 28, 96);

/**
 * The height swings between 0.85 and 1.12 times `length`: for a length of 1.25, between about 1.06
 * and 1.4. The `lean` here is the angle of the flame and hides the function of the same name
 * above.
 */
const flicker = (seconds: number, length: number, lean: number) =>
  clip(
    seconds,
    swing('flame.high', 0, seconds, 2, length * 1.12, length * 0.85, length),
    hold('flame.turn', 0, seconds, lean - 3, seconds / 3, lean),
  );

/**
 * The clips differ in pace, length and angle but drive the same part, so a flame can switch
 * between them without changing its shapes.
 */
export const fire: Prop = {
  name: 'fire',
  scale: 1,
  parts: [{ name: 'flame', at: [0, 0], shapes: flame }],
  clips: { FIRE_stoit: flicker(0.9, 0.75, 0), FIRE_letit: flicker(0.4, 1.25, -14), FIRE_edet: flicker(0.5, 1.1, -28) },
};

/** The star that turns above the funnel. */
export const bigStar: Prop = {
  name: 'star',
  scale: 1,
  parts: [
    {
      name: 'star',
      at: [0, 0],
      shapes: [...glowingStar(46, STAR_COLORS.YELLOW), { d: softStar(5, 46, 25), line: 5, lineColor: '#d98a1e' }],
    },
  ],
  clips: { BIG_STAR_CYCLE: clip(5, move({ 'star.turn': '0 0 line, 5 360' }), swing('star.y', 0, 5, 2, -8, 2)) },
};
