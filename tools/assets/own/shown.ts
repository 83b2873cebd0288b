/** Lists what /preview.html can show. */
import type { Finding } from '../finding.ts';
import { type AppFiles, pathsOf } from '../job.ts';
import { ROOT } from '../sources.ts';

/** A picture, a sheet, a skeleton or a sound, with the paths of its files under static/. */
export interface Shown {
  /** Path by which it is listed. */
  path: string;
  png?: string;
  json?: string;
  atlas?: string;
  /** Own files that are used for it, by their paths in the project. If there are none, all its files are generated. */
  own: string[];
  /** Tells why own files for it cannot be used. */
  fault?: string;
}

export function shownFiles({ jobs, handmade }: AppFiles, findings: readonly Finding[]): Shown[] {
  type Files = Omit<Shown, 'own'>;
  const faults = new Map(findings.filter(({ isFault }) => isFault).map(({ path, text }) => [jobs.get(path), text]));
  const generated = [...new Set(jobs.values())].flatMap((job): Files[] => {
    const { png, atlas, mp3, ...data } = pathsOf(job);
    const fault = faults.get(job);
    if (mp3) return [{ path: mp3, fault }];
    if (!png) return [];
    return atlas
      ? Object.values(data).map((json) => ({ path: json, png, json, atlas, fault }))
      : [{ path: png, png, json: data.json, fault }];
  });
  // Own files that replace no generated one.
  const unused = new Set(findings.filter(({ isFault }) => !isFault).map(({ path }) => path));
  const added = [...handmade.keys()].filter((path) => /\.(png|jpg|mp3)$/.test(path) && !jobs.has(path) && !unused.has(path));
  const all = [...generated, ...added.map((path): Files => ({ path, png: path.endsWith('.mp3') ? undefined : path }))];
  const nameOf = (path = '') => handmade.get(path)?.slice(ROOT.length).replaceAll('\\', '/') ?? [];
  return all
    .map((it) => ({ ...it, own: [it.json, it.atlas, it.png ?? it.path].flatMap(nameOf) }))
    .sort((a, b) => (a.path < b.path ? -1 : 1));
}
