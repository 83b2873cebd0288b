/** Drawings and sounds that the cookie games share. */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, event, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import * as baking from '#workshop/scenery/baking';
import * as cookies from '#workshop/scenery/cookies';
import { tableTop } from '#workshop/scenery/furniture';
import { area } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { patch } from '#workshop/scenery/setting';
import { knock, later, pick, pop, slide, softer } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { plop, rolling, sizzle } from '#workshop/sound/kitchenSounds';
import { systemSounds } from '#workshop/sound/systemSounds';
import { colors, ROLL_OUT, TABLE_EDGE } from './config.ts';

export const PAINTS = colors.map((color) => `#${color.toString(16).padStart(6, '0')}`);

/** Returns a piece of the table top with its front edge and the shadow below. The game repeats it horizontally. */
export function table(wood: string, plank: number): Scene {
  const [w, edge] = [960, TABLE_EDGE - 22];
  const top: Shape = { ...area(-4, -4, w + 4, edge, wood, wood), inside: tableTop({ w, h: edge, wood, plank }).shapes };
  const rim = area(-4, edge - 24, w + 4, edge, lighter(wood, 0.4), darker(wood, 0.08), darker(wood, 0.3));
  return { w, h: TABLE_EDGE, shapes: [area(-4, edge - 2, w + 4, TABLE_EDGE, '#3c2a4e66', '#3c2a4e00'), top, rim] };
}

export const floor = (joints: string, first: string, second: string, size = 128): Scene => ({
  w: 2 * size,
  h: 2 * size,
  sky: [joints, joints],
  shapes: tiles(2, 2, { w: size, shade: 0.12, color: chequered(first, second) }),
});

/**
 * The left half of a woven rug with stripes and tassels. The game mirrors it for the right half. `wool` is the colour of the ground, and `stripes` are
 * those of the stripes, from the middle outwards.
 */
export function halfRug(wool: string, ...stripes: string[]): Frame {
  const [w, h] = [1240, 240];
  const stripe = (x: number, width: number, color: string) => patch(box(-x, 0, width, h, 0), color);
  const tassels = Array.from({ length: 17 }, (_, i) => `M0 ${(i - 8) * 14}h${-w / 2 - 24}`).join('');
  const woven = stripes.flatMap((color, i) => [stripe(150 + i * 160, 64, color), stripe(200 + i * 160, 12, color)]);
  const rug: Shape[] = [
    { d: tassels, line: 7, lineColor: darker(wool, 0.12) },
    ...baking.tableShadow(box(0, 0, w, h, 8), 5),
    { d: box(0, 0, w, h, 8), fill: wool, line: 0, shade: 0.15, inside: woven },
  ];
  return { size: [w / 2 + 40, h + 40], scale: 0.75, shapes: placed(rug, { x: w / 4 + 20 }) };
}

export const drawer = (wood: string, lining: string): Frame => ({
  size: [1200, 390],
  scale: 0.8,
  shapes: cookies.drawer(1100, 290, wood, lining),
});

export const pin = (paint: string, wood?: string, w = 960): Frame => ({
  size: [w + 17, 183],
  shapes: baking.rollingPin(w, 160, { paint, wood }),
});

/** A tray with baking paper. `y` is the offset of the tray from the centre of its frame. */
export const tray = (w: number, y: number, metal: string, h = 650): Frame => ({
  size: [w + 40, h + 50 + 2 * Math.abs(y)],
  scale: 0.7,
  shapes: placed([...baking.bakingTray(w, h, metal), ...baking.bakingPaper(w - 112, h - 52)], { y }),
});

const cookieFrame = (shapes: Shape[]): Frame => ({ size: [226, 226], shapes });

/** Returns a sheet for each form of cookie. `of` returns its frames. */
export const cookieSheets = (forms: Record<string, cookies.Form>, of: (name: string, form: cookies.Form) => Sheet): Record<string, Sheet> =>
  Object.fromEntries(Object.entries(forms).map(([name, form]) => [`cookies_${name}`, of(name, form)]));

/** Frames of a cookie in all its states, from the outline on the dough to the baked cookie, and of its cutter. */
export const cookieFrames = (name: string, form: cookies.Form, baked: string, cutter: Shape[]): Sheet => ({
  [`cookies_dot_${name}`]: cookieFrame(cookies.outlined(form)),
  [`cookies_fill_${name}`]: cookieFrame(cookies.pressed(form)),
  [`cookies_raw_${name}`]: cookieFrame(cookies.cookie(form, '#fdebc4')),
  [`cookies_fry_${name}`]: cookieFrame(cookies.cookie(form, baked)),
  [`cookies_shape_${name}`]: cookieFrame(cutter),
});

/** Frames of the cookie's holes, and of a glaze that the game tints. */
export const glazeFrames = (name: string, form: cookies.Form): Sheet => ({
  [`cookies_hole_${name}`]: cookieFrame(cookies.pricks(form)),
  [`${name}_glaze`]: cookieFrame(cookies.icing(form)),
  [`${name}_glare`]: cookieFrame(cookies.glare(form)),
});

export const particleFrames: Sheet = { particle_flour: baking.flourParticle, smoke_particle: baking.smokeParticle };

/** Outline of a drop of glaze. Its tip is on the right, where the tube's nozzle is. */
export const DROP = placed([{ d: sym('0 -52!, 20 -20, 38 14, 26 42, 0 50') }], { turn: 90 })[0]!.d;
export const dropLight: Shape = { d: ellipse(-18, -16, 14, 8), fill: '#ffffff', line: 0, alpha: 0.75 };
export const dropFrame = (...shapes: Shape[]): Frame => ({ size: [116, 90], shapes });

