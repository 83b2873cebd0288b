/** Animals and vehicles that drift in the sea and carry groups of characters. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, puffs, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { eye, patch } from '#workshop/scenery/setting';
import { ABOVE_WAVE, type Carrier } from '../measures.ts';
import { CREAM, figure, floating, GLASS, line, onBody, perch, RED, solid, WOOD, YELLOW } from './parts.ts';

/** Scale at which these drawings are shown. */
export const AFLOAT = 1.25;
/** The y of the waterline: `LEVEL` in the coordinates of an animal or vehicle, and `WAVE` in the coordinates of the water in front of it. */
const LEVEL = 66;
/**
 * `ABOVE_WAVE` is measured on the island, so it is divided by the scale of the drawings: 66 - 250
 * / 1.25 = -134.
 */
const WAVE = LEVEL - ABOVE_WAVE / AFLOAT;
/**
 * An open path of `count` sagging arcs, each 110 wide and centred as a whole on x = 0. Seven arcs
 * run from -385 to 385, which are the ends that the outline of the water joins, so both must
 * change together.
 */
const crests = (count: number) => `M${-55 * count} ${WAVE}${'q55 30 110 0'.repeat(count)}`;
/**
 * `x` is the left end, not the middle. The control point lies 22 down, so the line itself sags by
 * 11.
 */
const ripple = (x: number, y: number, w: number): Shape => ({ ...line(`M${x} ${y}q${w / 2} 22 ${w} 0`, 8, '#e6faff'), alpha: 0.8 });

/** Translucent water in front of an animal or vehicle. It fades out towards the bottom and the sides. */
export const water = figure(
  'water',
  [
    {
      name: 'wave',
      at: [0, WAVE],
      shapes: [
        {
          d: `${crests(7)}C385 ${WAVE + 70} 260 ${WAVE + 130} 0 ${WAVE + 130}S-385 ${WAVE + 70} -385 ${WAVE}Z`,
          fade: ['#4ab6e6b0', '#46b2e5dc', '#42ade3e0', '#42ade300'],
          line: 0,
          blur: 9,
        },
        line(crests(7), 11, '#f2fdff'),
        ...[-1, 1].flatMap((side) => placed([ripple(300, WAVE + 44, 120), ripple(388, WAVE + 12, 90)], { mirrored: side < 0 })),
      ],
    },
  ],
  { Wave: clip(1.5, swing('wave.x', 0, 1.5, 1, 22)) },
);

/** A friendly shark. It faces left unless it is mirrored. */
export function shark(carrier: Carrier, color: string, animation: string, mirrored: boolean): Prop {
  // Mirrors shapes only. The pivot of the tail is not a shape, so its x is switched by hand
  // between 300 and -300; otherwise a mirrored tail would turn about the wrong end of the body.
  const facing = (shapes: Shape[]) => placed(shapes, { mirrored });
  // Three small triangles that point down from the mouth. The thinner outline is set afterwards
  // because it replaces the one that `solid` gives.
  const teeth = [-292, -266, -240]
    .map((x) => solid(polygon([x, 50], [x + 22, 52], [x + 11, 68]), '#ffffff'))
    .map((it) => ({ ...it, line: 3 }));
  // The name of the animation comes from the caller, so one drawing can serve several sharks that
  // are each played under their own name. The teeth follow the body in the list, so that its fill
  // does not cover them.
  return figure(
    carrier,
    [
      onBody('tail', [mirrored ? -300 : 300, 50], facing([solid(smooth('280 30!, 350 -50, 410 -90!, 378 20, 384 78!, 290 90!'), color)])),
      {
        name: 'body',
        at: [0, 0],
        shapes: facing([
          solid(smooth('190 0!, 236 -90, 290 -130!, 280 -50, 286 30!'), color),
          solid(
            smooth('-360 20!, -270 -30, -100 -44, 120 -40, 250 -4, 330 50!, 220 120, -100 136, -280 100'),
            color,
            patch(ellipse(-120, 130, 330, 74), CREAM),
          ),
          ...teeth,
          line('M-316 48Q-250 58 -200 40M-140 10q12 20 0 40M-112 10q12 20 0 40M-84 10q12 20 0 40', 5),
          ...eye(-246, 4, 19),
        ]),
      },
      perch(-34),
    ],
    { [animation]: floating(1.6, swing('tail.turn', 0, 1.6, 2, 9)) },
  );
}

/**
 * Shared by body and tail, which are separate parts but must look like one piece.
 */
