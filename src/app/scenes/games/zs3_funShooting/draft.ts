/*
 * Builds the tree of nodes for the scene from the size of the screen. `draft` combines the painted
 * landscape, the sky that takes taps, the cannon, and a physics container with gutters and
 * invisible walls. Nodes listed later are drawn in front, so the order of the lists decides what
 * covers what. The skeletons have to be loaded before `draft` is called, because `gutterStretch`
 * measures one of them.
 */
import { type Container, Rectangle } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { PhysicsBlock } from '#engine/physics/physicsShapes';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { GROUND, gutter } from './config.ts';

export type Side = 'Left' | 'Right';

/** Nodes that the game uses. */
export type Nodes = Record<'cloudsContainer' | 'skyObjectsContainer' | 'hitArea' | 'cannonballContainer' | 'persesContainer', Container> &
  Record<'cannon' | `gutter${'Back' | 'Front'}${Side}`, Spine> &
  Record<`block${Side}${'' | 'Border' | 'Roof' | 'Ridge'}`, PhysicsBlock>;

/** Returns the factors that adapt the gutters to the screen. On wide screens, the gutters are longer, and tilt less. */
export function gutterStretch(): { scaleX: number; angleScale: number } {
  // If the skeleton were 1000 wide and `centerX` were 1200, this would give 1200 / 800 * 0.9 =
  // 1.35.
  const stretch = (ScreenUtils.centerX / (Game.cache.getSpine('gutterFront')!.width - 200)) * 0.9;
  // The horizontal scale never drops below `gutter.scale`. A stretch of 1.25 gives the factors
  // 1.25 and 0.8, while a stretch of 0.7 gives 0.8 and 1.
  return stretch > gutter.scale ? { scaleX: stretch, angleScale: 1 / stretch } : { scaleX: gutter.scale, angleScale: 1 };
}

/**
 * `more` is spread last, so it can also replace the key or the position.
 */
const sprite = (key: string, x: number, y: number, more = {}): DraftNode => ({ type: DB.SPRITE, key, pos: [x, y], ...more });

/** Returns clumps of grass at random positions, with the lower ones in front. */
const grass = (count: number, x: number, y: number, w: number, h: number): DraftNode[] =>
  Array.from({ length: count }, () => y + Math.random() * h)
    .sort((a, b) => a - b)
    .map((y) => sprite('Grass_2', x + Math.random() * w, y, { scale: randomInt(3, 5) / 10 }));

/**
 * `hedge` repeats this order, so 13 plants are the whole list twice and then its first three.
 * Positions and sizes there also follow from the index, so a hedge looks the same on every start,
 * unlike the grass.
 */
const PLANTS = ['Bush_3', 'Grass_1', 'Grass_3', 'Bush_4', 'Grass_2'];

/** Returns plants along the foot of a hill. */
const hedge = (count: number, from: number, to: number, y: number): DraftNode[] =>
  Array.from({ length: count }, (_, i) =>
    sprite(PLANTS[i % PLANTS.length]!, from + ((to - from) * i) / (count - 1), y - ((i * 23) % 56), {
      anchor: [0, 1],
      scale: 0.6 + ((i * 3) % 5) / 10,
    }),
  );

