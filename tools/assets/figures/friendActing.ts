/*
 * Builds the animation clips of the friends from small gestures for the mouth, eyes, head, limbs
 * and tail. Each gesture returns moves for slots or bone channels over a span in seconds, and
 * `clip` joins them under one length. `friendClips` adds a start event to its main table, while
 * `skilledClips` has none. The rig must have the bones, slots and pictures named here, and no bone
 * key may lie after the clip's end, or building the skeleton fails.
 */
import { breathe, type Clip, clip, event, hold, hop, type Moves, move, show, swing, together } from './motion.ts';

/** Distance that a friend walks when it enters or leaves a game, in skeleton units. */
const TRAVEL = 1063.98;

const sides = ['L', 'R'] as const;
/**
 * Gives each picture an equal share of the time and returns to 'smile' at `to`. For example, six
 * pictures from 0 to 1.2 start at 0, 0.2, 0.4, 0.6, 0.8 and 1, and the smile follows at 1.2.
 */
const mouth = (from: number, to: number, ...pictures: string[]): Moves => ({
  show: { ROT: [...pictures.map((p, i): [number, string] => [from + ((to - from) * i) / pictures.length, p]), [to, 'smile']] },
});
/**
 * The three slots of an eye must switch at the same two times, because null draws nothing and the
 * lid stands in for the eye and pupil.
 */
const closed = (from: number, to: number) =>
  together(
    ...sides.flatMap((s) => [
      show(`LID_${s}`, from, to, 'closed', null),
      show(`EYE_${s}`, from, to, null, 'eye'),
      show(`PUPIL_${s}`, from, to, null, 'pupil'),
    ]),
  );
const blink = (at: number) => closed(at, at + 0.13);
const nod = (from: number, to: number, times: number, y: number) => swing('head.y', from, to, times, y, 0);
const tilt = (from: number, to: number, times: number, angle: number) => swing('head.turn', from, to, times, angle);
/**
 * Skeleton y points down, so `lift` is negated and a positive value raises the brows. `i` is 0 for
 * the left brow and 1 for the right one, so an angle of 18 turns them by -18 and 18.
 */
const brows = (from: number, to: number, lift: number, angle = 0) =>
  together(...sides.flatMap((s, i) => [hold(`brow_${s}.y`, from, to, -lift), hold(`brow_${s}.turn`, from, to, i ? angle : -angle)]));
const arms = (from: number, to: number, angle: number) =>
  together(hold('arm_L.turn', from, to, angle), hold('arm_R.turn', from, to, -angle));
const ears = (from: number, to: number, times: number) =>
  together(swing('ear_L.turn', from, to, times, -8), swing('ear_R.turn', from, to, times, 8));
const jump = (from: number, to: number, height: number) => hop('body', 'base', from, to, height, 0.08);
const wag = (from: number, to: number) => swing('tail.turn', from, to, 3, 14);
/**
 * The right leg starts later and makes half a swing less, so that both legs finish at `to`. With
 * `walk(0, 1, 2)`, it starts at 1 / 5 = 0.2 s and makes 1.5 swings in the remaining 0.8 s. Moves
 * passed as `arms` replace both default arm swings instead of adding to them.
 */
const walk = (from: number, to: number, steps: number, ...arms: Moves[]) =>
  together(
    swing('leg_L.y', from, to, steps, -34, 0),
    swing('leg_R.y', from + (to - from) / (steps * 2 + 1), to, steps - 0.5, -34, 0),
    swing('base.turn', from, to, steps, 3),
    ...(arms.length ? arms : [swing('arm_L.turn', from, to, steps, 16), swing('arm_R.turn', from, to, steps, 16)]),
  );

