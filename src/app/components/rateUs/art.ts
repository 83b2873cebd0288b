/*
 * Draws the pictures of the rating dialogs and lists their texts in 16 languages. The default
 * export maps frame names to shapes built by small helpers, so frames of one kind differ just in
 * size, colour or mood. Coordinates start at the centre of a frame with y pointing down, and later
 * shapes lie over earlier ones. The two food characters come from `foodPortrait`, which throws on
 * an unknown name, so a misspelt one fails as soon as this module loads.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Art } from '#workshop/art';
import { darker, inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed, type Spot } from '#workshop/figures/pose';
import { button, cross, cushion, tick } from '#workshop/scenery/button';
import { shinyStar } from '#workshop/scenery/emblems';
import { panel } from '#workshop/scenery/panel';
import { groundShadow } from '#workshop/scenery/plain';
import { writtenTexts } from '#workshop/speech/words';

const RIM = '#ffb93f';
const CREAM = '#fff6df';
const PINK = '#ff6fb5';

/** A button with a thick lower edge, which makes it look raised. Its label is slightly above the centre. */
const key = (w: number, h: number, color: string): Frame => ({
  size: [w, h],
  stretched: true,
  shapes: [
    { d: box(0, 8, w - 8, h - 24, 56), fill: darker(color, 0.3), line: 6, lineColor: inkOf(color), gloss: 0 },
    ...placed(cushion(w, h - 18, color), { y: -9 }),
  ],
});

/**
 * The portrait stands on its origin, so `x` and `y` are the place of the feet, and the figure
 * extends upwards from there. At scale 0.66 it is about 600 * 0.66 = 396 high: with `y` 205 it
 * reaches from 205 up to about -191, which fits a frame 500 high. The shadow comes first to lie
 * behind the figure and shrinks by the same scale.
 */
function standing(name: string, mood: 'face' | 'joy', spot: Required<Pick<Spot, 'x' | 'y' | 'scale'>>): Shape[] {
  const figure = foodPortrait(name);
  return [groundShadow(spot.x, spot.y, 420 * spot.scale), ...placed([...figure.body, ...figure[mood]], spot)];
}

/** Draws a smiley. `joy` ranges from -1 (sad) to 1 (happy). */
function smile(r: number, fill: string, joy: number): Frame {
  const ink = inkOf(fill);
  // Below 1 the mouth is a single curve whose middle lies 28 * `joy` under its ends. At -1 the
  // ends are at 52 and the middle at 24, an arch that looks sad. At 0 it is a straight line at 40,
  // and at 0.7 the ends are at 31.6 and the middle at 51.2. Exactly 1 selects an open mouth from
  // 18 down to 72, with a tongue centred on its lower edge.
  const mouth: Shape =
    joy < 1
      ? { d: `M-40 ${40 - 12 * joy}q40 ${56 * joy} 80 0`, line: 11, lineColor: ink }
      : {
          d: 'M-50 18h100q-6 54 -50 54t-50 -54Z',
          fill: '#8c2f4a',
          line: 9,
          lineColor: ink,
          gloss: 0,
          inside: [{ d: ellipse(0, 72, 30, 22), fill: '#ff8fa3', line: 0 }],
        };
  // The white highlight follows the dark ellipse so that it lies on top. It is shifted to the
  // upper left in both eyes, as if lit from one side.
  const eye = (x: number): Shape[] => [
    { d: ellipse(x, -22, 12, 17), fill: ink, line: 0 },
    { d: ellipse(x - 4, -29, 4.5), fill: '#ffffff', line: 0 },
  ];
  // The face is drawn with radius 100 and then scaled, so the eyes and mouth keep their
  // proportions at any `r`. The extra 14 leave 7 on each side for the outline: `r` 66 gives a
  // frame of 146 and a scale of 0.66.
  return {
    size: [2 * r + 14, 2 * r + 14],
    shapes: placed([{ d: ellipse(0, 0, 100), fill, line: 9, shine: 0.8 }, ...eye(-34), ...eye(34), mouth], { scale: r / 100 }),
  };
}

