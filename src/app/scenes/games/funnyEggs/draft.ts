/*
 * Describes the scene as plain data, from which the game builds its nodes. The order of the
 * children matters: a later child is drawn in front of the earlier ones. The root stands at the
 * middle of the screen's width, so x counts from the centre, as in the config. The other classes
 * find nodes by the names given here, and `Nodes` lists these names for the type checker.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, standing } from '#kit/nodes';
import { tapZone } from '#kit/touch/tapZone';
import { EDGE, type Figure, figures, spawnPlaces, type Zone, zones } from './config.ts';

/**
 * Names that `draft` writes out by hand. A change here needs the same change there.
 */
type Layer = 'sunRays' | 'sunRays2' | 'dinoLetunContainer' | 'backShadowFinal' | 'persOverlayContainer';

/** Nodes that the game uses. */
export type Nodes = Record<Figure, Spine> & Record<`${Zone}TapZone` | `persSpawnSlot${number}` | `nest${number}` | Layer, Container>;

/**
 * The key in `figures` becomes the name of the node, and the entry supplies the skeleton, position
 * and scale.
 */
const figure = (name: Figure): DraftNode => ({ type: DB.SPINE, name, ...figures[name] });

/**
 * Returns the scene: a valley in which nothing covers an egg or takes its touches. When the valley is darkened for the dance, the buckets stay
 * bright.
 */
export function draft(): DraftRoot {
  const { centerX } = ScreenUtils;
  // On a narrow screen, moves the outer eggs inwards. With centerX 700 the limit is -600, so the
  // egg at -655 moves to -600 and the one at -477 stays. Nests and egg slots both use these
  // places, so they stay together.
  const places = spawnPlaces.map(([x, y]) => [Math.max(x, EDGE - centerX), y] as const);
  // The zone of the flying dinosaur goes into the dinosaur's own container, to move with it. The
  // others stay fixed.
  const { dino3_letun, ...fixed } = zones;
  return {
    name: 'funnyEggsContainer',
    pos: [centerX, 0],
    children: [
      { type: DB.SPRITE, key: 'funny_eggs_bg_top', anchor: [0.5, 0], scale: 5 / 3 },
      ...[centred('cloud', -900, 110, 0.93), centred('cloud', -80, 90, 0.8), centred('cloud', 920, 130)],
      { type: DB.SPRITE, name: 'sunRays', key: 'sun_rays', anchor: 0.5, pos: [300, 200], alpha: 0 },
      { type: DB.SPRITE, name: 'sunRays2', key: 'sun_rays', anchor: 0.5, pos: [0, 170], angle: 15 },
      figure('vulcanoSpine'),
      standing('funny_eggs_bg_bottom', 0, 1080),
      ...Object.entries(fixed).map(([name, area]) => tapZone(name, area)),
      // Nests lie on the ground, so whatever stands or looks up near them is in front of them.
      ...places.map(([x, y], i) => ({ ...standing('nest', x, y + 137, 1.28), name: `nest${i}` })),
      standing('perch', -700, 470),
      ...[standing('tree_1', 1010, 520, [-0.9, 0.9]), standing('tree_1', -1080, 620, 1.1)],
      ...(['dino1Spine', 'lakeSpine', 'tree3Spine', 'tree2Spine', 'bushCenterSpine', 'bush1CenterSpine'] as const).map(figure),
      ...(['crystalSpine', 'eggChickenRight'] as const).map(figure),
      ...places.map((pos, i): DraftNode => ({ type: DB.CONTAINER, name: `persSpawnSlot${i}`, pos })),
      ...(['eggChickenLeft', 'dino2TiranorSpine'] as const).map(figure),
      ...[standing('bush_5', 40 - centerX, 1110, 1.3), standing('bush_5', centerX - 40, 1110, [-1.3, 1.3])],
      { type: DB.CONTAINER, name: 'dinoLetunContainer', children: [figure('dino3LetunSpine'), tapZone('dino3_letun', dino3_letun)] },
      {
        type: DB.RECT,
        name: 'backShadowFinal',
        rect: { x: -centerX, y: 0, w: 2 * centerX, h: 1080 },
        beginFill: { color: 0x333333 },
        alpha: 0,
      },
      figure('bucketsAllMain'),
      { type: DB.CONTAINER, name: 'persOverlayContainer' },
    ],
  };
}
