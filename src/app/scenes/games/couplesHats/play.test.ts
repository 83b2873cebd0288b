import { winnable } from '#test/winnable';

winnable('couplesHats', { moves: 8, says: [/^pers_name_/], unheard: ['cover_idle_2'] });
