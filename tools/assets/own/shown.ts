/** Lists what /preview.html can show. */
import { type Job, pathsOf } from '../making/job.ts';

/** A picture, a sheet, a skeleton or a sound, with the paths of its files under static/. */
export interface Shown {
  /** Path by which it is listed. */
  path: string;
  png?: string;
  json?: string;
  atlas?: string;
  /** Own files that are used for it, by their names in the project. If there are none, all its files are generated. */
  own: string[];
}

/** `nameOf` returns the name of the own file that is used for a path, if there is one. */
export function shownFiles(jobs: Iterable<Job>, ownPaths: Iterable<string>, nameOf: (path: string) => string | undefined): Shown[] {
  type Files = Omit<Shown, 'own'>;
  const generated = [...new Set(jobs)].flatMap((job): Files[] => {
    const { png, atlas, mp3, ...data } = pathsOf(job);
    if (mp3) return [{ path: mp3 }];
    if (!png) return [];
    return atlas ? Object.values(data).map((json) => ({ path: json, png, json, atlas })) : [{ path: png, png, json: data.json }];
  });
  const known = new Set(generated.flatMap(({ png, path }) => [png, path]));
  const added = [...ownPaths].filter((path) => /\.(png|jpg|mp3)$/.test(path) && !known.has(path));
  return [...generated, ...added.map((path): Files => ({ path, png: path.endsWith('.mp3') ? undefined : path }))]
    .map((it) => ({ ...it, own: [it.png ?? it.path, it.json, it.atlas].flatMap((path) => (path && nameOf(path)) ?? []) }))
    .sort((a, b) => (a.path < b.path ? -1 : 1));
}
