/** Finds own pictures that are larger or smaller in the app than the generated ones, mostly because they were exported in another scale. */
import type { Scene } from '../drawing/scene.ts';
import type { Sheet } from '../drawing/sheet.ts';
import { type Job, pathsOf } from '../job.ts';
import { readJson } from '../textFile.ts';

/** Whether one length is more than `factor` times the other. */
const differ = (a: number, b: number, factor: number): boolean => Math.max(a / b, b / a) > factor;

async function sizeOfPicture(file: string, { w, h }: Scene): Promise<string | undefined> {
  const { default: open } = await import('sharp');
  const { width, height } = (await open(file).metadata()).autoOrient;
  if (!differ(width, w, 1.1) && !differ(height, h, 1.1)) return undefined;
  return `has ${width} × ${height} pixels, and the generated picture ${w} × ${h}. If it looks wrong in the app, save it in that size`;
}

interface SheetFile {
  frames: Record<string, { frame: { w: number; h: number }; sourceSize?: { w: number; h: number } }>;
  meta?: { scale?: string };
}

function sizeOfSheet(file: string, sheet: Sheet): string | undefined {
  const { frames, meta } = readJson(file) as SheetFile;
  // The sheet may have further pictures, which the game does not use.
  const used = Object.entries(frames).filter(([name]) => name.replace(/\.(png|jpe?g)$/, '') in sheet);
  const sum = (widths: readonly number[]) => widths.reduce((all, width) => all + width, 0);
  const own = sum(used.map(([, { frame, sourceSize = frame }]) => sourceSize.w)) / (Number(meta?.scale) || 1);
  const generated = sum(Object.values(sheet).map(({ size }) => size[0]));
  if (!differ(own, generated, 1.4)) return undefined;
  const times = (own / generated).toFixed(1);
  return `has pictures that are ${times} times as wide as the generated ones. If they look wrong in the app, export them with the sizes in /preview.html`;
}

/** Returns a sentence if a job's own picture, or those in its own sheet, have another size than the generated ones. */
export async function unusualSize(job: Job, own: ReadonlyMap<string, string>): Promise<string | undefined> {
  const { png = '', json = '' } = pathsOf(job);
  const path = job.kind === 'sheets' ? json : png;
  const file = own.get(path);
  if (!file) return undefined;
  const size =
    job.kind === 'pictures'
      ? await sizeOfPicture(file, job.record as Scene)
      : job.kind === 'sheets' && sizeOfSheet(file, job.record as Sheet);
  return size ? `assets/${path} ${size}` : undefined;
}
