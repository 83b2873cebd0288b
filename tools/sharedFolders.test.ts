import { expect, test } from 'vitest';
import { gamesWith, sharedFoldersOf } from './sharedFolders.mjs';

test('games and the folders that they share find each other, also through another folder', () => {
  expect(sharedFoldersOf('zs3_writenumbers').sort()).toEqual(['cakeBase', 'tracing']);
  expect(gamesWith('tracing')).toEqual(expect.arrayContaining(['zs3_writenumbers', 'zs3_writeAndCount']));
  expect(sharedFoldersOf('threeBalloons')).toEqual([]);
});
