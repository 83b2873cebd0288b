/** The mascot: a green visitor from space with three feelers and four legs. Its baby has the same head and arms. */
import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, type Point, smooth, softStar, sym, thick } from '#workshop/drawing/path';
import { drawIris } from '#workshop/figures/eye';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { BABY } from '../crumbix/config.ts';

/**
 * Guns, reward boxes and the baby's portrait pass this same colour as their ink, so changing it
 * recolours the outlines there too.
 */
export const INK = '#33404a';
const SKIN = '#8fdf52';
const SUIT = '#8f6bf0';
const YELLOW = '#ffd23f';
const PINK = '#ff7d9c';
const WHITE = '#fffdf6';

/**
 * Pairs a name suffix with the sign of x. Code below describes the right side once and multiplies
 * by the sign for the left, so 72 becomes -72. The order counts as well, because `parts` takes
 * SIDES[0] and SIDES[1] separately to put the remote control between the two arms.
 */
export const SIDES = [
  ['L', -1],
  ['R', 1],
] as const;
type Side = (typeof SIDES)[number];

/** Names and positions of the legs, from back to front. The inner two legs are behind the outer ones. */
export const LEGS = [
  ['L_02', -30, -8],
  ['R_02', 38, -8],
  ['L_01', -82, 0],
  ['R_01', 90, 0],
] as const;

/** Positions of the slots for clothes. */
export const WORN_AT = { hat: [0, -440], eyebrows: [0, -420], glasses: [0, -462], mustache: [0, -396] } satisfies Record<string, Point>;
/**
 * Distance from a foot's position up to its boot slot. Since y grows downwards it is negative: for
 * L_02 the slot is at -8 - 104 = -112.
 */
export const ANKLE = -104;

/**
 * Centre of the right eye. `eye` mirrors x for the left one, and the part `look` takes its height
 * from here, so the pupils' common pivot moves along with the eyes.
 */
const EYE: Point = [72, -428];
/**
 * The right shoulder. The aiming arm uses it unmirrored: 165 long and turned by -90°, it points
 * right and ends at (257, -232), which is where `parts` puts Slot_Pistol. Change that length in
 * both places.
 */
const SHOULDER: Point = [92, -232];

const drawn = (d: string, line = 8, lineColor?: string): Shape => ({ d, line, lineColor });
/**
 * Since `more` is spread last, a caller can add to these defaults or replace them.
 */
const skin = (d: string, more: Partial<Shape> = {}): Shape => ({ d, fill: SKIN, line: 8, shade: 0.6, ...more });
const patch = (d: string, fill: string, more: Partial<Shape> = {}): Shape => ({ d, fill, line: 0, ...more });

/**
 * The stalk's control point is straight above the root and 20 below the tip's height, so the stalk
 * rises upright before it bends outwards. Hair_L runs from (-70, -525) by way of (-70, -588) to
 * (-128, -608). The coloured ball comes after the stalk and covers its end.
 */
const feeler = (name: string, [x, y]: Point, [tipX, tipY]: Point, fill: string): Part => ({
  name,
  at: [x, y],
  on: 'head',
  shapes: [skin(thick(`M${x} ${y}Q${x} ${tipY + 20} ${tipX} ${tipY}`, 17)), { d: ellipse(tipX, tipY, 26), fill, line: 8, shine: 1 }],
});

/**
 * The outline is written for the right side and mirrored for the left. The pivot in `at` needs the
 * sign too, because `placed` works on the shapes alone.
 */
const ear = ([side, s]: Side): Part => ({
  name: `ear_${side}`,
  at: [s * 175, -410],
  on: 'head',
  shapes: placed(
    [
      skin(smooth('160 -440, 200 -462, 238 -478, 240 -432, 214 -388, 166 -372')),
      patch(smooth('196 -430, 224 -452, 220 -420, 198 -398'), PINK),
    ],
    { mirrored: s < 0 },
  ),
});

/**
 * The outline lists one half of the head, starting and ending on x = 0, and `sym` supplies the
 * other half. The dark spots are separate ellipses at positive x, so they appear on the right side
 * only.
 */
const head: Shape[] = [
  skin(sym('0 -552, 104 -532, 176 -468, 200 -388, 160 -306, 80 -274, 0 -268'), {
    shine: 0.7,
    inside: [
      patch(ellipse(0, -310, 120, 62), lighter(SKIN, 0.5), { blur: 14 }),
      ...[ellipse(122, -506, 17, 13), ellipse(154, -474, 10, 9), ellipse(86, -526, 9, 7)].map((d) => patch(d, '#5fbf48')),
    ],
  }),
];

