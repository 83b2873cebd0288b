const voicesOf = (edition: string) => [`audio/${edition}/perses/cries`, 'audio/shared/pers_name/<lang>/names'];

/** Packs with the names and calls of the characters: those of the second edition, of the third, and of Crumbix. */
export const persVoices = voicesOf('zs2');
export const zs3PersVoices = voicesOf('zs3');
export const crumbixPersVoices = voicesOf('crumbix');
