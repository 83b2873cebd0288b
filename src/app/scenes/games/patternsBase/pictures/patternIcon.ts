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
  /** What they ride in: its upper edge is at y = 40. */
  vehicle: Shape[];
}

/** Two of a kind ride beside a question mark, which turns into a third. */
export function patternIcon({ food, mark, sky, ground, vehicle }: PatternIcon): Prop {
  const rider = (name: string, x: number, on?: string) => actor(name, { x, y: 46, scale: 0.155 }, foodPortrait(food), on);
  const [comes, goes] = ['0 0, 0.55 0, 0.8 1, 2 1, 2.15 0', '0 1, 0.3 1.2, 0.55 0, 2.15 0, 2.3 1'];
  return icon({
    sky,
    ground,
    parts: [
      ...rider('first', -82),
      ...rider('second', 0),
      { name: 'gap', at: [82, 46] },
      ...rider('third', 82, 'gap').map((part) => ({ ...part, hidden: true })),
      { name: 'mark', at: [84, -4], shapes: placed(questionMark(mark), { x: 84, y: -4, scale: 0.54 }) },
      { name: 'vehicle', at: [0, 60], shapes: vehicle },
    ],
    play: clip(
      2.3,
      show('third', 0.55, 2.15, 'third', null),
      show('third_face', 0.55, 2.15, 'joy', null),
      move({ 'mark.wide': goes, 'mark.high': goes, 'gap.wide': comes, 'gap.high': comes }),
      ...['first', 'second'].map((name, i) => cheer(name, 0.8 + i * 0.15, 1.6 + i * 0.15, 24)),
    ),
  });
}
