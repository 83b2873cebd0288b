/*
 * Builds one prop as a list of parts that hang on each other. Most parts sit on `body`, so moving
 * that one part lifts the whole figure, while turning `ladder` carries only the rails, the rungs
 * and the place at their lower end. `trim` follows the white parts in the list, because it paints
 * the outline, the window and the number plate over them. Shapes use the coordinates of the whole
 * figure, so a part's `at` is an anchor and does not shift them. The final `scale: 1` replaces the
 * 0.8 that `figure` sets.
 */
import { friendPortrait } from '#components/friend/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { roll, rotorBlades } from '#workshop/scenery/vehicle';
import { CREAM, figure, GLASS, line, onBody, RED, YELLOW } from './parts.ts';

/** Returns a white shape. The game tints it, because the helicopter has another colour in each turn. */
const paint = (d: string): Shape => ({ d, fill: '#ffffff', line: 8, shade: 0.8, gloss: 0 });
const STEEL = '#c5cee0';
/**
 * Both rotors share these blade sizes. Only their position and reach differ, 48 at the tail and
 * 216 on the mast.
 */
const BLADES = { wide: 22, line: 7 };
/**
 * The x of the doorway. The ladder, the door, its opening and both places for a character are
 * measured from it, so they move together.
 */
const DOOR = -98;
/**
 * Used as the white shape and again in `trim` with a transparent fill, so that belly and sheen
 * follow the very same outline.
 */
const BODY = smooth(
  '40 -124, 130 -116, 204 -58, 234 30, 212 128, 140 162, 40 168, -70 162, -136 124, -152 62, -196 30, -286 4!, -286 -36!, -172 -42, -110 -70, -50 -112',
);
/** The lower part of the body, which has the same colour in each turn. */
const BELLY: Shape = { d: 'M-170 132Q-60 142 40 134T250 92V190H-170Z', fill: CREAM, line: 6, lineColor: '#ffffff', shade: 0.4 };
/**
 * Both strokes are translucent, so that they suit whatever tint the body has.
 */
const SHEEN: Shape[] = [
  { d: 'M-266 -20Q-160 -26 -106 -54Q-50 -96 30 -108', line: 13, lineColor: '#ffffff', alpha: 0.65, blur: 3 },
  { d: 'M120 176Q226 150 246 20', line: 30, lineColor: '#4b2350', alpha: 0.16, blur: 8 },
];
/**
 * Height of the main rotor. The mast starts at y = -120, just below the roof at -124, and is
 * listed before the body, which covers its foot.
 */
const MAST = -176;

const pilot = friendPortrait('panda');
/**
 * Six rungs from y = 220 to 520. Each runs from x = -142 to -54, 10 units beyond the rails at -132
 * and -64. The place at the ladder's end, y = 522, fits the last rung.
 */
const rungs = Array.from({ length: 6 }, (_, i) => `M${DOOR - 44} ${220 + 60 * i}h88`).join('');

/**
 * The helicopter, which faces right. It is short, so that it hides few characters. The plate with the number covers most of it, so that the child can
 * read the number.
 */
export const helicopter: Prop = {
  ...figure(
    'helicopter',
    [
      { name: 'body', at: [0, 0] },
      onBody('ladder', [DOOR, 130]),
      {
        name: 'LESTNICA',
        at: [DOOR, 130],
        on: 'ladder',
        shapes: [...rod(`M${DOOR - 34} 130V530M${DOOR + 34} 130V530`, 7, CREAM), ...rod(rungs, 13, '#ffb13d')],
      },
      onBody('mast', [0, 0], rod(`M40 -120V${MAST}`, 18, STEEL)),
      onBody('skids', [0, 0], rod('M-30 150L-40 200M140 150L150 200M-66 202H180Q222 202 234 176', 11, STEEL)),
      onBody('VERTOLYOT_FRONT', [0, 0], [paint(smooth('-246 -22!, -268 -104!, -306 -108!, -302 -16, -306 36!, -276 36!'))]),
      onBody('VERTOLET_FRONT', [0, 0], [paint(box(36, -122, 130, 56, 26))]),
      onBody('Korpus', [0, 0], [paint(BODY)]),
      onBody('Dver', [0, 0], [paint(box(DOOR, 60, 66, 132, 26))]),
      onBody(
        'trim',
        [0, 0],
        [
          { d: BODY, fill: '#ffffff00', line: 0, inside: [BELLY, ...SHEEN] },
          line(BODY, 8),
          { d: box(DOOR, 60, 42, 106, 18), fill: '#5b4a78', line: 0 },
          {
            d: smooth('16 -16!, 22 -94, 58 -114, 130 -108, 190 -60, 219 -16!'),
            fill: GLASS,
            line: 8,
            shade: 0.15,
            inside: placed([...pilot.body, ...pilot.face], { x: 116, y: -7, scale: 0.25 }),
          },
          { d: ellipse(213, 84, 12, 17), fill: '#fff3a8', line: 6 },
          { d: box(45, 69, 206, 158, 46), fill: '#fffdf8', line: 6, shade: 0.25, gloss: 0 },
          { d: ellipse(-196, -6, 19), line: 21 },
          { d: ellipse(-196, -6, 19), line: 12, lineColor: '#ffffff' },
          line('M-215 -9v6M-177 -9v6M-199 -25h6M-199 13h6', 11, RED),
        ],
      ),
      onBody('tail_rotor', [-288, -84], [...rotorBlades(-288, -84, 48, BLADES), { d: ellipse(-288, -84, 12), fill: YELLOW, line: 6 }]),
      onBody('whirl', [40, MAST], [{ d: ellipse(40, MAST, 226, 18), fill: '#ffffff', line: 0, alpha: 0.45 }]),
      onBody('rotor', [40, MAST], rotorBlades(40, MAST, 216, BLADES)),
      onBody('hub', [40, MAST], [{ d: ellipse(40, MAST - 4, 25, 20), fill: YELLOW, line: 7, shine: 0.7 }]),
      onBody('NUMBER', [45, 69]),
      onBody('Pers1', [DOOR, 124]),
      { name: 'Pers', at: [DOOR, 522], on: 'ladder' },
    ],
    {
      Vertolyot: clip(2.4, swing('rotor.wide', 0, 2.4, 10, 0.55, 1, 1), roll(0, 2.4, 8, 'tail_rotor'), swing('body.y', 0, 2.4, 1, 7)),
      Lestnica_drop: clip(0.6, move({ 'LESTNICA.high': '0 1, 0.6 0' })),
      Lestnica_Heli: clip(2, swing('ladder.turn', 0, 2, 1, 3)),
    },
  ),
  scale: 1,
};
