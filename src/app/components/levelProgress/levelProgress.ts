/*
 * Counts the completed stages of one game at a time, driven only by broadcast events. Activation
 * starts a count with its own scope, each completed stage raises it, and deactivation ends the
 * scope and publishes the count. The bar belongs to that scope, so ending it also removes the
 * stars. Counting goes on when no stars are shown.
 */
import { Container, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { AppService } from '#engine/game/appServices';
import type { Loader } from '#engine/network/loader';
import { Scope } from '#engine/scene/scope';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { LevelProgressOptions } from './events.ts';

const SCALE = 0.7;
/**
 * Measured before the bar is scaled: 170 becomes 119 on the screen.
 */
const STAR_GAP = 170;
const FILL_MS = 300;
const CHIMES = [0, 1, 2].map((n) => `levelProgress_stars_${n}`);

interface Star {
  empty: Sprite;
  full: Sprite;
}

/** Progress of the current game. */
interface Progress {
  options: LevelProgressOptions;
  /**
   * Number of completed stages, which is also the index of the next star to fill.
   */
  stage: number;
  stars: readonly Star[];
  scope: Scope;
}

/**
 * Shows a row of stars at the top of the screen and fills one for each completed stage. At the end, the number of completed
 * stages is reported to analytics. The game must load the pictures ("static/img/levelProgress/stars"); the sounds are optional.
 */
export class LevelProgress implements AppService {
  /**
   * Read only on activation, so settings that arrive later do not change a bar already on screen.
   */
  private enabled = true;
  private progress?: Progress;

  /** Subscribes to events at once, because settings can arrive and games can start before the sounds are loaded. */
  constructor() {
    const { broadcast } = Game;
    broadcast.subscribe('remotes.activate', () => void this.readSettings());
    broadcast.subscribe('levelProgress.activate', (options) => this.activate(options));
    broadcast.subscribe('levelProgress.stageComplete', () => this.completeStage());
    broadcast.subscribe('levelProgress.deactivate', () => this.deactivate());
  }

  preload(loader: Loader): void {
    for (const key of CHIMES) loader.addRareSound(key, `static/audio/levelProgress/${key}.mp3`);
  }

  create(): void {}

  private async readSettings(): Promise<void> {
    const settings = await Game.remotes.getObject<{ Enable: boolean }>('app_gp_ProgressBar');
    if (settings) this.enabled = settings.Enable;
  }

  private activate(options: LevelProgressOptions): void {
    // A new activation drops unfinished progress without reporting it.
    this.progress?.scope.end();
    const scope = new Scope();
    const stars = this.enabled && options.type === 'stars' ? buildStars(scope, options.stages) : [];
    this.progress = { options, stage: 0, stars, scope };
  }

  private completeStage(): void {
    if (!this.progress) return;
    const { stars, scope } = this.progress;
    // The old value selects the star: the first call fills star 0 and leaves the count at 1.
    const stage = this.progress.stage++;
    const star = stars[stage];
    // The stage has been counted by now, even if stars are hidden or already used up.
    if (!star) return;
    // The empty star stays visible until the full one above it is opaque.
    void scope.move(star.full, { alpha: 1 }, FILL_MS, Easing.outQuad).then(() => (star.empty.visible = false));
    // From the fourth star on, the last chime is repeated.
    const chime = CHIMES[Math.min(stage, CHIMES.length - 1)]!;
    if (Game.cache.hasSound(chime)) scope.play(chime);
  }

  private deactivate(): void {
    if (!this.progress) return;
    const { options, stage, scope } = this.progress;
    const { minigame, category } = options;
    // Cleared before publishing, so a second deactivation reports nothing.
    this.progress = undefined;
    scope.end();
    Game.broadcast.publish('analytics.logEvent', {
      name: `app_${Game.device.isAndroid ? 'goo' : 'app'}_gp_progress`,
      params: { minigame, ...(category && { category }), stage },
    });
  }
}

function buildStars(scope: Scope, count: number): Star[] {
  const bar = Game.stage.ui.addChild(new Container({ label: 'levelProgress', x: ScreenUtils.centerX, scale: SCALE, eventMode: 'none' }));
  scope.own(() => bar.destroy({ children: true }));
  const picture = (name: string) =>
    bar.addChild(new Sprite({ label: name, texture: Game.cache.getTexture(`level_progress_stars_${name}`), anchor: 0.5 }));
  const ground = picture('bg');
  ground.anchor.y = 0;
  return Array.from({ length: count }, (_, i) => {
    const star = { empty: picture('off'), full: picture('on') };
    // Three stars stand at -170, 0 and 170, which centres the row on the bar.
    for (const half of Object.values(star)) half.position.set(STAR_GAP * (i - 1), ground.height / 2 - 10);
    star.full.alpha = 0;
    return star;
  });
}
