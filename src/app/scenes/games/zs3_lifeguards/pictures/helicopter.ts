import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { rod } from '#workshop/scenery/setting';
import { roll, rotorBlades } from '#workshop/scenery/vehicle';
import { CREAM, figure, GLASS, line, onBody, RED, YELLOW } from './parts.ts';

/** It takes the colour of the turn. */
const paint = (d: string): Shape => ({ d, fill: '#ffffff', line: 9, shade: 0.5, gloss: 0 });
const STEEL = '#c5cee0';
const DOOR = -140;

const rungs = Array.from({ length: 7 }, (_, i) => `M${DOOR - 44} ${220 + 60 * i}h88`).join('');

/** It looks to the right. */
export const helicopter = figure(
  'helicopter',
  [
    { name: 'body', at: [0, 0] },
    onBody('ladder', [DOOR, 130]),
    {
      name: 'LESTNICA',
      at: [DOOR, 130],
      on: 'ladder',
      shapes: [...rod(`M${DOOR - 34} 130V590M${DOOR + 34} 130V590`, 6, CREAM), ...rod(rungs, 12, '#e9a85c')],
    },
    onBody(
      'frame',
      [0, 0],
      [...rod('M0 -150V-214', 22, STEEL), ...rod('M-60 150L-76 222M140 150L156 222M-200 224H220Q262 224 276 190', 14, STEEL)],
    ),
    onBody('VERTOLYOT_FRONT', [0, 0], [paint(smooth('-400 -20!, -440 -140!, -492 -146!, -486 -20, -500 60!, -456 56!'))]),
    onBody('VERTOLET_FRONT', [0, 0], [paint(box(-10, -126, 220, 90, 42))]),
    onBody(
      'Korpus',
      [0, 0],
      [
        paint(
          smooth(
            '20 -124, 170 -100, 270 10, 282 104, 210 170, 0 182, -170 160, -240 70, -300 26, -466 -4!, -466 -52!, -250 -74, -140 -112',
          ),
        ),
      ],
    ),
    onBody('Dver', [0, 0], [paint(box(DOOR, 50, 108, 178, 34))]),
    onBody(
      'trim',
      [0, 0],
      [
        { d: box(DOOR, 50, 78, 148, 24), fill: '#5b4a78', line: 0 },
        { d: smooth('90 -92!, 166 -76, 232 -10, 256 52!, 186 44!, 160 -26, 90 -40!'), fill: GLASS, line: 7, shine: 0.9 },
        { d: ellipse(262, 110, 15, 20), fill: '#fff3a8', line: 6 },
        { d: box(45, 69, 214, 178, 56), fill: CREAM, line: 8, shade: 0.15, gloss: 0 },
        { d: ellipse(-300, -26, 27), line: 26 },
        { d: ellipse(-300, -26, 27), line: 16, lineColor: '#ffffff' },
        line('M-327 -31v10M-273 -31v10M-305 -53h10M-305 1h10', 15, RED),
      ],
    ),
    onBody('tail_rotor', [-466, -110], [...rotorBlades(-466, -110, 76), { d: ellipse(-466, -110, 16), fill: YELLOW, line: 6 }]),
    onBody('whirl', [0, -216], [{ d: ellipse(0, -216, 380, 26), fill: '#ffffff', line: 0, alpha: 0.5, blur: 4 }]),
    onBody('rotor', [0, -216], rotorBlades(0, -216, 370)),
    onBody('hub', [0, -216], [{ d: ellipse(0, -220, 34, 26), fill: YELLOW, line: 7, shine: 0.7 }]),
    onBody('NUMBER', [45, 69]),
    onBody('Pers1', [DOOR, 90]),
    { name: 'Pers', at: [DOOR, 585], on: 'ladder' },
  ],
  {
    Vertolyot: clip(2.4, swing('rotor.wide', 0, 2.4, 10, 0.55, 1, 1), roll(0, 2.4, 8, 'tail_rotor'), swing('body.y', 0, 2.4, 1, 7)),
    Lestnica_drop: clip(0.6, move({ 'LESTNICA.high': '0 1, 0.6 0' })),
    Lestnica_Heli: clip(2, swing('ladder.turn', 0, 2, 1, 3)),
  },
);
