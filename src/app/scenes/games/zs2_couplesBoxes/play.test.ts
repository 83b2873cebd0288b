import { winnable } from '#test/winnable';

winnable('zs2_couplesBoxes');
