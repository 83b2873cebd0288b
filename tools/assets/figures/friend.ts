/**
 * Turns the record of an animal friend (fur, ears, marks, clothes) into a dressed figure. It is about 1000 units high, and its origin is in the
 * middle.
 */

import { inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, smooth, sym } from '../drawing/path.ts';
import { drawEye, type Eye } from './eye.ts';
import { friendClips, skilledClips } from './friendActing.ts';
import { placed } from './pose.ts';
import type { Bone, Rig, Slot } from './rig.ts';

export interface Animal {
  name: string;
  fur: string;
  /** Colour of the muzzle and the inner ears. */
  pale: string;
  shirt: string;
  trousers: string;
  shoes: string;
  nose?: string;
  /** Outline of the right half of the head, from top to chin. The default is a round head. */
  head?: string;
  /** Outline of the right ear. The left one mirrors it. */
  ear: Point[];
  earColor?: string;
  /** Whether the ears are in front of the head. */
  earsOver?: boolean;
  /** Stripes or patches on the head, under its highlights. */
  marks?: Shape[];
  /** Shapes behind the head, such as a mane. */
  behind?: Shape[];
  /** Badge on the shirt, around (0, 0) and 100 units wide. */
  badge: Shape[];
  /** Centre line of the tail. The shapes in `tailMarks` are drawn on top of the tail. */
  tail?: string;
  tailMarks?: Shape[];
  whiskers?: boolean;
  eyes: Eye;
  /** Colour of the lines that show closed eyes. Needed if dark marks surround the eyes, because the lines are dark by default. */
  lids?: string;
  /** Pixels per unit. A friend that is shown larger than usual needs more. */
  scale?: number;
  /** Whether the friend can also talk, kiss, drink and operate machines. */
  isSkilled?: boolean;
}

const SIDES = [
  ['L', -1],
  ['R', 1],
] as const;
type Side = (typeof SIDES)[number];

/** Distance by which a pupil moves to each side. */
export const REACH = 20;
const EYE: Point = [97, -212];
const HEAD = '0 -446, 147 -420, 255 -315, 288 -179, 207 -43, 0 10';
const MUZZLE = sym('0 -160, 80 -154, 130 -90, 88 -14, 0 4');
const SHOULDER: Point = [126, 52];
const ELBOW: Point = [176, 128];

const line = (d: string, width = 10): Shape => ({ d, line: width });
const one = (name: string, bone: string, shapes: Shape[]): Slot => ({ name, bone, pictures: { [name]: shapes } });

/** Draws a part of an arm from one point to another. Its width is `start` at the first point and `end` at the second one. */
function limb([x1, y1]: Point, [x2, y2]: Point, start: number, end: number, fill: string): Shape {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [ux, uy] = [(x2 - x1) / length, (y2 - y1) / length];
  /** Returns the point that is `along` away from the start of the limb and `aside` away from its centre line. */
  const at = (along: number, aside: number): Point => [x1 + ux * along + uy * aside, y1 + uy * along - ux * aside];
  const corners = [end / 2, -end / 2].flatMap((aside) => [at(length, aside), at(length, aside)]);
  return { d: smooth([at(0, start / 2), ...corners, at(0, -start / 2), at(-start / 2, 0)]), fill, shade: 0.12, gloss: 0 };
}

/** Draws the hand on the right side of the picture, or the one on the left if `s` is -1. Its centre is (x, y). */
export const paw = (fur: string, s: 1 | -1 = 1, x = 0, y = 0): Shape[] => {
  const at = (...points: Point[]) => points.map(([px, py]): Point => [x + s * px, y + py]);
  return [{ d: smooth(at([-34, -26], [-54, -20], [-50, 4], [-34, 34], [4, 44], [38, 26], [42, -10], [14, -38])), fill: fur }];
};

