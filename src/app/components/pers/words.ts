/**
 * What the food characters are called, how big they are and which colour they have.
 *
 * A character says two words in a row: "red", "apple". So each colour and size has a form for every gender of its language, and the
 * nouns here have the genders that `genders.ts` gives them. Malay and Indonesian put the noun first and say "of red colour" after it.
 */
import type { Art, VoiceLanguage } from '#workshop/art';
import { inFolder, spokenWords } from '#workshop/speech/words';
import { persCries } from './cries.ts';

/** Spelled as the voices read it right: the voice stresses the syllable after "ˈ", and foreign words are written as they sound. */
const names = spokenWords(`
  apple | apple | яблоко | 苹果 | Apfel | सेब | epal | ˈяблуко | りんご | manzana | pomme | maçã | elmˈa | mela | 사과 | apel
  banana | banana | банан | 香蕉 | Banane | केला | pisang | банˈан | バナナ | plátano | banane | banana | muz | banana | 바나나 | pisang
  bellpepper | bell pepper | перец | 甜椒 | Paprika | शिमला मिर्च | lada benggala | пˈерець | パプリカ | pimiento | poivron | pimentão | biber | peperone | 파프리카 | paprika
  blackberry | blackberry | ежевика | 黑莓 | Brombeere | ब्लैकबेरी | ber-ri hitam | ожˈина | ブラックベリー | zarzamora | mûre | amora | böğürtlen | mora | 블랙베리 | beri hitam
  blueberry | blueberry | голубика | 蓝莓 | Heidelbeere | ब्लूबेरी | ber-ri biru | лохˈина | ブルーベリー | arándano | myrtille | mirtilo | yaban mersinˈi | mirtillo | 블루베리 | bluberi
  broccoli | broccoli | брˈокколи | 西兰花 | Brokkoli | ब्रोकली | brokoli | брˈоколі | ブロッコリー | brócoli | brocoli | brócolis | brokoli | broccolo | 브로콜리 | brokoli
  cabbage | cabbage | капуста | 卷心菜 | Kohl | पत्ता गोभी | kubis | капˈуста | キャベツ | repollo | chou | repolho | lahana | cavolo | 양배추 | kubis
  candy | candy | леденец | 糖果 | Lutscher | लॉलीपॉप | gula-gula | льодянˈик | キャンディー | paleta | sucette | pirulito | şeker | lecca-lecca | 사탕 | permˈen
  carrot | carrot | морковка | 胡萝卜 | Karˈotte | गाजर | lobak merah | мˈоркуа | にんじん | zanahoria | carotte | cenoura | havuç | carota | 당근 | wortel
  cauliflower | cauliflower | цветная капуста | 花菜 | Blumenkohl | फूलगोभी | kubis bunga | цуітнˈа капˈуста | カリフラワー | coliflor | chou-fleur | couve-flor | karnabahar | cavolfiore | 콜리플라워 | kembˈang kol
  cheese | cheese | сыр | 芝士 | Käse | चीज़ | ked-ju | сир | チーズ | queso | fromage | queijo | peynir | formaggio | 치즈 | keju
  chilipepper | chili pepper | перец чили | 辣椒 | Tschilischote | मिर्च | cili | пˈерець чˈилі | とうがらし | chile | piment | pimenta | acı biber | peperoncino | 고추 | cabai
  chocolate | chocolate | шоколад | 巧克力 | Schokolade | चॉकलेट | coklat | шоколˈад | チョコレート | chocolate | chocolat | chocolate | çikolata | cioccolato | 초콜릿 | coklat
  coconut | coconut | кокос | 椰子 | Kokosnuss | नारियल | kelapa | кокˈос | ココナッツ | coco | noix de coco | coco | hindistan cevizˈi | cocco | 코코넛 | kelapa
  corn | corn | кукуруза | 玉米 | Mais | भुट्टा | jagung | кукурˈудза | とうもろこし | elote | maïs | milho | mısır | pannocchia | 옥수수 | jagung
  cucumber | cucumber | огурец | 黄瓜 | Gurke | खीरा | timun | огірˈок | きゅうり | pepino | concombre | pepino | salatalık | cetriolo | 오이 | mentimun
  daikon | die con | дайкон | 萝卜 | Rettich | मूली | lobak putih | дˈайкон | だいこん | nabo | daïkon | nabo | Japon turpu | daikon | 무 | lobak
  egg | egg | яйцо | 鸡蛋 | Ei | अंडा | telur | яйцˈе | たまご | huevo | œuf | ovo | yumurta | uovo | 달걀 | telur
  eggplant | eggplant | баклажан | 茄子 | Aubergine | बैंगन | terung | баклажˈан | なす | berenjena | aubergine | berinjela | patlıcan | melanzana | 가지 | terˈung
  fig | fig | инжир | 无花果 | Feige | अंजीर | buah tin | інжˈир | いちじく | higo | figue | figo | incir | fico | 무화과 | buah tin
  garlic | garlic | чеснок | 大蒜 | Knoblauch | लहसुन | bawang putih | часнˈик | にんにく | ajo | ail | alho | sarımsˈak | aglio | 마늘 | bawang putih
  grapes | grapes | виноград | 葡萄 | Weintraube | अंगूर | anggur | виногрˈад | ぶどう | uva | raisin | uva | üzüm | uva | 포도 | anggur
  icecream | ice cream | мороженое | 冰其林 | Eis | आइसक्रीम | aiskrim | морˈозиво | アイスクリーム | helado | glace | sorvete | dondurmˈa | gelato | 아이스크림 | es krim
  jelly | jelly | желе | 果冻 | Götterschpeise | जेली | jel-li | желˈе | ゼリー | gelatina | gelée | gelatina | jöle | gelatina | 젤리 | jeli
  lemon | lemon | лимон | 柠檬 | Zitrone | नींबू | lemon | лимˈон | レモン | limón | citron | limão | limon | limone | 레몬 | lemon
  mafin | muffin | кекс | 小蛋糕 | Maffin | मफ़िन | mufin | кекс | マフィン | panquecito | meuffine | bolinho | kek | tortino | 머핀 | mufin
  marshmallow | marshmallow | зефир | 棉花糖 | Marschmˈello | मार्श मैलो | masmelo | зефˈір | マシュマロ | malvavisco | guimauve | marchmélou | marşmelov | marshmallow | 마시멜로 | masmelo
  melon | melon | дыня | 甜瓜 | Melone | खरबूजा | melon | дˈиня | メロン | melón | melon | melão | kavun | melone | 멜론 | melon
  mulberry | mulberry | шелковˈица | 桑甚 | Maulbeere | शैतूत | mulberi | шоуковˈиця | くわのみ | mora | mûre | amora | dut | mora di gelso | 오디 | murbei
  mushroom | mushroom | гриб | 蘑菇 | Pilz | मशरूम | cendawan | гриб | きのこ | hongo | champignon | cogumelo | mantar | fungo | 버섯 | jamur
  onion | onion | лук | 洋葱 | Zwiebel | प्याज़ | bawang | цибˈуля | たまねぎ | cebolla | oignon | cebola | soğan | cipolla | 양파 | bawang bombai
  orange | orange | апельсин | 橙子 | Apfelsine | संतरा | oren | апельсˈин | オレンジ | naranja | orange | laranja | portakal | arancia | 오렌지 | jerˈuk
  pear | pear | груша | 鸭梨 | Birne | नाशपाती | pir | грˈуша | ようなし | pera | poire | pêra | armut | pera | 배 | pir
  peas | peas | горошек | 豌豆 | Ärpsse | मटर | kacang pis | горˈошок | えんどうまめ | chícharo | pois | ervilha | bezelye | baccello | 완두콩 | kacang polong
  plum | plum | слива | 李子 | Pflaume | आलूबुखारा | plum | слˈива | すもも | ciruela | prune | ameixa | erik | prugna | 자두 | plum
  pomegranate | pomma granite | гранат | 石榴 | Granatapfel | अनार | delima | гранˈат | ざくろ | granada | grenade | romã | nar | melagrana | 성뉴 | delima
  potato | potato | картошка | 马铃薯 | Kartoffel | आलू | kentˈang | картˈопля | じゃがいも | papa | pomme de terre | batata | patates | patata | 감자 | kentang
  pumpkin | pumpkin | тыква | 南瓜 | Kürbis | कद्दू | labu | гарбˈуз | かぼちゃ | calabaza | citrouille | abóbora | balkabağı | zucca | 호박 | labu
  radish | radish | редиска | 水萝卜 | Radˈieschen | मूली | radis | редˈиска | ラディッシュ | rábano | radis | rabanete | turp | ravanello | 래디시 | radis
  raspberry | raspberry | малина | 覆盆子 | Himbeere | रस भरी | raspberi | малˈина | ラズベリー | frambuesa | framboise | framboesa | ahududu | lampone | 산딸기 | rasberi
  strawberry | strawberry | клубника | 草莓 | ˈErdbeere | स्ट्रॉबेरी | strawberi | полунˈиця | いちご | fresa | fraise | morango | çilek | fragola | 딸기 | stroberi
  tomato | tomato | помидор | 番茄 | Tomate | टमाटर | tomato | помідˈор | トマト | tomate | tomate | tomate | domates | pomodoro | 토마토 | tomat
  walnut | walnut | орех | 核桃 | Walnuss | अखरोट | walnut | горˈіх | くるみ | nuez | noix | noz | cevˈiz | noce | 호두 | kacang kenari
  watermelon | watermelon | арбуз | 西瓜 | Wassermelone | तरबूज़ | tembikai | кавˈун | すいか | sandía | pastèque | melancia | karpˈuz | anguria | 수박 | semangka
  yogurt | yogurt | йогурт | 酸奶 | Jogurt | दही | yogurt | йˈогурт | ヨーグルト | yogur | yaourt | iogurte | yoğurt | yogurt | 요구르트 | yogurt
`);

