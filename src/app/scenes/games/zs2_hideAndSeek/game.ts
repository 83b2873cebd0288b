/*
 * Holds the game's type name and metadata, which entry.ts puts on the scene class.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2HideAndSeek';

/**
 * The `packs` path keeps its `img/` and equals a pack key in art.ts.
 */
export const metadata = describeGame('zs2_hideAndSeek', {
  icon: 'zs2/minigame_icons/hideAndSeek/zs2_icon_hideAndSeek',
  name: 'zs2/games/hideAndSeek/<lang>/hide_and_seek',
  sound: 'zs2/games/hideAndSeek/egg_chicken',
  packs: ['img/zs2/games/hideAndSeek/hideAndSeek', ...persVoices],
  bannerColor: 0x90653b,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0.8,
});
