/** What most characters say and cry, for games that name their packs. */
export const persVoices = ['audio/zs2/perses/cries', 'audio/shared/pers_name/<lang>/names'];
