/** Readings for words that the voices would otherwise mispronounce. */
import type { VoiceLanguage } from '../art.ts';
import { tidy } from './sameWords.ts';

/**
 * "Karˈotte" puts the stress on the syllable after the mark. "Kekse = Keeksse" replaces the spelling; both sides may have several words. If the mark
 * changes nothing, another spelling often does: a doubled letter, or a hyphen or a space inside the word.
 * Do not use the mark in English: eSpeak can hang on it there. Russian and Ukrainian are also read by RHVoice, so another spelling must suit both.
 */
const READINGS: Partial<Record<VoiceLanguage, string>> = {
  en: `daikon = dykonn, eggplant = egg plant, hexagon = hexagahn, hooray = who ray, jigsaw = jig saw, pentagon = pentagahn,
    pomegranate = pommagrannit, seashells = sea shells`,
  ru: 'брˈокколи, дайкˈон, здˈорово, кафе = кафˈэ, кого = ковˈо, пожалуйста = пожалуста, расклˈадываем, цветˈа',
  ch: '数到五 = 属到五, 数一数 = 属一属',
  de: `Badezeit = Bade Zeit, Chilischote = Tschilischote, ˈErdbeere, Erbse = Ärpsse, Götterspeise = Götterschpeise, Granatapfel = Granat Apfel,
    Hurrˈa, Joghurt = Jogurt, Karˈotte, Kekse = Keeksse, Knoblauch = Knohblauch, Marshmallow = Marschmˈello, Muffin = Maffin, Ovˈal,
    Puzzle = Pasel, Radˈieschen, sechster = seckster, Sechstel = Seckstel, Trapˈez, ˈUntertassen, Weihnachtsbaum = Weinachtsbaum,
    Weihnachtsfreunde = Weinachtsfreunde, Weihnachtskugeln = Weinachtskugeln, orange = orˈaansch, orangefarbene = orˈanschfarbene,
    orangefarbener = orˈanschfarbener, orangefarbenes = orˈanschfarbenes`,
  hi: `क्रिसमस = क्रिस्मस, छह = छै, बनाएँ = बनायें, भिन्न = भिन्, मार्शमैलो = मार्श मैलो, रसभरी = रस भरी, लगभग = लग्भग, पंचभुज = पंच भुज, पहला = पैह्ला,
    पाँचवाँ = पाँच्वाँ, संतरा = सन्त्रा, समचतुर्भुज = सम चतुर्भुज`,
  ms: `beri biru = be'ri biru, beri hitam = be'ri hitam, berkelˈah, cemerlˈang, empˈat, gelˈap, jeli = je'li, keempat = ke empˈat,
    keenam = ke enˈam, keju = ke'ju, kentˈang, kerˈang, monyˈet, mulberi = mulbe'ri, perempat = per empˈat, perenam = per enˈam,
    raspberi = raspbe'ri, Roller coaster = roler koster, strawberi = strobe'ri, telˈefon`,
  uk: `апельсˈин, баклажˈан, банˈан, брˈоколі, вантажˈівки, вбраннˈя, виногрˈад, гарбˈуз, горˈіх, горˈошок, давˈай, дайкˈон, дˈілимо, желˈе, зберˈи,
    зефˈір, знайдˈи, інжˈир, йˈогурт, кавˈун, капелˈюхи, кафˈе, когˈо, кокˈос, кольорˈи, кольорˈове, корˈичневий, космодрˈом, кˈотик, кукурˈудза,
    лимˈон, мˈайже, молодˈець, овˈал, однˈа, одˈин, п'яти = пйатˈи, пˈазли, печемˈо, пˈечиво, півкрˈуг, подивˈись, подˈивимось, покˈупки, полунˈиця,
    половˈина, помідˈор, порахˈуй, пˈорівну, пошукˈай, прˈавильно, складˈи, сˈупер, тарілкˈи, телефˈон, тˈемряві, терезˈи, трикˈутник, урˈа, фˈабрика,
    фігˈур, хˈованки, цвітнˈа, цˈифрою, чарівнˈий, чарівнˈі, чиˈя, шоколˈад, ˈяблуко, яйцˈе`,
  ja: '5 = いつつ, いのは = いのわ, かげは = かげわ, かのは = かのわ, じのは = じのわ, るのは = るのわ',
  fr: `daïkon = daïkonne, hexagone = hexagonne, huitième = huittième, muffin = mœuffine, neuvième = nœuvième, Oups = Oupse,
    pentagone = pintagonne, pizza = pitza, plus = plusse, plus grand = plus grand, plus petit = plus petit, puzzle = pœuzle, puzzles = pœuzle,
    quatrième = quatriyème, rose = rôse`,
  pt: 'guaxinim = guachinim, marshmallow = marchmélou, pera = pêra',
  tr: `bˈanyo, bezˈelye, birleştˈir, brˈavo, brokˈoli, cevˈiz, cevizˈi, denˈiz, dokˈuz, dokuzdˈa, domˈates, dondurmˈa, eğlencelˈi,
    elmˈa, eşlˈe, fabrˈika, giydirmˈe, karpˈuz, kırmızˈı, lahˈana, mavˈi, mersinˈi, patˈates, patlatmˈa, pizza = pitsa, pizzayı = pitsayı, sarˈı,
    sarımsˈak, sekˈiz, sekizdˈe, yarˈım, yıldˈız`,
  it: 'coppie = còppie, nono = nòno, ottimo = òttimo, puzzle = pˈasol',
  ko: '공룡 = 공뇽, 마법의 = 마버베, 맞았 = 마잤, 먹는 = 멍는, 석류 = 성뉴, 여덟 = 여덜, 찾아 = 차자',
  id: `belˈah, belˈum, besˈar, betˈul, delˈapan, dengˈan, empˈat, enˈam, gelˈap, horˈe, jerˈuk, kafˈe, kebˈun, kecˈil, keempat = ke empˈat,
    keenam = ke enˈam, kembˈang, kerˈang, kerˈen, kuˈe, lebˈih, monyˈet, perempat = per empˈat, perenam = per enˈam, permˈen, persegˈi,
    pintˈar, Roller coaster = roler koster, sedˈang, segˈi, sembˈilan, sepˈuluh, setengˈah, temˈan, tempˈat, tepˈat, terbˈang, terˈung`,
};

