/** Layout that the game and its pictures share. All positions in the park are relative to the centre of the screen. */

export const CAR_PLACES = 10;

/** The colours of the cars, in the order of a rainbow. */
const trainColors = ['#f2504c', '#ff9033', '#ffd23c', '#a3d943', '#3cb96a', '#35c4c4', '#4aa6f0', '#5468e6', '#a565ea', '#f07ad0'];

/** Returns the colour of the car with this skin. */
export const carColor = (skin: number): string => trainColors[skin - 1]!;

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
export const oval = { x: -198, y: 306, width: 460, height: 122 };

/** Position and scale of the lawn. The position is the middle of the picture's lower edge. */
export const groundPlace = { x: 70, y: 580, scale: 1.45 };

/** A piece of the track, which is repeated along each run. It is `size` pixels wide and high, and begins `above` units above the rail. */
export const rail = { size: 64, scale: 1.4, above: 1.2 };

/** The views of the train that a photo can show, with the number of passengers in each. */
export const photoViews = { photo1: 3, photo2: 3, photo3: 4, photo4: 4 };
export type PhotoView = keyof typeof photoViews;

/** Returns the scale of a car in a photo. Car 0 is the nearest one. */
export const photoCarScale = (car: number): number => 1 - 0.15 * car;

/** A photo of the ride. `width` and `height` do not include its white rim. */
export const photo = { width: 500, height: 300, border: 25, x: 100, y: 200, scale: 0.45, fadeInDelay: 100, fadeInDuration: 1000 };
