import { spawnSync } from 'node:child_process';
import { cpSync } from 'node:fs';
import { join } from 'node:path';
import { defineConfig, type Plugin, type PreviewServer, type ViteDevServer } from 'vite';
import packages from './package.json' with { type: 'json' };
import { assets } from './tools/assets/making/plugin.ts';
import { buildId } from './tools/buildId.ts';
import { carefulImports } from './tools/carefulImports.ts';
import { firstAid } from './tools/firstAid.ts';
import { lent } from './tools/gameCode.ts';
import { checkedVersions } from './tools/versions.ts';

/** A build makes all files under static/ and takes them along under the paths by which the app asks for them. */
function staticFiles(): Plugin {
  return {
    name: 'static-files',
    apply: (_config, { command, mode }) => command === 'build' && mode !== 'test',
    buildStart() {
      const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'tools/assets/making/build.ts'], { stdio: 'inherit' });
      if (status !== 0) this.error('Not all files under static/ could be made.');
    },
    writeBundle({ dir }) {
      cpSync('static', join(dir!, 'static'), { recursive: true });
      // The app's fonts are cut from open ones, whose licence goes with them.
      for (const font of Object.keys(packages.devDependencies).filter((name) => name.startsWith('@fontsource/')))
        cpSync(`node_modules/${font}/LICENSE`, join(dir!, `static/fonts/${font.split('/')[1]}.license.txt`));
    },
  };
}

/** Whoever starts a server is told where all the games are. */
function allGamesAddress(): Plugin {
  const tell = (server: ViteDevServer | PreviewServer) => {
    const printUrls = server.printUrls.bind(server);
    server.printUrls = () => {
      const { local, network } = server.resolvedUrls!;
      for (const address of [...local, ...network]) server.config.logger.info(`  ➜  All games: ${address}?games=all`);
      printUrls();
    };
  };
  return { name: 'all-games-address', configureServer: tell, configurePreviewServer: tell };
}

/** In mode "test" files under static/ are made when a page asks for them, as during development, and the development page comes along. */
export default defineConfig(({ mode }) => ({
  base: './',
  appType: 'mpa',
  publicDir: false,
  // Tests play the app as it comes, whatever a publisher has set.
  envDir: mode === 'test' ? false : undefined,
  plugins: [checkedVersions(), assets(), staticFiles(), lent(), carefulImports(), firstAid(), buildId(), allGamesAddress()],
  // Splits texts into letters that the app never spaces, and takes a slow phone a tenth of a second to make.
  define: { 'Intl.Segmenter': 'undefined' },
  // The player without its sounds in space.
  resolve: { alias: { howler: 'howler/dist/howler.core.min.js' } },
  build: {
    target: ['ios15.4', 'safari15.4', 'chrome97', 'firefox104'],
    chunkSizeWarningLimit: 1000,
    modulePreload: { polyfill: false },
    license: { fileName: 'licenses.md' },
    rolldownOptions: {
      checks: { pluginTimings: false },
      // The renderer's offers to fetch its parts by itself; the app names those that it needs.
      external: [/\/(browser|webworker)All\.mjs$/],
      input: mode === 'test' ? ['index.html', 'dev.html', 'test/bench/index.html'] : ['index.html'],
      output: {
        codeSplitting: {
          groups: [
            // Whatever the start needs comes in one file. Two pages cannot share it with their starts inside: each would run both.
            { name: 'app', priority: 3, tags: ['$initial'], test: mode === 'test' ? /(?<!\.html|\/boot\.ts|\/page\.ts)$/ : undefined },
            // What nearly every game needs comes with the first one; the tables of each edition stay with its games,
            // and so must a piece of the kit that brings particles, physics, filters or such tables along.
            {
              name: 'games',
              priority: 2,
              test: /components\/(pers|friend)\/(?!zs3|crumbix)|scenes\/games\/kit\/(?!cast\/(mascot|shadow)|backdrop\/snowfall|motion\/particles|counting\/numberGame)|engine\/touch\/|gameBase\/|physics\/withBody/,
            },
            { name: 'physics', priority: 1, test: /matter-js|poly-decomp|engine\/physics\// },
            { name: 'particles', priority: 1, test: /particle-emitter/ },
          ],
        },
      },
    },
  },
}));
