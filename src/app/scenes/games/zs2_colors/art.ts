import type { Art } from '#workshop/art';
import { wagon } from './wagon.ts';

export default { skeletons: { 'img/zs2/games/colors/tractor': wagon } } satisfies Art;
