import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, sheet } = filesIn('static/img/threeBalloons/');
const { sound } = filesIn('static/audio/threeBalloons/');

export const resources: ResourceManifest = { sprites: [picture('meadow')], atlases: [sheet('balloons')], sound: [sound('pop')] };
