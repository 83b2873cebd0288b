import type { Art } from '../../../../../tools/assets/art.ts';
import { wagon } from './wagon.ts';

export default { skeletons: { 'img/zs2/games/colors/tractor': wagon } } satisfies Art;
