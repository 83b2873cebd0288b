const voicesOf = (edition: string) => [`audio/${edition}/perses/cries`, 'audio/shared/pers_name/<lang>/names'];

/** Packs of sound files: the cries and the spoken names of the characters in the second edition. */
export const persVoices = voicesOf('zs2');
export const zs3PersVoices = voicesOf('zs3');
export const crumbixPersVoices = voicesOf('crumbix');
