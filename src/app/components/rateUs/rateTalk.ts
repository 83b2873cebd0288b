/*
 * Leads parents from one dialog to the next and reports each step to analytics. The service calls
 * `begin` for every request, and the buttons' callbacks then choose between the next dialog, the
 * parental gate and the end. A path ends with `finish` of the service, which lets the game go on
 * to whatever the request was waiting for. One instance serves many requests, so the chosen smiley
 * is kept from one request to the next.
 */
import type { DraftContainer } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { RateUsRequest } from '#engine/gameBase/events';
import type { Loader } from '#engine/network/loader';
import { storedNumber } from '../../services/settings.ts';
import { buildInLayer, queuePrivacySheet, queueSheet } from '../dialog/pieces.ts';
import { DEFAULT_SETTINGS, RateKeys } from './config.ts';
import { type Nodes, PANELS, type Panel, rateUsDraft } from './draft.ts';
import { shareApp, writeToSupport } from './messages.ts';
import { canOpenStore, openStore } from './store.ts';

/** The service that opened the dialogs. */
interface Service {
  /**
   * Read anew at each step, so settings that arrive after the dialogs were built still take
   * effect.
   */
  readonly settings: typeof DEFAULT_SETTINGS;
  finish(): void;
}

const SHARE_AFTER_MS = 100;
/**
 * Indexes of the radio buttons. Smileys 3 and 4 lead to the store, 0 to 2 to support.
 */
const SMILES = { best: 4, leastContent: 3 };

const report = (name: string, params: Record<string, unknown>): void => Game.broadcast.publish('analytics.logEvent', { name, params });
const reportContact = (action: string): void => report('app_rw_contactUs', { action, menuType: 'contact_now_rabbit' });
const reportSharing = (action: string): void => report('app_rw_sharingLink', { action, menuType: 'share_panda' });

/**
 * The dialogs that ask parents whether they like the app. Those who do are led to the store, and others to support. If the parental gate is not
 * passed, the dialogs close without calling `finish` of the service.
 */
export default class RateTalk {
  private readonly root: DraftContainer<Nodes>;
  private source: RateUsRequest['type'] = 'info';
  /**
   * Has to agree with the button that the constructor selects, because parents may tap OK without
   * choosing a smiley.
   */
  private smile = SMILES.best;

  static preload(loader: Loader): void {
    queueSheet(loader, 'rate_us', 'rateus/rateus');
    queuePrivacySheet(loader);
    loader.addFont('Luckiest Guy', 'static/fonts/luckiest_guy.woff2');
  }

  constructor(private readonly service: Service) {
    // The callbacks below are fields, so they already exist when the draft reads them here.
    this.root = buildInLayer('rate_us_holder', 'rateUsContainer', rateUsDraft(this));
    this.root.content.rateUsRadioGroup.select(SMILES.best);
    this.show();
  }

  private get settings() {
    return this.service.settings.Settings;
  }

  /**
   * If the dialogs are switched off for this source, parents go straight to the review. With the
   * default settings, this is the case for 'info'.
   */
  begin(source: RateUsRequest['type']): void {
    this.source = source;
    if (source === 'menu' ? this.settings.MenuShowing : this.settings.InfoShowing) {
      this.report('open');
      if (source === 'menu' && !Game.device.isIOS) this.show('notNowContainer');
      else this.askIfEnjoyed();
    } else this.review();
  }

  /**
   * This and the other callbacks are arrow functions because the draft passes them on without
   * their object. A plain method would lose `this`.
   */
  readonly rateYesClicked = (): void => {
    this.show();
    this.guarded(() => {
      if (this.settings.Parental) this.report('request');
      this.askIfEnjoyed();
    });
  };

  readonly rateNotNowClicked = (): void => {
    this.report('notNow');
    this.end();
  };

  /**
   * Also serves the backdrop, so it is not tied to one dialog.
   */
  readonly rateUsCloseClicked = (): void => {
    this.report('close');
    this.end();
  };

  readonly enjoyYesClicked = (): void => {
    this.report('well');
    this.review();
  };

  readonly enjoyNoClicked = (): void => {
    this.report('badly');
    if (this.settings.ContactUs) {
      this.show('contactContainer');
      reportContact('open');
    } else this.contactContactUsClicked();
  };

  readonly rateUsStarsSelected = (index: number): void => {
    this.smile = index;
  };

  /**
   * For example, smiley 3 continues as "yes" and smiley 2 as "no".
   */
  readonly enjoyOkClicked = (): void => (this.smile >= SMILES.leastContent ? this.enjoyYesClicked() : this.enjoyNoClicked());

  /**
   * The gate is shown here even if the setting `Parental` is off, unlike in `guarded`.
   */
  readonly contactContactUsClicked = (): void => {
    // The error is caught before `finish` is called, so the game is also left when no mail could
    // be written.
    const write = () =>
      writeToSupport()
        .catch((error) => console.error('The mail to support could not be written:', error))
        .then(() => this.service.finish());
    Game.broadcast.publish('parentalgate.show', { cb: () => void write() });
    reportContact('touch');
    this.show();
  };

  readonly contactRateUsClicked = (): void => {
    reportContact('rate');
    this.review();
  };

  readonly contactCloseClicked = (): void => {
    reportContact('close');
    this.end();
  };

  readonly shareClicked = (): void => {
    this.show();
    this.guarded(() => {
      shareApp();
      reportSharing('openMenu');
      this.service.finish();
    });
  };

  readonly shareCloseClicked = (): void => {
    reportSharing('close');
    this.end();
  };

  private askIfEnjoyed(): void {
    this.show(this.service.settings.MenuType.RateUs === DEFAULT_SETTINGS.MenuType.RateUs ? 'enjoyContainer' : 'enjoyOkContainer');
  }

  private review(): void {
    this.show();
    this.guarded(() => {
      this.report('openStore');
      openStore();
      // Parents are not asked again once this is stored. It is left unset where no store can be
      // opened.
      if (canOpenStore()) Game.prefs.setBoolean(RateKeys.complete, true);
      // `finish` has to wait until the offer to share is answered, because it leaves the game.
      if (this.settings.SharingMenuLink && this.source === 'menu') setTimeout(() => this.offerSharing(), SHARE_AFTER_MS);
      else this.service.finish();
    });
  }

  private offerSharing(): void {
    this.show('shareContainer');
    reportSharing('show');
  }

  private guarded(cb: () => void): void {
    if (this.settings.Parental) Game.broadcast.publish('parentalgate.show', { cb });
    else cb();
  }

  /** Shows only this panel or, without an argument, hides all dialogs. */
  private show(panel?: Panel): void {
    // Hides the backdrop too, which would otherwise go on covering the game.
    this.root.visible = !!panel;
    for (const name of PANELS) this.root.content[name].visible = name === panel;
  }

  private end(): void {
    this.show();
    this.service.finish();
  }

  private report(action: string): void {
    const menuType = this.service.settings.MenuType.RateUs;
    // For a request from the menu, the service has already counted the current question, so the
    // first one is reported as 1.
    report('app_rw_rate', { action, menuType, number: storedNumber(RateKeys.shows), source: this.source });
  }
}