/** The gender of the noun that a word goes with, or "alone" for a colour without a noun, as a wagon says it. */
type Form = 'he' | 'she' | 'it' | 'alone';

/** For each language, and each form that it tells apart, the words of a list. */
type Forms = Record<VoiceLanguage, Partial<Record<Form, string>>>;

/** With a noun, Malay and Indonesian say "of red colour". */
const ofColour = (words: string) => ({ it: words.replace(/[^, ][^,]*/g, 'berwarna $&'), alone: words });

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
    he: 'rosa, schwarzer, weißer, orˈanschfarbener, roter, blauer, brauner, grüner, lila, gelber',
    she: 'rosa, schwarze, weiße, orˈanschfarbene, rote, blaue, braune, grüne, lila, gelbe',
    it: 'rosa, schwarzes, weißes, orˈanschfarbenes, rotes, blaues, braunes, grünes, lila, gelbes',
    alone: 'rosa, schwarz, weiß, orˈaansch, rot, blau, braun, grün, lila, gelb',
  },
  hi: {
    he: 'गुलाबी, काला, सफ़ेद, नारंगी, लाल, नीला, भूरा, हरा, बैंगनी, पीला',
    she: 'गुलाबी, काली, सफ़ेद, नारंगी, लाल, नीली, भूरी, हरी, बैंगनी, पीली',
    it: 'गुलाबी, काला, सफ़ेद, नारंगी, लाल, नीला, भूरा, हरा, बैंगनी, पीला',
  },
  ms: ofColour('merah jambu, hitam, putih, jingga, merah, biru, coklat, hijau, ungu, kuning'),
  uk: {
    he: 'рожˈевий, чˈорний, бˈілий, помарˈанчевий, червˈоний, сˈиній, корˈичневий, зелˈений, фіолˈетовий, жˈоутий',
    she: 'рожˈева, чˈорна, бˈіла, помарˈанчева, червˈона, сˈиня, корˈичнева, зелˈена, фіолˈетова, жˈоута',
    it: 'рожˈеве, чˈорне, бˈіле, помарˈанчеве, червˈоне, сˈинє, корˈичневе, зелˈене, фіолˈетове, жˈоуте',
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
  tr: { it: 'pembe, siyah, beyaz, turuncu, kırmızˈı, mavi, kahverengi, yeşil, mor, sarı' },
  it: {
    he: 'rosa, nero, bianco, arancione, rosso, blu, marrone, verde, viola, giallo',
    she: 'rosa, nera, bianca, arancione, rossa, blu, marrone, verde, viola, gialla',
  },
  ko: { it: '분홍색, 까만색, 하얀색, 주황색, 빨간색, 파란색, 갈색, 초록색, 보라색, 노란색' },
  id: ofColour('merah muda, hitam, putih, oranye, merah, biru, coklat, hijau, ungu, kuning'),
};

