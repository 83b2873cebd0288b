/** The files of a skeleton in a folder, as a manifest lists them. They bear its key as their name unless this says otherwise. */
export const skeletonIn =
  (folder: string) =>
  (key: string, file = key) => ({
    key,
    sprites: [`${folder}${file}.png`],
    json: `${folder}${file}.json`,
    atlas: `${folder}${file}.atlas`,
  });

/** The same for a sound. */
export const soundIn =
  (folder: string) =>
  (key: string, file = key) => ({ key, path: `${folder}${file}.mp3` });
