/** Adds the ending .png to a name without an ending. */
const image = (file: string): string => (/\.(png|jpg)$/.test(file) ? file : `${file}.png`);

/**
 * Lists files in a folder for a game's manifest. The name of a file is its key, unless another name is given.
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

/** Font of the numbers that rise from counted things, for a manifest. */
export const COUNT_FONT = { key: 'f1999', path: 'static/fonts/1999.woff2' };
