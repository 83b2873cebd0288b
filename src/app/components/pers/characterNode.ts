import { type Build, type NodeKeys, setUp } from '#engine/draftBuilder/draftBuilder';
import type { Character } from './character.ts';

/** Properties of a character's node in a draft. */
export type CharacterKeys<T extends Character> = NodeKeys<
  T,
  'pos' | 'scale' | 'resize' | 'interactive' | 'alpha' | 'angle' | 'zIndex' | 'children' | 'mask'
> & {
  index?: number;
  /**
   * Point of the figure that is placed at the position of the node: the skeleton's origin ("original", the default), "center", or the name of a bone.
   */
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
  // The children and the mask are added after resizing, so that they do not affect the size.
  const { children, mask, ...own } = keys;
  return setUp(setUp(character, { ...own, resize }, build), { children, mask }, build);
}
