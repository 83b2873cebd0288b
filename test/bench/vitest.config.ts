import { defineConfig } from 'vitest/config';

/** Runs the measurement of the games with the build, the browser and the robot of the game tests. */
export default defineConfig({
  test: { include: ['test/bench/games.ts'], globalSetup: ['test/gameSetup.ts'], testTimeout: 0, disableConsoleIntercept: true },
});
