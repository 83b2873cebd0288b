import { OWN_VERSION } from '../version.ts';
import { verify } from './signature.ts';

/** Exports that downloaded games can import from the app, by module. */
export type Lent = Readonly<Record<string, object>>;

/** A game in the form in which `tools/publish.ts` writes it. */
interface Published {
  /** Names of the exports that the game takes from the app, by module. */
  needs: Record<string, string[]>;
  /** Paths of the game's other files, relative to the folder that contains its code. */
  files: string[];
  /** Returns the class of the game's scene. */
  link(require: (module: string) => object | undefined): object;
}

const SHORTEST = 2000;
const SIGNATURE_LINE = /^\/\/ ([\w+/]{86}==)\n/;

/** Runs code that was loaded from `url`, if the publisher has signed it. */
export async function runModule(url: string, bytes: Uint8Array<ArrayBuffer>, lend: () => Promise<Lent>) {
  if (bytes.length < SHORTEST) throw new Error('No response');
  const [line, signature] = SIGNATURE_LINE.exec(String.fromCharCode(...bytes.subarray(0, 100))) ?? [];
  if (!line || !signature) throw new Error('it has no signature');
  const code = bytes.subarray(line.length);
  await verify([OWN_VERSION, url.split('/').slice(-3).join('/')], code, signature);

  const address = URL.createObjectURL(new Blob([code], { type: 'text/javascript' }));
  const running: Promise<Published> = import(/* @vite-ignore */ address).finally(() => URL.revokeObjectURL(address));
  const [{ needs, files, link }, lent] = await Promise.all([running, lend()]);
  for (const [module, names] of Object.entries(needs)) {
    const lacking = names.filter((name) => !(name in (lent[module] ?? {})));
    if (!lent[module] || lacking.length) throw new Error(`this app does not have ${lacking.join(', ') || 'anything'} of ${module}`);
  }
  return { scene: link((module) => lent[module]), files };
}
