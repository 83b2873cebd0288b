/** The three toy guns, their bullets, and the boxes for rewards. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, softStar, sym, thick } from '#workshop/drawing/path';
import { breathe, clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { balloons } from '../../fanfares/items/balloons.ts';
import { bubbles } from '../../fanfares/items/bubbles.ts';
import { BLUE, BRIGHT, GREEN, ORANGE, PINK, RED, VIOLET, YELLOW } from '../../fanfares/items/common.ts';
import { fireworks } from '../../fanfares/items/fireworks.ts';
import { type BulletType, ItemCatalogue } from '../crumbix/catalogue.ts';
import { INK } from './figure.ts';

const WHITE = '#fffdf6';
const plastic = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: 8, shine: 0.7, inside });
const stripes = (d: string, lineColor: string, line = 14): Shape => ({ d, line, lineColor });
/**
 * Comes first in each gun, so that the barrel and body cover its upper end.
 */
const grip = (fill: string) => plastic(thick('M14 10L-4 96', 36), fill);

/** The guns point to the right. The hand holds them at (0, 75). */
const GUNS: Record<BulletType, Shape[]> = {
  bubble: [
    grip(PINK),
    plastic(thick('M90 10H150', 20), YELLOW),
    plastic(ellipse(44, -38, 28), '#c8f3ff'),
    plastic(ellipse(44, 10, 70, 40), BLUE, stripes('M20 -40V60M62 -40V60', WHITE)),
    plastic(thick(ellipse(164, 10, 20, 44), 15), PINK),
  ],
  rocket: [
    grip(VIOLET),
    plastic(smooth('0 -16!, -34 -56!, 14 -52, 50 -16!'), YELLOW),
    plastic(box(64, 10, 190, 66, 30), RED, stripes('M110 -40V60', WHITE)),
    plastic(box(156, 10, 30, 86, 14), YELLOW),
    ...placed([plastic(softStar(5, 26, 14), YELLOW)], { x: 48, y: 10 }),
  ],
  balloon: [
    grip(GREEN),
    plastic(smooth('60 -6!, 124 -14, 166 -42!, 166 62!, 124 34, 60 26!'), YELLOW),
    plastic(ellipse(166, 10, 15, 52), ORANGE),
    plastic(
      ellipse(30, 6, 56, 46),
      VIOLET,
      ...[
        [10, -12],
        [48, 0],
        [18, 26],
      ].map(([x, y]) => ({ d: ellipse(x!, y!, 10), fill: WHITE, line: 0 })),
    ),
  ],
};

export const guns: Record<string, Prop> = Object.fromEntries(
  [...ItemCatalogue.gun.values()].map(({ name, bulletType, offset, extraData }) => {
    // Compensates for the offset in the catalogue, so that the gun is in the hand.
    const x = offset!.x / 0.8;
    // The drawing's hand point (0, 75) lands at 75 × 1.3 - 22 = 75.5, which matches the pivot at
    // 75. The barrel's axis at y = 10 lands at -9, close to the bullet bone at -10. A change to
    // the scale or to y therefore has to be carried over to both positions.
    const parts: Prop['parts'] = [
      { name: extraData!.bulletBone, at: [x + 228, -10], on: 'gun' },
      { name: 'gun', at: [x, 75], shapes: placed(GUNS[bulletType!], { x, y: -22, scale: 1.3 }) },
    ];
    return [name, { name, ink: INK, scale: 0.8, parts, clips: { idle: clip(1.6, breathe('gun', 0, 1.6, 1)) } }];
  }),
);

/**
 * Expects the part to exist and to have shapes. An unknown name throws while the module loads.
 */
const shapesOf = (prop: Prop, part: string) => prop.parts.find(({ name }) => name === part)!.shapes!;

/** Pictures on the bullets, one for each of the ten bullets of a kind. */
const EMBLEMS: Shape[] = [
  ...shapesOf(bubbles, 'toy'),
  { d: sym('0 -48!, 32 6, 26 34, 0 44'), line: 6 },
  { d: smooth('16 -48!, -30 8!, -4 8!, -16 48!, 32 -12!, 6 -12!'), line: 6 },
  { d: smooth('-38 30!, -46 -28!, -20 -4!, 0 -38!, 20 -4!, 46 -28!, 38 30!'), line: 6 },
];
/**
 * `bullet` reads indexes 0 to 9, so together with BRIGHT there must be at least ten colours.
 */
const PAINTS = [...BRIGHT, '#3fd6c0', '#6f7bf2', '#d95fd0'];
const TINTS = ['#8fd8ff', '#ffb3d9', '#b9b4ff', '#8ff0d8', '#ffe29a'];

