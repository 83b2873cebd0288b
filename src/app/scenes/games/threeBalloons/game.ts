import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ThreeBalloons';

export const metadata = describeGame('threeBalloons', { bannerColor: 0x7fcdf6, bannerSceneScale: false });
