import { CanvasTextMetrics, Text } from 'pixi.js';
import { Game } from '../game/index.ts';
import { OWN_LETTERS } from '../languages.ts';
import { Files } from './files.ts';
import { insist } from './insist.ts';
import type { Bytes } from './request.ts';

const hasOwnLetters = (language: string): boolean => (OWN_LETTERS as readonly string[]).includes(language);

type Read = (url: string) => Promise<Bytes>;

async function load(family: string, url: string, read: Read = Files.bytes): Promise<FontFace> {
  const face = new FontFace(family, await read(url));
  return face.load().catch(() => {
    throw new Error(`Not a font: ${url}`);
  });
}

/** Makes a font file available to texts. If several files of a family have the same letter, the browser uses the file that was added last. */
function show(face: FontFace): void {
  document.fonts.delete(face);
  document.fonts.add(face);
  // A fallback font may have been used until now, so the measured sizes of texts are discarded, and visible texts are drawn again.
  CanvasTextMetrics.clearMetrics();
  for (const text of Game.stage?.getChildrenByLabel(/^/, true) ?? []) if (text instanceof Text) text.style.update();
}

class Font {
  readonly ready: Promise<void>;
  private readonly letters = new Map<string, FontFace>();

  constructor(
    private readonly family: string,
    private readonly url: string,
    read?: Read,
  ) {
    this.ready = load(family, url, read).then(show);
  }

  /** Adds the letters of the chosen language. */
  addLetters(): Promise<void> {
    const choice = chosen;
    const { language } = choice;
    // If the main file of the font could not be loaded, the next request for the font creates another one.
    const isWanted = () => choice === chosen && [...fonts.values()].includes(this);
    return insist(async () => {
      if (!hasOwnLetters(language) || !isWanted()) return;
      const face = this.letters.get(language) ?? (await load(this.family, this.url.replace(/\.\w+$/, `.${language}$&`)));
      this.letters.set(language, face);
      // Waits for the main file of the font, because the file of the language must be added after it to be preferred. Errors of the main file are
      // reported to the caller of `add`.
      await this.ready.catch(() => {});
      if (isWanted()) show(face);
    });
  }
}

const fonts = new Map<string, Font>();
/** The chosen language. Each choice has an object of its own, so that letters are requested only for the last one, and only once. */
let chosen = { language: '' };

const keyOf = (family: string, url: string): string => `${family} ${url}`;

/** Fonts for texts, each with the letters of the chosen language. */
export const Fonts = {
  has: (family: string, url: string): boolean => fonts.has(keyOf(family, url)),

  /** Loads a font. Each file is registered only once for a family, however often it is requested. */
  async add(family: string, url: string, read?: Read): Promise<void> {
    const key = keyOf(family, url);
    const known = fonts.get(key);
    if (known) return known.ready;
    const font = new Font(family, url, read);
    fonts.set(key, font);
    font.ready.catch(() => fonts.delete(key));
    await Promise.all([font.ready, font.addLetters()]);
  },

  async setLanguage(language: string): Promise<void> {
    chosen = { language };
    await Promise.all([...fonts.values()].map((font) => font.addLetters()));
  },
};