/** Returns the animations that all friends have. */
export function friendClips(): Record<string, Clip> {
  const sound = event(0, 'PlaySound');
  // In the clips that move `body.x`, the walk ends at the moment when the body reaches 0, so
  // change both times together. 'line' leaves out the easing curve in the skeleton, which keeps
  // the speed constant.
  const all: Record<string, Clip> = {
    HEAD_EST: clip(1.3, mouth(0, 1.2, 'open', 'smile', 'open', 'smile', 'open', 'smile'), nod(0, 1.2, 3, 10), blink(0.9)),
    HEAD_MORGANIE: clip(0.6, blink(0.05), blink(0.35)),
    // This is also played after a child's mistake, so the friend looks sorry and not angry.
    HEAD_NEDOVOLEN: clip(1.5, mouth(0.05, 1.4, 'sad'), brows(0, 1.4, 4, 18), swing('head.x', 0.1, 1.3, 2, -20)),
    HEAD_OBLIZIVAETSYA: clip(1.2, mouth(0.1, 1.1, 'tongue'), tilt(0, 1.1, 1, 5), closed(0.4, 0.9)),
    HEAD_NYUHAET: clip(1.4, swing('head.y', 0, 1.3, 4, -9, 0), brows(0, 1.3, 12)),
    HEAD_OGLYADIVANIE: clip(2.4, hold('head.x', 0, 1.1, -26, 0.25), hold('head.x', 1.2, 2.3, 26, 0.25), tilt(0, 2.3, 1, -5), blink(1.1)),
    HEAD_RADOST: clip(1.3, mouth(0.05, 1.2, 'open'), tilt(0, 1.2, 2, 7), ears(0, 1.2, 3), brows(0, 1.2, 14), wag(0, 1.2)),
    PERS_RADOST: clip(1.4, jump(0, 0.9, 110), arms(0, 1.3, 100), mouth(0.05, 1.3, 'open'), ears(0, 1.3, 3), wag(0, 1.3)),
    HEAD_SMEH: clip(1.5, closed(0.05, 1.4), mouth(0.05, 1.4, 'open'), nod(0, 1.4, 5, 12), breathe('base', 0, 1.4, 5, 0.02)),
    HEAD_UDIVLEN: clip(1.3, mouth(0.05, 1.2, 'round'), brows(0, 1.2, 26), hold('head.y', 0, 1.2, -14), ears(0, 0.6, 1)),
    HEAD_UTVERZHDENIE: clip(1.1, nod(0, 1, 2, 22), mouth(0.05, 1, 'open')),
    PERS_KonecIgri: clip(
      2.2,
      {
        move: {
          'body.x': [
            [0, TRAVEL, 'line'],
            [1.9, 0],
          ],
        },
      },
      walk(0, 1.9, 6),
      mouth(0, 2, 'open'),
    ),
    PERS_KonecIgri1: clip(
      2.2,
      {
        move: {
          'body.x': [
            [0, -TRAVEL, 'line'],
            [2.1, 0],
          ],
        },
      },
      walk(0, 2.1, 6),
      mouth(0, 2.1, 'open'),
    ),
    PERS_PRIVETSTVIE: clip(
      1.9,
      hold('arm_R.turn', 0, 1.8, -104, 0.25),
      swing('hand_R.turn', 0.25, 1.6, 3, 26),
      tilt(0, 1.8, 1, 5),
      mouth(0.1, 1.7, 'open'),
      wag(0, 1.8),
      blink(1),
    ),
    PERS_SuperRadost: clip(
      2,
      jump(0, 0.95, 160),
      jump(0.95, 1.9, 160),
      arms(0, 1.9, 112),
      closed(0.2, 1.8),
      mouth(0.05, 1.9, 'open'),
      ears(0, 1.9, 5),
      wag(0, 1.9),
    ),
  };
  // A finished clip is itself passed as moves, so the event is added without repeating it in each
  // entry. The two walking clips below stay outside this step and have no event.
  return {
    ...Object.fromEntries(Object.entries(all).map(([name, c]) => [name, clip(c.length, c, sound)])),
    PERS_HOD_L: clip(1, walk(0, 1, 2)),
    PERS_HOD_CART: clip(1, walk(0, 1, 2, hold('arm_L.turn', 0, 1, -30, 0.01), hold('arm_R.turn', 0, 1, 30, 0.01))),
  };
}

/**
 * Additional animations for the friends in the third edition of the app. The machines that they operate are to the right of them on the screen. If a
 * machine is to the left, the game mirrors the friend.
 */
