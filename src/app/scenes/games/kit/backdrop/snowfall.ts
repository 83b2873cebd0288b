import type { Container } from 'pixi.js';
import { type EmitterConfig, EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import { Logger } from '#engine/utils/logger';
import { ScreenUtils } from '#engine/utils/screenUtils';

/** Extra width of the area where flakes appear, in pixels. The wind carries them in from outside the screen. */
const BEYOND = 500;

/** Snow over the whole width of the screen. Its origin is the top left corner of the screen, and it is destroyed with its parent. */
export class Snowfall extends EmitterContainer {
  /** `flakes` are texture keys. Pictures of flakes and an emitter configuration for a game's `art.ts` are in `#workshop/scenery/snowfall`. */
  constructor(parent: Container, flakes: readonly string[], config: EmitterConfig) {
    super(
      flakes.map((key) => Game.cache.getTexture(key)!),
      screenWide(config),
    );
    this.eventMode = 'none';
    // Flakes come and go all the time. In a render group of their own, they do not make the renderer rebuild the rest of the scene each time.
    this.isRenderGroup = true;
    parent.addChild(this);
  }

  start(): void {
    this.emitter.emit = true;
  }
}

function screenWide(config: EmitterConfig): EmitterConfig {
  if ('spawnRect' in config && config.spawnRect) return { ...config, spawnRect: { ...config.spawnRect, w: ScreenUtils.toX() + BEYOND } };
  Logger.error('Invalid particles config!');
  return config;
}
