import type { Art } from '../../../../../tools/assets/art.ts';
import { balance } from './balance.ts';

export default { skeletons: { 'img/zs2/games/comparing/zs2_comparing_libra': balance } } satisfies Art;