/** Returns the slots of the face, with all pictures of the eyes, brows and mouth. */
function faceSlots(animal: Animal): Slot[] {
  const mouth = (d: string, tongue: number): Shape => ({
    d,
    fill: '#8e1c3e',
    line: 9,
    shade: 0,
    inside: [{ d: ellipse(0, tongue, 42, 28), fill: '#ff8394', line: 0 }],
  });
  const lips = 'M-50 -94Q-46 -71 -28 -71Q-9 -71 0 -90Q9 -71 28 -71Q46 -71 50 -94';
  const eye = ([side, s]: Side): Slot[] => {
    const { white, iris, closed, brow } = drawEye(animal.eyes, s);
    const at = (shapes: Shape[], aside = 0) => placed(shapes, { x: s * EYE[0] + aside, y: EYE[1] });
    return [
      { name: `EYE_${side}`, bone: `eye_${side}_lid`, pictures: { eye: at(white) } },
      { name: `PUPIL_${side}`, bone: `pupil_${side}`, pictures: { pupil: at(iris, REACH) } },
      {
        name: `LID_${side}`,
        bone: 'head',
        pictures: { closed: at(closed.map((lid) => ({ ...lid, lineColor: animal.lids }))) },
        show: null,
      },
      one(`BROW_${side}`, `brow_${side}`, at(brow)),
    ];
  };
  return [
    ...SIDES.flatMap(eye),
    one('NOSE', 'head', [
      { d: smooth('-34 -146, 0 -158, 34 -146, 20 -120, 0 -108, -20 -120'), fill: animal.nose ?? '#e8637c', line: 8, shine: 0.8 },
    ]),
    {
      name: 'ROT',
      bone: 'mouth',
      pictures: {
        // The lips are also the upper edge of the open mouth.
        smile: [mouth('M-28 -71Q-9 -71 0 -90Q9 -71 28 -71Q26 -34 0 -34Q-26 -34 -28 -71Z', -36), line(lips)],
        open: [mouth(`${lips}C56 -36 30 -10 0 -10C-30 -10 -56 -36 -50 -94Z`, -16)],
        round: [mouth(smooth('0 -92, 26 -78, 26 -48, 0 -32, -26 -48, -26 -78'), -26)],
        kiss: [
          {
            d: smooth('0 -88, 20 -96, 38 -72, 22 -46, 0 -40, -22 -46, -38 -72, -20 -96'),
            fill: '#f2507a',
            line: 8,
            inside: [{ d: ellipse(0, -68, 13, 8), fill: '#8e1c3e', line: 0 }],
          },
        ],
        sad: [line(smooth('-42 -44, 0 -70, 42 -44', false), 12)],
        tongue: [{ d: 'M2 -86Q11 -71 28 -71L38 -73C46 -34 30 -16 16 -16C0 -16 -6 -40 2 -86Z', fill: '#ff8394', line: 8 }, line(lips)],
      },
    },
  ];
}

