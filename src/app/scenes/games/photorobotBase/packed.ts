/** What each of the Crumbix strip puzzles packs with its own files. */
export const sharedFiles = [
  'img/crumbix/games/photorobot/signs*',
  ...['swipe', 'pers_collected'].map((name) => `audio/crumbix/games/photorobot/photorobot_${name}.mp3`),
];
