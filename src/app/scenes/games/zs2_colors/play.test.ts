import { winnable } from '#test/winnable';

winnable('zs2_colors', { moves: 18, says: [/^colors_/, /^pers_name_/] });
