/** Makes words comparable that people and programs write in different ways. */

/** Returns words with simple apostrophes and spaces. */
export const tidy = (words: string): string =>
  words
    .normalize()
    .replace(/[’‘ʼ`´]/g, "'")
    .replace(/\s+/g, ' ')
    .trim();

/** Returns only the letters and digits of words, in lower case. */
export const lettersOf = (words: string): string =>
  words
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]/gu, '');