/**
 * Makes the white, the pupil and the lid of one eye around the same pivot. The pupil hangs on
 * `look` and the other two on `face`, so moving `look` shifts both pupils within their whites. The
 * lid is hidden at first. Its ellipse, 50 by 57, is slightly smaller than the white's 53 by 60,
 * which leaves the outline of the eye free. The sign makes its slanting edge lower on the outer
 * side of either eye.
 */
function eye([side, s]: Side): Part[] {
  // The pupil is drawn 5 units nearer the nose than this centre, at 67 instead of 72 on the right.
  const [x, y] = [s * EYE[0], EYE[1]];
  return [
    {
      name: `eye_${side}`,
      at: [x, y],
      on: 'face',
      shapes: [{ d: ellipse(x, y, 53, 60), fill: '#ffffff', line: 7, shade: 0.2, gloss: 0 }],
      more: { closed: [drawn(`M${x - 42} ${y + 14}Q${x} ${y - 42} ${x + 42} ${y + 14}`, 11)] },
    },
    {
      name: `pupil_${side}`,
      at: [x, y],
      on: 'look',
      shapes: placed(drawIris([35, 41], SUIT), { x: x - s * 5, y }),
    },
    {
      name: `lid_${side}`,
      at: [x, y],
      on: 'face',
      hidden: true,
      shapes: [
        patch(ellipse(x, y, 50, 57), '#00000000', {
          inside: [patch(`M${x + s * 60} ${y - 14}L${x - s * 60} ${y - 48}v-30h${s * 120}Z`, SKIN)],
        }),
        drawn(`M${x + s * 52} ${y - 18}L${x - s * 46} ${y - 45}`, 12),
      ],
    },
  ];
}

/**
 * `tongueAt` is the height of the tongue's centre and has to stay near the lower edge of the
 * outline, such as -302 for a mouth that ends at -306. Teeth are optional, and the round mouth has
 * none.
 */
const opening = (outline: string, tongueAt: number, ...teeth: Shape[]): Shape[] => [
  { d: sym(outline), fill: '#8e1c3e', line: 7, shade: 0, gloss: 0, inside: [patch(ellipse(0, tongueAt, 40, 24), '#ff8394'), ...teeth] },
];
/**
 * Boxes are placed by their centre, so two teeth 24 wide at -14 and 14 leave a gap of 4 between
 * them.
 */
const teeth = (y: number) => [-14, 14].map((x) => patch(box(x, y, 24, 32, 8), '#ffffff'));
/**
 * Used for both the shut mouth and the one with its tongue out. In the latter it follows the
 * tongue, so the line stays visible across it.
 */
const lips = drawn('M-46 -346Q0 -312 46 -346');

/**
 * `shapes` is the usual mouth, and `more` holds the alternatives by name.
 */
const mouth: Part = {
  name: 'mouth',
  at: [0, -335],
  on: 'face',
  shapes: opening('0 -346, 48 -352, 36 -320, 0 -306', -302, ...teeth(-346)),
  more: {
    open: opening('0 -354, 62 -358, 52 -310, 0 -286', -288, ...teeth(-352)),
    round: opening('0 -356, 24 -344, 24 -314, 0 -302', -298),
    sad: [drawn('M-38 -314Q0 -352 38 -314', 9)],
    shut: [lips],
    tongue: [{ d: smooth('2 -330!, 42 -342!, 52 -308, 32 -292, 10 -304'), fill: '#ff8394', line: 7 }, lips],
  },
};

/** Draws an arm that hangs straight down. Animations rotate it. */
const armAt = (x: number, y: number, s: number, length: number): Shape[] => [
  skin(
    join(
      thick(`M${x} ${y}v${length - 20}`, 40),
      ellipse(x, y + length, 31, 29),
      thick(`M${x} ${y + length}l${-s * 34} -8M${x} ${y + length}l${-s * 12} 32M${x} ${y + length}l${s * 15} 29`, 22),
    ),
  ),
];
/**
 * The shoulder has no picture and is a joint of its own, so it can turn separately from the arm.
 * Both drawings are made at the origin, turned by 35° and only then moved to the shoulder, which
 * keeps the turn centred there. The sign makes each arm lean outwards. `pointing` repeats the same
 * placement, so a change of picture doesn't shift the arm.
 */
