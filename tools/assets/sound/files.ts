/** Returns the path of the sound file for each key of `sounds`, so that a game can list them in its `packs`. Each path starts with `folder`. */
export const soundFiles = (folder: string, ...sounds: Record<string, unknown>[]): string[] =>
  sounds.flatMap(Object.keys).map((name) => `${folder}${name}.mp3`);
