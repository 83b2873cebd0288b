import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BAND, oceanObjects } from './config';
import { ABOVE_WAVE, type Carrier, FRAMES, type FrameName, LEFT_PIECE } from './measures';

type Layer = 'camera' | 'staticBG' | 'hitArea' | 'leftBG' | 'rightBG' | 'bottomBG' | 'particleContainer' | 'playerContainer';

/** The nodes with which the game works. */
export type Nodes = Record<Layer, Container> & Record<Carrier | 'sheep1' | 'sheep2' | 'anthill', Spine>;

const layer = (name: string, pos: readonly number[] = [0, 0], children: DraftNode[] = []): DraftNode => ({
  type: DB.CONTAINER,
  name,
  pos,
  children,
});

const frames = (origin: { x: number; y: number }, ...keys: FrameName[]): DraftNode[] =>
  keys.map((key) => ({ type: DB.SPRITE, key, pos: [FRAMES[key][0] - origin.x, FRAMES[key][1] - origin.y] }));
const left = (...keys: FrameName[]) => frames(LEFT_PIECE, ...keys);
const right = (...keys: FrameName[]) => frames({ x: 0, y: 0 }, ...keys);

/** It loops its animations, each on a track of its own. */
function figure(name: string, key: string, pos: readonly number[], { tracks = [] as string[], speed = 1, scale = 1 } = {}): DraftNode {
  const create = (it: Spine) => {
    it.setSpeed(speed);
    for (const [track, animation] of tracks.entries()) it.playTrack(track, animation, true);
  };
  return { type: DB.SPINE, name, key, pos, scale, events: { create } };
}

/** An island in two pieces between sky and sea. */
export function draft(): DraftRoot {
  const { centerX, centerY } = ScreenUtils;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const top = centerY - 500;
  const band: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'sky_tile', pos: [0, h - BAND.sea - BAND.sky], size: [w, BAND.sky + 2] },
    { type: DB.TILING_SPRITE, key: 'sea_tile', pos: [0, h - BAND.sea], size: [w, BAND.sea] },
  ];
  const leftPiece = [
    ...left('Bridge', 'Mountains', 'Tree', 'Mountain_2'),
    figure('lighthouse', 'lighthouse', [-500, 300], { tracks: ['Fluger', 'Mayak'], speed: 0.3 }),
    ...left('Bush_4', 'Beach_1', 'Bush_2'),
    figure('palm1', 'palm_1', [-850, 1150], { tracks: ['Palma1'], speed: 0.2 }),
    figure('palm2', 'palm_2', [50, 1300], { tracks: ['Palma2'], speed: 0.2 }),
    figure('ufo', 'ufo', [300, -50], { tracks: ['Tarelka'], speed: 0.4 }),
  ];
  const rightPiece = [
    ...right('Mountain_3'),
    figure('palm3', 'palm_3', [1400, 600]),
    ...right('Mountain', 'Boat', 'Beach_2', 'Beach_3', 'Bush_1', 'Bush_3'),
    figure('blicControl', 'blic_control', [0, 620], { tracks: ['Blik'], speed: 0.07 }),
    figure('sheep1', 'sheep', [250, 700], { scale: 0.7 }),
    figure('sheep2', 'sheep', [450, 750], { scale: 0.7 }),
    figure('anthill', 'anthill', [1150, 880], { tracks: ['Murahi', 'Muraveynik'] }),
    figure('log', 'log', [1820, 920]),
    figure('bushe', 'bushe', [550, 1140]),
    figure('nest', 'nest', [-695, 782]),
    figure('ballon', 'ballon', [2100, -500], { tracks: ['VozdShar'], speed: 0.4 }),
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
