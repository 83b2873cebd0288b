/** Files that each strip puzzle of Crumbix packs with its own. */
export const sharedFiles = [
  'img/crumbix/games/photorobot/signs*',
  ...['swipe', 'pers_collected'].map((name) => `audio/crumbix/games/photorobot/photorobot_${name}.mp3`),
];
