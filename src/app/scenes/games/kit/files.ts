import type { ResourceManifest } from '#engine/network/manifest';

/** Adds the extension .png to a file name without an extension. */
const image = (file: string): string => (/\.(png|jpg)$/.test(file) ? file : `${file}.png`);

/**
 * Returns functions that create the manifest entries for files in this folder. The key of an entry is also the name of its file, unless a second
 * argument gives another name.
 *
 *     const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sorting/');
 *     export const resources = {
 *       sprites: [picture('tube'), picture('bg', 'yard.jpg')],
 *       atlases: [sheet('yard', 'background')],
 *       spine: [skeleton('truck'), skeleton('crane', 'crane', { atlas: 'machines' })],
 *     };
 */
export const filesIn = (folder: string) => ({
  picture: (key: string, file = key) => ({ key, texture: folder + image(file) }),
  sheet: (key: string, file = key, { page = file }: { page?: string } = {}) => ({
    key,
    json: `${folder}${file}.json`,
    texture: folder + image(page),
  }),
  skeleton: (key: string, file = key, { atlas = file, page = atlas }: { atlas?: string; page?: string } = {}) => ({
    key,
    sprites: [folder + image(page)],
    json: `${folder}${file}.json`,
    atlas: `${folder}${atlas}.atlas`,
  }),
  sound: (key: string, file = key) => ({ key, path: `${folder}${file}.mp3` }),
});

/** Adds sheets from a folder to the files of a game. For pictures of which each play needs only a few. */
export const withSheets = (files: ResourceManifest, folder: string, names: readonly string[]): ResourceManifest => ({
  ...files,
  atlases: [...(files.atlases ?? []), ...names.map((name) => filesIn(folder).sheet(name))],
});

/** Manifest entry of the font for the numbers that float up from counted things. */
export const COUNT_FONT = { key: 'f1999', path: 'static/fonts/1999.woff2' };