const WHALE = '#7f8fe8';

/**
 * The spout has its pivot at its lower end, near the top of the back, so scaling makes it rise
 * from there. It is full after 0.5 s, gone at 2.2 s, and stays away for the rest of the 4 s loop.
 * The tail is listed before the body, so that the body covers the joint.
 */
export const whale = figure(
  'whale',
  [
    onBody('spout', [-260, -110], [{ ...solid(`M-260 -100q-6 -70 -70 -90q30 -50 70 6q40 -56 70 -6q-64 20 -70 90z`, '#d9f6ff'), line: 4 }]),
    onBody(
      'tail',
      [330, 20],
      [solid(smooth('280 60!, 350 -10, 356 -70!, 300 -130!, 380 -112!, 460 -140!, 420 -60!, 410 40, 330 100!'), WHALE)],
    ),
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        solid(
          smooth('-380 20, -340 -86, -200 -122, 60 -124, 230 -96, 310 0, 350 60!, 240 104, -300 104'),
          WHALE,
          patch(ellipse(-220, 100, 280, 76), '#e3e8ff'),
        ),
        line('M-372 16Q-280 56 -196 6', 6),
        ...eye(-220, -40, 22),
        patch(ellipse(-166, -4, 22, 13), '#f7a8cf'),
        solid(smooth('-40 0!, 60 10, 90 66!, 0 50'), '#6b7bd8'),
      ],
    },
    perch(-112),
  ],
  {
    Whale: floating(
      4,
      swing('tail.turn', 0, 4, 2, 7),
      move({ 'spout.high': '0 0, 0.5 1, 1 0.85, 1.5 1, 2.2 0', 'spout.wide': '0 0, 0.5 1, 1.5 1, 2.2 0' }),
    ),
  },
);

/**
 * The flag is scaled in width about x = -250, where it meets the pole, so it flutters without
 * coming loose. The seven logs are 82 wide but only 78 apart, so they overlap by 4 and leave no
 * gap. Together they reach from -275 to 275, just inside the deck, which is 570 wide.
 */
export const raft = figure(
  'raft',
  [
    onBody('flag', [-250, -190], [solid(smooth('-250 -230!, -310 -222, -370 -196!, -310 -170, -250 -150!'), RED)]),
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        solid(box(-246, -90, 16, 300, 8), '#b9824d'),
        ...[-3, -2, -1, 0, 1, 2, 3].map((i) => solid(ellipse(i * 78, 90, 41), WOOD, line(ellipse(i * 78, 90, 18), 4, '#b9824d'))),
        solid(box(0, 46, 570, 34, 16), '#e9bd82', line('M-200 26v40m14 -40v40M200 26v40m-14 -40v40', 6, CREAM)),
      ],
    },
    perch(34),
  ],
  { Plot2: floating(1.6, swing('flag.wide', 0, 1.6, 2, 0.8, 1.05, 1)) },
);

/**
 * The periscope is stroked twice along the same path, 30 wide and then 19 in red, which leaves an
 * edge of 5.5 on either side. Its foot begins at y = -30, inside the hull, and the hull is listed
 * later and covers it, so the tube can slide without showing its end. The screw changes only its
 * height about its centre, which looks like spinning from the side.
 */
export const submarine = figure(
  'submarine',
  [
    onBody('screw', [350, 40], [solid(ellipse(352, 40, 14, 62), RED)]),
    onBody(
      'periscope',
      [-250, -60],
      [line('M-250 -30V-170H-290', 30), line('M-250 -30V-170H-290', 19, RED), solid(ellipse(-298, -170, 11, 22), GLASS)],
    ),
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        solid(smooth('240 0!, 290 -70!, 326 -70!, 320 40!'), RED),
        solid(smooth('-340 40, -280 -44, -120 -62, 140 -62, 280 -20, 346 40!, 250 116, 0 136, -270 120'), YELLOW),
        ...[-190, -60, 70, 200].flatMap((x) => [solid(ellipse(x, 26, 40), RED), solid(ellipse(x, 26, 28), GLASS)]),
      ],
    },
    perch(-54),
    onBody('bubbles', [390, 40], [{ ...patch(puffs(396, 70, 1, [0, 0, 16], [26, 10, 11]), '#ffffff'), alpha: 0.8 }]),
  ],
  { PodLodka: floating(3, swing('screw.high', 0, 3, 8, 0.2, 1, 1), swing('periscope.y', 0, 3, 1, 30, 0), swing('bubbles.x', 0, 3, 3, 14)) },
);
