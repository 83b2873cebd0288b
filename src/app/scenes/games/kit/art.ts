/**
 * What several games share: music, and words that voices say, numbers, shapes, praise. Words are spelled as the voices read them
 * right, "ˈ" in front of a stressed syllable.
 */
import type { Art } from '#workshop/art';
import { snowConfig } from '#workshop/scenery/snowfall';
import { dances, songs } from '#workshop/sound/songs';
import { inFolder, spokenWords } from '#workshop/speech/words';

const numbers = spokenWords(`
  0 | zero | ноль | 零 | null | शून्य | kosong | нуль | ゼロ | cero | zéro | zero | sıfır | zero | 영 | nol
  1 | one | один | 一 | eins | एक | satu | одˈин | いち | uno | un | um | bir | uno | 하나 | satu
  2 | two | два | 二 | zwei | दो | dua | два | に | dos | deux | dois | iki | due | 둘 | dua
  3 | three | три | 三 | drei | तीन | tiga | три | さん | tres | trois | três | üç | tre | 셋 | tiga
  4 | four | четыре | 四 | vier | चार | empat | чотˈири | よん | cuatro | quatre | quatro | dört | quattro | 넷 | empˈat
  5 | five | пять | 五 | fünf | पाँच | lima | п'ять | ご | cinco | cinq | cinco | beş | cinque | 다섯 | lima
  6 | six | шесть | 六 | sechs | छै | enam | шість | ろく | seis | six | seis | altı | sei | 여섯 | enˈam
  7 | seven | семь | 七 | sieben | सात | tujuh | сім | なな | siete | sept | sete | yedi | sette | 일곱 | tujuh
  8 | eight | восемь | 八 | acht | आठ | lapan | вˈісім | はち | ocho | huit | oito | sekˈiz | otto | 여덜 | delˈapan
  9 | nine | девять | 九 | neun | नौ | sembilan | дˈев'ять | きゅう | nueve | neuf | nove | dokˈuz | nove | 아홉 | sembˈilan
  10 | ten | десять | 十 | zehn | दस | sepuluh | дˈесять | じゅう | diez | dix | dez | on | dieci | 열 | sepˈuluh
`);

/** Korean reads a telephone number out with other words than those with which it counts. */
const koreanDigits = Object.fromEntries([...'공일이삼사오육칠팔구'].map((word, digit) => [`digit_${digit}`, { ko: word }]));

/** The car of a train, a place in a row. */
const ordinals = spokenWords(`
  1 | first | первый | 第一 | erster | पहला | pertama | пˈерший | いちばんめ | primero | premier | primeiro | birinci | primo | 첫 번째 | pertama
  2 | second | второй | 第二 | zweiter | दूसरा | kedua | дрˈугий | にばんめ | segundo | deuxième | segundo | ikinci | secondo | 두 번째 | kedua
  3 | third | третий | 第三 | dritter | तीसरा | ketiga | трˈетій | さんばんめ | tercero | troisième | terceiro | üçüncü | terzo | 세 번째 | ketiga
  4 | fourth | четвёртый | 第四 | vierter | चौथा | ke empˈat | четуˈертий | よんばんめ | cuarto | quatrième | quarto | dördüncü | quarto | 네 번째 | ke empˈat
  5 | fifth | пятый | 第五 | fünfter | पाँचवाँ | kelima | п'ˈятий | ごばんめ | quinto | cinquième | quinto | beşinci | quinto | 다섯 번째 | kelima
  6 | sixth | шестой | 第六 | seckster | छठा | keenam | шˈостий | ろくばんめ | sexto | sixième | sexto | altıncı | sesto | 여섯 번째 | ke enˈam
  7 | seventh | седьмой | 第七 | siebter | सातवाँ | ketujuh | сьˈомий | ななばんめ | séptimo | septième | sétimo | yedinci | settimo | 일곱 번째 | ketujuh
  8 | eighth | восьмой | 第八 | achter | आठवाँ | kelapan | вˈосьмий | はちばんめ | octavo | huitième | oitavo | sekizinci | ottavo | 여덜 번째 | kedelapan
  9 | ninth | девятый | 第九 | neunter | नौवाँ | kesembilan | дев'ˈятий | きゅうばんめ | noveno | neuvième | nono | dokuzuncu | nono | 아홉 번째 | kesembilan
  10 | tenth | десятый | 第十 | zehnter | दसवाँ | kesepuluh | десˈятий | じゅうばんめ | décimo | dixième | décimo | onuncu | decimo | 열 번째 | kesepuluh
`);

