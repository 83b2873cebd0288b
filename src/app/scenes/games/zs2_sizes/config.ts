import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sizes/');
const { sound } = filesIn('static/audio/zs2/games/sizes/');

export const resources: ResourceManifest = {
  sprites: [picture('box'), picture('roadtile'), picture('skytile')],
  atlases: [sheet('bgAtlas', 'sizes')],
  spine: [skeleton('clouds'), skeleton('tractor'), skeleton('heli')],
  music: [{ key: 'sizes_soundtrack', path: 'static/audio/zs2/music/music_02.mp3' }],
  sound: [
    sound('scaleOut', 'system_slide'),
    sound('scaleIn', 'system_single_click'),
    sound('system_correct_short'),
    sound('System_correct_long', 'system_correct_long'),
    sound('system_whoosh'),
    sound('forklift_loop'),
    sound('forklift_down'),
    sound('forklift_buzzer'),
    sound('forklift_up'),
    sound('forklift_kick'),
  ],
};

/** Big, middle and small: into what square a character fits, and its helicopter, whose places are seen from the screen's middle. */
export const sizes = [
  { character: 180, heli: 0.65, from: 1475, x: -475, y: -115 },
  { character: 150, heli: 0.55, from: 2000, x: 0, y: -76 },
  { character: 120, heli: 0.45, from: 2525, x: 400, y: -39 },
] as const;
