/** A cover with a lid. The character ducks inside, comes up when the lid opens, and finally jumps out while the cover shrinks to nothing. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { type Clip, clip, event, type Key, type Moves, move, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';

export interface Vessel {
  name: string;
  skins: Prop['skins'];
  /** Parts behind the character. Parts without an `on` are attached to the part "vessel". */
  behind: Part[];
  /** Parts in front of the character. Parts without an `on` are attached to the part "vessel". */
  before: Part[];
  /** Half the width of the foot, for its shadow. */
  foot: number;
  /** Height of the character's feet when it looks out. */
  lift: number;
  /**
   * Animated properties that open the lid. Each has a value for the shut lid and one for the open lid. The change begins at `from` and ends at
   * `to`, which are fractions of the opening's duration.
   */
  lid: Record<string, [shut: number, open: number, from?: number, to?: number]>;
  /** Movement of the rattling lid, which takes 0.9 seconds. */
  rattle: Moves;
  /** Whether a cover tilts towards its own side of the screen when it closes and opens. Each side then has its own animations. */
  sided?: boolean;
}

/** Scale of the character while it hides, and after it has jumped out, when there is more room for it. */
const [DUCKED, GROWN] = [0.5, 1.3];
const LENGTH = 0.6667;

/**
 * Shadow of a cover on the ground. It is drawn in front of a character that has stepped out, and is so low that it hardly darkens the character's feet.
 * `half` is half the width of the cover's foot.
 */
export const coverShadow = (half = 132): Shape => ({ d: ellipse(4, 5, half, 11), fill: '#4b3a5a', line: 0, alpha: 0.4, blur: 4 });

/** Returns an animation that changes the size of the character in the cover. `text` lists times and scales. */
export const guestSize = (text: string): Moves => sized('FOOD_SLOT', text);

export function vessel({ name, skins, behind, before, foot, lift, lid, rattle, sided }: Vessel): Prop {
  const lidKeys = (keys: (shut: number, open: number, from: number, to: number) => Key[]): Moves => ({
    move: Object.fromEntries(Object.entries(lid).map(([channel, [shut, open, from = 0, to = 1]]) => [channel, keys(shut, open, from, to)])),
  });
  const lidIsOpen = lidKeys((_, open) => [[0, open]]);

  const close = (side: number): Clip =>
    clip(
      LENGTH,
      lidKeys((shut, open, from, to) => [
        [0, open],
        [0.34 - 0.22 * to, open, 'fall'],
        [0.34 - 0.22 * from, shut],
      ]),
      guestSize(`0 1, 0.05 1.04, 0.22 ${DUCKED}`),
      move({
        'FOOD_SLOT.y': `0 ${-lift}, 0.05 ${-lift - 8} fall, 0.22 -8`,
        'vessel.high': '0 1, 0.32 1, 0.4 0.92, 0.5 1.03, 0.6 1',
        'vessel.wide': '0 1, 0.32 1, 0.4 1.05, 0.5 0.98, 0.6 1',
        'vessel.turn': `0 0, 0.32 0, 0.42 ${3 * side}, 0.6 0`,
      }),
      event(0.3, 'audio_appear'),
      event(LENGTH, 'event_closed'),
    );

  const open = (side: number): Clip =>
    clip(
      LENGTH,
      lidKeys((shut, open, from, to) => [
        [0, shut],
        [0.12 + 0.24 * from, shut, 'rise'],
        [0.12 + 0.24 * to, open],
      ]),
      guestSize(`0 ${DUCKED}, 0.24 ${DUCKED} rise, 0.46 1.05, 0.6 1`),
      move({
        'FOOD_SLOT.y': `0 -8, 0.24 -8 rise, 0.46 ${-lift - 22} fall, 0.6 ${-lift}`,
        'vessel.high': '0 1, 0.1 0.92, 0.24 1.05, 0.4 1',
        'vessel.wide': '0 1, 0.1 1.05, 0.24 0.97, 0.4 1',
        'vessel.turn': `0 0, 0.1 ${-3 * side}, 0.3 0`,
      }),
      event(0.14, 'audio_disappear'),
    );

  const hide = (side: number): Clip =>
    clip(
      0.7,
      lidIsOpen,
      move({
        'FOOD_SLOT.y': `0 ${-lift} rise, 0.26 ${-lift - 50} fall, 0.54 -2`,
        'FOOD_SLOT.wide': `0 1, 0.2 1, 0.52 ${GROWN}, 0.6 ${1.06 * GROWN}, 0.7 ${GROWN}`,
        'FOOD_SLOT.high': `0 1, 0.2 1.06, 0.52 ${GROWN}, 0.6 ${0.88 * GROWN}, 0.7 ${GROWN}`,
        'vessel.x': `0 0, 0.1 0 fall, 0.42 ${130 * side}`,
        'vessel.turn': `0 0, 0.1 ${-6 * side} fall, 0.42 ${50 * side}`,
        'vessel.wide': '0 1, 0.1 1.05 fall, 0.42 0',
        'vessel.high': '0 1, 0.1 1.05 fall, 0.42 0',
        'shadow.wide': '0 1, 0.42 0.5, 0.54 0.8',
      }),
    );

  const carried = (parts: Part[]) => parts.map((part) => ({ on: 'vessel', ...part }));
  return {
    name,
    scale: 1,
    skins,
    parts: [
      { name: 'shadow', at: [0, 0], shapes: [coverShadow(foot)] },
      { name: 'vessel', at: [0, 0] },
      ...carried(behind),
      { name: 'FOOD_SLOT', at: [0, 0] },
      ...carried(before),
    ],
    clips: {
      ...(sided
        ? { cover_close_left: close(-1), cover_close_right: close(1), cover_open_left: open(-1), cover_open_right: open(1) }
        : { cover_close: close(0), cover_open: open(0) }),
      cover_hide_left: hide(-1),
      cover_hide_right: hide(1),
      cover_idle_open: clip(0, lidIsOpen, move({ 'FOOD_SLOT.y': `0 ${-lift}` })),
      cover_idle_0: clip(
        0.9,
        lidKeys((shut) => [[0, shut]]),
        guestSize(`0 ${DUCKED}`),
        move({ 'FOOD_SLOT.y': '0 -8' }),
        swing('vessel.turn', 0, 0.85, 3, 3),
        rattle,
        event(0, 'audio_idle'),
      ),
    },
  };
}
