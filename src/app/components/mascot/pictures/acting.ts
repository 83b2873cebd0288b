/** All animations of the mascot and its baby. The adult faces left, but shoots to the right. */
import { breathe, type Clip, clip, event, hold, hop, type Key, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import { BabyAnimation, type MascotCue } from '../crumbix/config.ts';
import { LEGS, SIDES } from './figure.ts';

/**
 * `MascotCue` restricts the names, so a misspelt cue fails to compile instead of never being
 * heard.
 */
const cue = (time: number, name: MascotCue) => event(time, name);
/** Sets channels, such as "face.x", to fixed values for the whole animation. */
const pose = (values: Record<string, number>): Moves => ({
  move: Object.fromEntries(Object.entries(values).map(([channel, value]): [string, Key[]] => [channel, [[0, value]]])),
});
/**
 * A single key at time 0 lasts for the whole clip. Each slot shows the picture that has the slot's
 * own name.
 */
const showing = (...slots: string[]): Moves => ({ show: Object.fromEntries(slots.map((slot) => [slot, [[0, slot]]])) });
const without = (...slots: string[]): Moves => ({ show: Object.fromEntries(slots.map((slot) => [slot, [[0, null]]])) });
/**
 * Builds the same moves for both sides. `s` carries the sign, so multiplying an angle by it
 * mirrors the motion.
 */
const both = (moves: (side: string, s: number) => Moves) => together(...SIDES.map(([side, s]) => moves(side, s)));

/**
 * Divides the time evenly among the pictures and then returns to the normal mouth. `mouth(0.2,
 * 1.2, 'round', 'open')` shows 'round' at 0.2, 'open' at 0.7 and 'mouth' at 1.2.
 */
const mouth = (from: number, to: number, ...pictures: string[]): Moves => ({
  show: { mouth: [...pictures.map((p, i): [number, string] => [from + ((to - from) * i) / pictures.length, p]), [to, 'mouth']] },
});
/**
 * The pupil has to vanish together with the open eye, or it would lie on the closed one. Both
 * return at `to`.
 */
const closed = (from: number, to: number) =>
  both((side) => together(show(`eye_${side}`, from, to, 'closed', `eye_${side}`), show(`pupil_${side}`, from, to, null, `pupil_${side}`)));
const blink = (at: number) => closed(at, at + 0.13);
/** Makes the mascot look sad and not angry: the outer ends of its eyelids slope down. */
const sorry = (from: number, to: number) => both((side) => show(`lid_${side}`, from, to, `lid_${side}`, null));
const armsUp = (from: number, to: number, angle: number) => both((side, s) => hold(`arm_${side}.turn`, from, to, -s * angle));
/**
 * Both limits are mirrored by `-s`, so the arms rise and sink together. Positive values raise
 * them: limits of 62 and 24 keep them up the whole time, whereas -6 as the lower limit lets them
 * dip below their rest position.
 */
const flap = (from: number, to: number, times: number, a: number, b: number) =>
  both((side, s) => swing(`arm_${side}.turn`, from, to, times, -s * a, -s * b));
/**
 * Adds secondary motion to hair, sprout and ears. Neighbours swing in opposite directions because
 * the sign alternates with the index, and the ears move by half the angle. The calls pass the
 * length of their clip as `to`, so the motion fills it.
 */
const feelers = (to: number, times: number, angle = 9) =>
  together(
    ...['Hair_L', 'Hair_M', 'Hair_R', 'sprout'].map((name, i) => swing(`${name}.turn`, 0, to, times, i % 2 ? angle : -angle)),
    both((side, s) => swing(`ear_${side}.turn`, 0, to, times, (s * angle) / 2)),
  );
/**
 * The pupils shift in addition to the face, by half as much. `s` gives the side: -1 shifts the
 * face by -22 and the pupils by -11.
 */
const glance = (from: number, to: number, s: number) =>
  together(hold('face.x', from, to, s * 22, 0.2), hold('look.x', from, to, s * 11, 0.2));
const looksAhead = pose({ 'face.x': -24, 'look.x': -9 });
/**
 * Empties the sock and boot slots along with the legs, or else worn shoes would float in the air.
 */
const legless = without(...LEGS.flatMap(([name]) => [`leg_${name}`, `Sock_${name}`, `Slot_Boot_${name}`]));

/**
 * The first leg and each third one after it start against the others, which gives the gait. The
 * body bobs twice per swing, once for each step.
 */
const steps = (from: number, to: number, times: number) =>
  together(
    ...LEGS.map(([name], i) => swing(`leg_${name}.turn`, from, to, times, i % 3 ? 24 : -24)),
    swing('walker.y', from, to, times * 2, -9, 0),
  );

/** Returns the animations for pushing a cart. `raised` is the angle by which the arms are raised to hold the handle. */
function pushing(name: string, raised: number): Record<string, Clip> {
  // The right arm turns 74 further than the left: 68 gives 142, and 36 gives 110.
  const grip = together(looksAhead, pose({ 'arm_L.turn': raised, 'arm_R.turn': raised + 74, 'shoulder_R.x': -120, 'shoulder_L.x': -14 }));
  // The four clips fit together at `hips.turn`: the start ends at -7, walking holds -7, the stop
  // begins there and ends at 0, where standing rests. Change these values together, or the body
  // will jerk between clips.
  const leaning = pose({ 'hips.turn': -7 });
  return {
    [`${name}_WALK_IDLE`]: clip(1, grip, leaning, steps(0, 1, 2), feelers(1, 2)),
    [`${name}_STOP`]: clip(
      0.7,
      grip,
      move({ 'hips.turn': '0 -7, 0.25 8, 0.5 -2, 0.7 0' }),
      ...LEGS.map(([leg]) => hold(`leg_${leg}.turn`, 0, 0.6, 22)),
      mouth(0, 0.5, 'round'),
      feelers(0.7, 2, 18),
    ),
    [`${name}_STAND_IDLE`]: clip(3, grip, breathe('body', 0, 3, 2, 0.02), swing('head.turn', 0, 3, 1, 4), blink(1.2), feelers(3, 2, 5)),
    [`${name}_START`]: clip(0.6, grip, move({ 'hips.turn': '0 0, 0.2 5, 0.45 -11, 0.6 -7' }), steps(0.2, 0.6, 1), mouth(0, 0.5, 'open')),
  };
}

/**
 * Shared by idle and fire, so switching between them doesn't change the stance. The gun arm is a
 * slot of its own, which is why the normal right arm is hidden.
 */
const aiming = together(showing('gunArm', 'Slot_Pistol'), without('arm_R'), pose({ 'face.x': 22, 'look.x': 10, 'neck.turn': -7 }));

/**
 * Within a clip, separate channels are matched only by their times. In `MASCOT_REMOTE_TAP`, the
 * mascot enters until 0.6, presses at 1.25 and 1.65 with a beep and waves each time, and leaves
 * from 2.4. In `MASCOT_SHOOT_IK_FIRE`, the recoil begins at 0.1, the moment of `ev_shoot`, on
 * which `Shooting` launches the bullet.
 */
const grown: Record<string, Clip> = {
  ...pushing('MASCOT_DRIVE_3_HIGH', 68),
  ...pushing('MASCOT_DRIVE_3_LOW', 36),
  MASCOT_DRIVE_1_BLINK: clip(
    2.4,
    looksAhead,
    showing('steeringWheel'),
    pose({ 'walker.y': 80, 'arm_L.turn': 20, 'arm_R.turn': 105, 'shoulder_R.x': -40 }),
    ...LEGS.map(([name]) => pose({ [`leg_${name}.turn`]: 78 })),
    swing('steeringWheel.turn', 0, 2.4, 2, 16),
    both((side, s) => swing(`shoulder_${side}.turn`, 0, 2.4, 2, s * 7)),
    swing('head.turn', 0, 2.4, 2, 3),
    blink(1.5),
    feelers(2.4, 4),
  ),
  MASCOT_SEAT_UFO: clip(
    3,
    showing('saucer'),
    legless,
    glance(0.2, 1.4, -1),
    swing('walker.y', 0, 3, 1, -18, 12),
    swing('walker.turn', 0, 3, 1, 3),
    hold('shoulder_R.turn', 1.5, 2.9, -78, 0.25),
    swing('arm_R.turn', 1.7, 2.7, 3, 16),
    mouth(1.6, 2.8, 'open'),
    blink(1.4),
    feelers(3, 3),
  ),
  MASCOT_REMOTE_TAP: clip(
    3,
    looksAhead,
    showing('remoteControl'),
    move({
      'traveller.x': '0 340 rise, 0.6 -270, 2.4 -270 fall, 3 340',
      'arm_R.turn': '0 80, 0.8 80, 1.1 125, 1.25 92, 1.5 125, 1.65 92, 2 80',
    }),
    pose({ 'shoulder_R.x': -50 }),
    steps(0, 0.6, 2),
    steps(2.4, 3, 2),
    show('waves', 1.25, 1.45, 'waves', null),
    show('waves', 1.65, 2.1, 'waves', null),
    mouth(1.65, 2.4, 'open'),
    cue(1.25, 'ev_beep'),
    cue(1.65, 'ev_beep'),
    feelers(3, 5),
  ),
  /** Looks around and shrugs: "Where can it be?" */
  MASCOT_HELP_2: clip(
    2.4,
    glance(0, 0.8, -1),
    glance(0.8, 1.5, 1),
    armsUp(1.4, 2.3, 62),
    hold('chest.y', 1.4, 2.3, -12),
    hold('head.turn', 1.4, 2.3, 9),
    mouth(0.1, 2.2, 'shut', 'shut', 'round'),
    feelers(2.4, 2),
  ),
  MASCOT_POINT_STAND_IK: clip(
    2,
    glance(0, 2, -1),
    show('arm_L', 0.1, 1.85, 'pointing', 'arm_L'),
    hold('arm_L.turn', 0, 2, 62, 0.25),
    swing('shoulder_L.x', 0.3, 1.7, 3, -20, 0),
    hold('hips.turn', 0, 2, -5, 0.25),
    mouth(0.2, 1.2, 'round', 'open'),
    cue(0.2, 'ev_look'),
    feelers(2, 2),
  ),
  /** Calls the child and waves. */
  MASCOT_ZOV: clip(
    2,
    hold('shoulder_R.turn', 0, 2, -84, 0.25),
    hold('shoulder_R.x', 0, 2, 20, 0.25),
    swing('arm_R.turn', 0.25, 1.75, 4, 20),
    hold('head.turn', 0, 2, -13, 0.25),
    hop('walker', 'body', 0.1, 0.8, 40, 0.07),
    mouth(0.2, 1.5, 'open', 'round', 'open', 'round'),
    cue(0.2, 'ev_call'),
    feelers(2, 4),
  ),
  MASCOT_HAPPY_3: clip(
    1.7,
    hop('walker', 'body', 0, 0.8, 120),
    hop('walker', 'body', 0.8, 1.6, 120),
    armsUp(0, 1.6, 80),
    ...LEGS.map(([name, x]) => swing(`leg_${name}.turn`, 0.1, 1.6, 2, -x / 3, 0)),
    closed(0.2, 1.4),
    mouth(0.05, 1.6, 'open'),
    cue(0.1, 'ev_glad'),
    feelers(1.7, 4, 16),
  ),
  /** Shows regret, not anger: looks at the mistake while the arms and feelers sink. */
  MASCOT_ANGRY: clip(
    1.6,
    glance(0, 1.6, -1),
    sorry(0.05, 1.5),
    mouth(0.05, 1.5, 'round', 'sad', 'sad'),
    hold('head.turn', 0, 1.6, -7, 0.25),
    hold('chest.y', 0.3, 1.6, 10, 0.3),
    armsUp(0, 0.8, 48),
    both((side, s) => hold(`Hair_${side}.turn`, 0.3, 1.6, s * 32)),
    cue(0.1, 'ev_cross'),
  ),
  MASCOT_SHOOT_IK_IDLE: clip(2, aiming, breathe('body', 0, 2, 1, 0.02), blink(1), feelers(2, 2, 5)),
  MASCOT_SHOOT_IK_FIRE: clip(
    0.45,
    aiming,
    move({ 'gunArm.x': '0 0, 0.1 0 rise, 0.18 -24, 0.45 0', 'hips.turn': '0 0, 0.1 0 rise, 0.2 -5, 0.45 0' }),
    mouth(0.1, 0.4, 'open'),
    cue(0.1, 'ev_shoot'),
    feelers(0.45, 1, 14),
  ),
};

/** Shows the baby's body instead of the adult's. The baby's head is higher and smaller than the adult's. */
const asBaby = together(
  showing('babyBody', 'bib', 'sprout'),
  legless,
  without('suit', 'Hair_L', 'Hair_M', 'Hair_R', 'Slot_Hat', 'Slot_Eyebrows', 'Slot_Glasses', 'Slot_Moustache'),
  pose({ 'chest.y': -62, 'neck.wide': 0.88, 'neck.high': 0.88 }),
  both((side, s) => pose({ [`shoulder_${side}.x`]: s * 16, [`shoulder_${side}.turn`]: -s * 14, [`shoulder_${side}.high`]: 0.85 })),
);
/**
 * Baby clips must be built with this, or the adult's body would show. Their own moves avoid the
 * channels that `asBaby` fixes, such as `chest.y` and those of the shoulders.
 */
const baby = (length: number, ...moves: Moves[]) => clip(length, asBaby, ...moves);

/**
 * In `Bite`, eight pictures share 1.2, so each lasts 0.15. The five open ones end at 0.75, exactly
 * when the widening of the mouth ends and the eyes close. Adding or removing a picture would shift
 * this.
 */
const little: Record<string, Clip> = {
  [BabyAnimation.Static]: baby(0.5),
  [BabyAnimation.Blink]: baby(0.9, blink(0.1), blink(0.45), feelers(0.9, 1)),
  [BabyAnimation.LookAround]: baby(
    2,
    glance(0, 1, -1),
    glance(1, 2, 1),
    swing('head.turn', 0, 2, 1, -5),
    mouth(0.1, 1.9, 'round'),
    blink(0.95),
  ),
  [BabyAnimation.Laugh]: baby(
    1.3,
    closed(0.05, 1.2),
    mouth(0.05, 1.2, 'open'),
    swing('head.y', 0, 1.2, 5, -8, 0),
    breathe('body', 0, 1.2, 5, 0.015),
    flap(0, 1.2, 4, 14, -6),
    cue(0.05, 'ev_baby_laugh'),
    feelers(1.3, 4),
  ),
  [BabyAnimation.Happy]: baby(
    1.2,
    hop('walker', 'body', 0, 0.6, 28, 0.04),
    hop('walker', 'body', 0.6, 1.2, 28, 0.04),
    flap(0, 1.2, 3, 62, 24),
    swing('head.turn', 0, 1.2, 1, 6),
    mouth(0.05, 1.1, 'open'),
    cue(0.05, 'ev_baby_glad'),
    feelers(1.2, 3, 16),
  ),
  [BabyAnimation.Lick]: baby(
    1.1,
    mouth(0.1, 1, 'tongue'),
    swing('mouth.turn', 0.1, 1, 2, 12),
    swing('head.turn', 0, 1.1, 1, 4),
    armsUp(0, 1.1, 36),
    closed(0.45, 0.85),
    cue(0.1, 'ev_baby_lick'),
  ),
  [BabyAnimation.Bite]: baby(
    1.3,
    // The mouth stays wide open until everything has flown into it. Then the baby chews with full cheeks.
    hold('mouth.wide', 0, 0.75, 1.5, 0.1, 1),
    hold('mouth.high', 0, 0.75, 1.5, 0.1, 1),
    mouth(0, 1.2, 'open', 'open', 'open', 'open', 'open', 'shut', 'round', 'shut'),
    swing('head.wide', 0.7, 1.25, 2, 1.1, 0.99, 1),
    swing('head.high', 0.7, 1.25, 2, 0.93, 1.01, 1),
    closed(0.75, 1.15),
    cue(0.15, 'ev_baby_bite'),
    feelers(1.3, 3),
  ),
  [BabyAnimation.Unhappy]: baby(
    1.2,
    sorry(0.05, 1.15),
    hold('look.y', 0, 1.2, 12, 0.1),
    mouth(0.05, 1.15, 'sad'),
    swing('face.x', 0, 1.2, 2, 24),
    swing('head.turn', 0, 1.2, 2, 3),
    both((side, s) => hold(`ear_${side}.turn`, 0, 1.2, s * 26)),
    hold('sprout.turn', 0, 1.2, 50),
    cue(0.05, 'ev_baby_no'),
  ),
};

/**
 * Both sets share one namespace. If a name occurred in both, the baby's clip would win.
 */
export const clips = { ...grown, ...little };
