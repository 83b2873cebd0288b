/*
 * Declares the game's type name and its metadata, such as icon, title, sound, file packs and
 * banner look, which the game class takes over as its static members.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Rollercoaster';

export const metadata = describeGame('zs3_rollercoaster', {
  icon: 'zs3/minigame_icons/rollercoaster/zs3_icon_rollercoaster',
  name: 'zs3/games/rollercoaster/<lang>/rollercoaster',
  sound: 'zs3/games/rollercoaster/rollercoaster_icon',
  packs: ['img/zs3/games/rollercoaster/rollercoaster', 'audio/shared/ordinal/<lang>/ordinals', ...zs3PersVoices],
  bannerColor: 0x14db33,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
