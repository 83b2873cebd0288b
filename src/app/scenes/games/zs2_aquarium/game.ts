/*
 * Keeps the game's type name and its metadata apart from the scene class, which takes over both as
 * its static fields.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2Aquarium';

export const metadata = describeGame('zs2_aquarium', {
  icon: 'zs2/minigame_icons/aquarium/zs2_icon_aquarium',
  name: 'zs2/games/aquarium/<lang>/aquarium',
  sound: 'zs2/games/aquarium/zs2_aquarium_icon',
  packs: ['img/zs2/games/aquarium/aquarium', ...persVoices],
  bannerColor: 0x45b5d0,
  bannerSceneScale: true,
});
