/*
 * Keeps one hidden layer for the whole screen and fills it anew for each promoted app. Showing an
 * app hides the previous one, blocks taps, loads the pictures and then plays the animation. Hiding
 * ends the scope, and with it the timers and pictures of that banner. A tap on the download button
 * only publishes an event; the store is opened elsewhere.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, DraftBuilder, type DraftContent, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { Cache } from '#engine/network/cache';
import type { Loader } from '#engine/network/loader';
import { Scope } from '#engine/scene';
import { CLICK_SOUND, soundOnClick, tapToClick } from '#engine/ui/click';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { tagOf } from './crossList.ts';
import type { CrossShowRequest } from './events.ts';
import { loadArt } from './storedArt.ts';

const LOCK_MS = 3000;
const CLOSE_BUTTON = { afterMs: 4000, left: 100, top: 105 };

interface Nodes {
  crossContainer: Container;
  crossBannerContainer: Container;
  crossCloseButton: Container;
}

/**
 * Exported so that the later steps, up to the return from the store, are counted under the same
 * event name and with the same parameters.
 */
export function reportBanner({ item, language }: CrossShowRequest, action: string): void {
  const params = { tag: tagOf(item), action, bundle: item.banner, lang: language };
  Game.broadcast.publish('analytics.logEvent', { name: 'app_cp_bannerCustom', params });
}

/**
 * Without a click handler, the rectangle just catches taps, so that they do not reach what lies
 * below.
 */
const wholeScreen = (alpha: number, click?: () => void): DraftNode => ({
  type: DB.RECT,
  rect: { x: -ScreenUtils.centerX, y: -ScreenUtils.centerY, w: ScreenUtils.toX(), h: ScreenUtils.toY() },
  beginFill: { color: 0x000000, alpha },
  interactive: true,
  events: { click },
});

/** Shows a promoted app on the whole screen, with a button that leads to its store page. */
export class Banner {
  private readonly nodes: DraftContent<Nodes>;
  /** Owns the timers and files of the current banner. */
  private scope = new Scope();

  static preload(loader: Loader): void {
    loader.addSpriteSheet('cross_promo', 'static/img/shared/crosspromo/crosspromo.json', 'static/img/shared/crosspromo/crosspromo.png');
  }

  constructor() {
    // The container stands in the centre of the screen, so positions measured from the top left
    // corner are reduced by the centre. With centerX = 960, the button's x is 100 - 960 = -860.
    const { centerX, centerY } = ScreenUtils;
    const click = () => this.hide();
    const closeButton: DraftNode = {
      type: DB.BUTTON,
      name: 'crossCloseButton',
      frames: { out: 'crosspromo_close_button' },
      pos: [CLOSE_BUTTON.left - centerX, CLOSE_BUTTON.top - centerY],
      scale: 0.7,
      anchor: 0.5,
      events: { click },
    };
    // Later children lie on top: the banner covers the dark background, and the close button
    // covers both.
    const children = [wholeScreen(0.75, click), { type: DB.CONTAINER, name: 'crossBannerContainer' } as const, closeButton];
    const draft = { name: 'crossContainer', visible: false, pos: [centerX, centerY], children };
    this.nodes = DraftBuilder.build<Nodes>(draft, Utils.getInStage('cross_holder')).content;
  }

  /** Loads and shows a banner. Taps are blocked while it loads, so that a double tap on the icon does not open the banner and close it again. */
  async show(request: CrossShowRequest): Promise<void> {
    this.hide();
    // The local variable keeps the scope of this call. By the time the pictures arrive,
    // `this.scope` may belong to a later banner.
    const scope = (this.scope = new Scope());
    const { crossContainer, crossBannerContainer, crossCloseButton } = this.nodes;
    crossContainer.visible = true;
    crossCloseButton.visible = false;
    DraftBuilder.build({ children: [wholeScreen(0.01)] }, crossBannerContainer);
    // If loading fails or takes longer than this, the cover disappears anyway, and a tap on the
    // dark background can close the layer.
    const lock = scope.after(LOCK_MS, () => Utils.cleanup(crossBannerContainer));
    try {
      const cache = await loadArt(request.item, 'banner', request.language === 'en' ? 'uni' : request.language);
      // Handed over before the check, so that the pictures belong to the scope even if the banner
      // was hidden while they were loading.
      scope.own(() => cache.destroy());
      if (scope.ended) return;
      lock.stop();
      Utils.cleanup(crossBannerContainer);
      // The time counts from the end of loading, not from the tap on the icon.
      scope.after(CLOSE_BUTTON.afterMs, () => (crossCloseButton.visible = true));
      this.play(request, cache);
    } catch (error) {
      console.error('The banner cannot be shown:', error);
    }
  }

  hide(): void {
    Utils.cleanup(this.nodes.crossBannerContainer);
    this.nodes.crossContainer.visible = false;
    this.scope.end();
  }

  private play(request: CrossShowRequest, cache: Cache): void {
    const draft = { children: [{ type: DB.SPINE, name: 'bannerAnimation', key: 'cross_banner', scale: 2.1 } as const] };
    const { bannerAnimation } = DraftBuilder.build<{ bannerAnimation: Spine }>(
      draft,
      this.nodes.crossBannerContainer,
      undefined,
      cache,
    ).content;
    // The button is a part of the animation, so its slot receives the taps.
    const button = bannerAnimation.getSlot('Button_Download');
    button.eventMode = 'static';
    button.cursor = 'pointer';
    soundOnClick(button, CLICK_SOUND);
    tapToClick(button);
    button.once('click', () => {
      reportBanner(request, 'touch');
      Game.broadcast.publish('cross.download', request);
    });
    bannerAnimation.play('intro');
    bannerAnimation.addTrack(0, 'background', true);
    reportBanner(request, 'show');
  }
}
