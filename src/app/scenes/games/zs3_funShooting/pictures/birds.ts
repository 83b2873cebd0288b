/** Four birds that fly to the left. The parts that the game colours are white here. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, join, leaf, type Point, puffs, smooth, thick } from '#workshop/drawing/path';
import { drawIris } from '#workshop/figures/eye';
import { clip, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { patch, stroke } from '#workshop/scenery/setting';
import { type SkyObjectOptions, skyObjects } from '../flyers.ts';
import { INK, scatter, YELLOW } from './toys.ts';

/**
 * What sets one bird apart from another. Coordinates are relative to the origin of the bird, with
 * the head at negative x because it flies to the left.
 */
interface Build {
  body: string;
  /** Position and radius of the head. */
  head: readonly [x: number, y: number, r: number];
  /** Line from the body to the head, along which the neck is drawn. */
  neck?: string;
  /** Parts that the game does not tint, mainly the beak. */
  beak: Shape[];
  /** Scale of the wings. */
  span: number;
  /** Number of wing beats in a loop of the animation. */
  beats: number;
  /** Colour of the eyes. */
  iris: string;
}

const ORANGE = '#ffa23d';
/**
 * White by default, so that a tint shows unchanged. `horn` has a fixed colour instead, for parts
 * that keep theirs.
 */
const plumage = (d: string, fill = '#ffffff'): Shape => ({ d, fill, line: 8, shine: 1 });
const horn = (outline: string, fill = ORANGE): Shape => ({ d: smooth(outline), fill, line: 6 });

/** Round feathers that spread out from this point. `tips` are the ends of the feathers. */
const fan = ([x, y]: Point, width: number, tips: readonly Point[]) => join(...tips.map((tip) => thick(`M${x} ${y}L${tip}`, width)));

/** The two parts of a wing. */
const ARM = fan([0, -20], 56, [
  [-14, -66],
  [24, -68],
  [52, -42],
]);
/**
 * Starts at (6, -44), inside the area of ARM, so that no gap shows between the two when they are
 * separate parts.
 */
const HAND = fan([6, -44], 50, [
  [-10, -132],
  [40, -124],
  [80, -90],
]);
const TAIL = fan([64, 0], 38, [
  [142, -38],
  [160, 0],
  [138, 34],
]);
/** Half the width of an eye. */
const EYE = 21;

/**
 * Builds a bird from the slot names of its sky object, so that the game finds the parts and clips
 * under the names it uses. Optional parts such as brows, lids, collar and feathers are drawn only
 * if there is a slot for them. Only the first of `hitAnims` gets a clip.
 */
