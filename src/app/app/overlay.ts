import { Sprite, Texture } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import { Time } from '#engine/time';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Tween } from '#engine/utils/tween';
import './events.ts';

const FADE_MS = 500;
/** Colour of the overlay if its picture is missing. It is the background colour of the page. */
const PLAIN_COLOUR = 0xde5614;

/** A picture that covers the screen while the scene changes, so that no half-built scene is visible or can be touched. */
export class Overlay {
  private readonly picture: Sprite;
  private fade?: Tween;

  static preload(loader: Loader): void {
    loader.addTexture('overlay', 'static/img/zs2_splashscreen.png');
  }

  constructor() {
    const { broadcast, stage } = Game;
    this.picture = new Sprite({ anchor: 0.5, eventMode: 'static', visible: false, alpha: 0 });
    stage.overlay.addChild(this.picture);
    broadcast.subscribe('overlay.show', (covered) => this.show(covered));
    broadcast.subscribe('overlay.hide', () => this.hide());
  }

  /** Covers the screen with the picture or, if this has not been loaded yet, with a plain colour. */
  private cover(): void {
    const { width, height } = Game.config.scene;
    const { picture } = this;
    const splash = Game.cache.own.getTexture('overlay');
    picture.texture = splash ?? Texture.WHITE;
    picture.tint = splash ? 0xffffff : PLAIN_COLOUR;
    picture.position.set(ScreenUtils.centerX, ScreenUtils.centerY);
    picture.scale.set(Math.max(width / picture.texture.width, height / picture.texture.height));
  }

  private show(covered: () => void): void {
    this.cover();
    this.fadeTo(1, Easing.outCubic, () => {
      const { broadcast, stage } = Game;
      broadcast.publish('overlay.show.complete');
      // The scene must not change before the next frame, because code that has waited for an animation may still use the old scene in this frame.
      // Until then, the old scene is hidden, because drawing it behind the overlay would take time.
      stage.scenes.visible = false;
      void Time.delay(0).then(() => {
        stage.scenes.visible = true;
        covered();
      });
    });
  }

  private hide(): void {
    this.fadeTo(0, Easing.inCubic, () => {
      Game.broadcast.publish('overlay.hide.complete');
      this.picture.visible = false;
    });
  }

  private fadeTo(alpha: number, easing: EasingFunction, done: () => void): void {
    this.picture.visible = true;
    Tween.destroy(this.fade);
    this.fade = new Tween(this.picture).to({ alpha }, FADE_MS).easing(easing).once('complete', done).start();
  }
}