/** The x of a tube's wide end. With this value, the tube is short enough to fit next to the tray. */
const SHORT = -40;
export const tubeParts = (color: string, badge?: Shape[], ink?: string) => ({
  shadow: baking.tableShadow(baking.tubeBody(SHORT)),
  ...baking.tubeParts(color, badge, { ink, end: SHORT }),
});

/** Returns the frame for one of the `tubeParts`. All these frames have the same size, so that the parts fit on top of each other. */
export const tubeFrame = (shapes: Shape[]): Frame => ({ size: [250, 170], shapes: placed(shapes, { x: 112, scale: 0.72 }) });

const grey = tubeParts('#ededed', [], '#4a4458');

/** Frames of a tube and its drop, which the game tints. */
export const tubeFrames: Sheet = {
  TUBIK: tubeFrame(grey.shadow),
  ETIKETKA: tubeFrame(grey.body),
  BLIKI_TYUBIK: tubeFrame(grey.trim),
  GLAZUR: dropFrame({ d: DROP, fade: ['#ffffff', '#dedede'], shade: 0, line: 5, lineColor: '#8c8c8c' }),
  BLIKI_GLAZUR: dropFrame(dropLight),
};

const STEPS = 12;
const flat = (name: string, shapes: Shape[]) => ({ name, at: [0, 0] as const, shapes, hidden: true });

/**
 * A lump of dough that is rolled out in two seconds. It emits "pause" after each step, so that the game can wait for the rolling pin. Flatter dough
 * fades in during a step, while the pin moves.
 */
export const testo: Prop = {
  name: 'testo',
  scale: 1.2,
  parts: [
    { name: 'lump', at: [0, 0], shapes: [...baking.tableShadow(ellipse(0, 0, 146)), ...baking.dough(150, 1)] },
    flat('cake', cookies.doughSheet(560, 420, 2.4)),
    flat('sheet', cookies.doughSheet(884, 516)),
  ],
  clips: {
    [ROLL_OUT]: clip(
      2,
      move({
        'lump.wide': '0 1, 0.17 1.16, 0.33 1.22, 0.5 1.42, 0.67 1.45',
        'lump.high': '0 1, 0.17 1.02, 0.33 1.16, 0.5 1.18, 0.67 1.27',
        'cake.wide': '0.5 0.76, 0.67 0.82, 0.83 0.98, 1 1.03, 1.17 1.18, 1.33 1.23',
        'cake.high': '0.5 0.84, 0.67 0.95, 0.83 0.95, 1 1.06, 1.17 1.06, 1.33 1.11',
        'sheet.wide': '1.17 0.75, 1.33 0.79, 1.5 0.87, 1.67 0.9, 1.83 0.98, 2 1',
        'sheet.high': '1.17 0.86, 1.33 0.91, 1.5 0.9, 1.67 0.97, 1.83 0.95, 2 1',
      }),
      // biome-ignore format: a row for each
      { show: {
        lump: [[0, 'lump'], [0.67, null]],
        cake: [[0, null], [0.53, 'cake'], [1.33, null]],
        sheet: [[0, null], [1.2, 'sheet']],
      }, tint: {
        cake: [[0.53, 'ffffff00'], [0.67, 'ffffffff']],
        sheet: [[1.2, 'ffffff00'], [1.33, 'ffffffff']],
      } },
      ...Array.from({ length: STEPS - 1 }, (_, i) => event((2 * (i + 1)) / STEPS, 'pause')),
    ),
  },
};

const { flour, smoke } = baking.bakingEmitters;
const plume = (start: number, end: number, rise: number, maxSpeed: number) => ({
  ...smoke,
  alpha: { start: 0.05, end: 0.001 },
  scale: { start, end, minimumScaleMultiplier: 2 },
  acceleration: { x: -5, y: -rise },
  maxSpeed,
  lifetime: { min: 0.5, max: 1.2 },
  emitterLifetime: 1.2,
  maxParticles: 500,
});

export const cookieEmitters = {
  flour: { ...flour, frequency: 0.001 },
  smokeBig: plume(0.1, 0.2, 100, 150),
  smokeSmall: plume(0.08, 0.15, 80, 130),
};

export const cookieSounds = {
  pizza_enter: plop(),
  box_open: [...softer(0.7, slide(0.6)), ...later(0.72, softer(0.6, knock(0.6)))],
  rolling_pin: rolling(),
  system_slide: systemSounds.system_slide,
  // This sound is quieter than in other games, because it is heard eight times in a row.
  system_correct_short: softer(0.45, systemSounds.system_correct_short),
  choise_tap: softer(0.7, pick()),
  system_drop: pop(0.7),
  system_cling_single: softer(0.6, systemSounds.system_cling_single),
  pizza_baking: sizzle(3.1),
};

/** Returns the files that every cookie game needs: its pictures and the sounds above. */
export const cookiePack = (images: string, audio: string): string[] => [`${images}*`, ...soundFiles(audio, cookieSounds)];

/** A glazed cookie, for an icon. */
export const glazed = (form: cookies.Form, baked: string, paint: string): Shape[] => [
  ...cookies.cookie(form, baked),
  ...cookies.icing(form, paint),
  ...cookies.glare(form),
];
