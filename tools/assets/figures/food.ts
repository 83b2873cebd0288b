/** Turns the record of a food character (colours, outline, marks, place of the face) into an animated figure. */
import { Path2D } from '@napi-rs/canvas';
import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { smooth } from '../drawing/path.ts';
import { eyeNames, foodClips } from './foodActing.ts';
import { CHEEK_X, CHEEK_Y, foodFace } from './foodFace.ts';
import { edge, stance } from './foodOutline.ts';
import type { Edition, Food } from './foodRecord.ts';
import { placed } from './pose.ts';
import type { Bone, Rig, Slot } from './rig.ts';

/** A food character in one edition of the app. The editions have different animations. */
export interface Character {
  food: Food;
  edition: Edition;
}

/**
 * Measures the body first, then arranges bones and pictures around the results. Each bone gets its
 * absolute position in the drawing, not its offset from its parent. The names of bones, slots and
 * pictures must match those that `foodClips` animates.
 */
export function foodRig(food: Food, edition: Edition, scale = 0.6): Rig {
  const ink = inkOf(food.color);
  const limb = food.limbs ?? food.color;
  const [fx, fy, fk = 1] = food.faceAt;
  // The cheeks must not reach beyond the body.
  const cheeksAt = ([-1, 1] as const).map((side) => {
    const reach = Math.max(...food.body.map(({ d }) => edge(d, fy + CHEEK_Y * fk, side)));
    // `foodFace` scales these values, so the reach is first converted to units of the face. A
    // cheek extends 42 from its centre, so 48 leaves a margin of 6. If the body reaches 180 on
    // both sides of a face at x = 20 with scale 1, the right cheek moves in to 160 - 48 = 112. The
    // left one could go to 152 and stays at -142.
    return side * Math.min(CHEEK_X, (reach - side * fx) / fk - 48);
  });
  const face = foodFace(food.face, { x: fx, y: fy, scale: fk }, food.color, cheeksAt);
  const outline = food.body[0]!.d;
  const top = Math.min(...food.body.map(({ d }) => new Path2D(d).computeTightBounds()[1]));
  // y coordinate of the middle of the body. The feet are at y = 0.
  const middle = top / 2;
  const shoulder = food.arms ?? fy + 70 * fk;
  // The arms start 12 units inside the outline, and their slots come before the trunk, so the body
  // covers the joints. The shoulders must be at a height that the first shape covers, because
  // `edge` returns 0 elsewhere.
  const side = edge(outline, shoulder) - 12;
  const foot = stance(food);
  const [topX, topY] = food.topAt ?? [0, top];
  const [L, R] = eyeNames(edition);

  // The legs hang from `body` and not from `base`, so the feet stay in place when `base` leans or
  // is squashed, but follow when `body` jumps or turns over. `base` pivots on the ground, `body`
  // in the middle of the figure.
  const bones: Bone[] = [
    { name: 'root', x: 0, y: 0 },
    { name: 'body', parent: 'root', x: 0, y: middle },
    { name: 'base', parent: 'body', x: 0, y: 0 },
    { name: 'trunk', parent: 'base', x: 0, y: middle },
    { name: 'top', parent: 'base', x: topX, y: topY },
    { name: 'EYES_PIVOT', parent: 'base', x: fx, y: fy },
    { name: L, parent: 'EYES_PIVOT', x: face.left.x, y: fy },
    { name: R, parent: 'EYES_PIVOT', x: face.right.x, y: fy },
    { name: 'PUPIL_L', parent: L, x: face.left.x, y: fy },
    { name: 'PUPIL_R', parent: R, x: face.right.x, y: fy },
    { name: 'brow_l', parent: 'EYES_PIVOT', x: face.left.x, y: fy - 110 * fk },
    { name: 'brow_r', parent: 'EYES_PIVOT', x: face.right.x, y: fy - 110 * fk },
    { name: 'mouth', parent: 'EYES_PIVOT', x: fx, y: fy + 110 * fk },
    { name: 'arm_l', parent: 'base', x: -side, y: shoulder },
    { name: 'arm_r', parent: 'base', x: side, y: shoulder },
    { name: 'leg_l', parent: 'body', x: -foot, y: -14 },
    { name: 'leg_r', parent: 'body', x: foot, y: -14 },
  ];

  // This open line is drawn twice, 44 wide in ink and then 23 wide in the limb colour, which
  // leaves an outline of 10.5 on each side.
  const sleeve = smooth('0 0, 42 18, 62 62', false);
  const arm = (s: 1 | -1): Shape[] =>
    placed(
      [
        { d: sleeve, line: 44, lineColor: ink },
        { d: sleeve, line: 23, lineColor: darker(limb, 0.08) },
        { d: smooth('42 62, 18 60, 22 82, 34 106, 64 118, 96 100, 94 66, 68 52'), fill: lighter(limb, 0.12) },
      ],
      { x: s * side, y: shoulder, mirrored: s < 0 },
    );
  const shoe = (s: 1 | -1): Shape[] =>
    placed([{ d: smooth('-46 -2, -34 -36, 14 -42, 56 -18, 54 8, 0 14, -40 12'), fill: lighter(limb, 0.05) }], {
      x: s * foot,
      mirrored: s < 0,
    });

  const hair: Slot = { name: 'HAIR', bone: 'top', pictures: { HAIR: food.top ?? [] } };
  const trunk: Slot = {
    name: 'GOLOVA_child',
    bone: 'trunk',
    pictures: { GOLOVA_child: [{ shine: 1, ...food.body[0]! }, ...food.body.slice(1)] },
  };
  const cheeks: Slot[] =
    edition === 'crumbix'
      ? face.cheeks.map((shapes, i) => ({ name: ['CHEEK_L', 'CHEEK_R'][i]!, bone: 'EYES_PIVOT', pictures: { cheek: shapes } }))
      : [{ name: 'ORBIT_Z', bone: 'EYES_PIVOT', pictures: { cheeks: face.cheeks.flat() } }];
  // The `_Z` slot starts empty. A clip that fills it must also hide the white and the pupil. The
  // heart is left out for zs2, which has no clip that shows it.
  const eye = (orbit: string, side: 'L' | 'R', e: typeof face.left): Slot[] => [
    { name: orbit, bone: orbit, pictures: { eye: e.white } },
    { name: `PUPIL_${side}`, bone: `PUPIL_${side}`, pictures: { pupil: e.iris } },
    { name: `${side}_Z`, bone: orbit, pictures: { closed: e.closed, ...(edition !== 'zs2' && { heart: e.heart }) }, show: null },
    { name: `ORBIT_${side}_Z`, bone: `brow_${side.toLowerCase()}`, pictures: { brow: e.brow } },
  ];
  // Each mouth has its own slot, and only `ROT_1` is visible at first, so a clip that shows
  // another mouth has to hide it.
  const mouths = { ROT_1: face.smile, ROT_A: face.open, ROT_AA: face.laugh, ROT_O: face.round, ROT_BE: face.sad };

  return {
    bones,
    scale,
    ink,
    clips: foodClips(edition),
    slots: [
      { name: 'HAIR1_DOP', bone: 'arm_l', pictures: { arm: arm(-1) } },
      { name: 'HAIR2_DOP', bone: 'arm_r', pictures: { arm: arm(1) } },
      ...(food.topOver ? [trunk, hair] : [hair, trunk]),
      { name: 'HAIR3_DOP', bone: 'leg_l', pictures: { foot: shoe(-1) } },
      { name: 'HAIR4_DOP', bone: 'leg_r', pictures: { foot: shoe(1) } },
      ...cheeks,
      ...eye(L, 'L', face.left),
      ...eye(R, 'R', face.right),
      ...Object.entries(mouths).map(
        ([name, shapes]): Slot => ({ name, bone: 'mouth', pictures: { [name]: shapes }, ...(name !== 'ROT_1' && { show: null }) }),
      ),
    ],
  };
}