const arm = ([side, s]: Side): Part[] => [
  { name: `shoulder_${side}`, at: [s * SHOULDER[0], SHOULDER[1]], on: 'chest' },
  {
    name: `arm_${side}`,
    at: [s * SHOULDER[0], SHOULDER[1]],
    on: `shoulder_${side}`,
    shapes: placed(armAt(0, 0, s, 104), { x: s * SHOULDER[0], y: SHOULDER[1], turn: -s * 35 }),
    more: {
      pointing: placed([skin(join(thick('M0 0v90', 40), ellipse(0, 108, 30, 28), thick(`M${s * 12} 110v56M0 104l${s * 34} -4`, 21)))], {
        x: s * SHOULDER[0],
        y: SHOULDER[1],
        turn: -s * 35,
      }),
    },
  },
];

/**
 * The top of the leg is at 0.8 of the foot's x, so the legs spread downwards: L_01 goes from -65.6
 * to -82. The leg ends 40 above the foot's position while the sock reaches 62 above it, and this
 * overlap hides the joint.
 */
const leg = ([name, x, y]: (typeof LEGS)[number]): Part[] => [
  { name: `leg_${name}`, at: [x * 0.8, -125], on: 'walker', shapes: [skin(thick(`M${x * 0.8} -125Q${x} -100 ${x} ${y - 40}`, 34))] },
  {
    name: `Sock_${name}`,
    at: [x, y],
    on: `leg_${name}`,
    shapes: placed(
      [
        {
          d: smooth('-21 -62!, 21 -62!, 23 -22, 12 -3, -30 -3, -42 -18, -22 -36'),
          fill: WHITE,
          line: 8,
          shade: 0.5,
          inside: [drawn('M-30 -54h60M-30 -34h60', 10, '#ff6b6b'), patch(ellipse(-40, -12, 16, 20), '#ff6b6b')],
        },
      ],
      { x, y },
    ),
  },
  { name: `Slot_Boot_${name}`, at: [x, y + ANKLE], on: `leg_${name}`, turn: 180 },
];

/**
 * The two bands are drawn wider than the suit at their height, for example to 130 where the
 * outline reaches at most 124, so they run right up to its edges.
 */
const suit: Shape[] = [
  {
    d: sym('0 -292, 76 -282, 112 -224, 124 -150, 96 -104, 0 -92'),
    fill: SUIT,
    line: 8,
    shine: 0.4,
    inside: [drawn('M-130 -146Q0 -112 130 -146', 20, YELLOW), drawn('M-90 -276Q0 -222 90 -276', 24, WHITE)],
  },
  ...placed([{ d: softStar(5, 38, 20), fill: YELLOW, line: 6 }], { y: -190 }),
];

/**
 * Each foot is followed by its pink sole. Feet on the same side just touch, as 52 + 38 and 128 -
 * 38 are both 90.
 */
const babyBody: Shape[] = [
  {
    d: sym('0 -356, 86 -340, 142 -262, 172 -140, 140 -34, 0 -6'),
    fill: '#7fd2fa',
    line: 8,
    inside: (
      [
        [-120, -200],
        [126, -190],
        [-60, -130],
        [56, -120],
        [0, -60],
        [-130, -100],
        [130, -90],
      ] as const
    ).map(([x, y]) => patch(ellipse(x, y, 15), WHITE)),
  },
  ...[-128, -52, 52, 128].flatMap((x) => [skin(ellipse(x, -42, 38, 42)), patch(ellipse(x, -34, 18, 20), PINK)]),
];

const { bib } = BABY;
/**
 * Both boxes have the same centre and grow with the configured bib. Their sizes differ by 30 in
 * width and in height, which leaves a pink rim of 15 all round.
 */
const bibShapes: Shape[] = [
  { d: box(0, bib.y - 8, bib.width + 42, bib.height + 56, 72), fill: '#ff6b8b', line: 8, shade: 0.5 },
  patch(box(0, bib.y - 8, bib.width + 12, bib.height + 26, 58), WHITE, { shade: 0.2, gloss: 0 }),
];

/**
 * The five lamps follow the curve of the hull: for i = 0, 1 and 2 their heights are -90, -96 and
 * -114. Odd lamps are blue on both sides, because -1 % 2 is -1 and so counts as true.
 */
const saucer: Shape[] = [
  { d: ellipse(0, -50, 120, 46), fill: YELLOW, line: 8 },
  { d: sym('0 -150, 140 -166, 226 -146, 262 -110, 190 -62, 0 -42'), fill: '#ff7a6b', line: 8, shine: 0.8 },
  { d: thick('M-140 -168Q0 -136 140 -168', 22), fill: WHITE, line: 7 },
  ...[-2, -1, 0, 1, 2].map((i) => ({ d: ellipse(i * 88, -90 - i * i * 6, 18, 16), fill: i % 2 ? '#7fe6fa' : YELLOW, line: 6, shine: 1 })),
];

