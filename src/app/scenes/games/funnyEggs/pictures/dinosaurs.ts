/** The dinosaurs: one grazes in the distance, one stamps through the valley, and one flies over it. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, event, hold, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { type Eyes, gladEyes, shiningEyes } from '#workshop/scenery/eyes';
import { groundShadow } from '#workshop/scenery/plain';
import { eye, patch, rod, setProp, stroke, thing } from '#workshop/scenery/setting';
import { figures, valley } from '../config.ts';
import { PERCH } from './land.ts';

/**
 * Line colour for mouths, and for the arms and shut eyes of the tyrannosaur.
 */
const INK = '#4b2a3f';

const FAR = '#a6dbd2';
/**
 * A thin, pale outline makes a shape look distant, unlike the strong lines of the near dinosaurs.
 */
const far = (d: string, fill = FAR) => thing(d, fill, { line: 3, lineColor: '#7db5ae', shade: 0.4 });
/** The long neck sinks to the grass, while the head stays nearly upright. */
const chewing = (from: number) => [
  hold('neck.turn', from, from + 3, 108, 0.8),
  move({ 'head.turn': `${from} 0, ${from + 0.8} -76` }),
  swing('head.turn', from + 0.85, from + 2.15, 4, -69, -83, -76),
  move({ 'head.turn': `${from + 2.2} -76, ${from + 3} 0` }),
  event(from + 0.9, 'grass_eat'),
];

/**
 * The body comes last in the list, so it covers the ends of the legs, tail and neck. The head
 * hangs on the neck and turns with it: in `DINO_1` the neck turns by 108 and the head by -76,
 * which leaves the head at 32. That clip starts chewing at 0.6, so `grass_eat` fires at 1.5
 * seconds, and `startIdleLife` answers the event with the sound of eating. It also plays these
 * clips by name.
 */
export const grazer = setProp(figures.dino1Spine, [80, 462], {
  name: 'grazer',
  parts: [
    {
      name: 'legs',
      at: [0, 0],
      shapes: [
        groundShadow(0, 0, 150),
        ...[-36, -14, 18, 38].map((x, i) => far(thick(`M${x} -44V-8`, 20), i % 2 ? FAR : darker(FAR, 0.08))),
      ],
    },
    { name: 'tail', at: [-44, -60], shapes: [far(smooth('-40 -84!, -90 -76, -128 -100!, -100 -52, -40 -40!'))] },
    { name: 'neck', at: [36, -64], shapes: [far(thick('M36 -64Q62 -100 58 -168', 26))] },
    {
      name: 'head',
      at: [58, -170],
      on: 'neck',
      shapes: [
        far(ellipse(74, -180, 38, 27)),
        ...eye(70, -186, 10, 1),
        stroke('M86 -168q9 4 18 -4', 3, INK),
        patch(ellipse(62, -168, 8, 5), '#ff9db0', 0.6),
      ],
    },
    {
      name: 'body',
      at: [0, -60],
      shapes: [
        {
          ...far(ellipse(0, -64, 60, 38)),
          inside: [ellipse(-24, -84, 9), ellipse(4, -90, 8), ellipse(26, -78, 7)].map((d) => patch(d, '#c4ece4')),
        },
      ],
    },
  ],
  clips: {
    DINO_1: clip(5, ...chewing(0.6), swing('tail.turn', 0, 5, 2, 8)),
    DINO_2: clip(4, swing('neck.turn', 0, 4, 1, -14, 10), swing('head.turn', 0, 4, 2, 12), swing('tail.turn', 0, 4, 2, 6)),
    DINO_3: clip(4, hold('head.turn', 0.6, 3.2, -16, 0.5), hold('neck.turn', 0.3, 3.6, -16, 0.6), swing('tail.turn', 0, 4, 5, 14)),
  },
});

/**
 * The far leg and the muzzle derive their shades from this colour, so they follow a change of it.
 */
const REX = '#f58e5f';
const BELLY = '#ffe8bd';

/**
 * Used for both the open and the shut eyes, so that they do not jump when the roar swaps them. The
 * `eyes` part has its `at` on the same point.
 */
const REX_EYES: Eyes = { x: -24, y: -236, gap: 46, r: 32 };

/**
 * The leg turns around the hip at y -62, while the foot rests at 0. It hangs on `Dino_2` and not
 * on the body, so it does not bob with the body in `TIRANOR_1`. The toes point left, the way from
 * `home` to `far`. In that clip the two legs swing in opposition between 22 and -22 and end as
 * they began, so the steps can repeat without a jerk.
 */
