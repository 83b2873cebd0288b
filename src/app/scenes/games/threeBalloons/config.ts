import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, sheet } = filesIn('static/img/threeBalloons/');
const { sound } = filesIn('static/audio/threeBalloons/');

export const resources: ResourceManifest = {
  sprites: [picture('meadow')],
  atlases: [sheet('things')],
  music: [tune('zs3', 1, 'music')],
  sound: [sound('given'), sound('red', '<lang>/red'), sound('yellow', '<lang>/yellow'), sound('blue', '<lang>/blue')],
};

export const FRIEND_HEIGHT = 480;

/** Positions of the balloons above the friend's paw, from which their strings are 360 long. The last position is used first. */
export const BUNCH = [
  { x: 0, y: -360, angle: 0 },
  { x: -312, y: -180, angle: -60 },
  { x: -180, y: -312, angle: -30 },
];

/** Distance from the friend within which a balloon is accepted. */
export const REACH = 330;