function bird(
  { spine, idleAnim, hitAnims, slots }: SkyObjectOptions,
  { body, head: [x, y, r], neck, beak, span, beats, iris }: Build,
): Prop {
  const named = (pattern: RegExp) => slots.filter((name) => pattern.test(name));
  // `more` is spread last and can replace the defaults, even with undefined: the feathers use `on:
  // undefined` to come loose from `all`.
  const part = (name: string, shapes: Shape[], more: Partial<Part> = {}): Part => ({ name, at: [0, 0], on: 'all', shapes, ...more });

  /** A wing consists of one or two parts. */
  const wing = (side: string, at: Point, fill: string): Part[] => {
    // The order of the slots matters: the first match is the arm, the second the hand. Each side
    // needs at least one.
    const [arm, hand] = named(new RegExp(`^RUKA_${side}`));
    // The line width is set after the scaling, so wings of every span get an outline of 6.
    const drawn = (d: string) => placed([plumage(d, fill)], { x: at[0], y: at[1], scale: span }).map((it) => ({ ...it, line: 6 }));
    // The hand comes first and so lies behind the arm. With a single slot, both outlines are
    // joined into one shape.
    return hand ? [part(hand, drawn(HAND), { at, on: arm }), part(arm!, drawn(ARM), { at })] : [part(arm!, drawn(join(ARM, HAND)), { at })];
  };
  const [far, near] = [wing('L', [-4, -24], '#dcdce4'), wing('R', [22, -8], '#f8f8fc')];
  // The last part is the arm in both cases. A hand hangs on its arm, so it flaps along without a
  // move of its own.
  const flap = (seconds: number, times: number): Moves =>
    together(...[far, near].map((parts) => swing(`${parts.at(-1)!.name}.high`, 0, seconds, times, 0.35, 1, 1)));

  // A name that does not end in L counts as the right eye. For a head at (-44, -30) with radius
  // 62, the eyes are at x = -75 and -36.6, y = -45.5. Brows and lids use the same function, so
  // they stay on the eyes when the head changes.
  const eyeOf = (name: string): Point => [x + (name.endsWith('L') ? -0.5 : 0.12) * r, y - 0.25 * r];
  const eyes = ['L', 'R']
    .map(eyeOf)
    .flatMap(([x, y]): Shape[] => [
      { d: ellipse(x, y, EYE, EYE * 1.18), fill: '#ffffff', line: 5, shade: 0 },
      ...placed(drawIris([14, 17], iris), { x: x - 4, y: y + 1 }),
    ]);
  const tummy = patch(ellipse(-4, 40, 56, 22), '#fffaf0', 0.75);
  const sheen = patch(ellipse(x + 0.34 * r, y - 0.66 * r, 0.22 * r, 0.11 * r), '#ffffff', 0.7);
  const cheek = patch(ellipse(x + 0.42 * r, y + 0.34 * r, 12, 9), '#ff7f9c', 0.75);
  const brows = named(/^BROV/).map((name) => {
    const [x, y] = eyeOf(name);
    return part(name, [{ d: `M${x - 11} ${y - EYE - 12}q11 -7 22 0`, line: 5 }]);
  });
  const lids = named(/^VEKO/).map((name) => {
    const [x, y] = eyeOf(name);
    // The large lid is 4 wider and 8 taller than EYE in its radii, so that it also covers the
    // outline of the eye. A `VEKO2` lid is only a small fold 22 below the centre.
    const lid = patch(name.startsWith('VEKO2') ? ellipse(x, y + 22, 14, 5) : ellipse(x, y, EYE + 4, EYE + 8), '#ffffff');
    return part(name, name.startsWith('VEKO2') ? [lid] : [lid, stroke(`M${x - 16} ${y + 2}q16 12 32 0`, 5, INK)], { hidden: true });
  });
  const shut = (from: number, to: number) => together(...lids.map(({ name }) => show(name, from, to, name, null)));
  // They do not hang on `all`, so they fly straight outwards while the body somersaults.
  const feathers = named(/^PERO/).map((name) => part(name, [plumage(leaf([-30, 0], [30, 0], 13))], { on: undefined, hidden: true }));
  const skull = ellipse(x, y, r);
  const trunk = neck ? join(body, thick(neck, r * 0.95)) : body;
  // Without a slot for the head, the skull is merged into the body and takes its tint. With one,
  // it is a separate part in front of the collar.
  const hasHead = slots.includes('GOLOVA');

  // The order is from back to front: far wing, body, face, near wing, loose feathers. The hit clip
  // completes a full turn of 360 degrees by 0.9 s and brings the height back to 0 at 1.2 s, so the
  // bird ends upright and level and can fly on without a jump.
  return {
    name: spine,
    ink: INK,
    scale: 0.8,
    parts: [
      { name: 'all', at: [0, 0] },
      ...far,
      part(
        'feet',
        [28, 58].map((at) => horn(`${at - 14} 58, ${at + 10} 56, ${at + 24} 74, ${at + 6} 86, ${at - 12} 78`)),
      ),
      part('TAIL', [plumage(TAIL)], {
        at: [60, 0],
      }),
      part('TELO', [plumage(hasHead ? trunk : join(trunk, skull))]),
      ...named(/^VOROTNIK/).map((name) =>
        part(name, [plumage(puffs(x + 34, y + 26, 1, [14, -30, 26], [16, 4, 26], [-12, 26, 26]), '#d5d5dd')]),
      ),
      ...(hasHead ? [part('GOLOVA', [plumage(skull)])] : []),
      part('face', [tummy, cheek, sheen, ...beak, ...eyes]),
      ...lids,
      ...brows,
      ...near,
      ...feathers,
    ],
    clips: {
      [idleAnim]: clip(2, flap(2, beats), swing('all.y', 0, 2, beats, -10, 0), swing('TAIL.turn', 0, 2, 2, 7), shut(1.2, 1.35)),
      [hitAnims[0]!]: clip(
        1.2,
        flap(1.2, 5),
        move({ 'all.turn': '0 0 line, 0.25 120 line, 0.5 240 rise, 0.9 360', 'all.y': '0 0 rise, 0.3 -60, 0.8 40, 1.2 0' }),
        scatter(feathers, 1.2, 230),
        shut(0, 0.7),
      ),
    },
  };
}

/**
 * Short wings beat faster: `bird` has a span of 0.65 and 5 beats in the loop of 2 s, `eagle` a
 * span of 1.25 and 2 beats.
 */
export const birds = {
  bird: bird(skyObjects.bird, {
    body: ellipse(6, 6, 76, 62),
    head: [-44, -30, 62],
    beak: [horn('-88 -22, -118 -18, -130 -4, -114 8, -86 10')],
    span: 0.65,
    beats: 5,
    iris: '#4f9fe8',
  }),
  eagle: bird(skyObjects.eagle, {
    body: ellipse(0, 6, 104, 58),
    head: [-104, -30, 64],
    beak: [horn('-150 -24, -190 -26, -214 -4, -208 24, -190 12, -150 12', YELLOW)],
    span: 1.25,
    beats: 2,
    iris: '#d98a2e',
  }),
  pelican: bird(skyObjects.pelican, {
    body: ellipse(6, 10, 100, 62),
    head: [-94, -84, 58],
    neck: 'M-96 -70Q-60 -40 -70 0',
    beak: [horn('-136 -64!, -272 -58!, -236 -6, -180 10, -138 -18', YELLOW), horn('-136 -80!, -256 -76, -282 -66, -276 -54, -136 -56!')],
    span: 1.05,
    beats: 2,
    iris: '#5aa845',
  }),
  duck: bird(skyObjects.duck, {
    body: ellipse(6, 10, 92, 58),
    head: [-112, -54, 58],
    neck: 'M-116 -36Q-96 0 -60 6',
    beak: [horn('-146 -42, -184 -40, -222 -44, -226 -24, -186 -12, -146 -18'), { d: 'M-216 -29Q-186 -22 -154 -29', line: 4 }],
    span: 0.85,
    beats: 4,
    iris: '#8b62d6',
  }),
};
