import { winnable } from '#test/winnable';

winnable('threeBalloons', { moves: 3, says: ['number_1', 'number_2', 'number_3'], music: false });
