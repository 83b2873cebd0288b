import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, thick } from '#workshop/drawing/path';
import { type Clip, clip, event, type Key, type Moves, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { wheel } from '#workshop/scenery/vehicle';
import { CAR_PLACES, carColor, trainPlace } from '../layout.ts';
import { LAP, STATION_Y, type Stand, standAt, wayInStation } from '../track.ts';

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
const STEP = 20;

/** Scale of the cars in the train. */
const CAR = 1.1;
/** Distance of the axles from the middle of a car, in the park. */
const AXLE = 66 * CAR * trainPlace.scale;
/** Points at which the couplings begin, in front of a car and behind it. Between two cars on a level track, a coupling is `LINK` long. */
const HINGE = { x: 90 * CAR, y: -44 * CAR };
const LINK = PITCH / trainPlace.scale - 2 * HINGE.x;
const coupling: Shape = { d: box(HINGE.x + LINK / 2, HINGE.y, LINK + 16, 18, 6), fill: '#8a82a3', line: 5.5 };

const isInRun = ({ wide }: Stand) => Math.abs(wide) === 1;

/** Returns the position of a car after this distance. Both of its axles are on the rail. */
function carAt(way: number): Stand {
  const [front, back] = [standAt(way + AXLE), standAt(way - AXLE)];
  if (!isInRun(front) || !isInRun(back)) return standAt(way);
  return { ...front, x: (front.x + back.x) / 2, y: (front.y + back.y) / 2, turn: (front.turn + back.turn) / 2 };
}

/** Returns the angle and the relative length of the coupling between a car and the next one. In a tunnel, it has no length. */
function link(car: Stand, next: Stand): { turn: number; wide: number } {
  if (!isInRun(car) || !isInRun(next)) return { turn: 0, wide: 0 };
  const turned = (x: number, y: number, angle: number) => {
    const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    return { x: x * cos - y * sin, y: x * sin + y * cos };
  };
  const hinge = turned(-next.wide * HINGE.x, HINGE.y, next.turn);
  const seen = turned((next.x - car.x) / trainPlace.scale + hinge.x, (next.y - car.y) / trainPlace.scale + hinge.y, -car.turn);
  const [x, y] = [car.wide * seen.x - HINGE.x, seen.y - HINGE.y];
  return { turn: (Math.atan2(y, x) * 180) / Math.PI, wide: Math.hypot(x, y) / LINK };
}

/** Leaves out the keys that are not needed, because the value there differs by at most `tolerance` from a straight line between the others. */
function thinned(keys: readonly (readonly [time: number, value: number])[], tolerance: number): Key[] {
  const kept = [0];
  for (let i = 2; i < keys.length; i++) {
    const from = kept.at(-1)!;
    const [[start, first], [end, last]] = [keys[from]!, keys[i]!];
    const isStraight = keys
      .slice(from + 1, i)
      .every(([time, value]) => Math.abs(first + ((last - first) * (time - start)) / (end - start) - value) <= tolerance);
    if (!isStraight) kept.push(i - 1);
  }
  return [...kept, keys.length - 1].map((i) => [keys[i]![0], keys[i]![1], 'line']);
}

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
    const standsOf = (car: number) => ways.map((way) => carAt(wayInStation(restX(car)) + way));
    const [stands, nexts] = [standsOf(place), standsOf(place + 1)];
    const links = stands.map((stand, i) => link(stand, nexts[i]!));
    const tracks: [channel: string, values: number[], tolerance: number][] = [
      [`place_${place}.x`, stands.map(({ x }) => (x - restX(place)) / trainPlace.scale), 1.6],
      [`place_${place}.y`, stands.map(({ y }) => (y - STATION_Y) / trainPlace.scale), 1.6],
      [`place_${place}.turn`, stands.map(({ turn }) => turn), 1],
      [`place_${place}.wide`, stands.map(({ wide }) => wide), 0.05],
      [`COUPLING_${place}.turn`, links.map(({ turn }) => turn), 4],
      [`COUPLING_${place}.wide`, links.map(({ wide }) => wide), 0.1],
    ];
    return tracks.map(([channel, values, tolerance]) => [
      channel,
      thinned(
        values.map((value, i) => [(seconds * times[i]!) / total, value]),
        tolerance,
      ),
    ]);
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
      { name: `COUPLING_${place}`, at: [x + HINGE.x, y + HINGE.y], on, shapes: placed([coupling], { x, y }) },
      { name: `WHEEL_${place}`, at: [x, y], on, shapes: placed(carWheels, { x, y, scale: CAR }) },
      { name: `Cube${place}`, at: [x, y], on },
    ];
  }),
  clips: {
    Train_In: journey(3, -1700, 0, { stops: true }),
    Train1: journey(18, 0, HANDOVER, { starts: true }),
    Train2: journey(14, HANDOVER, 2 * LAP, { stops: true }, event(11.5, 'Zoom_In')),
  },
};
