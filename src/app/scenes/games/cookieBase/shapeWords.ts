/*
 * Turns a cookie's shape and colour into the keys of two spoken words, and registers their sound
 * files. The colour word agrees in gender with the shape's name, so its key and file depend on the
 * language, while the key of the shape does not.
 */
import { genderOf } from '#components/pers/genders';
import type { VoiceLanguage } from '#engine/languages';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { inWordOrder } from '#kit/sound/names';
import { wordFolder } from '#kit/sound/voices';
import { cookieColors } from './config.ts';
import type { CookieKind } from './kinds.ts';

type Named = Pick<CookieKind, 'type' | 'color'>;

/**
 * The key and the file name of a colour share this part. A star of colour 0 gives `he_blue` in
 * German and `she_blue` in Russian.
 */
const colourFile = ({ type, color }: Named, language: VoiceLanguage): string => `${genderOf(type, language)}_${cookieColors[color]}`;

export const shapeKey = ({ type }: Named): string => `sound_shape_${type}`;
const colourKey = (kind: Named, language: VoiceLanguage): string => `sound_colour_${colourFile(kind, language)}`;

/** Returns the sound keys of a kind's colour and shape, in the order in which the language says them. */
export const phraseOf = (kind: Named, language = Localization.getAudioPrefix()): string[] =>
  inWordOrder(colourKey(kind, language), shapeKey(kind), language);

export function preloadShapeWords(kinds: readonly Named[], loader: Loader): void {
  // This is also the default language of `phraseOf`, so the keys match those it returns later,
  // unless the language changes in between.
  const language = Localization.getAudioPrefix();
  for (const kind of kinds) {
    loader.addSound(shapeKey(kind), `${wordFolder('shapes')}${kind.type}.mp3`);
    loader.addSound(colourKey(kind, language), `${wordFolder('colors')}${colourFile(kind, language)}.mp3`);
  }
}
