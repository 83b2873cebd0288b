/**
 * Spoken names, sizes and colours of the food characters. A character says two words in a row, such as "red" and "apple". So each colour
 * and size has a form for every gender of its language, and `genders.ts` must list the genders of the nouns in this file. In Malay and
 * Indonesian, the noun comes first, followed by "of red colour".
 */
import type { Art, VoiceLanguage } from '#workshop/art';
import { inFolder, spokenWords } from '#workshop/speech/words';
import { persCries } from './cries.ts';

/**
 * The first row names the languages, and the cells of the other rows follow that order. The first
 * cell of a row is the last part of the sound's path, not a word to be spoken: `mafin` leads to
 * "muffin" in English and "кекс" in Russian. The character tables refer to these keys, so renaming
 * one also means changing the tables and the sound files. Two rows may share a word, as daikon and
 * radish do in Hindi, but then homonyms.ts must contain the pair, and words.test.ts fails until it
 * is regenerated.
 */
const names = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  apple | apple | яблоко | 苹果 | Apfel | सेब | epal | яблуко | りんご | manzana | pomme | maçã | elma | mela | 사과 | apel
  banana | banana | банан | 香蕉 | Banane | केला | pisang | банан | バナナ | plátano | banane | banana | muz | banana | 바나나 | pisang
  bellpepper | bell pepper | перец | 甜椒 | Paprika | शिमला मिर्च | lada benggala | перець | パプリカ | pimiento | poivron | pimentão | biber | peperone | 파프리카 | paprika
  blackberry | blackberry | ежевика | 黑莓 | Brombeere | ब्लैकबेरी | beri hitam | ожина | ブラックベリー | zarzamora | mûre | amora | böğürtlen | mora | 블랙베리 | beri hitam
  blueberry | blueberry | голубика | 蓝莓 | Heidelbeere | ब्लूबेरी | beri biru | лохина | ブルーベリー | arándano | myrtille | mirtilo | yaban mersini | mirtillo | 블루베리 | bluberi
  broccoli | broccoli | брокколи | 西兰花 | Brokkoli | ब्रोकली | brokoli | броколі | ブロッコリー | brócoli | brocoli | brócolis | brokoli | broccolo | 브로콜리 | brokoli
  cabbage | cabbage | капуста | 卷心菜 | Kohl | पत्ता गोभी | kubis | капуста | キャベツ | repollo | chou | repolho | lahana | cavolo | 양배추 | kubis
  candy | candy | леденец | 糖果 | Lutscher | लॉलीपॉप | gula-gula | льодяник | キャンディー | paleta | sucette | pirulito | şeker | lecca-lecca | 사탕 | permen
  carrot | carrot | морковка | 胡萝卜 | Karotte | गाजर | lobak merah | морква | にんじん | zanahoria | carotte | cenoura | havuç | carota | 당근 | wortel
  cauliflower | cauliflower | цветная капуста | 花菜 | Blumenkohl | फूलगोभी | kubis bunga | цвітна капуста | カリフラワー | coliflor | chou-fleur | couve-flor | karnabahar | cavolfiore | 콜리플라워 | kembang kol
  cheese | cheese | сыр | 芝士 | Käse | चीज़ | keju | сир | チーズ | queso | fromage | queijo | peynir | formaggio | 치즈 | keju
  chilipepper | chili pepper | перец чили | 辣椒 | Chilischote | मिर्च | cili | перець чилі | とうがらし | chile | piment | pimenta | acı biber | peperoncino | 고추 | cabai
  chocolate | chocolate | шоколад | 巧克力 | Schokolade | चॉकलेट | coklat | шоколад | チョコレート | chocolate | chocolat | chocolate | çikolata | cioccolato | 초콜릿 | coklat
  coconut | coconut | кокос | 椰子 | Kokosnuss | नारियल | kelapa | кокос | ココナッツ | coco | noix de coco | coco | hindistan cevizi | cocco | 코코넛 | kelapa
  corn | corn | кукуруза | 玉米 | Mais | भुट्टा | jagung | кукурудза | とうもろこし | elote | maïs | milho | mısır | pannocchia | 옥수수 | jagung
  cucumber | cucumber | огурец | 黄瓜 | Gurke | खीरा | timun | огірок | きゅうり | pepino | concombre | pepino | salatalık | cetriolo | 오이 | mentimun
  daikon | daikon | дайкон | 萝卜 | Rettich | मूली | lobak putih | дайкон | だいこん | nabo | daïkon | nabo | Japon turpu | daikon | 무 | lobak
  egg | egg | яйцо | 鸡蛋 | Ei | अंडा | telur | яйце | たまご | huevo | œuf | ovo | yumurta | uovo | 달걀 | telur
  eggplant | eggplant | баклажан | 茄子 | Aubergine | बैंगन | terung | баклажан | なす | berenjena | aubergine | berinjela | patlıcan | melanzana | 가지 | terung
  fig | fig | инжир | 无花果 | Feige | अंजीर | buah tin | інжир | いちじく | higo | figue | figo | incir | fico | 무화과 | buah tin
  garlic | garlic | чеснок | 大蒜 | Knoblauch | लहसुन | bawang putih | часник | にんにく | ajo | ail | alho | sarımsak | aglio | 마늘 | bawang putih
  grapes | grapes | виноград | 葡萄 | Weintraube | अंगूर | anggur | виноград | ぶどう | uva | raisin | uva | üzüm | uva | 포도 | anggur
  icecream | ice cream | мороженое | 冰淇淋 | Eis | आइसक्रीम | aiskrim | морозиво | アイスクリーム | helado | glace | sorvete | dondurma | gelato | 아이스크림 | es krim
  jelly | jelly | желе | 果冻 | Götterspeise | जेली | jeli | желе | ゼリー | gelatina | gelée | gelatina | jöle | gelatina | 젤리 | jeli
  lemon | lemon | лимон | 柠檬 | Zitrone | नींबू | lemon | лимон | レモン | limón | citron | limão | limon | limone | 레몬 | lemon
  mafin | muffin | кекс | 小蛋糕 | Muffin | मफ़िन | mufin | кекс | マフィン | panquecito | muffin | bolinho | kek | tortino | 머핀 | mufin
  marshmallow | marshmallow | зефир | 棉花糖 | Marshmallow | मार्शमैलो | masmelo | зефір | マシュマロ | malvavisco | guimauve | marshmallow | marşmelov | marshmallow | 마시멜로 | masmelo
  melon | melon | дыня | 甜瓜 | Melone | खरबूजा | melon | диня | メロン | melón | melon | melão | kavun | melone | 멜론 | melon
  mulberry | mulberry | шелковица | 桑葚 | Maulbeere | शैतूत | mulberi | шовковиця | くわのみ | mora | mûre | amora | dut | mora di gelso | 오디 | murbei
  mushroom | mushroom | гриб | 蘑菇 | Pilz | मशरूम | cendawan | гриб | きのこ | hongo | champignon | cogumelo | mantar | fungo | 버섯 | jamur
  onion | onion | лук | 洋葱 | Zwiebel | प्याज़ | bawang | цибуля | たまねぎ | cebolla | oignon | cebola | soğan | cipolla | 양파 | bawang bombai
  orange | orange | апельсин | 橙子 | Apfelsine | संतरा | oren | апельсин | オレンジ | naranja | orange | laranja | portakal | arancia | 오렌지 | jeruk
  pear | pear | груша | 鸭梨 | Birne | नाशपाती | pir | груша | ようなし | pera | poire | pera | armut | pera | 배 | pir
  peas | peas | горошек | 豌豆 | Erbse | मटर | kacang pis | горошок | えんどうまめ | chícharo | pois | ervilha | bezelye | baccello | 완두콩 | kacang polong
  plum | plum | слива | 李子 | Pflaume | आलूबुखारा | plum | слива | すもも | ciruela | prune | ameixa | erik | prugna | 자두 | plum
  pomegranate | pomegranate | гранат | 石榴 | Granatapfel | अनार | delima | гранат | ざくろ | granada | grenade | romã | nar | melagrana | 석류 | delima
  potato | potato | картошка | 马铃薯 | Kartoffel | आलू | kentang | картопля | じゃがいも | papa | pomme de terre | batata | patates | patata | 감자 | kentang
  pumpkin | pumpkin | тыква | 南瓜 | Kürbis | कद्दू | labu | гарбуз | かぼちゃ | calabaza | citrouille | abóbora | balkabağı | zucca | 호박 | labu
  radish | radish | редиска | 水萝卜 | Radieschen | मूली | radis | редиска | ラディッシュ | rábano | radis | rabanete | turp | ravanello | 래디시 | radis
  raspberry | raspberry | малина | 覆盆子 | Himbeere | रसभरी | raspberi | малина | ラズベリー | frambuesa | framboise | framboesa | ahududu | lampone | 산딸기 | rasberi
  strawberry | strawberry | клубника | 草莓 | Erdbeere | स्ट्रॉबेरी | strawberi | полуниця | いちご | fresa | fraise | morango | çilek | fragola | 딸기 | stroberi
  tomato | tomato | помидор | 番茄 | Tomate | टमाटर | tomato | помідор | トマト | tomate | tomate | tomate | domates | pomodoro | 토마토 | tomat
  walnut | walnut | орех | 核桃 | Walnuss | अखरोट | walnut | горіх | くるみ | nuez | noix | noz | ceviz | noce | 호두 | kacang kenari
  watermelon | watermelon | арбуз | 西瓜 | Wassermelone | तरबूज़ | tembikai | кавун | すいか | sandía | pastèque | melancia | karpuz | anguria | 수박 | semangka
  yogurt | yogurt | йогурт | 酸奶 | Joghurt | दही | yogurt | йогурт | ヨーグルト | yogur | yaourt | iogurte | yoğurt | yogurt | 요구르트 | yogurt
