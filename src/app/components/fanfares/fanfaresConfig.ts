import type { AssetManifest } from '#engine/network/manifest';

interface Range {
  min: number;
  max: number;
}

/** One kind of item, for example balloons. */
export interface FanfareParams {
  name: string;
  /** Key of the skeleton that all items share. Undefined if each item has its own. */
  atlasKey?: string;
  /** Number of items in one celebration. */
  maxCount: number;
  /** Number of skins. Their names consist of the kind and a number, for example "balloon_0". */
  texturesCount?: number;
  emitters: readonly { emitterName: string; textures: readonly string[] }[];
  emitterPos: { x: number; y: number };
  startSoundName: string;
  /** Names of the burst sounds without the number at their end, for example "fanfares_balloon_". */
  explosionSound: string;
  explosionSoundsCount: number;
  scale: Range;
  /** Duration of a flight, in milliseconds. */
  time: Range;
  /** Time from the start of the celebration until an item appears, in milliseconds. */
  delay: Range;
}

export interface FanfaresConfig {
  /** Maximum distance between the origin of an item and a touch that bursts it, in pixels. */
  maxClickDistance: number;
  idleTrackName: string | false;
  burningTrackName: string;
  /** Name of the event that the skeleton emits when the item bursts. */
  particlesEventName: string;
  params: Readonly<Record<string, FanfareParams>>;
  assets: AssetManifest;
}

const FOLDER = 'static/img/atlases/fanfares';
const SKELETONS = ['balloons', 'bubbles', 'flappers', 'fireworks', 'firecrackers'];
const PARTICLES = ['star', 'shiny_star', 'circles', 'glow', 'smoke', 'wood', 'star_outline', 'flame'];
const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i}`);
const SOUNDS = [
  'fanfares_applause',
  'fanfares_win_bubbles',
  'fanfares_win_other',
  ...numbered('fanfares_balloon_', 4),
  ...numbered('fanfares_firework_', 4),
  ...numbered('fanfares_flappers_', 4),
  ...numbered('fanfares_bubbles_', 3),
];

const emitter = (emitterName: string, ...pictures: string[]) => ({
  emitterName,
  textures: pictures.map((name) => `fanfares_particles_${name}`),
});

const rocket = {
  maxCount: 40,
  texturesCount: 3,
  emitterPos: { x: 0, y: -100 },
  startSoundName: 'fanfares_win_other',
  explosionSound: 'fanfares_firework_',
  explosionSoundsCount: 4,
  scale: { min: 0.7, max: 0.7 },
  time: { min: 6000, max: 8000 },
  delay: { min: 0, max: 6000 },
};

const params: readonly FanfareParams[] = [
  {
    name: 'balloon',
    atlasKey: 'balloons',
    maxCount: 40,
    texturesCount: 7,
    emitters: [emitter('smoke', 'smoke')],
    emitterPos: { x: 0, y: 0 },
    startSoundName: 'fanfares_win_other',
    explosionSound: 'fanfares_balloon_',
    explosionSoundsCount: 4,
    scale: { min: 0.6, max: 0.8 },
    time: { min: 6000, max: 8000 },
    delay: { min: 0, max: 3000 },
  },
  {
    name: 'bubble',
    atlasKey: 'bubbles',
    maxCount: 60,
    texturesCount: 7,
    emitters: [emitter('glow_red_yellow', 'glow'), emitter('glow_blue_green', 'glow'), emitter('glow_red_purple', 'glow')],
    emitterPos: { x: 0, y: -120 },
    startSoundName: 'fanfares_win_bubbles',
    explosionSound: 'fanfares_bubbles_',
    explosionSoundsCount: 3,
    scale: { min: 0.6, max: 0.9 },
    time: { min: 6000, max: 8000 },
    delay: { min: 0, max: 5000 },
  },
  {
    name: 'flapper',
    atlasKey: 'flappers',
    maxCount: 35,
    texturesCount: 3,
    emitters: [
      emitter('glow_red_yellow', 'star_outline', 'flame'),
      emitter('glow_red', 'star_outline'),
      emitter('flame', 'star_outline', 'flame'),
      emitter('wood', 'wood'),
      emitter('wood_red', 'wood'),
      emitter('wood_yellow', 'wood'),
    ],
    emitterPos: { x: 0, y: -80 },
    startSoundName: 'fanfares_win_other',
    explosionSound: 'fanfares_flappers_',
    explosionSoundsCount: 4,
    scale: { min: 0.6, max: 0.7 },
    time: { min: 6000, max: 8000 },
    delay: { min: 0, max: 3000 },
  },
  {
    ...rocket,
    name: 'firework',
    atlasKey: 'fireworks',
    emitters: [emitter('stars', 'star'), emitter('stars', 'circles'), emitter('sparks', 'shiny_star')],
  },
  {
    ...rocket,
    name: 'firecracker',
    atlasKey: 'firecrackers',
    emitters: [emitter('stars', 'star'), emitter('circles', 'circles'), emitter('sparks', 'shiny_star')],
  },
];

export const fanfaresConfig: FanfaresConfig = {
  maxClickDistance: 100,
  idleTrackName: 'idle',
  burningTrackName: 'burning',
  particlesEventName: 'PlayParticles',
  params: Object.fromEntries(params.map((kind) => [kind.name, kind])),
  assets: {
    pack: `${FOLDER}/fanfares.pack`,
    spine: SKELETONS.map((key) => ({
      key,
      texturePaths: [`${FOLDER}/${key}.png`],
      jsonPath: `${FOLDER}/${key}.json`,
      atlasPath: `${FOLDER}/${key}.atlas`,
    })),
    texture: PARTICLES.map((name) => ({ key: `fanfares_particles_${name}`, texturePath: `${FOLDER}/fanfares_particles_${name}.png` })),
    spritesheet: [],
    json: [{ key: 'particlesConfig', jsonPath: `${FOLDER}/fanfaresParticles.json` }],
    sound: SOUNDS.map((key) => ({ key, soundPath: `static/audio/fanfares/${key}.mp3`, isRare: key !== 'fanfares_applause' })),
  },
};