const leg = (name: string, x: number, fill: string): Part => ({
  name,
  at: [x, -62],
  on: 'Dino_2',
  shapes: [
    thing(smooth(`${x - 30} -66, ${x} -84, ${x + 30} -66, ${x + 30} -14!, ${x - 30} -14!`), fill),
    thing(smooth(`${x - 46} 0!, ${x - 46} -22, ${x - 10} -34, ${x + 32} -22, ${x + 32} 0!`), fill),
    ...[-34, -16, 2].map((toe) => patch(ellipse(x + toe, -5, 7, 6), '#fff6e0')),
  ],
});
/**
 * `side` mirrors the arm around its shoulder. With side -1 and x -56, the elbow is at (-82, -104)
 * and the hand at (-84, -120).
 */
const arm = (name: string, side: number, x: number): Part => ({
  name,
  at: [x, -122],
  on: 'body',
  shapes: rod(`M${x} -122l${side * 26} 18l${side * 2} -16`, 15, REX, 5, INK),
});
/**
 * The point is the middle of the tooth's upper edge, and the tooth hangs 12 below it. In the
 * closed jaw, the mouth line is drawn afterwards and runs over this edge.
 */
const tooth = (x: number, y: number) =>
  thing(smooth(`${x - 8} ${y}!, ${x - 5} ${y + 12}, ${x + 5} ${y + 12}, ${x + 8} ${y}!`), '#ffffff', { line: 3, shade: 0 });
/**
 * Drawn around its own origin, with the base at 12 and the tip at -34, and then turned, scaled and
 * placed. A scale of 0.7 shrinks its height from 46 to about 32. Spikes come before the tail or
 * head in the shapes, so that their bases disappear behind it.
 */
const spike = (x: number, y: number, turn: number, k = 1): Shape[] =>
  placed([thing(smooth('-24 12, -8 -20, 0 -34, 8 -20, 24 12'), '#ffd45a')], { x, y, turn, scale: k });

/**
 * Must match the names of the two arm parts. The order decides the direction in the roar: the
 * first arm swings to 40, the second to -40.
 */
const ARMS = ['farArm', 'arm'];

/** A young dinosaur with a big head. */
export const tyrannosaur = setProp(figures.dino2TiranorSpine, [valley.tiranor.home, 896], {
  name: 'tyrannosaur',
  parts: [
    { name: 'Dino_2', at: [0, 0], shapes: [groundShadow(10, 0, 230)] },
    {
      name: 'tail',
      at: [46, -60],
      on: 'body',
      shapes: [
        ...[...spike(92, -82, 16, 0.7), ...spike(122, -98, 8, 0.6)],
        thing(smooth('30 -104, 78 -74, 122 -92, 150 -126, 158 -92, 128 -44, 76 -22, 24 -30'), REX),
      ],
    },
    leg('farLeg', -36, darker(REX, 0.08)),
    leg('nearLeg', 40, REX),
    {
      name: 'body',
      at: [0, -70],
      on: 'Dino_2',
      shapes: [
        thing(smooth('0 -190, 56 -166, 84 -92, 62 -36, 0 -22, -62 -36, -80 -92, -52 -166'), REX, {
          inside: [patch(ellipse(-14, -78, 52, 66), BELLY), ...[-104, -80, -56].map((y) => stroke(`M-50 ${y}q36 12 72 0`, 4, '#f3cf96'))],
        }),
      ],
    },
    arm('farArm', -1, -56),
    arm('arm', 1, 46),
    {
      name: 'head',
      at: [0, -160],
      on: 'body',
      shapes: [
        ...[...spike(-4, -318, -4), ...spike(44, -306, 22), ...spike(82, -272, 46, 0.9)],
        thing(smooth('-12 -320, 62 -302, 98 -236, 84 -170, 32 -140, -30 -136, -88 -146, -122 -182, -116 -246, -78 -304'), REX, {
          shine: 0.7,
          inside: [
            patch(ellipse(-30, -150, 86, 48), lighter(REX, 0.35)),
            ...[-104, 60].map((x) => patch(ellipse(x, -184, 17, 12), '#ff5f7a', 0.55)),
          ],
        }),
        ...[-52, -16].map((x) => patch(ellipse(x, -190, 5, 6), '#b3553a')),
      ],
    },
    {
      name: 'eyes',
      at: [-24, -236],
      on: 'head',
      shapes: shiningEyes(REX_EYES, '#3f9a6b', -1),
      more: { shut: gladEyes(REX_EYES, INK) },
    },
    {
      name: 'jaw',
      at: [-34, -168],
      on: 'head',
      shapes: [tooth(-56, -166), tooth(-12, -166), stroke('M-80 -174Q-34 -150 12 -174', 6, INK)],
      more: {
        open: [
          thing(smooth('-72 -180!, -34 -174, 4 -180!, -6 -150, -34 -142, -62 -150'), '#8e1c3e', {
            line: 6,
            lineColor: INK,
            shade: 0,
            inside: [patch(ellipse(-34, -144, 22, 12), '#ff8394')],
          }),
          ...[tooth(-54, -176), tooth(-14, -176)],
        ],
      },
    },
  ],
  clips: {
    TIRANOR_1: clip(
      0.5,
      move({ 'nearLeg.turn': '0 22, 0.25 -22, 0.5 22', 'farLeg.turn': '0 -22, 0.25 22, 0.5 -22' }),
      swing('body.y', 0, 0.5, 2, -9, 0),
      swing('body.turn', 0, 0.5, 1, 3),
      swing('tail.turn', 0, 0.5, 1, 9),
    ),
    TIRANOR_2: clip(
      1.8,
      hold('body.turn', 0, 1.8, 6, 0.3),
      hold('head.turn', 0, 1.8, 10, 0.3),
      show('jaw', 0.15, 1.7, 'open', 'jaw'),
      show('eyes', 0.15, 1.7, 'shut', 'eyes'),
      swing('head.x', 0.3, 1.5, 9, 3),
      ...ARMS.map((name, i) => swing(`${name}.turn`, 0.2, 1.6, 5, i ? -40 : 40)),
      swing('tail.turn', 0, 1.8, 4, 12),
    ),
  },
});

