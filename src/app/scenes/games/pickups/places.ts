/** Heights of the trucks relative to the centre of the screen, which the game and its pictures share, and their colours. */
export const trucks = [
  { y: -120, skin: 'cabine_yellow' },
  { y: 60, skin: 'cabine_pink' },
  { y: 240, skin: 'cabine_blue' },
];

/** Centre of the tube's pictures, relative to the middle of the screen's upper edge, and their scale. Nothing of the tube is above them. */
export const TUBE = { x: -80, y: 700, scale: 1.5 };