function landscape(): DraftNode[] {
  const { centerX, centerY } = ScreenUtils;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  // Stretches the hills, so that they meet in the centre of every screen.
  const hill = { scale: [w / 1440, 1] };
  // Listed from back to front. The sky is `h - 204` high and the beach is 204 high, so they meet
  // without a gap: at a height of 1080, both have their edge at 876. Change the two numbers
  // together.
  return [
    sprite('sky_tile', 0, 0, { size: [w, h - 204] }),
    sprite('Rainbow', centerX, centerY + 250, { anchor: [0.5, 1] }),
    { type: DB.CONTAINER, name: 'cloudsContainer' },
    sprite('Mountain', centerX + 700, centerY + 130, { anchor: 0.5, scale: 1.5 }),
    sprite('Bush_1', centerX - 600, centerY + 100),
    sprite('Castle', centerX, centerY + 140, { anchor: [0.5, 1], scale: 0.7 }),
    sprite('Hill_Middle', centerX + 5, h - 190, { anchor: [1, 1] }),
    sprite('Hill_Middle', centerX - 5, h - 190, { anchor: [1, 1], scale: [-1, 1] }),
    ...grass(25, centerX - 500, centerY + 200, 1000, 100),
    sprite('beach_tile', centerX, h, { anchor: [0.5, 1], size: [w, 204] }),
    sprite('Bush_2', -5, centerY - 30),
    sprite('Bush_1', 150, centerY + 10, { angle: 10 }),
    sprite('Hill_L', -10, h - 110, { anchor: [0, 1], ...hill }),
    ...grass(10, 50, centerY + 200, 500, 100),
    ...hedge(13, 30, Math.min(700, centerX - 260), h - 120),
    sprite('Hill_R', w + 10, h - 110, { anchor: [1, 1], ...hill }),
    sprite('Village', centerX + 430, centerY + 250, { anchor: [0.5, 1] }),
    sprite('Village', centerX - 400, centerY + 256, { anchor: [0.5, 1], scale: [-0.9, 0.9] }),
    ...grass(10, w - 500, centerY + 230, 500, 70),
    ...hedge(10, w - 570, w - 100, h - 120),
  ];
}

/** Returns the scene: a cannon on a beach in front of green hills. It stands between two gutters that catch falling characters. */
export const draft = (): DraftRoot => {
  const { centerX } = ScreenUtils;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const { scaleX } = gutterStretch();
  const y = h - 140;
  // A gutter's origin is at its outer part, so the scaled reach is added to the gap. At a scale of
  // 0.8 this is 156 + 430 * 0.8 = 500. The inner end stays 156 pixels from the centre at any
  // scale.
  const fromMiddle = gutter.gap + gutter.reach * scaleX;
  const onBothSides = (nodes: (side: Side, sign: number) => DraftNode[]) => [...nodes('Left', -1), ...nodes('Right', 1)];
  // Multiplying by `-sign` mirrors the right gutter. Only the width follows the stretch. The
  // names, such as `gutterBackLeft`, have to match those in `Nodes`.
  const gutters = (key: string) =>
    onBothSides((side, sign) => [
      { type: DB.SPINE, name: key + side, key, pos: [centerX + sign * fromMiddle, y], scale: [-sign * scaleX, gutter.scale] },
    ]);
  // Pairs of walls that mirror each other. With `centerX` at 960, `blockLeft` is placed at 480 and
  // `blockRight` at 1440. The name comes after the spread, so it wins over any name that `wall`
  // sets.
  const blocks = onBothSides((side, sign) => [
    { ...wall([centerX + sign * 110, y - 70], [260, 50], sign * 60), name: `block${side}Roof` },
    { ...wall([centerX + sign * 21, y - 195], [76, 50], sign * 30), name: `block${side}Ridge` },
    { ...wall([centerX + (sign * centerX) / 2, y + 10], [centerX, 50]), name: `block${side}` },
    { ...wall([centerX + sign * (centerX + 10), y - 70], [300, 50], -sign * 60), name: `block${side}Border` },
  ]);
  // An empty container has no area of its own, so it needs this rectangle to receive taps. At a
  // screen height of 1080, it ends at 830. It is the first child of its parent, so flying things
  // in front of it get a tap before it does.
  const coverSky = (zone: Container) => Object.assign(zone, { eventMode: 'static', hitArea: new Rectangle(0, 0, w, h - GROUND) });
  return {
    name: 'funShootingContainer',
    children: [
      { type: DB.CONTAINER, name: 'background', children: landscape() },
      {
        type: DB.CONTAINER,
        name: 'skyObjectsContainer',
        children: [{ type: DB.CONTAINER, name: 'hitArea', events: { create: coverSky } }],
      },
      { type: DB.SPINE, name: 'cannon', key: 'cannon', pos: [centerX, h - 100], scale: 0.77 },
      { type: DB.CONTAINER, name: 'cannonballContainer' },
      {
        type: DB.PHYSICS_CONTAINER,
        children: [...gutters('gutterBack'), { type: DB.CONTAINER, name: 'persesContainer' }, ...blocks, ...gutters('gutterFront')],
      },
      ...onBothSides((_, sign) => [sprite('Grass_1', centerX + sign * 130 * scaleX, h - 50, { anchor: [0, 1], scale: [sign, 1] })]),
    ],
  };
};
