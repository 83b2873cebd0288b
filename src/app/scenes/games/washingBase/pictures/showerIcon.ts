/*
 * Builds a looping icon in which falling drops shrink the mud on a character, who then cheers. The
 * caller supplies the food, colours and scenery, and `raised` lifts and scales character and mud
 * together.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { pipe } from '#workshop/scenery/plumbing';
import { drop, showerHead, splash } from './water.ts';

interface ShowerIcon {
  food: string;
  metal: string;
  sky: string[];
  ground: Shape[];
  /** Things in front of the character. */
  front: Shape[];
  /** Height of the character above the ground, and its scale at this height. */
  raised?: { by: number; size: number };
}

const INK = '#4b2a3f';
/**
 * Every second drop starts 14 units lower, so the drops do not fall in one straight row.
 */
const DROPS = [-52, -30, -8, 14, 34, 54].map((x, i) => ({ name: `drop_${i}`, x, y: i % 2 ? -30 : -44 }));

/** Returns an icon in which a muddy character stands under a shower and comes out clean. */
export function showerIcon({ food, metal, sky, ground, front, raised = { by: 0, size: 1 } }: ShowerIcon): Prop {
  // With `by` 20 and `size` 0.9, the feet are at y 86 and the mud's centre at 86 - 46 * 0.9 =
  // 44.6.
  const feet = { y: 106 - raised.by, scale: raised.size };
  // Body and face come separately, so that the mud can be listed between them and leave the face
  // uncovered.
  const [body, face] = actor('bather', { ...feet, scale: 0.23 * feet.scale }, foodPortrait(food));
  // The mud shrinks from 0.3 s to 1 s, stays away during the cheer, and is back at 2.2 s, where
  // the clip ends, so the loop has no jump.
  const washedOff = '0 1, 0.3 1, 1 0, 2 0, 2.2 1';
  return icon({
    sky,
    ground: [...ground, ...pipe('M0 -90V-130', metal, 27, INK)],
    parts: [
      body!,
      {
        name: 'mud',
        at: [0, feet.y - 46 * feet.scale],
        on: 'bather',
        shapes: placed([splash(-36, -84, 17), splash(38, -40, 16), splash(26, -96, 11), splash(-38, -34, 12)], feet),
      },
      face!,
      ...DROPS.map(({ name, x, y }) => ({ name, at: [x, y] as const, shapes: placed(drop, { x, y, scale: 1.1 }) })),
      { name: 'shower', at: [0, -66], shapes: placed(showerHead(120, metal, INK), { y: -66, scale: 0.46 }) },
      { name: 'front', at: [0, 100], shapes: front },
    ],
    play: clip(
      2.2,
      ...DROPS.map(({ name }) =>
        move({ [`${name}.y`]: '0 0 fall, 0.33 60, 0.34 -15 fall, 0.66 60, 0.67 -15 fall, 1 60, 1.01 -15, 1.2 0' }),
      ),
      move({ 'mud.wide': washedOff, 'mud.high': washedOff }),
      cheer('bather', 1, 1.9, 22),
    ),
  });
}
