/*
 * Draws the park's cat and its four reactions to taps. The head is cut out of the friend's rig
 * slot by slot, because each piece has to move on its own here, while the body, the tail and the
 * paws are drawn in this module. Ears, eyes and mouth hang on the head, and the head on the body,
 * so they follow its movements. The pupils hang on `look`, a part without a picture: `Shop.update`
 * shifts it to direct the gaze while no clip is playing, and `CAT_SMOTRIT` moves it itself.
 */
import { friends } from '#components/friend/friends';
import { inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { friendRig } from '#workshop/figures/friend';
import { clip, hold, show, swing } from '#workshop/figures/motion';
import { placed, posed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';

const friend = friends.find(({ name }) => name === 'cat')!;
const { fur: FUR, pale: CREAM } = friend;
const STRIPE = '#d97a28';
/**
 * The y at which the head's own origin is placed. The parts of the face are measured from it, for
 * example the eyes at -650 - 212 = -862, so the whole head moves when this number changes.
 */
const CHIN = -650;

/** The cat in the park has the same head as the animal friend in other games, so that a child recognises it. */
const rig = friendRig(friend);
/**
 * Returns the shapes of the slots whose names match, in the rig's resting pose. The patterns are
 * anchored with ^ and $, so that a slot is not picked up by a part that only shares some letters
 * with it.
 */
const ofHead = (slots: RegExp): Shape[] =>
  placed(
    posed(rig, undefined, 0, (slot) => slots.test(slot)),
    { y: CHIN },
  );
/**
 * Returns a picture that a slot shows only at times, such as a closed lid or an open mouth. It is
 * moved by `CHIN` just like the resting pose, so that it lands in the same place when a clip swaps
 * the two. A slot name that the rig lacks throws as soon as the module loads.
 */
const otherLook = (slot: string, picture: string): Shape[] =>
  placed(rig.slots.find(({ name }) => name === slot)!.pictures[picture]!, { y: CHIN });

const stripe = (d: string): Shape => ({ d, line: 26, lineColor: STRIPE });

/**
 * The two short lines separate the toes. They lie 24 to each side of the middle, so a paw at x 214
 * has them at 190 and 238.
 */
const paw = (x: number, w: number): Shape[] => [
  { d: ellipse(x, -38, w, 48), fill: CREAM },
  { d: `M${x - 24} -30v30M${x + 24} -30v30`, line: 8 },
];
/** The right foreleg. It has no outline at the top, where it grows out of the chest. */
const foreleg: Shape[] = [{ d: 'M32 -50V-285Q90 -365 148 -285V-50Z', fill: FUR, line: 0 }, { d: 'M32 -50V-270M148 -50V-270' }];

/**
 * The order matters: the parts below treat index 0 as left, with x -97, and index 1 as right, with
 * x 97.
 */
const SIDES = ['left', 'right'] as const;
/**
 * Closes one eye between two times and then restores the usual pictures. The pupil is a separate
 * part drawn after the eye, so it has to disappear as well, or it would lie on top of the closed
 * lid.
 */
const shut = (side: (typeof SIDES)[number], from: number, to: number) => [
  show(`eye_${side}`, from, to, 'shut', `eye_${side}`),
  show(`pupil_${side}`, from, to, null, `pupil_${side}`),
];
/**
 * Closes both eyes at once. A wink calls `shut` for a single side instead, as `CAT_EYE` does from
 * 0.2 to 0.9 seconds.
 */
const blink = (from: number, to: number) => SIDES.flatMap((side) => shut(side, from, to));

/** A big ginger cat that sits on its origin. It blinks, winks, looks around and yawns. */
export const cat: Prop = {
  name: 'cat_control',
  ink: inkOf(FUR),
  scale: 0.65,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(0, -10, 700)] },
    {
      name: 'tail',
      at: [-220, -70],
      shapes: [
        {
          d: thick('M-200 -70Q-440 -80 -420 -330T-460 -610', 84),
          fill: FUR,
          inside: [stripe('M-480 -300h120M-480 -400h130'), { d: ellipse(-460, -610, 90), fill: CREAM, line: 0 }],
        },
      ],
    },
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        {
          d: sym('0 -730, 160 -690, 236 -460, 310 -170, 250 -14, 0 0'),
          fill: FUR,
          shade: 0.6,
          inside: [
            { d: ellipse(0, -350, 150, 280), fill: CREAM, line: 0 },
            ...bothSides([stripe('M290 -420l-80 20M320 -310l-90 20M330 -200l-90 16')]),
          ],
        },
        ...bothSides([...paw(214, 76), ...foreleg, ...paw(90, 84)]),
        { d: box(0, -622, 330, 50, 25), fill: '#9a6fe0' },
        { d: ellipse(0, -584, 34), fill: '#ffd84d', shine: 1 },
      ],
    },
    { name: 'ear_left', at: [-176, CHIN - 350], on: 'head', shapes: ofHead(/^EAR_L$/) },
    { name: 'ear_right', at: [176, CHIN - 350], on: 'head', shapes: ofHead(/^EAR_R$/) },
    { name: 'head', at: [0, CHIN], on: 'body', shapes: ofHead(/^(HEAD|CHEEKS|WHISKERS|BROW_.|NOSE)$/) },
    ...SIDES.map(
      (side, i): Part => ({
        name: `eye_${side}`,
        at: [i ? 97 : -97, CHIN - 212],
        on: 'head',
        shapes: ofHead(i ? /^EYE_R$/ : /^EYE_L$/),
        more: { shut: otherLook(i ? 'LID_R' : 'LID_L', 'closed') },
      }),
    ),
    { name: 'look', at: [0, CHIN - 212], on: 'head' },
    ...SIDES.map(
      (side, i): Part => ({
        name: `pupil_${side}`,
        at: [i ? 97 : -97, CHIN - 212],
        on: 'look',
        shapes: ofHead(i ? /^PUPIL_R$/ : /^PUPIL_L$/),
      }),
    ),
    { name: 'mouth', at: [0, CHIN - 64], on: 'head', shapes: ofHead(/^ROT$/), more: { yawn: otherLook('ROT', 'open') } },
  ],
  clips: {
    CAT_EYE: clip(1.2, ...shut('right', 0.2, 0.9), hold('head.turn', 0, 1.2, 8, 0.3), swing('ear_right.turn', 0.2, 1, 2, 12, 0)),
    CAT_MORGANIE: clip(
      1.2,
      ...blink(0.1, 0.3),
      ...blink(0.55, 0.75),
      swing('tail.turn', 0, 1.2, 1, 7),
      swing('ear_left.turn', 0, 1, 2, -12, 0),
    ),
    CAT_SMOTRIT: clip(2.2, swing('look.x', 0, 2.2, 1, 18), swing('head.turn', 0, 2.2, 1, 7), swing('tail.turn', 0, 2.2, 2, 6)),
    CAT_ZEVAET: clip(
      2,
      ...blink(0.2, 1.7),
      show('mouth', 0.2, 1.7, 'yawn', 'mouth'),
      hold('mouth.high', 0.2, 1.7, 1.3, 0.5, 1),
      hold('body.high', 0, 2, 1.05, 0.6, 1),
      hold('ear_left.turn', 0, 2, -18, 0.5),
      hold('ear_right.turn', 0, 2, 18, 0.5),
    ),
  },
};
