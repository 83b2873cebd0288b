import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { Localization } from '#engine/localization';
import type { Scope } from '#engine/scene';

/** Says the name of a character that the game asks for, or that has reached its place. A touched character says its name by itself. */
export const announce = (scope: Scope, kind: PersType): Promise<void> => scope.say(PersHelper.nameKey(kind));

/** Returns `color` and `thing` in the order in which the language says them. */
export const inWordOrder = (color: string, thing: string, language = Localization.getAudioPrefix()): string[] =>
  Localization.isReverseWordOrder(language) ? [thing, color] : [color, thing];