export function skilledClips(): Record<string, Clip> {
  const talk = (length: number, ...gestures: Moves[]) => {
    const syllables = ['open', 'smile', 'round', 'open', 'smile', 'open', 'round', 'smile'];
    // Aims at one picture per 0.125 s and starts the list again after eight. A length of 1.3 gives
    // round(10.4) = 10 pictures, which `mouth` spreads over 1.25 s. Neighbours differ even where
    // the list wraps, so the mouth changes at every step.
    const pictures = Array.from({ length: Math.round(length / 0.125) }, (_, i) => syllables[i % syllables.length]!);
    return clip(length, mouth(0, length - 0.05, ...pictures), ...gestures);
  };
  // Each channel has a single key at 0, so its value holds for the whole clip. In `walk`, these
  // moves also keep the arms from swinging.
  const onHandle = [move({ 'arm_L.turn': '0 -104', 'arm_L.x': '0 60', 'arm_R.turn': '0 -42', 'head.x': '0 14' })];
  // `Pers_Richag` ends with `arm_R.turn` at -30 and `head.turn` at 7, and `Richag_In` starts with
  // the same values. Change them together, or the friend jumps between the two clips.
  return {
    HEAD_Razgovor: talk(1, nod(0, 1, 2, 9)),
    HEAD_Razgovor_1: talk(1.3, tilt(0, 1.3, 1, 6), brows(0, 1.3, 14)),
    HEAD_Razgovor_2: talk(1.7, nod(0, 1.7, 3, 8), hold('head.turn', 0, 1.7, -6, 0.3), blink(0.8)),
    HEAD_Razgovor_3: talk(1.3, swing('head.x', 0, 1.3, 2, 14), brows(0, 1.3, -6, -12), ears(0, 1.3, 2)),
    HEAD_Kiss: clip(
      1.2,
      mouth(0.1, 1.1, 'kiss', 'kiss', 'kiss', 'open'),
      closed(0.2, 0.85),
      hold('head.turn', 0, 1.1, 8, 0.3),
      ...['wide', 'high'].map((way) => move({ [`mouth.${way}`]: '0.1 1, 0.7 1.5, 0.85 1', [`head.${way}`]: '0 1, 0.7 1.07, 1.1 1' })),
    ),
    HEAD_Sos: clip(
      1.5,
      mouth(0, 1.4, 'kiss', 'kiss', 'kiss', 'kiss', 'tongue'),
      closed(0.25, 1.1),
      breathe('head', 0.1, 1.2, 3, 0.025),
      breathe('mouth', 0.1, 1.1, 3, 0.15),
      hold('head.turn', 0, 1.4, 5, 0.25),
    ),
    Pilot: clip(
      2,
      move({ 'arm_L.turn': '0 -50, 0.5 -64, 1.5 -36, 2 -50', 'arm_R.turn': '0 50, 0.5 36, 1.5 64, 2 50' }),
      tilt(0, 2, 1, 5),
      blink(1.2),
    ),
    Tarelka_Start: clip(
      3,
      hold('arm_L.turn', 0, 3, -50, 0.3),
      hold('arm_R.turn', 0, 3, 50, 0.3),
      move({ 'head.y': '0 0, 0.6 -14, 1.2 22, 2.4 16, 3 0' }),
      mouth(0.2, 2.9, 'round', 'open', 'open'),
      brows(0, 2.9, 20),
      ears(0.6, 2.9, 7),
    ),
    Signal: clip(
      4.5,
      move({
        'arm_L.turn': '0 0, 0.4 57, 0.8 125, 1.2 57, 1.6 125, 2 57, 2.4 125, 2.8 30, 3.2 125, 3.6 57, 4 125, 4.5 0',
        'arm_R.turn': '0 0, 0.4 -57, 0.8 -125, 1.2 -57, 1.6 -125, 2 -125, 2.4 -30, 2.8 -125, 3.2 -30, 3.6 -57, 4 -125, 4.5 0',
      }),
      tilt(2, 3.6, 2, 6),
      mouth(0.2, 4.3, 'open', 'smile', 'open'),
      wag(0, 4.4),
      blink(1.8),
    ),
    // This animation pulls the lever down and holds it. `Richag_In` pushes it up again and releases it.
    Pers_Richag: clip(
      1,
      move({ 'arm_R.turn': '0 0, 0.35 -95, 0.5 -95, 0.9 -30', 'head.turn': '0 0, 0.5 -3, 0.9 7' }),
      brows(0.3, 1, -8, 10),
      mouth(0.5, 1, 'round'),
    ),
    Richag_In: clip(
      2,
      move({ 'arm_R.turn': '0 -30, 1.1 -30, 1.6 -95, 2 0', 'head.turn': '0 7, 1.1 7, 1.6 -3, 2 0' }),
      mouth(0, 1.8, 'open'),
      wag(0, 1.8),
      blink(0.6),
    ),
    SHOP_CART_1: clip(0.7, walk(0, 0.7, 2, ...onHandle), nod(0, 0.7, 2, 6), swing('tail.turn', 0, 0.7, 1, 12)),
    SHOP_CART_2: clip(2, ...onHandle, breathe('base', 0, 2, 1, 0.012), tilt(0, 2, 1, 3), blink(1.2)),
  };
}
