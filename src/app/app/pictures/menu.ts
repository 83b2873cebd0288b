/** Buttons and panels of the map, the settings, the exit menu, the gate for grown-ups and the frame around every game. */

import { glove } from '#components/helperHand/glove';
import { darker, inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { again, arrow, button, cross, cushion, door, gear, home, type Sign, tick } from '#workshop/scenery/button';
import { flower } from '#workshop/scenery/land';
import { panel } from '#workshop/scenery/panel';
import { flagFrames } from './flags.ts';

/**
 * Colours by meaning, shared by several buttons: `GO` is used for going on, for agreeing and for a
 * slider that is on, `NO` for closing and refusing. A change here alters all of them together.
 */
const GO = '#5cc84c',
  AGAIN = '#3fa9f0',
  HOME = '#ffc23d',
  LEAVE = '#ff7a4d',
  NO = '#f2605c',
  TOOLS = '#9a7bea';

/**
 * `more` is spread last, so it can add a scale or mirroring and would also replace the size or
 * shapes given before it.
 */
const frame = (w: number, h: number, shapes: Shape[], more?: Partial<Frame>): Frame => ({ size: [w, h], shapes, ...more });
/** Returns a large picture without fine lines. It is stored at a smaller scale, which makes no visible difference. */
const soft = (w: number, h: number, shapes: Shape[]) => frame(w, h, shapes, { scale: 0.6 });
/** Returns a small button for the upper edge of the screen. The picture includes the gap between the button and this edge. */
const tab = (color: string, sign: Sign, more?: Partial<Frame>) =>
  frame(230, 175, placed(button(204, 138, color, sign), { y: 10 }), { scale: 0.5, ...more });
/**
 * The button fills its picture completely, without the gap that `tab` leaves.
 */
const round = (color: string, sign: Sign, size = 270) => frame(size, size, button(size, size, color, sign));

const slider = (on: boolean): Shape[] => {
  // The knob and the sign swap sides with the state. When on, the knob is centred at 38 and covers
  // 5 to 71 of a track that ends at 80, while the tick sits at -38 in the free half. When off, the
  // knob is on the left and the cross on the right.
  const color = on ? GO : '#b9b3c9',
    x = on ? 38 : -38;
  return [
    { d: box(0, 0, 160, 76, 38), fill: darker(color, 0.1), lineColor: inkOf(color), line: 7, gloss: 0 },
    { d: ellipse(x, 0, 33), fill: '#ffffff', lineColor: inkOf(color), line: 7, shade: 0.5 },
    ...placed((on ? tick : cross)(inkOf(color)), { x: -x, scale: 0.34 }),
  ];
};

/**
 * Both states share the disc and the glove, so the hand stays in place when one picture replaces
 * the other. When off, a stroke is drawn across it twice: first white and 22 wide, then red and 12
 * wide, which leaves a white edge of 5 on either side. The order matters, because the wide stroke
 * would hide the narrow one.
 */
const hand = (on: boolean): Shape[] => [
  { d: ellipse(0, 0, 60), fill: on ? '#ffd24a' : '#b9b3c9', line: 7 },
  ...placed(glove, { x: -10, y: -46, scale: 0.33, turn: -12 }),
  ...(on
    ? []
    : [
        { d: 'M-44 44L44 -44', line: 22, lineColor: '#ffffff' },
        { d: 'M-44 44L44 -44', line: 12, lineColor: '#e2504c' },
      ]),
];

/** Flowers and grass at the bottom of the settings panel. */
const meadow: Shape[] = [
  { d: smooth('-330 400!, -330 270, -160 244, 40 284, 200 262, 330 240, 330 400!'), fill: '#8fd873', line: 0, shade: 0.4 },
  { d: smooth('-330 400!, -330 322, -120 312, 80 300, 330 322, 330 400!'), fill: '#74c95c', line: 0, shade: 0.4 },
  ...flower(-196, 290, 22, '#ffffff'),
  ...flower(-128, 322, 17, '#ffd1e3'),
  ...flower(150, 302, 22, '#ffe9a8'),
  ...flower(214, 326, 17, '#ffffff'),
];

/**
 * The keys are the names of the frames, and the map's sheet takes the exit and settings buttons
 * from here, so renaming those two affects it as well. In a `tab` picture, the button is 138 high
 * in a frame of 175 and sits 10 below the centre, which leaves 28.5 above it and 8.5 below, before
 * its outline. Both slider pictures have the same size, as have both hands, so a switch keeps its
 * place when its state changes.
 */
export const menu: Sheet = {
  zs2_btn_exit: tab(LEAVE, door),
  zs2_btn_settings: tab(TOOLS, gear),

  zs2_back_button: tab(HOME, home),
  zs2_btn_next: tab(GO, arrow, { mirrored: true }),
  zs2_btn_replay: tab(AGAIN, again),
  zs2_btn_next_round: round(GO, arrow),
  zs2_btn_replay_round: round(AGAIN, again),

  zs2_settings_background: soft(620, 730, [
    ...panel(620, 730, '#ffb93f', '#6f7fe6', 24, meadow),
    { d: box(0, -272, 300, 130, 60), fill: '#ffb93f', line: 8 },
    ...placed(gear(inkOf('#ffb93f')), { y: -274, scale: 0.92 }),
    ...[-58, 70].map((y): Shape => ({ d: `M-230 ${y}H230`, line: 5, lineColor: '#ffffff', alpha: 0.3 })),
  ]),
  zs2_close_button: frame(130, 130, button(130, 130, NO, cross, 62)),
  zs2_slider_on: frame(170, 86, slider(true)),
  zs2_slider_off: frame(170, 86, slider(false)),
  zs2_settings_helper_hand_on: frame(130, 130, hand(true)),
  zs2_settings_helper_hand_off: frame(130, 130, hand(false)),
  zs2_settings_button_lang: frame(240, 90, cushion(240, 90, '#4f5cc4')),
  zs2_settings_languge_slider: frame(46, 52, [{ d: smooth('-13 -18, -8 -20, 16 -4, 16 4, -8 20, -13 18'), fill: '#ffe14a', line: 6 }]),
  zs2_settings_lang_list_bg: soft(575, 700, panel(575, 700, '#ffb93f', '#5b66cc', 22)),
  ...flagFrames,

  zs2_popup_back: soft(800, 560, panel(800, 560, '#ffb93f', '#fff6df')),
  zs2_popup_btn_close: frame(130, 130, button(130, 130, NO, cross, 62)),
  zs2_exit_icon: frame(260, 220, [...placed(door('#7a4a34'), { x: -10, y: 0, scale: 2 })]),
  zs2_exit_menu_btn_ok: frame(230, 175, button(230, 175, GO, tick)),
  zs2_exit_menu_btn_no: frame(230, 175, button(230, 175, NO, cross)),

  zs2_blue_btn: soft(400, 240, cushion(400, 240, AGAIN)),
  zs2_orange_btn: soft(400, 240, cushion(400, 240, '#ff9a3c')),
  zs2_green_btn: soft(400, 240, cushion(400, 240, GO)),
};
