/*
 * Plays the hats game to the end with eight moves, and checks that the hats follow the cheering
 * heads.
 */
import { expect, test } from 'vitest';
import { openGame } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import type CouplesHats from './entry.ts';

winnable('couplesHats', { moves: 8, says: [/^pers_name_/], unheard: ['cover_idle_2'] });

test('the hats stay on the heads while all characters cheer at the end', async () => {
  const app = await openGame('couplesHats', { seed: 47 });
  await makeMoves(app, 8);
  await app.run(1900);
  for (let i = 0; i < 8; i++) {
    await app.run(330);
    const depths = await app.page.evaluate(() => {
      // `fitHat` places the hat during rendering, so the stage has to be drawn before its bounds
      // are measured.
      window.drawStage();
      const game = window.game.sceneManager.active as CouplesHats;
      const head = (i: number) => game['covers'][i]!.pers.getAnimation().getSlot('GOLOVA_child').getBounds();
      // Positive when the hat's lower edge is below the top of the head, as y points down.
      return game['covers'].map((_, i) => game['hat'](i).getSlot('felt').getBounds().bottom - head(i).top);
    });
    expect(Math.min(...depths)).toBeGreaterThan(10);
    expect(Math.max(...depths)).toBeLessThan(107);
  }
});
