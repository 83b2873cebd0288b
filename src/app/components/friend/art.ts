import type { Art } from '../../../../tools/assets/art.ts';
import { friends } from './friends.ts';

export default {
  friends: Object.fromEntries(
    ['zs2', 'zs3'].flatMap((edition) =>
      friends.map((animal) => [`img/${edition}/friends/animal_${animal.name}/${edition}_${animal.name}`, animal]),
    ),
  ),
} satisfies Art;
