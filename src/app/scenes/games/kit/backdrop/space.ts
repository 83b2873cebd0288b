/**
 * Blinking stars and comets for games in outer space. A game gets their files by adding `spaceArt` from `#workshop/scenery/space` to its `art.ts`.
 */
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { filesIn } from '../files.ts';

const COMETS = [
  { node: 'commetOne', comes: 'kometa_01_IN', goes: 'kometa_01_OUT', everyMs: 24_000 },
  { node: 'commetTwo', comes: 'kometa_02_IN', goes: 'kometa_02_OUT', everyMs: 35_000 },
] as const;

export type CometNodes = Record<(typeof COMETS)[number]['node'], Spine>;

export interface BlinkStar {
  skin: 'BLUE' | 'YELLOW' | 'PINK';
  pos: readonly [x: number, y: number];
  scale: number;
}

/** Returns the manifest entries of the stars' and comets' skeletons. The game also has to provide the sound "starFly". */
export function spaceSkeletons(folder: string) {
  const { skeleton } = filesIn(folder);
  const comet = { atlas: 'comet-1', page: 'comet-1-src' };
  return [
    skeleton('animStars', 'anim-stars', { page: 'anim-stars-src' }),
    skeleton('comet1', 'comet-1', comet),
    skeleton('comet2', 'comet-2', comet),
  ];
}

/** Returns stars that blink by themselves, each at a different time. */
export const blinkStarsNode = (stars: readonly BlinkStar[]): DraftNode => ({
  type: DB.CONTAINER,
  name: 'blinkStarsContainer',
  children: stars.map(({ skin, pos, scale }, i) => {
    const create = (star: Spine) => {
      star.setSkin(skin);
      star.play('STAR_1', true).trackTime = i * 0.7;
    };
    return { type: DB.SPINE, name: `blinkStar${i}`, key: 'animStars', pos, scale, events: { create } };
  }),
});

/** Returns the nodes of two comets. One flies across the sky above the point `one`, and the other above `two`. */
export const cometNodes = (scale: number, one: BlinkStar['pos'], two: BlinkStar['pos']): DraftNode[] => [
  { type: DB.SPINE, name: 'commetTwo', key: 'comet2', visible: false, scale, pos: two },
  { type: DB.SPINE, name: 'commetOne', key: 'comet1', visible: false, scale, pos: one },
];

/** Sends each comet across the sky at regular intervals until the scope ends. The first comet comes after one interval. */
export function sendComets(scope: Scope, nodes: CometNodes): void {
  for (const { node, comes, goes, everyMs } of COMETS)
    scope.every(everyMs, () => {
      const comet = nodes[node];
      scope.play('starFly');
      comet.visible = true;
      comet.play(comes);
      comet.addTrack(0, goes);
    });
}
