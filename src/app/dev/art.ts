/*
 * Holds the greeting 'dev_hello' in sixteen languages. The table's first row names the languages,
 * and the next one starts with the text's key.
 */
import type { Art } from '#workshop/art';
import { writtenTexts } from '#workshop/speech/words';

export default {
  texts: writtenTexts(`
    | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
    dev_hello | Good morning! | Доброе утро! | 早上好！ | Guten Morgen! | सुप्रभात! | Selamat pagi! | 早安！ | Доброго ранку! | おはよう！ | ¡Buenos días! | Bonjour ! | Bom dia! | Günaydın! | Buongiorno! | 좋은 아침! | Selamat pagi!
  `),
} satisfies Art;
