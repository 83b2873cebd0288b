const voicesOf = (edition: string) => [`audio/${edition}/perses/cries`, 'audio/shared/pers_name/<lang>/names'];

/** What most characters say and cry, for games that name their packs: those of the second edition, the third, and Crumbix. */
export const persVoices = voicesOf('zs2');
export const zs3PersVoices = voicesOf('zs3');
export const crumbixPersVoices = voicesOf('crumbix');
