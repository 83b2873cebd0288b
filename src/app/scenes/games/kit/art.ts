/** Music and spoken words that several games share: numbers, shapes, praise and others. */
import type { Art } from '#workshop/art';
import { snowConfig } from '#workshop/scenery/snowfall';
import { dances, songs } from '#workshop/sound/songs';
import { inFolder, spokenWords } from '#workshop/speech/words';

const numbers = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  0 | zero | ноль | 零 | null | शून्य | kosong | нуль | ゼロ | cero | zéro | zero | sıfır | zero | 영 | nol
  1 | one | один | 一 | eins | एक | satu | один | いち | uno | un | um | bir | uno | 하나 | satu
  2 | two | два | 二 | zwei | दो | dua | два | に | dos | deux | dois | iki | due | 둘 | dua
  3 | three | три | 三 | drei | तीन | tiga | три | さん | tres | trois | três | üç | tre | 셋 | tiga
  4 | four | четыре | 四 | vier | चार | empat | чотири | よん | cuatro | quatre | quatro | dört | quattro | 넷 | empat
  5 | five | пять | 五 | fünf | पाँच | lima | п'ять | ご | cinco | cinq | cinco | beş | cinque | 다섯 | lima
  6 | six | шесть | 六 | sechs | छह | enam | шість | ろく | seis | six | seis | altı | sei | 여섯 | enam
  7 | seven | семь | 七 | sieben | सात | tujuh | сім | なな | siete | sept | sete | yedi | sette | 일곱 | tujuh
  8 | eight | восемь | 八 | acht | आठ | lapan | вісім | はち | ocho | huit | oito | sekiz | otto | 여덟 | delapan
  9 | nine | девять | 九 | neun | नौ | sembilan | дев'ять | きゅう | nueve | neuf | nove | dokuz | nove | 아홉 | sembilan
  10 | ten | десять | 十 | zehn | दस | sepuluh | десять | じゅう | diez | dix | dez | on | dieci | 열 | sepuluh
`);

/** Korean words for single digits, for example in a telephone number. Korean uses other words for counting. */
const koreanDigits = Object.fromEntries([...'공일이삼사오육칠팔구'].map((word, digit) => [`digit_${digit}`, { ko: word }]));

/** Ordinal numbers, for example for the cars of a train. */
const ordinals = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  1 | first | первый | 第一 | erster | पहला | pertama | перший | いちばんめ | primero | premier | primeiro | birinci | primo | 첫 번째 | pertama
  2 | second | второй | 第二 | zweiter | दूसरा | kedua | другий | にばんめ | segundo | deuxième | segundo | ikinci | secondo | 두 번째 | kedua
  3 | third | третий | 第三 | dritter | तीसरा | ketiga | третій | さんばんめ | tercero | troisième | terceiro | üçüncü | terzo | 세 번째 | ketiga
  4 | fourth | четвёртый | 第四 | vierter | चौथा | keempat | четвертий | よんばんめ | cuarto | quatrième | quarto | dördüncü | quarto | 네 번째 | keempat
  5 | fifth | пятый | 第五 | fünfter | पाँचवाँ | kelima | п'ятий | ごばんめ | quinto | cinquième | quinto | beşinci | quinto | 다섯 번째 | kelima
  6 | sixth | шестой | 第六 | sechster | छठा | keenam | шостий | ろくばんめ | sexto | sixième | sexto | altıncı | sesto | 여섯 번째 | keenam
  7 | seventh | седьмой | 第七 | siebter | सातवाँ | ketujuh | сьомий | ななばんめ | séptimo | septième | sétimo | yedinci | settimo | 일곱 번째 | ketujuh
  8 | eighth | восьмой | 第八 | achter | आठवाँ | kelapan | восьмий | はちばんめ | octavo | huitième | oitavo | sekizinci | ottavo | 여덟 번째 | kedelapan
  9 | ninth | девятый | 第九 | neunter | नौवाँ | kesembilan | дев'ятий | きゅうばんめ | noveno | neuvième | nono | dokuzuncu | nono | 아홉 번째 | kesembilan
  10 | tenth | десятый | 第十 | zehnter | दसवाँ | kesepuluh | десятий | じゅうばんめ | décimo | dixième | décimo | onuncu | decimo | 열 번째 | kesepuluh
`);

