/** Defines the jobs of the workshop. Each job creates one or more files of the app. */
import { basename } from 'node:path';

/** Kinds of jobs, with the extensions of the files that each one creates. making/kinds/ has a module for each kind. */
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
  /** The records that the `art.ts` files export. All other jobs are made from them. */
  records: ['bin'],
} as const;
export type Kind = keyof typeof KINDS;

/** Describes how to create files from a record of plain data. `to` is the path of these files under static/, without extension. */
export interface Job {
  kind: Kind;
  to: string;
  record: unknown;
  /** Paths of files that are not named after `to`. The module in making/kinds/ returns the contents of these files under the same keys. */
  named?: Record<string, string>;
}

/** The files of the app by their paths under static/. */
export interface AppFiles {
  /** Job that makes each generated file. */
  readonly jobs: ReadonlyMap<string, Job>;
  /** Handmade files, which replace generated ones. */
  readonly handmade: ReadonlyMap<string, string>;
}

/** Returns the paths of a job's files. The module in making/kinds/ returns the contents of these files under the same keys. */
export const pathsOf = (job: Job): Record<string, string> => ({
  ...Object.fromEntries(KINDS[job.kind].map((extension) => [extension, `${job.to}.${extension}`])),
  ...job.named,
});

export const filesOf = (job: Job): string[] => Object.values(pathsOf(job));

/** Returns the names of a job's files, without their folder. */
export const namesOf = (job: Job): string[] => filesOf(job).map((file) => basename(file));
