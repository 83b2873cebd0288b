/** A piece of work for the workshop, and the files that come of it. */

/** The kinds of work and the files that each makes; kinds/ has a module for each. */
export const KINDS = {
  skeletons: ['png', 'json', 'atlas'],
  atlases: ['png', 'atlas'],
  characters: ['png', 'json', 'atlas'],
  friends: ['png', 'json', 'atlas'],
  sheets: ['png', 'json'],
  pictures: ['png'],
  music: ['mp3'],
  effects: ['mp3'],
  loops: ['mp3'],
  words: ['mp3'],
  /** Used only by `npm run record`. */
  recordings: ['mp3'],
  json: ['json'],
  fonts: ['woff2'],
} as const;
export type Kind = keyof typeof KINDS;

/** One piece of work: plain data, made into files at `to` under static/. */
export interface Job {
  kind: Kind;
  to: string;
  record: unknown;
  /** Paths of the files that are not called as `to` with an extension, by what the kind's module calls them. */
  named?: Record<string, string>;
}

/** Where each file of a job goes, by what the kind's module calls it. */
export const pathsOf = (job: Job): Record<string, string> => ({
  ...Object.fromEntries(KINDS[job.kind].map((extension) => [extension, `${job.to}.${extension}`])),
  ...job.named,
});

export const filesOf = (job: Job): string[] => Object.values(pathsOf(job));