const fractions = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  one_2 | one half | половина | 二分之一 | ein halb | आधा | setengah | половина | にぶんのいち | un medio | un demi | um meio | yarım | un mezzo | 이분의 일 | setengah
  one_3 | one third | одна третья | 三分之一 | ein Drittel | एक बटा तीन | satu pertiga | одна третя | さんぶんのいち | un tercio | un tiers | um terço | üçte bir | un terzo | 삼분의 일 | satu pertiga
  one_4 | one quarter | одна четвёртая | 四分之一 | ein Viertel | एक बटा चार | satu perempat | одна четверта | よんぶんのいち | un cuarto | un quart | um quarto | dörtte bir | un quarto | 사분의 일 | satu perempat
  one_5 | one fifth | одна пятая | 五分之一 | ein Fünftel | एक बटा पाँच | satu perlima | одна п'ята | ごぶんのいち | un quinto | un cinquième | um quinto | beşte bir | un quinto | 오분의 일 | satu perlima
  one_6 | one sixth | одна шестая | 六分之一 | ein Sechstel | एक बटा छह | satu perenam | одна шоста | ろくぶんのいち | un sexto | un sixième | um sexto | altıda bir | un sesto | 육분의 일 | satu perenam
  one_7 | one seventh | одна седьмая | 七分之一 | ein Siebtel | एक बटा सात | satu pertujuh | одна сьома | ななぶんのいち | un séptimo | un septième | um sétimo | yedide bir | un settimo | 칠분의 일 | satu pertujuh
  one_8 | one eighth | одна восьмая | 八分之一 | ein Achtel | एक बटा आठ | satu perlapan | одна восьма | はちぶんのいち | un octavo | un huitième | um oitavo | sekizde bir | un ottavo | 팔분의 일 | satu perdelapan
  one_9 | one ninth | одна девятая | 九分之一 | ein Neuntel | एक बटा नौ | satu persembilan | одна дев'ята | きゅうぶんのいち | un noveno | un neuvième | um nono | dokuzda bir | un nono | 구분의 일 | satu persembilan
  one_10 | one tenth | одна десятая | 十分之一 | ein Zehntel | एक बटा दस | satu persepuluh | одна десята | じゅうぶんのいち | un décimo | un dixième | um décimo | onda bir | un decimo | 십분의 일 | satu persepuluh
`);

/**
 * The first three are spoken between two numbers, for example "three is less than five". `equal_to` is also spoken before a single number. In Hindi
 * and Japanese the order of the sentence is different, so their word for `less_than` means "bigger": "bigger than three is five". In Korean, the first
 * two are spoken without numbers. The last three are always spoken alone.
 */
const comparisons = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  less_than | is less than | меньше, чем | 小于 | ist kleiner als | से बड़ा है | kurang daripada | менше, ніж | より おおきいのは | es menor que | est plus petit que | é menor que | küçüktür | è minore di | 더 적어요 | kurang dari
  more_than | is more than | больше, чем | 大于 | ist größer als | से छोटा है | lebih daripada | більше, ніж | より ちいさいのは | es mayor que | est plus grand que | é maior que | büyüktür | è maggiore di | 더 많아요 | lebih dari
  equal_to | equals | столько же, сколько | 等于 | ist gleich | बराबर | sama dengan | стільки ж, скільки | イコール | es igual a | est égal à | é igual a | eşittir | è uguale a | 같아요 | sama dengan
  equal_both | both are equal | поровну | 一样多 | beide sind gleich | दोनों बराबर | sama banyak | порівну | おなじ | son iguales | c'est pareil | são iguais | ikisi eşit | sono uguali | 똑같아요 | sama banyak
  less | less | меньше | 少了 | weniger | कम | kurang | менше | すくない | menos | moins | menos | daha az | meno | 더 적어요 | lebih sedikit
  more | more | больше | 多了 | mehr | ज़्यादा | lebih | більше | おおい | más | plus | mais | daha çok | più | 더 많아요 | lebih banyak
`);

