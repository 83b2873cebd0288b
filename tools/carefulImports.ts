import { resolve } from 'node:path';
import { normalizePath, type Plugin } from 'vite';

/**
 * Returns the source code of a module with the two functions that Vite uses for `import()`. Both call the app's own import function. Vite uses the
 * second one if the import results in a function that must be called to get the module.
 */
const helper = (): string => `
  import { importCarefully } from ${JSON.stringify(normalizePath(resolve('src/engine/network/scripts.ts')))};
  export { importCarefully as __vitePreload };
  export const __vitePreloadThunk = async (...all) => (await importCarefully(...all))();`;

/**
 * In a build, Vite wraps each `import()` in a helper that preloads the scripts that the module needs. This plugin replaces the helper by the app's
 * own function, which also notices when a script is missing or does not arrive.
 */
export const carefulImports = (): Plugin => ({
  name: 'careful-imports',
  apply: 'build',
  enforce: 'pre',
  config: () => ({
    // Vite lists the scripts that a module needs, and the app checks whether they arrive. If a module imports no others, the list would be empty, so
    // the module's own script is added.
    build: { modulePreload: { resolveDependencies: (file, all, { hostType }) => (all.length || hostType === 'html' ? all : [file]) } },
  }),
  load: { filter: { id: /vite\/preload-helper\.js$/ }, handler: helper },
});
