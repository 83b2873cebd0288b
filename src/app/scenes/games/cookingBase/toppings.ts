/** Toppings that every game with a pizza offers. */
// biome-ignore format: a list of names
export const TOPPINGS = [
  'egg', 'shrimp', 'fish', 'sausage', 'pineapple', 'tomato', 'onion', 'leaf', 'cheese', 'mushroom', 'black_olive', 'green_olive',
] as const;
