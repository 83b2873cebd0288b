import { Howler } from 'howler';
import { getPhone } from '../platform/phone.ts';
import type { Edge } from '../platform/phoneBridge.ts';
import { Ticker } from '../ticker.ts';
import { Time } from '../time.ts';
import { Game } from './index.ts';

export enum Platform {
  OTHER,
  ANDROID,
  IOS,
  BROWSER,
}

const PLATFORMS: Record<string, Platform> = { android: Platform.ANDROID, ios: Platform.IOS, browser: Platform.BROWSER };
const CONNECTION_CHECK_MS = 5000;

/**
 * The device on which the app runs. It publishes events when the app goes to the background or returns, and when the connection is lost or restored.
 */
export class Device {
  private readonly phone = getPhone();
  private pausedAt = Date.now();
  private safeArea?: Record<Edge, number>;

  constructor() {
    document.addEventListener('visibilitychange', () => (document.hidden ? this.pause() : this.resume()));
    if (this.isIOS) void this.readSafeArea();
    this.watchConnection();
  }

  get platformId(): string {
    return this.phone.platformId;
  }
  get platform(): Platform {
    return PLATFORMS[this.platformId] ?? Platform.OTHER;
  }
  get isAndroid(): boolean {
    return this.platform === Platform.ANDROID;
  }
  get isIOS(): boolean {
    return this.platform === Platform.IOS;
  }
  get isBrowser(): boolean {
    return this.platform === Platform.BROWSER;
  }
  get isMobile(): boolean {
    return this.isAndroid || this.isIOS;
  }

  hasConnection(): boolean {
    return this.phone.isOnline?.() ?? false;
  }

  getSafeAreaSize(edge: Edge = 'bottom'): number {
    return Math.trunc(this.safeArea?.[edge] ?? 0);
  }

  vibrate(ms = 1000): void {
    this.phone.vibrate?.(ms);
  }

  exit(): void {
    this.phone.exit?.();
  }

  async enterImmersiveMode(): Promise<void> {
    try {
      await this.phone.enterImmersiveMode?.();
    } catch (error) {
      console.error('Immersive Mode entry failed: ', error);
    }
  }

  private async readSafeArea(): Promise<void> {
    try {
      this.safeArea = await this.phone.safeArea?.();
    } catch (error) {
      console.error('Error on get SafeArea: ', error);
    }
  }

  private watchConnection(): void {
    let connected = this.hasConnection();
    const check = () => {
      if (this.hasConnection() === connected) return;
      connected = !connected;
      Game.broadcast.publish('network.state.change', connected);
    };
    new Ticker().on('interval', check).startInterval(Ticker.ENDLESS, CONNECTION_CHECK_MS);
  }

  private pause(): void {
    console.warn('pause');
    Game.broadcast.publish('application.pause');
    this.pausedAt = Date.now();
  }

  private resume(): void {
    console.log(`resume. idle time: ${Date.now() - this.pausedAt}`);
    this.wakeAudio('STATE: ');
    Game.broadcast.publish('application.resume');
    // Resumes the audio a second time, because some phones suspend it again just after the app has returned.
    void Time.delay(1000).then(() => this.wakeAudio('STATE 1S: '));
  }

  private wakeAudio(label: string): void {
    const context: AudioContext | undefined = Howler.ctx;
    console.log(label + context?.state);
    if (context?.state !== 'suspended') return;
    console.log('Audio is suspended. Resume.');
    void context.resume();
  }
}
