import { winnable } from '../../../../../test/winnable.ts';

winnable('zs2_sorting');
