/*
 * Builds the animated tractor, its two trailers and the clips that the `Tractor` class plays.
 * Nearly everything hangs on the part `all`, so moving `all.x` moves the whole train. The clips
 * for one visit join end to end: the entry stops at x 90, braking goes from 90 to 0, starting goes
 * from 0 to -90, and the exit continues from -90. Changing one end without its neighbour would
 * make the train jump.
 */
import { driversSeat } from '#components/friend/driversSeat';
import { box, thick } from '#workshop/drawing/path';
import { clip, event, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { tractorChugs, tractorParts, tractorRolls } from '#workshop/scenery/tractor';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { luggage } from '../../patternsBase/pictures/luggage.ts';

/**
 * The wheels have radius 56 and their centres are 56 above this line, so they touch it.
 */
const GROUND = 716;
const EYES = 462;
/**
 * Distance between places and also the width of an arch, so neighbouring arches touch.
 */
const APART = 234;
/** Distance from the centre of the screen at which the tractor cannot be seen, even on the widest screen. */
const AWAY = 2850;
/**
 * These must equal the names passed to `trailer`, because the clips build part names such as
 * `near_wheel_0` from them.
 */
const TRAILERS = ['near', 'far'];

/** Returns the arch behind a character's place on a trailer. The game hides the arch if the place stays empty. */
const arch = (place: number, on: string, x: number): Part => ({
  name: `cabin${place}`,
  at: [x, 540],
  on,
  shapes: [
    {
      d: box(x, 480, APART, 220, 80),
      fill: '#e5b06c',
      line: 8,
      shade: 0.3,
      inside: [{ d: box(x, 490, APART - 26, 212, 68), fill: '#fff8e6', line: 0 }],
    },
  ],
});

/** A trailer with three places. */
function trailer(name: string, x: number, firstPlace: number): Part[] {
  // For the far trailer at x 650, the places are at 416, 650 and 884 and get the numbers 3 to 5.
  // The near trailer has 0 to 2. The order of the parts below puts a character in front of its
  // arch and the luggage, but behind the side board.
  const places = [-1, 0, 1].map((i) => x + i * APART);
  return [
    {
      name: `${name}_shadow`,
      at: [x, GROUND],
      on: 'all',
      shapes: [ovalShadow(x, GROUND, 350, 18)],
    },
    {
      name,
      at: [x, 640],
      on: 'all',
      shapes: [{ d: thick(`M${x - 320} 620h-110`, 16), fill: '#c9cfdd', line: 8 }],
    },
    ...places.map((px, i) => arch(firstPlace + i, name, px)),
    { name: `luggage${firstPlace + 1}`, at: [x, 540], on: name, shapes: placed(luggage, { x, y: 560 }) },
    ...places.map((px, i): Part => ({ name: `persSlot${firstPlace + i}`, at: [px, EYES], on: name, scale: 0.72 })),
    {
      name: `${name}_side`,
      at: [x, 640],
      on: name,
      shapes: [
        { d: box(x, 596, 700, 96, 22), fill: '@paint', shine: 0.6 },
        { d: box(x, 550, 716, 24, 12), fill: '#ffd34d', line: 9 },
      ],
    },
    ...[-220, 220].map((dx, i) => ({ ...wheel(`${name}_wheel_${i}`, [x + dx, GROUND - 56], 56, '#ffd34d', '#a8701a'), on: 'all' })),
  ];
}

/**
 * The trailers tilt half as far as the tractor: braking uses -4 and -2, starting 4 and 2.
 */
const lean = (angle: number) => [lurch('frame', 0, 0.55, angle), ...TRAILERS.map((name) => lurch(name, 0, 0.55, angle / 2))];

/** A tractor with two trailers, in the lower third of the screen. Each trailer holds one half of the pattern. */
export const tractor: Prop = {
  name: 'tractor',
  ink: '#4b2a3f',
  scale: 0.7,
  skins: { Blue: { paint: '#45a5ee' }, Green: { paint: '#4fbf6a' }, Red: { paint: '#ee4a48' } },
  parts: [
    { name: 'all', at: [0, GROUND] },
    ...trailer('far', 650, 3),
    ...trailer('near', -100, 0),
    ...tractorParts({
      at: [-732, GROUND],
      paint: '@paint',
      on: 'all',
      hand: 0.25,
      // `OSNOVA` is also the name that the `Tractor` class gives to `Driver` for `BODY`, so both
      // must agree.
      driver: (neck, scale) => [driversSeat(neck, scale)('BODY', 'OSNOVA', 'body'), driversSeat(neck, scale)('HEAD', undefined, 'body')],
    }),
  ],
  clips: {
    TRAKTOR_IN: clip(2.3667, move({ 'all.x': `0 ${AWAY} line, 2.3667 90` }), event(2.3667, 'moveToCenter')),
    Traktor_Tormoz: clip(0.55, move({ 'all.x': '0 90 rise, 0.3 -14, 0.55 0' }), ...lean(-4)),
    Traktor_Start: clip(0.55, move({ 'all.x': '0 0, 0.25 16 fall, 0.55 -90' }), ...lean(4)),
    TRAKTOR_OUT: clip(2.1333, move({ 'all.x': `0 -90 line, 2.1333 ${-AWAY}` }), event(2.1333, 'moveToOut')),
    Traktor_Edet: clip(
      1,
      tractorRolls(1),
      tractorChugs(),
      ...TRAILERS.flatMap((name) => [roll(0, 1, -2, `${name}_wheel_0`, `${name}_wheel_1`), rattle(`${name}_side`, 0, 1, 3)]),
    ),
    Traktor_Stoit: clip(1, tractorChugs()),
  },
};
