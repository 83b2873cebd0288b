/*
 * Describes the artwork and sounds of the animal friends for both editions, and groups the
 * resulting files into packs. The list of friends drives the hands, the figures and the packs, so
 * a friend added there gets all of them. The pack patterns are built from the same paths as the
 * files, so the two have to change together.
 */
import type { Art } from '#workshop/art';
import { box, smooth, sym } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { type Animal, paw } from '#workshop/figures/friend';
import { cap, INK, RED } from './clothes.ts';
import { friends } from './friends.ts';
import { friendSounds } from './words.ts';

/** Parts that games attach to friends and vehicles. Except for the bib, they are drawn at half the size at which games show them. */
const parts: Sheet = {
  bib: {
    size: [290, 260],
    shapes: [
      { d: 'M-66 -120Q0 -32 66 -120', line: 26, lineColor: INK },
      { d: 'M-66 -120Q0 -32 66 -120', line: 12, lineColor: '#fffdf6' },
      {
        d: sym('0 -66, 44 -76, 76 -106!, 98 -40, 126 20, 122 76, 80 114, 0 122'),
        fill: '#fffdf6',
        lineColor: INK,
        shade: 0.4,
        gloss: 0,
      },
    ],
  },
  apron: {
    size: [170, 220],
    shapes: [
      { d: 'M-30 -62L-42 -84M30 -62L42 -84', line: 9, lineColor: INK },
      {
        d: smooth('-36 -66!, 36 -66!, 44 -10, 78 10!, 76 78, 60 100, 0 106, -60 100, -76 78, -78 10!, -44 -10'),
        fill: '#fffdf6',
        line: 6,
        lineColor: INK,
        shade: 0.5,
        inside: [...[-60, -30, 0, 30, 60].map((x) => ({ d: `M${x} -80V110`, line: 8, lineColor: '#ffb3b3' }))],
      },
      { d: box(0, 44, 74, 40, 12), fill: RED, line: 6, lineColor: INK, shade: 0.6 },
    ],
  },
  cap: { size: [200, 150], shapes: cap },
  ...Object.fromEntries(
    friends.map(({ name, fur }) => [
      `animal_${name}_hand`,
      { size: [112, 100], shapes: paw(fur, 1, 4, -3).map((shape) => ({ ...shape, line: 7 })) },
    ]),
  ),
};

/**
 * These names are parts of the image and audio paths. The cries are generated for the same two
 * editions from a separate list, which has to match.
 */
const EDITIONS = ['zs2', 'zs3'];

/**
 * Each friend gets one figure per edition, skilled only in `zs3`, and a smaller `_close` figure
 * that exists only in `zs2`.
 */
const figures = Object.fromEntries(
  friends.flatMap((animal) => {
    // The edition appears twice: a friend named `cat` gives `img/zs2/friends/animal_cat/zs2_cat`.
    const file = (edition: string) => `img/${edition}/friends/animal_${animal.name}/${edition}_${animal.name}`;
    return [
      ...EDITIONS.map((edition): [string, Animal] => [file(edition), { ...animal, isSkilled: edition === 'zs3' }]),
      [`${file('zs2')}_close`, { ...animal, scale: 0.9 }] as const,
    ];
  }),
);
const voices = EDITIONS.map((edition) => `audio/${edition}/friends/`);

/**
 * The pattern `${file}.*` needs a dot right after the name, so a figure's pack does not include
 * its `_close` variant, which has its own pack.
 */
export default {
  friends: figures,
  sheets: Object.fromEntries(EDITIONS.map((edition) => [`img/${edition}/friends/animal_parts`, parts])),
  ...friendSounds,
  packs: {
    ...Object.fromEntries(Object.keys(figures).map((file) => [file, [`${file}.*`]])),
    ...Object.fromEntries(voices.map((folder) => [`${folder}<lang>/names`, [`${folder}<lang>/*`]])),
    ...Object.fromEntries(
      voices.flatMap((folder) => friends.map(({ name }) => [`${folder}animal_${name}/cries`, [`${folder}animal_${name}/*`]])),
    ),
  },
} satisfies Art;
