import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, type Plugin, type PreviewServer, type Rolldown, type ViteDevServer } from 'vite';
import { assets } from './tools/assets/making/plugin.ts';
import { buildId } from './tools/buildId.ts';
import { carefulImports } from './tools/carefulImports.ts';
import { firstAid } from './tools/firstAid.ts';
import { lent } from './tools/gameCode.ts';
import { staticFiles } from './tools/staticFiles.ts';
import { checkedSettings, stop } from './tools/versions.ts';

/** Prints the address of the map with all games when a server starts. */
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

/** Lets `npm run preview` say what is missing when nothing has been built yet. It would otherwise answer every request with an error. */
const builtFirst: Plugin = {
  name: 'built-first',
  configurePreviewServer({ config: { root, build } }) {
    if (!existsSync(resolve(root, build.outDir, 'index.html'))) stop(`There is no app in ${build.outDir}/ yet. First run: npm run build`);
  },
};

/** Modules that most games share. */
const SHARED = /components\/(pers|friend)\/|scenes\/games\/kit\/|engine\/touch\/|gameBase\/|physics\/withBody/;

/** Modules that only some games use, such as characters that appear in few games. */
const RARE = /components\/(\w+\/(zs3|crumbix)|mascot\/)|engine\/(filters\/colorFilter|draftBuilder\/emitter|physics\/physics)/;

/** Returns whether only some games use a module, because it matches `RARE` or imports a module that does. */
function isRare(id: string, modules: Rolldown.ChunkingContext, seen = new Set<string>()): boolean {
  if (RARE.test(id)) return true;
  seen.add(id);
  const imports = modules.getModuleInfo(id)?.importedIds ?? [];
  return imports.some((imported) => !seen.has(imported) && isRare(imported, modules, seen));
}

/**
 * Name of a script in the build. It is in lower case, because some programs that copy files to a server change all names to it, and has no "_" at the
 * start, because some servers leave such files out.
 */
const nameOfScript = ({ name }: { name: string }): string => `assets/${name.toLowerCase().replace(/^_/, '')}-[hash].js`;

/** In the mode "test", files under static/ are generated on request, as during development, and the development pages are built too. */
export default defineConfig(({ mode }) => ({
  base: './',
  appType: 'mpa',
  publicDir: false,
  // Tests use the default settings, not those of a publisher.
  envDir: mode === 'test' ? false : undefined,
  plugins: [checkedSettings(), assets(), staticFiles(), lent(), carefulImports(), firstAid(), buildId(), allGamesAddress(), builtFirst],
  // The renderer needs `Intl.Segmenter` only for letter spacing, which the app does not use. On a slow phone, creating one takes a tenth of a second.
  define: { 'Intl.Segmenter': 'undefined' },
  // Use the build of the audio player without spatial sound, which is smaller.
  resolve: { alias: { howler: 'howler/dist/howler.core.min.js' } },
  // Keeps Vite from looking for a configuration in the folders above.
  css: { postcss: {} },
  build: {
    target: ['ios15.4', 'safari15.4', 'chrome97', 'firefox104'],
    chunkSizeWarningLimit: 1000,
    modulePreload: { polyfill: false },
    license: { fileName: 'licenses.md' },
    rolldownOptions: {
      checks: { pluginTimings: false },
      // The renderer would use these modules to load its parts itself. They are left out, because the app imports the parts that it needs.
      external: [/\/(browser|webworker)All\.mjs$/],
      input: mode === 'test' ? ['index.html', 'dev.html', 'test/bench/index.html'] : ['index.html'],
      output: {
        entryFileNames: nameOfScript,
        chunkFileNames: nameOfScript,
        hashCharacters: 'base36',
        codeSplitting: {
          groups: [
            // All code that the app needs to start is in one file, except for the pages' entry modules. The games import this file too. If a server adds
            // something to the addresses in the page, such as "?v=17", only the entry module runs under the other address.
            { name: 'app', priority: 3, tags: ['$initial'], test: /(?<!\.html|\/boot\.ts|\/page\.ts)$/ },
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