const fractions = spokenWords(`
  one_2 | one half | половина | 二分之一 | ein Halb | आधा | setengah | половˈина | にぶんのいち | un medio | un demi | um meio | yarˈım | un mezzo | 이분의 일 | setengˈah
  one_3 | one third | одна третья | 三分之一 | ein Drittel | एक बटा तीन | satu pertiga | однˈа трˈетя | さんぶんのいち | un tercio | un tiers | um terço | üçte bir | un terzo | 삼분의 일 | satu per tiga
  one_4 | one quarter | одна четвёртая | 四分之一 | ein Viertel | एक बटा चार | satu per empˈat | однˈа четуˈерта | よんぶんのいち | un cuarto | un quart | um quarto | dörtte bir | un quarto | 사분의 일 | satu per empˈat
  one_5 | one fifth | одна пятая | 五分之一 | ein Fünftel | एक बटा पाँच | satu perlima | однˈа п'ˈята | ごぶんのいち | un quinto | un cinquième | um quinto | beşte bir | un quinto | 오분의 일 | satu per lima
  one_6 | one sixth | одна шестая | 六分之一 | ein Seckstel | एक बटा छै | satu per enam | однˈа шˈоста | ろくぶんのいち | un sexto | un sixième | um sexto | altıda bir | un sesto | 육분의 일 | satu per enˈam
  one_7 | one seventh | одна седьмая | 七分之一 | ein Siebtel | एक बटा सात | satu pertujuh | однˈа сьˈома | ななぶんのいち | un séptimo | un septième | um sétimo | yedide bir | un settimo | 칠분의 일 | satu per tujuh
  one_8 | one eighth | одна восьмая | 八分之一 | ein Achtel | एक बटा आठ | satu perlapan | однˈа вˈосьма | はちぶんのいち | un octavo | un huitième | um oitavo | sekizdˈe bir | un ottavo | 팔분의 일 | satu per delapan
  one_9 | one ninth | одна девятая | 九分之一 | ein Neuntel | एक बटा नौ | satu persembilan | однˈа дев'ˈята | きゅうぶんのいち | un noveno | un neuvième | um nono | dokuzdˈa bir | un nono | 구분의 일 | satu per sembilan
  one_10 | one tenth | одна десятая | 十分之一 | ein Zehntel | एक बटा दस | satu persepuluh | однˈа десˈята | じゅうぶんのいち | un décimo | un dixième | um décimo | onda bir | un decimo | 십분의 일 | satu per sepuluh
`);

/**
 * The first three are spoken between two numbers, "three … is less than … five", and `equal_to` also before a single one. Hindi and
 * Japanese turn the sentence round, so that their word for `less_than` means "bigger": "bigger than three is five". Korean says the
 * first two without any number. The others always stand alone.
 */
const comparisons = spokenWords(`
  less_than | is less than | меньше, чем | 小于 | ist kleiner als | से बड़ा है | kurang daripada | мˈенше, ніж | より おおきいのわ | es menor que | est plus petit que | é menor que | küçüktür | è minore di | 더 적어요 | kurang dari
  more_than | is more than | больше, чем | 大于 | ist größer als | से छोटा है | lebih daripada | бˈільше, ніж | より ちいさいのわ | es mayor que | est plus grand que | é maior que | büyüktür | è maggiore di | 더 많아요 | lebˈih dari
  equal_to | equals | столько же, сколько | 等于 | ist gleich | बराबर | sama dengan | стˈільки ж, скˈільки | イコール | es igual a | est égal à | é igual a | eşittir | è uguale a | 같아요 | sama dengˈan
  equal_both | both are equal | поровну | 一样多 | beide sind gleich | दोनों बराबर | sama banyak | пˈорівну | おなじ | son iguales | c'est pareil | são iguais | ikisi eşit | sono uguali | 똑같아요 | sama banyak
  less | less | меньше | 少了 | weniger | कम | kurang | мˈенше | すくない | menos | moins | menos | daha az | meno | 더 적어요 | lebˈih sedikit
  more | more | больше | 多了 | mehr | ज़्यादा | lebih | бˈільше | おおい | más | plusse | mais | daha çok | più | 더 많아요 | lebˈih banyak
`);

