/*
 * Describes the game for the app: its type name, its icon and sounds, and the packs it needs.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ThreeBalloons';

export const metadata = describeGame('threeBalloons', {
  icon: 'threeBalloons/icon',
  name: 'threeBalloons/<lang>/name',
  sound: 'threeBalloons/icon',
  packs: ['img/threeBalloons/game', 'audio/threeBalloons/<lang>/wishes'],
  bannerColor: 0x7fcdf6,
  bannerSceneScale: false,
});
