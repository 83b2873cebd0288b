import type { Art } from '#workshop/art';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, puffs, smooth, softStar, thick } from '#workshop/drawing/path';
import { arrow, button, cross, cushion } from '#workshop/scenery/button';
import { titleBand } from '#workshop/scenery/panel';
import { flat, groundShadow, soft } from '#workshop/scenery/plain';
import { writtenTexts } from '#workshop/speech/words';

const candle = (x: number, fill: string): Shape[] => [
  { d: box(x, -52, 18, 60, 6), fill, line: 6 },
  { d: smooth(`${x} -122!, ${x + 12} -98, ${x} -86, ${x - 12} -98`), fill: '#ffd53d', line: 5, lineColor: '#e0762c' },
];

const cake: Shape[] = [
  groundShadow(0, 112, 250),
  { d: box(0, 100, 270, 22, 11), fill: '#cfeaff', line: 7 },
  ...candle(-56, '#3fa9f0'),
  ...candle(0, '#5cc84c'),
  ...candle(56, '#9a7bea'),
  {
    d: box(0, 30, 220, 120, 26),
    fill: '#f5c27a',
    line: 8,
    inside: [
      flat(0, 56, 230, 16, '#fff6df'),
      { d: puffs(0, -14, 1, [-92, 0, 34], [-46, 6, 32], [0, 0, 34], [46, 8, 32], [92, 0, 34]), fill: '#ff8fc0', line: 5 },
    ],
  },
];

const CONFETTI: [outline: string, color: string][] = [
  [softStar(5, 30, 16), '#ffe08a'],
  [thick('M-36 0q12 -24 24 0t24 0t24 0', 12), '#a8dcff'],
  [ellipse(0, 0, 17), '#b9e8a0'],
  [ellipse(0, 0, 13), '#ffb8d6'],
  [polygon([0, -22], [22, 16], [-22, 16]), '#d3c2ff'],
  [thick('M-26 10q26 -40 52 0', 12), '#ffc9a0'],
  [box(0, 0, 42, 14, 7), '#b4ece4'],
];

export default {
  sheets: {
    'img/atlases/ageSurvey/age_survey': {
      age_survey_title_bg: titleBand('#9a7bea'),
      ...Object.fromEntries(CONFETTI.map(([d, color], i) => [`age_survey_item_${i}`, { size: [92, 70], shapes: [soft(d, color, 0.3)] }])),
      age_survey_number_place: { size: [68, 110], shapes: [flat(0, 46, 62, 12, '#b9b3c9', 6)] },
      age_survey_close_button: { size: [96, 96], shapes: button(96, 96, '#f2605c', cross, 46) },
      age_survey_button_arrow: { size: [160, 130], mirrored: true, shapes: button(160, 130, '#3fa9f0', arrow) },
      age_survey_button_ok: { size: [420, 150], shapes: cushion(420, 150, '#5cc84c') },
      age_survey_cake: { size: [300, 280], shapes: cake },
    },
  },
  texts: writtenTexts(`
    | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
    age_survey_please_enter_age | Please choose your year of birth | Выберите год своего рождения | 请选择您的出生年份 | Bitte wählen Sie Ihr Geburtsjahr | कृपया अपना जन्म वर्ष चुनें | Sila pilih tahun lahir anda | 請選擇您的出生年份 | Оберіть рік свого народження | 生まれた年を選んでください | Elige tu año de nacimiento | Choisissez votre année de naissance | Escolha o ano em que você nasceu | Lütfen doğum yılınızı seçin | Scegli il tuo anno di nascita | 태어난 해를 선택해 주세요 | Pilih tahun lahir Anda
    privacy_policy_title_case | Privacy Policy | Политика конфиденциальности | 隐私政策 | Datenschutzerklärung | निजता नीति | Dasar Privasi | 隱私權政策 | Політика конфіденційності | プライバシーポリシー | Aviso de privacidad | Politique de confidentialité | Política de Privacidade | Gizlilik Politikası | Informativa sulla privacy | 개인정보 처리방침 | Kebijakan Privasi
  `),
} satisfies Art;