/** German, Russian and Ukrainian shapes have the genders that the cookie games give them. */
const shapes = spokenWords(`
  semicircle | semicircle | полукруг | 半圆形 | Halbkreis | आधा गोला | separuh bulatan | піукрˈуг | はんえん | semicírculo | demi-cercle | semicírculo | yarˈım daire | semicerchio | 반원 | setengˈah lingkaran
  rectangle | rectangle | прямоугольник | 长方形 | Rechteck | आयत | segi empat tepat | прямокˈутник | ながしかく | rectángulo | rectangle | retângulo | dikdörtgen | rettangolo | 직사각형 | persegˈi panjang
  star | star | звезда | 星星 | Stern | तारा | bintang | зˈірка | ほし | estrella | étoile | estrela | yıldˈız | stella | 별 | bintang
  triangle | triangle | треугольник | 三角形 | Dreieck | त्रिभुज | segi tiga | трикˈутник | さんかく | triángulo | triangle | triângulo | üçgen | triangolo | 세모 | segitiga
  square | square | квадрат | 正方形 | Quadrat | वर्ग | segi empat sama | куадрˈат | しかく | cuadrado | carré | quadrado | kare | quadrato | 네모 | persegˈi
  heart | heart | сердце | 爱心 | Herz | दिल | hati | сˈерце | ハート | corazón | cœur | coração | kalp | cuore | 하트 | hati
  romb | diamond | ромб | 菱形 | Raute | समचतुर्भुज | rombus | ромб | ひしがた | rombo | losange | losango | eşkenar dörtgen | rombo | 마름모 | belˈah ketupat
  oval | oval | овал | 椭圆形 | Ovˈal | अंडाकार | bujur | овˈал | だえん | óvalo | ovale | oval | oval | ovale | 타원 | oval
  circle | circle | круг | 圆形 | Kreis | गोला | bulatan | круг | まる | círculo | cercle | círculo | daire | cerchio | 동그라미 | lingkaran
  trapeze | trapezoid | трапеция | 梯形 | Trapˈez | समलंब | trapezium | трапˈеція | だいけい | trapecio | trapèze | trapézio | yamuk | trapezio | 사다리꼴 | trapesium
  pentagon | pentagon | пятиугольник | 五边形 | Fünfeck | पंचभुज | segi lima | п'ятикˈутник | ごかくけい | pentágono | pentagone | pentágono | beşgen | pentagono | 오각형 | segˈi lima
  hexagon | hexagon | шестиугольник | 六边形 | Sechseck | षट्भुज | segi enam | шестикˈутник | ろっかくけい | hexágono | hexagone | hexágono | altıgen | esagono | 육각형 | segˈi enˈam
`);

