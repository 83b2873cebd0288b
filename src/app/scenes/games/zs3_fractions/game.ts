/*
 * Describes the game for the list of games; entry.ts puts both constants on the game's class, and
 * the first pack is the one that art.ts defines.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS3Fractions';

export const metadata = describeGame('zs3_fractions', {
  icon: 'zs3/minigame_icons/fractions/zs3_icon_pizza',
  name: 'zs3/games/fractions/<lang>/pizza2',
  sound: 'zs3/games/fractions/pizza2_icon',
  packs: ['img/zs3/games/fractions/fractions', 'audio/shared/fractions/<lang>/fractions'],
  bannerColor: 0xffa3a3,
  bannerSceneScale: false,
  bannerSceneScaleOffsetY: 0.4,
});