const sizes: Forms = {
  en: { it: 'little, middle-sized, big' },
  ru: { he: 'маленький, средний, большой', she: 'маленькая, средняя, большая', it: 'маленькое, среднее, большое' },
  ch: { it: '小小的, 不大不小的, 大大的' },
  de: { he: 'kleiner, mittelgroßer, großer', she: 'kleine, mittelgroße, große', it: 'kleines, mittelgroßes, großes' },
  hi: { he: 'छोटा, मझोला, बड़ा', she: 'छोटी, मझोली, बड़ी', it: 'छोटा, मझोला, बड़ा' },
  ms: { it: 'kecil, sederhana, besar' },
  uk: { he: 'малˈенький, серˈедній, велˈикий', she: 'малˈенька, серˈедня, велˈика', it: 'малˈеньке, серˈеднє, велˈике' },
  ja: { it: 'ちいさい, ちゅうくらいの, おおきい' },
  es: { he: 'pequeño, mediano, grande', she: 'pequeña, mediana, grande' },
  fr: { he: 'petit, moyen, gros', she: 'petite, moyenne, grosse' },
  pt: { he: 'pequeno, médio, grande', she: 'pequena, média, grande' },
  tr: { it: 'küçük, orta boy, büyük' },
  it: { he: 'piccolo, medio, grande', she: 'piccola, media, grande' },
  ko: { it: '작은, 중간 크기, 커다란' },
  id: { it: 'kecˈil, sedˈang, besˈar' },
};

/** Where a language has no word of its own for a colour alone, the form of "he" or "it" is right. */
const withAlone = Object.fromEntries(
  Object.entries(colours).map(([language, forms]) => [language, { alone: forms.he ?? forms.it, ...forms }]),
) as Forms;

/** The words under "<folder><form>_<member>"; a language is there only where it has that form. */
function inForms(folder: string, members: string, forms: Forms): NonNullable<Art['words']> {
  const words: Record<string, Partial<Record<VoiceLanguage, string>>> = {};
  for (const [language, lists] of Object.entries(forms) as [VoiceLanguage, Forms[VoiceLanguage]][]) {
    for (const [form, list] of Object.entries(lists)) {
      const phrases = list.split(', ');
      members.split(' ').forEach((member, i) => {
        (words[`${folder}${form}_${member}`] ??= {})[language] = phrases[i]!;
      });
    }
  }
  return words;
}

export const persSounds = {
  words: {
    ...inFolder('audio/shared/pers_name/<lang>/', names),
    ...inForms('audio/shared/colors/<lang>/', 'pink black white orange red blue brown green purple yellow', withAlone),
    ...inForms('audio/shared/pers_size/<lang>/', 'little middle big', sizes),
  },
  effects: persCries,
} satisfies Art;
