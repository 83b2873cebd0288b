const voicesOf = (edition: string) => [`audio/${edition}/perses/cries`, 'audio/shared/pers_name/<lang>/names'];

/** Packs with the names and calls of the characters in the second edition. */
export const persVoices = voicesOf('zs2');
export const zs3PersVoices = voicesOf('zs3');
export const crumbixPersVoices = voicesOf('crumbix');
