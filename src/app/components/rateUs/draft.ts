/*
 * Describes the five dialogs as plain data for the draft builder, without any logic of its own.
 * The object passed to `rateUsDraft` supplies the callbacks, and each button is wired to one of
 * them. The small builders nest: `enjoyPanel` fills a `panel`, and `answer` makes the large
 * buttons inside the panels. All five panels lie at the same position above one backdrop, so
 * whoever builds the draft has to keep at most one of them visible.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type Pair } from '#engine/draftBuilder/draftBuilder';
import type { RadioGroup } from '#engine/draftBuilder/widgets/radioGroup';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';
import { backdrop } from '../dialog/backdrop.ts';
import { bold, button, group, picture, text, WHITE, wrapped } from '../dialog/pieces.ts';

/**
 * These strings are both the names of the nodes in the draft and the keys under which `RateTalk`
 * finds them. Its `show` hides just the panels of this list, so a new dialog must be added here as
 * well.
 */
export const PANELS = ['notNowContainer', 'contactContainer', 'enjoyContainer', 'shareContainer', 'enjoyOkContainer'] as const;
export type Panel = (typeof PANELS)[number];
export type Nodes = Record<Panel, Container> & { rateUsRadioGroup: RadioGroup };

/** Callbacks of the dialogs' buttons. */
interface Answers {
  rateUsCloseClicked(): void;
  rateNotNowClicked(): void;
  rateYesClicked(): void;
  contactCloseClicked(): void;
  contactContactUsClicked(): void;
  contactRateUsClicked(): void;
  enjoyNoClicked(): void;
  enjoyYesClicked(): void;
  shareCloseClicked(): void;
  shareClicked(): void;
  enjoyOkClicked(): void;
  /**
   * The index counts the smileys from the left, from 0 to 4. Higher means happier.
   */
  rateUsStarsSelected(index: number): void;
}

/**
 * The stars grow from left to right, and the gaps between their centres grow with them: 200, 220,
 * then 240.
 */
const STARS = [
  { x: -360, scale: 0.65 },
  { x: -160, scale: 0.72 },
  { x: 60, scale: 0.8 },
  { x: 300, scale: 0.9 },
];
/**
 * Shared by the smileys, the empty marks and the check marks, so that the three stay aligned when
 * a column is moved.
 */
const SMILE_COLUMNS = [-460, -230, 0, 230, 460];

interface Look {
  frame: string;
  /**
   * Size before the panel's scale of 0.9 is applied.
   */
  size: [w: number, h: number];
  /** Width of each of the button's two ends, which are not stretched. */
  ends: number;
  fontSize: number;
  /**
   * Colour of the label's shadow. Without it, the label has none.
   */
  shadow?: number;
}

/**
 * One frame can serve buttons of different sizes: 'rateus_button_yes' is drawn at 380 x 130 for
 * `rateAnyway` and at 451 x 147 for `yes`.
 */
const LOOKS = {
  notNow: { frame: 'rateus_sure_button', size: [473, 165], ends: 40, fontSize: 48 },
  rate: { frame: 'rateus_not_now_button', size: [473, 165], ends: 150, fontSize: 68 },
  contact: { frame: 'rateus_contact_button', size: [460, 130], ends: 40, fontSize: 58, shadow: 0x00cfff },
  rateAnyway: { frame: 'rateus_button_yes', size: [380, 130], ends: 150, fontSize: 58, shadow: 0xe50099 },
  no: { frame: 'rateus_button_no', size: [451, 147], ends: 40, fontSize: 70, shadow: 0xb2b2b2 },
  yes: { frame: 'rateus_button_yes', size: [451, 147], ends: 150, fontSize: 70, shadow: 0xe50099 },
  share: { frame: 'rateus_button_share', size: [817, 139], ends: 0, fontSize: 74, shadow: 0x39e800 },
  ok: { frame: 'rateus_button_ok', size: [498, 139], ends: 150, fontSize: 70, shadow: 0xe50099 },
} satisfies Record<string, Look>;

/**
 * The angle of a quarter turn makes the shadow fall straight down. The empty object lets callers
 * spread the result without a check.
 */
const shadowed = (color?: number): StyleRecord => (color ? { dropShadow: { color, distance: 5, angle: Math.PI / 2 } } : {});

/**
 * Labels stay 30 clear of each side of the button, but are never wider than 430. For example,
 * `notNow` is 473 wide and allows 413, while `share` is 817 wide and is held to 430.
 */
function answer(name: string, label: { locKey: string } | { text: string }, look: Look, pos: Pair, click: () => void): DraftNode {
  const { frame, size, ends, fontSize, shadow } = look;
  // Buttons without fixed ends, such as `share`, get no fixed top and bottom either.
  const edge = ends && 72;
  return {
    type: DB.TEXT_BUTTON_9,
    name,
    ...label,
    frames: { out: frame },
    rect: { l: ends, r: ends, t: edge, b: edge },
    size,
    pos,
    textOffset: [0, -15],
    style: bold(fontSize, WHITE, { maxWidth: Math.min(430, size[0] - 60), ...shadowed(shadow) }),
    events: { click },
  };
}

