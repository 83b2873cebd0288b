import { resolve } from 'node:path';
import { normalizePath, type Plugin } from 'vite';

/** Exports the app's import function under the two names that Vite uses. The second one receives a function that returns the import. */
const helper = (): string => `
  import { importCarefully } from ${JSON.stringify(normalizePath(resolve('src/engine/network/scripts.ts')))};
  export { importCarefully as __vitePreload };
  export const __vitePreloadThunk = async (...all) => (await importCarefully(...all))();`;

/**
 * In a build, Vite calls a helper for each `import()`, which also loads the scripts that the module needs. This plugin replaces
 * the helper by the app's own function.
 */
export const carefulImports = (): Plugin => ({
  name: 'careful-imports',
  apply: 'build',
  enforce: 'pre',
  config: () => ({
    // By default, a script that needs no others is not listed.
    build: { modulePreload: { resolveDependencies: (file, all, { hostType }) => (all.length || hostType === 'html' ? all : [file]) } },
  }),
  load: { filter: { id: /vite\/preload-helper\.js$/ }, handler: helper },
});
