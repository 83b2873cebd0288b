/** The game's one voice says what a character is, where several would otherwise talk at once. */

import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { Localization } from '#engine/localization';
import type { Scope } from '#engine/scene';
import { sayAlone } from './voices';

export const sayName = (scope: Scope, kind: PersType): Promise<void> => sayAlone(scope, PersHelper.nameKey(kind));

export const sayColor = (scope: Scope, kind: PersType): Promise<void> => sayAlone(scope, PersHelper.colorKey(kind));

export const sayColorName = (scope: Scope, kind: PersType): Promise<void> =>
  sayAlone(scope, ...inWordOrder(PersHelper.colorKey(kind), PersHelper.nameKey(kind)));

/** A colour and what has it, in the order in which the language says them. */
export const inWordOrder = (color: string, thing: string, language = Localization.getAudioPrefix()): string[] =>
  Localization.isReverseWordOrder(language) ? [thing, color] : [color, thing];
