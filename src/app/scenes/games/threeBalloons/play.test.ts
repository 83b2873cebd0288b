import { winnable } from '#test/winnable';

winnable('threeBalloons');
