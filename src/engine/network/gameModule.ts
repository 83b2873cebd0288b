import { OWN_VERSION } from '../version.ts';
import { verify } from './signature.ts';

/** What the app lends to downloaded games: by module, its exports. */
export type Lent = Readonly<Record<string, object>>;

/** A game as `tools/publish.ts` writes it. */
interface Published {
  /** By module, the names that it takes from the app. */
  needs: Record<string, string[]>;
  /** The files that lie beside it. */
  files: string[];
  /** Gives the class of its scene. */
  link(require: (module: string) => object | undefined): object;
}

const SHORTEST = 2000;
const SIGNATURE_LINE = /^\/\/ ([\w+/]{86}==)\n/;

/** Runs the bytes that came from `url`, if they are the publisher's. */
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
