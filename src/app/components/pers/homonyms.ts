/** Characters that have one name in some language, found among the spoken words by the test beside this file. */
export const homonyms: readonly string[] = ['blackberry mulberry', 'daikon radish'];
