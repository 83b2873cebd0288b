/*
 * Defines the tractor and the wagon as props whose driving, braking and starting clips have the
 * same names, so that one name can set the whole train in motion. Both emit `start_end` shortly
 * before their starting clip ends, but only the tractor emits `tormoz_end`. In the wagon, the
 * order of the parts is the drawing order: the bench covers the middle passenger, and the body
 * covers all three. `colorClips` gets the back, the bench and the body, which are drawn in white
 * and grey.
 */
import { driversSeat } from '#components/friend/driversSeat';
import { box, smooth } from '#workshop/drawing/path';
import { breathe, clip, event } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { tractorChugs, tractorParts, tractorRolls } from '#workshop/scenery/tractor';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { colorClips } from '../../washingBase/pictures/wagonColors.ts';

const INK = '#4b2a3f';

export const tractor: Prop = {
  name: 'tractor_head',
  ink: INK,
  scale: 0.7,
  skins: { 'TRACTOR/RED': { paint: '#ee4a48' } },
  parts: tractorParts({
    at: [10, 100],
    paint: '@paint',
    hand: 0.5,
    // The driver consists of two pieces, both attached to `body`. `Tractor` names `RUKAV_L` when
    // it creates its `Driver`, so the name has to match there.
    driver: (neck, scale) => [driversSeat(neck, scale)('HEAD', undefined, 'body'), driversSeat(neck, scale)('RUKAV_L', 'RUKAV_L', 'body')],
  }),
  clips: {
    Motor: clip(1, tractorChugs()),
    Traktor_Edet: clip(0.8, tractorRolls(0.8)),
    Traktor_Tormoz: clip(0.7, lurch('frame', 0, 0.7, -4), event(0.7, 'tormoz_end')),
    Traktor_Stoit: clip(2, breathe('frame', 0, 2, 2, 0.008)),
    Traktor_Start: clip(0.7, lurch('frame', 0, 0.7, 4), event(0.65, 'start_end')),
  },
};

/**
 * Passed as the last two arguments of both wheels. `as const` keeps it a pair, which TypeScript
 * needs in order to spread it over separate parameters.
 */
const GREY = ['#e9edf5', '#8f97ab'] as const;

/** A wagon in the colour of its passengers. The passenger in the middle sits higher, behind the two others. */
export const wagon: Prop = {
  name: 'wagon',
  ink: INK,
  scale: 0.7,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [ovalShadow(0, 0, 200, 16)] },
    {
      name: 'hook',
      at: [-200, -92],
      shapes: rod('M-170 -92H-262', 8, '#d8dde8', 8),
    },
    {
      name: 'back',
      at: [0, -80],
      shapes: [{ d: box(0, -160, 372, 76, 30), fill: '#a6a6a6', shade: 0.3, gloss: 0 }],
    },
    { name: 'food2', at: [0, -326], on: 'back', scale: 0.9 },
    {
      name: 'bench',
      at: [0, -80],
      on: 'back',
      shapes: [
        { d: smooth('-92 -268!, 92 -268!, 88 -150!, -88 -150!'), fill: '#f2f2f2', line: 9, shade: 0.3 },
        { d: box(0, -268, 206, 24, 12), fill: '#ffffff', line: 9, shade: 0.3 },
      ],
    },
    { name: 'food1', at: [-122, -204], on: 'back', scale: 0.9 },
    { name: 'food3', at: [122, -204], on: 'back', scale: 0.9 },
    {
      name: 'body',
      at: [0, -80],
      on: 'back',
      shapes: [
        {
          d: smooth('-196 -160!, 196 -160!, 188 -80, 160 -52, -160 -52, -188 -80'),
          fill: '#ffffff',
          shade: 0.3,
          inside: [-66, 66].map((x) => ({ d: `M${x} -160V-50`, line: 7, alpha: 0.2 })),
        },
        { d: box(0, -160, 408, 26, 13), fill: '#ffffff', shade: 0.3 },
      ],
    },
    wheel('wheel_l', [-116, -44], 44, ...GREY),
    wheel('wheel_r', [116, -44], 44, ...GREY),
  ],
  clips: {
    Traktor_Edet: clip(0.8, roll(0, 0.8, -2, 'wheel_l', 'wheel_r'), rattle('back', 0, 0.8, 4)),
    Traktor_Tormoz: clip(0.7, lurch('back', 0, 0.7, -3)),
    Traktor_Start: clip(0.7, lurch('back', 0, 0.7, 3), event(0.65, 'start_end')),
    ...colorClips('back', 'bench', 'body'),
  },
};
