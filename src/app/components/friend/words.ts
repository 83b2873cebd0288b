/*
 * Lists what the friends say: their names in 15 languages and their cries. The first column of the
 * table identifies the animal, and the others hold the word for each language in the header. One
 * table serves both sets of games.
 */
import type { Art } from '#workshop/art';
import { inFolder, spokenWords } from '#workshop/speech/words';
import { friendCries } from './cries.ts';

/** Names of the animals. */
const names = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  cat | cat | котик | 小猫 | Katze | बिल्ली | kucing | котик | ねこ | gato | chat | gato | kedi | gatto | 고양이 | kucing
  dog | dog | собака | 小狗 | Hund | कुत्ता | anjing | собака | いぬ | perro | chien | cachorro | köpek | cane | 강아지 | anjing
  lion | lion | лев | 狮子 | Löwe | शेर | singa | лев | ライオン | león | lion | leão | aslan | leone | 사자 | singa
  monkey | monkey | обезьянка | 猴子 | Affe | बंदर | monyet | мавпа | おさる | mono | singe | macaco | maymun | scimmia | 원숭이 | monyet
  panda | panda | панда | 熊猫 | Panda | पांडा | panda | панда | パンダ | panda | panda | panda | panda | panda | 판다 | panda
  raccoon | raccoon | енот | 浣熊 | Waschbär | रैकून | rakun | єнот | あらいぐま | mapache | raton laveur | guaxinim | rakun | procione | 너구리 | rakun
  tiger | tiger | тигр | 老虎 | Tiger | बाघ | harimau | тигр | とら | tigre | tigre | tigre | kaplan | tigre | 호랑이 | harimau
`);

/**
 * `FriendHelper.preload` requests files such as `animal_cat.mp3` from a language folder of `zs2`
 * or `zs3`, so both folders and the `animal_` prefix must match the paths in `friendTable`.
 */
export const friendSounds = {
  words: { ...inFolder('audio/zs2/friends/<lang>/animal_', names), ...inFolder('audio/zs3/friends/<lang>/animal_', names) },
  effects: friendCries,
} satisfies Art;
