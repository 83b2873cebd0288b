/*
 * Holds the type name and the metadata that the game class exposes as static fields; the pack list
 * joins the game's own pictures with the characters' voices.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'RememberTheNumbers';

export const metadata = describeGame('zs3_rememberTheNumbers', {
  icon: 'zs3/minigame_icons/rememberTheNumbers/zs3_icon_rememberTheNumbers',
  name: 'zs3/games/zs3_rememberTheNumbers/<lang>/telephone',
  sound: 'zs3/games/zs3_rememberTheNumbers/remember_the_numbers_icon',
  packs: ['img/zs3/games/rememberTheNumbers/rememberTheNumbers', ...zs3PersVoices],
  bannerColor: 0x90e72f,
  bannerSceneScale: false,
  bannerSceneOffsetY: 1,
});
