/*
 * Keeps the game's name, icon, sounds and asset packs apart from the scene class, so that they can
 * be read without importing the scene.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FormsColors';

export const metadata = describeGame('formsColors', {
  icon: 'minigame_icons/FORMS_COLORS/icon_formsColors',
  name: 'crumbix/games/forms_colors/<lang>/forms_colors',
  sound: 'crumbix/games/forms_colors/formscolors_icon',
  packs: ['img/crumbix/games/forms_colors/cookies', 'audio/shared/colors/<lang>/colors', 'audio/shared/shapes/<lang>/shapes'],
  bannerColor: 0xcaf0ff,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0,
});
