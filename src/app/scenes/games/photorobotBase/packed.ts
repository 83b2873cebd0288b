/** Files that every strip puzzle of the Crumbix edition needs in its package, besides its own files. */
export const sharedFiles = [
  'img/crumbix/games/photorobot/signs*',
  ...['swipe', 'pers_collected'].map((name) => `audio/crumbix/games/photorobot/photorobot_${name}.mp3`),
];
