import { friendPortrait } from '#components/friend/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { rod } from '#workshop/scenery/setting';
import { roll, rotorBlades } from '#workshop/scenery/vehicle';
import { CREAM, figure, GLASS, line, onBody, RED, YELLOW } from './parts.ts';

/** It takes the colour of the turn. */
const paint = (d: string): Shape => ({ d, fill: '#ffffff', line: 9, shade: 0.5, gloss: 0 });
const STEEL = '#c5cee0';
const BLADES = { wide: 24, line: 7 };
const DOOR = -104;

const pilot = friendPortrait('panda');
const COCKPIT = smooth('84 -108!, 180 -104, 268 -44, 306 50!, 220 58, 160 44!, 146 -16, 84 -26!');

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
      [...rod('M40 -110V-166', 20, STEEL), ...rod('M-40 150L-52 204M170 150L182 204M-130 206H240Q282 206 296 176', 12, STEEL)],
    ),
    onBody('VERTOLYOT_FRONT', [0, 0], [paint(smooth('-280 -10!, -316 -110!, -360 -114!, -354 -10, -366 50!, -328 48!'))]),
    onBody('VERTOLET_FRONT', [0, 0], [paint(box(26, -104, 170, 70, 34))]),
    onBody(
      'Korpus',
      [0, 0],
      [
        paint(
          smooth('60 -108, 180 -104, 268 -44, 306 60, 250 150, 50 172, -120 160, -180 80, -226 28, -340 6!, -340 -38!, -170 -54, -70 -92'),
        ),
      ],
    ),
    onBody('Dver', [0, 0], [paint(box(DOOR, 62, 90, 156, 30))]),
    onBody(
      'trim',
      [0, 0],
      [
        { d: box(DOOR, 62, 62, 128, 20), fill: '#5b4a78', line: 0 },
        {
          d: COCKPIT,
          fill: GLASS,
          line: 9,
          shade: 0.15,
          inside: placed([...pilot.body, ...pilot.face], { x: 208, y: 18, scale: 0.21 }),
        },
        { d: ellipse(268, 98, 15, 19), fill: '#fff3a8', line: 6 },
        { d: box(45, 69, 190, 154, 48), fill: CREAM, line: 8, shade: 0.15, gloss: 0 },
        { d: ellipse(-214, -8, 21), line: 23 },
        { d: ellipse(-214, -8, 21), line: 13, lineColor: '#ffffff' },
        line('M-235 -11v6M-193 -11v6M-217 -29h6M-217 13h6', 12, RED),
      ],
    ),
    onBody('tail_rotor', [-338, -84], [...rotorBlades(-338, -84, 58, BLADES), { d: ellipse(-338, -84, 14), fill: YELLOW, line: 6 }]),
    onBody('whirl', [40, -166], [{ d: ellipse(40, -166, 290, 22), fill: '#ffffff', line: 0, alpha: 0.45 }]),
    onBody('rotor', [40, -166], rotorBlades(40, -166, 280, BLADES)),
    onBody('hub', [40, -166], [{ d: ellipse(40, -170, 28, 22), fill: YELLOW, line: 7, shine: 0.7 }]),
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
