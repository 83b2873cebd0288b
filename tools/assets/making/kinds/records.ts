import { runArt } from '../records.ts';

/** Runs an `art.ts`. Its record is then in the cache, so there is no file to return. */
export async function make({ file, root }: { file: string; root: string }) {
  await runArt(file, root);
  return {};
}
