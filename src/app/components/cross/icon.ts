/*
 * Shows the animation of a promoted app over an almost invisible circle that receives the taps. A
 * tap requests the banner through an event and is counted. The screen that holds the icon starts
 * the intro and the idle animation, and stops them.
 */
import { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, DraftBuilder } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { Cache } from '#engine/network/cache';
import { type CrossApp, tagOf } from './crossList.ts';

/** Icon of a promoted app. The screen that has requested the icon must destroy it. This also frees the icon's pictures. */
export class CrossIcon extends Container {
  private readonly animation: Spine;

  constructor(
    readonly tag: CrossApp,
    readonly index: number,
    readonly cache: Cache,
    readonly language: string,
  ) {
    super();
    const click = () => {
      Game.broadcast.publish('cross.show', { item: tag, language });
      this.report('touch');
    };
    const { content } = DraftBuilder.build<{ crossIconAnimation: Spine }>(
      {
        children: [
          {
            type: DB.CIRCLE,
            name: 'crossIconClicker',
            circle: { radius: 100 },
            beginFill: { color: 0xffffff, alpha: 0.01 },
            interactive: true,
            events: { click },
          },
          { type: DB.SPINE, name: 'crossIconAnimation', key: 'cross_icon', scale: 0.75 },
        ],
      },
      this,
      undefined,
      cache,
    );
    this.animation = content.crossIconAnimation;
    // The animation lies above the circle and has to let the taps through.
    this.animation.eventMode = 'none';
  }

  playIntro(): void {
    this.animation.play('intro');
    this.report('visible');
  }

  playIdle(done: () => void): void {
    this.animation.play('background');
    // Earlier listeners are removed first, so that repeated calls leave only the latest callback
    // waiting.
    this.animation.off('complete').once('complete', () => done());
  }

  stop(): void {
    // This also drops a waiting callback of `playIdle`, which is then not called.
    this.animation.off('complete').stop();
  }

  override destroy(): void {
    // The children go first, because the animation uses pictures from the cache.
    super.destroy({ children: true });
    this.cache.destroy();
  }

  private report(action: string): void {
    const params = { tag: tagOf(this.tag), action, position: this.index, bundle: this.tag.icon, lang: this.language };
    Game.broadcast.publish('analytics.logEvent', { name: 'app_cp_icon', params });
  }
}
