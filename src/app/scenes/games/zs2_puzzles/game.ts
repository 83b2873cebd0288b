/*
 * Holds the type name and metadata of the puzzles game. The voices of the characters are listed as
 * packs next to the game's own pictures.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Puzzles';

export const metadata = describeGame('zs2_puzzles', {
  icon: 'zs2/minigame_icons/puzzles/zs2_icon_puzzles',
  name: 'zs2/games/puzzles/<lang>/puzzles',
  sound: 'zs2/games/puzzles/puzzles_icon',
  packs: ['img/zs2/games/puzzles/puzzles', ...persVoices],
  bannerColor: 0xffe578,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.1,
});