export function friendRig(animal: Animal, scale = animal.scale ?? 0.5): Rig {
  const { fur, shirt, trousers, pale, head = HEAD } = animal;
  const bones: Bone[] = [
    { name: 'root', x: 0, y: 0 },
    { name: 'body', parent: 'root', x: 0, y: 0 },
    { name: 'base', parent: 'body', x: 0, y: 330 },
    { name: 'head', parent: 'base', x: 0, y: 0 },
    { name: 'tail', parent: 'base', x: 60, y: 250 },
    { name: 'Look', parent: 'root', x: 0, y: EYE[1] + 4 },
    ...SIDES.flatMap(([side, s]): Bone[] => [
      { name: `target${side}`, parent: 'Look', x: s * (EYE[0] - 5), y: EYE[1] + 5 },
      { name: `eye_${side}`, parent: 'head', x: s * EYE[0], y: EYE[1] },
      { name: `pupil_${side}`, parent: `eye_${side}`, x: s * EYE[0] + REACH, y: EYE[1] },
      { name: `eye_${side}_lid`, parent: 'head', x: s * EYE[0], y: EYE[1] },
      { name: `ear_${side}`, parent: 'head', x: s * 176, y: -350 },
      { name: `brow_${side}`, parent: 'head', x: s * EYE[0], y: EYE[1] - 110 },
      { name: `arm_${side}`, parent: 'base', x: s * SHOULDER[0], y: SHOULDER[1] },
      { name: `hand_${side}`, parent: `arm_${side}`, x: s * ELBOW[0], y: ELBOW[1] },
      { name: `leg_${side}`, parent: 'body', x: s * 66, y: 330 },
    ]),
    { name: 'mouth', parent: 'head', x: 0, y: -64 },
    { name: 'chest', parent: 'base', x: 0, y: 110 },
    { name: 'hat', parent: 'head', x: 0, y: -430 },
  ];

  const arm = ([side, s]: Side): Slot[] => {
    const [shoulder, elbow, wrist]: Point[] = [
      [s * SHOULDER[0], SHOULDER[1]],
      [s * ELBOW[0], ELBOW[1]],
      [s * 198, 176],
    ];
    const hand: Point = [s * 206, 200];
    return [
      one(`HAND_${side}`, `hand_${side}`, [limb(elbow!, wrist!, 60, 60, fur), ...paw(fur, s, ...hand)]),
      one(`HAND2_${side}`, `hand_${side}`, [line(`M${hand[0] + s * 6} 222l${s * 3} 16M${hand[0] + s * 24} 214l${s * 6} 14`, 7)]),
      one(`RUKAV_${side}`, `arm_${side}`, [limb(shoulder!, elbow!, 68, 92, shirt)]),
      one(`RUKAV_${side}_2`, `arm_${side}`, [{ ...line(`M${s * 203} 99L${s * 138} 142`, 12), lineColor: lighter(shirt, 0.55) }]),
    ];
  };
  const leg = ([side, s]: Side): Slot[] => [
    one(`LEG_${side}`, `leg_${side}`, [
      { d: box(s * 72, 408, 76, 96, 26), fill: fur },
      {
        d: smooth(`${s * 18} 486, ${s * 24} 436, ${s * 76} 424, ${s * 146} 454, ${s * 152} 490, ${s * 82} 502`),
        fill: animal.shoes,
        shine: 0.8,
        inside: [{ d: `M${s * 6} 492Q${s * 80} 500 ${s * 164} 484`, line: 20, lineColor: '#ffffff' }],
      },
    ]),
    one(`SHTANINA_${side}`, `leg_${side}`, [
      {
        d: smooth(`${s * 4} 292, ${s * 66} 268, ${s * 132} 286, ${s * 142} 374, ${s * 76} 390, ${s * 12} 380`),
        fill: trousers,
        shade: 0.45,
        gloss: 0,
      },
    ]),
  ];
  const ears = SIDES.map(([side, s]) => {
    const outline = animal.ear.map(([x, y]): Point => [s * x, y]);
    const [cx, cy] = [0, 1].map((axis) => outline.reduce((sum, point) => sum + point[axis]!, 0) / outline.length) as [number, number];
    const inner = outline.map(([x, y]): Point => [cx + (x - cx) * 0.55, cy + (y - cy) * 0.55 + 8]);
    const color = animal.earColor ?? fur;
    return one(`EAR_${side}`, `ear_${side}`, [
      { d: smooth(outline), fill: color },
      ...(animal.earsOver ? [] : [{ d: smooth(inner), fill: animal.earColor ? lighter(color, 0.15) : pale, line: 0 }]),
    ]);
  });

  const slots: Slot[] = [
    ...(animal.tail
      ? [
          one('TAIL', 'tail', [
            { d: smooth(animal.tail, false), line: 66 },
            { d: smooth(animal.tail, false), line: 44, lineColor: fur },
            ...(animal.tailMarks ?? []),
          ]),
        ]
      : []),
    ...(animal.behind ? [one('MANE', 'head', animal.behind)] : []),
    ...SIDES.flatMap(leg),
    one('TRUSI', 'base', [
      { d: sym('0 214, 134 208, 146 268, 130 318, 0 326'), fill: trousers, line: 0, shade: 0.2, gloss: 0 },
      line('M136 214Q152 256 142 306M-136 214Q-152 256 -142 306M0 300V330'),
    ]),
    one('OSNOVA', 'base', [
      {
        d: sym('0 -24, 74 -16, 124 40, 150 140, 148 226, 92 250, 0 254'),
        fill: shirt,
        shade: 0.55,
        inside: [
          { d: 'M-160 236Q0 262 160 236', line: 20, lineColor: lighter(shirt, 0.55) },
          { d: 'M-80 -10Q0 62 80 -10', line: 16, lineColor: lighter(shirt, 0.55) },
          ...placed(animal.badge, { y: 138, scale: 1.15 }),
        ],
      },
    ]),
    { name: 'BIB', bone: 'chest', pictures: { BIB: [] } },
    ...(animal.earsOver ? [] : ears),
    one('HEAD', 'head', [{ d: sym(head), fill: fur, shine: 0.7, inside: [...(animal.marks ?? []), { d: MUZZLE, fill: pale, line: 0 }] }]),
    ...(animal.earsOver ? ears : []),
    one(
      'CHEEKS',
      'head',
      [-1, 1].map((s) => ({ d: ellipse(s * 184, -112, 44, 28), fill: '#ff7d8c', line: 0, blur: 7, alpha: 0.7 })),
    ),
    ...(animal.whiskers
      ? [one('WHISKERS', 'head', [line('M-150 -86L-256 -104M-150 -66L-250 -56M150 -86L256 -104M150 -66L250 -56', 7)])]
      : []),
    ...faceSlots(animal),
    ...SIDES.flatMap(arm),
    { name: 'HAT_SLOT', bone: 'hat', pictures: { HAT_SLOT: [] } },
  ];
  return {
    bones,
    slots,
    scale,
    ink: inkOf(fur),
    clips: { ...friendClips(), ...(animal.isSkilled && skilledClips()) },
    aims: SIDES.map(([side]) => ({ bone: `eye_${side}`, target: `target${side}`, reach: REACH })),
  };
}