/** Their grammatical genders are listed in `#components/pers/genders`. */
const shapes = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  semicircle | semicircle | полукруг | 半圆形 | Halbkreis | आधा गोला | separuh bulatan | півкруг | はんえん | semicírculo | demi-cercle | semicírculo | yarım daire | semicerchio | 반원 | setengah lingkaran
  rectangle | rectangle | прямоугольник | 长方形 | Rechteck | आयत | segi empat tepat | прямокутник | ながしかく | rectángulo | rectangle | retângulo | dikdörtgen | rettangolo | 직사각형 | persegi panjang
  star | star | звезда | 星星 | Stern | तारा | bintang | зірка | ほし | estrella | étoile | estrela | yıldız | stella | 별 | bintang
  triangle | triangle | треугольник | 三角形 | Dreieck | त्रिभुज | segi tiga | трикутник | さんかく | triángulo | triangle | triângulo | üçgen | triangolo | 세모 | segitiga
  square | square | квадрат | 正方形 | Quadrat | वर्ग | segi empat sama | квадрат | しかく | cuadrado | carré | quadrado | kare | quadrato | 네모 | persegi
  heart | heart | сердце | 爱心 | Herz | दिल | hati | серце | ハート | corazón | cœur | coração | kalp | cuore | 하트 | hati
  romb | diamond | ромб | 菱形 | Raute | समचतुर्भुज | rombus | ромб | ひしがた | rombo | losange | losango | eşkenar dörtgen | rombo | 마름모 | belah ketupat
  oval | oval | овал | 椭圆形 | Oval | अंडाकार | bujur | овал | だえん | óvalo | ovale | oval | oval | ovale | 타원 | oval
  circle | circle | круг | 圆形 | Kreis | गोला | bulatan | круг | まる | círculo | cercle | círculo | daire | cerchio | 동그라미 | lingkaran
  trapeze | trapezoid | трапеция | 梯形 | Trapez | समलंब | trapezium | трапеція | だいけい | trapecio | trapèze | trapézio | yamuk | trapezio | 사다리꼴 | trapesium
  pentagon | pentagon | пятиугольник | 五边形 | Fünfeck | पंचभुज | segi lima | п'ятикутник | ごかくけい | pentágono | pentagone | pentágono | beşgen | pentagono | 오각형 | segi lima
  hexagon | hexagon | шестиугольник | 六边形 | Sechseck | षट्भुज | segi enam | шестикутник | ろっかくけい | hexágono | hexagone | hexágono | altıgen | esagono | 육각형 | segi enam
`);

const praises = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  correct_0 | Great! | Отлично! | 太棒了！ | Toll! | बहुत बढ़िया! | Hebat! | Чудово! | すごい！ | ¡Genial! | Génial ! | Ótimo! | Harika! | Ottimo! | 멋져요! | Hebat!
  correct_1 | Well done! | Молодец! | 做得好！ | Gut gemacht! | शाबाश! | Syabas! | Молодець! | よくできました！ | ¡Muy bien! | Bravo ! | Muito bem! | Aferin! | Ben fatto! | 잘했어요! | Bagus!
  correct_2 | Wonderful! | Чудесно! | 真棒！ | Wunderbar! | वाह! | Bagus sekali! | Прекрасно! | すばらしい！ | ¡Maravilloso! | Merveilleux ! | Maravilhoso! | Çok güzel! | Meraviglioso! | 훌륭해요! | Luar biasa!
  correct_3 | Super! | Супер! | 好极了！ | Super! | कमाल! | Bagus! | Супер! | さいこう！ | ¡Súper! | Super ! | Incrível! | Süper! | Super! | 최고예요! | Keren!
  correct_4 | Yes! | Да! | 对了！ | Ja! | हाँ! | Ya! | Так! | そうそう！ | ¡Sí! | Oui ! | Sim! | Evet! | Sì! | 딩동댕! | Ya!
  correct_5 | That's right! | Правильно! | 答对了！ | Richtig! | बिलकुल सही! | Betul! | Правильно! | せいかい！ | ¡Correcto! | C'est juste ! | Certo! | Doğru! | Giusto! | 맞았어요! | Betul!
  correct_6 | Excellent! | Прекрасно! | 真厉害！ | Ausgezeichnet! | बहुत ख़ूब! | Cemerlang! | Відмінно! | おみごと！ | ¡Excelente! | Excellent ! | Excelente! | Mükemmel! | Eccellente! | 대단해요! | Sempurna!
  correct_7 | Good job! | Умница! | 真聪明！ | Prima! | बहुत अच्छा! | Pandai! | Розумниця! | じょうず！ | ¡Bien hecho! | Bien joué ! | Bom trabalho! | Bravo! | Bel lavoro! | 참 잘했어요! | Pintar!
  correct_8 | Fantastic! | Здорово! | 太好了！ | Klasse! | शानदार! | Luar biasa! | Клас! | やったね！ | ¡Fantástico! | Fantastique ! | Fantástico! | Muhteşem! | Fantastico! | 굉장해요! | Fantastis!
  correct_9 | Hooray! | Ура! | 好耶！ | Hurra! | हुर्रे! | Hore! | Ура! | ばんざい！ | ¡Hurra! | Hourra ! | Viva! | Yaşasın! | Evviva! | 만세! | Hore!
`);

