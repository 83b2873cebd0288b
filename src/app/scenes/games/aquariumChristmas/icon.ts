/*
 * Builds the animated icon from the game's own drawings, reduced in size, so that a change to the
 * reindeer or to the baubles shows up here too. The reindeer is split in two: its body belongs to
 * the still ground, and its head is a part of its own that the clip can turn.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip, swing } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { snowdrift, snowflake } from '#workshop/scenery/snow';
import { bauble } from './pictures/baubles.ts';
import { reindeer } from './pictures/reindeer.ts';

/**
 * Used for both the body and the head, so that they fit together. It also determines where the
 * head turns: the neck is at (296, -200) in the reindeer's drawing, which gives x = -72 + 296 *
 * 0.44 = 58 and y = 112 - 200 * 0.44 = 24.
 */
const DEER = { x: -72, y: 112, scale: 0.44 };

/**
 * The bauble turns about its loop, which is 156 * 0.39 = 61 above its centre. The character is
 * attached to the part `name` and swings along.
 */
const hung = (name: string, food: string, color: string, x: number, y: number): Part[] => [
  { name, at: [x, y - 60], shapes: miniature(bauble(color, true), { x, y, scale: 0.39 }) },
  ...actor(food, { x, y: y + 32, scale: 0.105 }, foodPortrait(food), name),
];

/** Icon on the games map: the reindeer looks at two swinging baubles with a character in each. */
export const baublesIcon = icon({
  sky: ['#4a5cb8', '#a9c4f5'],
  ground: [
    ...snowflake(-112, -8, 11),
    ...snowdrift(-60, 160, 1.3),
    ...snowdrift(80, 164, 1.3),
    ...miniature(partsOf(reindeer, ['PLECHO_2', 'PLECHO', 'KREPEZH', 'scarf']), DEER),
  ],
  parts: [
    { name: 'head', at: [58, 24], shapes: miniature(partsOf(reindeer, ['PLANKA_PERED', 'eyes']), DEER) },
    ...hung('upper', 'orange', '#f2504d', -46, -30),
    ...hung('lower', 'strawberry', '#55c060', -76, 68),
  ],
  play: clip(
    1.8,
    swing('head.turn', 0, 1.8, 1, -8, 5),
    swing('upper.turn', 0, 1.5, 2, 9),
    swing('lower.turn', 0.3, 1.8, 2, -9),
    laugh('orange', 0.2, 1.4),
    laugh('strawberry', 0.5, 1.7),
  ),
});