/** Languages in which a word can stand directly beside other letters. */
const UNSPACED = new Set<VoiceLanguage>(['ch', 'ja', 'ko']);

const readers = new Map<VoiceLanguage, (phrase: string) => string>();

/** Returns the phrase with the readings in place of the misread words. */
export function readingOf(phrase: string, language: VoiceLanguage): string {
  let read = readers.get(language);
  if (!read) readers.set(language, (read = readerOf(READINGS[language] ?? '', !UNSPACED.has(language))));
  return read(phrase);
}

/** Returns a function that replaces words with their readings. */
export function readerOf(list: string, isSpaced = true): (phrase: string) => string {
  const entries = tidy(list).split(/ ?, ?/).filter(Boolean);
  const readings = new Map(
    entries.map((entry) => {
      const [word, reading = word] = entry.split(/ ?= ?/) as [string, string?];
      return [word.replace('ˈ', '').toLowerCase(), reading];
    }),
  );
  const longestFirst = [...readings.keys()].sort((a, b) => b.length - a.length);
  const words = longestFirst.map((word) => word.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&')).join('|') || '$^';
  const letter = '[\\p{L}\\p{M}]';
  const misread = new RegExp(isSpaced ? `(?<!${letter})(${words})(?!${letter})` : words, 'giu');
  return (phrase) => tidy(phrase).replace(misread, (word) => readings.get(word.toLowerCase()) ?? word);
}
