/**
 * In a build, the name of each file under static/ contains a mark, which is a hash of its content (see `tools/staticFiles.ts`). So a
 * browser never uses a cached file of another release, and a file that did not change keeps its name. The page contains the names of the
 * files that the map may need. A list, which is loaded when it is needed, contains the others. Files have no marks during development and
 * in downloaded games.
 */
import { Pack } from './pack.ts';
import { NoAnswer, stream } from './request.ts';

export const MARK_LENGTH = 6;
const MARK = new RegExp(`\\.[\\w-]{${MARK_LENGTH}}(?=\\.\\w+$)`);

/** Inserts the mark before the file ending: "a.png" becomes "a.MARK.png". */
export const marked = (path: string, mark: string): string => path.replace(/\.\w+$/, `.${mark}$&`);

const page = globalThis.document;
const attributesOfPage = [...(page?.querySelectorAll('[src], [href]') ?? [])].map(
  (it) => it.getAttribute('src') ?? it.getAttribute('href')!,
);
const [listName, ...namesForStart] = page?.documentElement.dataset.files?.split(' ') ?? [];

/** Names of the files that the page lists, such as "a.MARK.png", by their paths without the mark, such as "a.png". */
const ofPage = new Map([...attributesOfPage, ...namesForStart].map((name) => [name.replace(MARK, ''), name]));

/**
 * The list of files. It is a pack that contains, for the path of each file, the file's mark instead of its content. Files that are also part of
 * another pack all have the same mark, which is stored under "".
 */
let list: Pack | undefined;

/** Inserts the file's mark into its path. Returns the same path if the file has no mark. */
export async function nameOf(path: string): Promise<string> {
  if (!listName || !path.startsWith('static/')) return path;
  const known = ofPage.get(path);
  if (known) return known;
  if (!list) {
    list = new Pack(stream(listName));
    // Ignores the error here, because it is reported below to each caller that needs the list.
    list.complete.catch(() => {});
  }
  const mark = (await list.get(path)) ?? (await list.get(''));
  if (mark) return marked(path, String(mark));
  list = undefined;
  throw new NoAnswer(`The list of files could not be loaded: ${listName}`);
}