/**
 * The shapes in `inside` use the panel's own coordinates. In a panel 1340 wide, the strawberry at
 * `x` 420 stands in the right half, which leaves the left free.
 */
const background = (w: number, h: number, ground: string, inside: Shape[]): Frame => ({
  size: [w, h],
  scale: 0.7,
  shapes: panel(w, h, RIM, ground, 34, inside),
});
/**
 * Both states of the check mark share this disc, so they differ only in fill and tick.
 */
const mark = (fill: string): Shape => ({ d: ellipse(0, 0, 48), fill, line: 8, lineColor: '#2f6b34', shade: 0.4 });

export default {
  sheets: {
    'img/atlases/rateus/rateus': {
      rateus_background_1: background(1340, 680, CREAM, standing('strawberry', 'joy', { x: 420, y: 190, scale: 0.52 })),
      rateus_background_2: background(1240, 760, CREAM, standing('pear', 'face', { x: 370, y: 210, scale: 0.52 })),
      rateus_background_3: background(1460, 900, '#63c95a', [{ d: ellipse(0, 520, 1100, 420), fill: '#8fdc78', line: 0 }]),
      rateus_big_star: { size: [290, 290], shapes: shinyStar(0, 0, 134) },
      rateus_exit_button: { size: [120, 120], shapes: button(120, 120, '#f2605c', cross, 58) },
      rateus_sure_button: key(473, 165, '#9a7bea'),
      rateus_not_now_button: key(473, 165, '#5cc84c'),
      rateus_contact_button: key(460, 147, '#2f8fe0'),
      rateus_button_no: key(451, 147, '#8b86a3'),
      rateus_button_yes: key(451, 147, PINK),
      rateus_button_ok: key(498, 147, PINK),
      rateus_button_share: key(817, 139, '#3aa845'),
      rateus_pers_1: { size: [460, 500], shapes: standing('pear', 'face', { x: 0, y: 205, scale: 0.66 }) },
      rateus_pers_2: { size: [460, 500], shapes: standing('strawberry', 'joy', { x: 0, y: 205, scale: 0.66 }) },
      rateus_no_check: { size: [130, 130], shapes: [mark('#ffffff')] },
      rateus_check: { size: [130, 130], shapes: [mark(PINK), ...placed(tick(inkOf(PINK)), { scale: 0.6 })] },
      rateus_smile_5: smile(66, '#f2807c', -1),
      rateus_smile_4: smile(74, '#ffa45c', -0.5),
      rateus_smile_3: smile(82, '#ffc95c', 0),
      rateus_smile_2: smile(92, '#ffd84a', 0.7),
      rateus_smile_1: smile(104, '#ffe23d', 1),
    },
  },
  texts: writtenTexts(`
    | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
    rate_us_please_rate | Please rate our games! | Оцените наши игры! | 请给我们评分！ | Bitte bewerten Sie uns! | कृपया हमें रेटिंग दें! | Sila nilai permainan kami! | 請給我們評分！ | Оцініть наші ігри! | 評価をお願いします | ¡Califica nuestros juegos! | Notez nos jeux ! | Avalie nossos jogos! | Lütfen bizi değerlendirin! | Valuta i nostri giochi! | 앱을 평가해 주세요! | Beri nilai permainan kami!
    rate_us_not_now | Not now | Не сейчас | 以后再说 | Nicht jetzt | अभी नहीं | Bukan sekarang | 以後再說 | Не зараз | あとで | Ahora no | Plus tard | Agora não | Şimdi değil | Non ora | 나중에 | Nanti saja
    rate_us_rate | Rate | Оценить | 评分 | Bewerten | रेटिंग दें | Nilai | 評分 | Оцінити | 評価する | Calificar | Noter | Avaliar | Değerlendir | Valuta | 평가하기 | Beri nilai
    rate_us_contact_text | We are sorry! Tell us what we can do better. | Нам жаль! Расскажите, что нам улучшить. | 很抱歉！请告诉我们哪里可以改进。 | Das tut uns leid! Was können wir besser machen? | हमें खेद है! बताइए, हम क्या बेहतर कर सकते हैं। | Maafkan kami! Apakah yang boleh kami perbaiki? | 很抱歉！請告訴我們哪裡可以改進。 | Нам шкода! Розкажіть, що нам поліпшити. | 申し訳ありません。ご意見をお聞かせください。 | ¡Lo sentimos! Dinos qué podemos mejorar. | Nous sommes désolés ! Que pouvons-nous améliorer ? | Sentimos muito! Diga o que podemos melhorar. | Üzgünüz! Neyi daha iyi yapabiliriz? | Ci dispiace! Dicci cosa possiamo migliorare. | 죄송합니다! 개선할 점을 알려 주세요. | Maaf! Apa yang bisa kami perbaiki?
    rate_us_contact_now | Write to us | Написать нам | 联系我们 | Uns schreiben | हमें लिखें | Hubungi kami | 聯絡我們 | Написати нам | 問い合わせる | Escríbenos | Nous écrire | Fale conosco | Bize yazın | Scrivici | 문의하기 | Hubungi kami
    rate_us_rate_us | Rate us | Оценить | 去评分 | Bewerten | रेटिंग दें | Nilai kami | 去評分 | Оцінити | 評価する | Califícanos | Nous noter | Avaliar | Puan verin | Valutaci | 평가하기 | Beri nilai
    rate_us_enjoying_playing | Do you enjoy playing? | Вам нравится играть? | 玩得开心吗？ | Macht das Spielen Freude? | क्या खेलने में मज़ा आ रहा है? | Seronok bermain? | 玩得開心嗎？ | Вам подобається грати? | 楽しんでいますか？ | ¿Les gusta jugar? | Vous aimez nos jeux ? | Estão gostando de jogar? | OYNAMAK KEYİFLİ\u00a0Mİ? | Vi piace giocare? | 재미있게 놀고 있나요? | Senang bermain?
    rate_us_no | No | Нет | 不开心 | Nein | नहीं | Tidak | 不開心 | Ні | いいえ | No | Non | Não | Hayır | No | 아니요 | Tidak
    rate_us_yes | Yes | Да | 开心 | Ja | हाँ | Ya | 開心 | Так | はい | Sí | Oui | Sim | Evet | Sì | 네 | Ya
    rate_us_share_text | Thank you! Would your friends like these games too? | Спасибо! Может, эти игры понравятся и вашим друзьям? | 谢谢！把这些游戏推荐给朋友吧！ | Danke! Hätten auch Ihre Freunde Spaß an diesen Spielen? | धन्यवाद! क्या आपके दोस्तों को भी ये खेल पसंद आएँगे? | Terima kasih! Kongsikan permainan ini dengan rakan anda. | 謝謝！把這些遊戲推薦給朋友吧！ | Дякуємо! Може, ці ігри сподобаються й вашим друзям? | ありがとうございます！お友だちにも教えてあげませんか？ | ¡Gracias! ¿A tus amigos también les gustarían estos juegos? | Merci ! Ces jeux plairaient-ils aussi à vos amis ? | Obrigado! Seus amigos também gostariam destes jogos? | Teşekkürler! Arkadaşlarınız da bu oyunları sever mi? | Grazie! Questi giochi piacerebbero anche ai tuoi amici? | 감사합니다! 친구들에게도 이 게임을 알려 주세요. | Terima kasih! Bagikan permainan ini kepada teman Anda.
    rate_us_share | Share | Поделиться | 分享 | Teilen | शेयर करें | Kongsi | 分享 | Поділитися | シェアする | Compartir | Partager | Compartilhar | Paylaş | Condividi | 공유하기 | Bagikan
  `),
} satisfies Art;
