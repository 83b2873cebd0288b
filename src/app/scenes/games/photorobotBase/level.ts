import { PersColor, type PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { randomInt } from '#engine/utils/random';
import { GAMEPLAY_ELS_COUNT as COUNT, type Side } from './config.ts';
import type { Cast } from './variant.ts';

export interface StripConfig {
  perses: readonly PersType[];
  /** Index of the target in `perses`. */
  rightPosition: number;
}

/** One figure of a level: its target and its two strips. */
export type PlateConfig = { rightPers: PersType } & Record<Side, StripConfig>;

/** Colours that are too similar to be told apart when only a part of a character is visible. */
const DARK = [PersColor.BLUE, PersColor.PURPLE, PersColor.BLACK];

const anyPlace = () => randomInt(0, COUNT - 1);

/**
 * Returns three targets, and two decoys for each strip. If `wanted` is given, it is one of the targets. Decoys are the characters whose parts do not
 * belong to the target. A decoy has a different colour from its target, and appears only once in the level.
 */
export function drawLevel(cast: Cast, wanted?: PersType): PlateConfig[] {
  for (;;) {
    const level = drawOnce(cast, wanted);
    // The random choices sometimes leave no kind for the last strip. In that case, another level is drawn.
    if (kindsOf(level).every(Boolean)) return level;
  }
}

/** Returns every kind in the level once. */
export const kindsOf = (level: readonly PlateConfig[]): PersType[] => [
  ...new Set(level.flatMap(({ Top, Bottom }) => [...Top.perses, ...Bottom.perses])),
];

function drawOnce(cast: Cast, wanted?: PersType): PlateConfig[] {
  const draw = (type: readonly PersType[], color: readonly PersColor[] = []) =>
    PersHelper.get(cast.table, { count: COUNT, shuffle: true, unique: true, except: { type, color } });
  const targets = [...draw(cast.BadMiddlePerses)];
  if (wanted) targets[anyPlace()] = wanted;
  const used = [...targets];

  const strip = (target: PersType, unfit: readonly PersType[]): StripConfig => {
    const rightPosition = anyPlace();
    const decoys = draw([...cast.exceptPerses, ...unfit, ...used], DARK.includes(target.color) ? DARK : [target.color]);
    const perses = Array.from({ length: COUNT }, (_, i) => (i === rightPosition ? target : decoys[i]!));
    used.push(...perses.filter(Boolean));
    return { perses, rightPosition };
  };
  return targets.map((rightPers) => ({
    rightPers,
    Top: strip(rightPers, cast.BadTopPerses),
    Bottom: strip(rightPers, cast.BadBottomPerses),
  }));
}
