/*
 * Plays the Christmas game in an opened app and checks what sets it apart from the shared puzzle.
 * The events it reads are those published so far, so the hint is checked before the game is played
 * through.
 */
import { expect, test } from 'vitest';
import { openGame } from '#test/openApp';
import { play } from '#test/robot';
import { winnable } from '#test/winnable';
import { published } from '#test/witness';

winnable('photorobotChristmas', { moves: 9, says: [/^pers_name_/] });

test('snow falls, the hand comes late, and there is a reward but no star', async () => {
  const app = await openGame('photorobotChristmas');
  // No hint may come in the first 6500 ms, and exactly one by 8200 ms.
  await app.run(6500);
  expect(await published(app, 'helperHand.swipe')).toEqual([]);
  const flakes = await app.page.evaluate(() => window.game.sceneManager.active!.content.robotChristmasParticle.children[0].children.length);
  expect(flakes).toBeGreaterThan(30);
  await app.run(1700);
  expect(await published(app, 'helperHand.swipe')).toHaveLength(1);

  await play(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toMatchObject([[{ label: 'game_photorobotChristmas' }, { rewardY: 0.9 }]]);
  expect(await published(app, 'levelProgress.activate')).toEqual([]);
});
