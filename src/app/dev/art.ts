import type { Art, Locale } from '#workshop/art';

const hello: Record<Locale, string> = {
  'en-us': 'Good morning!',
  'ru-ru': 'Доброе утро!',
  'zh-cn': '早上好！',
  de: 'Guten Morgen!',
  hi: 'सुप्रभात!',
  ms: 'Selamat pagi!',
  'zh-TW': '早安！',
  uk: 'Доброго ранку!',
  ja: 'おはよう！',
  'es-MX': '¡Buenos días!',
  fr: 'Bonjour !',
  'pt-BR': 'Bom dia!',
  tr: 'Günaydın!',
  it: 'Buongiorno!',
  ko: '좋은 아침!',
  id: 'Selamat pagi!',
};

export default { texts: { dev_hello: hello } } satisfies Art;
