/**
 * The four conversations, as lists of timed animations. The sound tracks are generated from these times. If recordings replace the sound tracks, the
 * times have to be adapted.
 */

export interface DialogCue {
  /** In milliseconds since the start of the conversation. */
  time: number;
  /**
   * `friend` is the animation that the animal starts, and `pers` the one that the food character starts. `friendTimeScale` and `persTimeScale` are
   * the speeds of these animations.
   */
  friend?: 'Agree' | 'Blink' | 'Excited02' | 'Hi' | 'Kiss' | 'Laugh' | 'LookAround' | 'NotHappy' | 'Surprised' | `Talk0${1 | 2 | 3 | 4}`;
  pers?: 'Blink' | 'FoolingAround' | 'Goofy' | 'LookAround' | 'Love' | `Talk${1 | 2 | 3 | 4 | '4All' | 'Ox'}`;
  friendTimeScale?: number;
  persTimeScale?: number;
  /** Whether hearts rise from both characters. */
  love?: boolean;
}

/** The cues of each conversation, by the key of its sound track. */
export const dialogsTiming: Readonly<Record<string, readonly DialogCue[]>> = {
  Dialog1: [
    { time: 0, friend: 'Excited02' },
    { time: 620, pers: 'Talk4' },
    { time: 1950, pers: 'LookAround' },
    { time: 2530, friend: 'Laugh' },
    { time: 3530, friend: 'Talk01', pers: 'Blink' },
    { time: 4530, pers: 'Talk4All' },
    { time: 4780, friend: 'Talk01' },
    { time: 6750, pers: 'Talk4All' },
    { time: 7380, friend: 'Laugh' },
    { time: 8880, friend: 'Excited02' },
    { time: 8970, friend: 'Talk01' },
  ],
  Dialog2: [
    { time: 0, friend: 'Excited02' },
    { time: 900, pers: 'Talk4' },
    { time: 1330, friend: 'LookAround' },
    { time: 2330, friend: 'Blink' },
    { time: 2830, friend: 'Surprised' },
    { time: 3120, pers: 'Talk3' },
    { time: 3830, friend: 'Talk01' },
    { time: 3950, pers: 'Talk4' },
    { time: 5080, friend: 'LookAround' },
    { time: 5950, pers: 'LookAround' },
    { time: 6080, friend: 'Talk01' },
    { time: 6950, pers: 'Talk3' },
    { time: 7330, friend: 'Talk01' },
    { time: 7780, pers: 'Talk4' },
    { time: 8580, friend: 'Talk03', friendTimeScale: 0.61 },
    { time: 9100, pers: 'Blink' },
    { time: 10100, pers: 'Love', persTimeScale: 0.6, love: true },
    { time: 11580, friend: 'Kiss' },
    { time: 12750, pers: 'Talk1' },
    { time: 12830, friend: 'Talk01' },
    { time: 13080, friend: 'Excited02' },
  ],
  Dialog3: [
    { time: 0, friend: 'Hi' },
    { time: 1080, friend: 'Agree', pers: 'Goofy' },
    { time: 2350, friend: 'Surprised', pers: 'TalkOx' },
    { time: 3350, friend: 'Blink' },
    { time: 3770, pers: 'Talk3' },
    { time: 3850, friend: 'Blink' },
    { time: 4350, friend: 'NotHappy' },
    { time: 4600, pers: 'Talk2' },
    { time: 5350, friend: 'Talk04' },
    { time: 5800, pers: 'Talk3' },
    { time: 6680, friend: 'NotHappy' },
    { time: 7600, pers: 'FoolingAround' },
    { time: 7680, friend: 'Laugh' },
    { time: 8680, friend: 'Blink' },
    { time: 8850, pers: 'Talk4All' },
    { time: 9180, friend: 'Laugh' },
    { time: 10180, friend: 'Blink', pers: 'Talk4All' },
    { time: 10680, friend: 'Laugh' },
    { time: 11680, friend: 'Excited02' },
  ],
  Dialog4: [
    { time: 0, friend: 'Hi' },
    { time: 1180, pers: 'Blink' },
    { time: 2160, friend: 'Excited02' },
    { time: 3080, friend: 'Surprised' },
    { time: 3350, pers: 'Talk1' },
    { time: 4080, friend: 'LookAround' },
    { time: 4680, pers: 'Talk4' },
    { time: 5600, friend: 'Talk02' },
    { time: 6400, pers: 'Talk3' },
    { time: 6930, friend: 'Talk01' },
    { time: 7230, pers: 'Talk3' },
    { time: 8180, friend: 'Talk01' },
    { time: 8820, pers: 'LookAround' },
    { time: 9820, pers: 'Talk3' },
    { time: 10650, pers: 'Talk3' },
    { time: 11070, friend: 'LookAround' },
    { time: 11480, pers: 'Talk3' },
    { time: 12070, friend: 'Talk01' },
    { time: 12320, pers: 'Blink' },
    { time: 13320, friend: 'Talk01', pers: 'Talk4All' },
    { time: 14570, friend: 'Talk01' },
    { time: 15820, friend: 'Agree' },
    { time: 16480, pers: 'Blink' },
    { time: 16820, friend: 'Laugh' },
    { time: 17480, pers: 'Talk4All' },
    { time: 17820, friend: 'Laugh' },
    { time: 18820, friend: 'Laugh', pers: 'Talk4All' },
    { time: 20080, friend: 'Excited02' },
  ],
};
