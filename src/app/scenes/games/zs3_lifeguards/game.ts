/*
 * Describes the game by its icon, name, sound and banner, and lists the packs it needs; entry.ts
 * attaches both exports to the game class.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Lifeguards';

export const metadata = describeGame('zs3_lifeguards', {
  icon: 'zs3/minigame_icons/lifeguards/zs3_icon_lifeguards',
  name: 'zs3/games/lifeguards/<lang>/lifeguards',
  sound: 'zs3/games/lifeguards/lifeguards_icon',
  packs: ['img/zs3/games/lifeguards/lifeguards', ...zs3PersVoices],
  bannerColor: 0x00ecd9,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