`);

/** Gender of the noun to which a word belongs, or "alone" for a colour without a noun. */
type Form = 'he' | 'she' | 'it' | 'alone';

/** Lists of words by language and form. A language lists only those forms for which it has different words. */
type Forms = Record<VoiceLanguage, Partial<Record<Form, string>>>;

/** Returns the forms for Malay and Indonesian, which say "of red colour" after a noun. */
const ofColour = (words: string) => ({ it: words.replace(/[^, ][^,]*/g, 'berwarna $&'), alone: words });

/**
 * Each list has ten colours in the order of the member names in `persSounds`, from pink to yellow.
 * Only the position links a phrase to its colour, so a swapped or dropped phrase gives wrong words
 * without a type error. Languages whose adjectives don't change with the noun use `it` as their
 * single gender, and Spanish, French and others have just `he` and `she`. `ofColour` puts
 * "berwarna" before each phrase and not before each word: "merah jambu, hitam" becomes "berwarna
 * merah jambu, berwarna hitam", while `alone` keeps the bare words.
 */
const colours: Forms = {
  en: { it: 'pink, black, white, orange, red, blue, brown, green, purple, yellow' },
  ru: {
    he: 'розовый, чёрный, белый, оранжевый, красный, синий, коричневый, зелёный, фиолетовый, жёлтый',
    she: 'розовая, чёрная, белая, оранжевая, красная, синяя, коричневая, зелёная, фиолетовая, жёлтая',
    it: 'розовое, чёрное, белое, оранжевое, красное, синее, коричневое, зелёное, фиолетовое, жёлтое',
  },
  ch: {
    it: '粉色的, 黑色的, 白色的, 橙色的, 红色的, 蓝色的, 棕色的, 绿色的, 紫色的, 黄色的',
    alone: '粉色, 黑色, 白色, 橙色, 红色, 蓝色, 棕色, 绿色, 紫色, 黄色',
  },
  de: {
    he: 'rosa, schwarzer, weißer, orangefarbener, roter, blauer, brauner, grüner, lila, gelber',
    she: 'rosa, schwarze, weiße, orangefarbene, rote, blaue, braune, grüne, lila, gelbe',
    it: 'rosa, schwarzes, weißes, orangefarbenes, rotes, blaues, braunes, grünes, lila, gelbes',
    alone: 'rosa, schwarz, weiß, orange, rot, blau, braun, grün, lila, gelb',
  },
  hi: {
    he: 'गुलाबी, काला, सफ़ेद, नारंगी, लाल, नीला, भूरा, हरा, बैंगनी, पीला',
    she: 'गुलाबी, काली, सफ़ेद, नारंगी, लाल, नीली, भूरी, हरी, बैंगनी, पीली',
  },
  ms: ofColour('merah jambu, hitam, putih, jingga, merah, biru, coklat, hijau, ungu, kuning'),
  uk: {
    he: 'рожевий, чорний, білий, помаранчевий, червоний, синій, коричневий, зелений, фіолетовий, жовтий',
    she: 'рожева, чорна, біла, помаранчева, червона, синя, коричнева, зелена, фіолетова, жовта',
    it: 'рожеве, чорне, біле, помаранчеве, червоне, синє, коричневе, зелене, фіолетове, жовте',
  },
  ja: {
    it: 'ピンクの, くろい, しろい, オレンジいろの, あかい, あおい, ちゃいろい, みどりの, むらさきの, きいろい',
    alone: 'ピンク, くろ, しろ, オレンジいろ, あか, あお, ちゃいろ, みどり, むらさき, きいろ',
  },
  es: {
    he: 'rosa, negro, blanco, naranja, rojo, azul, café, verde, morado, amarillo',
    she: 'rosa, negra, blanca, naranja, roja, azul, café, verde, morada, amarilla',
  },
  fr: {
    he: 'rose, noir, blanc, orange, rouge, bleu, marron, vert, violet, jaune',
    she: 'rose, noire, blanche, orange, rouge, bleue, marron, verte, violette, jaune',
  },
  pt: {
    he: 'rosa, preto, branco, laranja, vermelho, azul, marrom, verde, roxo, amarelo',
    she: 'rosa, preta, branca, laranja, vermelha, azul, marrom, verde, roxa, amarela',
  },
  tr: { it: 'pembe, siyah, beyaz, turuncu, kırmızı, mavi, kahverengi, yeşil, mor, sarı' },
  it: {
    he: 'rosa, nero, bianco, arancione, rosso, blu, marrone, verde, viola, giallo',
    she: 'rosa, nera, bianca, arancione, rossa, blu, marrone, verde, viola, gialla',
  },
  ko: { it: '분홍색, 까만색, 하얀색, 주황색, 빨간색, 파란색, 갈색, 초록색, 보라색, 노란색' },
  id: ofColour('merah muda, hitam, putih, oranye, merah, biru, coklat, hijau, ungu, kuning'),
};

/**
 * Three phrases for each form, in the order little, middle, big. A language needs the same genders
 * here as in `colours`, because one gender per character and language selects both its colour and
 * its size: a noun that is "she" in German needs `she_red` as well as `she_big`. Forms that sound
 * alike, such as Spanish "grande", are still written out in both lists, since each form has a path
 * of its own. There is no form `alone`, so no path such as `alone_big` comes from this table.
 */
const sizes: Forms = {
  en: { it: 'little, middle-sized, big' },
  ru: { he: 'маленький, средний, большой', she: 'маленькая, средняя, большая', it: 'маленькое, среднее, большое' },
  ch: { it: '小小的, 不大不小的, 大大的' },
  de: { he: 'kleiner, mittelgroßer, großer', she: 'kleine, mittelgroße, große', it: 'kleines, mittelgroßes, großes' },
  hi: { he: 'छोटा, मझोला, बड़ा', she: 'छोटी, मझोली, बड़ी' },
  ms: { it: 'kecil, sederhana, besar' },
  uk: { he: 'маленький, середній, великий', she: 'маленька, середня, велика', it: 'маленьке, середнє, велике' },
  ja: { it: 'ちいさい, ちゅうくらいの, おおきい' },
  es: { he: 'pequeño, mediano, grande', she: 'pequeña, mediana, grande' },
  fr: { he: 'petit, moyen, gros', she: 'petite, moyenne, grosse' },
  pt: { he: 'pequeno, médio, grande', she: 'pequena, média, grande' },
  tr: { it: 'küçük, orta boy, büyük' },
  it: { he: 'piccolo, medio, grande', she: 'piccola, media, grande' },
  ko: { it: '작은, 중간 크기, 커다란' },
  id: { it: 'kecil, sedang, besar' },
};

/** Adds the form "alone" to languages that have no special word for it. They use the form of "he" or "it". */
const withAlone = Object.fromEntries(
  Object.entries(colours).map(([language, forms]) => [language, { alone: forms.he ?? forms.it, ...forms }]),
) as Forms;

/** Returns the words by path, such as "<folder>she_red". `members` lists the last parts of the paths, in the order of the words in `forms`. */
function inForms(folder: string, members: string, forms: Forms): NonNullable<Art['words']> {
  // Maps a path to its phrases by language. The folder keeps `<lang>` as literal text, so all
  // languages meet under the same path. An entry may lack languages: `she_red` has "красная" for
  // Russian and "rote" for German, but nothing for English, which has no form `she`.
  const words: Record<string, Partial<Record<VoiceLanguage, string>>> = {};
  // The cast is needed because `Object.entries` types its keys as plain strings, which can't index
  // a record of languages.
  for (const [language, lists] of Object.entries(forms) as [VoiceLanguage, Forms[VoiceLanguage]][]) {
    for (const [form, list] of Object.entries(lists)) {
      // Phrases are separated by a comma and a space, because a phrase may itself contain spaces,
      // like the Turkish "orta boy". A comma without the space would leave two phrases joined and
      // shift all that follow. The members are single words, so a space is enough to separate
      // them.
      const phrases = list.split(', ');
      // The loop runs over the members, so surplus phrases are ignored and a missing one is stored
      // as undefined, which the `!` hides from the type checker. For the Turkish sizes "küçük,
      // orta boy, büyük", index 1 pairs `middle` with "orta boy" and stores it under `it_middle`.
      members.split(' ').forEach((member, i) => {
        // The first language with a given form creates the entry, and later ones add to it. Plain
        // assignment of a new object would drop the languages before it: English creates `it_red`
        // with "red", then Russian adds "красное" to the same entry.
        (words[`${folder}${form}_${member}`] ??= {})[language] = phrases[i]!;
      });
    }
  }
  // With the tables above, the colours give 40 paths (four forms of ten colours) and the sizes
  // give nine (three forms of three sizes).
  return words;
}

/**
 * The three groups of words lie in different folders, so no spread overwrites the entries of
 * another. The member names must stay in the order of the lists in `colours` and `sizes`. They are
 * also the lower-case names of the values in `PersColor`, from which words.test.ts builds the
 * paths. The colours pass through `withAlone` first, where a language's own form wins over the
 * borrowed one: `alone_yellow` is "gelb" in German, not "gelber", but "giallo" in Italian, taken
 * from `he`.
 */
export const persSounds = {
  words: {
    ...inFolder('audio/shared/pers_name/<lang>/', names),
    ...inForms('audio/shared/colors/<lang>/', 'pink black white orange red blue brown green purple yellow', withAlone),
    ...inForms('audio/shared/pers_size/<lang>/', 'little middle big', sizes),
  },
  effects: persCries,
} satisfies Art;
