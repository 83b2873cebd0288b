/** A picture's name ends in .png unless it says otherwise. */
const image = (file: string): string => (/\.(png|jpg)$/.test(file) ? file : `${file}.png`);

/**
 * The files in a folder, as a game's manifest lists them. They bear their key as their name unless other names are given.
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

/** The letters of counts that rise, for a manifest. */
export const COUNT_FONT = { key: 'f1999', path: 'static/fonts/1999.woff2' };
