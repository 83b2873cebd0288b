import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { Localization } from '#engine/localization';
import type { Scope } from '#engine/scene';

/** The game itself names a character: whom it wants, or who has come to its place. Who is touched says its own name. */
export const announce = (scope: Scope, kind: PersType): Promise<void> => scope.say(PersHelper.nameKey(kind));

/** A colour and what has it, in the order in which the language says them. */
export const inWordOrder = (color: string, thing: string, language = Localization.getAudioPrefix()): string[] =>
  Localization.isReverseWordOrder(language) ? [thing, color] : [color, thing];
