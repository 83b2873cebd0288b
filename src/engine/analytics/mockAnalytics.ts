import { Game } from '../game/index.ts';

/** Writes each analytics event to the console. Nothing leaves the phone, so what a server would want beside events has no effect. */
export class MockAnalytics {
  constructor() {
    Game.broadcast.subscribe('analytics.logEvent', ({ name, params }) => this.logEvent(name, params));
  }

  logEvent(name: string, params: Record<string, unknown>): void {
    console.log(`${name}: ${JSON.stringify(params)}`);
  }

  setUserId(_id: string): void {}
  setUserProperty(_name: string, _value: string): void {}
  setCurrentScreen(_name: string): void {}
  setEnabled(_enabled: boolean): void {}
  resetAnalyticsData(): void {}
  setDefaultEventParameters(_params: Record<string, unknown>): void {}
}
