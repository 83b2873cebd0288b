/** The first of these games has the name by which all of them are called aloud. For their `art.ts`. */
import { writtenTexts } from '#workshop/speech/words';

export const texts = writtenTexts(`
  minigame_photorobot | Mix and match | Собери друга | 拼朋友 | Was passt? | दोस्त बनाओ | Cantum kawan | 拼朋友 | Збери друга | えあわせ | Arma un amigo | Méli-mélo | Monte o amigo | Parçaları eşle | Componi l'amico | 친구 맞추기 | Susun teman
`);
