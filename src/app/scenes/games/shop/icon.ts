/*
 * Builds the animated icon from the game's own pictures, made smaller, so that a change to the cat
 * or the scooter also shows here. Whatever stays still goes into `ground`, and whatever moves is a
 * part that `play` addresses by name. The mushroom starts at x -58 and moves by 144, which brings
 * it to 86, exactly where its shadow waits in the machine. It stays there from 0.68 to 1.7 seconds
 * and is back at 2.3, before the clip ends at 2.6.
 */
import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, hop, move, swing } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { awningStripe } from '#workshop/scenery/room';
import { cat } from './pictures/cat.ts';
import { scooter } from './pictures/scooter.ts';

const mushroom = foodPortrait('mushroom_brown');
/**
 * Shared by the mushroom and its silhouette, so that one covers the other after the jump.
 */
const SIZE = 0.125;
/**
 * Used for the still body and for the moving head, which would come apart if their positions or
 * scales differed.
 */
const CAT = { x: -54, y: 114, scale: 0.18 };

/** The game's icon: the cat watches a mushroom that jumps from the trolley on to its silhouette under the awning. */
export const shopIcon = icon({
  sky: ['#8fd4f8', '#e2f6ff'],
  ground: [
    flat(0, 140, 300, 76, '#f7dcc0'),
    ...miniature(partsOf(cat, ['body']), CAT),
    { d: box(88, 40, 112, 190, 10), fill: '#fffaf0', line: 7, lineColor: '#8a5fd8', shade: 0 },
    flat(88, 96, 106, 9, '#ffc14d'),
    ...[0, 1, 2, 3].flatMap((i) => miniature(awningStripe(i % 2 ? '#ffffff' : '#ffa12e'), { x: 38 + i * 32, y: -56, scale: 0.17 })),
    ...placed(shadowOf(mushroom.body, '#5b5064'), { x: 86, y: 92, scale: SIZE }),
  ],
  parts: [
    {
      name: 'cat',
      at: [CAT.x, 20],
      shapes: miniature(
        partsOf(cat, ['ear_left', 'ear_right', 'head', 'eye_left', 'eye_right', 'pupil_left', 'pupil_right', 'mouth']),
        CAT,
      ),
    },
    {
      name: 'trolley',
      at: [0, 110],
      shapes: miniature(partsOf(scooter, ['handlebar', 'basket', 'board', 'wheel_back', 'wheel_front']), { x: -70, y: 110, scale: 0.205 }),
    },
    ...actor('mushroom', { x: -58, y: 92, scale: SIZE }, mushroom),
  ],
  play: clip(
    2.6,
    hop('mushroom', 'mushroom', 0, 0.9, 50),
    laugh('mushroom', 0.7, 1.8),
    move({ 'mushroom.x': '0.16 0, 0.68 144, 1.7 144, 2.3 0' }),
    swing('cat.turn', 0.3, 2.3, 1, 8, -3),
  ),
});
