/*
 * Describes the pictures, sounds and texts of the balloon game as data from which its files are
 * made. The colour names tie the parts together: the same keys name the balloons in the sheet, the
 * moving parts of the icon and the spoken wishes. The default export assigns a path to each result
 * and groups the files that the game loads into packs. The scene and the config refer to these
 * paths and names as plain strings, so a renamed key must be changed there, too.
 */
import type { Art } from '#workshop/art';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { toyBalloon } from '#workshop/scenery/fair';
import { icon } from '#workshop/scenery/icon';
import { bush, meadow } from '#workshop/scenery/land';
import { flat, groundShadow } from '#workshop/scenery/plain';
import { correct, later, pop } from '#workshop/sound/effects';
import { inFolder, spoken, spokenWords, writtenTexts } from '#workshop/speech/words';

const INK = '#5a2430';
/**
 * The order matters for the icon, which takes the position of each balloon by index: red is on the
 * left, yellow in the middle and blue on the right. The keys are also the part names that the
 * icon's `swing` calls refer to.
 */
const COLORS = { red: '#ff5d5d', yellow: '#ffd53d', blue: '#2f78f0' };

/** Returns a balloon with its string. The origin is the centre of its face, and the string ends 360 px below. */
const balloon = (fill: string): Shape[] => [
  { d: 'M0 130q22 58 0 115t0 115', line: 6, lineColor: '#8a6a7a' },
  ...placed(toyBalloon(fill, 13), { scale: 0.8 }),
  { d: ellipse(-34, -10, 11, 16), fill: INK, line: 0 },
  { d: ellipse(34, -10, 11, 16), fill: INK, line: 0 },
  { d: 'M-26 26q26 30 52 0', line: 9, lineColor: INK },
];

const puff = (x: number, y: number, r: number): Shape => ({
  d: ellipse(x, y, r),
  fill: '#ffffff',
  line: 7,
  lineColor: '#8aa4cc',
  shade: 0,
});

/**
 * The balloons are 740 high because the string ends 360 below the origin, which leaves 10 to the
 * edge. The big puff has to hold the wished balloon, which the draft places at y = -121 with a
 * scale of 0.62: its string ends at -121 + 0.62 * 360, about 102, and the puff ends at -50 + 165 =
 * 115.
 */
const things: Sheet = {
  red: { size: [260, 740], shapes: balloon(COLORS.red) },
  yellow: { size: [260, 740], shapes: balloon(COLORS.yellow) },
  blue: { size: [260, 740], shapes: balloon(COLORS.blue) },
  thought: { size: [360, 480], shapes: [puff(0, -50, 165), puff(-104, 142, 24), puff(-140, 196, 14)] },
  shadow: { size: [320, 60], shapes: [groundShadow(0, 0, 150)] },
};

/** The icon on the map: three swaying balloons. */
const plate = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [flat(0, 130, 280, 70, '#8fd35e'), bush(-80, 120, 0.7, '#6cc455')],
  parts: Object.entries(COLORS).map(([name, fill], i) => ({
    name,
    at: [0, 110],
    shapes: placed(balloon(fill), { x: [-70, 0, 70][i], y: [-10, -40, -5][i], scale: 0.36 }),
  })),
  play: clip(2, swing('red.turn', 0, 2, 2, 8), swing('yellow.turn', 0, 2, 2, -6), swing('blue.turn', 0, 2, 2, 8)),
});

/**
 * The cells of a row belong to the languages in the heading by position. The row's key is used
 * again below, where the same names are also spoken.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_threeBalloons | Balloons | Шарики | 气球 | Ballons | गुब्बारे | Belon | 氣球 | Кульки | ふうせん | Globos | Ballons | Balões | Balonlar | Palloncini | 풍선 | Balon
`);

/**
 * Each key becomes the name of a sound file and must equal the name of a balloon in the draft,
 * because the game says a wish by the balloon's label. The language codes differ from those of the
 * written texts, and there is one column for Chinese instead of two.
 */
const wishes = spokenWords(`
  | en | ru | ch | de | hi | ms | uk | ja | es | fr | pt | tr | it | ko | id
  red | The red balloon, please! | Красный шарик, пожалуйста! | 请给我红色的气球！ | Den roten Ballon, bitte! | मुझे लाल गुब्बारा दो! | Tolong beri belon merah! | Червону кульку, будь ласка! | あかい ふうせん、ちょうだい！ | ¡El globo rojo, por favor! | Le ballon rouge, s'il te plaît ! | O balão vermelho, por favor! | Kırmızı balon, lütfen! | Il palloncino rosso, per favore! | 빨간 풍선 주세요! | Tolong ambilkan balon merah!
  yellow | The yellow balloon, please! | Жёлтый шарик, пожалуйста! | 请给我黄色的气球！ | Den gelben Ballon, bitte! | मुझे पीला गुब्बारा दो! | Tolong beri belon kuning! | Жовту кульку, будь ласка! | きいろい ふうせん、ちょうだい！ | ¡El globo amarillo, por favor! | Le ballon jaune, s'il te plaît ! | O balão amarelo, por favor! | Sarı balon, lütfen! | Il palloncino giallo, per favore! | 노란 풍선 주세요! | Tolong ambilkan balon kuning!
  blue | The blue balloon, please! | Синий шарик, пожалуйста! | 请给我蓝色的气球！ | Den blauen Ballon, bitte! | मुझे नीला गुब्बारा दो! | Tolong beri belon biru! | Синю кульку, будь ласка! | あおい ふうせん、ちょうだい！ | ¡El globo azul, por favor! | Le ballon bleu, s'il te plaît ! | O balão azul, por favor! | Mavi balon, lütfen! | Il palloncino blu, per favore! | 파란 풍선 주세요! | Tolong ambilkan balon biru!
`);

/**
 * The packs list files by their finished names, with extensions, while the entries above them have
 * none. The icon and the spoken name are in neither pack. `satisfies` checks the structure without
 * widening the type of the object.
 */
export default {
  pictures: { 'img/threeBalloons/meadow': meadow },
  sheets: { 'img/threeBalloons/things': things },
  skeletons: { 'img/threeBalloons/icon': plate },
  effects: inFolder('audio/threeBalloons/', { given: correct(), icon: [...pop(), ...later(0.4, pop(1.2)), ...later(0.8, pop(1.4))] }),
  texts,
  words: inFolder('audio/threeBalloons/<lang>/', { name: spoken(texts.minigame_threeBalloons!), ...wishes }),
  packs: {
    'img/threeBalloons/game': ['img/threeBalloons/meadow.png', 'img/threeBalloons/things.*', 'audio/threeBalloons/given.mp3'],
    'audio/threeBalloons/<lang>/wishes': Object.keys(wishes).map((wish) => `audio/threeBalloons/<lang>/${wish}.mp3`),
  },
} satisfies Art;
