/** Separates a game's own code from the app's. Everything under scenes/games/ is bundled with the game, including the shared code in kit/. */
import { existsSync, readdirSync } from 'node:fs';
import { isAbsolute, relative, resolve } from 'node:path';
import { build, minifySync, normalizePath, type Plugin, parseAst, type Rolldown } from 'vite';
import packages from '../package.json' with { type: 'json' };
import { digest, listFiles } from './assets/sources.ts';
import { readText } from './assets/textFile.ts';
import { GAMES } from './sharedFolders.mjs';

const entryOf = (id: string): string => resolve(GAMES, id, 'entry.ts');

/**
 * Leaves the app's modules out of the bundle. The bundle imports them by names that are the same on every machine, such as "pixi.js" or
 * "#engine/game".
 */
const withoutApp: Plugin = {
  name: 'without-app',
  enforce: 'pre',
  async resolveId(source, importer) {
    if (!importer || source.startsWith('\0')) return null;
    const file = normalizePath(relative('.', (await this.resolve(source, importer))!.id));
    if (file.startsWith(GAMES)) return null;
    const isPath = source.startsWith('.') || isAbsolute(source);
    return isPath ? { id: `/${file}`, external: 'absolute' } : { id: source, external: true };
  },
};

/** Bundles the code of these games without the app's modules. For a single game, the result is a single script. */
export async function bundle(ids: readonly string[], format: 'es' | 'cjs'): Promise<string[]> {
  const { output } = (await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [withoutApp],
    build: {
      write: false,
      target: 'es2022',
      modulePreload: false,
      rolldownOptions: {
        checks: { pluginTimings: false },
        input: ids.map(entryOf),
        preserveEntrySignatures: 'allow-extension',
        output: { format, exports: 'named', codeSplitting: ids.length > 1 },
      },
    },
  })) as Rolldown.RolldownOutput;
  return output.flatMap((file) => (file.type === 'chunk' ? [file.code] : []));
}

/** Returns the names that these games import from the app, by module. */
export async function needsOf(ids: readonly string[]): Promise<Record<string, string[]>> {
  const needs: Record<string, string[]> = {};
  for (const node of (await bundle(ids, 'es')).flatMap((code) => parseAst(code).body)) {
    if (node.type !== 'ImportDeclaration' || node.source.value.startsWith('.')) continue;
    const names = node.specifiers.map((it) => {
      if (it.type === 'ImportSpecifier' && it.imported.type === 'Identifier') return it.imported.name;
      throw new Error(`Games must import from ${node.source.value} by name.`);
    });
    needs[node.source.value] = [...new Set([...(needs[node.source.value] ?? []), ...names])].sort();
  }
  return needs;
}

/** Returns the names that the app lends to downloaded games: all that its own games import, so that this adds no code to the app. */
const lentNames = (): Promise<Record<string, string[]>> => needsOf(readdirSync(GAMES).filter((folder) => existsSync(entryOf(folder))));

/** Returns a hash of what games take from the app: the names that they import, the code behind them without comments, and its packages. */
export async function hashOfApp(names = lentNames()): Promise<string> {
  const files = ['src/engine', 'src/app/components'].flatMap(listFiles).filter((file) => /(?<!\.test|\bart)\.ts$/.test(file));
  const code = ['vite.config.ts', ...files].map((file) => minifySync(file, readText(file), { compress: false, mangle: false }).code);
  const lent = Object.entries(await names).map(String);
  return digest(...[...lent, ...code].sort(), JSON.stringify(packages.dependencies));
}

/** Provides the module "virtual:lent", through which downloaded games use the app's modules. It is empty if the build has no publisher's key. */
export function lent(): Plugin {
  let key = '';
  return {
    name: 'lent',
    configResolved: ({ env }) => void (key = env.VITE_PUBLISHER_KEY),
    resolveId: (id) => (id === 'virtual:lent' ? '\0lent' : null),
    async load(id) {
      if (id !== '\0lent') return null;
      if (!key) return 'export default {}';
      const names = lentNames();
      const modules = Object.entries(await names);
      const imports = modules.map(([module, names], i) => `import { ${names.map((name) => `${name} as ${name}$${i}`)} } from '${module}';`);
      const table = modules.map(([module, names], i) => `'${module}': { ${names.map((name) => `${name}: ${name}$${i}`)} }`);
      // Games need this name, so that they run only with the code for which they were published.
      return `${imports.join('\n')}\nexport default { ${table}, code: { '${await hashOfApp(names)}': 0 } };`;
    },
  };
}
