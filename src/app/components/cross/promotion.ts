/*
 * Starts the promotion by reading the settings, refreshing the server's files, preparing the list,
 * subscribing to events and downloading the pictures, in this order. Icons are meant to be
 * requested only after the last step. The list lives in memory and in the preferences; it is built
 * again when the files, the kind of user, the order or the language change. A visit to the store
 * also changes it, which affects the icons offered next.
 */
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { insist } from '#engine/network/insist';
import { Loader } from '#engine/network/loader';
import { getPhone } from '#engine/platform/phone';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { RemotesKeys } from '#engine/remotes/remotesKeys';
import { openAddress, storeAddress } from '../../services/links.ts';
import '../parentalGate/events.ts';
import { Banner, reportBanner } from './banner.ts';
import { afterVisit, buildList, type CrossApp, inOrder, Order, pictureLanguage, tagOf } from './crossList.ts';
import type { CrossShowRequest } from './events.ts';
import { CrossIcon } from './icon.ts';
import { storedServerFiles, storeName, updateServerFiles } from './serverFiles.ts';
import { downloadArt, hasArt, loadArt } from './storedArt.ts';

/** Delay between a change of the language and the update of the list, in milliseconds. Parents may try several languages in a row. */
const LANGUAGE_SETTLES_MS = 30_000;

/** Keeps the list of promoted apps and their pictures on the device, creates icons, and opens the store. */
export class Promotion {
  /**
   * False until all downloads have been gone through, and again during a rebuild. `Cross` answers
   * requests for icons with an empty list in the meantime.
   */
  isReady = false;
  private list: CrossApp[] = [];
  private order = Order.AS_LISTED;
  private shifting = 1;
  private isPaying = false;
  private languageTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly baseUrl: string) {}

  async start(): Promise<void> {
    const { remotes, prefs } = Game;
    this.order = (await remotes.getNumber(RemotesKeys.cp_changeListAlgorithm)) ?? this.order;
    this.shifting = (await remotes.getNumber(RemotesKeys.cp_shiftingValue)) ?? this.shifting;
    this.isPaying = !!(await remotes.getBoolean(RemotesKeys.cp_isPayingUser));
    // The preferences remember the settings of the last start. If one differs, the stored list no
    // longer fits: priorities depend on the kind of user, and earlier visits have changed the list
    // by the rules of the old order.
    const isOtherUser = prefs.getBoolean(PrefsKeys.crossPayingUserKey) !== this.isPaying;
    const isOtherOrder = prefs.getNumber(PrefsKeys.crossAlgorithmKey) !== this.order;
    if (isOtherUser) prefs.setBoolean(PrefsKeys.crossPayingUserKey, this.isPaying);
    if (isOtherOrder) prefs.setNumber(PrefsKeys.crossAlgorithmKey, this.order);
    // The update stands first in the condition, because `||` would skip it if another part were
    // already true.
    if ((await updateServerFiles(this.baseUrl)) || isOtherUser || isOtherOrder) prefs.remove(PrefsKeys.crossListKey);
    if (!this.initList()) return;
    // Comes before the download, so that the taps on icons already have a listener when the
    // promotion becomes ready.
    await this.subscribe();
    await this.loadAssets();
  }

  /** Creates up to `count` icons, only for apps whose pictures are available and which are not installed. */
  async createIcons(count: number): Promise<CrossIcon[]> {
    const icons: CrossIcon[] = [];
    try {
      // `filter` cannot wait for promises, so all apps are checked in parallel first, and the
      // index then links each answer to its app.
      const offered = await Promise.all(this.list.map(isOffered));
      const candidates = this.list.filter((_, i) => offered[i]);
      // The apps are ordered before the list is cut, so the order also decides who gets one of the
      // few places.
      for (const app of inOrder(candidates, this.order).slice(0, count))
        icons.push(new CrossIcon(app, icons.length, await loadArt(app, 'icon', languageOf(app)), languageOf(app)));
    } catch (error) {
      console.error('The icons of promoted apps cannot be shown:', error);
      // One failure gives up the whole set. The finished icons are destroyed to free their
      // pictures, and the emptied array is returned.
      for (const icon of icons.splice(0)) icon.destroy();
    }
    return icons;
  }

  private async subscribe(): Promise<void> {
    const { broadcast, remotes, cache } = Game;
    const wantsBanner = (await remotes.getBoolean(RemotesKeys.cp_enableCustomBanner)) ?? true;
    let banner: Banner | undefined;
    if (wantsBanner) await insist(() => Loader.run(cache.own, Banner.preload).then(() => (banner = new Banner())));
    // If the custom banner is switched off, a tap on an icon leads straight to the parental gate.
    broadcast.subscribe('cross.show', (request) => (banner ? void banner.show(request) : this.openStore(request)));
    broadcast.subscribe('cross.hide', () => banner?.hide());
    broadcast.subscribe('cross.download', (request) => {
      banner?.hide();
      this.openStore(request);
    });
    broadcast.subscribe('localization.changed', () => {
      // Each change restarts the delay: changes after 0 and 20 seconds cause one rebuild, after 50
      // seconds.
      clearTimeout(this.languageTimer);
      this.languageTimer = setTimeout(() => this.rebuild(), LANGUAGE_SETTLES_MS);
    });
  }

  /** Reads the stored list of apps, or builds it from the server's files. Returns false if neither is stored. */
  private initList(): boolean {
    const stored = Game.prefs.getObject<object>(PrefsKeys.crossListKey);
    if (Array.isArray(stored)) {
      this.list = stored;
      return true;
    }
    const files = storedServerFiles();
    if (files) this.keep(buildList(files, { locale: Localization.lang, store: storeName(), isPaying: this.isPaying }));
    else console.warn('No crosspromotion config available');
    return !!files;
  }

  private keep(list: CrossApp[]): void {
    this.list = list;
    Game.prefs.setObject(PrefsKeys.crossListKey, list);
  }

  private async loadAssets(): Promise<void> {
    for (const app of this.list) await downloadArt(this.baseUrl, app, languageOf(app));
    this.isReady = true;
    Game.broadcast.publish('cross.loaded');
  }

  private rebuild(): void {
    // Works from the stored server files without asking the server for newer ones; only pictures
    // may be downloaded. If no files are stored, the promotion stays not ready.
    this.isReady = false;
    Game.prefs.remove(PrefsKeys.crossListKey);
    if (this.initList()) void this.loadAssets();
  }

  /** Shows the parental gate. Opens the store when the gate has been passed. */
  private openStore(request: CrossShowRequest): void {
    const { broadcast } = Game;
    reportBanner(request, 'request');
    const cb = () => {
      // The app is found by its tag, because the list may have been replaced since the icon was
      // created.
      this.keep(afterVisit(this.list, tagOf(request.item), this.order, this.shifting));
      reportBanner(request, 'openStore');
      // Subscribed before the store opens, so that the return to the app is noticed.
      broadcast.once('application.resume', () => reportBanner(request, 'comeBackStore'));
      openAddress(storeAddress(request.item.storeId), 'the store');
    };
    broadcast.publish('parentalgate.show', { cb });
  }
}

const languageOf = (app: CrossApp): string => pictureLanguage(app, Localization.lang);

async function isOffered(app: CrossApp): Promise<boolean> {
  if (app.disabled || !(await hasArt(app, languageOf(app)))) return false;
  // If the phone cannot tell or the query fails, the app counts as not installed and is still
  // offered.
  return !(await getPhone()
    .isInstalled?.(app.storeId)
    .catch(() => false));
}
