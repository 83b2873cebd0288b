/**
 * In a build, the name of each file under static/ contains a mark, which is a hash of its content (see `tools/staticFiles.ts`). So a
 * browser never uses a cached file of another release, and a file that did not change keeps its name. The page contains the names of the
 * files that the map may need. A list, which is loaded when it is needed, contains the others. Files have their plain paths during development
 * and in downloaded games.
 */
import { Pack } from './pack.ts';
import { NoAnswer, stream } from './request.ts';

export const MARK_LENGTH = 6;
const MARK = new RegExp(`\\.[\\w-]{${MARK_LENGTH}}(?=\\.\\w+$)`);

/**
 * Returns the name that a file has in a build, still without its mark. Some servers send only files whose endings they know, so other files get
 * another ending: "a.atlas" becomes "a.atlas.txt", which servers may compress, and "a.pack" becomes "a.pack.bin". The name is in lower case, because
 * some programs that copy files to a server change all names to it.
 */
const unmarked = (path: string): string =>
  path
    .toLowerCase()
    .replace(/\.(json|atlas)$/, '$&.txt')
    .replace(/\.(?!(png|jpg|mp3|txt)$)\w+$/, '$&.bin');

/** Returns the name that a file has in a build: "a.png" becomes "a.MARK.png". */
export const marked = (path: string, mark: string): string => unmarked(path).replace(/\.\w+$/, `.${mark.toLowerCase()}$&`);

const page = globalThis.document;
const attributesOfPage = [...(page?.querySelectorAll('[src], [href]') ?? [])].map(
  (it) => it.getAttribute('src') ?? it.getAttribute('href')!,
);
const [listName, ...namesForStart] = page?.documentElement.dataset.files?.split(' ') ?? [];

/** Names of the files that the page lists, such as "a.MARK.png", by the same names without the mark. */
const ofPage = new Map([...attributesOfPage, ...namesForStart].map((name) => [name.replace(MARK, ''), name]));

/**
 * The list of files. It is a pack that contains, for the path of each file, the file's mark instead of its content. Files that are also part of
 * another pack all have the same mark, which is stored under "".
 */
let list: Pack | undefined;

/** Cache mode for the next request of the list. */
let cache: RequestCache | undefined;

/** Inserts the file's mark into its path. Returns the same path if the file has no mark. */
export async function nameOf(path: string): Promise<string> {
  if (!listName || !path.startsWith('static/')) return path;
  const known = ofPage.get(unmarked(path));
  if (known) return known;
  if (!list) {
    list = new Pack(stream(listName, cache));
    // Ignores the error here, because it is reported below to each caller that needs the list.
    list.complete.catch(() => {});
  }
  const mark = (await list.get(path)) ?? (await list.get(''));
  if (mark) return marked(path, String(mark));
  list = undefined;
  // The browser may have cached a web page or half of the list at this address.
  cache = 'reload';
  throw new NoAnswer(`The list of files could not be loaded: ${listName}`);
}
