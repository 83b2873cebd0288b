import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BAND, oceanObjects } from './config.ts';
import { ABOVE_WAVE, type Carrier, FRAMES, type FrameName, LEFT_PIECE, STANDS, STRIP } from './measures.ts';

type Layer = 'camera' | 'staticBG' | 'hitArea' | 'leftBG' | 'rightBG' | 'bottomBG' | 'particleContainer' | 'playerContainer';

/** Nodes that the game uses. */
export type Nodes = Record<Layer, Container> & Record<Carrier | 'sheep1' | 'sheep2' | 'anthill', Spine>;

const layer = (name: string, pos: readonly number[] = [0, 0], children: DraftNode[] = []): DraftNode => ({
  type: DB.CONTAINER,
  name,
  pos,
  children,
});

type Placed = DraftNode & { pos: readonly number[] };

/** Returns a sprite that shows this frame of the atlas. Its position is the one for which the frame was drawn, plus (x, y). */
const frame = (key: FrameName, x = 0, y = 0): Placed => ({ type: DB.SPRITE, key, pos: [FRAMES[key][0] + x, FRAMES[key][1] + y] });
/** Strips of meadow and beach. They have to be added from right to left, because each covers the left edge of its neighbour. */
const strips = (...numbers: number[]) => numbers.map((i) => frame('Beach_2', i * STRIP));
const inLeftPiece = (node: Placed): Placed => ({ ...node, pos: [node.pos[0]! - LEFT_PIECE.x, node.pos[1]! - LEFT_PIECE.y] });

/** Clouds that are scattered over the sky from this x on. */
const clouds = (from: number, count: number) =>
  Array.from({ length: count }, (_, i): Placed => {
    const pos = [from + i * 240, -960 + ((i * 7) % 12) * 130];
    return { type: DB.SPRITE, key: 'Cloud', pos, scale: [1, 0.6, 0.8][i % 3], alpha: 0.8 };
  });

/** Gulls or a dolphin. The animation starts on the `create` event, which a node only gets if no other node has its name. */
const wild = (key: 'gulls' | 'dolphin', x: number, y: number, speed = 1) =>
  figure(`${key}_${x}`, key, [x, y], { tracks: [key === 'gulls' ? 'Fly' : 'Leap'], speed });

/** A skeleton that loops its animations, each on its own track. */
function figure(name: string, key: string, pos: readonly number[], { tracks = [] as string[], speed = 1, scale = 1 } = {}): Placed {
  const create = (it: Spine) => {
    it.setSpeed(speed);
    for (const [track, animation] of tracks.entries()) it.playTrack(track, animation, true);
  };
  return { type: DB.SPINE, name, key, pos, scale, events: { create } };
}

/** The island in two pieces, between sky and sea. */
export function draft(): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const top = centerY - 500;
  const band: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'sky_tile', pos: [0, h - BAND.sea - BAND.sky], size: [w, BAND.sky + 2] },
    { type: DB.TILING_SPRITE, key: 'sea_tile', pos: [0, h - BAND.sea], size: [w, BAND.sea] },
  ];
  const leftPiece = [
    // The clouds reach as far as the gorge, because those of the right piece would be in front of it.
    ...clouds(-3000, 16),
    wild('gulls', -2300, -640),
    wild('gulls', -1250, -200, 0.9),
    frame('Reef', -3000, 1560),
    wild('dolphin', -1700, 1500),
    frame('Reef', -800, 1880),
    frame('Mountains', -1250),
    frame('Mountains', 190, 70),
    frame('Mountain'),
    frame('Mountain_2'),
    ...strips(-1, -2, -3),
    frame('Beach_1', -3 * STRIP),
    figure('lighthouse', 'lighthouse', [-2075, 0], { tracks: ['Fluger', 'Mayak'], speed: 0.3 }),
    frame('Bush_3', -1260, 1010),
    frame('Tree'),
    figure('palm1', 'palm_1', [-2580, 700], { tracks: ['Palma1'], speed: 0.2 }),
    figure('palm2', 'palm_2', [-1560, 420], { tracks: ['Palma2'], speed: 0.2 }),
    frame('Knoll'),
    frame('Bush_2', -1400, 1120),
    frame('Bush_4', -830, 1060),
    figure('ufo', 'ufo', [-472, -120], { tracks: ['Tarelka'], speed: 0.4 }),
  ].map(inLeftPiece);
  const rightPiece = [
    ...clouds(960, 8),
    frame('Rainbow', 560, -340),
    frame('Sun', 1650, -430),
    wild('gulls', 300, -620),
    wild('gulls', 1300, -440, 1.1),
    wild('gulls', 2980, 420, 0.9),
    wild('dolphin', 700, 1700, 0.9),
    frame('Reef', 1500, 1960),
    wild('dolphin', 2600, 1560, 1.1),
    frame('Mountains', 1560, 30),
    frame('Bridge'),
    frame('Mountain_3'),
    frame('Beach_3', 3 * STRIP),
    ...strips(2, 1, 0),
    frame('River'),
    figure('blicControl', 'blic_control', [0, 720], { tracks: ['Blik'], speed: 0.07 }),
    figure('palm3', 'palm_3', [1600, 480]),
    frame('Bush_1', 1190, 1010),
    frame('Bush_3', 1760, 990),
    frame('Bush_4', 2010, 1050),
    frame('Boulder', -424, 930),
    frame('Boulder', 2270, 860),
    figure('anthill', 'anthill', [1380, 1070], { tracks: ['Murahi', 'Muraveynik'], scale: 0.7 }),
    figure('sheep1', 'sheep', [850, 1060], { scale: 0.42 }),
    figure('sheep2', 'sheep', [1900, 1080], { scale: 0.42 }),
    frame('Boat'),
    figure('boatWater', 'water', [STANDS.boat.x, STANDS.boat.y + 200], { tracks: ['Wave'], speed: 0.5, scale: 0.72 }),
    figure('log', 'log', [2270, 828]),
    figure('bushe', 'bushe', [450, 920]),
    figure('nest', 'nest', [-424, 850]),
    figure('ballon', 'ballon', [2320, -120], { tracks: ['VozdShar'], speed: 0.4 }),
  ];
  const sea = oceanObjects.map(({ name, key, pos, track, speed, wave }) =>
    layer(`${name}Container`, pos, [
      figure(name, key, [0, -ABOVE_WAVE], { tracks: [track], speed }),
      figure(`${name}Water`, 'water', [0, 0], { tracks: ['Wave'], speed: 0.5, scale: wave }),
    ]),
  );
  const world = [
    layer('staticBG', [0, BAND.start], band),
    layer('hitArea'),
    layer('leftBG', [centerX + LEFT_PIECE.x, top + LEFT_PIECE.y], leftPiece),
    layer('rightBG', [centerX, top], rightPiece),
    layer('bottomBG', [centerX - 600, top], sea),
    layer('particleContainer'),
    layer('playerContainer'),
  ];
  const middle = [centerX, centerY];
  return { name: 'lifeguarsContainer', children: [{ type: DB.CONTAINER, name: 'camera', pivot: middle, pos: middle, children: world }] };
}
