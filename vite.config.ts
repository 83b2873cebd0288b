import { defineConfig, type Plugin, type PreviewServer, type Rolldown, type ViteDevServer } from 'vite';
import { assets } from './tools/assets/making/plugin.ts';
import { buildId } from './tools/buildId.ts';
import { carefulImports } from './tools/carefulImports.ts';
import { firstAid } from './tools/firstAid.ts';
import { lent } from './tools/gameCode.ts';
import { staticFiles } from './tools/staticFiles.ts';
import { checkedVersions } from './tools/versions.ts';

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

/** Modules that most games share. */
const SHARED = /components\/(pers|friend)\/|scenes\/games\/kit\/|engine\/touch\/|gameBase\/|physics\/withBody/;

/** Modules that only some games use, such as the characters of one edition. */
const RARE = /components\/(\w+\/(zs3|crumbix)|mascot\/)|engine\/(filters\/colorFilter|draftBuilder\/emitter|physics\/physics)/;

/** Whether a module belongs to the games that need it, because it is rare itself or imports something rare. */
function isRare(id: string, modules: Rolldown.ChunkingContext, seen = new Set<string>()): boolean {
  if (RARE.test(id)) return true;
  seen.add(id);
  const imports = modules.getModuleInfo(id)?.importedIds ?? [];
  return imports.some((imported) => !seen.has(imported) && isRare(imported, modules, seen));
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
            // Code that nearly every game uses is loaded with the first game.
            { name: (id, modules) => (SHARED.test(id) && !isRare(id, modules) ? 'games' : null), priority: 2 },
            { name: 'physics', priority: 1, test: /matter-js|poly-decomp|engine\/physics\// },
            { name: 'particles', priority: 1, test: /particle-emitter/ },
          ],
        },
      },
    },
  },
}));
