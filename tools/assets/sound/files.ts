/** Returns the paths of the files that are made from these sounds. `folder` is the start of each path. The paths can be listed in a pack. */
export const soundFiles = (folder: string, ...sounds: Record<string, unknown>[]): string[] =>
  sounds.flatMap(Object.keys).map((name) => `${folder}${name}.mp3`);
