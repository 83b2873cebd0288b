import type { Art } from '../../../../../tools/assets/art.ts';
import { box } from './box.ts';

export default { skeletons: { 'img/zs2/games/couples/boxes/KOROBKA_CONTROL': box } } satisfies Art;
