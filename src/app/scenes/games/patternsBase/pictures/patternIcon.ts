import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { clip, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { questionMark } from './questionMark.ts';

interface PatternIcon {
  food: string;
  mark: string;
  sky: string[];
  ground: Shape[];
  /** The vehicle in which the characters ride. Its upper edge is at y = 40. */
  vehicle: Shape[];
  /** The x of each rider, followed by the x of the question mark. */
  seats: number[];
  /** Scale of the riders. At 1, three riders fill the width of the icon. */
  size?: number;
}

/** Returns the icon of a pattern game: characters of one kind ride next to a question mark, which turns into another character of this kind. */
export function patternIcon({ food, mark, sky, ground, vehicle, seats, size = 1 }: PatternIcon): Prop {
  const riders = seats.slice(0, -1).map((x, i) => ({ name: `rider_${i}`, x }));
  const gap = seats.at(-1)!;
  const sign = { x: gap + 2, y: 46 - 50 * size, scale: 0.54 * size };
  const rider = (name: string, x: number, on?: string) => actor(name, { x, y: 46, scale: 0.155 * size }, foodPortrait(food), on);
  const [comes, goes] = ['0 0, 0.55 0, 0.8 1, 2 1, 2.15 0', '0 1, 0.3 1.2, 0.55 0, 2.15 0, 2.3 1'];
  return icon({
    sky,
    ground,
    parts: [
      ...riders.flatMap(({ name, x }) => rider(name, x)),
      { name: 'gap', at: [gap, 46] },
      ...rider('last', gap, 'gap').map((part) => ({ ...part, hidden: true })),
      { name: 'mark', at: [sign.x, sign.y], shapes: placed(questionMark(mark), sign) },
      { name: 'vehicle', at: [0, 60], shapes: vehicle },
    ],
    play: clip(
      2.3,
      show('last', 0.55, 2.15, 'last', null),
      show('last_face', 0.55, 2.15, 'joy', null),
      move({ 'mark.wide': goes, 'mark.high': goes, 'gap.wide': comes, 'gap.high': comes }),
      ...riders.map(({ name }, i) => cheer(name, 0.8 + i * 0.15, 1.6 + i * 0.15, 24)),
    ),
  });
}
