/** Makes words comparable that people and programs write in different ways. */

/** Returns words with simple apostrophes and spaces. */
export const tidy = (words: string): string =>
  words
    .normalize()
    .replace(/[’‘ʼ`´]/g, "'")
    .replace(/\s+/g, ' ')
    .trim();

/** Returns words without any differences in capital letters, quotes, dashes, apostrophes and spaces. */
export const plain = (words: string): string =>
  tidy(words.normalize('NFKC'))
    .replace(/[“”„«»]/g, '"')
    .replace(/[‐–—]/g, '-')
    .toLowerCase();
