import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { serialize } from 'node:v8';
import type { Art } from '../../art.ts';
import { ROOT } from '../../sources.ts';

/** Runs an `art.ts` and returns its record. */
export async function make(name: string) {
  const { default: art } = (await import(pathToFileURL(join(ROOT, name)).href)) as { default?: Art };
  if (!art) throw new Error('it has no "export default"');
  refuseSlips(art);
  return { bin: serialize(art) };
}

/** A colour with a typing mistake, or a path with a number that could not be computed. */
const SLIP = /^#(?!([\da-fA-F]{3,4}|[\da-fA-F]{6}|[\da-fA-F]{8})$)\w{3,9}$|^M.*(NaN|undefined)/s;

/** Throws an error if the record contains something that would silently be drawn wrongly, or not at all. */
function refuseSlips(value: unknown, place = '', seen = new Set<unknown>()): void {
  const isSlip = typeof value === 'string' ? SLIP.test(value) : typeof value === 'function' || Number.isNaN(value);
  if (isSlip) throw new Error(`${place} is ${value}, which cannot be drawn`);
  if (!value || typeof value !== 'object' || seen.has(value)) return;
  seen.add(value);
  for (const [key, part] of Object.entries(value)) refuseSlips(part, place ? `${place} > ${key}` : key, seen);
}
