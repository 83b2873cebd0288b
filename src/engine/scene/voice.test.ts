/*
 * Checks in which order one `Voice` says the words that its scopes request, and which words it
 * drops. The tests queue their calls before the first word ends, then finish the words by hand and
 * compare `ear.heard`. It also contains words that were interrupted, as they had already begun.
 */
import { expect, test } from 'vitest';
import { openScene, pass } from '#test/characters';
import { Scope } from './scope.ts';

/** Creates a scene in which every word lasts until `endWord` is called. */
function listen() {
  const { scope, ear } = openScene();
  const endWord = async () => {
    ear.finish();
    // `Voice` goes on in promise callbacks, which run during this timeout. Only then does a
    // waiting `answer` start its `wait(0)`, which needs the frame that follows. The second timeout
    // lets the next word begin.
    await new Promise((settled) => setTimeout(settled));
    pass(20);
    await new Promise((settled) => setTimeout(settled));
  };
  return { scope, ear, endWord };
}

test('the words of a line, and lines that wait for their turn, are said one after the other', async () => {
  const { scope, ear, endWord } = listen();
  void scope.say('red', 'apple');
  void scope.sayInTurn('good');
  void scope.sayInTurn('one', 'two');
  for (const count of [1, 2, 3, 4, 5]) {
    expect(ear.heard).toEqual(['red', 'apple', 'good', 'one', 'two'].slice(0, count));
    await endWord();
  }
});

test('a new line interrupts the current one and drops the lines that were waiting, and their promises resolve', async () => {
  const { scope, ear, endWord } = listen();
  // Both promises belong to the line that 'pear' replaces. `speak` returns when its line is no
  // longer the current one, so neither caller is left hanging.
  const dropped = [scope.say('red', 'apple'), scope.sayInTurn('good')];
  void scope.say('pear');
  await endWord();
  await Promise.all(dropped);
  expect(ear.heard).toEqual(['red', 'pear']);
});

test('a number between two words is a pause in milliseconds', async () => {
  const { scope, ear, endWord } = listen();
  void scope.say('two', 100, 'apple');
  await endWord();
  pass(60);
  await endWord();
  // The pause has lasted 20 + 60 + 20 = 100 ms here. A timer ends only when its time exceeds the
  // duration, so 'apple' needs another frame.
  expect(ear.heard).toEqual(['two']);
  await endWord();
  expect(ear.heard).toEqual(['two', 'apple']);
});

test('a line for silence is left out while other words are being said', async () => {
  const { scope, ear, endWord } = listen();
  scope.sayIfSilent('heart');
  void scope.sayInTurn('one');
  // 'oval' is refused twice, since the line stays open until 'one' is over as well.
  for (const _ of ['heart', 'one']) {
    scope.sayIfSilent('oval');
    await endWord();
  }
  scope.sayIfSilent('oval');
  expect(ear.heard).toEqual(['heart', 'one', 'oval']);
});

test.each<[what: string, speak: (game: Scope, cat: Scope, dog: Scope) => void, heard: string[]]>([
  ['interrupts the answer of another character', (_, cat, dog) => [cat.answer('cat'), dog.answer('dog')], ['cat', 'dog']],
  ['is not interrupted by the same answer', (_, cat) => [cat.answer('big', 'cat'), cat.answer('big', 'cat')], ['big', 'cat']],
  [
    'waits until the game has finished, and replaces an answer that was waiting',
    (game, cat, dog) => [game.say('how', 'many'), cat.answer('cat'), dog.answer('dog')],
    ['how', 'many', 'dog'],
  ],
  ['is interrupted by the game', (game, cat) => [cat.answer('big', 'cat'), game.say('five')], ['big', 'five']],
  [
    'is followed by a line that waited for its turn, which no other answer interrupts',
    (game, cat, dog) => [cat.answer('cat'), game.sayInTurn('five'), dog.answer('dog')],
    ['cat', 'five', 'dog'],
  ],
  [
    'does not come between two lines of the game',
    (game, cat) => [void game.say('three').then(() => game.say('is less')), cat.answer('cat')],
    ['three', 'is less', 'cat'],
  ],
  [
    'does not wait for a character that has been removed',
    (_, cat, dog) => [cat.say('one', 'two'), cat.sayInTurn('three'), cat.end(), dog.answer('dog')],
    ['one', 'dog'],
  ],
  [
    'does not wait for the pause of a character that has been removed',
    (_, cat, dog) => [cat.say(9000, 'two'), cat.end(), dog.answer('dog')],
    ['dog'],
  ],
  ['does not wait for a word without a file', (game, cat) => [game.say('none'), cat.answer('cat')], ['cat']],
])('an answer to a touch %s', async (_what, speak, heard) => {
  const { scope, ear, endWord } = listen();
  ear.unheard = ['none'];
  // The three scopes share a voice but end separately, so `cat.end()` leaves the game and the dog
  // able to speak.
  speak(scope.inner(), new Scope(scope.voice), new Scope(scope.voice));
  // No case expects more than three words, so a fourth round would reveal a surplus one.
  for (let word = 0; word < 4; word++) await endWord();
  expect(ear.heard).toEqual(heard);
});
