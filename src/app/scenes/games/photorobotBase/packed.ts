/** Files that several strip puzzles share. Each puzzle adds them to its pack, which combines its files so that they are loaded with one request. */
export const sharedFiles = [
  'img/crumbix/games/photorobot/strips*',
  ...['swipe', 'pers_collected'].map((name) => `audio/crumbix/games/photorobot/photorobot_${name}.mp3`),
];
