/*
 * Describes the wagon as named parts and the clips that move them. Handle, driver, bag and side
 * hang on `body`, so shaking the body takes them along, while the wheels and the shadow are
 * separate and keep to the ground. The wheels have their centre at y = -44 and a radius of 44,
 * which puts their lowest point at 0. The bag comes before the side in the list, so the side
 * covers its lower part. The clips refer to parts by name, so a renamed wheel must be renamed in
 * `roll` too.
 */
import { box, smooth, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { duckling } from '#workshop/scenery/duckling';
import { groundShadow } from '#workshop/scenery/plain';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { fish } from '#workshop/scenery/water';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { cartClips } from '../../aquariumBase/pictures/cartClips.ts';
import { bagLook } from './crab.ts';

const PAINT = '#ffc93d';
/**
 * The same colour as CORAL in crab.ts, which makes cart and robot look like a set. It is written
 * out in both files, so a change has to be made twice.
 */
const TRIM = '#ff7a5c';

/** A wagon with a duckling at the wheel. Its wheels touch the ground at y = 0. Its handle is where the mascot's hands are. */
export const cart: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#5a2440',
  scale: 0.9,
  parts: [
    { name: 'shadow', at: [300, 0], shapes: [100, 540].map((x) => groundShadow(x, -2, 110)) },
    { name: 'body', at: [300, -50] },
    {
      name: 'handle',
      at: [0, -80],
      on: 'body',
      shapes: [
        { d: thick('M10 -70L-30 -138Q-40 -161 -62 -161', 20), fill: '#dfe6f2', line: 8, shade: 0.5 },
        { d: box(-62, -161, 58, 32, 16), fill: TRIM, line: 8 },
      ],
    },
    {
      name: 'driver',
      at: [596, -84],
      on: 'body',
      shapes: [
        ...placed(duckling('#45c8b0'), { x: 596, y: -84, mirrored: true }),
        { d: thick('M676 -84L654 -130', 12), fill: '#dfe6f2', line: 6 },
        { d: thick('M634 -120L674 -140', 14), fill: TRIM, line: 6 },
      ],
    },
    ...bag('wheelbarrow', 370, -94, 'body', bagLook),
    {
      name: 'side',
      at: [300, -50],
      on: 'body',
      shapes: [
        {
          d: smooth('-24 -84!, 690 -84!, 680 -46, 640 -24, 600 -22!, 66 -22!, 16 -24, -14 -46'),
          fill: PAINT,
          shine: 1,
          inside: [260, 380].flatMap((x) => placed(fish('#fff6dc', TRIM), { x, y: -46, scale: 0.5, mirrored: true })),
        },
        { d: box(333, -84, 740, 28, 14), fill: TRIM, line: 9, shine: 1 },
      ],
    },
    wheel('wheel_back', [100, -44], 44, '#fff0c2', TRIM),
    wheel('wheel_front', [560, -44], 44, '#fff0c2', TRIM),
  ],
  clips: cartClips([roll(0, 0.8, 1, 'wheel_back', 'wheel_front'), rattle('body', 0, 0.8, 3)]),
};
