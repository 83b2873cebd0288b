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

/**
 * Positions of the balloons that the friend holds, relative to its paw. Each is 360 away from the paw, at the end of its string. The last position is
 * used first.
 */
export const BUNCH = [
  { x: 0, y: -360, angle: 0 },
  { x: -312, y: -180, angle: -60 },
  { x: -180, y: -312, angle: -30 },
];

/** Distance from the friend within which a dropped balloon counts as offered to it, in pixels on the screen. */
export const REACH = 330;
