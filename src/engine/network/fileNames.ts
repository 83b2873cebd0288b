/**
 * In a build the name of each file under static/ tells what it holds (`tools/staticFiles.ts`): no browser takes a file of another release
 * for it, whatever it has kept, and what has not changed keeps its name. The page names what the map may need, and the list of all the
 * rest. During development files have their plain names, and so have those of downloaded games.
 */
import { Pack } from './pack.ts';
import { NoAnswer, stream } from './request.ts';

export const MARK_LENGTH = 6;
const MARK = new RegExp(`\\.[\\w-]{${MARK_LENGTH}}(?=\\.\\w+$)`);

/** The name of a file whose content has that mark. */
export const marked = (path: string, mark: string): string => path.replace(/\.\w+$/, `.${mark}$&`);

const page = globalThis.document;
const attributesOfPage = [...(page?.querySelectorAll('[src], [href]') ?? [])].map(
  (it) => it.getAttribute('src') ?? it.getAttribute('href')!,
);
const [listName, ...namesForStart] = page?.documentElement.dataset.files?.split(' ') ?? [];

/** What the page names, by its plain address. */
const ofPage = new Map([...attributesOfPage, ...namesForStart].map((name) => [name.replace(MARK, ''), name]));

/** By its plain address, each file's mark as if it were a text in a pack; "" stands for all that come in real ones. */
let list: Pack | undefined;

/** Where the app's file of that plain address lies. */
export async function nameOf(path: string): Promise<string> {
  if (!listName || !path.startsWith('static/')) return path;
  const known = ofPage.get(path);
  if (known) return known;
  if (!list) {
    list = new Pack(stream(listName));
    // Who asks for a name is told.
    list.complete.catch(() => {});
  }
  const mark = (await list.get(path)) ?? (await list.get(''));
  if (mark) return marked(path, String(mark));
  list = undefined;
  throw new NoAnswer(`The list of files is lost: ${listName}`);
}
