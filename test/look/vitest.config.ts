import { defineConfig } from 'vitest/config';

/** Runs `npm run look` with the build, the browser and the robot of the game tests. */
export default defineConfig({
  test: { include: ['test/look/look.ts'], globalSetup: ['test/gameSetup.ts'], testTimeout: 0 },
});