const steeringWheel: Shape[] = [
  { d: thick('M-110 -170L-150 -80', 20), fill: '#8a93a8', line: 7 },
  { d: thick(`${ellipse(-110, -180, 62, 68)}M-170 -180h120M-110 -180v66`, 19), fill: '#ff6b6b', line: 7 },
  { d: ellipse(-110, -180, 21), fill: YELLOW, line: 7 },
];

/**
 * The ball on the aerial is at (-228, -304), and the part `waves` has its pivot there. Move them
 * together.
 */
const remoteControl: Shape[] = [
  drawn('M-160 -190L-226 -300', 8),
  { d: ellipse(-228, -304, 14), fill: '#ff6b6b', line: 7 },
  { d: box(-96, -158, 170, 92, 24), fill: YELLOW, line: 8, shine: 0.6 },
  { d: ellipse(-62, -160, 27), fill: '#ff5252', line: 7, shine: 1 },
  drawn('M-150 -160h40M-130 -180v40', 12),
];

const hidden = (name: string, at: Point, on: string, shapes: Shape[]): Part => ({ name, at, on, shapes, hidden: true });
/** A slot on the head. It is rotated by -90°, and the catalogue rotates the items back. */
const onHead = (name: string, at: Point, on = 'face'): Part => ({ name, at, on, turn: -90 });

/**
 * The order is from back to front, whereas `on` names the parent, which may come later in the
 * list: feelers and ears hang on `head` but are listed before it to lie behind it. Positions are
 * coordinates of the whole figure, not offsets from the parent. BoneToTARGET has no parent, so the
 * aiming arm doesn't follow the body's movements.
 */
export const parts: Part[] = [
  { name: 'traveller', at: [0, 0] },
  { name: 'walker', at: [0, 0], on: 'traveller' },
  { name: 'hips', at: [0, -110], on: 'walker' },
  { name: 'body', at: [0, -100], on: 'hips' },
  { name: 'chest', at: [0, -232], on: 'body' },
  { name: 'neck', at: [0, -270], on: 'chest' },
  { name: 'face', at: [0, -400], on: 'head' },
  { name: 'look', at: [0, EYE[1]], on: 'face' },
  { name: 'Target_Pistol', at: [700, -300] },
  { name: 'BoneToTARGET', at: SHOULDER },
  ...LEGS.flatMap(leg),
  hidden('gunArm', SHOULDER, 'BoneToTARGET', placed(armAt(0, 0, 1, 165), { x: SHOULDER[0], y: SHOULDER[1], turn: -90 })),
  { name: 'suit', at: [0, -100], on: 'body', shapes: suit },
  hidden('babyBody', [0, -100], 'body', babyBody),
  hidden('saucer', [0, -100], 'walker', saucer),
  hidden('steeringWheel', [-110, -180], 'hips', steeringWheel),
  ...arm(SIDES[0]),
  hidden('remoteControl', [-96, -158], 'body', remoteControl),
  hidden('waves', [-228, -304], 'remoteControl', [drawn('M-266 -300q-4 -36 34 -44M-294 -298q-8 -62 58 -74', 9, '#ffb02e')]),
  ...arm(SIDES[1]),
  hidden('bib', [0, -340], 'body', bibShapes),
  feeler('Hair_L', [-70, -525], [-128, -608], PINK),
  feeler('Hair_R', [70, -525], [128, -608], '#6fd3fb'),
  feeler('Hair_M', [0, -540], [6, -632], YELLOW),
  hidden('sprout', [0, -545], 'head', [
    skin(thick('M0 -540q-6 -30 8 -46', 17)),
    { d: ellipse(10, -594, 22), fill: YELLOW, line: 8, shine: 1 },
  ]),
  ...SIDES.map(ear),
  { name: 'head', at: [0, -280], on: 'neck', shapes: head },
  {
    name: 'cheeks',
    at: [0, -356],
    on: 'face',
    shapes: SIDES.map(([, s]) => patch(ellipse(s * 126, -354, 32, 21), PINK, { blur: 5, alpha: 0.8 })),
  },
  ...SIDES.flatMap(eye),
  mouth,
  onHead('Slot_Moustache', WORN_AT.mustache),
  onHead('Slot_Glasses', WORN_AT.glasses),
  onHead('Slot_Hat', WORN_AT.hat, 'head'),
  onHead('Slot_Eyebrows', WORN_AT.eyebrows),
  { name: 'Slot_BIB', at: [0, bib.y - 85], on: 'bib', turn: -90 },
  { name: 'Slot_Pistol', at: [SHOULDER[0] + 165, SHOULDER[1]], on: 'gunArm', turn: 180, hidden: true },
];
