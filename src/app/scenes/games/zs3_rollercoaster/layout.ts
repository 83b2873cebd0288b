/** Layout that the game and its pictures share. All positions in the park are relative to the centre of the screen. */

export const CAR_PLACES = 10;

const trainColors = ['#ffd23c', '#4aa6f0', '#f25a55', '#f07ad0', '#4a7ff0', '#a565ea', '#ff9440', '#ffd84a', '#2fb5c0', '#7d62e8'];

/** Returns the colour of the car with this skin. */
export const carColor = (skin: number): string => trainColors[skin === 1 ? 0 : Math.min(skin, 9)]!;

/**
 * Returns the place and the skin of each car in a train with `count` cars. The cars are in the middle of the train's ten places. Trains of any length
 * begin with a car of skin 1 and end with a car of skin 10.
 */
export const carsOf = (count: number): { place: number; skin: number }[] =>
  Array.from({ length: count }, (_, i) => {
    const place = Math.floor((CAR_PLACES - count) / 2) + 1 + i;
    return { place, skin: i === 0 ? 1 : i === count - 1 ? CAR_PLACES : place };
  });

export const trainPlace = { x: -100, y: -60, scale: 0.48 };
export const tunnelPlace = { x: 500, y: 270, scale: 0.5 };
export const oval = { x: -170, y: 296, width: 465, height: 104 };

/** Positions and scales of the track and the lawn. Each position is the middle of the picture's lower edge. */
export const railsPlace = { x: 0, y: 5, scale: 1.1 };
export const groundPlace = { x: 70, y: 580, scale: 1.45 };

/** Returns the scale of a car in a photo. Car 0 is the nearest one. */
export const photoCarScale = (car: number): number => 1 - 0.15 * car;
