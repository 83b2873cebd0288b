/** The animals in the pantry, and the sausages that the cat steals. */

import { ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, event, move, show, swing } from '#workshop/figures/motion';
import { type Part, pop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { eye, patch, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures } from '../config.ts';
import { setRest } from './props.ts';
import { HOLE, LOWER, sausage } from './stores.ts';

/**
 * Outline colour shared by the three animals, for the mouths, the whiskers and the lines between
 * the mouse's toes.
 */
const INK = '#4b2a3f';
/**
 * Mirrors a shape by multiplying its x: -1 gives the left copy, 1 the right one. The order matters
 * for the spider, whose parts are named by index: `legs0` is the left side and `legs1` the right,
 * and the first clip swings them with opposite signs.
 */
const SIDES = [-1, 1];

/**
 * Legs and body hang on `thread`, so one track, `thread.y`, moves the whole spider. In
 * `Pauk_Ubegaet` it first dips by 44, then climbs to -220 and stays there at the end of the clip.
 * That is why the pantry test in play.test.ts expects no second answer from the spider.
 */
export const spider = setRest(figures.spiderSpine, [-512, -438], {
  name: 'spider',
  parts: [
    { name: 'thread', at: [0, 0], shapes: [stroke('M0 -190V0', 4, '#fffaf0')] },
    ...SIDES.map(
      (side, i): Part => ({
        name: `legs${i}`,
        at: [0, 0],
        on: 'thread',
        shapes: [-30, -8, 14, 34].map((y) =>
          stroke(`M0 ${y * 0.3}Q${side * 58} ${y - 26} ${side * (76 - Math.abs(y) * 0.4)} ${y + 14}`, 8, '#5d4a86'),
        ),
      }),
    ),
    {
      name: 'body',
      at: [0, 0],
      on: 'thread',
      shapes: [
        thing(ellipse(0, 0, 44, 40), '#9a7fd6', { shine: 1 }),
        ...eye(-15, -6, 14),
        ...eye(15, -6, 14),
        stroke('M-12 19q12 11 24 0', 4, INK),
      ],
    },
  ],
  clips: {
    Pauk_Shevelenie: clip(1, swing('thread.y', 0, 1, 1, 26, -12), swing('legs0.turn', 0, 1, 3, 14), swing('legs1.turn', 0, 1, 3, -14)),
    Pauk_Ubegaet: clip(1, move({ 'thread.y': '0 0, 0.25 44, 1 -220' }), swing('legs0.turn', 0, 1, 6, 20), swing('legs1.turn', 0, 1, 6, 20)),
  },
});

const GREY = '#c4bccf';

/**
 * The origin is the middle of the hole in the cheese, and the eyes at x ±15, y -4 lie exactly on
 * the pair painted there. `Mish` starts and ends with head and paws at size 0. The paws appear
 * after the head has begun to grow and are gone at 3.2, before the head is at 3.45. The head turns
 * only between 0.5 and 2.9, inside the time when its size is steady, and the nose follows because
 * it is `on` the head.
 */
export const mouse = setProp(figures.mouseCheeze, HOLE, {
  name: 'mouse',
  parts: [
    {
      name: 'head',
      at: [0, 10],
      shapes: [
        ...SIDES.flatMap((side) => [thing(ellipse(side * 38, -36, 27), GREY), patch(ellipse(side * 39, -37, 16), '#ffb9c8')]),
        thing(smooth('0 -36, 38 -14, 32 24, 0 42, -32 24, -38 -14'), GREY),
        ...SIDES.flatMap((side) => [...eye(side * 15, -4, 10), stroke(`M${side * 14} 22l${side * 36} -8m0 18l${-side * 36} -7`, 2.5, INK)]),
        patch('M-6 28h12v11h-12Z', '#ffffff'),
      ],
    },
    {
      name: 'paws',
      at: [0, 56],
      shapes: SIDES.flatMap((side) => [
        thing(ellipse(side * 26, 50, 15, 12), GREY, { line: 4 }),
        stroke(`M${side * 26 - 5} 52v8M${side * 26 + 5} 52v8`, 2.5, INK),
      ]),
    },
    { name: 'nose', at: [0, 20], on: 'head', shapes: [thing(ellipse(0, 20, 9, 7), '#ff8fa8', { line: 3 })] },
  ],
  clips: {
    Mish: clip(
      3.5,
      sized('head', '0 0, 0.35 0.95, 0.5 0.88, 3.1 0.88, 3.45 0'),
      sized('paws', '0 0, 0.2 0, 0.35 1.1, 0.5 1, 3 1, 3.2 0'),
      move({ 'head.turn': '0.5 0, 0.9 -18, 1.4 -18, 1.9 18, 2.5 18, 2.9 0' }),
      swing('nose.y', 0.6, 3, 9, -3),
    ),
  },
});

const FUR = '#f9a857';
/**
 * Also fills the first two legs of the cat, which are drawn before the others and so look like the
 * ones on the far side.
 */
const STRIPE = '#e07f38';
/** Distance from the sausages to the place where the cat waits, beyond the right edge of the widest screen. */
const AWAY = 880;

/**
 * Coordinates count from the ground under the cat, not from the pivot of the head part at y -120.
 * The order is the drawing order: the ears come first, so that the head covers their lower edges,
 * and the nose comes last. The mouth is missing here because it is a part of its own, which the
 * clip switches to `open` and back.
 */
const catHead = [
  ...SIDES.flatMap((side) => [
    thing(smooth(`${side * 14} -216!, ${side * 60} -256!, ${side * 68} -186!`), FUR),
    patch(smooth(`${side * 32} -214!, ${side * 55} -237!, ${side * 59} -200!`), '#ffb9c8'),
  ]),
  thing(ellipse(0, -170, 76, 62), FUR, {
    inside: [stroke('M-18 -234v24M0 -234v30M18 -234v24', 8, STRIPE), patch(ellipse(0, -136, 38, 28), '#fff3e0')],
  }),
  ...SIDES.flatMap((side) => [
    ...eye(side * 28, -178, 17, -1),
    stroke(`M${side * 40} -148l${side * 52} -10m0 24l${-side * 52} -7`, 3, INK),
  ]),
  patch(smooth('-10 -158!, 10 -158!, 0 -146!'), '#f06a8a'),
];

/** A cat that sneaks along the lower shelf, eats three sausages and runs away. */
export const cat = setProp(figures.catSpine, [536 + AWAY, LOWER + 6], {
  name: 'cat',
  parts: [
    { name: 'cat', at: [70, 0] },
    { name: 'tail', at: [150, -90], on: 'cat', shapes: [thing(thick('M150 -90q60 -10 44 -70t22 -66', 26), FUR)] },
    ...[34, 140, 10, 116].map(
      (x, i): Part => ({ name: `leg${i}`, at: [x, -66], on: 'cat', shapes: [thing(thick(`M${x} -66v50h-8`, 30), i < 2 ? STRIPE : FUR)] }),
    ),
    {
      name: 'body',
      at: [70, -80],
      on: 'cat',
      shapes: [thing(ellipse(74, -88, 96, 52), FUR, { inside: [stroke('M80 -144v36M110 -142v34M140 -134v30', 10, STRIPE)] })],
    },
    { name: 'head', at: [0, -120], on: 'cat', shapes: catHead },
    {
      name: 'mouth',
      at: [0, -140],
      on: 'head',
      shapes: [stroke('M-20 -138q10 12 20 -6q10 18 20 6', 4, INK)],
      more: { open: [thing(ellipse(0, -128, 18, 17), '#a82c4c', { line: 4 })] },
    },
  ],
  clips: {
    Koshka: clip(
      4.8,
      move({ 'cat.x': `0 0 rise, 1.3 ${-AWAY}, 3.6 ${-AWAY} fall, 4.8 0`, 'cat.wide': '3.4 1, 3.6 -1, 4.75 -1, 4.8 1' }),
      ...[0, 1, 2, 3].flatMap((i) => [0, 3.6].map((at) => swing(`leg${i}.turn`, at, at + 1.2, 4, i % 3 ? 26 : -26))),
      swing('tail.turn', 0, 4.8, 6, 14),
      event(1.3, 'cat_eating'),
      ...[1.5, 2.1, 2.7].flatMap((at) => [
        show('mouth', at, at + 0.3, 'open', 'mouth'),
        move({ 'head.turn': `${at} 0, ${at + 0.2} -16, ${at + 0.5} 0`, 'head.y': `${at} 0, ${at + 0.2} -18, ${at + 0.5} 0` }),
      ]),
    ),
  },
});

/** Three sausages drop into the cat's mouth, the lowest first. They grow again when the cat is gone. */
export const sausages = setRest(figures.sausageSpine, [474, -566], {
  name: 'sausages',
  parts: [
    { name: 'string', at: [0, 0], shapes: sausage(0, 0, '#ee8468') },
    ...[1, 2, 3].map((i): Part => ({ name: `link${i}`, at: [0, i * 70 + 40], on: 'string', shapes: sausage(0, i * 70, '#ee8468') })),
  ],
  clips: {
    Sosiski: clip(
      3.67,
      swing('string.turn', 0, 3.6, 5, -3),
      ...[3, 2, 1].flatMap((i, turn) => {
        // `link3` falls at 0.1, `link2` at 0.7, `link1` at 1.3. Subtracting `i * 70` from 366
        // cancels each link's own height, so all reach the same point: 54 to the right, 366 below
        // the top of the string. They shrink to 0 on arrival, return unseen between 2.4 and 2.5,
        // and grow from 2.7, 2.9 and 3.1. Started at the cat's `cat_eating` event at 1.3, the
        // arrivals at 1.75, 2.35 and 2.95 fall within the times when its mouth is open.
        const [name, at, back] = [`link${i}`, 0.1 + turn * 0.6, 2.5 + i * 0.2];
        const shrink = `${at + 0.25} 1, ${at + 0.45} 0`;
        return [
          move({
            [`${name}.x`]: `${at} 0, ${at + 0.35} 54, 2.4 54, 2.5 0`,
            [`${name}.y`]: `${at} 0 fall, ${at + 0.35} ${366 - i * 70}, 2.4 ${366 - i * 70}, 2.5 0`,
          }),
          sized(name, shrink),
          pop(name, back, back + 0.45),
        ];
      }),
    ),
  },
});