const FLYER = '#b58be8';
/**
 * Makes one movement for each wing. The names are those that `pterosaur` gives its wings, with -1
 * for the left side and 1 for the right.
 */
const wings = (channel: (wing: string, side: number) => ReturnType<typeof move>) => [channel('wing0', -1), channel('wing1', 1)];
/**
 * Beats both wings in mirrored time: the left one swings between 70 and 6, the right one between
 * -70 and -6. `flapping(0.9, 3)` gives three beats of 0.3 seconds.
 */
const flapping = (to: number, times: number) => wings((wing, side) => swing(`${wing}.turn`, 0, to, times, -side * 70, -side * 6));

/**
 * The three clips join at the height of the body: take-off ends at -36, flight starts and ends
 * there, and landing starts there and settles at 0. A change to one of these values needs the same
 * change in the others, or the body jumps between clips. The wings hang on the body and rise with
 * it, but come earlier in the list, so they are drawn behind it. `PERCH` ties the drawing's place
 * to the landscape.
 */
export const pterosaur = setProp(figures.dino3LetunSpine, [-540, PERCH], {
  name: 'pterosaur',
  parts: [
    ...[-1, 1].map(
      (s, i): Part => ({
        name: `wing${i}`,
        at: [s * 16, -70],
        on: 'body',
        shapes: [
          thing(
            smooth(`${s * 14} -80!, ${s * 66} -86!, ${s * 112} -4!, ${s * 78} -26, ${s * 58} -12!, ${s * 40} -34, ${s * 14} -28!`),
            '#d9bcf7',
            { line: 4 },
          ),
        ],
      }),
    ),
    {
      name: 'body',
      at: [0, -40],
      shapes: [
        stroke('M-12 -12v12m-9 0h15M12 -12v12m-6 0h15', 6, '#f5a23a'),
        thing(ellipse(0, -46, 32, 38), FLYER, { inside: [patch(ellipse(0, -36, 21, 26), '#fff0d6')] }),
      ],
    },
    {
      name: 'D3_Head',
      at: [0, -82],
      on: 'body',
      shapes: [
        thing(smooth('-4 -140, 22 -168, 58 -166, 54 -140, 32 -112'), '#9a6cd4'),
        thing(ellipse(0, -112, 50, 41), FLYER, { shine: 0.7 }),
        ...shiningEyes({ x: -6, y: -118, gap: 23, r: 15 }, '#5a7be0', -1),
        ...[-38, 28].map((x) => patch(ellipse(x, -94, 8, 6), '#ff6f9a', 0.6)),
        thing(smooth('-20 -98!, -6 -105, 8 -98!, -2 -82, -8 -80'), '#ffc94a', { line: 4 }),
      ],
    },
  ],
  clips: {
    'LETUN-VZLET': clip(0.9, ...flapping(0.9, 3), move({ 'body.y': '0 0, 0.25 8, 0.9 -36' })),
    'LETUN-POLET': clip(0.4, ...flapping(0.4, 1), move({ 'body.y': '0 -36, 0.2 -46, 0.4 -36' })),
    'LETUN-POSADKA': clip(0.8, ...flapping(0.7, 2), move({ 'body.y': '0 -36, 0.55 6, 0.8 0' })),
  },
});
