/** Finds sheets and skeletons whose files do not fit together, or lack something that the app needs. */
import { posix } from 'node:path';
import { AtlasAttachmentLoader, type SkeletonData, SkeletonJson, TextureAtlas } from '@esotericsoftware/spine-core';
import sharp from 'sharp';
import type { Sheet } from '../drawing/sheet.ts';
import { type Character, foodRig } from '../figures/food.ts';
import { type Animal, friendRig } from '../figures/friend.ts';
import { type Prop, propRig } from '../figures/prop.ts';
import type { Rig } from '../figures/rig.ts';
import { type Job, pathsOf } from '../job.ts';
import { readJson, readText } from '../textFile.ts';
import { picturesIn } from './replaced.ts';
import { listed } from './unused.ts';

/** A file as the app gets it: an own file, or the generated one. `name` is what messages call it. */
export interface Part {
  name: string;
  file: string;
  isOwn: boolean;
}

/** Version that the skeleton library reads. Newer editors that export for this version write "4.0-from-4.1.24". */
const VERSION = /^4\.0\b/;

/** Returns the names in `wanted` that `found` does not have, with what they are, or nothing if there are none. */
function lacking(what: string, wanted: Iterable<string>, found: Iterable<string>): string[] {
  const known = new Set(found);
  const names = [...wanted].filter((name) => !known.has(name));
  return names.length ? [`${what} ${listed(names)}`] : [];
}

/** Compares the size of a picture with the size for which the places of its parts were written. */
async function faultOfSize({ name, file }: Part, list: Part, w: number, h: number, mayBeScaled = false): Promise<string[]> {
  const { width, height } = await sharp(file).metadata();
  const isRight = mayBeScaled ? Math.abs(width * h - height * w) <= Math.max(w, h, width, height) : width === w && height === h;
  return isRight
    ? []
    : [
        `${name} has ${width} × ${height} pixels, but ${list.name} was written for ${w} × ${h}. Save it in that size, or export both together`,
      ];
}

interface SheetFile {
  frames?: Record<string, unknown>;
  meta?: { size?: { w: number; h: number } };
}

async function faultsOfSheet(sheet: Sheet, json: Part, page: Part): Promise<string[]> {
  const { frames = {}, meta } = readJson(json.file) as SheetFile;
  if (Array.isArray(frames)) return [`${json.name} lists its pictures as an array. Export it as a "hash"`];
  const lacks = lacking(
    'the pictures',
    Object.keys(sheet),
    Object.keys(frames).map((name) => name.replace(/\.(png|jpe?g)$/, '')),
  );
  if (lacks.length) return [`${json.name} lacks ${lacks.join()}`];
  return meta?.size ? faultOfSize(page, json, meta.size.w, meta.size.h) : [];
}

/** Returns the generated skeletons whose files this job makes, by the key of their .json file in `pathsOf`. */
function rigsOf({ kind, record }: Job): Record<string, Rig> {
  if (kind === 'atlases')
    return Object.fromEntries(Object.entries(record as Record<string, Prop>).map(([name, prop]) => [`${name}.json`, propRig(prop)]));
  if (kind === 'characters') return { json: foodRig((record as Character).food, (record as Character).edition) };
  return { json: kind === 'friends' ? friendRig(record as Animal) : propRig(record as Prop) };
}

/** Reads a skeleton like the app. Adds the names of pictures that the atlas lacks to `missing`. */
function readSkeleton(json: object, atlas: TextureAtlas, missing: Set<string>): SkeletonData {
  const loader = new AtlasAttachmentLoader({
    findRegion(name: string) {
      const region = atlas.findRegion(name);
      if (!region) missing.add(name);
      return region ?? atlas.regions[0];
    },
  } as TextureAtlas);
  return new SkeletonJson(loader).readSkeletonData(json);
}

function faultsOfSkeleton(rig: Rig, json: Part, atlas: TextureAtlas, atlasFile: Part): string[] {
  const file = readJson(json.file) as { skeleton?: { spine?: string } };
  const version = file.skeleton?.spine ?? 'unknown';
  if (!VERSION.test(version)) return [`${json.name} is of version ${version}. Export the skeleton for version 4.0`];
  const missing = new Set<string>();
  const data = readSkeleton(file, atlas, missing);
  if (missing.size) return [`${atlasFile.name} lacks the pictures ${listed([...missing])}, which ${json.name} uses`];
  const names = (all: readonly { name: string }[]) => all.map(({ name }) => name);
  const events = Object.values(rig.clips).flatMap((clip) => (clip.events ?? []).map(([, name]) => name));
  const sockets = rig.slots.filter(({ pictures }) => !Object.values(pictures).flat().length);
  const lacks = [
    ...lacking('the animations', Object.keys(rig.clips), names(data.animations)),
    ...lacking('the skins', Object.keys(rig.skins ?? {}), names(data.skins)),
    ...lacking('the events', new Set(events), names(data.events)),
    ...lacking('the slots', names(sockets), names(data.slots)),
  ];
  return lacks.length ? [`${json.name} lacks ${lacks.join(', ')}`] : [];
}

/** `pages` has the pictures that the atlas names, or undefined for those that do not exist. */
async function faultsOfSkeletons(rigs: [Rig, Part][], atlasFile: Part, pages: readonly (Part | undefined)[]): Promise<string[]> {
  const atlas = new TextureAtlas(readText(atlasFile.file));
  const faults: string[] = [];
  for (const [i, { name, width, height }] of atlas.pages.entries()) {
    const page = pages[i];
    // The first picture is requested by the name of the generated one, and the others by their own names.
    if (i && /[?#%:/\\]/.test(name))
      faults.push(`${atlasFile.name} has the picture "${name}". Export it without special characters in its name`);
    else if (page) faults.push(...(await faultOfSize(page, atlasFile, width, height, true)));
    else faults.push(`${atlasFile.name} needs the picture "${name}", which is not in the same folder`);
  }
  const outside = atlas.regions.filter(({ page, x, y, width, height, degrees }) => {
    const [w, h] = degrees % 180 ? [height, width] : [width, height];
    return x + w > page.width || y + h > page.height;
  });
  if (outside.length) faults.push(`${atlasFile.name} places ${listed(outside.map(({ name }) => name))} outside of its picture`);
  const image = { getImage: () => ({ width: 1, height: 1 }), setFilters() {}, setWraps() {}, dispose() {} };
  for (const page of atlas.pages) page.setTexture(image as never);
  return faults.length ? faults : rigs.flatMap(([rig, json]) => faultsOfSkeleton(rig, json, atlas, atlasFile));
}

/** Returns what is wrong with a sheet or a skeleton of which some files are own ones. `partAt` finds the file for a path under static/. */
export async function faultsOfParts(job: Job, partAt: (path: string) => Promise<Part | undefined>): Promise<string[]> {
  const { png, atlas, ...others } = pathsOf(job);
  const part = async (path: string) => (await partAt(path))!;
  const page = await part(png!);
  if (!atlas) return faultsOfSheet(job.record as Sheet, await part(others.json!), page);
  const atlasFile = await part(atlas);
  const further = picturesIn(atlasFile.file)
    .slice(1)
    .map((name) => partAt(posix.join(atlas, '..', name)));
  const rigs = Object.entries(rigsOf(job)).map(async ([key, rig]): Promise<[Rig, Part]> => [rig, await part(others[key]!)]);
  const isOwnPage = page.isOwn || !atlasFile.isOwn;
  return faultsOfSkeletons(await Promise.all(rigs), atlasFile, [isOwnPage ? page : undefined, ...(await Promise.all(further))]);
}
