/**
 * The files in a folder, as a game's manifest lists them. They bear their key as their name unless a second name is given.
 *
 *     const { picture, sheet } = filesIn('static/img/zs2/games/sorting/');
 *     export const resources = { sprites: [picture('tube')], atlases: [sheet('yard', 'background')] };
 */
export const filesIn = (folder: string) => ({
  picture: (key: string, file = key) => ({ key, texture: `${folder}${file}.png` }),
  sheet: (key: string, file = key) => ({ key, json: `${folder}${file}.json`, texture: `${folder}${file}.png` }),
  skeleton: (key: string, file = key) => ({
    key,
    sprites: [`${folder}${file}.png`],
    json: `${folder}${file}.json`,
    atlas: `${folder}${file}.atlas`,
  }),
  sound: (key: string, file = key) => ({ key, path: `${folder}${file}.mp3` }),
});
