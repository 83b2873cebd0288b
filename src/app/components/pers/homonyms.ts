/** Pairs of characters that have the same name in some language. Generated from the spoken words by words.test.ts. */
export const homonyms: readonly string[] = ['blackberry mulberry', 'daikon radish'];