const praises = spokenWords(`
  correct_0 | Great! | Отлично! | 太棒了！ | Toll! | बहुत बढ़िया! | Hebat! | Чудˈово! | すごい！ | ¡Genial! | Génial ! | Ótimo! | Harika! | Ottimo! | 멋져요! | Hebat!
  correct_1 | Well done! | Молодец! | 做的好！ | Gut gemacht! | शाबाश! | Syabas! | Молодˈець! | よくできました！ | ¡Muy bien! | Bravo ! | Muito bem! | Aferin! | Ben fatto! | 잘했어요! | Bagus!
  correct_2 | Wonderful! | Чудесно! | 真棒！ | Wunderbar! | वाह! | Bagus sekali! | Прекрˈасно! | すばらしい！ | ¡Maravilloso! | Merveilleux ! | Maravilhoso! | Çok güzel! | Meraviglioso! | 훌륭해요! | Luar biasa!
  correct_3 | Super! | Супер! | 好极了！ | Super! | कमाल! | Bagus! | Сˈупер! | さいこう！ | ¡Súper! | Super ! | Incrível! | Süper! | Super! | 최고예요! | Kerˈen!
  correct_4 | Yes! | Да! | 对了！ | Ja! | हाँ! | Ya! | Так! | そうそう！ | ¡Sí! | Oui ! | Sim! | Evet! | Sì! | 딩동댕! | Ya!
  correct_5 | That's right! | Правильно! | 答对了！ | Richtig! | बिलकुल सही! | Betul! | Прˈавильно! | せいかい！ | ¡Correcto! | C'est juste ! | Certo! | Doğru! | Giusto! | 맞았어요! | Betˈul!
  correct_6 | Excellent! | Прекрасно! | 真厉害！ | Ausgezeichnet! | बहुत ख़ूब! | Cemerlˈang! | Відмˈінно! | おみごと！ | ¡Excelente! | Excellent ! | Excelente! | Mükemmel! | Eccellente! | 대단해요! | Sempurna!
  correct_7 | Good job! | Умница! | 真聪明！ | Prima! | बहुत अच्छा! | Pandai! | Розˈумниця! | じょうず！ | ¡Bien hecho! | Bien joué ! | Bom trabalho! | Bravo! | Bel lavoro! | 참 잘했어요! | Pintˈar!
  correct_8 | Fantastic! | Здˈорово! | 太好了！ | Klasse! | शानदार! | Luar biasa! | Клас! | やったね！ | ¡Fantástico! | Fantastique ! | Fantástico! | Muhteşem! | Fantastico! | 굉장해요! | Fantastis!
  correct_9 | Hooray! | Ура! | 好耶！ | Hurrˈa! | हुर्रे! | Hore! | Урˈа! | ばんざい！ | ¡Hurra! | Hourra ! | Viva! | Yaşasın! | Evviva! | 만세! | Horˈe!
`);

/** After a mistake: kind, and an invitation. */
const retries = spokenWords(`
  wrong_0 | Try again! | Попробуй ещё! | 再试一次！ | Versuch es noch mal! | फिर से कोशिश करो! | Cuba lagi! | Спрˈобуй ще! | もういちど！ | ¡Prueba otra vez! | Essaie encore ! | Tente de novo! | Tekrar dene! | Prova ancora! | 다시 해 봐요! | Coba lagi!
  wrong_1 | Not quite! | Не совсем! | 不太对！ | Nicht ganz! | ये नहीं! | Belum betul! | Не зоусˈім! | ちょっとちがうよ！ | ¡No del todo! | Pas tout à fait ! | Não é bem isso! | Tam olmadı! | Non proprio! | 조금 달라요! | Belˈum tepˈat!
  wrong_2 | Oops! | Ой! | 哎呀！ | Hoppla! | अरे! | Alamak! | Ой! | あれれ？ | ¡Uy! | Oupse ! | Opa! | Hoppala! | Ops! | 아이코! | Ups!
  wrong_3 | Almost! | Почти! | 差一点！ | Fast! | लग्भग सही! | Hampir! | Мˈайже! | おしい！ | ¡Casi! | Presque ! | Quase! | Az kaldı! | Quasi! | 아까워요! | Hampir!
  wrong_4 | Look again! | Посмотри ещё раз! | 再看看！ | Schau noch mal! | फिर से देखो! | Tengok lagi! | Подивˈись ще раз! | よくみてね！ | ¡Mira otra vez! | Regarde bien ! | Olhe de novo! | Tekrar bak! | Guarda ancora! | 다시 봐요! | Lihat lagi!
  wrong_5 | Let's see! | Давай посмотрим! | 我们来看看！ | Schauen wir mal! | चलो देखते हैं! | Mari kita lihat! | Давˈай подˈивимось! | みてみよう！ | ¡Vamos a ver! | Voyons voir ! | Vamos ver! | Bakalım! | Vediamo! | 같이 봐요! | Mari kita lihat!
  wrong_6 | One more time! | Ещё разок! | 再来一次！ | Noch einmal! | एक बार और! | Sekali lagi! | Ще разˈок! | もういっかい！ | ¡Una vez más! | Encore une fois ! | Mais uma vez! | Bir daha! | Ancora una volta! | 한 번 더! | Sekali lagi!
  wrong_7 | Try another one! | Поищи ещё! | 换一个试试！ | Such weiter! | दूसरा देखो! | Cuba yang lain! | Пошукˈай ще! | ほかのわどれかな？ | ¡Busca otro! | Cherche encore ! | Continue procurando! | Başkasını dene! | Cerca ancora! | 다른 걸 찾아봐요! | Coba yang lain!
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
