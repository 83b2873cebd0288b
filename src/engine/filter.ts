import { ColorMatrixFilter, type Container, Filter, type UniformData } from 'pixi.js';

/** Operations of `ColorMatrixFilter`. */
export enum FilterName {
  ALPHA = 'alpha',
  BLACK_AND_WHITE = 'blackAndWhite',
  BRIGHTNESS = 'brightness',
  BROWNI = 'browni',
  CARTOON = 'cartoon',
  COLOR_TONE = 'colorTone',
  CONTRAST = 'contrast',
  DESATURATE = 'desaturate',
  GREYSCALE = 'greyscale',
  GRAYSCALE = GREYSCALE,
  HUE = 'hue',
  KODACHROME = 'kodachrome',
  LSD = 'lsd',
  NEGATIVE = 'negative',
  NIGHT = 'night',
  POLAROID = 'polaroid',
  PREDATOR = 'predator',
  SATURATE = 'saturate',
  SEPIA = 'sepia',
  TECHNICOLOR = 'technicolor',
  TO_BGR = 'toBGR',
  VINTAGE = 'vintage',
  RESET = 'reset',
}

/** A `ColorMatrixFilter` with a name, so that `FilterUtils.remove` can find it. */
class NamedFilter extends ColorMatrixFilter {
  constructor(readonly uniqueId: FilterName) {
    super({ resolution: 'inherit' });
  }
}

const append = <F extends Filter>(target: Container, filter: F): F => {
  target.filters = [...(target.filters ?? []), filter];
  return filter;
};

/** Adds filters to display objects and removes them. */
export const FilterUtils = {
  /** Adds a filter and calls the filter's method `name` with `args`, for example `add(sprite, FilterName.BLACK_AND_WHITE, true)`. */
  add(target: Container, name: FilterName, ...args: unknown[]): void {
    const filter = append(target, new NamedFilter(name));
    // "alpha" is a property of the filter, not a method. The filter has no method "cartoon", so this name has no effect.
    if (name === FilterName.ALPHA) filter.alpha = Number(args[0] ?? 1);
    else if (name !== FilterName.CARTOON) (filter[name] as (...args: unknown[]) => void)(...args);
  },

  remove(target: Container, name: FilterName): void {
    if (target.filters) target.filters = target.filters.filter((filter) => (filter as NamedFilter).uniqueId !== name);
  },

  removeAll(target: Container): void {
    target.filters = [];
  },

  /** Adds a filter with custom shaders. */
  create(target: Container, vertex: string, fragment: string, uniforms: Record<string, UniformData>): Filter {
    return append(target, Filter.from({ gl: { vertex, fragment }, resources: { uniforms }, resolution: 'inherit' }));
  },

  hasFilters: (target: Container): boolean => (target.filters?.length ?? 0) > 0,
};