/**
 * The background is interactive so that a tap on it does not reach the backdrop, which would close
 * the dialog. Positions of children are relative to the panel: a button at y 460 ends up at 460 *
 * 0.9 - 115 = 299.
 */
const panel = (name: Panel, background: string, closeAt: Pair, close: () => void, children: DraftNode[]): DraftNode =>
  group(
    name,
    [picture(background, [0, 55], { interactive: true }), button(`${name}Close`, 'rateus_exit_button', closeAt, close), ...children],
    {
      pos: [0, -115],
      scale: 0.9,
    },
  );

/**
 * The position is the middle of the text's left edge, so a longer translation grows equally
 * upwards and downwards.
 */
const paragraph = (key: string, pos: Pair, fontSize: number, width: number): DraftNode =>
  text(key, pos, bold(fontSize, 0x61afbc, { align: 'left', ...wrapped(width), maxHeight: 460 }), { anchor: [0, 0.5] });

const enjoyPanel = (name: Panel, talk: Answers, children: DraftNode[]): DraftNode =>
  panel(name, 'rateus_background_3', [-680, -350], talk.rateUsCloseClicked, [
    text('rate_us_enjoying_playing', [0, -200], CommonStyles.Style({ fontSize: 92, fill: WHITE, ...wrapped(780), ...shadowed(0x089915) })),
    ...children,
  ]);

/**
 * Smileys are numbered against the columns: the leftmost is 'rateus_smile_5' and the rightmost
 * 'rateus_smile_1'. The radio group comes last and at the height of the empty marks, so that its
 * check marks cover them.
 */
const smiles = (selection: (index: number) => void): DraftNode[] => [
  ...SMILE_COLUMNS.flatMap((x, i) => [
    picture('rateus_no_check', [x, 330]),
    picture(`rateus_smile_${5 - i}`, [x, 250], { anchor: [0.5, 1] }),
  ]),
  {
    type: DB.RADIO_GROUP,
    name: 'rateUsRadioGroup',
    pos: [0, 330],
    events: { selection },
    children: SMILE_COLUMNS.map((x, i) => ({
      type: DB.CLICKABLE_SPRITE,
      name: `donation_radio_button_${i}`,
      key: 'rateus_check',
      pos: [x, 0],
      anchor: 0.5,
    })),
  },
];

/** The five dialogs on a shared backdrop. */
export const rateUsDraft = (talk: Answers): DraftNode[] => [
  backdrop(talk.rateUsCloseClicked),
  panel('notNowContainer', 'privacy_policy_background', [-680, -330], talk.rateUsCloseClicked, [
    ...STARS.map(({ x, scale }) => picture('rateus_big_star', [x, 150], { scale })),
    text('rate_us_please_rate', [0, -130], bold(110, 0x1f9eab, { ...wrapped(1000), maxHeight: 300 })),
    answer('rateNotNowButton', { locKey: 'rate_us_not_now' }, LOOKS.notNow, [-260, 460], talk.rateNotNowClicked),
    answer('rateYesButton', { locKey: 'rate_us_rate' }, LOOKS.rate, [260, 460], talk.rateYesClicked),
  ]),
  panel('contactContainer', 'rateus_background_2', [-570, -260], talk.contactCloseClicked, [
    paragraph('rate_us_contact_text', [-420, 80], 64, 600),
    answer('unhappyNoButton', { locKey: 'rate_us_contact_now' }, LOOKS.contact, [-220, 450], talk.contactContactUsClicked),
    answer('unhappyYesButton', { locKey: 'rate_us_rate_us' }, LOOKS.rateAnyway, [250, 450], talk.contactRateUsClicked),
  ]),
  enjoyPanel('enjoyContainer', talk, [
    picture('rateus_pers_1', [-320, 200]),
    picture('rateus_pers_2', [320, 200]),
    answer('enjoyNoButton', { locKey: 'rate_us_no' }, LOOKS.no, [-290, 520], talk.enjoyNoClicked),
    answer('enjoyYesButton', { locKey: 'rate_us_yes' }, LOOKS.yes, [290, 520], talk.enjoyYesClicked),
  ]),
  panel('shareContainer', 'rateus_background_1', [-625, -210], talk.shareCloseClicked, [
    paragraph('rate_us_share_text', [-480, 70], 62, 700),
    answer('shareButton', { locKey: 'rate_us_share' }, LOOKS.share, [0, 410], talk.shareClicked),
  ]),
  enjoyPanel('enjoyOkContainer', talk, [
    ...smiles(talk.rateUsStarsSelected),
    answer('enjoyOkButton', { text: 'OK' }, LOOKS.ok, [0, 520], talk.enjoyOkClicked),
  ]),
];
