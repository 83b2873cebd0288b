import { CanvasTextMetrics } from 'pixi.js';
import { Files } from './files';

/** Languages whose letters are in a file of their own beside each font: "font.woff2", "font.ja.woff2". */
const OWN_LETTERS = ['ru-ru', 'uk', 'hi', 'ja', 'ko', 'zh-cn', 'zh-TW'];

/** Address of each font's first file to its family. */
const families = new Map<string, string>();
const registered = new Map<string, Promise<void>>();
let language = '';

async function register(family: string, url: string): Promise<void> {
  const font = await new FontFace(family, await Files.bytes(url)).load().catch(() => {
    throw new Error(`Not a font: ${url}`);
  });
  document.fonts.add(font);
  // Texts may have been measured with another font in its place.
  CanvasTextMetrics.clearMetrics();
}

/** The same file is registered once, however often it is asked for; a failed one may be tried again. */
function registerOnce(family: string, url: string): Promise<void> {
  const known = registered.get(url);
  if (known) return known;
  const font = register(family, url);
  registered.set(url, font);
  font.catch(() => registered.delete(url));
  return font;
}

async function addLetters(family: string, url: string): Promise<void> {
  if (!OWN_LETTERS.includes(language)) return;
  try {
    await registerOnce(family, url.replace(/\.\w+$/, `.${language}$&`));
  } catch (error) {
    console.error(`The font "${family}" lacks the letters of ${language}: ${(error as Error).message}`);
  }
}

/** The fonts of texts, each with the letters of the chosen language. */
export const Fonts = {
  async add(family: string, url: string): Promise<void> {
    families.set(url, family);
    await Promise.all([registerOnce(family, url), addLetters(family, url)]);
  },

  /** Brings the letters of a language for all fonts. */
  async setLanguage(chosen: string): Promise<void> {
    language = chosen;
    await Promise.all([...families].map(([url, family]) => addLetters(family, url)));
  },
};
