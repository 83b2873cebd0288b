/*
 * Holds the jigsaw game's type name and its metadata, which the scene class in `entry.ts` exposes
 * as static fields.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Puzzles';

/**
 * The first pack is the one that `art.ts` defines.
 */
export const metadata = describeGame('puzzles', {
  icon: 'minigame_icons/PUZZLES/icon_puzzles',
  name: 'crumbix/games/puzzles/<lang>/puzzles',
  sound: 'crumbix/games/puzzles/puzzles_icon',
  packs: ['img/crumbix/games/puzzles/puzzles', ...crumbixPersVoices],
  bannerColor: 0xfacf86,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0,
});
