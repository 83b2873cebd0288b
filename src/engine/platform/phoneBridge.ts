import type { FileStore } from './fileStore.ts';

/**
 * All that belongs to the phone. The shell that shows the page sets `window.phone` to such an object before the page's scripts
 * run; whatever it leaves out is simply not there. Two more things it tells by events of the document: "visibilitychange" when
 * the app goes to the background and comes back, and a cancelable "backbutton" for the phone's back button.
 */
export interface PhoneBridge {
  /** "android" or "ios"; the browser's own form says "browser". */
  readonly platformId: string;
  /** Answers once everything else here can be used. */
  ready?(): Promise<void>;
  /** What the phone knows of its screen beside the window's size. */
  screen?(): Promise<ScreenFacts>;
  hideStatusBar?(): void;
  enterImmersiveMode?(): Promise<void>;
  /** How far notches and bars reach into each edge of the screen. */
  safeArea?(): Promise<Record<Edge, number>>;
  splash?: { hide(): void; onEnd(listener: () => void): void };
  isOnline?(): boolean;
  /** Two-letter codes, where they are known. */
  countries?(): Promise<{ network?: string; sim?: string; locale?: string }>;
  vibrate?(ms: number): void;
  exit?(): void;
  openAddress?(address: string): void;
  /** The page address of a file below the app's data directory, or nothing when no file has that path. */
  findFile?(path: string): Promise<string | undefined>;
  readonly files?: FileStore;
  /** Whether the device has the app with that id in its store. */
  isInstalled?(storeId: string): Promise<boolean>;
  /** Opens the app's own page in the store. */
  openStorePage?(): void;
  appInfo?(): Promise<{ name: string; versionNumber: string; versionCode: string }>;
  /** Opens the system's sheet for sharing. */
  share?(message: { title: string; text: string; url: string }): Promise<void>;
  /** On iOS: whether the user lets the app track, and the system's prompt that asks it. */
  tracking?: { status(): Promise<TrackingStatus>; request(): Promise<TrackingStatus> };
  /** Nothing when the phone has none to give. */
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
