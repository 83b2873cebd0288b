import { resolve } from 'node:path';
import { normalizePath, type Plugin } from 'vite';

/** Under the two names by which the bundler calls it; the second gets what is imported wrapped in a function. */
const helper = (): string => `
  import { importCarefully } from ${JSON.stringify(normalizePath(resolve('src/engine/network/scripts.ts')))};
  export { importCarefully as __vitePreload };
  export const __vitePreloadThunk = async (...all) => (await importCarefully(...all))();`;

/** The bundler wraps every `import()` in a function that knows all scripts that it needs: in a build, that function is the app's. */
export const carefulImports = (): Plugin => ({
  name: 'careful-imports',
  apply: 'build',
  enforce: 'pre',
  config: () => ({
    // A script that needs no others would not be named at all.
    build: { modulePreload: { resolveDependencies: (file, all, { hostType }) => (all.length || hostType === 'html' ? all : [file]) } },
  }),
  load: { filter: { id: /vite\/preload-helper\.js$/ }, handler: helper },
});
