import type { Food } from '#workshop/figures/foodRecord';
import { fruits } from './foods/fruits.ts';
import { treats } from './foods/treats.ts';
import { vegetables } from './foods/vegetables.ts';

/** The food characters of all three editions. They stand on y = 0; most are about 600 units high. */
export const foods: readonly Food[] = [...fruits, ...vegetables, ...treats];