/** Friendly words after a mistake, which invite the child to try again. */
const retries = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  wrong_0 | Try again! | Попробуй ещё! | 再试一次！ | Versuch es noch mal! | फिर से कोशिश करो! | Cuba lagi! | Спробуй ще! | もういちど！ | ¡Prueba otra vez! | Essaie encore ! | Tente de novo! | Tekrar dene! | Prova ancora! | 다시 해 봐요! | Coba lagi!
  wrong_1 | Not quite! | Не совсем! | 不太对！ | Nicht ganz! | ये नहीं! | Belum betul! | Не зовсім! | ちょっとちがうよ！ | ¡No del todo! | Pas tout à fait ! | Não é bem isso! | Tam olmadı! | Non proprio! | 조금 달라요! | Belum tepat!
  wrong_2 | Oops! | Ой! | 哎呀！ | Hoppla! | अरे! | Alamak! | Ой! | あれれ？ | ¡Uy! | Oups ! | Opa! | Hoppala! | Ops! | 아이코! | Ups!
  wrong_3 | Almost! | Почти! | 差一点！ | Fast! | लगभग सही! | Hampir! | Майже! | おしい！ | ¡Casi! | Presque ! | Quase! | Az kaldı! | Quasi! | 아까워요! | Hampir!
  wrong_4 | Look again! | Посмотри ещё раз! | 再看看！ | Schau noch mal! | फिर से देखो! | Tengok lagi! | Подивись ще раз! | よくみてね！ | ¡Mira otra vez! | Regarde bien ! | Olhe de novo! | Tekrar bak! | Guarda ancora! | 다시 봐요! | Lihat lagi!
  wrong_5 | Let's see! | Давай посмотрим! | 我们来看看！ | Schauen wir mal! | चलो देखते हैं! | Mari kita lihat! | Давай подивимось! | みてみよう！ | ¡Vamos a ver! | Voyons voir ! | Vamos ver! | Bakalım! | Vediamo! | 같이 봐요! | Mari kita lihat!
  wrong_6 | One more time! | Ещё разок! | 再来一次！ | Noch einmal! | एक बार और! | Sekali lagi! | Ще разок! | もういっかい！ | ¡Una vez más! | Encore une fois ! | Mais uma vez! | Bir daha! | Ancora una volta! | 한 번 더! | Sekali lagi!
  wrong_7 | Try another one! | Поищи ещё! | 换一个试试！ | Such weiter! | दूसरा देखो! | Cuba yang lain! | Пошукай ще! | ほかのはどれかな？ | ¡Busca otro! | Cherche encore ! | Continue procurando! | Başkasını dene! | Cerca ancora! | 다른 걸 찾아봐요! | Coba yang lain!
`);

export default {
  json: { 'img/crumbix/games/christmas/christmasParticlesConfig': snowConfig },
  music: {
    ...inFolder('audio/zs2/music/', { music_01: songs.river, music_02: songs.workshop, music_03: songs.garden }),
    ...inFolder('audio/zs3/music/', { music_01: songs.balloons, music_02: songs.journey, music_03: songs.stars }),
    ...inFolder('audio/zs2/dances/', dances),
    ...inFolder('audio/crumbix/dance/', dances),
  },
  words: {
    ...inFolder('audio/shared/numbers/<lang>/', { ...numbers, ...koreanDigits }),
    ...inFolder('audio/shared/ordinal/<lang>/', ordinals),
    ...inFolder('audio/shared/fractions/<lang>/', fractions),
    ...inFolder('audio/shared/greater_less/<lang>/', comparisons),
    ...inFolder('audio/shared/shapes/<lang>/', shapes),
    ...inFolder('audio/shared/correct/<lang>/', praises),
    ...inFolder('audio/shared/wrong/<lang>/', retries),
  },
  packs: {
    'audio/shared/numbers/<lang>/numbers': ['audio/shared/numbers/<lang>/*'],
    'audio/shared/ordinal/<lang>/ordinals': ['audio/shared/ordinal/<lang>/*'],
    'audio/shared/shapes/<lang>/shapes': ['audio/shared/shapes/<lang>/*'],
    'audio/shared/fractions/<lang>/fractions': ['audio/shared/fractions/<lang>/*'],
    'audio/shared/correct/<lang>/correct': ['audio/shared/correct/<lang>/*'],
    'audio/shared/wrong/<lang>/wrong': ['audio/shared/wrong/<lang>/*'],
  },
} satisfies Art;
