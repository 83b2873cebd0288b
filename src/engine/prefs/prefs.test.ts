/*
 * Checks that `Prefs` and `Memory` behave alike for ordinary values, and how `Prefs` treats text
 * that it did not write itself. The `Prefs` objects share one store passed to their constructor,
 * which is emptied before each test so that no value carries over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from '#test/memoryStore';
import { Memory } from './memory.ts';
import { Prefs } from './prefs.ts';

const store = memoryStore();

beforeEach(() => store.clear());

// Runs the same steps on both classes, because code that uses one should get the same results from
// the other.
test.each([
  ['preferences', () => new Prefs(store)],
  ['memory', () => new Memory()],
])('%s return the stored value, or the default if there is none', (_name, create) => {
  const values = create();
  expect([values.getBoolean('b', true), values.getString('s', 'en'), values.getNumber('n', 7), values.getObject('o', [1])]).toEqual([
    true,
    'en',
    7,
    [1],
  ]);
  values.setBoolean('b', false);
  values.setString('s', 'de');
  values.setNumber('n', 0.5);
  values.setObject('o', { hat: 2 });
  expect([values.getBoolean('b', true), values.getString('s'), values.getNumber('n'), values.getObject('o')]).toEqual([
    false,
    'de',
    0.5,
    { hat: 2 },
  ]);
  // The missing counter starts at 1, so the first call returns 1 and stores 2. The second ignores
  // `start`, returns 2 and stores 3.
  expect([values.getNumberAndIncrement('count', 1), values.getNumberAndIncrement('count', 1), values.getNumber('count')]).toEqual([
    1, 2, 3,
  ]);
  values.remove('s');
  expect(values.getString('s')).toBe('');
  values.clear();
  expect(values.getNumber('count')).toBe(0);
});

test('preferences in other text formats can be read', () => {
  const prefs = new Prefs(store);
  for (const [key, text] of Object.entries({ yes: 'TRUE', one: '1', mixed: ' 12 apples', part: '2.9' })) store.setItem(key, text);
  // Only the exact text "true" is read as true. `parseFloat` skips the leading space and stops
  // after 12.
  expect([prefs.getBoolean('yes'), prefs.getBoolean('one'), prefs.getNumber('mixed')]).toEqual([false, false, 12]);
  expect([prefs.getNumberAndIncrement('part'), store.getItem('part')]).toEqual([2, '3']);
});

test('an unreadable value is reported once, and a counter starts again', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const prefs = new Prefs(store);
  // Getters are wrapped in functions so that each runs only after its broken text has been stored.
  const read = { 'cross.list': () => prefs.getObject('cross.list'), 'game.start': () => prefs.getNumberAndIncrement('game.start', 1) };
  for (const [key, get] of Object.entries(read)) {
    store.setItem(key, '{oops');
    const value = get();
    expect(value).toEqual(key === 'game.start' ? 1 : {});
    // `splice(0)` also empties the list of calls, so each round sees only its own report.
    expect(log.mock.calls.splice(0)).toEqual([[expect.stringContaining(`"${key}"`)]]);
  }
  // The unreadable counter returned its start value 1 and then stored the next one.
  expect(store.getItem('game.start')).toBe('2');
  log.mockRestore();
});
