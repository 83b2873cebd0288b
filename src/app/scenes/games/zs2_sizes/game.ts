/*
 * Keeps the game's type name and metadata, which the scene class takes over as static fields;
 * `packs` adds the characters' voices to the game's own pack.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2Sizes';

export const metadata = describeGame('zs2_sizes', {
  icon: 'zs2/minigame_icons/sizes/zs2_icon_sizes',
  name: 'zs2/games/sizes/<lang>/sizes',
  sound: 'zs2/games/sizes/icon_sound',
  packs: ['img/zs2/games/sizes/sizes', ...persVoices],
  bannerColor: 0xa69176,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
});
