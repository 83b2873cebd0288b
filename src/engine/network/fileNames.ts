/**
 * In a build, the name of each file under static/ contains a mark, which is a hash of its content (see `tools/staticFiles.ts`). So a browser never uses a
 * cached file of another release, and a file that did not change keeps its name. Files have their plain paths during development and in downloaded games.
 */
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

/** The page contains the names of all files, except for those that are also part of a pack. These all have the same mark, which comes first. */
const [markOfPacked, ...listed] = globalThis.document?.body?.dataset.files?.split(' ') ?? [];
const names = new Map(listed.map((name) => [decodeURI(name).replace(MARK, ''), name]));

/** Inserts the file's mark into its path. Returns the same path if the file has no mark. */
export function nameOf(path: string): string {
  if (!markOfPacked || !path.startsWith('static/')) return path;
  return names.get(unmarked(path)) ?? marked(path, markOfPacked);
}
