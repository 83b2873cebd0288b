/*
 * Builds the named animations of a food character from small gestures such as a blink, a lean or a
 * wave. Each gesture turns a time span in seconds into moves of bones or changes of pictures, and
 * `clip` joins several of them under one duration. The bones, slots and pictures are addressed by
 * name, so they must exist in the rig that `foodRig` builds for the same edition. The edition
 * decides which groups of clips are returned on top of the common ones.
 */
import type { Edition } from './foodRecord.ts';
import { breathe, type Clip, clip, event, hold, hop, type Moves, show, swing, together } from './motion.ts';

/** Names of the eyes. Their bones and slots have the same names. */
export const eyeNames = (edition: Edition) => (edition === 'crumbix' ? (['ORBIT_L', 'ORBIT_R'] as const) : (['L', 'R'] as const));

/** Returns the animations of all food characters. They are made from a few gestures. */
export function foodClips(edition: Edition): Record<string, Clip> {
  const [L, R] = eyeNames(edition);
  // The sign is -1 on the left and 1 on the right. Gestures multiply their angles by it, so the
  // two sides move as mirror images.
  const both = (make: (side: 'l' | 'r', s: 1 | -1) => Moves): Moves => together(make('l', -1), make('r', 1));
  const jump = (from: number, to: number, height: number) => hop('body', 'base', from, to, height);
  const arms = (from: number, to: number, angle: number) => both((side, s) => hold(`arm_${side}.turn`, from, to, -s * angle));
  const wave = (from: number, to: number, times: number, a: number, b: number) =>
    both((side, s) => swing(`arm_${side}.turn`, from, to, times, -s * a, -s * b));
  // The mouth at rest is hidden for exactly as long as the other one is visible. Otherwise both
  // would be drawn on top of each other.
  const mouth = (from: number, to: number, picture: string) =>
    together(show(picture, from, to, picture, null), show('ROT_1', from, to, null, 'ROT_1'));
  // Swaps three slots over the same span, then restores the open eye. The brow has its own slot
  // and stays visible.
  const eye = (orbit: string, side: 'L' | 'R', from: number, to: number, picture: 'closed' | 'heart') =>
    together(
      show(`${side}_Z`, from, to, picture, null),
      show(orbit, from, to, null, 'eye'),
      show(`PUPIL_${side}`, from, to, null, 'pupil'),
    );
  const eyes = (from: number, to: number, picture: 'closed' | 'heart') =>
    together(eye(L, 'L', from, to, picture), eye(R, 'R', from, to, picture));
  const blink = (at: number) => eyes(at, at + 0.13, 'closed');
  // Scales both axes of both eyes. The last argument is 1 because that is the resting value of a
  // scale. The pupils grow too, because their bones are children of the eyes.
  const stare = (from: number, to: number, size: number) =>
    together(...[L, R].flatMap((orbit) => ['wide', 'high'].map((axis) => hold(`${orbit}.${axis}`, from, to, size, 0.12, 1))));
  const brows = (from: number, to: number, lift: number, angle = 0) =>
    both((side, s) => together(hold(`brow_${side}.y`, from, to, -lift), hold(`brow_${side}.turn`, from, to, s * angle)));
  // Moves the whole face, not just the pupils: brows, mouth and cheeks also hang from
  // `EYES_PIVOT`.
  const look = (from: number, to: number, x: number, y = 0) =>
    together(hold('EYES_PIVOT.x', from, to, x, 0.2), hold('EYES_PIVOT.y', from, to, y, 0.2));
  // `top` is a child of `base` and inherits its turn, so the factor 1.6 makes it tilt the other
  // way. When `base` turns by 10, `top` turns by -16 relative to it, which is -6 in total.
  const lean = (from: number, to: number, times: number, angle: number) =>
    together(swing('base.turn', from, to, times, angle), swing('top.turn', from, to, times, -angle * 1.6));
  // Makes about 12 swings per second, rounded to a whole number: 14 for a span of 1.2 seconds.
  const shiver = (from: number, to: number, x: number) => swing('body.x', from, to, Math.round((to - from) * 12), x);
  // Each picture is visible for 70% of its step, and the mouth at rest fills the remainder, so the
  // same picture twice in a row still reads as two syllables. Two pictures in 0.44 seconds appear
  // at 0 to 0.154 and at 0.22 to 0.374.
  const say = (from: number, to: number, ...pictures: string[]) => {
    const step = (to - from) / pictures.length;
    return together(...pictures.map((p, i) => mouth(from + i * step, from + (i + 0.7) * step, p)));
  };
  const sound = event(0.05, 'PlaySound');

  // These clips exist in every edition. In `PERS_SUPERradost`, the body makes a full turn between
  // 0.28 and 0.93 seconds, while it is in the air. The key at 0.9301 sets the angle from -360 back
  // to 0, which looks the same, so the figure does not unwind visibly.
  const common: Record<string, Clip> = {
    PERS_ISPUG: clip(1.4, stare(0, 1.3, 1.22), brows(0, 1.3, 22, -12), mouth(0.05, 1.3, 'ROT_O'), arms(0, 1.3, 105), shiver(0.1, 1.3, 7)),
    PERS_MORGANIE: clip(0.8, blink(0), blink(0.45)),
    PERS_NEDOVOLEN: clip(
      1.5,
      sound,
      brows(0, 1.4, -16, 22),
      mouth(0.05, 1.4, 'ROT_BE'),
      swing('EYES_PIVOT.x', 0.15, 1.2, 2, -26, 26),
      lean(0.15, 1.2, 2, -4),
      arms(0, 1.4, -18),
    ),
    PERS_OGLYADIVANIE: clip(2.4, look(0, 1.1, -34), look(1.2, 2.3, 34), lean(0, 2.3, 1, -4), blink(1.05)),
    PERS_PLYUSHCHIT: clip(
      1.6,
      hold('base.high', 0, 1.5, 0.72, 0.25, 1),
      hold('base.wide', 0, 1.5, 1.2, 0.25, 1),
      eyes(0.15, 1.35, 'closed'),
      mouth(0.15, 1.35, 'ROT_O'),
      lean(0.25, 1.3, 2, 5),
    ),
    PERS_PodPalcem: clip(
      1.2,
      sound,
      lean(0, 1.2, 2, 6),
      breathe('base', 0, 1.2, 2, 0.05),
      wave(0, 1.2, 2, 100, 60),
      mouth(0, 1.15, 'ROT_A'),
    ),
    PERS_RADOST: clip(
      1.2,
      sound,
      jump(0, 0.9, 130),
      wave(0.1, 1.1, 2, 108, 78),
      mouth(0.1, 1.1, 'ROT_AA'),
      brows(0.1, 1.1, 14),
      swing('top.turn', 0.2, 1.15, 2, 12),
    ),
    PERS_RADOSTx3: clip(
      2.4,
      sound,
      jump(0, 0.75, 110),
      jump(0.75, 1.5, 140),
      jump(1.5, 2.25, 170),
      wave(0.1, 2.3, 5, 112, 78),
      mouth(0.1, 2.25, 'ROT_AA'),
      eyes(0.9, 2.2, 'closed'),
      swing('top.turn', 0.1, 2.3, 5, 12),
    ),
    PERS_SHTIRIT: clip(
      1.8,
      lean(0, 1.8, 3, 10),
      mouth(0.1, 1.7, 'ROT_AA'),
      wave(0, 1.8, 3, 105, 20),
      eye(L, 'L', 0.1, 1.7, 'closed'),
      hold(`${R}.high`, 0.1, 1.7, 1.2, 0.15, 1),
    ),
    PERS_SUPERradost: clip(
      1.5,
      hop('body', 'base', 0, 1.3, 300),
      {
        move: {
          'body.turn': [
            [0, 0],
            [0.28, 0, 'line'],
            [0.93, -360, 'line'],
            [0.9301, 0],
          ],
        },
      },
      arms(0.1, 1.3, 110),
      mouth(0.1, 1.4, 'ROT_AA'),
    ),
    PERS_TARASHCHIT: clip(
      1.5,
      stare(0, 1.4, 1.35),
      brows(0, 1.4, 30),
      mouth(0.1, 1.3, 'ROT_A'),
      lean(0.1, 1.4, 2, 7),
      wave(0.1, 1.4, 2, 70, 108),
    ),
    PERS_UDIVLENIE: clip(1.3, sound, stare(0, 1.1, 1.18), brows(0, 1.1, 26), mouth(0.05, 1.1, 'ROT_O'), jump(0, 0.7, 50), arms(0, 1.2, 70)),
    PERS_URA: clip(1.6, jump(0, 0.8, 120), jump(0.8, 1.6, 120), arms(0, 1.55, 110), mouth(0.05, 1.5, 'ROT_AA'), eyes(0.2, 1.4, 'closed')),
  };
  // Needs the heart pictures, which the rig for zs2 does not have.
  const love = { PERS_Love: clip(1.8, eyes(0.1, 1.7, 'heart'), breathe('base', 0, 1.8, 3, 0.05), lean(0, 1.8, 1, 6), arms(0, 1.7, 60)) };
  const zs: Record<string, Clip> = {
    PERS_ISPUG_1: clip(1.1, jump(0, 0.6, 90), stare(0, 1, 1.25), mouth(0.05, 1, 'ROT_O'), arms(0, 1, 105)),
    PERS_POLET: clip(1.2, swing('body.y', 0, 1.2, 1, -24, 0), wave(0, 1.2, 3, 120, 50), mouth(0, 1.15, 'ROT_A')),
    PERS_UDIVLENIE_1: clip(
      1.4,
      sound,
      stare(0, 1.2, 1.15),
      brows(0, 1.2, 20),
      look(0.1, 1.2, 0, -14),
      say(0.1, 1.2, 'ROT_O', 'ROT_A'),
      arms(0.1, 1.2, 90),
    ),
  };
  if (edition === 'zs2') return { ...common, ...zs };
  if (edition === 'crumbix')
    return {
      ...common,
      ...love,
      PERS_Eat: clip(1.6, say(0, 1.5, 'ROT_A', 'ROT_BE', 'ROT_A', 'ROT_BE'), breathe('base', 0, 1.5, 3)),
      PERS_FastEat: clip(1, say(0, 0.95, 'ROT_A', 'ROT_BE', 'ROT_A', 'ROT_BE', 'ROT_A'), breathe('base', 0, 1, 4)),
      PERS_Hungry: clip(1.8, look(0, 1.7, 0, -16), mouth(0.1, 1.6, 'ROT_A'), brows(0, 1.7, 18, -14), arms(0, 1.7, 40)),
      PERS_Lick: clip(1.4, look(0, 1.3, 24, 8), mouth(0.1, 1.2, 'ROT_AA'), lean(0, 1.3, 1, 5)),
      PERS_SMEH: clip(1.6, eyes(0.1, 1.5, 'closed'), mouth(0.05, 1.5, 'ROT_AA'), breathe('base', 0, 1.5, 5, 0.06), arms(0, 1.5, 30)),
      EYES_SHORT_MORGANIE: clip(0.3, blink(0)),
    };
  const talk = (...pictures: string[]) => clip(pictures.length * 0.22, say(0, pictures.length * 0.22, ...pictures));
  const lines = [
    ['ROT_A', 'ROT_O'],
    ['ROT_AA', 'ROT_A', 'ROT_O'],
    ['ROT_O', 'ROT_A', 'ROT_A'],
    ['ROT_A', 'ROT_O', 'ROT_AA', 'ROT_A'],
    ['ROT_O', 'ROT_AA'],
    ['ROT_A', 'ROT_A', 'ROT_O', 'ROT_O'],
    ['ROT_AA', 'ROT_O', 'ROT_A', 'ROT_O', 'ROT_A'],
  ];
  // Every line yields a clip with gestures, such as `talk_7All`, but only the first four also
  // yield one that moves nothing but the mouth.
  const talks = lines.flatMap((line, i): [string, Clip][] => {
    // The lean and the wave must last as long as the speech, which takes 0.22 seconds per picture:
    // 1.1 seconds for a line of five.
    const whole = clip(line.length * 0.22, talk(...line), lean(0, line.length * 0.22, 1, 4), wave(0, line.length * 0.22, 1, 60, 20));
    return [...(i < 4 ? [[`talk_${i + 1}`, talk(...line)] as [string, Clip]] : []), [`talk_${i + 1}All`, whole]];
  });
  return { ...common, ...zs, ...love, ...Object.fromEntries(talks), talk_Ox: talk('ROT_O', 'ROT_O') };
}
