import { winnable } from '../../../../../test/winnable.ts';

winnable('threeBalloons');
