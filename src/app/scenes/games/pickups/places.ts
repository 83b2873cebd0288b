/** Heights of the trucks relative to the centre of the screen, which the game and its pictures share, and their colours. */
export const trucks = [
  { y: -120, skin: 'cabine_yellow' },
  { y: 60, skin: 'cabine_pink' },
  { y: 240, skin: 'cabine_blue' },
];
