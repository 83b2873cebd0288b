import { randomInt } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import packages from './package.json' with { type: 'json' };
import { launchOptions } from './test/browser.ts';
import { lent } from './tools/gameCode.ts';

/** The skeletal runtime names source maps whose sources it does not ship: without this every run prints 40 warnings. */
const noSpineMaps = {
  name: 'no-spine-maps',
  enforce: 'pre' as const,
  async load(id: string) {
    if (!id.includes('/@esotericsoftware/spine-core/dist/')) return null;
    return { code: (await readFile(id.split('?')[0]!, 'utf8')).replace(/\/\/# sourceMappingURL=.*$/m, ''), map: null };
  },
};

/**
 * What takes longest comes first: begun late, it would run on alone. Only a second run knows that by itself. The one in Node precedes all
 * games, as among them it would cost a worker its browser.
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
// Each project reads this file anew.
if (!process.env.SEED) {
  process.env.SEED = String(randomInt(1, SEEDS));
  console.log(`SEED=${process.env.SEED} gives the tests in Node and in pages the same chances again.`);
}
const seed = Number(process.env.SEED);
if (!Number.isInteger(seed) || seed < 1 || seed >= SEEDS) {
  console.error(`SEED is a whole number from 1 to ${SEEDS - 1}, and not "${process.env.SEED}".`);
  process.exit(1);
}

/** Of `--maxWorkers` the runner tells its projects nothing, and each would go by this file. */
const [, askedWorkers] = /--max-?workers[= ](\d+)(?!\S)/i.exec(process.argv.join(' ')) ?? [];

const page = '**/*.page.test.ts';
const game = '**/*play.test.ts';

/** Tests stand beside what they test; their names say where they run. */
export default defineConfig({
  // What a publisher has set in .env is no business of the tests.
  envDir: false,
  plugins: [noSpineMaps, lent()],
  test: {
    // Files that a test asks for may still have to be made, on a machine that is busy.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 50_000 } },
    // A game test also waits: for files, and for the browser to bring a touch.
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
        optimizeDeps: { include: Object.keys(packages.dependencies) },
        test: {
          name: 'page',
          include: [`{src,tools,test}/${page}`],
          setupFiles: ['test/pageSetup.ts'],
          // All tabs queue for one graphics process, and a touch waits behind whatever the others paint.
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
          // A worker keeps its browser from file to file.
          isolate: false,
          // A page lives too briefly to earn back what the best compiler costs, and no core is free for further threads.
          provide: { browserFlags: ['--js-flags=--no-opt --single-threaded --min-semi-space-size=32'] },
        },
      },
    ],
  },
});