/** Draws a bullet. It looks like a balloon, bubble or rocket of the celebration after a game, but has its own colour and emblem. */
function bullet(name: string, kind: BulletType, i: number): Prop {
  // The celebration's models use these keys in place of real colours. For i = 9 the bullet gets
  // paint 9, paint (9 + 2) % 10 = 1 as its second colour, and tint 9 % 5 = 4.
  const colors: Record<string, string> = { '@paint': PAINTS[i]!, '@other': PAINTS[(i + 2) % 10]!, '@tint': TINTS[i % 5]! };
  // Copies the emblem before setting its fill, because the bullets of all three kinds share
  // EMBLEMS.
  const emblem = (fill: string, y: number, scale: number) => placed([{ ...EMBLEMS[i]!, fill }], { y, scale });
  // Picks the model, the part that carries the emblem, and the new drawing for that part. The
  // entries are functions, so only the requested kind is drawn.
  const [model, carrier, drawing] = (
    {
      balloon: () => [balloons, 'body', [...shapesOf(balloons, 'body'), ...emblem(WHITE, 0, 1.1)]],
      // Here the emblem replaces the toy inside the bubble, whereas a balloon keeps its body and
      // gets the emblem on top.
      bubble: () => [bubbles, 'toy', emblem(PAINTS[(i + 2) % 10]!, 0, 1.2)],
      // Drops the last shape of the rocket and puts the emblem in its place, so this depends on
      // the order of shapes in that model.
      rocket: () => [fireworks, 'rocket', [...shapesOf(fireworks, 'rocket').slice(0, -1), ...emblem(WHITE, -12, 0.7)]],
    } satisfies Record<BulletType, () => [Prop, string, Shape[]]>
  )[kind]();
  // Fills that aren't one of the keys stay as they are. The shapes are copied, which leaves the
  // celebration's own models unchanged.
  const painted = (shapes: Shape[]) => shapes.map((shape) => ({ ...shape, fill: colors[shape.fill ?? ''] ?? shape.fill }));
  const parts = model.parts.map((part) => ({ ...part, shapes: painted(part.name === carrier ? drawing : part.shapes!) }));
  return { name, scale: 0.7, parts, clips: { idle: model.clips.idle!, burning_play: model.clips.burning! } };
}

/**
 * A bullet's look follows from its place in the catalogue: entries 0, 10 and 20 all get emblem 0
 * and paint 0. Inserting or moving an entry changes the look of those after it.
 */
export const bullets: Record<string, Prop> = Object.fromEntries(
  [...ItemCatalogue.bullet.values()].map(({ name, bulletType }, i) => [name, bullet(name, bulletType!, i % 10)]),
);

/**
 * The lid turns about (0, -170), the middle of the body's upper edge, since both bodies are 170
 * high and stand on y = 0. It hangs on the body and so moves along as that breathes.
 */
const wrapping = (name: string, body: Shape[], lid: Shape[]): Prop => ({
  name,
  ink: INK,
  parts: [
    { name: 'body', at: [0, 0], shapes: body },
    { name: 'lid', at: [0, -170], on: 'body', shapes: lid },
  ],
  clips: { idle: clip(1.6, breathe('body', 0, 1.6, 1), swing('lid.turn', 0, 1.6, 2, 3)) },
});

/**
 * Hoops, planks and ribbon span the full height of the box and are used in both body and lid, so
 * the stripes line up across the gap.
 */
const hoops = stripes('M-96 -300V0M96 -300V0', YELLOW, 30);
const planks = stripes('M-160 -58H160M-160 -114H160M-160 -228H160', '#8a4f28', 5);
const keyhole: Shape[] = [{ d: ellipse(0, -174, 10), fill: INK, line: 0 }, stripes('M0 -174V-150', INK, 9)];
const ribbon = stripes('M0 -240V0', YELLOW, 46);
/**
 * `side` is -1 or 1 and mirrors the bow. The loops come before the lid's box and the knot, which
 * cover their ends.
 */
const loop = (side: number) =>
  plastic(smooth(`0 -234!, ${44 * side} -306, ${104 * side} -300, ${96 * side} -240`), YELLOW, {
    d: smooth(`0 -236!, ${56 * side} -280, ${76 * side} -262`),
    fill: ORANGE,
    line: 0,
  });
export const wrappings = {
  chest: wrapping(
    'chest',
    [plastic(box(0, -85, 300, 170, 20), '#b5713c', planks, hoops)],
    [plastic(sym('0 -284, 116 -266, 156 -170!, 0 -170'), '#c9844a', planks, hoops), plastic(box(0, -166, 60, 72, 16), YELLOW, ...keyhole)],
  ),
  present: wrapping(
    'present',
    [plastic(box(0, -85, 230, 170, 14), RED, ribbon)],
    [loop(-1), loop(1), plastic(box(0, -194, 262, 60, 14), RED, ribbon), plastic(ellipse(0, -238, 26, 22), YELLOW)],
  ),
};
