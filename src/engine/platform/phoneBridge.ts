import type { FileStore } from './fileStore.ts';

/**
 * Services of the phone. The native app that shows this page sets `window.phone` to such an object before the page's scripts run,
 * and can leave out what it does not support. It also dispatches two events on the document: "visibilitychange" when the app goes
 * to the background or returns, and a cancelable "backbutton" when the phone's back button is pressed.
 */
export interface PhoneBridge {
  /** "android", "ios", or "browser" if there is no native app. */
  readonly platformId: string;
  /** Resolves when the other members can be used. */
  ready?(): Promise<void>;
  /** Returns the pixel density of the screen, and the factor that converts `safeArea` to pixels. The app takes the size from the window. */
  screen?(): Promise<ScreenFacts>;
  hideStatusBar?(): void;
  enterImmersiveMode?(): Promise<void>;
  /** Size of the notches and system bars at each edge of the screen. */
  safeArea?(): Promise<Record<Edge, number>>;
  /** The phone's own splash animation. The map appears when it has ended, or after eight seconds. */
  splash?: { hide(): void; onEnd(listener: () => void): void };
  isOnline?(): boolean;
  /** Two-letter country codes of the mobile network, the SIM card and the language setting, if known. */
  countries?(): Promise<{ network?: string; sim?: string; locale?: string }>;
  vibrate?(ms: number): void;
  exit?(): void;
  openAddress?(address: string): void;
  /** Returns the address at which the page can load a file from the app's data directory, or undefined if the file does not exist. */
  findFile?(path: string): Promise<string | undefined>;
  readonly files?: FileStore;
  /** Whether an app with this store ID is installed. */
  isInstalled?(storeId: string): Promise<boolean>;
  /** Opens this app's page in the store. */
  openStorePage?(): void;
  appInfo?(): Promise<{ name: string; versionNumber: string; versionCode: string }>;
  /** Opens the system's share dialog. */
  share?(message: { title: string; text: string; url: string }): Promise<void>;
  /** For iOS: whether the user allows tracking, and the system's dialog that asks for it. */
  tracking?: { status(): Promise<TrackingStatus>; request(): Promise<TrackingStatus> };
  /** Returns the phone's advertising ID, or undefined if it does not provide one. */
  advertisingId?(): Promise<string | undefined>;
  socialEvents?: { setAutoLogAppEventsEnabled(on: boolean): Promise<void>; setAdvertiserTrackingEnabled(on: boolean): Promise<void> };
  registerAppForAdNetworkAttribution?(): Promise<unknown>;
  attribution?: { start(options: Record<string, unknown>): Promise<unknown>; anonymizeUser(on: boolean): void };
  logEvent?(name: string, params: Record<string, unknown>): void;
  crashLog?: { log(message: string): void; error(message: string): void };
}

export type Edge = 'top' | 'right' | 'bottom' | 'left';

export type TrackingStatus = 'notDetermined' | 'restricted' | 'denied' | 'authorized';

export interface ScreenFacts {
  densityValue?: number;
  scale?: number;
}
