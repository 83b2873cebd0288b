import { type Build, type NodeKeys, setUp } from '#engine/draftBuilder/draftBuilder';
import type { Character } from './character.ts';

/** How a draft states a character. */
export type CharacterKeys<T extends Character> = NodeKeys<
  T,
  'pos' | 'scale' | 'resize' | 'interactive' | 'alpha' | 'angle' | 'zIndex' | 'children' | 'mask'
> & {
  index?: number;
  /** The point of the figure that lies on its position: its middle, or where a bone rests. Without it the figure stands on it. */
  pivot?: 'center' | 'original' | (string & {});
  defaultSkin?: string;
};

export function setUpCharacter<T extends Character>(character: T, node: CharacterKeys<T>, build: Build): T {
  const { pivot = 'original', defaultSkin, resize, ...keys } = node;
  const animation = character.getAnimation();
  if (pivot === 'center') animation.pivot.set(animation.width / 2, animation.height / 2);
  else if (pivot !== 'original') character.setPivotToBone(pivot);
  if (defaultSkin) animation.setSkin(defaultSkin);
  if (!resize) return setUp(character, keys, build);
  // The figure alone is fitted, whatever it holds.
  const { children, mask, ...own } = keys;
  return setUp(setUp(character, { ...own, resize }, build), { children, mask }, build);
}
