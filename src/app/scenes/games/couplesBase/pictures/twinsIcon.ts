import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { actor, cheer, type Icon, icon } from '#workshop/scenery/icon';

/** Shapes of an open cover, in the size that it has in the game: those behind the character, those in front of it, and those that jump with it. */
type Cover = Partial<Record<'behind' | 'before' | 'worn', Shape[]>>;

interface Twins extends Pick<Icon, 'sky' | 'ground'> {
  food: string;
  covers: readonly [Cover, Cover];
  /** Height of the characters' feet above the ground on which the covers stand. */
  lift: number;
  scale?: number;
}

const GROUND = 106;
const COVER_SCALE = 0.43;

/** Returns the icon of a pairs game: two characters of one kind look out of their covers and jump for joy. */
export function twinsIcon({ food, covers, lift, scale = 0.21, ...window }: Twins): Prop {
  const parts = covers.flatMap((cover, i): Part[] => {
    const [name, x] = [`twin${i}`, i ? 66 : -66];
    const layer = (which: keyof Cover, on?: string): Part[] => {
      const shapes = cover[which] && placed(cover[which], { x, y: GROUND, scale: COVER_SCALE });
      return shapes ? [{ name: `${name}_${which}`, at: [x, GROUND], on, shapes }] : [];
    };
    return [
      ...layer('behind'),
      ...actor(name, { x, y: GROUND - lift, scale }, foodPortrait(food)),
      ...layer('worn', name),
      ...layer('before'),
    ];
  });
  return icon({ ...window, parts, play: clip(1.5, cheer('twin0', 0, 1, 26), cheer('twin1', 0.2, 1.2, 26)) });
}
