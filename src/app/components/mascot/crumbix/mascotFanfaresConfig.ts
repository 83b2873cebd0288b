/** Configuration of the mascot's bullets. It is based on the configuration of the celebration at the end of each game. */
import { type FanfareParams, type FanfaresConfig, fanfaresConfig } from '#components/fanfares/fanfaresConfig';
import type { Loader } from '#engine/network/loader';
import { queueAssets } from '#engine/network/manifest';
import type { BulletType } from './catalogue.ts';
import { Inventory } from './inventory.ts';

const FANFARES = 'static/img/crumbix/fanfares/';
const CHEST = 'crumbix/meta/chest/';
const PAGE = 'static/img/crumbix/meta/weaponry/weapon_bullets_shop';

export const bulletKey = (bullet: string): string => `${bullet}_fanfare`;

function like(kind: string, own: Partial<FanfareParams> = {}): FanfareParams {
  const { atlasKey, texturesCount, ...shared } = fanfaresConfig.params[kind]!;
  return { ...shared, ...own };
}

const params: Record<BulletType, FanfareParams> = {
  balloon: like('balloon'),
  bubble: like('bubble'),
  rocket: like('firecracker', { name: 'rocket', maxCount: 32, explosionSound: 'fanfares_rocket_' }),
};

const skeleton = (key: string, file: string, page = file) => ({
  key,
  texturePaths: [`${page}.png`],
  jsonPath: `${file}.json`,
  atlasPath: `${page}.atlas`,
});
const bullets = (Object.keys(params) as BulletType[]).flatMap((kind) => Inventory.getBulletKeysByType(kind));

export const MascotFanfaresConfig = {
  maxClickDistance: 100,
  idleTrackName: 'idle',
  burningTrackName: 'burning_play',
  particlesEventName: 'PlayParticles',
  params,
  assets: {
    spine: [
      ...['chest', 'present'].map((key) => skeleton(key, `static/img/${CHEST}${key}`)),
      ...bullets.map((name) => skeleton(bulletKey(name), FANFARES + name, PAGE)),
    ],
    texture: fanfaresConfig.assets.texture.map(({ key }) => ({ key, texturePath: `${FANFARES}${key}.png` })),
    spritesheet: [],
    json: [{ key: 'particlesConfig', jsonPath: `${FANFARES}fanfaresParticles.json` }],
    sound: [
      ...fanfaresConfig.assets.sound.map(({ key, soundPath }) => ({ key: key.replace('firework', 'rocket'), soundPath })),
      ...['chest_appear', 'chest_opened', 'chest_closed'].map((key) => ({ key, soundPath: `static/audio/${CHEST}${key}.mp3` })),
    ],
  },
} satisfies FanfaresConfig;

/**
 * Queues the files for shooting these bullets. Use the loader of a scene: in the global cache, they would replace files of the celebration that have
 * the same keys. Name only the bullets that are needed, because each skeleton has its own copy of the texture.
 */
export function preloadBullets(names: readonly string[], loader: Loader): void {
  const { assets } = MascotFanfaresConfig;
  queueAssets(loader, { ...assets, spine: assets.spine.filter(({ key }) => names.map(bulletKey).includes(key)) });
}
