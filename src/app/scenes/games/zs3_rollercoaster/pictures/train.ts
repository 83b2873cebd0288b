import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, thick } from '#workshop/drawing/path';
import { type Clip, clip, event, type Key, type Moves, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { wheel } from '#workshop/scenery/vehicle';
import { CAR_PLACES, carColor, trainPlace } from '../layout.ts';
import { LAP, STATION_Y, type Stand, standAt, wayInStation } from './track.ts';

const INK = '#4b2a5f';
const places = Array.from({ length: CAR_PLACES }, (_, i) => i + 1);

/** Parts of a car, which faces left and stands on the rail at (0, 0). */
export const backrest: Shape = { d: box(78, -160, 40, 110, 20), fill: '#fff0cf', line: 7 };
export const carBody = (fill: string): Shape => ({
  d: smooth('-96 -138!, 0 -132, 100 -140!, 102 -70, 78 -30!, -76 -30!, -102 -70'),
  fill,
  line: 7,
  shine: 0.8,
});
export const carWheels: Shape[] = [-66, 66].flatMap((x) => wheel('', [x, -22], 22).shapes!);

/** Marks the open car with a bright rim around it, and with rays over its empty seat. */
const here: Shape[] = [
  ...[
    { line: 62, lineColor: '#ffc400' },
    { line: 42, lineColor: '#fffbe0' },
  ].flatMap((rim) => [carBody('#ffffff'), backrest].map(({ d }) => ({ d, ...rim }))),
  ...['M-50 -220l-20 -38', 'M-6 -230v-44', 'M38 -220l20 -38'].flatMap((d) => rod(d, 16, '#ffe03d', 6)),
  ...carWheels,
];

export const car: Prop = {
  name: 'train_car',
  ink: INK,
  scale: 0.75,
  skins: Object.fromEntries(
    places.map((skin) => [
      `Train_car_${skin}`,
      { paint: carColor(skin), nose: skin === 1 ? '#ffd23c' : '', lamp: skin === 1 ? '#ffffff' : '' },
    ]),
  ),
  parts: [
    { name: 'glow', at: [0, -130], hidden: true, shapes: here },
    { name: 'backrest', at: [0, -130], shapes: [backrest] },
    { name: 'Pers', at: [-4, -120] },
    {
      name: 'bar',
      at: [-84, -130],
      shapes: [
        { d: thick('M-84 -130Q-86 -158 -52 -156', 13), fill: '#e4e6f5', line: 5 },
        { d: ellipse(-48, -155, 13), fill: '#ff6b5e', line: 5 },
      ],
    },
    {
      name: 'body',
      at: [0, -30],
      shapes: [
        { d: smooth('-80 -134!, -124 -116, -150 -72, -134 -38, -70 -30!'), fill: '@nose', line: 7, shine: 1 },
        { d: star(-124, -78, 17), fill: '@lamp', line: 0 },
        carBody('@paint'),
        { d: ellipse(0, -83, 60, 44), fill: '#ffffff', line: 0 },
      ],
    },
    { name: 'Number', at: [0, -82] },
  ],
  clips: {
    Wagon_Start: clip(0.4, move({ 'bar.turn': '0 0, 0.25 -68, 0.4 -55', 'bar.y': '0 0, 0.3 -8' }), { show: { glow: [[0, 'glow']] } }),
    Wagon_Stop: clip(0.3, move({ 'bar.turn': '0 -55, 0.2 6, 0.3 0', 'bar.y': '0 -8, 0.2 0' }), show('glow', 0, 0.1, 'glow', null)),
  },
};

/** `PITCH` is the distance between neighbouring cars in the park. `restX` returns the x of a car in the station. */
const PITCH = 118;
const restX = (place: number) => -115 + (place - 5.5) * PITCH;
const STEP = 80;

/** Point at the back of a car where its coupling begins. */
const HINGE = { x: 90, y: -44 };
/** The coupling behind a car. It is so long that it reaches the next car even on top of a hill, where the cars lean apart. */
const coupling: Shape = { d: box(HINGE.x + 58, HINGE.y, 116, 16, 6), fill: '#8a82a3', line: 5 };

/** Lets a car turn round at once where its width changes sign. In between, it would be as thin as a line. */
const flipped = (widths: Key[]): Key[] =>
  widths.flatMap((key, i) => {
    const [time, wide] = key;
    const before = widths[i - 1]?.[1] ?? wide;
    return before * wide < 0 ? [[time - 0.002, before, 'line'], key] : [key];
  });

/**
 * Returns the movement of the train along the track. `from` and `to` are distances from its place in the station. The train is slow on hills and fast
 * in valleys.
 */
function journey(seconds: number, from: number, to: number, { starts = false, stops = false }, ...more: Moves[]): Clip {
  const steps = Math.round((to - from) / STEP);
  const ways = Array.from({ length: steps + 1 }, (_, i) => from + ((to - from) * i) / steps);
  let total = 0;
  const times = ways.map((way, i) => {
    const middle = way - STEP / 2;
    const calm = Math.min(1, starts ? (middle - from) / 900 : 1, stops ? (to - middle) / 1100 : 1);
    if (i) total += 1 / Math.sqrt(calm) / (1 + standAt(wayInStation(restX(4)) + middle).y / 3000);
    return total;
  });
  const channels = places.flatMap((place) => {
    const standsOf = (car: number) => ways.map((way) => standAt(wayInStation(restX(car)) + way));
    const [stands, nexts] = [standsOf(place), standsOf(place + 1)];
    const keys = (channel: string, values: number[]) => {
      const all = values
        .map((value, i): Key => [(seconds * times[i]!) / total, value, 'line'])
        .filter(([, value], i) => value !== values[i - 1] || value !== values[i + 1]);
      return [channel, channel.endsWith('.wide') ? flipped(all) : all];
    };
    const inTrain = (distance: number) => Math.round(distance / trainPlace.scale);
    const turnsRound = ({ wide }: Stand) => Math.abs(wide) < 1;
    return Object.entries({
      [`place_${place}.x`]: stands.map(({ x }) => inTrain(x - restX(place))),
      [`place_${place}.y`]: stands.map(({ y }) => inTrain(y - STATION_Y)),
      [`place_${place}.turn`]: stands.map(({ turn }) => Math.round(turn)),
      [`place_${place}.wide`]: stands.map(({ wide }) => +wide.toFixed(2)),
      // In a tight bend, the next car is above or below, and the coupling is folded away behind its own car.
      [`COUPLING_${place}.wide`]: stands.map((stand, i) => (turnsRound(stand) || turnsRound(nexts[i]!) ? -1 : 1)),
    }).map(([channel, values]) => keys(channel, values));
  });
  return clip(seconds, { move: Object.fromEntries(channels) }, ...more);
}

/** Distance after which the first part of the ride ends, on the first climb of the second lap. From there on, the camera shows the whole track. */
const HANDOVER = LAP + 520;

export const train: Prop = {
  name: 'train',
  ink: INK,
  scale: 0.7,
  parts: places.flatMap((place): Part[] => {
    const [x, y] = [
      Math.round((restX(place) - trainPlace.x) / trainPlace.scale),
      Math.round((STATION_Y - trainPlace.y) / trainPlace.scale),
    ];
    const on = `place_${place}`;
    return [
      { name: on, at: [x, y] },
      { name: `COUPLING_${place}`, at: [x + 1.1 * HINGE.x, y + 1.1 * HINGE.y], on, shapes: placed([coupling], { x, y, scale: 1.1 }) },
      { name: `WHEEL_${place}`, at: [x, y], on, shapes: placed(carWheels, { x, y, scale: 1.1 }) },
      { name: `Cube${place}`, at: [x, y], on },
    ];
  }),
  clips: {
    Train_In: journey(3, -1700, 0, { stops: true }),
    Train1: journey(18, 0, HANDOVER, { starts: true }),
    Train2: journey(14, HANDOVER, 2 * LAP, { stops: true }, event(11.5, 'Zoom_In')),
  },
};
