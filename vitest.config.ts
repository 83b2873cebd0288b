import { randomInt } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import packages from './package.json' with { type: 'json' };
import { launchOptions } from './test/browser.ts';
import { assets } from './tools/assets/making/plugin.ts';
import { lent } from './tools/gameCode.ts';

/** Removes references to the source maps of the skeletal runtime, whose sources are missing. They would cause 40 warnings in every run. */
const noSpineMaps = {
  name: 'no-spine-maps',
  enforce: 'pre' as const,
  async load(id: string) {
    if (!id.includes('/@esotericsoftware/spine-core/dist/')) return null;
    return { code: (await readFile(id.split('?')[0]!, 'utf8')).replace(/\/\/# sourceMappingURL=.*$/m, ''), map: null };
  },
};

/**
 * Order of the test files. The slowest ones come first, because they would otherwise run alone at the end. Vitest knows the durations only after the
 * first run. `queuedFiles` is the slowest test without a browser. It comes before all games, because a worker that ran it between two games would
 * have to restart its browser.
 */
const TURNS = [
  /queuedFiles/,
  /(afternoon|faults|zs3_meetTheNumbers|zs3_fractions|pizza|formsColors|zs3_writeAndCount|dialog|washing|photorobot).*play\.test/,
  /./,
];

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const turnOf = ({ moduleId }: TestSpecification) => TURNS.findIndex((names) => names.test(moduleId));
    return (await super.sort(files)).sort((a, b) => turnOf(a) - turnOf(b));
  }
}

const SEEDS = 2 ** 31 - 1;
// Vitest reads this file again for each project, and all projects must get the same seed.
if (!process.env.SEED) {
  process.env.SEED = String(randomInt(1, SEEDS));
  console.log(`SEED=${process.env.SEED} repeats the random numbers of the tests in Node and in pages.`);
}
const seed = Number(process.env.SEED);
if (!Number.isInteger(seed) || seed < 1 || seed >= SEEDS) {
  console.error(`SEED must be a whole number from 1 to ${SEEDS - 1}, not "${process.env.SEED}".`);
  process.exit(1);
}

/** Vitest does not pass the option `--maxWorkers` to the projects, so it is read from the command line. */
const [, askedWorkers] = /--max-?workers[= ](\d+)(?!\S)/i.exec(process.argv.join(' ')) ?? [];

const page = '**/*.page.test.ts';
const game = '**/*play.test.ts';

/** Tests are next to the code they test. The ending of the file name determines to which of the projects below a test belongs. */
export default defineConfig({
  // Tests do not use a publisher's settings in .env.
  envDir: false,
  plugins: [noSpineMaps, lent()],
  test: {
    // A test may have to wait until its files have been generated, possibly on a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 50_000 } },
    // There are more workers than cores, because game tests often wait for files and for the browser.
    maxWorkers: Number(askedWorkers ?? Math.ceil(1.25 * availableParallelism())),
    sequence: { sequencer: LongestFirst },
    provide: { seed },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{src,tools,test}/**/*.test.ts'],
          exclude: [page, game],
          setupFiles: ['test/nodeSetup.ts'],
        },
      },
      {
        extends: true,
        plugins: [assets()],
        // Vitest itself names the tests by absolute paths, in which Vite would take parentheses for a pattern. It would then find some packages late.
        optimizeDeps: { include: Object.keys(packages.dependencies), entries: [`{src,tools,test}/${page}`] },
        test: {
          name: 'page',
          include: [`{src,tools,test}/${page}`],
          setupFiles: ['test/pageSetup.ts'],
          // All tabs share a single graphics process, so a touch may have to wait until the other tabs have been drawn.
          testTimeout: 300_000,
          hookTimeout: 300_000,
          browser: {
            enabled: true,
            headless: true,
            connectTimeout: 300_000,
            screenshotFailures: false,
            provider: playwright({ launchOptions }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        extends: true,
        test: {
          name: 'game',
          include: [`{src,test}/${game}`],
          globalSetup: ['test/gameSetup.ts'],
          testTimeout: 300_000,
          // Lets each worker keep its browser between test files.
          isolate: false,
          // Pages are too short-lived for the optimising compiler to pay off, and there are no free cores for more threads.
          provide: { browserFlags: ['--js-flags=--no-opt --single-threaded --min-semi-space-size=32'] },
        },
      },
    ],
  },
});
