/*
 * Reads JSON and binary skeletons without drawing them, to check which versions are accepted and
 * when animations are parsed. The binary input is built by hand, and the JSON input is the shared
 * file with single parts replaced.
 */
import { SkeletonJson } from '@esotericsoftware/spine-core';
import { expect, test, vi } from 'vitest';
import { makeSkeleton, skeletonFile } from '#test/skeleton';

/** Returns the smallest valid binary skeleton, which has one bone. Like the skeletons in a pack, it does not start at byte 0 of its buffer. */
function binaryFile(version: string): Uint8Array {
  // Strings are preceded by their byte count plus one: 'root' becomes 5 and then its four letters.
  const text = (value: string) => [value.length + 1, ...new TextEncoder().encode(value)];
  const zeros = (count: number) => new Array<number>(count).fill(0);
  const bytes = [...zeros(7), 1, ...text(version), ...zeros(4 * 4), 0, 0, 1, ...text('root'), ...zeros(8 * 4), ...zeros(10)];
  return new Uint8Array([9, 9, 9, ...bytes]).subarray(3);
}

test.each(['4.0.64', '4.0-from-4.1.24'])('JSON and binary skeletons of version %s can be read', (version) => {
  const files = [{ ...skeletonFile, skeleton: { spine: version } }, binaryFile(version)];
  expect(files.map((file) => makeSkeleton(file).bones[0]!.name)).toEqual(['root', 'root']);
});

test('an animation is parsed once, on first access, and `animations` lists all of them', () => {
  // The spy works on the prototype because `ReaderOnDemand` inherits `readAnimation` and calls it
  // through `this`.
  const read = vi.spyOn(SkeletonJson.prototype, 'readAnimation');
  const data = makeSkeleton({ ...skeletonFile, animations: { rest: {}, ...skeletonFile.animations } });
  expect(read).not.toHaveBeenCalled();
  const nod = data.findAnimation('nod');
  // `toString` exists on every plain object, so null proves that only the file's own keys count as
  // animations.
  expect([nod.duration, data.findAnimation('nod') === nod, data.findAnimation('toString')]).toEqual([1, true, null]);
  expect(read).toHaveBeenCalledOnce();
  expect(data.animations.map(({ name }) => name)).toEqual(['rest', ...Object.keys(skeletonFile.animations)]);
  // Listing the animations must reuse the object found earlier, not parse `nod` again.
  expect(data.animations).toContain(nod);
});

test.each<[what: string, file: object, version: string]>([
  ['an older file', { ...skeletonFile, skeleton: { spine: '3.8.99' } }, '3.8.99'],
  ['a newer file', { ...skeletonFile, skeleton: { spine: '4.1.20' } }, '4.1.20'],
  ['a newer binary file', binaryFile('4.2.33'), '4.2.33'],
  ['an empty file', {}, 'unknown'],
  ['bytes of something else', new TextEncoder().encode('<!doctype html>'), 'unknown'],
])('%s is rejected with its name and version', (_what, file, version) => {
  // The web page's text contains no digits, so no version is found and 'unknown' is reported.
  expect(() => makeSkeleton(file)).toThrow(`Skeleton "figure" is of version ${version}, not 4.0`);
});
